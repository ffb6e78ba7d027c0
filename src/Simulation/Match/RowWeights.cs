namespace Pitchwright.Simulation;

/// <summary>How much attack, possession and defence count on each row of the pitch.</summary>
internal static class RowWeights
{
    private const int FirstRow = -4;

    private static readonly float[] s_attack = Table(y => 3 - MathF.Min(2.75f, MathF.Pow(1.135f, Math.Max(21 - y, 0))));
    private static readonly float[] s_possession = Table(y => 4 - MathF.Min(3.8f, MathF.Pow(1.28f, Math.Abs(14 - y))));
    private static readonly float[] s_defence = Table(y => 3 - MathF.Min(2.85f, MathF.Pow(1.135f, Math.Max(y - 7, 0))));

    public static float Attack(int row) => s_attack[row - FirstRow];

    public static float Possession(int row) => s_possession[row - FirstRow];

    public static float Defence(int row) => s_defence[row - FirstRow];

    private static float[] Table(Func<int, float> weight) =>
        Enumerable.Range(FirstRow, PitchCoord.LastRow - 2 * FirstRow).Select(weight).ToArray();
}
