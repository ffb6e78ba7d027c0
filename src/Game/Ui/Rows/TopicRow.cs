namespace Pitchwright.Game;

/// <summary>An icon, what it stands for, and an explanation; something may follow at the right.</summary>
public sealed class TopicRow : Row
{
    public TopicRow(Sprite icon, string term, Label explanation, params IReadOnlyList<Element> aside)
    {
        (Gap, Align) = (Space.Card, Align.Centre);
        (explanation.Colour, explanation.Wrap) = (Theme.Quiet, true);
        Children =
        [
            new Image { Sprite = icon, Size = new(28), Tint = Theme.Quiet },
            new Column { Grow = 1, Gap = 2, Children = [new TermLabel(term) { FontSize = Letter.Lead, Weight = FontWeight.Bold }, explanation] },
            .. aside,
        ];
    }
}
