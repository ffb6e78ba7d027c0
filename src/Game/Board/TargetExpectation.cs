/*
 * Lays out one target as a row: a round mark, the title over the goal, an optional league arrow,
 * and the present state. Everything is read from the target in the constructor, so a change needs
 * a new row.
 */
namespace Pitchwright.Game;

/// <summary>One line of the board's checklist: a tick if it is met, the goal, and how things stand.</summary>
public sealed class TargetExpectation : Row
{
    /// <param name="placesAhead">For the league: how far the club stands above what is asked.</param>
    public TargetExpectation(BoardTarget target, int? placesAhead = null)
    {
        (Grow, MaxHeight, Gap, Align) = (1, 76, Space.Card, Align.Centre);
        (Padding, Corners, Background) = ((Space.Card, 0), Corner.Control, Theme.Ink.WithAlpha(0.4f));
        // The arrow appears only for a known, non-zero lead: 2 gives a green one up, -1 a red one
        // down. Null also picks the down arrow, since null > 0 is false, but Active then hides it.
        // An empty state is replaced by the words for not complete.
        Children =
        [
            new Element
            {
                // Corners of 14, half of 28, make this a circle: filled with a tick when met, only
                // outlined when not.
                Size = new(28),
                Corners = 14,
                Background = target.IsMet ? Theme.Good : null,
                Border = target.IsMet ? null : Theme.Faint,
                BorderWidth = 2,
                Children = [new Image { Sprite = Icons.Check, Place = Place.Centre, Size = new(18), Tint = Theme.Ink, Active = target.IsMet }],
            },
            new Column
            {
                Grow = 1,
                Children =
                [
                    new Caption { Text = Localization.Capitals(target.Title) },
                    new Label { Text = target.Expectation, FontSize = Letter.Lead, Weight = FontWeight.Medium },
                ],
            },
            new Image
            {
                Sprite = placesAhead > 0 ? Icons.Up : Icons.Down,
                Size = new(16),
                Tint = placesAhead > 0 ? Theme.Good : Theme.Bad,
                Active = placesAhead is not (null or 0),
            },
            new Label
            {
                Text = target.Current == "" ? ScriptLocalization.SubTaskNotComplete : target.Current,
                FontSize = Letter.Lead,
                Weight = FontWeight.Bold,
                Colour = target.IsMet ? Theme.Good : Theme.Quiet,
                Firm = true,
            },
        ];
    }
}
