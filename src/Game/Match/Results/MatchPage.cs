namespace Pitchwright.Game;

/// <summary>The frame of the breaks and of full time: the header, a main part with voices beside it (upright: below it), and buttons.</summary>
public sealed class MatchPage : Column
{
    public MatchPage(MatchHeader header, Element main, Element? voices, params PushButton[] buttons)
    {
        var upright = Stage.Current.IsPortrait;
        Line middle = upright ? new Column() : new Row();
        (main.Grow, middle.Grow, middle.Gap) = (1, 1, 12);
        middle.Add(main);
        if (voices is not null)
        {
            (voices.Firm, voices.Width) = (true, upright ? null : 440);
            middle.Add(voices);
        }

        (Padding, Gap, Children) = ((Space.Page, Space.Card), 12, [header, middle, new MatchButtons(buttons)]);
    }
}
