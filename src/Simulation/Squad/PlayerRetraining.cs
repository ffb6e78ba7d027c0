using static Pitchwright.Simulation.PlayingPosition;

namespace Pitchwright.Simulation;

/// <summary>The new positions that a player could learn, for coins and in three months.</summary>
public static class PlayerRetraining
{
    public const int Days = 90;

    private static readonly (PlayingPosition Position, int Row)[] s_wideLines = [(FB, 8), (WM, 14), (WF, 19)];
    private static readonly (PlayingPosition Position, int Row)[] s_centralLines = [(CB, 6), (CDM, 12), (CM, 14), (CAM, 16), (CF, 21)];

    /// <summary>A position, and the rating that he would have there.</summary>
    public sealed record Option(PlayingPosition Position, int Rating, StoreManager.PurchaseID Purchase)
    {
        public int Price => StoreManager.GetBasePrice(Purchase);
    }

    /// <summary>Raised when a retraining has been bought.</summary>
    public static Signal Triggered => User.RetrainingStarted;

    /// <summary>Two at most: the best place on the other lanes of the pitch, and the best beyond his strength on his own. A goalkeeper learns none.</summary>
    public static List<Option> GetPotentialPositions(Player player)
    {
        if (player.Position == GK)
            return [];

        var (own, other) = player.IsWidePlayer() ? (s_wideLines, s_centralLines) : (s_centralLines, s_wideLines);
        return [.. new[] { Find(player, other), Find(player, own) }.OfType<Option>()];
    }

    /// <summary>What he is promised for an outfield position, and shows once he has learnt it.</summary>
    internal static float GetRatingAfter(Player player, PlayingPosition position)
    {
        var isWide = IsWide(position);
        var weights = RowWeights.At(Array.Find(isWide ? s_wideLines : s_centralLines, line => line.Position == position).Row);
        var (defence, midfield, attack) = (player.Defending, player.Midfielding, (player.Attacking + player.Finishing) / 2);
        (defence, midfield, attack) = isWide == player.IsWidePlayer()
            ? ShiftFromStrength(defence, midfield, attack)
            : (defence - 2, midfield - 2, attack - 2);
        return (defence * weights.Defence + midfield * weights.Possession + attack * weights.Attack) / weights.Sum + 2;
    }

    /// <summary>The order to learn that position: another lane of the pitch costs more than another place on his own.</summary>
    internal static StoreManager.PurchaseID GetPurchase(Player player, PlayingPosition position) =>
        IsWide(position) == player.IsWidePlayer() ? StoreManager.PurchaseID.RetrainPlayerSecondPos : StoreManager.PurchaseID.RetrainPlayerFirstPos;

    /// <summary>Starts the retraining, if the coins suffice. Nobody learns two positions at once.</summary>
    public static bool Buy(Player player, Option option)
    {
        if (User.IsPlayerRetraining(player._pID))
            return false;
        if (!StoreManager.MakeCurrencyPurchase(option.Purchase))
        {
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
            return false;
        }

        User.AddRetrainingTimer(player._pID, Days, option.Position);
        Screens.DoNotifiedSave();
        Triggered.Raise();
        return true;
    }

    private static bool IsWide(PlayingPosition position) => Array.Exists(s_wideLines, line => line.Position == position);

    private static (float, float, float) ShiftFromStrength(float defence, float midfield, float attack) =>
        defence > midfield && defence > attack ? (defence - 5, midfield + 3, attack)
        : midfield > defence && midfield > attack ? (defence + 3, midfield - 5, attack + 3)
        : attack > defence && attack > midfield ? (defence, midfield + 3, attack - 5)
        : (defence, midfield, attack);

    private static Option? Find(Player player, (PlayingPosition Position, int Row)[] lines)
    {
        var (position, rating) = lines.Select(line => (line.Position, Rating: GetRatingAfter(player, line.Position))).MaxBy(line => line.Rating);
        return position != player.Position && player.Overall > rating ? new Option(position, (int)rating, GetPurchase(player, position)) : null;
    }
}
