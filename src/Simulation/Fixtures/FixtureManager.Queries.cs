namespace Pitchwright.Simulation;

/// <summary>The questions that the game asks about its matches. Lists are copies, by date and id unless said otherwise.</summary>
public sealed partial class FixtureManager
{
    public IReadOnlyList<Fixture> GetAllFixtures() => AllFixtures;

    public Fixture? GetFixture(int gameID) => _index.ById(gameID);

    public List<Fixture> GetAllFixturesForCompetition(string compID) => [.. _index.OfCompetition(compID)];

    public List<Fixture> GetFixturesForCompetitionForDate(string compID, DateTime date) => _index.OnDay(date).FindAll(f => f._compID == compID);

    public List<Fixture> GetFixturesForDate(DateTime date) => [.. _index.OnDay(date)];

    public List<Fixture> GetFixturesFromDate(DateTime date) => _index.All.FindAll(f => f._matchDate >= date);

    public List<Fixture> GetAllFixturesForClub(Club? club) => [.. OfClub(club)];

    public List<Fixture> GetAllFixturesForClubInCompetition(int clubID, string compID) => _index.OfClub(clubID).FindAll(f => f._compID == compID);

    public List<Fixture> GetFixturesForClubFromDate(Club? club, DateTime date, bool played) =>
        OfClub(club).FindAll(f => f._played == played && f._matchDate >= date.Date);

    public List<Fixture> GetFixturesForClubForMonth(Club? club, int month) => OfClub(club).FindAll(f => f._matchDate.Month == month);

    /// <summary>The club's next match from today on.</summary>
    public Fixture? GetNextFixtureForClub(Club? club)
    {
        var today = Today.Date;
        return OfClub(club).Find(f => !f._played && f._matchDate >= today);
    }

    public Fixture? GetNextFixtureForClubInCompetition(Club? club, string compID) => OfClub(club).Find(f => !f._played && f._compID == compID);

    /// <summary>The club's latest results, newest first.</summary>
    public List<Fixture> GetLastXFixturesForClub(int clubID, int count) => GetLast(clubID, count, _ => true);

    public List<Fixture> GetLastXFixturesForClubAndCompetition(int clubID, string compID, int count) => GetLast(clubID, count, f => f._compID == compID);

    /// <summary>Only late in the season can the answer be no.</summary>
    public bool AnyRemainingSeasonFixturesForClub(int clubID)
    {
        var today = Today;
        return !IsLateInSeason || _index.OfClub(clubID).Exists(f => !f._played && f._matchDate >= today);
    }

    public bool MatchPlayedInLastXDaysForClub(int days, int clubID)
    {
        var today = Today;
        return _index.OfClub(clubID).Exists(f => f._matchDate <= today && f._matchDate >= today.AddDays(-days));
    }

    /// <summary>The competition's matches in their order, without a copy: not to be kept while matches are added.</summary>
    internal IReadOnlyList<Fixture> OfCompetition(string compID) => _index.OfCompetition(compID);

    /// <summary>The matches of one round, by date and id.</summary>
    internal List<Fixture> OfRound(string compID, int round) => _index.OfCompetition(compID).FindAll(f => f._round == round);

    /// <summary>Looks from the end, where the open matches are.</summary>
    internal static bool AnyUnplayed(IReadOnlyList<Fixture> fixtures)
    {
        for (var i = fixtures.Count - 1; i >= 0; i--)
        {
            if (!fixtures[i]._played)
                return true;
        }

        return false;
    }

    private static bool IsLateInSeason => Today.Month is 5 or 6;

    private List<Fixture> OfClub(Club? club) => _index.OfClub(club?.ClubID ?? -1);

    private List<Fixture> GetLast(int clubID, int count, Predicate<Fixture> condition)
    {
        var results = new List<Fixture>();
        var fixtures = _index.OfClub(clubID);
        for (var i = fixtures.Count - 1; i >= 0 && results.Count < count; i--)
        {
            if (fixtures[i]._played && condition(fixtures[i]))
                results.Add(fixtures[i]);
        }

        return results;
    }
}
