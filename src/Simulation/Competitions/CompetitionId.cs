namespace Pitchwright.Simulation;

/// <summary>What a competition's id says by itself.</summary>
public static class CompetitionId
{
    public const string ChampionsLeague = "UEFA_1";
    public const string EuropaLeague = "UEFA_2";
    public const string Friendly = "F";
    public const string U23 = "U23";

    /// <summary>Whether matches of that id count in a league table.</summary>
    public static bool IsLeague(string id) => id is { Length: 3 } and not U23;

    public static bool IsFriendly(string id) => id is Friendly or U23;
}
