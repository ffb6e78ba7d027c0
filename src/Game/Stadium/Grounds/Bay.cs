namespace Pitchwright.Game;

/// <summary>The slice of a stand between two posts: one block of seats, from the pitch to the street.</summary>
internal readonly record struct Bay(Post From, Post To)
{
    public Post Middle => Between(0.5f);

    public Post Between(float share) => new(Vector2.Lerp(From.At, To.At, share), Vector2.Lerp(From.Out, To.Out, share));

    public Bay Part(float from, float to) => new(Between(from), Between(to));

    /// <summary>Draws an outline through the bay. It runs up the pitch's side, over the top and down the street's side.</summary>
    public void Sweep(MeshBuilder mesh, Material material, params ReadOnlySpan<(float Depth, float Y)> outline)
    {
        for (var i = 1; i < outline.Length; i++)
        {
            var (one, next) = (outline[i - 1], outline[i]);
            var facing = (Middle.Out * (one.Y - next.Y)).Up(next.Depth - one.Depth);
            mesh.Face(material, facing, From.Point(one.Depth, one.Y), To.Point(one.Depth, one.Y), To.Point(next.Depth, next.Y), From.Point(next.Depth, next.Y));
        }
    }

    /// <summary>An upright band that is seen from the street.</summary>
    public void Wall(MeshBuilder mesh, Material material, float depth, float from, float to) => Sweep(mesh, material, (depth, to), (depth, from));
}
