using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A full ground at night in a club's colours, behind the big moments. It fills the element and is never stretched.</summary>
public sealed class Floodlights : Element
{
    private static readonly Fill Night = Fill.Down(Colour.Rgb(0x0B1730), Colour.Rgb(0x0A1220));

    private Task<SKImage>? _picture;
    private (Colour First, Colour Second)? _colours;
    private float _dim;

    /// <summary>The whole ground.</summary>
    public static SKRect Ground { get; } = SKRect.Create(1280, 720);

    /// <summary>One mast and the stand below it: behind a single face.</summary>
    public static SKRect Mast { get; } = SKRect.Create(40, 0, 560, 520);

    /// <summary>The part of <see cref="Ground"/> that is shown.</summary>
    public SKRect View { get; init; } = Ground;

    /// <summary>How much it is darkened, from 0 to 1, so that what stands before it can be read.</summary>
    public float Dim { get => _dim; set => SetLook(ref _dim, value); }

    /// <summary>Takes a club's colours; by itself it has those of the user's.</summary>
    public void SetClub(Club? club) => SetColours(NightPicture.ColoursOf(club));

    public void SetColours((Colour First, Colour Second) colours)
    {
        if (_colours == colours)
            return;
        (_colours, _picture) = (colours, null);
        Redraw();
    }

    /// <summary>The user's club may wear other colours by now.</summary>
    protected override void OnEnabled() => _picture = null;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var area = SKRect.Create(width, height);
        if (Picture() is not { } picture)
        {
            Brush.Fill(canvas, area, Corners, Night);
            return;
        }
        var scale = Math.Max(width / View.Width, height / View.Height);
        var (across, down) = (width / scale, height / scale);
        var shown = SKMatrix.CreateScale(NightPicture.Density, NightPicture.Density)
            .MapRect(SKRect.Create(View.MidX - across / 2, View.MidY - down / 2, across, down));
        canvas.Save();
        if (Corners > 0)
            canvas.ClipRoundRect(new SKRoundRect(area, Corners), antialias: true);
        canvas.DrawImage(picture, shown, area, new SKSamplingOptions(SKFilterMode.Linear));
        if (Dim > 0)
            Brush.Fill(canvas, area, 0, Theme.Ink.WithAlpha(Dim));
        canvas.Restore();
    }

    /// <summary>A window goes on without it until it is painted; a picture that is drawn only once waits.</summary>
    private SKImage? Picture()
    {
        if (_picture is null)
        {
            var picture = _picture = NightPicture.In(_colours ?? NightPicture.ColoursOf(Career.Club));
            if (!picture.IsCompleted && Stage!.Device is GameWindow)
                Stage.Scheduler.Start(ShowWhenPainted(picture));
        }
        return _picture.IsCompleted || Stage!.Device is not GameWindow ? _picture.Result : null;
    }

    private IEnumerator ShowWhenPainted(Task picture)
    {
        yield return Wait.Until(() => picture.IsCompleted);
        Redraw();
    }
}
