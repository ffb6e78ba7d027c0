using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>A text. It is never read as markup; letters of other colours come as <see cref="Runs"/>.</summary>
public class Label : Element
{
    private string _text = "";
    private IReadOnlyList<TextRun>? _runs;
    private float _fontSize = Letter.Body;
    private float _smallest = 8;
    private FontWeight _weight;
    private Colour _colour = Theme.Text;
    private bool _wrap;
    private bool _fit;
    private int _maxLines;
    private float _lineHeight = 1.3f;
    private Align _textAlign;
    private Align _vertical = Align.Centre;
    private int _lettersShown = int.MaxValue;
    private (Vector2 Room, float Size)? _fitted;
    private readonly List<(float Width, float Size, Paragraph Paragraph)> _paragraphs = [];

    public string Text
    {
        get => _runs is null ? _text : string.Concat(_runs.Select(run => run.Text));
        set
        {
            if (_runs is null && _text == value)
                return;
            (_text, _runs) = (value, null);
            Reset();
        }
    }

    /// <summary>Parts of the text with colours or weights of their own.</summary>
    public IReadOnlyList<TextRun> Runs
    {
        get => _runs ?? [new TextRun(_text)];
        set
        {
            _runs = value;
            Reset();
        }
    }

    public float FontSize { get => _fontSize; set => Set(ref _fontSize, value); }

    public FontWeight Weight { get => _weight; set => Set(ref _weight, value); }

    public Colour Colour { get => _colour; set => SetLook(ref _colour, value); }

    /// <summary>Goes on in a new line where the room ends; otherwise the text ends with three dots.</summary>
    public bool Wrap { get => _wrap; set => Set(ref _wrap, value); }

    /// <summary>Becomes smaller, down to <see cref="SmallestFontSize"/>, until it fits.</summary>
    public bool Fit { get => _fit; set => Set(ref _fit, value); }

    public float SmallestFontSize { get => _smallest; set => Set(ref _smallest, value); }

    /// <summary>The most lines of a wrapped text; 0 for as many as it needs.</summary>
    public int MaxLines { get => _maxLines; set => Set(ref _maxLines, value); }

    public float LineHeight { get => _lineHeight; set => Set(ref _lineHeight, value); }

    public Align TextAlign { get => _textAlign; set => SetLook(ref _textAlign, value); }

    public Align VerticalAlign { get => _vertical; set => SetLook(ref _vertical, value); }

    /// <summary>How many letters can be seen. The others keep their places, so a text can appear without moving.</summary>
    public int LettersShown { get => _lettersShown; set => SetLook(ref _lettersShown, value); }

    /// <summary>A text that had to be cut can be read as a whole.</summary>
    public override string? Hint { get => base.Hint ?? (LettersThatFit < Text.TrimEnd().Length ? Text : null); set => base.Hint = value; }

    /// <summary>The width that the whole text would need on one line.</summary>
    public float NeededWidth => new Paragraph(Runs, new TextStyle(FontSize, Weight)).Width;

    /// <summary>How many letters find room in the label's present size.</summary>
    public int LettersThatFit => Fitting(Size.X - Padding.Width, Size.Y - Padding.Height, cutHeight: true).LettersPlaced;

    protected override Vector2 Measure(float width, float height)
    {
        var paragraph = Lay(Wrap ? width : float.PositiveInfinity, FontSize);
        return new(Math.Min(width, MathF.Ceiling(paragraph.Width)), paragraph.Height);
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var (w, h) = (width - Padding.Width, height - Padding.Height);
        var paragraph = Fitting(w, h, cutHeight: false);
        var spare = h - paragraph.Height;
        var y = Padding.Top + VerticalAlign switch
        {
            Align.Start => 0,
            Align.End => spare,
            _ => MathF.Round(spare / 2),
        };
        paragraph.Draw(canvas, Padding.Left, y, w, TextAlign, Colour, LettersShown);
    }

    private protected Paragraph Fitting(float width, float height, bool cutHeight)
    {
        var size = Fit ? SizeThatFits(width, height) : FontSize;
        var paragraph = Lay(width, size);
        if (!cutHeight || paragraph.Height <= height || !Wrap)
            return paragraph;
        var lines = Math.Max(1, (int)(height / paragraph.LineHeight));
        return new Paragraph(Runs, new TextStyle(size, Weight, Wrap, lines, LineHeight), width);
    }

    private float SizeThatFits(float width, float height)
    {
        if (_fitted is { } known && known.Room == new Vector2(width, height))
            return known.Size;
        var size = FontSize;
        while (size > SmallestFontSize && !Holds(Lay(Wrap ? width : float.PositiveInfinity, size), width, height))
            size = Math.Max(SmallestFontSize, size - 1);
        _fitted = (new(width, height), size);
        return size;
    }

    private static bool Holds(Paragraph paragraph, float width, float height) =>
        !paragraph.BreaksAWord && paragraph.Width <= width + 0.01f && paragraph.Height <= height + 0.5f;

    private Paragraph Lay(float width, float size)
    {
        foreach (var known in _paragraphs)
        {
            if (known.Size == size && (known.Width == width || known.Paragraph.Width <= width && width <= known.Width))
                return known.Paragraph;
        }
        if (_paragraphs.Count > 3)
            _paragraphs.RemoveAt(0);
        var paragraph = new Paragraph(Runs, new TextStyle(size, Weight, Wrap, MaxLines, LineHeight), width);
        _paragraphs.Add((width, size, paragraph));
        return paragraph;
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Reset();
    }

    private void Reset()
    {
        _paragraphs.Clear();
        _fitted = null;
        Relayout();
    }
}
