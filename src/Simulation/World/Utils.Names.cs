/*
 * Turns enumeration values and plain numbers into words for the screen. Methods either index a
 * table, whose order must then match the values, or choose by a switch or by bands. Tables of
 * terms hold keys that Localization.Text translates on each call, while texts from
 * ScriptLocalization are used as they come. A value without a name gives an empty string, null or
 * a default text, depending on the method, so a caller must know which to expect.
 */
namespace Pitchwright.Simulation;

/// <summary>The names of the world's enumerations, as the user reads them.</summary>
public static partial class Utils
{
    /// <summary>For each country its term, and the term of its people.</summary>
    private static readonly (string Term, string Nationality)[] s_countries =
    [
        ("Argentina", "Argentinean"),
        ("Austria", "Austrian"),
        ("Belgium", "Belgian"),
        ("Brazil", "Brazilian"),
        ("China", "Chinese"),
        ("Croatia", "Croatian"),
        ("Czech Republic", "Czech"),
        ("Denmark", "Danish"),
        ("England", "English"),
        ("France", "French"),
        ("Germany", "German"),
        ("Greece", "Greek"),
        ("Italy", "Italian"),
        ("Japan", "Japanese"),
        ("Mexico", "Mexican"),
        ("Netherlands", "Dutch"),
        ("Poland", "Polish"),
        ("Portugal", "Portuguese"),
        ("Republic of Ireland", "Irish"),
        ("Romania", "Romanian"),
        ("Russia", "Russian"),
        ("Scotland", "Scottish"),
        ("Serbia", "Serbian"),
        ("Spain", "Spanish"),
        ("Sweden", "Swedish"),
        ("Switzerland", "Swiss"),
        ("Turkey", "Turkish"),
        ("Ukraine", "Ukrainian"),
        ("USA", "American"),
        ("Wales", "Welsh"),
    ];

    /// <summary>
    /// Indexed by the value of StaffType, so a new role needs its term at the matching place;
    /// TextOf translates it only when asked.
    /// </summary>
    private static readonly string[] s_roles =
    [
        ScriptTerms._1stteammanager, ScriptTerms.Assistant_Manager, ScriptTerms.Head_Coach, ScriptTerms.Physiotherapist,
        ScriptTerms.Academy_Manager, ScriptTerms.Head_Scout, ScriptTerms.Commercial_Manager,
        ScriptTerms.SportsScientist, ScriptTerms.OverseasScout, ScriptTerms.U23Manager,
    ];

    private static readonly string[] s_mentalities = [ScriptTerms.Cautious, ScriptTerms.Balanced, ScriptTerms.Attacking];
    private static readonly string[] s_tactics = [ScriptTerms.Defend_Deep, ScriptTerms.PressingBalanced, ScriptTerms.Press_High];

    /// <summary>
    /// Indexed by the value of FormationID: an entry inserted in the middle would rename all that
    /// follow. These are shown without translation.
    /// </summary>
    private static readonly string[] s_formations =
    [
        "3-5-2", "3-4-3", "3-3-4", "3-4-1-2", "3-4-2-1", "4-5-1", "4-4-2", "4-4-2D", "4-2-4", "4-3-3", "4-2-3-1", "4-3-2-1", "4-4-1-1",
        "4-1-4-1", "5-3-2", "5-4-1",
    ];

    /// <summary>
    /// Must run from high to low, since GetMoraleState takes the first band whose bound the morale
    /// exceeds.
    /// </summary>
    private static readonly (float Above, MoraleState State)[] s_moraleBands =
        [(80, MoraleState.VeryHappy), (61, MoraleState.Happy), (41, MoraleState.Okay), (21, MoraleState.Unhappy)];

    public static string GetCountryString(Country country) =>
        (uint)country < (uint)s_countries.Length ? Localization.Text(s_countries[(int)country].Term) : "";

    /// <summary>The term of the country's people: records hold it, only screens translate it.</summary>
    public static string GetNationality(Country country) =>
        (uint)country < (uint)s_countries.Length ? s_countries[(int)country].Nationality : "";

    public static string? GetRoleString(StaffType role) => TextOf(s_roles, (int)role);

    /// <summary>
    /// Values 2 to 5 have their own word; 1 and anything unknown read as easygoing.
    /// </summary>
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

    /// <summary>
    /// Anything but 1 to 3 reads as counter-attack, so this overload can't tell a caller that a
    /// value is out of range.
    /// </summary>
    public static string GetPlayingStyleString(int style) => style switch
    {
        1 => ScriptLocalization.Passing,
        2 => ScriptLocalization.Direct,
        3 => ScriptLocalization.Long_Ball,
        _ => ScriptLocalization.Counter_Attack,
    };

    /// <summary>
    /// The range is checked before the cast to int, because the other overload finds a word for any
    /// stray value; here such a value gives an empty string.
    /// </summary>
    public static string GetPlayingStyleString(PlayStyle style) =>
        style is >= PlayStyle.Possession and < PlayStyle.max ? GetPlayingStyleString((int)style) : "";

    public static string GetFormationString(FormationID formation) =>
        (uint)formation < (uint)s_formations.Length ? s_formations[(int)formation] : "";

    /// <summary>Whether somebody's style is the manager's own.</summary>
    public static string GetTacticalInfoString(int staffStyle, int managerStyle) => staffStyle == managerStyle
        ? StringFormat(UsersRole.Pick(ScriptLocalization.TacticalString1, ScriptLocalization.TacticalString1Manager), GetPlayingStyleString(staffStyle))
        : StringFormat(UsersRole.Pick(ScriptLocalization.TacticalString2, ScriptLocalization.TacticalString2Manager),
            GetPlayingStyleString(staffStyle), GetPlayingStyleString(managerStyle));

    /// <summary>
    /// Each bound is exclusive: 80 is still Happy and 80.5 is VeryHappy, while 21 falls through
    /// every band to VeryUnhappy, as does NaN.
    /// </summary>
    public static MoraleState GetMoraleState(float morale)
    {
        foreach (var (above, state) in s_moraleBands)
        {
            if (morale > above)
                return state;
        }
        return MoraleState.VeryUnhappy;
    }

    /// <summary>
    /// The member's name doubles as the localization term, so renaming a member of MoraleState
    /// changes what is looked up.
    /// </summary>
    public static string GetMoraleString(float morale) => Localization.Text(GetMoraleState(morale).ToString());

    /// <summary>
    /// Only QualifyEuropa depends on the country: Brazil, for one, gets the text for the top six. A
    /// finish without a case gives null.
    /// </summary>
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
        if (record is null)
            return StringFormat(ScriptLocalization.RecordInShort, 0, 0, 0, 0, 0);
        // Points are divided by league matches alone, though the line's first figure is _played.
        // The cast keeps the fraction: 50 points from 38 matches give about 1.32, where whole
        // numbers would give 1. Before the first league match the result is 0, as a division by
        // zero would give no usable number.
        var points = record._leaguePlayed > 0 ? (float)record._points / record._leaguePlayed : 0;
        return StringFormat(ScriptLocalization.RecordInShort, record._played, record._won, record._drawn, record._lost, NumberText.Fixed(points, 2));
    }

    private static bool IsEuropean(Country country) =>
        country is not (Country.Argentina or Country.Brazil or Country.Mexico or Country.US);

    /// <summary>
    /// Null, not an empty string, marks an index outside the table; negative ones are caught too,
    /// as the cast to uint makes them huge.
    /// </summary>
    private static string? TextOf(string[] terms, int index) =>
        (uint)index < (uint)terms.Length ? Localization.Text(terms[index]) : null;
}
