using Kind = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Simulation.Tests;

/// <summary>Stories and matches about the club of the running career.</summary>
internal static class MediaWorld
{
    public static Fixture Match =>
        FixtureManager.Instance.GetAllFixtures().First(match => match._fixtureType == FixtureType.League && match._homeTeam == MyClub);

    /// <summary>Every kind of headline with what its parameters must name, as often as it has words of its own.</summary>
    public static IEnumerable<NewsStory> EveryStory()
    {
        var (match, player) = (Match, MyClub!._squadController.GetPlayers()[0]._pID);
        var (rival, manager) = (match._awayTeamID, match._awayTeam!.GetStaffMember(StaffType.Manager)!.StaffID);
        return Enum.GetValues<Kind>().Skip(1).SelectMany(IEnumerable<NewsStory> (kind) => (int)kind switch
        {
            43 => Enumerable.Repeat(new NewsStory(kind, player, "", 25_000_000), 9),
            16 or 18 => Enumerable.Repeat(new NewsStory(kind, rival, "E_1C"), 3),
            2 or 3 or 21 or 26 or 45 => [new(kind, player, "", 3)],
            5 or 6 or 22 or 41 or 42 or 44 or 55 => [new(kind, manager, "", kind == Kind.TopTierManagerSacked ? rival : 3)],
            1 or 46 or 47 or 48 or 49 or 52 => [new(kind, 6)],
            50 => [new(kind, (int)SponsorshipType.Kit)],
            56 or 57 => Enumerable.Repeat(new NewsStory(kind, match._gameID, "", player), 6),
            _ => [new(kind, rival, "E_1C")],
        });
    }

    /// <summary>A story as the next front page will word it.</summary>
    public static NewsStory Reworded(this NewsStory story)
    {
        SeasonMarks.Instance.FrontPage = new();
        return story;
    }

    public static Fixture Played(int ours, int theirs, int ourShots = 5, int theirShots = 5, int ourKicks = 0, int theirKicks = 0)
    {
        var match = Match;
        (match._played, match._homeScore, match._awayScore) = (true, (byte)(ours + ourKicks), (byte)(theirs + theirKicks));
        (match._homePenalties, match._awayPenalties) = ((byte)ourKicks, (byte)theirKicks);
        match.SetMatchStats(new() { _goals = ours, _shotsOnTarget = ourShots }, new() { _goals = theirs, _shotsOnTarget = theirShots });
        return match;
    }
}
