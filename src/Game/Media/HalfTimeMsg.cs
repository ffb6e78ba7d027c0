namespace Pitchwright.Game;

/// <summary>A short message from one of the staff at half-time.</summary>
public sealed class HalfTimeMsg(HalfTimeWord word) : GrowingCard
{
    public static IReadOnlyList<Element> AllFor(Fixture fixture, MatchEngine engine, Club club) =>
        [.. HalfTimeWord.AllFor(fixture, engine, club).Select(word => new HalfTimeMsg(word))];

    protected override Element Build() => new Row
    {
        Gap = 10,
        Align = Align.Start,
        Children =
        [
            new Avatar { Size = new(64), Corners = 32 }.Showing(Portrait.Of(word.Sender)),
            new Column
            {
                Grow = 1,
                Gap = 4,
                Padding = (Space.Card, 12),
                Corners = Corner.Card,
                Background = Theme.Control,
                Children =
                [
                    new Row
                    {
                        Gap = Space.Row,
                        Children =
                        [
                            new Label { Text = word.Sender.Name, Weight = FontWeight.Bold },
                            new Label { Text = Utils.GetRoleString(word.Sender.Position) ?? "", FontSize = Letter.Small, Colour = Theme.Quiet, Firm = true },
                        ],
                    },
                    new Label { Text = word.Text, FontSize = Letter.Title, Wrap = true },
                ],
            },
        ],
    };
}
