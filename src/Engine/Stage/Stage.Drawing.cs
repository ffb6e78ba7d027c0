using SkiaSharp;

namespace Pitchwright.Engine;

public sealed partial class Stage
{
    private const float LongSide = 1280;
    private const float ShortSide = 720;
    private const float MostShortSide = 960;

    private const int MostChangesApart = 48;

    private readonly HashSet<Element> _changed = [];
    private SKRect _changedBefore;
    private bool _allChanged = true;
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
    public bool NeedsDrawing => _allChanged || _changed.Count > 0;

    /// <summary>The part of the window in which something has changed; none where that is most of it.</summary>
    public SKRectI? ChangedPixels
    {
        get
        {
            if (_allChanged || _changed.Count == 0)
                return null;
            var area = _changed.Aggregate(_changedBefore, (all, element) => Joined(all, element.PaintedArea()));
            var (from, to) = (ToPixel(new(area.Left, area.Top)), ToPixel(new(area.Right, area.Bottom)));
            var pixels = SKRectI.Ceiling(SKRect.Intersect(new(from.X, from.Y, to.X, to.Y), SKRect.Create(Pixels.Width, Pixels.Height)), outwards: true);
            return pixels.Width * pixels.Height < Pixels.Width * Pixels.Height / 2 ? pixels : null;
        }
    }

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
        _allChanged = false;
        _changed.Clear();
        Paint(canvas);
    }

    /// <summary>Brings a canvas up to date that holds the last drawing.</summary>
    public void DrawChanges(SKCanvas canvas)
    {
        EnsureLayout();
        canvas.Save();
        if (ChangedPixels is { } pixels)
            canvas.ClipRect(pixels);
        Draw(canvas);
        canvas.Restore();
    }

    /// <summary>The stage as it looks now.</summary>
    public SKImage Picture()
    {
        var size = new SKImageInfo(Pixels.Width, Pixels.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = Graphics is { } graphics ? SKSurface.Create(graphics, budgeted: true, size) : SKSurface.Create(size);
        EnsureLayout();
        Paint(surface.Canvas);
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
        _allChanged = true;
    }

    internal void MarkDrawing() => _allChanged = true;

    internal void MarkDrawing(Element element)
    {
        _allChanged |= _changed.Count >= MostChangesApart;
        if (!_allChanged && _changed.Add(element))
            _changedBefore = Joined(_changed.Count == 1 ? SKRect.Empty : _changedBefore, element.PaintedArea());
    }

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

    private static SKRect Joined(SKRect one, SKRect other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);

    private void Paint(SKCanvas canvas)
    {
        canvas.Clear(Theme.Ink.ToSkia());
        canvas.Save();
        canvas.Translate(Margin.X, Margin.Y);
        canvas.Scale(PixelScale);
        Root.Paint(canvas);
        canvas.Restore();
    }
}
