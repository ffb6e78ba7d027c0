using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Flat triangles that show one texture times the colours of their corners, drawn in one call in the order of their indices.</summary>
public sealed class SpriteMesh(int vertexCount, int indexCount)
{
    private readonly SKPoint[] _texels = new SKPoint[vertexCount];

    public SKPoint[] Vertices { get; } = new SKPoint[vertexCount];

    /// <summary>Where each vertex lies on the texture: (0, 0) is its lower left, (1, 1) its upper right.</summary>
    public SKPoint[] Uvs { get; } = new SKPoint[vertexCount];

    public SKColor[] Colours { get; } = [.. Enumerable.Repeat(SKColors.White, vertexCount)];

    /// <summary>Three for each triangle; three zeros draw nothing.</summary>
    public ushort[] Indices { get; } = new ushort[indexCount];

    public MeshTexture? Texture { get; set; }

    /// <summary>Takes over what was written into <see cref="Uvs"/>, or a new texture.</summary>
    public void Apply()
    {
        if (Texture is not { Width: var width, Height: var height })
            return;
        var uvs = Uvs;
        for (var i = 0; i < uvs.Length; i++)
            _texels[i] = new(uvs[i].X * width, (1 - uvs[i].Y) * height);
    }

    public void Draw(SKCanvas canvas) => Draw(canvas, Indices);

    /// <summary>Draws some of the triangles. Several threads may do so at once, each on its own canvas.</summary>
    public void Draw(SKCanvas canvas, ushort[] indices)
    {
        if (Texture is null || indices.Length == 0)
            return;
        using var paint = new SKPaint { Shader = Texture.For(canvas) };
        using var triangles = SKVertices.CreateCopy(SKVertexMode.Triangles, Vertices, _texels, Colours, indices);
        canvas.DrawVertices(triangles, SKBlendMode.Modulate, paint);
    }
}
