namespace Pitchwright.Game;

/// <summary>What belongs to each of the six areas.</summary>
public static class Areas
{
    public static readonly FocusTarget[] All = [.. Enum.GetValues<FocusTarget>().SkipLast(1)];

    private static readonly ConstructionType[] s_work =
    [
        ConstructionType.stadium, ConstructionType.facilities, ConstructionType.academy,
        ConstructionType.trainingGround, ConstructionType.fitness, ConstructionType.medical,
    ];

    /// <summary>The kind of work that raises the area's level.</summary>
    public static ConstructionType Work(this FocusTarget area) => s_work[(int)area];
}
