using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>One line of text that the user writes, with selection, clipboard and input methods.</summary>
public class InputField : Control
{
    private string _text = "";
    private string _placeholder = "";
    private string _composition = "";
    private int _cursor;
    private int _anchor;
    private float _scrolled;

    public InputField()
    {
        Height = 40;
        Padding = (12, 0);
        Background = Theme.Ink;
        Border = Theme.Control;
        Corners = Corner.Small;
    }

    /// <summary>Hears each change that the user makes.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>Hears the text when Enter is pressed.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>Hears the text when the field loses the focus.</summary>
    public Action<string>? Ended { get; set; }

    public string Text
    {
        get => _text;
        set
        {
            _text = Cut(value);
            _cursor = _anchor = _text.Length;
            Redraw();
        }
    }

    public string Placeholder { get => _placeholder; set => SetLook(ref _placeholder, value); }

    /// <summary>The most characters; 0 for any number.</summary>
    public int MaxLength { get; set; }

    /// <summary>Shows dots in place of the letters.</summary>
    public bool Hidden { get; set; }

    /// <summary>Says which characters may be written.</summary>
    public Func<char, bool>? Accepts { get; set; }

    public float FontSize { get; set; } = Letter.Body;

    /// <summary>Where the letters being written stand, for the window of an input method.</summary>
    internal SKRect CursorArea
    {
        get
        {
            var x = Padding.Left + Lay().PlaceOf(_cursor).X - _scrolled;
            var corner = ToStage(new(x, 0));
            return SKRect.Create(corner.X, corner.Y, 2, Size.Y);
        }
    }

    private (int Start, int End) Selection => (Math.Min(_cursor, _anchor), Math.Max(_cursor, _anchor));

    private string Shown => Hidden ? new string('•', _text.Length) : _text[.._cursor] + _composition + _text[_cursor..];

    public void SelectAll() => (_anchor, _cursor) = (0, _text.Length);

    protected internal override void OnText(string text)
    {
        _composition = "";
        Replace(string.Concat(text.Where(letter => !char.IsControl(letter) && (Accepts?.Invoke(letter) ?? true))));
    }

    protected internal override void OnComposition(string text)
    {
        _composition = text;
        Redraw();
    }

    protected internal override void OnFocus(bool focused)
    {
        _composition = "";
        if (focused)
            SelectAll();
        else
            Ended?.Invoke(_text);
        Redraw();
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (!base.OnPress(pointer))
            return false;
        if (HasFocus)
            _cursor = _anchor = LetterAt(pointer);
        return true;
    }

    protected internal override bool OnDragStart(PointerEvent pointer)
    {
        _cursor = _anchor = LetterAt(pointer);
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer)
    {
        _cursor = LetterAt(pointer);
        Redraw();
    }

    protected internal override void OnClick(PointerEvent pointer)
    {
        if (pointer.Clicks == 2)
            SelectAll();
    }

    protected internal override bool OnKey(KeyEvent key)
    {
        if (_composition.Length > 0)
            return true;
        switch (key.Key)
        {
            case Key.Left:
                Move(key.Control ? 0 : Math.Max(0, _cursor - StepBack()), key.Shift);
                break;
            case Key.Right:
                Move(key.Control ? _text.Length : Math.Min(_text.Length, _cursor + StepOn()), key.Shift);
                break;
            case Key.Home:
                Move(0, key.Shift);
                break;
            case Key.End:
                Move(_text.Length, key.Shift);
                break;
            case Key.Backspace:
                Erase(-StepBack());
                break;
            case Key.Delete:
                Erase(StepOn());
                break;
            case Key.Enter:
                Submitted?.Invoke(_text);
                break;
            case Key.A when key.Control:
                SelectAll();
                break;
            case Key.C when key.Control:
                Copy();
                break;
            case Key.X when key.Control:
                Copy();
                if (!Hidden)
                    Replace("");
                break;
            case Key.V when key.Control:
                OnText(Stage!.Device.Clipboard.ReplaceLineEndings(" "));
                break;
            default:
                return key.Key is not (Key.Escape or Key.Tab) && !key.Control && !key.Alt;
        }
        Redraw();
        return true;
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        var room = width - Padding.Width;
        var text = Lay();
        var caret = text.PlaceOf(_cursor + _composition.Length).X;
        _scrolled = Math.Clamp(_scrolled, Math.Max(0, caret - room + 2), Math.Max(0, caret));
        var top = (height - text.LineHeight) / 2;

        canvas.Save();
        canvas.ClipRect(new SKRect(Padding.Left - 1, 0, width - Padding.Right + 1, height));
        if (_text.Length + _composition.Length == 0)
            new Paragraph([new TextRun(Placeholder)], new TextStyle(FontSize, FontWeight.Regular), room)
                .Draw(canvas, Padding.Left, top, room, Align.Start, Theme.Faint);
        if (HasFocus && Selection is var (start, end) && end > start)
        {
            var from = text.PlaceOf(start).X;
            Brush.Fill(canvas, SKRect.Create(Padding.Left + from - _scrolled, top, text.PlaceOf(end).X - from, text.LineHeight),
                2, Theme.Information.WithAlpha(0.4f));
        }
        text.Draw(canvas, Padding.Left - _scrolled, top, room, Align.Start, Theme.Text);
        if (HasFocus)
            Brush.Fill(canvas, SKRect.Create(Padding.Left + caret - _scrolled, top, 1.5f, text.LineHeight), 0, Theme.Text);
        canvas.Restore();
    }

    protected override void DrawOver(SKCanvas canvas, float width, float height)
    {
        if (HasFocus)
            Brush.Stroke(canvas, new SKRect(0, 0, width, height), Corners, Theme.Information, 1.5f);
    }

    private Paragraph Lay() => new([new TextRun(Shown)], new TextStyle(FontSize, FontWeight.Regular));

    private int LetterAt(PointerEvent pointer) =>
        Math.Clamp(Lay().LetterAt(new(pointer.In(this).X - Padding.Left + _scrolled, 0)), 0, _text.Length);

    private int StepBack() => _cursor > 1 && char.IsLowSurrogate(_text[_cursor - 1]) ? 2 : 1;

    private int StepOn() => _cursor < _text.Length - 1 && char.IsHighSurrogate(_text[_cursor]) ? 2 : 1;

    private void Move(int cursor, bool selecting)
    {
        _cursor = cursor;
        if (!selecting)
            _anchor = cursor;
    }

    private void Erase(int step)
    {
        if (_cursor == _anchor)
            _anchor = Math.Clamp(_cursor + step, 0, _text.Length);
        Replace("");
    }

    private void Replace(string text)
    {
        var (start, end) = Selection;
        var room = MaxLength > 0 ? MaxLength - _text.Length + end - start : int.MaxValue;
        if (text.Length > room)
            text = text[..Math.Max(0, room)];
        var changed = _text[..start] + text + _text[end..];
        _cursor = _anchor = start + text.Length;
        if (changed == _text)
            return;
        _text = changed;
        Redraw();
        Changed?.Invoke(_text);
    }

    private void Copy()
    {
        var (start, end) = Selection;
        if (end > start && !Hidden)
            Stage!.Device.Clipboard = _text[start..end];
    }

    private string Cut(string text) => MaxLength > 0 && text.Length > MaxLength ? text[..MaxLength] : text;
}
