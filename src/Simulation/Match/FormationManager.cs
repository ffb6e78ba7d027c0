/*
 * Holds the sixteen formations as fixed cells of the pitch and says what a place or a cell means.
 * Each Shape turns a flat list of numbers into eleven cells, and a FormationID's number is the
 * index into s_shapes, so the table must keep the enum's order. GetPositionOrigin and GetCells
 * lead from a place to its cell, and GetRoleForPos goes on from there to a position. Numbers
 * outside the tables get substitute cells or null, not an exception.
 */
using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>Where everybody stands in the sixteen formations, and what a cell of the pitch stands for.</summary>
public static class FormationManager
{
    private const int Positions = 11;

    /// <summary>
    /// Static fields are set in the order they are written, so this one must stay above
    /// s_nowhereAtAll and s_shapes, which read it while they are built.
    /// </summary>
    private static readonly PitchCoord s_goal = new(10, 0);
    private static readonly PitchCoord s_nowhere = new(5, 0);
    private static readonly PitchCoord[] s_nowhereAtAll = [s_goal, .. Enumerable.Repeat(s_nowhere, Positions - 1)];

    /// <summary>
    /// Ten x, y pairs for places 1 to 10; the keeper is left out because Shape adds him. In 4-4-2
    /// place 1 is (7, 6) and place 10 is (13, 22).
    /// </summary>
    private static readonly Shape[] s_shapes =
    [
        new("3-5-2", [10, 7, 4, 7, 16, 7, 7, 12, 13, 12, 1, 14, 19, 14, 10, 17, 5, 22, 15, 22]),
        new("3-4-3", [10, 6, 4, 7, 16, 7, 7, 13, 13, 13, 1, 15, 19, 15, 4, 22, 16, 22, 10, 23]),
        new("3-3-4", [10, 6, 4, 7, 16, 7, 10, 13, 5, 14, 15, 14, 2, 22, 18, 22, 7, 23, 13, 23]),
        new("3-4-1-2", [10, 6, 4, 7, 16, 7, 7, 13, 13, 13, 1, 15, 19, 15, 10, 18, 7, 23, 13, 23]),
        new("3-4-2-1", [10, 6, 4, 7, 16, 7, 7, 13, 13, 13, 1, 15, 19, 15, 5, 20, 15, 20, 10, 23]),
        new("4-5-1", [7, 6, 13, 6, 1, 8, 19, 8, 10, 12, 6, 14, 14, 14, 1, 16, 19, 16, 10, 23]),
        new("4-4-2", [7, 6, 13, 6, 1, 8, 19, 8, 7, 14, 13, 14, 1, 16, 19, 16, 7, 22, 13, 22]),
        new("4-4D-2", [7, 6, 13, 6, 1, 8, 19, 8, 10, 11, 10, 17, 5, 15, 15, 15, 7, 23, 13, 23]),
        new("4-2-4", [7, 6, 13, 6, 1, 8, 19, 8, 7, 14, 13, 14, 1, 21, 19, 21, 7, 22, 13, 22]),
        new("4-3-3", [7, 6, 13, 6, 1, 8, 19, 8, 10, 12, 6, 16, 14, 16, 2, 19, 18, 19, 10, 23]),
        new("4-2-3-1", [7, 6, 13, 6, 1, 8, 19, 8, 7, 13, 13, 13, 10, 17, 3, 19, 17, 19, 10, 23]),
        new("4-3-2-1", [7, 6, 13, 6, 1, 9, 19, 9, 10, 11, 4, 13, 16, 13, 7, 17, 13, 17, 10, 23]),
        new("4-4-1-1", [7, 6, 13, 6, 1, 8, 19, 8, 7, 13, 13, 13, 1, 15, 19, 15, 10, 16, 10, 23]),
        new("4-1-4-1", [7, 6, 13, 6, 1, 8, 19, 8, 10, 11, 1, 16, 7, 16, 13, 16, 19, 16, 10, 22]),
        new("5-3-2", [10, 6, 5, 6, 15, 6, 1, 7, 19, 7, 10, 13, 5, 14, 15, 14, 7, 21, 13, 21]),
        new("5-4-1", [10, 6, 5, 6, 15, 6, 1, 7, 19, 7, 8, 13, 12, 13, 4, 15, 16, 15, 10, 22]),
    ];

    /// <summary>
    /// Place 0 is the goal even for an unknown formation. A negative posNum turns into a huge uint,
    /// so one comparison catches both ends and gives s_nowhere.
    /// </summary>
    public static PitchCoord GetPositionOrigin(FormationID formation, int posNum) =>
        posNum == 0 ? s_goal : (uint)posNum < Positions ? GetCells(formation)[posNum] : s_nowhere;

    /// <summary>
    /// Rows 10 to 12 ignore the column, so (10, 12) is a CDM and so is a cell on the wing. A wide
    /// cell is WM up to row 17 and WF from row 18: place 8 of 4-3-3, at (2, 19), asks for a WF. GK
    /// is never returned, which is why GetRoleForPos deals with place 0 itself.
    /// </summary>
    public static PlayingPosition GetPosForPitchCoord(PitchCoord location)
    {
        var central = IsCentral(location);
        return location.y switch
        {
            <= 9 => central ? PlayingPosition.CB : PlayingPosition.FB,
            <= 12 => PlayingPosition.CDM,
            <= 15 => central ? PlayingPosition.CM : PlayingPosition.WM,
            <= 17 => central ? PlayingPosition.CAM : PlayingPosition.WM,
            <= 20 => central ? PlayingPosition.CAM : PlayingPosition.WF,
            _ => PlayingPosition.CF,
        };
    }

    /// <summary>
    /// Rows 18 to 20 are split by column to agree with GetPosForPitchCoord: the central CAM counts
    /// as a midfielder, the wide WF as a forward.
    /// </summary>
    public static PlayerRole GetRoleForPitchCoord(PitchCoord location) => location.y switch
    {
        0 => PlayerRole.GoalKeeper,
        <= 9 => PlayerRole.Defender,
        <= 17 => PlayerRole.Midfielder,
        <= 20 => IsCentral(location) ? PlayerRole.Midfielder : PlayerRole.Forward,
        _ => PlayerRole.Forward,
    };

    /// <summary>The position that a place in the line-up asks for.</summary>
    public static PlayingPosition GetRoleForPos(FormationID formation, int posID) =>
        posID == 0 ? PlayingPosition.GK : GetPosForPitchCoord(GetPositionOrigin(formation, posID));

    /// <summary>The formation as the user reads it, "4-4-2".</summary>
    public static string? GetFormationString(FormationID formation) => Find(formation)?.Text;

    /// <summary>The spots of all eleven, for whoever needs them in a hurry.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static ReadOnlySpan<PitchCoord> GetCells(FormationID formation) =>
        (uint)formation < (uint)s_shapes.Length ? s_shapes[(int)formation].Cells : s_nowhereAtAll;

    /// <summary>Rows that everybody but the keeper moves up.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static int GetShift(DefensiveTactic tactic) => tactic switch
    {
        DefensiveTactic.HighPressing => 2,
        DefensiveTactic.DropOff => -1,
        _ => 0,
    };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static int GetShift(Mentality mentality) => mentality switch
    {
        Mentality.Attacking => 1,
        Mentality.Cautious => -1,
        _ => 0,
    };

    /// <summary>Wide is left of column 4 and right of column 16.</summary>
    public static bool IsCentral(PitchCoord location) => location.x is >= 4 and <= 16;

    private static Shape? Find(FormationID formation) =>
        (uint)formation < (uint)s_shapes.Length ? s_shapes[(int)formation] : null;

    private sealed class Shape
    {
        public Shape(string text, int[] cells)
        {
            Text = text;
            Cells = new PitchCoord[Positions];
            Cells[0] = s_goal;
            // The list has no keeper, so place i starts at 2 * i - 2: place 1 reads entries 0 and
            // 1, place 10 reads 18 and 19. Fewer than twenty numbers would throw.
            for (var i = 1; i < Positions; i++)
                Cells[i] = new PitchCoord(cells[2 * i - 2], cells[2 * i - 1]);
        }

        public string Text { get; }

        public PitchCoord[] Cells { get; }
    }
}
