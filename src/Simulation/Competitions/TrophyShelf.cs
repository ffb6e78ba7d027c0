namespace Pitchwright.Simulation;

/// <summary>What can be won in a country, and when the user has won it.</summary>
public static class TrophyShelf
{
    public static List<string> GetCompetitionIDs(Country country) =>
    [
        .. CompetitionManager.Instance.GetCompetitionIDs(country),
        .. WorldLeagues.EuropeanCountries.Contains(country) ? [CompetitionId.ChampionsLeague, CompetitionId.EuropaLeague] : Array.Empty<string>(),
    ];

    public static string GetYearsWonString(string competitionID) =>
        string.Join(", ", User.trophiesWon.Where(trophy => trophy?.competitionID == competitionID).Select(trophy => trophy.year));
}
