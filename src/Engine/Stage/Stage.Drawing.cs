using SkiaSharp;

namespace Pitchwright.Engine;

public sealed partial class Stage
{
    private const float LongSide = 1280;
    private const float ShortSide = 720;
    private const float MostShortSide = 960;

    private bool _layoutDue = true;
    private bool _layingOut;

    /// <summary>The window in pixels.</summary>
    public (int Width, int Height) Pixels { get; private set; }

    /// <summary>Pixels for each unit of the elements' measures.</summary>
    public float PixelScale { get; private set; } = 1;

    /// <summary>
    /// The room in which elements stand: at least 1280 x 720, or 720 x 1280 when upright, and more where the window's shape
    /// allows it. A window of quite another shape shows it in its middle.
    /// </summary>
    public Vector2 Size { get; private set; }

    public bool IsPortrait { get; private set; }

    /// <summary>The graphics card's side of the drawing, for what draws through it by itself; none on a bitmap.</summary>
    public GRContext? Graphics { get; internal set; }

    /// <summary>Something has changed since the last drawing.</summary>
    public bool NeedsDrawing { get; private set; } = true;

    private Vector2 Margin => Vector2.Max(Vector2.Zero, new Vector2(Pixels.Width, Pixels.Height) - Size * PixelScale) / 2;

    internal int LayoutPass { get; private set; }

    public void Resize(int width, int height)
    {
        Pixels = (Math.Max(1, width), Math.Max(1, height));
        var (across, down) = IsPortrait ? (ShortSide, LongSide) : (LongSide, ShortSide);
        PixelScale = Math.Min(Pixels.Width / across, Pixels.Height / down);
        Size = new(Pixels.Width / PixelScale, Pixels.Height / PixelScale);
        Size = IsPortrait ? new(Math.Min(Size.X, MostShortSide), Size.Y) : new(Size.X, Math.Min(Size.Y, MostShortSide));
        MarkLayout();
    }

    /// <summary>From a pixel of the window to the elements' measures.</summary>
    public Vector2 FromPixel(Vector2 pixel) => (pixel - Margin) / PixelScale;

    public Vector2 ToPixel(Vector2 point) => point * PixelScale + Margin;

    public void Draw(SKCanvas canvas)
    {
        EnsureLayout();
        NeedsDrawing = false;
        canvas.Clear(Theme.Ink.ToSkia());
        canvas.Save();
        canvas.Translate(Margin.X, Margin.Y);
        canvas.Scale(PixelScale);
        Root.Paint(canvas);
        canvas.Restore();
    }

    /// <summary>The stage as it looks now.</summary>
    public SKImage Picture()
    {
        var size = new SKImageInfo(Pixels.Width, Pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = Graphics is { } graphics ? SKSurface.Create(graphics, budgeted: true, size) : SKSurface.Create(size);
        var due = NeedsDrawing;
        Draw(surface.Canvas);
        NeedsDrawing = due;
        using var pixels = new SKBitmap(size);
        surface.ReadPixels(size, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        return SKImage.FromBitmap(pixels);
    }

    public void SavePicture(string path)
    {
        using var picture = Picture();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    internal void MarkLayout()
    {
        if (_layingOut)
            return;
        _layoutDue = true;
        NeedsDrawing = true;
    }

    internal void MarkDrawing() => NeedsDrawing = true;

    /// <summary>Brings all places and sizes up to date at once; by itself that happens before the next drawing.</summary>
    public void EnsureLayout()
    {
        if (_layingOut)
            return;
        for (var round = 0; _layoutDue && round < 3; round++)
        {
            _layoutDue = false;
            _layingOut = true;
            LayoutPass++;
            try
            {
                Root.LayOut(Size.X, Size.Y);
            }
            catch (Exception error) when (TakesOverOnce(Root, error))
            {
            }
            finally
            {
                _layingOut = false;
            }
        }
    }
}
