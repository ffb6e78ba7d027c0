using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Shows a sprite, whole and in its own proportions; without one, an area of its tint.</summary>
public class Image : Element
{
    private Sprite? _sprite;
    private Colour _tint = Colour.White;
    private bool _shown = true;
    private bool _stretch;
    private float _fillAmount = 1;

    public Sprite? Sprite { get => _sprite; set => SetLayout(ref _sprite, value); }

    public Colour Tint { get => _tint; set => SetLook(ref _tint, value); }

    /// <summary>Whether the picture itself is drawn; children are in any case.</summary>
    public bool Shown { get => _shown; set => SetLook(ref _shown, value); }

    /// <summary>Fills the whole area, whatever the sprite's proportions.</summary>
    public bool Stretch { get => _stretch; set => SetLook(ref _stretch, value); }

    /// <summary>The share of the picture that is shown, from the left.</summary>
    public float FillAmount { get => _fillAmount; set => SetLook(ref _fillAmount, Math.Clamp(value, 0, 1)); }

    protected override Vector2 Measure(float width, float height) =>
        Sprite is { } sprite ? Vector2.Max(new(sprite.Width, sprite.Height), base.Measure(width, height)) : base.Measure(width, height);

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        if (!Shown || FillAmount <= 0)
            return;
        if (FillAmount < 1)
            canvas.ClipRect(new SKRect(0, 0, width * FillAmount, height));
        if (Sprite is null)
        {
            Brush.Fill(canvas, new SKRect(0, 0, width, height), Corners, Tint);
            return;
        }
        var scale = Math.Min(width / Sprite.Width, height / Sprite.Height);
        var size = Stretch ? new Vector2(width, height) : new Vector2(Sprite.Width, Sprite.Height) * scale;
        Sprite.Draw(canvas, SKRect.Create((width - size.X) / 2, (height - size.Y) / 2, size.X, size.Y), Tint);
    }
}
