using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Lines that pass from right to left, close behind each other and without end. Only those in sight are laid out.</summary>
internal sealed class Ticker : Element
{
    private const float scrollSpeed = -200;
    private const float Between = 56;

    private readonly Queue<(string Text, Paragraph Line)> _slots = [];
    private readonly TermLabel _nothing = new() { Colour = Theme.Faint, Opacity = 0 };
    private Func<List<string>>? _fetch;
    private List<string> newsText = [];
    private int stringsShown;
    private float _left;
    private float _length;

    public Ticker() => (Clips, Children) = (true, [_nothing]);

    /// <summary>The term that stands there while there are no lines.</summary>
    public string WhenEmpty { get => _nothing.Term; set => _nothing.Term = value; }

    public IEnumerable<string> Passing => _slots.Select(slot => slot.Text);

    /// <summary>The lines are fetched only when the next one is needed: days may pass faster than that.</summary>
    public void Show(Func<List<string>> lines) => _fetch = lines;

    protected override void OnFrame()
    {
        if (_slots.Count > 0)
            Move(scrollSpeed * Stage!.Clock.Delta);
        while ((_slots.Count == 0 || _left + _length < Size.X) && NextLine() is { } text)
            Append(text);
        _nothing.Opacity = _slots.Count == 0 ? 1 : 0;
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        canvas.ClipRect(SKRect.Create(width, height));
        var x = _left;
        foreach (var (_, line) in _slots)
        {
            line.Draw(canvas, x, MathF.Round((height - line.Height) / 2), line.Width, Align.Start, Theme.Quiet);
            x += line.Width + Between;
            canvas.DrawCircle(x - Between / 2, height / 2, 1.6f, Brush.Of(Theme.Faint));
        }
    }

    private void Move(float distance)
    {
        _left += distance;
        while (_slots.TryPeek(out var first) && first.Line.Width + Between is var room && _left + room < 0)
        {
            _slots.Dequeue();
            (_left, _length) = _slots.Count == 0 ? (Size.X, 0) : (_left + room, _length - room);
        }
        Redraw();
    }

    private void Append(string text)
    {
        var line = new Paragraph([new(text)], new TextStyle(Letter.Body, FontWeight.Regular));
        _slots.Enqueue((text, line));
        _length += line.Width + Between;
        Redraw();
    }

    /// <summary>No line follows itself: one that is alone comes again when it has passed.</summary>
    private string? NextLine()
    {
        if (_fetch is { } fetch)
            (_fetch, newsText, stringsShown) = (null, fetch(), 0);
        var last = _slots.LastOrDefault().Text;
        for (var tries = 0; tries < newsText.Count; tries++)
        {
            var text = newsText[stringsShown];
            stringsShown = (stringsShown + 1) % newsText.Count;
            if (text != last)
                return text;
        }
        return null;
    }
}
