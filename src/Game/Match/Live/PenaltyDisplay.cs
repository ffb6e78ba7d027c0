namespace Pitchwright.Game;

/// <summary>The board of a shoot-out: the first five kicks of each side.</summary>
public sealed class PenaltyDisplay : Row
{
    private const int Kicks = 5;

    private readonly Image[] _homeResults = Marks();
    private readonly Image[] _awayResults = Marks();

    public PenaltyDisplay()
    {
        (Height, Gap, Padding, Align, Corners, Background) = (44, 6, (Space.Card, 0), Align.Centre, Corner.Control, Card.Surface);
        Children = [.. _homeResults, new Caption(ScriptTerms.MatchDayPenalties) { Grow = 1, TextAlign = Align.Centre, Colour = Theme.Text }, .. _awayResults];
    }

    public void AddResult(bool home, bool goal)
    {
        if (Array.Find(home ? _homeResults : _awayResults, mark => !mark.Shown) is { } next)
            (next.Sprite, next.Background, next.Shown) = goal ? (Icons.Check, Theme.Good, true) : (Icons.Close, Theme.Bad, true);
    }

    private static Image[] Marks() =>
        [.. Enumerable.Range(0, Kicks).Select(_ => new Image { Size = new(26), Corners = 13, Background = Theme.Control, Tint = Theme.Ink, Shown = false })];
}
