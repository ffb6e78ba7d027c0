namespace Pitchwright.Game;

/// <summary>A line whose last words move on to another label where they don't fit.</summary>
public sealed class TextOverflow : Label
{
    private (int Length, Vector2 Size) _checked;

    /// <summary>Takes the words that are too many.</summary>
    public required Label overflowBox { get; init; }

    protected override void OnFrame()
    {
        if (_checked == (Text.Length, Size))
            return;
        if (NeededWidth <= Size.X - Padding.Width)
            overflowBox.Text = "";
        else
            MoveOn(Text, new Paragraph(Runs, new TextStyle(FontSize, Weight), Size.X - Padding.Width).LettersPlaced);
        _checked = (Text.Length, Size);
    }

    private void MoveOn(string text, int fitting)
    {
        var gap = text.LastIndexOf(' ', Math.Min(fitting, text.Length - 1));
        var cut = gap >= 0 ? gap : fitting;
        if (cut < 1)
            return;
        overflowBox.Text = text[cut..];
        Text = text[..cut];
    }
}
