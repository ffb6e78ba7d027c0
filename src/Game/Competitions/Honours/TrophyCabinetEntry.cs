/*
 * Builds one shelf place of the trophy cabinet, complete from its constructor. Whether the trophy
 * was won is read from the years alone, and that decides both the picture and the colour of the
 * name. Won and empty places have the same structure, so they line up side by side.
 */
namespace Pitchwright.Game;

/// <summary>One place on the shelf: the trophy and its years if the user has won it, else an empty place with its name.</summary>
public sealed class TrophyCabinetEntry : Column
{
    public TrophyCabinetEntry(string competitionID, string yearsWon)
    {
        // An empty string means never won; the text must not be null.
        var isWon = yearsWon.Length > 0;
        // The empty place gets a faint icon of a fixed 72, set at the bottom centre so that it
        // stands on the shelf.
        Element place = isWon
            ? new TrophyPicture(competitionID)
            : new Image { Sprite = Icons.Trophy, Tint = Colour.White.WithAlpha(0.08f), Size = new(72), Place = Place.BottomCentre };
        Children =
        [
            new Element
            {
                // Takes the height left over by the fixed parts below: the shelf's 8, the name's
                // 40 and the years' 20. The years keep their 20 even when blank, so the shelves of
                // places with equal height stay level.
                Grow = 1,
                Padding = new(Space.Row, Space.Card, Space.Row, 0),
                Background = Fill.Down(Colour.Clear, Theme.Control.WithAlpha(0.5f)),
                Children = [place],
            },
            new Element { Height = 8, Firm = true, Background = Fill.Down(Colour.Rgb(0x9A6B3F), Colour.Rgb(0x54371D)) },
            new Row
            {
                Height = 40,
                Firm = true,
                Padding = (Space.Row, 0),
                Gap = 6,
                Align = Align.Centre,
                Justify = Align.Centre,
                Children =
                [
                    CompetitionBadge.Of(competitionID),
                    new Label
                    {
                        Text = CompetitionManager.Instance.GetCompetitionName(competitionID),
                        Weight = FontWeight.Medium, Colour = isWon ? Theme.Text : Theme.Quiet, Fit = true, SmallestFontSize = 11,
                    },
                ],
            },
            new Label
            {
                Text = yearsWon,
                Height = 20,
                Firm = true,
                Colour = Theme.Coins,
                Weight = FontWeight.Bold,
                TextAlign = Align.Centre,
                Fit = true,
                SmallestFontSize = 10,
            },
        ];
    }
}
