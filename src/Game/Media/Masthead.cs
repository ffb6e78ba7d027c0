namespace Pitchwright.Game;

/// <summary>The head of the front page: the paper's name with its last word on red, the date, and a double rule.</summary>
public sealed class Masthead : Column
{
    public Masthead(bool upright)
    {
        var name = ScriptLocalization.SportsPress;
        var lastWord = name.LastIndexOf(' ') + 1;
        var size = upright ? 60 : 44;
        var title = new Row
        {
            Justify = Align.Centre,
            Firm = true,
            Gap = 12,
            Children =
            [
                new Label
                {
                    Text = name[..lastWord].Trim(), FontSize = size, LineHeight = 1.15f, Weight = FontWeight.Black,
                    Colour = Newsprint.Ink, Fit = true,
                },
                new Label
                {
                    Text = name[lastWord..], FontSize = size, LineHeight = 1.15f, Weight = FontWeight.Black,
                    Colour = Colour.White, Background = Newsprint.Red, Padding = (14, 0), Fit = true,
                },
            ],
        };
        var date = new Label
        {
            Text = Localization.Capitals(Utils.StringFormat(ScriptLocalization.NewspaperTitlePageAndDate, DateText.Long(Today))),
            Weight = FontWeight.Medium,
            Colour = Newsprint.Ink,
            TextAlign = Align.Centre,
        };
        (Gap, Firm) = (2, true);
        Children =
        [
            upright
                ? new Column { Gap = Space.Row, Padding = new(0, 0, 0, 6), Children = [title, date] }
                : new Row { Justify = Align.Fill, Align = Align.End, Padding = new(0, 0, 0, 7), Children = [title, date] },
            new Element { Height = 4, Background = Newsprint.Ink },
            new Element { Height = 1, Background = Newsprint.Ink },
        ];
    }
}
