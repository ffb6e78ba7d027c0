namespace Pitchwright.HighlightMaker;

/// <summary>One touch in a move: who has the ball where, and what he does with it.</summary>
internal sealed record Beat(int Track, Beat.Stroke Does, float X, float Z)
{
    public enum Stroke { Carry, Pass, Lob, Cross, Shoot, Parry, Fall }

    public enum Contact { Foot, Head, Slide }

    public Contact With { get; init; }

    /// <summary>How high the ball is when it comes to him; 0 on the ground.</summary>
    public float Height { get; init; }

    /// <summary>The ball's mean speed from here, where it isn't the stroke's usual one.</summary>
    public float? Pace { get; init; }

    /// <summary>His run as he comes to the ball, in yards a second, where his other touches don't decide it.</summary>
    public Vector2? Run { get; init; }

    /// <summary>How far the place varies from take to take, across and along.</summary>
    public Vector2 Spread { get; init; } = new(1.4f, 1.2f);

    public Beat Running(float x, float z) => this with { Run = new(x, z) };

    public Beat At(float pace) => this with { Pace = pace };

    public Beat Within(float across, float along) => this with { Spread = new(across, along) };

    public Beat High(float height) => this with { Height = height };

    public Beat Sliding() => this with { With = Contact.Slide };
}
