/*
 * Lays out a cup's bracket, one column or block for each round. SetCompetition turns the ties into
 * entries and picks the layout: one notice if no round has a tie, grids on an upright stage,
 * columns otherwise. Draw finds the same entries again through _entries to join them, so _entries
 * and Children have to be replaced together. With ties to show, the element must already be on a
 * stage, because the layout depends on it.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>The last four rounds of a cup: side by side with lines to where the winners went, or upright one below the other.</summary>
public sealed class KnockoutDisplay : Element
{
    private const float RoomForLines = 36;

    /// <summary>
    /// Paired with the rounds by position, so GetBracket has to give its rounds in this order.
    /// </summary>
    private static readonly string[] s_rounds = [ScriptTerms.LastSixteen, ScriptTerms.Quarterfinals, ScriptTerms.Semifinals, ScriptTerms.Final];

    private List<KnockoutEntry>[] _entries = [];

    public KnockoutDisplay() => (Padding, Corners, Background, Border) = (Space.Card, Corner.Card, Card.Surface, Theme.Edge);

    public void SetCompetition(string competitionID)
    {
        _entries = [.. KnockoutTie.GetBracket(competitionID).Select(round => round.ConvertAll(tie => new KnockoutEntry(tie)))];
        Children =
        [
            _entries.All(round => round.Count == 0) ? NotDrawn()
            : Stage!.IsPortrait ? new Column { Gap = Space.Card, Children = [.. _entries.Zip(s_rounds, Stacked)] }
            : new Row { Gap = RoomForLines, Children = [.. _entries.Zip(s_rounds, Spread)] },
        ];
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Stage!.IsPortrait)
            return;

        // Each round meets the one after it: four rounds make three pairs, and no bracket makes
        // none.
        foreach (var (earlier, later) in _entries.Zip(_entries.Skip(1)))
        {
            foreach (var entry in earlier)
            {
                // A tie without a successor in the next round gets no line. The two entries have
                // different parents, so the middle of the right edge and the middle of the next
                // left edge go through stage coordinates into this element's own.
                if (later.Find(next => entry.Tie.LeadsTo(next.Tie)) is { } next)
                    Join(canvas, ToLocal(entry.ToStage(entry.Size with { Y = entry.Size.Y / 2 })), ToLocal(next.ToStage(new(0, next.Size.Y / 2))));
            }
        }
    }

    private static void Join(SKCanvas canvas, Vector2 start, Vector2 to)
    {
        // The line bends halfway: from (100, 40) to (136, 80) it runs across to x = 118, down to y
        // = 80, then across to 136.
        var middle = (start.X + to.X) / 2;
        Brush.Line(canvas, start, start with { X = middle }, Theme.Faint, 1.5f);
        Brush.Line(canvas, start with { X = middle }, to with { X = middle }, Theme.Faint, 1.5f);
        Brush.Line(canvas, to with { X = middle }, to, Theme.Faint, 1.5f);
    }

    private static TermLabel NotDrawn() => new(ScriptTerms.NotDrawnYet) { Colour = Theme.Faint, TextAlign = Align.Centre };

    /// <summary>
    /// An empty round yields the notice as its one element and so keeps its column. Each entry is
    /// centred in a growing cell, which spreads rounds with fewer ties over the same height.
    /// </summary>
    private static Column Spread(List<KnockoutEntry> round, string term) => new()
    {
        Grow = 1,
        Children =
        [
            new Caption(term) { TextAlign = Align.Centre, Firm = true },
            .. round.DefaultIfEmpty<Element>(NotDrawn()).Select(entry => new Column { Grow = 1, Justify = Align.Centre, Children = [entry] }),
        ],
    };

    /// <summary>
    /// The empty round is dealt with first, so the grid gets at least one column; a single tie,
    /// such as the final, has the full width.
    /// </summary>
    private static Column Stacked(List<KnockoutEntry> round, string term) => new()
    {
        Gap = Space.Row,
        Children =
        [
            new Caption(term),
            round.Count == 0 ? NotDrawn() : new Grid { Columns = Math.Min(2, round.Count), Gap = Space.Row, CellHeight = 84, Children = round },
        ],
    };
}
