namespace Pitchwright.Simulation;

/// <summary>What part of a player's wage a club pays to borrow him. It is counted in twentieths.</summary>
public static class LoanTerms
{
    private const int StepsInWage = 20;
    private const int FewestSteps = 4;
    private const int MostStepsDemanded = 30;

    /// <summary>What his club wants from the user's, a week.</summary>
    public static int GetWageDemand(Player player, Club borrower)
    {
        var step = Math.Max(1, player.Wage / StepsInWage);
        var steps = (int)MathF.Round(1.5f * player.GetWageEstimateForClub(borrower) / step);
        var least = Math.Max(FewestSteps, (int)MathF.Ceiling(player.GetMinimumWage() / step));
        return RoundShare(Math.Min(Math.Max(steps, least), MostStepsDemanded) * step);
    }

    /// <summary>Borrows him for the user's club, unless its board objects.</summary>
    public static bool Agree(Player player, int wageDemand)
    {
        if (MyClub is not { } club)
            return false;
        if (User.IsOverBudget)
        {
            Screens.ShowWarning(ScriptLocalization.The_Board, ScriptLocalization.BoardBlocksOffers, AvatarSeed.GetSeedForBoard(club));
            return false;
        }

        club._squadController.Loan(player, wageDemand);
        TransferMarket.Instance.DealsChanged.Raise();
        return true;
    }

    /// <summary>What one of the world's clubs would pay a week; nothing if that is too little to ask for him.</summary>
    internal static int? GetShareOffered(Player player, Club borrower)
    {
        var step = player.Wage / StepsInWage;
        if (step == 0)
            return null;

        var share = Utils.RoundToIncrement(player.GetWageEstimateForClub(borrower) * 1.3f, step);
        if (share < FewestSteps * step || share < player.GetMinimumWage())
            return null;
        return Math.Min(RoundShare(MathF.Min(share, 2 * StepsInWage * step)), player.Wage);
    }

    private static int RoundShare(float share) =>
        (int)Utils.RoundToIncrement(share, share switch { > 100_000 => 5_000, > 10_000 => 500, > 1_000 => 100, _ => 50 });
}
