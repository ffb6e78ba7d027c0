using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>What stands between the floodlights and a reward: golden rays, the club's flags, its crowd and confetti. It is painted once and kept.</summary>
public sealed class Celebration : Element
{
    /// <summary>How far above the middle of the screen the rays meet.</summary>
    private const float Lift = 60;

    private static readonly Colour Gold = Colour.Rgb(0xFFC861);

    private (object? Key, SKImage? Picture) _kept;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var (across, down) = ((int)MathF.Ceiling(width * Stage!.PixelScale), (int)MathF.Ceiling(height * Stage.PixelScale));
        var badge = ClubsBadge();
        object key = (across, down, RewardArt.Colours, badge);
        if (!key.Equals(_kept.Key))
        {
            _kept.Picture?.Dispose();
            _kept = (key, new ComposedSprite(key, width, height, paper => Paint(paper, new(width, height), badge)).Paint(across, down));
        }
        canvas.DrawImage(_kept.Picture, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear));
    }

    protected override void OnDestroyed() => _kept.Picture?.Dispose();

    private static Sprite? ClubsBadge()
    {
        if (Career.Club is not { } club)
            return null;
        var badge = new ClubBadge();
        badge.SetBadge(club);
        return badge.Sprite;
    }

    private static void Paint(SKCanvas canvas, SKSize size, Sprite? badge)
    {
        var centre = new SKPoint(size.Width / 2, size.Height / 2 - Lift);
        Brush.Fill(canvas, SKRect.Create(size), 0, Fill.Down(Theme.Ink.WithAlpha(0.1f), Theme.Ink.WithAlpha(0.86f)));
        PaintLight(canvas, size, centre);
        var dice = new Rng(41);
        PaintConfetti(canvas, size, dice, count: 150, length: 9, alpha: 0.55f);
        if (badge is not null)
        {
            PaintFlag(canvas, size, badge, side: -1);
            PaintFlag(canvas, size, badge, side: 1);
        }
        var crowd = Math.Max(1280, size.Width);
        RewardArt.Crowd.Draw(canvas, SKRect.Create(centre.X - crowd / 2, size.Height - crowd * 0.14f, crowd, crowd * 0.141f), Colour.White);
        PaintConfetti(canvas, size, dice, count: 60, length: 17, alpha: 0.95f);
    }

    private static void PaintLight(SKCanvas canvas, SKSize size, SKPoint centre)
    {
        using var paint = new SKPaint { IsAntialias = true, IsDither = true };
        foreach (var side in (int[])[-1, 1])
        {
            var behindCrowd = new SKPoint(centre.X + side * size.Width * 0.38f, size.Height + 20);
            Glow(behindCrowd, 330, Colour.Lerp(ClubTheme.Accent, Colour.White, 0.15f).WithAlpha(0.8f));
            canvas.DrawCircle(behindCrowd, 330, paint);
        }
        Glow(centre, 400, Theme.Ink.WithAlpha(0.8f));
        canvas.DrawCircle(centre, 400, paint);
        Glow(centre, 520, Gold.WithAlpha(0.5f));
        var reach = SKRect.Create(centre.X - 520, centre.Y - 520, 1040, 1040);
        for (var ray = 0; ray <= 10; ray++)
            canvas.DrawArc(reach, 176.5f + 18 * ray, 7, useCenter: true, paint);
        Glow(centre - new SKPoint(0, 70), 300, Gold.WithAlpha(0.3f));
        canvas.DrawCircle(centre.X, centre.Y - 70, 300, paint);

        void Glow(SKPoint at, float radius, Colour colour)
        {
            using var glow = SKShader.CreateRadialGradient(at, radius, [colour.ToSkia(), colour.WithAlpha(0).ToSkia()], SKShaderTileMode.Clamp);
            paint.Shader = glow;
        }
    }

    /// <summary>Beside the reward; upright, smaller and below it.</summary>
    private static void PaintFlag(SKCanvas canvas, SKSize size, Sprite badge, int side)
    {
        var (apart, scale) = size.Width > size.Height ? (352, 1) : (190, 0.62f);
        canvas.Save();
        canvas.Translate(size.Width / 2 + side * apart, size.Height - 60);
        canvas.Scale(side * scale, scale);
        canvas.RotateDegrees(-9);
        RewardArt.Flag.Draw(canvas, SKRect.Create(0, -400, 230, 400), Colour.White);
        canvas.Translate(114, -292);
        canvas.Scale(side, 1);
        canvas.Skew(0, side * 0.17f);
        badge.Draw(canvas, SKRect.Create(-42, -46, 84, 92), Colour.White);
        canvas.Restore();
    }

    /// <summary>None falls before the reward or its words.</summary>
    private static void PaintConfetti(SKCanvas canvas, SKSize size, Rng dice, int count, float length, float alpha)
    {
        Colour[] colours = [Gold, Gold, RewardArt.Colours.First, RewardArt.Colours.Second, Colour.White];
        for (var i = 0; i < count; i++)
        {
            var (x, y, width) = (dice.Value * size.Width, dice.Value * dice.Value * size.Height * 0.9f, length * dice.Range(0.6f, 1.3f));
            var below = y - size.Height / 2;
            if (below > -360 && Math.Abs(x - size.Width / 2) < (below > 80 ? 360 : 190))
                continue;
            canvas.Save();
            canvas.RotateDegrees(dice.Range(0f, 180f), x, y);
            Brush.Fill(canvas, SKRect.Create(x, y, width, width * dice.Range(0.3f, 0.6f)), 1, dice.Pick(colours).WithAlpha(alpha));
            canvas.Restore();
        }
    }
}
