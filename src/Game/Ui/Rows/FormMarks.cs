/*
 * Turns results into lettered squares and draws as many as fit. Show replaces the marks and asks
 * for a new layout, Measure works out the width from their number, and Draw leaves out marks from
 * the front when there is less room than that.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>How the latest matches ended, as coloured marks with the latest one last.</summary>
public sealed class FormMarks : Element
{
    private const float Side = 20;
    private const float Step = Side + Space.Tight;

    private readonly List<(Paragraph Letter, Colour Colour)> _marks = [];

    public int Count => _marks.Count;

    public void Show(Club club, int count)
    {
        // AsEnumerable selects the Reverse that returns a sequence; a List has one of its own that
        // works in place and returns nothing.
        var latestFirst = FixtureManager.Instance.GetLastXFixturesForClub(club.ClubID, count);
        // No winner means a draw and gives 0; otherwise it is 1 if this club won and -1 if the
        // other did.
        Show(latestFirst.AsEnumerable().Reverse().Select(fixture => fixture.GetWinner() is not { } winner ? 0 : winner == club ? 1 : -1));
    }

    /// <param name="results">1 for a win, 0 for a draw, -1 for a defeat.</param>
    public void Show(IEnumerable<int> results)
    {
        _marks.Clear();
        _marks.AddRange(results.Select(result => result switch
        {
            > 0 => (LetterOf(ScriptLocalization.WonShort), Theme.Good),
            0 => (LetterOf(ScriptLocalization.DrawnShort), Theme.Middling),
            _ => (LetterOf(ScriptLocalization.LostShort), Theme.Bad),
        }));
        Relayout();
    }

    /// <summary>
    /// The last mark has no gap after it, so one is taken off. With no marks that would be
    /// negative, hence the 0.
    /// </summary>
    protected override Vector2 Measure(float width, float height) => new(Math.Max(0, _marks.Count * Step - Space.Tight), Side);

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var x = 0f;
        // Adding one gap to the width makes up for the one the last mark lacks: a width of 3 *
        // Step - Space.Tight gives exactly 3 marks, and anything less gives 2 at most. TakeLast
        // keeps the latest results.
        foreach (var (letter, colour) in _marks.TakeLast(Math.Max(0, (int)((width + Space.Tight) / Step))))
        {
            Brush.Fill(canvas, SKRect.Create(x, (height - Side) / 2, Side, Side), 6, colour);
            letter.Draw(canvas, x, (height - letter.Height) / 2, Side, Align.Centre, Theme.Ink);
            x += Step;
        }
    }

    private static Paragraph LetterOf(string text) => new([new TextRun(text)], new TextStyle(11, FontWeight.Bold));
}
