namespace Pitchwright.Simulation;

/// <summary>Among whom a filter looks.</summary>
public enum PlayerFilterStatus
{
    All = 0,
    Listed = 1,
    Free = 2,
    Loanable = 3,
}

/// <summary>What the user asks of the players on the market or on his shortlist.</summary>
public sealed class PlayerFilter
{
    public const int Anybody = -1;

    public string _name { get; set; } = "";

    /// <summary>Only those who would come.</summary>
    public bool _interested { get; set; } = true;

    public int _minAge { get; set; }

    public int _maxAge { get; set; } = 100;

    public int _minRating { get; set; }

    public int _maxRating { get; set; } = 100;

    public PlayingPosition _playingPosition { get; set; } = PlayingPosition.None;

    public PlayerFilterStatus _status { get; set; }

    public PlayStyle _playStyle { get; set; } = PlayStyle.max;

    /// <summary>0 for the best first, 1 for the best last.</summary>
    public int sortOrder { get; set; }

    /// <summary>The number of a <see cref="StaffType"/>, or <see cref="Anybody"/>.</summary>
    public int shortlistedBy { get; set; } = Anybody;

    public bool Passes(Player player) =>
        player._currentClub is not { IsUsersClub: true }
        && (_playingPosition == PlayingPosition.None || _playingPosition == player.Position)
        && (_playStyle == PlayStyle.max || _playStyle == player.PreferredPlaystyle)
        && IsWithin(player.GetRoundedOverallRating(), _minRating, _maxRating)
        && IsWithin(player.GetAge(), _minAge, _maxAge)
        && player.PlayerName.Contains(_name, StringComparison.Ordinal)
        && (shortlistedBy == Anybody || shortlistedBy == (int)TransferMarket.Instance.GetShortlistedBy(player))
        && CanBeHad(player);

    public List<Player> Sort(IEnumerable<Player> players) =>
        [.. sortOrder == 0 ? players.OrderByDescending(player => player.Overall) : players.OrderBy(player => player.Overall)];

    /// <summary>From 0 to 100 stands for any.</summary>
    internal static bool IsWithin(int value, int min, int max) => (min <= 0 && max >= 100) || (value >= min && value <= max);

    private bool CanBeHad(Player player) => (_interested, _status) switch
    {
        (true, PlayerFilterStatus.All) => player.IsPlayerAttractedToClub(MyClub) || player.IsPlayerLoanableByClub(MyClub, false),
        (true, PlayerFilterStatus.Loanable) => player.IsPlayerLoanableByClub(MyClub, false),
        (true, _) => player.IsPlayerAttractedToClub(MyClub),
        (false, PlayerFilterStatus.Loanable) => player.IsPlayerLoanable(),
        (false, _) => true,
    };
}
