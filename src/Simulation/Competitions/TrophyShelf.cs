namespace Pitchwright.Simulation;

/// <summary>What can be won in a country, and when the user has won it.</summary>
public static class TrophyShelf
{
    private const int EuropeanCountries = 10;

    /// <summary>Those of Europe first.</summary>
    public static IReadOnlyList<Country> Countries { get; } =
    [
        Country.England, Country.France, Country.Germany, Country.Italy, Country.Spain, Country.Portugal, Country.Netherlands, Country.Turkey,
        Country.Russia, Country.Scotland, Country.Brazil, Country.Argentina, Country.Mexico, Country.US,
    ];

    public static List<string> GetCompetitionIDs(Country country) =>
    [
        .. CompetitionManager.Instance.GetCompetitionIDs(country),
        .. Countries.Take(EuropeanCountries).Contains(country) ? [CompetitionId.ChampionsLeague, CompetitionId.EuropaLeague] : Array.Empty<string>(),
    ];

    public static string GetYearsWonString(string competitionID) =>
        string.Join(", ", User.trophiesWon.Where(trophy => trophy?.competitionID == competitionID).Select(trophy => trophy.year));
}
