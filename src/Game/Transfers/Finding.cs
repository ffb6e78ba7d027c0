namespace Pitchwright.Game;

/// <summary>One sentence of a report, with a sign for whether it speaks for the man or against him.</summary>
internal sealed class Finding : Row
{
    private readonly Image _sign = new() { Size = new(18), Firm = true };
    private readonly Label _text = new() { Grow = 1, Wrap = true };

    public Finding()
    {
        (Gap, Align, MinHeight) = (10, Align.Centre, 24);
        Children = [_sign, _text];
    }

    /// <summary>Above 0 it is good news, below 0 bad. An empty one takes no room.</summary>
    public void Show(string text, int weight)
    {
        (_text.Text, Active) = (text, text.Length > 0);
        (_sign.Sprite, _sign.Tint) = weight switch { > 0 => (Icons.Check, Theme.Good), < 0 => (Icons.Close, Theme.Bad), _ => (Icons.Info, Theme.Quiet) };
    }

    public void Show(string text, bool isGood) => Show(text, isGood ? 1 : -1);
}
