/*
 * Turns a Pose into stretched balls that stand at the origin, where Portrait casts its rays at
 * them. The constructor does all the work: it makes a frame for the hips and one for the trunk
 * that rides on it, hangs head and limbs from these into _blobs, and last shifts everything to the
 * right height. Matrices act on row vectors here, so the leftmost factor of a product is applied
 * first.
 */
using static Pitchwright.HighlightMaker.Blob;

namespace Pitchwright.HighlightMaker;

/// <summary>A stocky footballer in a pose, as capsules strung from balls. Yards: x to the right, y up, z up the pitch.</summary>
internal sealed class Figure
{
    private const float Thigh = 0.46f;
    private const float Shin = 0.44f;
    private const float UpperArm = 0.36f;
    private const float Forearm = 0.32f;

    private readonly List<Blob> _blobs = [];

    public Figure(Pose pose, float facing, bool isKeeper)
    {
        IsKeeper = isKeeper;
        // Facing comes last, so he topples and rolls relative to himself, whichever way he then
        // looks.
        var hips = Matrix4x4.CreateRotationX(Radians(pose.Topple)) * Matrix4x4.CreateRotationZ(-Radians(pose.Roll))
            * Matrix4x4.CreateRotationY(Radians(facing));
        // The trunk follows the hips but not the reverse, so Lean and Twist leave the legs where
        // they are.
        var trunk = Matrix4x4.CreateRotationY(Radians(pose.Twist)) * Matrix4x4.CreateRotationX(Radians(pose.Lean)) * hips;
        AddTrunk(hips, trunk);
        // Lifting the head 0.2 before the nod makes it swing about the neck, at 0.79, and not
        // about its own centre. A Nod of 8 sets it straight on the spine.
        AddHead(Matrix4x4.CreateTranslation(0, 0.2f, 0.02f) * Matrix4x4.CreateRotationX(Radians(pose.Nod - 8))
            * Matrix4x4.CreateTranslation(0, 0.79f, 0) * trunk);
        AddLeg(hips, pose.LeftLeg, -1);
        AddLeg(hips, pose.RightLeg, 1);
        AddArm(trunk, pose.LeftArm, -1);
        AddArm(trunk, pose.RightArm, 1);

        // Needs every part in place, since any of them may be the lowest. With the lowest point at
        // -0.9 and a Lift of 0.07, all rise by 0.97.
        var onGround = Matrix4x4.CreateTranslation(0, pose.Lift - _blobs.Min(blob => blob.Shape.M42 - blob.Reach(Vector3.UnitY)), 0);
        Blobs = [.. _blobs.Select(blob => blob with { Shape = blob.Shape * onGround })];
        Matrix4x4.Invert(trunk * onGround, out var toTrunk);
        ToTrunk = toTrunk;
    }

    public bool IsKeeper { get; }

    public Blob[] Blobs { get; }

    /// <summary>To the measures in which a shirt's pattern is given: from the hips, x to his right, y up his spine.</summary>
    public Matrix4x4 ToTrunk { get; }

    private static float Radians(float degrees) => float.DegreesToRadians(degrees);

    /// <summary>
    /// A direction of length 1, in which (0, 0) hangs down, 90 forwards is level ahead and 90
    /// outwards is level to the side. Beyond 90 outwards it points up; below 0 it crosses the body.
    /// </summary>
    private static Vector3 Bone(float forwards, float outwards, int side)
    {
        var (swing, lift) = (Radians(forwards), Radians(outwards));
        return new(side * MathF.Sin(lift), -MathF.Cos(lift) * MathF.Cos(swing), MathF.Cos(lift) * MathF.Sin(swing));
    }

    private void AddTrunk(Matrix4x4 hips, Matrix4x4 trunk)
    {
        Add(hips, new(0, 0.02f, -0.01f), new(0.265f, 0.17f, 0.2f), Stuff.Shorts);
        for (var share = 0f; share <= 1; share += 1 / 12f)
            Add(trunk, new(0, 0.19f + 0.39f * share, 0), new(0.255f + 0.06f * share, 0.12f + 0.05f * share, 0.19f + 0.02f * share), Stuff.Trunk);
        Add(trunk, new(0, 0.73f, 0), new(0.145f, 0.05f, 0.135f), Stuff.Trim);
        Add(trunk, new(0, 0.78f, 0.01f), new(0.09f), Stuff.Skin);
    }

    private void AddHead(Matrix4x4 head)
    {
        Add(head, default, new(0.185f, 0.21f, 0.195f), Stuff.Head);
        Add(head, new(0, -0.03f, 0.185f), new(0.035f), Stuff.Skin);
        // Both heads of hair are always added, one ball each: Portrait leaves them off the body
        // and picks one by its stuff with Single, which throws on a second.
        Add(head, new(0, 0.02f, -0.008f), new(0.203f, 0.222f, 0.215f), Stuff.ShortHair);
        Add(head, new(0, -0.005f, -0.03f), new(0.225f, 0.255f, 0.235f), Stuff.LongHair);
    }

    private void AddLeg(Matrix4x4 hips, Limb leg, int side)
    {
        var hip = new Vector3(side * 0.135f, -0.03f, 0);
        var knee = hip + Thigh * Bone(leg.Upper, leg.UpperOut, side);
        var ankle = knee + Shin * Bone(leg.Lower, leg.LowerOut, side);
        AddCapsule(hips, hip, Vector3.Lerp(hip, knee, 0.4f), 0.15f, 0.15f, Stuff.Shorts);
        AddCapsule(hips, Vector3.Lerp(hip, knee, 0.5f), knee, 0.125f, 0.105f, Stuff.Skin);
        Add(hips, Vector3.Lerp(knee, ankle, 0.27f), new(0.108f), Stuff.SockTop);
        AddCapsule(hips, Vector3.Lerp(knee, ankle, 0.36f), ankle, 0.108f, 0.075f, Stuff.Sock);
        // Near an upright shin the foot stays at 78 degrees, almost flat, however the shin tilts.
        // From 26 degrees on it keeps 58 to the shin, so a shin at -62 points the toes down, at
        // -4.
        var toe = ankle + 0.19f * Bone(leg.Lower + (Math.Abs(leg.Lower) < 26 ? 78 - leg.Lower : 58), 8, side);
        AddCapsule(hips, ankle + 0.03f * Bone(leg.Lower, 0, side), toe, 0.088f, 0.07f, Stuff.Boot);
    }

    private void AddArm(Matrix4x4 trunk, Limb arm, int side)
    {
        var shoulder = new Vector3(side * 0.285f, 0.61f, 0);
        var elbow = shoulder + UpperArm * Bone(arm.Upper, arm.UpperOut, side);
        var hand = elbow + Forearm * Bone(arm.Lower, arm.LowerOut, side);
        var bare = IsKeeper ? Stuff.Sleeve : Stuff.Skin;
        AddCapsule(trunk, shoulder, Vector3.Lerp(shoulder, elbow, 0.46f), 0.12f, 0.11f, Stuff.Sleeve);
        Add(trunk, Vector3.Lerp(shoulder, elbow, 0.56f), new(0.104f), Stuff.Trim);
        AddCapsule(trunk, Vector3.Lerp(shoulder, elbow, 0.65f), elbow, 0.088f, 0.084f, bare);
        AddCapsule(trunk, elbow, hand, 0.084f, 0.066f, bare);
        Add(trunk, hand, new(IsKeeper ? 0.12f : 0.084f), IsKeeper ? Stuff.Glove : Stuff.Skin);
    }

    private void AddCapsule(Matrix4x4 frame, Vector3 from, Vector3 to, float firstRadius, float lastRadius, Stuff stuff)
    {
        // Balls lie less than 0.03 apart, so that they merge: 0.32 yards give 11 steps and 12
        // balls. The added 1 also prevents a division by zero when both ends meet.
        var count = (int)(Vector3.Distance(from, to) / 0.03f) + 1;
        for (var i = 0f; i <= count; i++)
            Add(frame, Vector3.Lerp(from, to, i / count), new(float.Lerp(firstRadius, lastRadius, i / count)), stuff);
    }

    private void Add(Matrix4x4 frame, Vector3 centre, Vector3 radii, Stuff stuff) =>
        _blobs.Add(new(Matrix4x4.CreateScale(radii) * Matrix4x4.CreateTranslation(centre) * frame, stuff));
}
