using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>The store of the whole football world: clubs, players, staff and the user's own profile.</summary>
public sealed partial class DataManager
{
    public const int SAVE_VERSION = 6;

    /// <summary>A record holds its id in 16 bits.</summary>
    internal const int MostPlayerRecords = 32_000;

    /// <summary>The culture of every date that a record holds.</summary>
    public static readonly CultureInfo DateCulture = CultureInfo.GetCultureInfo("en-US");

    private static readonly HashSet<string> s_nationsWithLeagues = [.. WorldLeagues.All.Select(league => Utils.GetNationality(league.Country))];

    private readonly GameSession _session;
    private readonly List<Club> _clubs = [];
    private readonly List<Player> _players = [];
    private readonly List<Staff> _staff = [];
    private readonly Dictionary<int, Club> _clubsById = [];
    private readonly Dictionary<int, Player> _playersById = [];
    private readonly Dictionary<int, Staff> _staffById = [];
    private readonly List<Staff>[] _staffOrdered = [.. Enumerable.Range(0, (int)StaffType.Max).Select(_ => new List<Staff>())];

    /// <summary>The spare records by identity: a queue with quick tests for "is he in it".</summary>
    private readonly LinkedList<Player> _emptyPlayers = [];
    private readonly HashSet<Player> _inEmptyPlayers = new(ReferenceEqualityComparer.Instance);
    private int _seasonWarnedOfEmptyPool;

    public DataManager(GameSession session) => _session = session;

    public static DataManager Instance => GameSession.Current.DataManager;

    /// <summary>The user's career profile; none before a career is loaded or created.</summary>
    public QXVUser? CurrentUser { get; set; }

    public IReadOnlyList<Club> Clubs => _clubs;

    public IReadOnlyList<Player> Players => _players;

    public IReadOnlyList<Staff> Staff => _staff;

    /// <summary>The spare records that new players are made from; every one is also in <see cref="Players"/>.</summary>
    public IReadOnlyCollection<Player> EmptyPlayers => _emptyPlayers;

    /// <summary>Who listens to <see cref="Club.LeagueInfoUpdated"/> in this career.</summary>
    internal Signal LeagueInfoUpdated { get; } = new();

    /// <summary>Saves the career that this world belongs to.</summary>
    public SaveRequest SaveGame() => _session.Saves.SaveGame();

    public Club? GetClub(int clubID) => _clubsById.GetValueOrDefault(clubID);

    public Player? GetPlayer(int playerID) => _playersById.GetValueOrDefault(playerID);

    public Staff? GetStaff(int staffID) => _staffById.GetValueOrDefault(staffID);

    public void AddClub(Club club)
    {
        _clubs.Add(club);
        _clubsById.TryAdd(club.ClubID, club);
    }

    public void AddPlayer(Player player)
    {
        _players.Add(player);
        _playersById.TryAdd(player._pID, player);
    }

    /// <summary>Takes in a staff member under his id and his role.</summary>
    public void AddStaff(Staff staff)
    {
        _staff.Add(staff);
        _staffById.TryAdd(staff.StaffID, staff);
        _staffOrdered[(int)staff.Position].Add(staff);
        staff.World = this;
    }

    /// <summary>Keeps the lists by role true when somebody changes his role.</summary>
    public void StaffRoleChanged(Staff staff, StaffType oldRole)
    {
        if (_staffOrdered[(int)oldRole].Remove(staff))
            _staffOrdered[(int)staff.Position].Add(staff);
    }

    /// <summary>The people of that role who work or could work: no retired and no spare records.</summary>
    public List<Staff> GetStaffList(StaffType position) => _staffOrdered[(int)position].FindAll(s => s.ClubID > 0);

    /// <summary>Fills the pool of spare records from the loaded players: the long retired first.</summary>
    public void FillEmptyPlayers()
    {
        for (var clubID = 0; clubID >= -4; clubID--)
        {
            foreach (var player in _players)
            {
                if (player.ClubID == clubID)
                    AddEmptyPlayer(player);
            }
        }
    }

    /// <summary>
    /// A record for a new player: a spare one if there is any, so that every people stays as large as it is. Where the ids run out,
    /// the oldest free agent retires for him.
    /// </summary>
    public Player GetEmptyPlayer(Club? forClub)
    {
        if (_emptyPlayers.Count == 0 && _players.Count >= MostPlayerRecords)
            _players.Where(player => player.ClubID == ClubIds.FreeAgents).MaxBy(player => player.GetAge())?.Retire();
        if (FindSpareRecord(forClub) is { } spare)
        {
            _emptyPlayers.Remove(spare);
            _inEmptyPlayers.Remove(spare);
            return spare;
        }

        WarnOfEmptyPool();
        var player = new Player { _pID = checked((short)_players.Count), PlayerName = "A.Newman", Nationality = "English" };
        if (_players.Count > 0)
        {
            var ofClubsCountry = forClub is not null && forClub == _session.GameController?.myClub && _session.Rng.Range(0, 1000) < 900;
            player.Nationality = ofClubsCountry ? Utils.GetNationality(forClub!.GetCountry()) : _session.Rng.Pick(_players).Nationality;
            player.PlayerName = PickNamesake(player.Nationality).PlayerName;
        }

        AddPlayer(player);
        return player;
    }

    /// <summary>Puts the record of somebody who has retired into the pool.</summary>
    public void PlayerRetired(Player player)
    {
        if (!AddEmptyPlayer(player))
            Log.Error("Retiring player who is already retired");
    }

    /// <summary>A club finds its boys at home. Where nobody is left, they come from countries that have no league to lose them to.</summary>
    private Player? FindSpareRecord(Club? forClub)
    {
        var home = forClub is null ? null : Utils.GetNationality(forClub.Country);
        return _emptyPlayers.FirstOrDefault(player => player.Nationality == home)
            ?? _emptyPlayers.FirstOrDefault(player => !s_nationsWithLeagues.Contains(player.Nationality))
            ?? _emptyPlayers.First?.Value;
    }

    /// <summary>A name for somebody new of that people.</summary>
    public string DrawName(string nationality) => FirstWorld.DrawInitial(PickNamesake(nationality).PlayerName, nationality);

    /// <summary>Somebody of that people, if there is one.</summary>
    private Player PickNamesake(string nationality) =>
        _players.FindAll(player => player.Nationality == nationality) is { Count: > 0 } compatriots
            ? _session.Rng.Pick(compatriots)
            : _session.Rng.Pick(_players);

    private void WarnOfEmptyPool()
    {
        var season = DateManager.GetSeasonStartYear(_session.DateManager.gameDate);
        if (season != _seasonWarnedOfEmptyPool)
            Log.Warning("Not enough empty players in pool");
        _seasonWarnedOfEmptyPool = season;
    }

    private bool AddEmptyPlayer(Player player)
    {
        if (!_inEmptyPlayers.Add(player))
            return false;

        _emptyPlayers.AddLast(player);
        return true;
    }
}
