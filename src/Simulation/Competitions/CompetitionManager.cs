namespace Pitchwright.Simulation;

/// <summary>Every competition of the world, found by its id or its place in a country.</summary>
public sealed partial class CompetitionManager
{
    private readonly List<League> _leagues = [];
    private readonly List<CupData> _cups = [];
    private readonly Dictionary<string, League> _leaguesByAnyId = new(StringComparer.Ordinal);
    private readonly Dictionary<string, CupData> _cupsById = new(StringComparer.Ordinal);
    private readonly League?[,] _leaguesByTier = new League?[(int)Country.Max + 1, 10];
    private readonly int[] _leagueCounts = new int[(int)Country.Max + 1];

    public static CompetitionManager Instance => GameSession.Current.CompetitionManager;

    /// <summary>The leagues, country by country from the top.</summary>
    public IReadOnlyList<League> Leagues => _leagues;

    public IReadOnlyList<CupData> Cups => _cups;

    public ChampionsLeague ChampsLeague { get; } = new();

    public EuropaLeague EuroLeague { get; } = new();

    /// <summary>Builds all leagues and cups from the clubs of the world and, in a running career, the tables from the results.</summary>
    public void InitialiseLoadedGame(bool newGame)
    {
        foreach (var settings in WorldLeagues.All)
            Add(new League(settings));
        foreach (var settings in WorldCups.All)
            Add(new CupData(settings));
        if (newGame)
            return;

        foreach (var fixture in FixtureManager.Instance.AllFixtures)
        {
            if (fixture._played && CompetitionId.IsLeague(fixture._compID))
                League.AddResult(fixture);
        }

        UpdateClubRanks();
        RestoreLastRanks();
    }

    public int GetLeagueCountForCountry(Country country) => _leagueCounts[(int)country];

    public int GetCupCountForCountry(Country country) => _cups.Count(c => c._country == country);

    public League? GetLeague(Country country, int tier) => tier >= 1 && tier < _leaguesByTier.GetLength(1) ? _leaguesByTier[(int)country, tier] : null;

    public string GetLeagueID(Country country, int tier)
    {
        if (GetLeague(country, tier) is { } league)
            return league._compID;

        Log.Error($"No league exists for {country} and tier {tier}");
        throw new ArgumentException($"Invalid league/tier combination requested {country} and tier {tier}");
    }

    /// <summary>The league of that id; the id of its playoffs finds nothing here.</summary>
    public League? GetLeagueByID(string id) => FindLeague(id) is { } league && league._compID == id ? league : null;

    /// <summary>A country's cup by its rank, 1 for the main one; the empty text if there is none.</summary>
    public string GetCupID(Country country, int cupTier) => _cups.Find(c => c._country == country && c._tier == cupTier)?._compID ?? "";

    public bool IsWinnersCup(string id) => SuperCups.GetName(id) is not null;

    /// <summary>The competition that a match with that id belongs to.</summary>
    public Competition GetCompetition(string id) => id switch
    {
        CompetitionId.ChampionsLeague => ChampsLeague,
        CompetitionId.EuropaLeague => EuroLeague,
        CompetitionId.Friendly or CompetitionId.U23 => new Friendly(),
        _ when IsWinnersCup(id) => new WinnersCup(),
        _ => FindLeagueOrCup(id) ?? throw NotFound(id),
    };

    /// <summary>The league, also by the id of its playoffs, or the cup of a country; none for any other id.</summary>
    public Competition? FindLeagueOrCup(string id) => FindLeague(id) ?? (Competition?)FindCup(id);

    public FixtureType GetCompetitionType(string id) => GetCompetition(id) switch
    {
        ChampionsLeague => FixtureType.Champs,
        EuropaLeague => FixtureType.Euro,
        Friendly => FixtureType.Friendly,
        WinnersCup => FixtureType.WinnersCup,
        League league => league._compID == id ? FixtureType.League : FixtureType.Playoffs,
        CupData => FixtureType.DomCup,
        _ => throw NotFound(id),
    };

    public bool IsInBottomTier(Club? club) => club?._currentLeague is null or { _bottomLeague: true };

    private void Add(League league)
    {
        _leagues.Add(league);
        _leaguesByAnyId.Add(league._compID, league);
        if (league._playoffID.Length > 0)
            _leaguesByAnyId.Add(league._playoffID, league);
        _leaguesByTier[(int)league._country, league._tier] = league;
        _leagueCounts[(int)league._country]++;
    }

    private void Add(CupData cup)
    {
        _cups.Add(cup);
        _cupsById.Add(cup._compID, cup);
    }

    /// <summary>The league that the id, or the id of its playoffs, belongs to.</summary>
    private League? FindLeague(string id) => _leaguesByAnyId.GetValueOrDefault(id);

    private CupData? FindCup(string id) => _cupsById.GetValueOrDefault(id);

    private static ArgumentException NotFound(string id) => new($"Competition not found for id: {id}");
}
