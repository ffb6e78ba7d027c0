namespace Pitchwright.Game;

/// <summary>The frames of a player that show one action: its steps for each direction. Direction 0 faces up the screen, then clockwise.</summary>
public sealed record FrameGroup(int Start, int Steps, int Directions = 8)
{
    public const int JogSteps = 6;
    public const int ArmsRaised = 6;
    public const int HandsOnHead = 7;

    public static readonly FrameGroup Stand = new(0, 1);
    public static readonly FrameGroup KeeperSet = new(8, 2);

    /// <summary>Its four directions: to the right facing up, facing down, then to the left.</summary>
    public static readonly FrameGroup Dive = new(24, 4, Directions: 4);
    public static readonly FrameGroup Sprint = new(40, 8);
    public static readonly FrameGroup Slide = new(104, 1);
    public static readonly FrameGroup Kick = new(112, 3);

    /// <summary>Six steps of a jog, then <see cref="ArmsRaised"/> and <see cref="HandsOnHead"/>.</summary>
    public static readonly FrameGroup Jog = new(136, 8);
    public static readonly FrameGroup KeeperHold = new(200, 1);
    public static readonly FrameGroup Fallen = new(208, 1);
    public static readonly FrameGroup Header = new(216, 2);
    public static readonly FrameGroup KeeperReach = new(232, 1);

    private static readonly FrameGroup[] All = [Stand, KeeperSet, Dive, Sprint, Slide, Kick, Jog, KeeperHold, Fallen, Header, KeeperReach];

    public bool IsKeepers => this == KeeperSet || this == Dive || this == KeeperHold || this == KeeperReach;

    public static (FrameGroup Group, int Direction, int Step) Find(int frame)
    {
        var group = Array.FindLast(All, group => group.Start <= frame)!;
        return (group, (frame - group.Start) / group.Steps, (frame - group.Start) % group.Steps);
    }

    public int Frame(int direction, int step = 0) => Start + direction * Steps + step;
}
