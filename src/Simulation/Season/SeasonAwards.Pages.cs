namespace Pitchwright.Simulation;

/// <summary>The order of the ceremony: the continent, the user's country, then all others, of which nobody speaks.</summary>
public sealed partial class SeasonAwards
{
    private const int LeaguesOfEnglandsFirstPage = 4;
    private const int NomineesOfTheYear = 10;

    public static List<Page> GetPages()
    {
        var home = CompetitionManager.HomeCountry;
        var countries = CompetitionManager.Instance.GetCountriesWithLeagues().OrderBy(country => country != home);
        return [new(null, ScriptLocalization.AwardsIntro, [CompetitionId.ChampionsLeague, CompetitionId.EuropaLeague]), .. countries.SelectMany(GetPages)];
    }

    /// <summary>Of the ten best players of the top divisions, he who was most often the best of a match.</summary>
    public static Player? GetPlayerOfTheYear() => DataManager.Instance.Players
        .Where(player => player is { _currentClub._currentLeague._tier: 1, _seasonStats: { _matchesPlayed: > 0, _starPlayer: > 0 } })
        .OrderByDescending(player => player.GetRoundedOverallRating()).Take(NomineesOfTheYear).MaxBy(player => player._seasonStats._starPlayer);

    private static Page[] GetPages(Country country)
    {
        var speech = country == CompetitionManager.HomeCountry
            ? Utils.StringFormat(Wordings.Next(ScriptTerms.AwardsCountryIntro), Utils.GetCountryString(country))
            : "";
        var (leagues, cups) = (CompetitionManager.Instance.GetLeagueIDs(country), CompetitionManager.Instance.GetCupIDs(country));
        return country != Country.England
            ? [new(country, speech, [.. leagues, .. cups])]
            : [new(country, speech, [.. leagues.Take(LeaguesOfEnglandsFirstPage)]), new(country, "", [.. leagues.Skip(LeaguesOfEnglandsFirstPage)]),
                new(country, "", cups)];
    }

    /// <param name="Country">None for the page of the whole continent.</param>
    public sealed record Page(Country? Country, string Speech, IReadOnlyList<string> CompetitionIDs)
    {
        public List<Award> GetAwards() =>
            [.. CompetitionIDs.Select(Award.Of), .. Country is null && GetPlayerOfTheYear() is { } best ? [Award.Of(best)] : Array.Empty<Award>()];
    }
}
