using static System.DayOfWeek;

namespace Pitchwright.Simulation;

/// <summary>Places all matches of a season on dates. What comes first keeps its days free of league matches.</summary>
public sealed partial class FixtureGenerator
{
    private static readonly string[] s_topLeagues = ["E_1", "F_1", "G_1", "I_1", "N_1", "P_1", "R_1", "SC1", "S_1", "T_1"];

    private static readonly TargetDate[] s_friendlies = [new(1, Saturday, 175, 1), new(2, Saturday, 175, 2), new(3, Saturday, 175, 3)];

    private static readonly TargetDate[] s_topCup =
    [
        new(2, Tuesday, 4, 1),
        new(3, Tuesday, 4, 1),
        new(4, Tuesday, 6, 2),
        new(5, Tuesday, 6, 2),
        new(11, Tuesday, 16, 3),
        new(13, Tuesday, 16, 3),
        new(16, Tuesday, 16, 3),
        new(18, Tuesday, 16, 3),
        new(21, Tuesday, 16, 3),
        new(23, Tuesday, 16, 3),
        new(33, Tuesday, 8, 4),
        new(36, Tuesday, 8, 4),
        new(40, Tuesday, 4, 5),
        new(41, Tuesday, 4, 5),
        new(43, Wednesday, 2, 6),
        new(44, Wednesday, 2, 6),
        new(47, Saturday, 1, 7),
    ];

    private static readonly TargetDate[] s_secondCup =
    [
        new(11, Thursday, 24, 1),
        new(13, Thursday, 24, 1),
        new(16, Thursday, 24, 1),
        new(18, Thursday, 24, 1),
        new(21, Thursday, 24, 1),
        new(23, Thursday, 24, 1),
        new(33, Thursday, 16, 2),
        new(34, Thursday, 16, 2),
        new(36, Thursday, 8, 3),
        new(37, Thursday, 8, 3),
        new(40, Thursday, 4, 4),
        new(41, Thursday, 4, 4),
        new(43, Thursday, 2, 5),
        new(44, Thursday, 2, 5),
        new(47, Thursday, 1, 6),
    ];

    /// <summary>Which leagues keep which half of a week free.</summary>
    private readonly HashSet<(string League, int Week, bool Midweek)> _occupied = [];

    /// <summary>1 July of the season's first year.</summary>
    public static DateTime dayOne => new(DateManager.GetSeasonStartYear(Today), 7, 1);

    /// <summary>The Tuesday on which the season's first week begins.</summary>
    public static DateTime weekOne => DateManager.GetFixtureWeekOne(dayOne.Year);

    /// <summary>The day of that week of the season; weeks begin on Tuesday.</summary>
    public static DateTime GetGameDateFromTargetDate(TargetDate target) =>
        weekOne.AddDays(7 * (target.targetWeek - 1) + ((int)target.targetDay - (int)Tuesday + 7) % 7);

    /// <summary>The days of the friendlies and of the continental cups; none for other competitions.</summary>
    public static IReadOnlyList<TargetDate> GetTargetDates(string competitionID) => competitionID switch
    {
        CompetitionId.Friendly => s_friendlies,
        CompetitionId.ChampionsLeague => s_topCup,
        CompetitionId.EuropaLeague => s_secondCup,
        _ => [],
    };

    /// <summary>The season that begins in the July after the game date, without ids. League matches take the days that the rest leaves.</summary>
    public List<Fixture> GenerateFixtures()
    {
        _occupied.Clear();
        return
        [
            .. GenerateFriendlies(),
            .. GenerateWinnersCups(),
            .. GenerateContinentalFixtures(CompetitionId.ChampionsLeague, FixtureType.Champs, [.. s_topLeagues, .. GetHoldersLeagues()]),
            .. GenerateContinentalFixtures(CompetitionId.EuropaLeague, FixtureType.Euro, s_topLeagues),
            .. CompetitionManager.Instance.Cups.SelectMany(GenerateFixturesForCup),
            .. CompetitionManager.Instance.Leagues.SelectMany(GenerateFixturesForLeague),
        ];
    }

    /// <summary>Keeps the date's half of the week free of matches of these leagues: Tuesday to Thursday, or Friday to Monday.</summary>
    public void AddOccupiedDate(DateTime date, IEnumerable<string> leaguesAffected)
    {
        foreach (var league in leaguesAffected)
            _occupied.Add(GetHalfWeek(date, league));
    }

    public bool IsDateOccupied(DateTime date, string league) => _occupied.Contains(GetHalfWeek(date, league));

    private static (string League, int Week, bool Midweek) GetHalfWeek(DateTime date, string league) =>
        (league, (date - weekOne).Days / 7, date.DayOfWeek is Tuesday or Wednesday or Thursday);

    /// <summary>The holders play in the top cup wherever their league stands.</summary>
    private static IEnumerable<string> GetHoldersLeagues()
    {
        int[] holders = HasUser ? [User.champsWinner, User.uefaWinner] : [];
        return holders
            .Select(id => DataManager.Instance.GetClub(id)?._currentLeague?._compID)
            .OfType<string>();
    }

    /// <summary>Where a holder's league takes part in something else on a day of the top cup, that waits until the next day.</summary>
    private static DateTime GetDateBesideTopCup(TargetDate target, IReadOnlyList<string> leagues)
    {
        var isTopCupDay = s_topCup.Any(t => (t.targetWeek, t.targetDay) == (target.targetWeek, target.targetDay));
        return GetGameDateFromTargetDate(target).AddDays(isTopCupDay && GetHoldersLeagues().Any(leagues.Contains) ? 1 : 0);
    }

    /// <summary>Matches whose clubs are drawn during the season.</summary>
    private IEnumerable<Fixture> GenerateContinentalFixtures(string id, FixtureType type, string[] leagues)
    {
        foreach (var target in GetTargetDates(id))
        {
            var date = GetGameDateFromTargetDate(target);
            AddOccupiedDate(date, leagues);
            for (var i = 0; i < target.matchCount; i++)
                yield return NewFixture(id, type, date, target.round);
        }
    }

    /// <summary>All rounds of a cup; only the first one is drawn now.</summary>
    private IEnumerable<Fixture> GenerateFixturesForCup(CupData cup)
    {
        foreach (var round in cup._rounds)
        {
            var dates = round._targetDates.Select(target => GetDateBesideTopCup(target, round._participatingLeagues)).ToList();
            var fixtures = dates.SelectMany(date => Enumerable.Range(0, round._matchCount)
                .Select(_ => NewFixture(cup._compID, FixtureType.DomCup, date, round._roundIndex))).ToList();
            if (round._roundIndex == 1)
                cup.DrawFirstRound(fixtures);

            if (round._roundType == CupData.RoundType.ReplayOnDraw)
                dates.Add(dates[0] + CupData.TimeToReplay);
            foreach (var date in dates)
                AddOccupiedDate(date, round._participatingLeagues);
            foreach (var fixture in fixtures)
                yield return fixture;
        }
    }

    private static Fixture NewFixture(string id, FixtureType type, DateTime date, int round) =>
        new() { _compID = id, _fixtureType = type, _matchDate = date, _round = (byte)round };

    /// <summary>A day of a competition: the week of the season, the weekday, how many matches and which round.</summary>
    public readonly record struct TargetDate(int targetWeek, DayOfWeek targetDay, int matchCount, byte round = 0);
}
