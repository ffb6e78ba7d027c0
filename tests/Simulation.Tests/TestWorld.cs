namespace Pitchwright.Simulation.Tests;

/// <summary>
/// A whole football world made in code: every league with its exact number of clubs, the clubs that wait below, and those of
/// the countries without leagues. The session becomes the thread's current one.
/// </summary>
internal static class TestWorld
{
    /// <summary>Clubs with an id that the rules know, and where they play: the cup holders and the cup winners of the year before.</summary>
    private static readonly (int Id, Country Country)[] s_known =
    [
        (43, Country.England), (38, Country.Spain), (110, Country.England), (33, Country.France),
            (66, Country.Italy), (46, Country.Germany), (34, Country.Spain),
    ];

    private static readonly (Country Country, int Clubs)[] s_belowLeagues =
    [
        (Country.Argentina, 4), (Country.Brazil, 6), (Country.England, 7), (Country.France, 8), (Country.Germany, 10), (Country.Italy, 5), (Country.Mexico, 4),
        (Country.Netherlands, 5), (Country.Portugal, 3), (Country.Spain, 6), (Country.Turkey, 8), (Country.US, 4),
    ];

    private static readonly Country[] s_withoutLeagues =
    [
        Country.Belgium, Country.Ukraine, Country.Poland, Country.Croatia, Country.Czech_Republic, Country.Sweden, Country.Switzerland,
        Country.Wales, Country.ROI, Country.Greece, Country.Austria, Country.Serbia, Country.Romania, Country.Denmark,
    ];

    /// <summary>Clubs that even out the friendlies; all of them play in countries without leagues.</summary>
    private static readonly int[] s_friendlyClubs =
    [
        56, 75, 88, 134, 138, 188, 230, 263, 296, 303, 309, 326, 338, 346, 362, 373, 374, 385, 409, 423,
            444, 445, 460, 495, 606, 768, 785, 2454, 2519, 5379, 10291, 10600,
    ];

    /// <summary>Clubs, a profile and a running career; no leagues yet. Without players a world takes a few milliseconds.</summary>
    public static GameSession Create(ulong seed = 1, int playersPerClub = 0, int myClub = QXVUser.NoClub)
    {
        var session = new GameSession(rng: new Rng(seed));
        GameSession.Current = session;
        var world = session.DataManager;
        AddClubs(world);
        for (var i = 0; i < playersPerClub; i++)
        {
            foreach (var club in world.Clubs)
                AddPlayer(world, club, i);
        }

        world.CurrentUser = new QXVUser { _club = myClub };
        world.CurrentUser.Initialise();
        world.InitialiseClubs(newGame: false);
        GameController.Create(session);
        return session;
    }

    /// <summary>The same with leagues, cups and all matches of the first season.</summary>
    public static GameSession CreateSeason(ulong seed = 1, int playersPerClub = 0, int myClub = QXVUser.NoClub)
    {
        var session = Create(seed, playersPerClub, myClub);
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);
        session.CompetitionManager.ChampsLeague.Initialise();
        session.CompetitionManager.UpdateClubRanks();
        return session;
    }

    /// <summary>The first club of a country's tier, in the order of the world.</summary>
    public static Club FindClub(this GameSession session, Country country, int tier, int number = 0) =>
        session.DataManager.Clubs.Where(c => c.Country == country && c.Tier == tier).ElementAt(number);

    private static void AddClubs(DataManager world)
    {
        var known = s_known.ToLookup(k => k.Country, k => k.Id);
        var friendlyClubs = new Queue<int>(s_friendlyClubs);
        var nextId = 20_000;
        foreach (var league in WorldLeagues.All)
        {
            var ids = new Queue<int>(league.Tier == 1 ? known[league.Country] : []);
            AddTier(league.Country, league.Tier, league.Clubs, ids);
        }

        foreach (var (country, clubs) in s_belowLeagues)
            AddTier(country, WorldLeagues.All.Count(l => l.Country == country) + 1, clubs, []);
        for (var i = 0; i < s_withoutLeagues.Length; i++)
            AddTier(s_withoutLeagues[i], 1, 4, new Queue<int>(Take(friendlyClubs, i < 4 ? 3 : 2)));

        void AddTier(Country country, int tier, int clubs, Queue<int> ids)
        {
            for (var rank = 1; rank <= clubs; rank++)
            {
                world.AddClub(new Club
                {
                    ClubID = ids.Count > 0 ? ids.Dequeue() : nextId++,
                    ClubName = $"{country} {tier}.{rank:00}",
                    Country = country,
                    Tier = tier,
                    LastTier = tier,
                    _lastSeasonRank = rank,
                    ExpectedRank = rank,
                    Fanbase = 4_000_000 / (tier * tier) / (rank + 3) + 60_000,
                    StadiumLevel = Math.Max(1, 30 - 4 * tier),
                    Color1 = "FFFFFF",
                    Color2 = "202020",
                });
            }
        }

        static IEnumerable<int> Take(Queue<int> ids, int count) => Enumerable.Range(0, count).Select(_ => ids.Dequeue());
    }

    private static void AddPlayer(DataManager world, Club club, int number)
    {
        var role = number switch { < 2 => PlayerRole.GoalKeeper, < 9 => PlayerRole.Defender, < 17 => PlayerRole.Midfielder, _ => PlayerRole.Forward };
        var player = new Player { _pID = (short)world.Players.Count, PlayerName = "A.Tester", Nationality = "English" };
        player.GenerateAsNewPlayer(92 - 6 * club.Tier - club._lastSeasonRank / 3, role, false, 20 + number % 14);
        player.ClubID = club.ClubID;
        world.AddPlayer(player);
    }
}
