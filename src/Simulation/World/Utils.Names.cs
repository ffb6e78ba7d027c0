using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>The names of the world's enumerations, as the player reads them.</summary>
public static partial class Utils
{
    /// <summary>For each country its term, or its name where it has no term, and the term of its people.</summary>
    private static readonly (string? Term, string Name, string Nationality)[] s_countries =
    [
        ("Argentina", "Argentina", "Argentinean"),
        (null, "Austria", "Austrian"),
        (null, "Belgium", "Belgian"),
        ("Brazil", "Brazil", "Brazilian"),
        (null, "China", "Chinese"),
        (null, "Croatia", "Croatian"),
        (null, "Czech Republic", "Czech"),
        (null, "Denmark", "Danish"),
        ("England", "England", "English"),
        ("France", "France", "French"),
        ("Germany", "Germany", "German"),
        (null, "Greece", "Greek"),
        ("Italy", "Italy", "Italian"),
        (null, "Japan", "Japanese"),
        ("Mexico", "Mexico", "Mexican"),
        ("Netherlands", "Netherlands", "Dutch"),
        (null, "Poland", "Polish"),
        ("Portugal", "Portugal", "Portuguese"),
        (null, "Republic of Ireland", "Irish"),
        (null, "Romania", "Romanian"),
        ("Russia", "Russia", "Russian"),
        ("Scotland", "Scotland", "Scottish"),
        (null, "Serbia", "Serbian"),
        ("Spain", "Spain", "Spanish"),
        (null, "Sweden", "Swedish"),
        (null, "Switzerland", "Swiss"),
        ("Turkey", "Turkey", "Turkish"),
        (null, "Ukraine", "Ukrainian"),
        ("USA", "USA", "American"),
        (null, "Wales", "Welsh"),
    ];

    private static readonly string[] s_roles =
    [
        ScriptTerms._1stteammanager, ScriptTerms.Assistant_Manager, ScriptTerms.Head_Coach, ScriptTerms.Physiotherapist,
        ScriptTerms.Academy_Manager, ScriptTerms.Head_Scout, ScriptTerms.Commercial_Manager,
        ScriptTerms.SportsScientist, ScriptTerms.OverseasScout, ScriptTerms.U23Manager,
    ];

    private static readonly string[] s_mentalities = [ScriptTerms.Cautious, ScriptTerms.Balanced, ScriptTerms.Attacking];
    private static readonly string[] s_tactics = [ScriptTerms.Defend_Deep, ScriptTerms.Balanced, ScriptTerms.Press_High];

    private static readonly string[] s_formations =
    [
        "3-5-2", "3-4-3", "3-3-4", "3-4-1-2", "3-4-2-1", "4-5-1", "4-4-2", "4-4-2D", "4-2-4", "4-3-3", "4-2-3-1", "4-3-2-1", "4-4-1-1",
        "4-1-4-1", "5-3-2", "5-4-1",
    ];

    private static readonly (float Above, MoraleState State)[] s_moraleBands =
        [(80, MoraleState.VeryHappy), (61, MoraleState.Happy), (41, MoraleState.Okay), (21, MoraleState.Unhappy)];

    public static string GetCountryString(Country country)
    {
        if ((uint)country >= (uint)s_countries.Length)
            return "";
        var (term, name, _) = s_countries[(int)country];
        return term is null ? name : Localization.Text(term);
    }

    /// <summary>The term of the country's people: records hold it, only screens translate it.</summary>
    public static string GetNationality(Country country) =>
        (uint)country < (uint)s_countries.Length ? s_countries[(int)country].Nationality : "";

    public static string? GetRoleString(StaffType role) => TextOf(s_roles, (int)role);

    public static string GetPersonalityString(int personality) => personality switch
    {
        2 => ScriptLocalization.Relaxed,
        3 => ScriptLocalization.Flexible,
        4 => ScriptLocalization.Assertive,
        5 => ScriptLocalization.Controlling,
        _ => ScriptLocalization.Easygoing,
    };

    public static string? GetMentalityString(int mentality) => TextOf(s_mentalities, mentality);

    public static string? GetTacticString(int tactic) => TextOf(s_tactics, tactic);

    public static string GetPlayingStyleString(int style) => style switch
    {
        1 => ScriptLocalization.Passing,
        2 => ScriptLocalization.Direct,
        3 => ScriptLocalization.Long_Ball,
        _ => ScriptLocalization.Counter_Attack,
    };

    public static string GetPlayingStyleString(PlayStyle style) =>
        style is >= PlayStyle.Possession and < PlayStyle.max ? GetPlayingStyleString((int)style) : "";

    public static string GetFormationString(FormationID formation) =>
        (uint)formation < (uint)s_formations.Length ? s_formations[(int)formation] : "";

    /// <summary>Whether somebody's style is the manager's own.</summary>
    public static string GetTacticalInfoString(int staffStyle, int managerStyle) => staffStyle == managerStyle
        ? StringFormat(UsersRole.Pick(ScriptLocalization.TacticalString1, ScriptLocalization.TacticalString1Manager), GetPlayingStyleString(staffStyle))
        : StringFormat(UsersRole.Pick(ScriptLocalization.TacticalString2, ScriptLocalization.TacticalString2Manager),
            GetPlayingStyleString(staffStyle), GetPlayingStyleString(managerStyle));

    public static MoraleState GetMoraleState(float morale)
    {
        foreach (var (above, state) in s_moraleBands)
        {
            if (morale > above)
                return state;
        }
        return MoraleState.VeryUnhappy;
    }

    public static string GetMoraleString(float morale) => Localization.Text(GetMoraleState(morale).ToString());

    public static string? GetExpectedFinishAsString(ExpectedFinish finish, Country country) => finish switch
    {
        ExpectedFinish.Win => ScriptLocalization.Wintheleague,
        ExpectedFinish.TopFour => ScriptLocalization.Topfour,
        ExpectedFinish.QualifyEuropa => IsEuropean(country) ? ScriptLocalization.Qualifyforeurope : ScriptLocalization.TopSix,
        ExpectedFinish.MidTable => ScriptLocalization.Midtable,
        ExpectedFinish.LowerMid => ScriptLocalization.Lowermidtable,
        ExpectedFinish.AvoidRelegation => ScriptLocalization.Avoidrelegation,
        ExpectedFinish.Promotion => ScriptLocalization.Promotion,
        ExpectedFinish.Playoffs => ScriptLocalization.Reachtheplayoffs,
        ExpectedFinish.UpperMid => ScriptLocalization.Uppermidtable,
        _ => null,
    };

    /// <summary>A career in one line: played, won, drawn, lost, points per game.</summary>
    public static string GetRecordAsString(QXVUser.ClubRecord? record)
    {
        var played = ScriptLocalization.P;
        var won = ScriptLocalization.WonShort;
        var drawn = ScriptLocalization.DrawnShort;
        var lost = ScriptLocalization.LostShort;
        var average = ScriptLocalization.PointsPerGameShort;
        if (record is null)
            return $"{played} 0    {won} 0    {drawn} 0    {lost} 0    0 {average}";

        var points = record._leaguePlayed > 0 ? (float)record._points / record._leaguePlayed : 0;
        return $"{played} {record._played}    {won} {record._won}    {drawn} {record._drawn}    {lost} {record._lost}    {points:F1} {average}";
    }

    private static bool IsEuropean(Country country) =>
        country is not (Country.Argentina or Country.Brazil or Country.Mexico or Country.US);

    private static string? TextOf(string[] terms, int index) =>
        (uint)index < (uint)terms.Length ? Localization.Text(terms[index]) : null;
}
