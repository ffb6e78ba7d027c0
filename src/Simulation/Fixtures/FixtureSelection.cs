namespace Pitchwright.Simulation;

/// <summary>Which matches the lists of the screens hold, and in which order.</summary>
public static class FixtureSelection
{
    /// <summary>The game id of an entry that is no match, but the heading of a round.</summary>
    public const int DividerID = -500;

    private const int DaysAhead = 3;

    /// <summary>A club's latest result and its next matches; more results where the matches run out.</summary>
    public static List<Fixture> AroundToday(Club club, int count)
    {
        var played = FixtureManager.Instance.GetLastXFixturesForClub(club.ClubID, count);
        var coming = FixtureManager.Instance.GetFixturesForClubFromDate(club, Today, played: false)
            .OrderBy(fixture => fixture._matchDate).Take(count - Math.Min(1, played.Count)).ToList();
        return [.. played.Take(count - coming.Count).Reverse(), .. coming];
    }

    /// <summary>The matches of a competition, or of all for the empty id. A league brings its playoffs.</summary>
    public static List<Fixture> Of(IEnumerable<Fixture> fixtures, string competitionID, bool yourClubOnly)
    {
        var club = MyClub;
        if (yourClubOnly)
            fixtures = club is null ? [] : fixtures.Where(fixture => fixture.Involves(club));
        if (competitionID.Length == 0)
            return [.. fixtures.OrderBy(fixture => fixture._matchDate)];

        var type = CompetitionManager.Instance.GetCompetitionType(competitionID);
        var playoffID = type == FixtureType.League ? CompetitionManager.Instance.GetLeagueByID(competitionID)?._playoffID : null;
        fixtures = fixtures.Where(fixture => fixture._compID == competitionID || fixture._compID == playoffID);
        if (CompetitionId.IsFriendly(competitionID) && club is not null)
            fixtures = fixtures.Where(fixture => fixture._homeTeam?.Country == club.Country || fixture._awayTeam?.Country == club.Country);

        return competitionID == CompetitionId.Friendly
            ? [.. fixtures.OrderBy(fixture => fixture._homeTeam?.Country).ThenBy(fixture => fixture._homeTeam?.GetTier())]
            : [.. fixtures.OrderBy(fixture => fixture._matchDate)];
    }

    /// <summary>A cup's matches with a heading before each round; any other list as it is.</summary>
    public static List<Fixture> WithDividers(List<Fixture> fixtures, string competitionID)
    {
        if (competitionID.Length == 0
            || CompetitionManager.Instance.GetCompetitionType(competitionID) is not (FixtureType.DomCup or FixtureType.Euro or FixtureType.Champs))
        {
            return fixtures;
        }

        List<Fixture> divided = [];
        foreach (var fixture in fixtures)
        {
            if (fixture._round != (divided.Count == 0 ? 0 : divided[^1]._round))
                divided.Add(new Fixture { _compID = fixture._compID, _gameID = DividerID, _round = fixture._round });
            divided.Add(fixture);
        }

        return divided;
    }

    /// <summary>A league's matches of today, or else of tomorrow or the day after.</summary>
    public static List<Fixture> OfNearestDay(League league) => Enumerable.Range(0, DaysAhead)
        .Select(days => FixtureManager.Instance.GetFixturesForDate(Today.AddDays(days)).Where(league.Holds).ToList())
        .FirstOrDefault(fixtures => fixtures.Count > 0) ?? [];
}
