/*
 * Turns a side's chosen tactics into those played under a game plan, by table lookup. The public
 * Bend overloads pick the table and the row for the chosen value, and the private generic one
 * picks the column from the plan. Normal has no column and gives back what was chosen, as does a
 * value without a row. Rows are found by the enums' numbers, so both must keep the same order.
 */
using System.Runtime.CompilerServices;
using static Pitchwright.Simulation.FormationID;

namespace Pitchwright.Simulation;

/// <summary>What each game plan makes of a side's chosen formation, style, defensive line and mentality.</summary>
internal static class GamePlanTables
{
    private static readonly FormationID[,] s_formations =
    {
        // chosen  very defensive, cautious, attacking, all-out attack
        /* 352  */ { _532, _352, _352, _334 },
        /* 343  */ { _541, _343, _343, _334 },
        /* 334  */ { _532, _343, _334, _334 },
        /* 3412 */ { _541, _3421, _343, _334 },
        /* 3421 */ { _541, _3421, _3412, _334 },
        /* 451  */ { _541, _451, _4411, _424 },
        /* 442  */ { _541, _442, _442, _424 },
        /* 442D */ { _451, _4321, _442D, _424 },
        /* 424  */ { _4411, _442, _424, _424 },
        /* 433  */ { _451, _4321, _433, _424 },
        /* 4231 */ { _451, _4141, _433, _424 },
        /* 4321 */ { _451, _4321, _4231, _433 },
        /* 4411 */ { _451, _4411, _442, _424 },
        /* 4141 */ { _451, _4141, _442D, _424 },
        /* 532  */ { _541, _532, _532, _334 },
        /* 541  */ { _541, _541, _541, _343 },
    };

    private static readonly PlayStyle[,] s_styles =
    {
        /* possession */ { PlayStyle.Counter, PlayStyle.Possession, PlayStyle.Possession, PlayStyle.Direct },
        /* direct     */ { PlayStyle.Counter, PlayStyle.Counter, PlayStyle.Direct, PlayStyle.LongBall },
        /* long ball  */ { PlayStyle.Counter, PlayStyle.Counter, PlayStyle.LongBall, PlayStyle.LongBall },
        /* counter    */ { PlayStyle.Counter, PlayStyle.Counter, PlayStyle.Direct, PlayStyle.LongBall },
    };

    /// <summary>
    /// Shared by DefensiveTactic and Mentality, whose numbers 0 to 2 serve as row and as result.
    /// Level 2 becomes 1 under Cautious, while level 0 becomes 1 under Attacking and 2 under
    /// AllOutAttack.
    /// </summary>
    private static readonly int[,] s_levels =
    {
        { 0, 0, 1, 2 },
        { 0, 1, 2, 2 },
        { 0, 1, 2, 2 },
    };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static FormationID Bend(FormationID formation, GamePlan plan) => Bend(s_formations, formation, (int)formation, plan);

    /// <summary>
    /// Row 0 belongs to the style numbered 1, so 1 is taken off. A style of 0 becomes row -1, fails
    /// the range check and comes back unchanged.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static PlayStyle Bend(PlayStyle style, GamePlan plan) => Bend(s_styles, style, (int)style - 1, plan);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static DefensiveTactic Bend(DefensiveTactic tactic, GamePlan plan) =>
        (DefensiveTactic)Bend(s_levels, (int)tactic, (int)tactic, plan);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Mentality Bend(Mentality mentality, GamePlan plan) =>
        (Mentality)Bend(s_levels, (int)mentality, (int)mentality, plan);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static T Bend<T>(T[,] table, T chosen, int row, GamePlan plan)
    {
        if ((uint)row >= (uint)table.GetLength(0))
            return chosen;
        // The column is not the plan's own number, since Normal is skipped: Attacking is 3 in the
        // enum but reads column 2. _433 gives _4321 under Cautious and _424 under AllOutAttack.
        return plan switch
        {
            GamePlan.VeryDefensive => table[row, 0],
            GamePlan.Cautious => table[row, 1],
            GamePlan.Attacking => table[row, 2],
            GamePlan.AllOutAttack => table[row, 3],
            _ => chosen,
        };
    }
}
