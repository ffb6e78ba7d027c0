using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Where the ball is between the two goals.</summary>
public sealed class BallSlider : Element
{
    private const float Ball = 14;

    private float _value = 0.5f;

    public BallSlider() => Height = Ball;

    /// <summary>From 0 at the home side's goal line to 1.</summary>
    public float Value { get => _value; set => SetLook(ref _value, value); }

    protected override bool DrawsWithin => true;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        Brush.Fill(canvas, SKRect.Create(0, height / 2 - 2, width, 4), 2, Colour.White.WithAlpha(0.16f));
        Icons.Ball.Draw(canvas, SKRect.Create((width - Ball) * Value, (height - Ball) / 2, Ball, Ball), Theme.Text);
    }
}
