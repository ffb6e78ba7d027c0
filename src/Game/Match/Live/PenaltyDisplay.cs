/*
 * Keeps the score of a penalty shoot-out and draws it as a row: five marks for home, the count,
 * five marks for away. Each kick enters through AddResult, which fills that side's next free mark
 * and rewrites the count. A mark's Shown flag doubles as the record that its kick has been taken.
 */
namespace Pitchwright.Game;

/// <summary>The board of a shoot-out: its count, and five kicks of each side. The sixth begins a new board.</summary>
public sealed class PenaltyDisplay : Row
{
    private const int Kicks = 5;

    private readonly Image[] _homeResults = Marks();
    private readonly Image[] _awayResults = Marks();
    private readonly Label _count = new() { Grow = 1, Weight = FontWeight.Medium, TextAlign = Align.Centre, Fit = true };
    /// <summary>
    /// Goals run on when the marks are cleared, so the count covers the whole shoot-out and not
    /// just the kicks on view.
    /// </summary>
    private int _homeGoals;
    private int _awayGoals;

    public PenaltyDisplay()
    {
        (Height, Gap, Padding, Align, Corners, Background) = (44, 6, (Space.Card, 0), Align.Centre, Corner.Control, Card.Surface);
        Children = [.. _homeResults, _count, .. _awayResults];
        ShowCount();
    }

    public string Text => _count.Text;

    public static string CountOf(int home, int away) => Utils.StringFormat(ScriptLocalization.MatchDayOnPenalties, home, away);

    public void AddResult(bool home, bool goal)
    {
        var marks = home ? _homeResults : _awayResults;
        // If this side's fifth mark is taken, all ten are emptied first. After 5 kicks each, the
        // sixth home kick clears both rows and lands in home's first mark.
        if (marks[^1].Shown)
        {
            foreach (var mark in _homeResults.Concat(_awayResults))
                (mark.Background, mark.Shown) = (Theme.Control, false);
        }

        // The clearing above ensures that a free mark is left; without it First would throw on the
        // sixth kick.
        var next = marks.First(mark => !mark.Shown);
        (next.Sprite, next.Background, next.Shown) = goal ? (Icons.Check, Theme.Good, true) : (Icons.Close, Theme.Bad, true);
        _homeGoals += goal && home ? 1 : 0;
        _awayGoals += goal && !home ? 1 : 0;
        ShowCount();
    }

    private static Image[] Marks() =>
        [.. Enumerable.Range(0, Kicks).Select(_ => new Image { Size = new(26), Corners = 13, Background = Theme.Control, Tint = Theme.Ink, Shown = false })];

    private void ShowCount() => _count.Text = CountOf(_homeGoals, _awayGoals);
}
