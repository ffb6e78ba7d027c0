using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A mesh that never moves, of which any part can be painted by itself.</summary>
public sealed class UprMesh : IDisposable
{
    private readonly SKRect[] _bounds;

    public UprMesh(SpriteMesh mesh, MeshTexture texture)
    {
        Mesh = mesh;
        mesh.Texture = texture;
        mesh.Apply();
        _bounds = [.. mesh.Indices.Chunk(3).Select(corners => BoundsOf(mesh.Vertices[corners[0]], mesh.Vertices[corners[1]], mesh.Vertices[corners[2]]))];
    }

    public SpriteMesh Mesh { get; }

    /// <summary>Draws the triangles that reach into the canvas.</summary>
    public void Draw(SKCanvas canvas)
    {
        var seen = canvas.LocalClipBounds;
        var indices = new List<ushort>();
        for (var i = 0; i < _bounds.Length; i++)
        {
            if (_bounds[i].IntersectsWith(seen))
                indices.AddRange(Mesh.Indices.AsSpan(i * 3, 3));
        }
        Mesh.Draw(canvas, [.. indices]);
    }

    public void Dispose() => Mesh.Texture?.Dispose();

    private static SKRect BoundsOf(SKPoint a, SKPoint b, SKPoint c) => new(
        Math.Min(a.X, Math.Min(b.X, c.X)), Math.Min(a.Y, Math.Min(b.Y, c.Y)), Math.Max(a.X, Math.Max(b.X, c.X)), Math.Max(a.Y, Math.Max(b.Y, c.Y)));
}
