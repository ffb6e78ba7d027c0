namespace Pitchwright.Simulation;

/// <summary>The lists from which the user picks a country and a competition.</summary>
public sealed partial class CompetitionManager
{
    /// <summary>The country of the user's club; without one, that which he prefers.</summary>
    public static Country HomeCountry => MyClub?.Country ?? User._prefCountry;

    public List<Country> GetCountriesWithLeagues() => [.. Leagues.Select(league => league._country).Distinct().Order()];

    public List<string> GetLeagueIDs(Country country) => [.. Enumerable.Range(1, GetLeagueCountForCountry(country)).Select(tier => GetLeagueID(country, tier))];

    public List<string> GetCupIDs(Country country) =>
        [.. Enumerable.Range(1, GetCupCountForCountry(country)).Select(tier => GetCupID(country, tier)).Where(id => id.Length > 0)];

    /// <summary>A country's leagues from the top, then its cups.</summary>
    public List<string> GetCompetitionIDs(Country country) => [.. GetLeagueIDs(country), .. GetCupIDs(country)];

    /// <summary>A club's league, and every cup in which it has had or will have a match.</summary>
    public List<string> GetCompetitionIDs(Club club) =>
    [
        .. GetLeagueIDs(club.Country).Skip(club.GetTier() - 1).Take(1),
        .. GetCupIDs(club.Country).Concat([CompetitionId.ChampionsLeague, CompetitionId.EuropaLeague])
            .Where(id => FixtureManager.Instance.GetAllFixturesForClubInCompetition(club.ClubID, id).Count > 0),
    ];
}
