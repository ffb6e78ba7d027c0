namespace Pitchwright.Simulation;

/// <summary>The moves of the user's club in this season, and those of the world in the last week.</summary>
public sealed partial class TransferMarket
{
    private const int DaysOfRecentBusiness = 220;
    private const int DaysInTheNews = 7;

    private List<TransferHistory> _transferHistory = [];
    private List<TransferHistory> _globalTransferHistory = [];

    /// <summary>Tells of every signing and loan of the world, whether it is in the news or not.</summary>
    internal event Action<Player, Club?, Club, int>? Moved;

    public int FeesReceived => Utils.ClampMoney(_transferHistory.Where(move => move.from is { IsUsersClub: true }).Sum(move => (long)move.fee));

    public int FeesPaid => Utils.ClampMoney(_transferHistory
        .Where(move => move is { from: not { IsUsersClub: true }, to.IsUsersClub: true, fee: > 0 }).Sum(move => (long)move.fee));

    public IReadOnlyList<TransferHistory> GetTransferHistory() => _transferHistory;

    public void AddToTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee, bool isPromotion = false)
    {
        var move = Note(player, date, from, to, fee);
        move.isPromotion = isPromotion;
        _transferHistory.Add(move);
    }

    public void ClearTransferHistory() => _transferHistory.Clear();

    public bool HasPlayerBeenSoldByUsThisSeason(Player player) =>
        _transferHistory.Exists(move => move.playerID == player._pID && move is { from.IsUsersClub: true, DaysAgo: < DaysOfRecentBusiness });

    /// <summary>Who has come to the user's club from elsewhere this season, for good or on loan.</summary>
    public int CountSignings(int inDays = int.MaxValue) =>
        _transferHistory.Count(move => move is { to.IsUsersClub: true, isPromotion: false } && move.DaysAgo < inDays);

    public IReadOnlyList<TransferHistory> GetGlobalTransferHistory() => _globalTransferHistory;

    public void AddToGlobalTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee)
    {
        if (to is null)
            return;

        Moved?.Invoke(player, from, to, fee);
        if (IsInTheNews(to) || IsInTheNews(from))
            _globalTransferHistory.Add(Note(player, date, from, to, fee));
        if (to.IsUsersClub || from is { IsUsersClub: true })
            DealsChanged.Raise();
    }

    public void UpdateGlobalTransferHistory() => _globalTransferHistory.RemoveAll(move => move.DaysAgo > DaysInTheNews);

    public void ClearGlobalTransferHistory() => _globalTransferHistory.Clear();

    public bool HasPlayerJoinedAClubRecently(Player player) => _globalTransferHistory.Exists(move => move.playerID == player._pID);

    /// <summary>The user hears of the top leagues of the world, and of all leagues of his own country.</summary>
    internal static bool IsInTheNews(Club? club) =>
        club?._currentLeague is { } league && (league._tier == 1 || league._country == (MyClub?._currentLeague?._country ?? Country.England));

    private static TransferHistory Note(Player player, DateTime date, Club? from, Club? to, int fee)
    {
        var move = new TransferHistory();
        move.AddTransfer(player, date, from, to, fee);
        return move;
    }
}
