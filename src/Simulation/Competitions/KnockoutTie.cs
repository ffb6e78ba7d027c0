namespace Pitchwright.Simulation;

/// <summary>Two clubs in one round of a cup: a match, and its second leg or replay if it has one.</summary>
public sealed record KnockoutTie(Fixture First, Fixture? Second)
{
    public const int Rounds = 4;

    /// <summary>The ties of a cup's last four rounds, the final last. Ties whose winners meet stand next to each other.</summary>
    public static List<KnockoutTie>[] GetBracket(string competitionID)
    {
        var fixtures = FixtureManager.Instance.GetAllFixturesForCompetition(competitionID);
        if (fixtures is [{ _fixtureType: FixtureType.Friendly or FixtureType.League or FixtureType.Playoffs }, ..])
        {
            Log.Error("Trying to show knockout display for none knockout competition");
            fixtures = [];
        }

        var final = fixtures.Count == 0 ? 0 : CompetitionManager.Instance.GetRoundCount(competitionID);
        var bracket = new List<KnockoutTie>[Rounds];
        List<KnockoutTie> next = [];
        for (var before = 0; before < Rounds; before++)
        {
            var round = fixtures.FindAll(fixture => fixture._round == final - before);
            var ties = round.Where(fixture => fixture._replay < 0).Take(1 << before)
                .Select(first => new KnockoutTie(first, round.Find(fixture => fixture._replay == first._gameID)));
            bracket[Rounds - 1 - before] = next = [.. ties.OrderBy(tie => tie.GetPlaceBefore(next))];
        }

        return bracket;
    }

    public bool LeadsTo(KnockoutTie later) => Has(later.First._homeTeam) || Has(later.First._awayTeam);

    /// <summary>The goals of the club that was at home in the first match, or of its guest, match by match.</summary>
    public IEnumerable<string> GetScores(bool ofHost)
    {
        yield return GetScore(First, ofHost);
        if (Second is not null)
            yield return GetScore(Second, ofHost == (Second._homeTeam == First._homeTeam));
    }

    private static string GetScore(Fixture fixture, bool home)
    {
        var (goals, penalties) = home ? (fixture.HomeMatchScore, fixture._homePenalties) : (fixture.AwayMatchScore, fixture._awayPenalties);
        return !fixture._played ? "-" : fixture.WentToPenalties() ? $"{goals}({penalties})" : $"{goals}";
    }

    private bool Has(Club? club) => club is not null && First.Involves(club);

    private int GetPlaceBefore(List<KnockoutTie> next) =>
        next.FindIndex(LeadsTo) is >= 0 and var place ? 2 * place + (Has(next[place].First._homeTeam) ? 0 : 1) : int.MaxValue;
}
