/*
 * Lays out one post as a card: the face on the left, and beside it the handle and name, the
 * coloured text and a line of three counts. The labels in _figures are placed here as they are,
 * and Creep later rewrites their text, so the counts rise without the card being built again.
 * Their order is comments, retweets, likes, and the icons have to keep to it.
 */
namespace Pitchwright.Game;

public sealed partial class SocialMedisTweets
{
    protected override Element Build() => new Row
    {
        Gap = 12,
        Padding = (Space.Card, 12),
        Align = Align.Start,
        Corners = Corner.Card,
        Background = Theme.Control,
        Border = Theme.Edge,
        Children =
        [
            new Avatar { Size = new(52), Background = Theme.Page }.Showing(post.Face),
            new Column
            {
                Grow = 1,
                Gap = Space.Row,
                Children =
                [
                    new Row
                    {
                        // Where the line is too narrow the handle keeps its size and the name
                        // shrinks, down to 10.
                        Gap = Space.Row,
                        Children =
                        [
                            new Label { Text = post.Handle, Weight = FontWeight.Bold, Colour = Theme.Information, Firm = true },
                            new Label { Text = post.Name, Colour = Theme.Quiet, Fit = true, SmallestFontSize = 10 },
                        ],
                    },
                    new Label { Runs = SetTweeTColours(post.Text), FontSize = 18, Wrap = true },
                    new Row
                    {
                        Gap = 6,
                        Align = Align.Centre,
                        Children =
                        [
                            Mark(Icons.Social, Theme.Quiet), _figures[0],
                            Mark(Icons.Share, Theme.Quiet), _figures[1],
                            Mark(Icons.Heart, Theme.Bad), _figures[2],
                        ],
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// It has to be static, since the initializer of _figures calls it. The fixed width keeps the
    /// icons in place while the numbers grow.
    /// </summary>
    private static Label Count(int count) => new() { Text = NumberText.Whole(count), Width = 52, FontSize = Letter.Small, Colour = Theme.Quiet };

    private static Image Mark(Sprite icon, Colour tint) => new() { Sprite = icon, Tint = tint, Size = new(16) };
}
