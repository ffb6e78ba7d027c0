/*
 * Examines the data of the first world: leagues, clubs, squads, staff and free agents must have
 * the numbers and ranges that the rules rely on. xUnit makes one Shared for the class, which loads
 * the world once, and the constructor makes its session current before a test runs. Tests that
 * start a new game or play seasons load a Shared of their own, so that their changes don't reach
 * the others. A failure here usually points at the data files or at a limit that has moved, and
 * the two have to be changed together.
 */
using System.Text.RegularExpressions;

namespace Pitchwright.Simulation.Tests;

/// <summary>What the rules take for granted in the world that comes with the game; a world without it can't be played.</summary>
public partial class FirstWorldTests : IClassFixture<FirstWorldTests.Shared>
{
    /// <summary>
    /// Ids that must exist and belong to countries without a league; an id that is missing makes
    /// the test fail on a null club.
    /// </summary>
    private static readonly int[] s_friendlyClubs =
    [
        56, 75, 88, 134, 138, 188, 230, 263, 296, 303, 309, 326, 338, 346, 362, 373, 374, 385, 409, 423,
            444, 445, 460, 495, 606, 768, 785, 2454, 2519, 5379, 10291, 10600,
    ];

    private readonly GameSession _session;

    /// <summary>
    /// The constructor runs before each test, so it also puts the shared session back after a test
    /// that made another one current.
    /// </summary>
    public FirstWorldTests(Shared shared) => GameSession.Current = _session = shared.Session;

    private DataManager World => _session.DataManager;

    [Fact]
    public void EveryLeagueFindsItsClubs()
    {
        // A lookup gives an empty group for a missing key, so a league without clubs fails the
        // comparisons below instead of throwing here.
        var byTier = World.Clubs.ToLookup(club => (club.Country, club.Tier));

        Assert.Equal(728, WorldLeagues.All.Sum(league => byTier[(league.Country, league.Tier)].Count()));
        Assert.All(WorldLeagues.All, league =>
        {
            var ranks = Enumerable.Range(1, league.Clubs);
            // Comparing with the full run from 1 to the league's size catches a wrong number of
            // clubs, a gap and a duplicate at once: with 20 clubs, two at rank 3 leave some other
            // rank empty.
            Assert.Equal(ranks, byTier[(league.Country, league.Tier)].Select(club => club._lastSeasonRank).Order());
            Assert.Equal(ranks, byTier[(league.Country, league.Tier)].Select(club => club.ExpectedRank).Order());
        });
    }

    [Theory]
    [InlineData(Country.Argentina, 2)]
    [InlineData(Country.Brazil, 4)]
    [InlineData(Country.England, 4)]
    [InlineData(Country.France, 6)]
    [InlineData(Country.Germany, 8)]
    [InlineData(Country.Italy, 3)]
    [InlineData(Country.Mexico, 2)]
    [InlineData(Country.Netherlands, 3)]
    [InlineData(Country.Portugal, 1)]
    [InlineData(Country.Spain, 4)]
    [InlineData(Country.Turkey, 6)]
    [InlineData(Country.US, 2)]
    public void ClubsWaitBelowTheLastLeague(Country country, int atLeast)
    {
        // Clubs outside the leagues stand one tier below the last: a country with four leagues has
        // them in tier 5.
        var below = WorldLeagues.All.Count(league => league.Country == country) + 1;

        Assert.True(World.Clubs.Count(club => club.Country == country && club.Tier == below) >= atLeast);
    }

    [Fact]
    public void FourteenCountriesHaveClubsButNoLeague()
    {
        var withLeagues = WorldLeagues.All.Select(league => league.Country).ToHashSet();
        var others = World.Clubs.Where(club => !withLeagues.Contains(club.Country)).GroupBy(club => club.Country).ToList();

        Assert.Equal(14, others.Count);
        Assert.All(others, country =>
        {
            Assert.InRange(country.Count(), 3, 4);
            Assert.All(country, club => Assert.Equal(1, club.Tier));
            // Exactly one club per country finished first last season; none or two would fail.
            Assert.Single(country, club => club._lastSeasonRank == 1);
        });
        Assert.All(s_friendlyClubs, id => Assert.DoesNotContain(World.GetClub(id)!.Country, withLeagues));
    }

    [Theory]
    [InlineData(43, null)]
    [InlineData(38, null)]
    [InlineData(110, Country.England)]
    [InlineData(33, Country.France)]
    [InlineData(66, Country.Italy)]
    [InlineData(46, Country.Germany)]
    [InlineData(34, Country.Spain)]
    public void TheCupHoldersAreStrong(int id, Country? country)
    {
        var holder = World.GetClub(id)!;

        // A null country means that any will do, so the holder's country is then compared with
        // itself.
        Assert.Equal(country ?? holder.Country, holder.Country);
        Assert.Equal(1, holder.Tier);
        Assert.InRange(holder.ExpectedRank, 1, 4);
    }

    [Fact]
    public void ClubsAreWhole()
    {
        Assert.Null(World.GetClub(ClubIds.FreeAgents));
        Assert.Equal(World.Clubs.Count, World.Clubs.Select(club => club.ClubID).Distinct().Count());
        Assert.Equal(World.Clubs.Count, World.Clubs.Select(club => club.ClubName).Distinct().Count());
        // Two grounds may share a name if they are in different countries, while club names must
        // differ throughout the world.
        Assert.Equal(World.Clubs.Count, World.Clubs.Select(club => (club.Country, club.Ground)).Distinct().Count());
        Assert.All(World.Clubs, club =>
        {
            Assert.InRange(club.KitStyle, 1, 7);
            Assert.Matches("^[0-9A-F]{6}$", club.Color1);
            Assert.Matches("^[0-9A-F]{6}$", club.Color2);
            Assert.InRange(club.Fanbase, 50_000, Club.maxFanbase);
            // The controller gets its club here, before the health is worked out and compared with
            // the stored one.
            club._financeController.Initialise(club);
            Assert.Equal(club._financeController.GetCurrentFinancialHealth(), club._financeController.FinancialHealth);
        });
    }

    [Fact]
    public void EverySquadCanPlay()
    {
        var squads = World.Players.Where(player => ClubIds.IsRealClub(player.ClubID)).ToLookup(player => player.ClubID);

        // The lookup has one group per club id in use, so equal counts leave no room for a club
        // without players or for players of an unknown club.
        Assert.Equal(World.Clubs.Count, squads.Count);
        Assert.All(World.Clubs, club =>
        {
            var squad = squads[club.ClubID].ToList();
            var roles = squad.ToLookup(player => player.GetRole());
            Assert.InRange(squad.Count, 22, 26);
            // The lower bounds add up to 2 + 8 + 7 + 4 = 21, one less than the smallest squad, so
            // a squad can't consist of minimums alone.
            Assert.InRange(roles[PlayerRole.GoalKeeper].Count(), 2, 5);
            Assert.InRange(roles[PlayerRole.Defender].Count(), 8, 12);
            Assert.InRange(roles[PlayerRole.Midfielder].Count(), 7, 12);
            Assert.InRange(roles[PlayerRole.Forward].Count(), 4, 9);
        });
    }

    [Fact]
    public void PeopleAreWhole()
    {
        // A person's id must equal the place in the list, starting at 0, with no gaps and no
        // reordering.
        Assert.Equal(Enumerable.Range(0, World.Players.Count), World.Players.Select(player => (int)player._pID));
        Assert.Equal(Enumerable.Range(0, World.Staff.Count), World.Staff.Select(member => (int)member.StaffID));
        // Player ids are stored as short, which ends at 32,767; the limit leaves room for people
        // who join later.
        Assert.InRange(Math.Max(World.Players.Count, World.Staff.Count), 1, 30_000);
        Assert.All(World.Players.Select(player => player.PlayerName).Concat(World.Staff.Select(member => member.Name)),
            name => Assert.Matches(PersonsName(), name));

        var terms = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "terms")).SelectMany(File.ReadLines).ToHashSet();
        // The first argument is the superset: a nationality has to appear as a whole line in one
        // of the term files.
        Assert.Subset(terms, World.Players.Select(player => player.Nationality).Concat(World.Staff.Select(member => member.Nationality)).ToHashSet());
        Assert.True(World.Players.Count(player => player.ClubID == 0) >= 3500);
    }

    [Fact]
    public void EveryAgeFrom18To31IsAboutAsCommon()
    {
        var counts = World.Players.Where(player => player.ClubID > 0).CountBy(player => player.GetAge()).ToDictionary();
        // Looking up an age that nobody has throws, so a missing year fails as well. With an
        // average of 900, a year may have 810 to 990 players.
        var years = Enumerable.Range(18, 14).Select(age => counts[age]).ToList();

        Assert.All(years, count => Assert.InRange(count, years.Average() * 0.9, years.Average() * 1.1));
    }

    [Fact]
    public void ManagersObjectToFewOfTheirStaff()
    {
        var employed = World.Staff.Where(member => ClubIds.IsRealClub(member.ClubID)).ToLookup(member => member.Position == StaffType.Manager);
        // Building the dictionary throws if a club has two managers, and the lookup below throws
        // if a club has staff but no manager.
        var managers = employed[true].ToDictionary(manager => manager.ClubID);

        // A manager rated 70 objects to a rating of 65 but not to 66. Some objections must exist,
        // though no more than a fifth of the staff may draw one.
        Assert.InRange(employed[false].Count(member => member.Rating < managers[member.ClubID].Rating - 4), 1, employed[false].Count() / 5);
    }

    [Fact]
    public void FootballersFitTheirAgeAndPosition()
    {
        // Growth by growth month, learned from generated players instead of being written down, so
        // it follows the generator when that changes. Sixty players for each age are meant to meet
        // the months that occur; the last one met for a month sets its value.
        var growth = new Dictionary<int, float>();
        for (var age = 17; age <= 37; age++)
        {
            for (var i = 0; i < 60; i++)
            {
                var grown = new Player();
                grown.GenerateAsNewPlayer(70, PlayerRole.Midfielder, false, age);
                growth[grown.GetGrowthMonth()] = grown._cumulativeGrowth;
            }
        }

        Assert.All(World.Players.Where(player => player.ClubID > 0), player =>
        {
            Assert.InRange(player.GetAge(), 17, 37);
            Assert.Equal(player.Overall, player.GetRatingForPosition(player.Position), 0.01f);
            Assert.InRange(player.Overall, 25, player.Potential);
            Assert.InRange(player.Potential, 45, 95);
            // A month that no generated player hit falls back to the player's own growth, which
            // lets that player pass unchecked.
            Assert.Equal(growth.GetValueOrDefault(player.GetGrowthMonth(), player._cumulativeGrowth), player._cumulativeGrowth, 0.001f);
            Assert.InRange(Math.Max(player.Attacking, Math.Max(player.Defending, player.Midfielding)), 15, 100);
        });
        Assert.All(World.Players.Where(player => ClubIds.IsRealClub(player.ClubID)), player =>
        {
            // The contract has to be initialised before its dates and the squad status are read.
            player.InitialiseContract();
            Assert.True(player.ContractStartDate() < new DateTime(2019, 4, 1));
            Assert.InRange(player.GetContractExpiryYear(), 2020, 2024);
            Assert.NotEqual(SquadStatus.None, player._squadStatus);
        });
    }

    [Theory]
    [InlineData(51, 56)]
    [InlineData(52, 60)]
    [InlineData(60, 65)]
    [InlineData(60, 66)]
    [InlineData(64, 69)]
    public void AFoundersSquadIsWithoutAClub(int from, int to)
    {
        // Both ends of the band count. The minimums below add up to 39 free players, and the bands
        // are the same as those in FoundersBand, so change them together.
        var free = World.Players.Where(player => player.ClubID == ClubIds.FreeAgents && player.Overall >= from && player.Overall <= to)
            .ToLookup(player => player.GetRole());

        Assert.True(free[PlayerRole.GoalKeeper].Count() >= 3);
        Assert.True(free[PlayerRole.Defender].Count() >= 12);
        Assert.True(free[PlayerRole.Midfielder].Count() >= 15);
        Assert.True(free[PlayerRole.Forward].Count() >= 9);
    }

    [Fact]
    public void EveryRoleHasItsPeople()
    {
        // Walks the enum by value from Manager up to but not including Max, so a role added
        // between them is checked too.
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            var all = World.GetStaffList(role);
            var employers = all.Where(member => member.ClubID != ClubIds.FreeAgents).Select(member => member.ClubID).ToList();
            // A club employs at most one person in a role.
            Assert.Equal(employers.Count, employers.Distinct().Count());
            // The manager's arm has to stand first, because the next one would match managers too.
            Assert.True(all.Count >= role switch
            {
                StaffType.Manager => World.Clubs.Count + 30,
                < StaffType.OverseasScout => World.Clubs.Count,
                _ => World.Clubs.Count / 2,
            });
            Assert.InRange(employers.Count, role < StaffType.OverseasScout ? World.Clubs.Count * 0.95 : 40, World.Clubs.Count);
        }
    }

    [Fact]
    public void ANewGameIsInBalance()
    {
        // Starting a game changes clubs and leagues, so this test loads its own copy of the world.
        var session = new Shared().Session;
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.DataManager.InitialiseClubs(newGame: true);
        var clubs = session.DataManager.Clubs;
        // Read after both initialisations, when the clubs know their league; those outside the
        // leagues have none and are left out.
        var leagueClubs = clubs.Where(club => club._currentLeague is not null).ToList();
        var england = leagueClubs.Where(club => club is { Country: Country.England, Tier: 1 }).Select(club => club.GetClubRating()).ToList();

        Assert.InRange(england.Max(), 86, 90);
        Assert.InRange(england.Min(), 68, 72);
        var beginners = leagueClubs.FindAll(club => club.GetClubRating() <= 61);
        Assert.True(beginners.Count >= 40);
        Assert.InRange(beginners.Count(club => club._financeController.Balance < 0), 1, beginners.Count / 5);
        // A beginner must find a club rated 61 or less in the third tier of any country that has
        // one.
        Assert.All(WorldLeagues.All.Where(league => league.Tier == 3), third =>
            Assert.Contains(leagueClubs, club => club.Country == third.Country && club.GetClubRating() <= 61));
        Assert.All(leagueClubs.GroupBy(club => club._currentLeague!).Where(league => league.Key._bottomLeague), league =>
        {
            // The weakest club of a bottom league has to lie within the band for founders in that
            // country: in England, from 51 to 56.
            var (lowest, highest) = FoundersBand(league.Key._country);
            Assert.InRange(league.Min(club => club.GetClubRating()), lowest, highest);
        });

        // A club counts as over budget only when wages pass it by more than 5%, and at most one
        // club in fifty may do so.
        var overBudget = clubs.Count(club =>
            club._financeController.GetTotalWageBill(true) > 1.05 * club._financeController.GetWeeklyWageBudget());
        Assert.InRange(overBudget, 0, clubs.Count / 50);
    }

    [Fact]
    public void SeasonsGoBy()
    {
        var session = new Shared().Session;
        // The user comes first, then competitions, fixtures and the Champions League, and the
        // clubs last; the season is played on the result.
        session.DataManager.CurrentUser = new QXVUser();
        session.DataManager.CurrentUser.Initialise();
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        session.FixtureManager.GenerateFixtures(firstSeason: true);
        session.CompetitionManager.ChampsLeague.Initialise();
        session.DataManager.InitialiseClubs(newGame: true);

        var season = new DiceSeason(session);
        for (var year = 2020; year <= 2022; year++)
        {
            season.PlayUntil(new DateTime(year, 6, 7));
            var fixtures = session.FixtureManager.AllFixtures;
            // The counts are compared in the order in which the rounds first appear in the fixture
            // list. They are the same each year, so the list must hold one season and not grow.
            Assert.Equal([379, 379, 375], fixtures.Where(match => match._compID == "F").CountBy(match => match._round).Select(round => round.Value));
            Assert.All(fixtures, match => Assert.True(match is { _played: true, _homeTeam: not null, _awayTeam: not null }));
            // Follows the checks, which need the list of the season just played.
            season.PrepareSeason();
        }
    }

    /// <summary>
    /// Lowest and highest rating expected of the weakest club in a country's bottom league;
    /// countries not named share the last band.
    /// </summary>
    private static (int Lowest, int Highest) FoundersBand(Country country) => country switch
    {
        Country.England => (51, 56),
        Country.France or Country.Germany or Country.Italy or Country.Spain => (52, 60),
        Country.Scotland => (60, 65),
        Country.Russia => (60, 66),
        _ => (64, 69),
    };

    /// <summary>The world as it is read, for all who only look at it.</summary>
    public sealed class Shared
    {
        /// <summary>
        /// The Session initialiser has already run at this point, so the new session can be made
        /// current before the world is loaded into it.
        /// </summary>
        public Shared()
        {
            GameSession.Current = Session;
            FirstWorld.Load(Session, FirstWorld.Folder);
        }

        /// <summary>
        /// The fixed seed gives each new Shared the same random sequence, so a failure can be
        /// repeated.
        /// </summary>
        public GameSession Session { get; } = new(rng: new Rng(5));
    }

    /// <summary>
    /// One capital, a dot, then a surname of at least two characters that starts with a capital:
    /// J.O'Neil matches, A.B doesn't.
    /// </summary>
    [GeneratedRegex(@"^\p{Lu}\.\p{Lu}[\p{L}' -]+$")]
    private static partial Regex PersonsName();
}
