/*
 * Pairs the wording of each answer in the filter forms with the value that it stands for.
 * PlayerChoices builds its questions from several of these tables and copies the chosen values
 * into a PlayerFilter. Order matters: PlayerChoices.Clear goes back to index 0, so the first entry
 * is the answer a form returns to. Most labels are terms, but plain number bands such as "21 - 25"
 * are written out as they are.
 */
namespace Pitchwright.Game;

/// <summary>What the forms of both markets offer, and what each answer stands for.</summary>
internal static class FilterOptions
{
    /// <summary>In the order of their numbers.</summary>
    public static readonly (string Term, PlayingPosition Value)[] ScoutPositions =
    [
        (ScriptTerms.GKGoalkeepers, PlayingPosition.GK), (ScriptTerms.CBCentreBacks, PlayingPosition.CB), (ScriptTerms.FBFullBacks, PlayingPosition.FB),
        (ScriptTerms.CDMDefensiveMids, PlayingPosition.CDM), (ScriptTerms.CMCentreMids, PlayingPosition.CM), (ScriptTerms.WMWideMids, PlayingPosition.WM),
        (ScriptTerms.CAMAttackingMids, PlayingPosition.CAM), (ScriptTerms.WFWideForwards, PlayingPosition.WF),
        (ScriptTerms.CFCentreForwards, PlayingPosition.CF),
    ];

    public static readonly (string, ScoutAges)[] ScoutAgeBands =
    [
        (ScriptTerms.Any, ScoutAges.Any), (ScriptTerms.EstablishedPlayers, ScoutAges.Established),
        (ScriptTerms.EstablishedPlayersOlder, ScoutAges.Older), (ScriptTerms.PotentialPlayers, ScoutAges.Young),
    ];

    public static readonly (string, bool)[] ForLoan = [(ScriptTerms.Transfer, false), (ScriptTerms.Loan, true)];

    /// <summary>
    /// Reuses the pairs of ScoutPositions in another order, with full backs ahead of centre backs.
    /// The cast serves as an index, so ScoutPositions has to follow the numbers of the enum: FB
    /// must be 2 to fetch the third pair. Static fields are set from top to bottom, so this one
    /// must also stay below ScoutPositions, or it would read a null array.
    /// </summary>
    public static readonly (string, PlayingPosition)[] Positions =
    [
        (ScriptTerms.Any, PlayingPosition.None),
        .. new[]
        {
            PlayingPosition.GK, PlayingPosition.FB, PlayingPosition.CB, PlayingPosition.CDM, PlayingPosition.CM, PlayingPosition.CAM, PlayingPosition.WM,
            PlayingPosition.WF, PlayingPosition.CF,
        }.Select(position => ScoutPositions[(int)position]),
    ];

    /// <summary>
    /// PlayerChoices copies both bounds into the filter as _minAge and _maxAge. A band that is open
    /// at one end still needs a number there: 0 at the bottom, 100 at the top.
    /// </summary>
    public static readonly (string, (int Min, int Max))[] Ages =
    [
        (ScriptTerms.Any, (0, 100)), (ScriptTerms.Under18, (0, 17)), (ScriptTerms.Under21, (0, 21)),
        ("21 - 25", (21, 25)), ("26 - 30", (26, 30)), ("31+", (31, 100)),
    ];

    public static readonly (string, PlayerFilterStatus)[] Statuses =
    [
        (ScriptTerms.All, PlayerFilterStatus.All), (ScriptTerms.FreeAgents, PlayerFilterStatus.Free),
        (ScriptTerms.Transferlisted, PlayerFilterStatus.Listed), (ScriptTerms.Loanable, PlayerFilterStatus.Loanable),
    ];

    /// <summary>
    /// Each band starts one above the end of the band before it, 55 to 56, 69 to 70 and 79 to 80,
    /// so no whole rating between 0 and 100 is left out.
    /// </summary>
    public static readonly (string, (int Min, int Max))[] PlayerRatings =
        [(ScriptTerms.Any, (0, 100)), (ScriptTerms.LessThan55, (0, 55)), ("56 - 69", (56, 69)), ("70 - 79", (70, 79)), ("80+", (80, 100))];

    /// <summary>
    /// The market's form starts with Yes, so at first it asks only for players who are interested.
    /// ShortlistInterests holds the same answers the other way round, because the shortlist starts
    /// with everybody.
    /// </summary>
    public static readonly (string, bool)[] Interests = [(ScriptTerms.BtnYes, true), (ScriptTerms.Any, false)];

    public static readonly (string, bool)[] ShortlistInterests = [(ScriptTerms.Any, false), (ScriptTerms.BtnYes, true)];

    /// <summary>
    /// PlayStyle.max stands for no preference here.
    /// </summary>
    public static readonly (string, PlayStyle)[] Styles =
    [
        (ScriptTerms.Any, PlayStyle.max), (ScriptTerms.Passing, PlayStyle.Possession), (ScriptTerms.Direct, PlayStyle.Direct),
        (ScriptTerms.Long_Ball, PlayStyle.LongBall), (ScriptTerms.Counter_Attack, PlayStyle.Counter),
    ];

    public static readonly (string, int)[] Orders = [(ScriptTerms.HighToLow, 0), (ScriptTerms.LowToHigh, 1)];

    /// <summary>
    /// The numbers are those of StaffType, where Max stands for the user himself, as it does in
    /// MarketMarks. That is why "All" can't use Max and needs PlayerFilter.Anybody.
    /// </summary>
    public static readonly (string, int)[] Finders =
    [
        (ScriptTerms.All, PlayerFilter.Anybody), (ScriptTerms.You, (int)StaffType.Max), (ScriptTerms._1stteammanager, (int)StaffType.Manager),
        (ScriptTerms.Head_Scout, (int)StaffType.Scout), (ScriptTerms.OverseasScout, (int)StaffType.OverseasScout),
    ];

    /// <summary>
    /// Here StaffType.Max means every role, not the user as in Finders.
    /// </summary>
    public static readonly (string, StaffType)[] Roles =
    [
        (ScriptTerms.All, StaffType.Max),
        (ScriptTerms.Manager, StaffType.Manager), (ScriptTerms.Assistant_Manager, StaffType.AssistantManager), (ScriptTerms.Head_Coach, StaffType.Coach),
        (ScriptTerms.Physiotherapist, StaffType.Physiotherapist), (ScriptTerms.Academy_Manager, StaffType.AcademyManager),
        (ScriptTerms.Head_Scout, StaffType.Scout), (ScriptTerms.Commercial_Manager, StaffType.CommercialManager),
        (ScriptTerms.SportsScientist, StaffType.SportsScientist), (ScriptTerms.OverseasScout, StaffType.OverseasScout),
        (ScriptTerms.U23Manager, StaffType.U23Manager),
    ];

    public static readonly (string, string)[] Contracts =
        [(ScriptTerms.All, StaffFilter.All), (ScriptTerms.Undercontract, StaffFilter.UnderContract), (ScriptTerms.FreeAgent, StaffFilter.FreeAgent)];

    public static readonly (string, (int Min, int Max))[] StaffRatings =
        [(ScriptTerms.Any, (0, 100)), ("0 - 55", (0, 55)), ("56 - 65", (56, 65)), ("66 - 75", (66, 75)), ("76 - 85", (76, 85)), ("85 +", (85, 100))];
}
