using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>How much defending, possession and attacking count on a row of the pitch.</summary>
internal readonly record struct RowWeights(float Defence, float Possession, float Attack)
{
    /// <summary>A careful side stands behind its formation, and an eager one before it.</summary>
    private const int RowsBeyond = 4;

    private static readonly RowWeights[] s_rows =
        [.. Enumerable.Range(-RowsBeyond, PitchCoord.LastRow + 1 + 2 * RowsBeyond).Select(row => Of(row))];

    public readonly float Sum = Defence + Possession + Attack;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static RowWeights At(int row) =>
        (uint)(row + RowsBeyond) < (uint)s_rows.Length ? s_rows[row + RowsBeyond] : Of(row);

    /// <summary>For a row of a formation, which the table always has.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float PossessionAt(int row) => s_rows[row + RowsBeyond].Possession;

    public static RowWeights Of(float row) => new(
        3 - MathF.Min(2.85f, MathF.Pow(1.135f, MathF.Max(row - 7, 0))),
        4 - MathF.Min(3.8f, MathF.Pow(1.28f, MathF.Abs(14 - row))),
        3 - MathF.Min(2.75f, MathF.Pow(1.135f, MathF.Max(21 - row, 0))));
}
