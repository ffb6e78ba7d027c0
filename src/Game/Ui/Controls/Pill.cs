namespace Pitchwright.Game;

/// <summary>A small rounded plate for what the user always wants to know: coins, a date, who he is.</summary>
public sealed class Pill : Row
{
    public Pill()
    {
        (Height, Corners, Padding) = (34, 17, (Space.Card, 0));
        (Gap, Align, Firm) = (Space.Row, Align.Centre, true);
        Background = Theme.Control.WithAlpha(0.6f);
    }
}
