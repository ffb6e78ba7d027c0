namespace Pitchwright.Game;

/// <summary>One of several things to pick, as a tile with any contents. A click only asks: whoever owns the choice says which tile is marked.</summary>
public class ChoiceTile : ClickArea
{
    public ChoiceTile() => (BorderWidth, Background) = (2, Theme.Control.WithAlpha(0.6f));

    public bool IsOn { get; private set; }

    public static ChoiceTile Tab(string term, Action chosen) => new()
    {
        Grow = 1,
        Height = 40,
        Padding = (6, 0),
        Clicked = chosen,
        Children = [new TermLabel(term) { Weight = FontWeight.Medium, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 11 }],
    };

    public void SetQuietly(bool on)
    {
        IsOn = on;
        Background = on ? ClubTheme.Lit : Theme.Control.WithAlpha(0.6f);
        Border = on ? Theme.Text : null;
    }
}
