namespace Pitchwright.Engine;

/// <summary>How a camera first looks at something, and how far it may be moved from there. Angles are degrees.</summary>
public sealed record CameraSettings
{
    public float maxDistance { get; init; } = 20;

    public float minDistance { get; init; } = 0.6f;

    public int yMinLimit { get; init; } = -80;

    public int yMaxLimit { get; init; } = 80;

    public float defaultYAngle { get; init; } = 60;

    public float defaultXAngle { get; init; }

    public float defaultDistance { get; init; } = 15;
}
