using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>The picture on a mesh, kept in its own size and in half of it: without GL nothing else smooths what is drawn small.</summary>
public sealed class MeshTexture : IDisposable
{
    private readonly SKShader _whole;
    private readonly SKShader _halved;
    private readonly float _texelsPerUnit;

    /// <param name="texture">Gives up its pixels to it.</param>
    /// <param name="texelsPerUnit">How many texels lie along one unit of the meshes that wear it.</param>
    public MeshTexture(Texture texture, float texelsPerUnit)
    {
        _texelsPerUnit = texelsPerUnit;
        (Width, Height) = (texture.Width, texture.Height);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        using var whole = texture.GiveUpPixels();
        using var surface = SKSurface.Create(whole.Info.WithSize(Math.Max(1, whole.Width / 2), Math.Max(1, whole.Height / 2)));
        using var copying = new SKPaint { BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(whole, surface.Canvas.DeviceClipBounds, smooth, copying);
        using var halved = surface.Snapshot();
        _whole = whole.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth);
        _halved = halved.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth, SKMatrix.CreateScale(Width / halved.Width, Height / halved.Height));
    }

    public float Width { get; }

    public float Height { get; }

    public void Dispose()
    {
        _whole.Dispose();
        _halved.Dispose();
    }

    /// <summary>The halved picture serves where two texels or more fall into a pixel, and on a card too small for the whole.</summary>
    internal SKShader For(SKCanvas canvas) =>
        _texelsPerUnit / Math.Abs(canvas.TotalMatrix.ScaleX) > 1.9f || canvas.Context?.MaxTextureSize < Width ? _halved : _whole;
}
