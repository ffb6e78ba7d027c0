/*
 * Gives the Figure for each frame number: FrameGroup.Find splits the number into group, direction
 * and step, the step picks a pose from a table, and the direction becomes the way he faces.
 * Running poses are worked out by Run from the angles of one leg; the others are written out by
 * hand. Dives are kept out of Groups, because their directions mean something else. Static fields
 * are set in the order they are written, so Groups has to stay below the poses it gathers.
 */
namespace Pitchwright.HighlightMaker;

/// <summary>What each frame shows. A man is small on the screen, so every pose is overdone.</summary>
internal static class Poses
{
    /// <summary>One leg through a whole stride, from reaching forwards.</summary>
    private static readonly Limb[] SprintLeg =
        [new(48, 22), new(24, -8), new(-12, -36), new(-40, -62), new(-36, -112), new(-2, -118), new(44, -62), new(68, -4)];

    /// <summary>
    /// Thigh and shin are both measured from hanging down, so the knee's bend is their difference:
    /// -22 and -82 bend it by 60. The count must be even for Run to find the other leg half a
    /// stride away.
    /// </summary>
    private static readonly Limb[] JogLeg = [new(30, 14), new(10, -14), new(-22, -38), new(-22, -82), new(14, -72), new(42, -14)];

    private static readonly Pose Stand = new(new(5, -3, 8, 5), new(1, -5, 8, 5), new(-4, 22, 17, 8), new(-4, 22, 17, 8)) { Lean = 3 };
    private static readonly Pose ArmsRaised = new(new(8, -16, 14, 10), new(2, -8, 14, 10), new(0, 0, 140, 158), new(0, 0, 140, 158)) { Lean = -7, Nod = -16 };
    /// <summary>
    /// The upper arms go out and up at 128; at 238 the forearms still rise but come back inwards,
    /// which brings the hands to the head.
    /// </summary>
    private static readonly Pose HandsOnHead = new(new(7, -5, 9, 6), new(7, -5, 9, 6), new(-12, 0, 128, 238), new(-12, 0, 128, 238)) { Lean = -6, Nod = -10 };

    private static readonly Pose[] KeeperSet =
    [
        new(new(34, -22, 22, 6), new(34, -22, 22, 6), new(28, 62, 34, 36), new(28, 62, 34, 36)) { Lean = 24, Nod = -20 },
        new(new(20, -14, 7, 0), new(20, -14, 7, 0), new(20, 58, 40, 44), new(20, 58, 40, 44)) { Lean = 16, Nod = -14, Lift = 0.05f },
    ];

    /// <summary>To his right, from push-off to landing.</summary>
    private static readonly Pose[] Dive =
    [
        new(new(8, -6, 16, 14), new(44, -34, 40, 22), new(50, 120, 10, -30), new(20, 30, 84, 110)) { Roll = 26, Lean = 16, Nod = -14 },
        new(new(0, -8, 4, 2), new(34, -36, 20, -6), new(0, 0, 178, 190), new(0, 0, 164, 178)) { Roll = 50 },
        new(new(6, -20, 16, 20), new(14, -8, 0, 0), new(0, 0, 172, 190), new(0, 0, 172, 184)) { Roll = 82, Lift = 0.06f },
        new(new(40, -22, 0, -6), new(14, -12, 0, 0), new(140, 160, -4, -20), new(152, 166, 0, 0)) { Roll = 88, Lean = 10 },
    ];

    /// <summary>
    /// Only the right leg strikes: its thigh goes from -48 behind him through 44 to 86 in front.
    /// </summary>
    private static readonly Pose[] Kick =
    [
        new(new(24, 2, 4, 0), new(-48, -122, 8, 4), new(34, 50, 66, 62), new(-42, -10, 34, 24)) { Lean = 4, Twist = 22, Nod = 16 },
        new(new(6, -22, 6, 2), new(44, 40, -5, -8), new(0, 24, 78, 70), new(-18, 20, 42, 32)) { Lean = 6, Twist = -4, Nod = 20 },
        new(new(-12, -24, 3, 0), new(86, 80, -8, -12), new(52, 84, 34, 0), new(-44, -18, 56, 46)) { Lean = -10, Twist = 18, Nod = 14, Lift = 0.07f },
    ];

    private static readonly Pose[] Header =
    [
        new(new(26, -56, 8, 4), new(-12, -64, 8, 4), new(30, 100, 66, 50), new(30, 100, 66, 50)) { Lean = -17, Nod = -14, Lift = 0.12f },
        new(new(20, -20, 9, 6), new(8, -42, 9, 6), new(-44, 6, 48, 34), new(-44, 6, 48, 34)) { Lean = 27, Nod = 22, Lift = 0.06f },
    ];

    /// <summary>
    /// Lean tips only the trunk back, so the legs stay stretched out ahead.
    /// </summary>
    private static readonly Pose Slide =
        new(new(62, -78, 36, -10), new(80, 84, -3, -3), new(14, 18, 34, 26), new(70, 120, 58, 44)) { Lean = -50, Nod = 36, Roll = -12 };

    /// <summary>
    /// Topple, unlike Lean, takes the legs along, so 88 lays the whole man on his front.
    /// </summary>
    private static readonly Pose Fallen =
        new(new(2, -46, 12, 12), new(8, -10, 15, 10), new(0, 0, 138, 176), new(10, 0, 76, 150)) { Topple = 88, Nod = -26 };

    private static readonly Pose KeeperHold = new(new(14, -8, 10, 5), new(10, -10, 10, 5), new(26, 104, 18, -34), new(26, 104, 18, -34)) { Lean = 10, Nod = 6 };
    private static readonly Pose KeeperReach =
        new(new(44, -40, 6, 2), new(-4, -12, 4, 2), new(-8, -8, 166, 184), new(-8, -8, 166, 184)) { Lean = -5, Nod = -22 };

    /// <summary>
    /// The step is the index into these arrays, so their order counts: in Jog the six strides are 0
    /// to 5, ArmsRaised is 6 and HandsOnHead 7.
    /// </summary>
    private static readonly Dictionary<FrameGroup, Pose[]> Groups = new()
    {
        [FrameGroup.Stand] = [Stand],
        [FrameGroup.KeeperSet] = KeeperSet,
        [FrameGroup.Sprint] = Run(SprintLeg, lean: 19, swing: 58, flight: 0.13f),
        [FrameGroup.Slide] = [Slide],
        [FrameGroup.Kick] = Kick,
        [FrameGroup.Jog] = [.. Run(JogLeg, lean: 9, swing: 32, flight: 0.06f), ArmsRaised, HandsOnHead],
        [FrameGroup.KeeperHold] = [KeeperHold],
        [FrameGroup.Fallen] = [Fallen],
        [FrameGroup.Header] = Header,
        [FrameGroup.KeeperReach] = [KeeperReach],
    };

    /// <summary>
    /// Directions go clockwise by 45 degrees from up the pitch. For the standing poses 2 and 6
    /// become 114 and 246 instead of 90 and 270, both nearer to the viewer at 180.
    /// </summary>
    public static Figure Of(int frame)
    {
        var (group, direction, step) = FrameGroup.Find(frame);
        if (group != FrameGroup.Dive)
            return new(Groups[group][step], Facing(Groups[group][step], direction), group.IsKeepers);
        // In a dive, odd directions face down the pitch, and 2 and 3 go to the screen's left.
        var (facesDown, toTheLeft) = (direction % 2 == 1, direction >= 2);
        // Dive falls to his own right, which is the screen's right only while he faces up.
        // Direction 0 and 3 therefore use it as it is, 1 and 2 mirrored.
        return new(facesDown == toTheLeft ? Dive[step] : Dive[step].Mirrored, facesDown ? 180 : 0, isKeeper: true);
    }

    /// <summary>Seen exactly from the side, a man who stands is a pole: he turns a little towards the viewer.</summary>
    private static float Facing(Pose pose, int direction) =>
        direction * 45 + (direction is 2 or 6 && (pose == Stand || pose == ArmsRaised || pose == HandsOnHead) ? (4 - direction) * 12 : 0);

    private static Pose[] Run(Limb[] leg, float lean, float swing, float flight) =>
    [
        .. leg.Select((right, step) =>
        {
            // The half step sets the arms between the extremes: step 0 of 8 is at 22.5 degrees, a
            // reach of 0.92.
            var turn = (step + 0.5f) * MathF.Tau / leg.Length;
            var reach = MathF.Cos(turn);
            // Half a stride on: at step 0 of 8 the left leg takes entry 4.
            var left = leg[(step + leg.Length / 2) % leg.Length];
            // The left arm goes forwards with the right leg. The tables hold no outward angles, so
            // the thighs get 3 degrees here.
            return new Pose(left with { UpperOut = 3 }, right with { UpperOut = 3 }, Arm(reach * swing), Arm(-reach * swing))
            {
                // The nod takes back most of the lean, which keeps his eyes up. Lift peaks twice
                // in a stride, once for each leg; the cube keeps it near the ground in between. In
                // a sprint, steps 3 and 7 reach almost the full 0.13, step 1 nearly 0.
                Lean = lean,
                Nod = -lean * 0.8f,
                Twist = reach * swing / 4,
                Lift = flight * MathF.Pow(Math.Abs(MathF.Cos(turn + 0.45f)), 3),
            };
        }),
    ];

    /// <summary>
    /// The elbow stays bent by 90 degrees through the whole swing.
    /// </summary>
    private static Limb Arm(float swung) => new(swung - 2, swung + 88, 22, 2);
}
