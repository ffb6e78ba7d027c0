namespace Pitchwright.Simulation;

/// <summary>What competitions are called: by the game, and by the user.</summary>
public sealed partial class CompetitionManager
{
    /// <summary>The competitions that can be renamed, each at the place of its name in the user's profile.</summary>
    private static readonly string[] s_renameable = GetRenameable();

    private static readonly Dictionary<string, int> s_places = GetPlaces();

    public string GetCountryName(Country country) => Utils.GetCountryString(country);

    public string GetCompetitionName(string id)
    {
        if (GetUserSetCompetitionName(id) is { Length: > 0 } name)
            return name;

        return id switch
        {
            CompetitionId.ChampionsLeague => ScriptLocalization.ChampionsLeague,
            CompetitionId.EuropaLeague => ScriptLocalization.EuropaLeague,
            CompetitionId.Friendly or CompetitionId.U23 => ScriptLocalization.Friendly,
            _ => SuperCups.GetName(id) ?? FindLeagueOrCup(id)?._displayName ?? "",
        };
    }

    /// <summary>The abbreviation for narrow rows; the user's own names don't change it.</summary>
    public string GetShortCompetitionName(string id) => id switch
    {
        CompetitionId.ChampionsLeague => ScriptLocalization.ContinentalCrownShort,
        CompetitionId.EuropaLeague => ScriptLocalization.ContinentalShieldShort,
        CompetitionId.Friendly or CompetitionId.U23 => ScriptLocalization.FriendlyShort,
        _ when IsWinnersCup(id) => "SCup",
        _ => FindLeagueOrCup(id)?._displayNameShort ?? "",
    };

    /// <summary>Empty for what has no rounds by name.</summary>
    public string GetRoundName(string id, int round) =>
        FindLeague(id) is { } league && league._playoffID == id ? League.GetPlayoffName(round) : FindCup(id)?.GetRoundName(round) ?? "";

    /// <summary>Where the competition's own name stands in the user's profile; -1 if it can't have one.</summary>
    public int GetCompetitionIndex(string id) => s_places.GetValueOrDefault(id, -1);

    /// <summary>The name that the user gave the competition, if he did.</summary>
    public string? GetUserSetCompetitionName(string id) =>
        GetCompetitionIndex(id) is >= 0 and var place && HasUser ? User.competitionNames[place] : null;

    /// <summary>Renames a competition; the empty text brings its first name back.</summary>
    public void SetCompetitionName(string id, string newName)
    {
        if (GetCompetitionIndex(id) is >= 0 and var place && HasUser)
            User.competitionNames[place] = newName;
    }

    /// <summary>The names as they travel to other users: every competition's id and the user's own name or the empty text.</summary>
    public byte[] SerialiseCompetitionNames()
    {
        var writer = new RecordWriter(1024);
        foreach (var id in s_renameable)
        {
            writer.WriteText(id);
            writer.WriteText(GetUserSetCompetitionName(id));
        }

        return writer.ToArray();
    }

    /// <summary>Both continental cups, then country by country the leagues from the top and the cups.</summary>
    private static string[] GetRenameable() =>
    [
        CompetitionId.ChampionsLeague,
        CompetitionId.EuropaLeague,
        .. Enum.GetValues<Country>().SelectMany(country =>
            WorldLeagues.All.Where(l => l.Country == country).Select(l => l.Id).Concat(WorldCups.All.Where(c => c.Country == country).Select(c => c.Id))),
    ];

    private static Dictionary<string, int> GetPlaces()
    {
        var places = s_renameable.Index().ToDictionary(i => i.Item, i => i.Index, StringComparer.Ordinal);
        foreach (var league in WorldLeagues.All.Where(l => l.PlayoffId.Length > 0))
            places.Add(league.PlayoffId, places[league.Id]);
        return places;
    }
}
