/*
 * Walks through the leagues one call at a time: GetNextLeague steps through a country's tiers, and
 * after a full round SetNextCountry moves on to the next country that has leagues.
 */
namespace Pitchwright.Simulation;

/// <summary>The order in which tables turn after a match: the user's league, the others of his country, then the whole world.</summary>
public sealed class LeagueRotation(Country startCountry, int startTier)
{
    /// <summary>
    /// SetNextCountry uses a country's number as an index here, so the numbers must run from 0
    /// without gaps.
    /// </summary>
    private static readonly Country[] s_countries = [.. Enum.GetValues<Country>().Where(country => (int)country is >= 0 and <= 29).Distinct()];

    private readonly int _startTier = startTier;
    private bool _seenAllOurLeaguesOnce;

    public Country currentCountry { get; private set; } = startCountry;

    public int currentTier { get; private set; } = startTier;

    private int Tiers => CompetitionManager.Instance.GetLeagueCountForCountry(currentCountry);

    public void GetNextLeague()
    {
        currentTier = currentTier < Tiers ? currentTier + 1 : 1;
        // Starting at tier 2 of 4 the order is 2, 3, 4, 1; coming back to 2 ends the round, and
        // the next country starts at 1.
        if (currentTier != (_seenAllOurLeaguesOnce || _startTier > Tiers ? 1 : _startTier))
            return;
        (currentTier, _seenAllOurLeaguesOnce) = (1, true);
        SetNextCountry();
    }

    private void SetNextCountry()
    {
        do
            currentCountry = s_countries[((int)currentCountry + 1) % s_countries.Length];
        while (Tiers == 0);
    }
}
