namespace Pitchwright.HighlightMaker;

/// <summary>A stretched ball, of which figures are made: <paramref name="Shape"/> takes the ball of radius 1 to its place.</summary>
internal readonly record struct Blob(Matrix4x4 Shape, Blob.Stuff Of)
{
    public enum Stuff { Trunk, Sleeve, Trim, Shorts, Sock, SockTop, Boot, Glove, Skin, Head, ShortHair, LongHair }

    /// <summary>Half its extent along a direction.</summary>
    public float Reach(Vector3 direction) => Vector3.TransformNormal(direction, Matrix4x4.Transpose(Shape)).Length();
}
