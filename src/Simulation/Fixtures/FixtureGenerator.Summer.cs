namespace Pitchwright.Simulation;

/// <summary>What is played before the leagues begin: three weekends of friendlies and the super cups.</summary>
public sealed partial class FixtureGenerator
{
    private static readonly TargetDate s_superCups = new(6, DayOfWeek.Thursday, 1);

    private static readonly Pots s_british = new(
        ["E_1", "E_3", "E_5", "E_7", "SC2"], [],
        ["E_2", "E_4", "E_6", "SC1", "SC3"], [2454, 2519, 768, 10600, 326, 445, 444, 374]);

    private static readonly Pots s_european = new(
        ["G_1", "G_2", "F_3", "N_1", "P_1", "I_1", "I_2", "S_2"], [385, 88, 373, 10291],
        ["F_1", "F_2", "G_3", "N_2", "P_2", "I_3", "S_1", "S_3"], []);

    /// <summary>Who may meet whom, weekend by weekend. Single clubs even out the sizes of the pots.</summary>
    private static readonly Pots[][] s_weekends =
    [
        [
            s_british,
            s_european,
            new(["U_2", "A_1", "M_1", "B_1"], [5379, 606, 263, 495], ["M_2", "B_2", "A_2", "U_1"], [338, 785]),
            new(["T_1", "R_1"], [230, 309, 362, 134, 75, 346, 460], ["T_2", "R_2"], [423, 296, 138, 56, 188]),
        ],
        [
            s_british,
            s_european,
            new(["U_2", "A_1", "M_1", "B_1"], [5379, 606, 785], ["M_2", "B_2", "U_1", "A_2"], [338]),
            new(["T_1", "R_1"], [230, 309, 362, 134, 75, 346, 263, 495], ["T_2", "R_2"], [423, 296, 138, 56, 188, 460]),
        ],
        [
            new(["E_1", "G_1", "S_1", "P_1", "SC1"], [385, 88, 373, 374], ["F_1", "I_1", "T_1", "R_1", "N_1"], []),
            new(["G_2", "S_2", "N_2", "I_2", "S_3", "G_3"], [], ["F_2", "T_2", "I_3", "R_2", "F_3", "P_2"], [362, 134, 230, 309, 263, 495, 75, 346, 409, 303]),
            new(["U_2", "A_1", "M_1", "B_1"], [5379, 606, 785], ["M_2", "B_2", "A_2", "U_1"], [338]),
            new(["E_6", "E_5", "E_3", "SC3"], [2454, 2519], ["E_7", "E_4", "E_2", "SC2"], [768, 10600]),
        ],
    ];

    private IEnumerable<Fixture> GenerateFriendlies()
    {
        foreach (var (target, draws) in GetTargetDates(CompetitionId.Friendly).Zip(s_weekends))
        {
            var saturday = GetGameDateFromTargetDate(target);
            AddOccupiedDate(saturday, CompetitionManager.Instance.Leagues.Select(l => l._compID));
            foreach (var fixture in draws.SelectMany(pots => DrawFriendlies(pots, saturday, target.round)))
                yield return fixture;
        }
    }

    /// <summary>One match for each pair of clubs; whom the larger pot has left over stays at home.</summary>
    private static IEnumerable<Fixture> DrawFriendlies(Pots pots, DateTime saturday, int round)
    {
        var rng = Dice;
        var first = GetClubs(pots.Leagues1, pots.Clubs1);
        var second = GetClubs(pots.Leagues2, pots.Clubs2);
        rng.Shuffle(first);
        rng.Shuffle(second);
        for (var i = 0; i < Math.Min(first.Count, second.Count); i++)
        {
            var (home, away) = rng.Range(0, 100) > 50 ? (first[i], second[i]) : (second[i], first[i]);
            var hasTopClub = home.Tier == 1 || away.Tier == 1;
            var date = hasTopClub ? saturday : saturday.AddDays(i % 4);
            yield return NewFixture(CompetitionId.Friendly, FixtureType.Friendly, date, round).SetPairing(home, away);
        }
    }

    /// <summary>The clubs of the leagues and the single ones; a single club that plays in a league comes with its league only.</summary>
    private static List<Club> GetClubs(string[] leagues, int[] singleClubs) =>
    [
        .. leagues.SelectMany(id => CompetitionManager.Instance.GetLeagueByID(id)!.GetLeagueTable()),
        .. singleClubs.Select(DataManager.Instance.GetClub).OfType<Club>().Where(c => c._currentLeague is null),
    ];

    /// <summary>On a Thursday in August every cup winner meets the champion, or the runner-up if it is the champion itself.</summary>
    private static IEnumerable<Fixture> GenerateWinnersCups()
    {
        var date = GetGameDateFromTargetDate(s_superCups);
        foreach (var (id, country, mainCup, _) in SuperCups.All)
        {
            var winnerID = HasUser ? User.GetDomCupWinner(mainCup) : -1;
            var cupWinner = DataManager.Instance.GetClub(winnerID);
            var opponent = CompetitionManager.Instance.GetLeague(country, 1)?.GetLeagueTable()
                .Where(c => c._lastSeasonRank is 1 or 2 && c != cupWinner)
                .MinBy(c => c._lastSeasonRank);
            if (cupWinner is not null && opponent is not null)
                yield return NewFixture(id, FixtureType.WinnersCup, date, 1).SetPairing(cupWinner, opponent);
        }
    }

    /// <summary>Two pots: one club of each meets one of the other.</summary>
    private sealed record Pots(string[] Leagues1, int[] Clubs1, string[] Leagues2, int[] Clubs2);
}
