namespace Pitchwright.Simulation;

/// <summary>What a competition's id says by itself.</summary>
public static class CompetitionId
{
    public const string ChampionsLeague = "UEFA_1";
    public const string EuropaLeague = "UEFA_2";
    public const string Friendly = "F";
    public const string U23 = "U23";

    /// <summary>An id's length gives its kind, so a new competition needs an id as long as those of its like.</summary>
    public static CompetitionKind KindOf(string id) => id switch
    {
        U23 => CompetitionKind.U23,
        { Length: 1 } => CompetitionKind.Friendly,
        { Length: 2 } => CompetitionKind.SuperCup,
        { Length: 3 } => CompetitionKind.League,
        { Length: 4 } => CompetitionKind.DomesticCup,
        { Length: 5 } => CompetitionKind.Playoff,
        { Length: > 5 } => CompetitionKind.ContinentalCup,
        _ => CompetitionKind.None,
    };

    /// <summary>Whether matches of that id count in a league table.</summary>
    public static bool IsLeague(string id) => KindOf(id) == CompetitionKind.League;

    /// <summary>Whether nothing is at stake, for the first team or the under-23s.</summary>
    public static bool IsFriendly(string id) => KindOf(id) is CompetitionKind.Friendly or CompetitionKind.U23;

    public static bool IsFirstTeamFriendly(string id) => KindOf(id) == CompetitionKind.Friendly;

    /// <summary>Whether it is played in rounds. A super cup, which is one match, is not.</summary>
    public static bool IsCupOrPlayoff(string id) => KindOf(id) is CompetitionKind.DomesticCup or CompetitionKind.Playoff or CompetitionKind.ContinentalCup;

    /// <summary>Which of its country's cups it is, 1 for the main one; none for any other competition.</summary>
    public static int? DomesticCupTier(string id) =>
        KindOf(id) == CompetitionKind.DomesticCup && id.FirstOrDefault(char.IsAsciiDigit) is >= '1' and <= '4' and var digit ? digit - '0' : null;
}
