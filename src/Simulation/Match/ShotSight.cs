namespace Pitchwright.Simulation;

/// <summary>What a clip has shown of a shot. The commentator may say after it whatever claims no more than that.</summary>
[Flags]
public enum ShotSight
{
    None = 0,

    /// <summary>With the foot, not the head.</summary>
    Kicked = 1 << 0,

    /// <summary>At the height of the keeper's knees, or near the bar.</summary>
    Low = 1 << 1,
    High = 1 << 2,

    /// <summary>Close to a post, inside it.</summary>
    InCorner = 1 << 3,

    /// <summary>Neither wood nor keeper touched a goal on its way.</summary>
    Clean = 1 << 4,
    OffKeeper = 1 << 5,

    Woodwork = 1 << 6,
    Post = 1 << 7,
    Bar = 1 << 8,

    /// <summary>Past the goal without a touch.</summary>
    OffTarget = 1 << 9,
    Over = 1 << 10,
    Wide = 1 << 11,

    /// <summary>By a yard at most, or by more.</summary>
    Near = 1 << 12,
    Far = 1 << 13,

    /// <summary>From one side of the goal past the other.</summary>
    Across = 1 << 14,
    InCrowd = 1 << 15,

    /// <summary>The keeper neither dives nor jumps.</summary>
    KeeperStands = 1 << 16,
    KeeperDives = 1 << 17,

    /// <summary>What becomes of a saved ball: he has it, it is in play, or it is over the goal line.</summary>
    Held = 1 << 18,
    Loose = 1 << 19,
    Behind = 1 << 20,
}
