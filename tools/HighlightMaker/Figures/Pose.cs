namespace Pitchwright.HighlightMaker;

/// <summary>How a man holds himself. Angles are in degrees; his lowest point is on the ground unless he is lifted.</summary>
internal sealed record Pose(Limb LeftLeg, Limb RightLeg, Limb LeftArm, Limb RightArm)
{
    /// <summary>The trunk, forwards.</summary>
    public float Lean { get; init; }

    /// <summary>The shoulders, to his right.</summary>
    public float Twist { get; init; }

    /// <summary>The head, forwards.</summary>
    public float Nod { get; init; }

    /// <summary>The whole man, forwards.</summary>
    public float Topple { get; init; }

    /// <summary>The whole man, to his right.</summary>
    public float Roll { get; init; }

    /// <summary>Yards above the ground.</summary>
    public float Lift { get; init; }

    public Pose Mirrored => this with { LeftLeg = RightLeg, RightLeg = LeftLeg, LeftArm = RightArm, RightArm = LeftArm, Twist = -Twist, Roll = -Roll };
}
