namespace Pitchwright.Simulation;

/// <summary>What the user can do about a player, and why a button of his card rests.</summary>
public sealed partial class PlayerActions(Player player)
{
    private const int AgeOfFullGrowth = 23;

    public bool IsYouth => player.ClubID == ClubIds.AcademyYouth;

    /// <summary>He plays for the user's club, or is out on loan from it.</summary>
    public bool IsMine => MyClub is { } club && (player._currentClub == club || IsLoanedOut);

    public bool IsLoanedOut => player.IsOnLoan() && MyClub?._squadController.IsLoanedOutFromThisClub(player) == true;

    public bool IsStillGrowing => player.GetAge() < AgeOfFullGrowth;

    /// <summary>Whether the loan of another club's player is worth a button.</summary>
    public bool IsLoanOffered => player.IsOnLoan() || (MyClub is { } club && player.IsPlayerLoanableByClub(club, includeUnlistedProspects: true));

    /// <summary>Whether an approach goes straight to his agent.</summary>
    public bool NeedsNoBid => player._currentClub is null || TransferMarket.Instance.HasHadBidAccepted(player);

    /// <summary>Why nothing at all can be done about him; none if something can.</summary>
    public string? WhyNotAct => MyClub is null ? ScriptLocalization.StoreNeedsClub : player.IsOnLoan() ? ScriptLocalization.CardRestsOnLoan : null;

    public string? WhyNotRenew => (IsLoanedOut ? null : WhyNotAct) ?? WhyRetiring;

    public string? WhyNotList => WhyNotAct ?? WhyShut ?? WhyRetiring ?? (player.IsTransferLocked() ? ScriptLocalization.CardRestsLocked : null);

    public string? WhyNotLoan => IsLoanedOut ? null : WhyNotAct ?? WhyShut ?? (player.IsInjured() ? ScriptLocalization.CardRestsInjured : null);

    public string? WhyNotApproach => WhyNotAct ?? (player._currentClub is null ? null : WhyShut);

    public string? WhyNotRetrain => WhyNotAct ?? Retraining ?? (player.Position == PlayingPosition.GK ? ScriptLocalization.CardRestsKeeper : null);

    /// <summary>What he is learning, and until when.</summary>
    public string? Retraining => MyClub is { } club && player._currentClub == club && User.GetPlayerRetrainingTimer(player._pID) is { } timer
        ? Utils.StringFormat(ScriptLocalization.TrainingInProgress, Player.GetExactRoleString(timer.newPos), DateText.Short(Today.AddDays(timer.countdown)))
        : null;

    private static string? WhyShut => GameController.IsTransferWindowOpen() ? null : ScriptLocalization.CardRestsWindowShut;

    private string? WhyRetiring => player.IsRetiring() ? ScriptLocalization.CardRestsRetiring : null;

    public void OnShortlist()
    {
        if (TransferMarket.Instance.IsShortlisted(player))
            TransferMarket.Instance.RemoveShortlistedPlayer(player);
        else
            TransferMarket.Instance.AddShortlistedPlayer(player, StaffType.Max);
    }

    private static void BoardSays(string message) => Screens.ShowWarning(ScriptLocalization.The_Board, message, AvatarSeed.GetSeedForBoard(MyClub));

    private void AgentSays(string message, bool isPlayer = false, bool offerTierUpgrade = false) =>
        Screens.ShowWarning(Utils.GetAgentName(player), message, Utils.GetAgentAvatar(player), isPlayer, offerTierUpgrade);
}
