using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The ground of the highlights: grass, markings and stadium. Too slow for every frame; <see cref="BakedGround"/> keeps its picture.</summary>
public sealed class HighlightPitch : IDisposable
{
    private const int GrassAcross = 13;
    private const int GrassAlong = 18;

    private static readonly SKRect Lawn = new(-1125, -1584, 1125, 1584);
    private static readonly SKColor Clear = new(0, 153, 0);

    private readonly SKShader _grass;
    private readonly UprMesh _markings;
    private readonly UprMesh _stadium;

    private HighlightPitch(SKShader grass, UprMesh markings, UprMesh stadium) => (_grass, _markings, _stadium) = (grass, markings, stadium);

    public static HighlightPitch Create(HighlightFiles files, ZRTData.EWeather weather, ZRTData.EPitch pattern)
    {
        var (photo, mowing, tint) = weather switch
        {
            ZRTData.EWeather.Rain => ("ZRT/Grass_SquarePhotoB44", ZRTData.PitchFilename(pattern), new Colour(0.6f, 1, 0.6f)),
            ZRTData.EWeather.Snow => ("ZRT/Grass_SquarePhotSnow2", "ZRT/SNOW2", new Colour(0.85f, 1, 0.85f)),
            _ => ("ZRT/Grass_SquarePhotoB44", ZRTData.PitchFilename(pattern), new Colour(0.94f, 1, 0.5f)),
        };
        using var blades = Laid(files, photo, GrassAcross, GrassAlong);
        using var stripes = Laid(files, mowing, 1, 1);
        using var mown = SKShader.CreateCompose(blades, stripes, SKBlendMode.Modulate);
        using var tinting = SKColorFilter.CreateBlendMode(tint.ToSkia(), SKBlendMode.Modulate);
        using var stadiumPage = TSpritePage.Load(files, "ZRT/STAD");
        return new(mown.WithColorFilter(tinting), MeshCreate.CreateMesh(files, "ZRT/Lines"), MeshCreate.CreateMesh2(files, "ZRT/STAD/Stad", stadiumPage));
    }

    /// <summary>Paints in the world's measures, on any thread.</summary>
    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { Shader = _grass };
        canvas.Clear(Clear);
        canvas.DrawRect(Lawn, paint);
        _markings.Draw(canvas);
        _stadium.Draw(canvas);
    }

    public void Dispose()
    {
        _grass.Dispose();
        _markings.Dispose();
        _stadium.Dispose();
    }

    /// <summary>A texture repeated over the lawn from its upper left corner.</summary>
    private static SKShader Laid(HighlightFiles files, string path, int across, int along)
    {
        using var texture = files.ReadTexture(path);
        using var picture = texture.Snapshot();
        var place = SKMatrix.CreateScaleTranslation(Lawn.Width / across / picture.Width, -Lawn.Height / along / picture.Height, Lawn.Left, Lawn.Bottom);
        return picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), place);
    }
}
