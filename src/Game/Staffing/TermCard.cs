namespace Pitchwright.Game;

/// <summary>One term on the contract table: a stepper, how much of what the club has it would take, and a note at each side.</summary>
internal sealed class TermCard : Column
{
    private readonly TermLabel _name = new Caption { TextAlign = Align.Centre };
    private readonly Bar _used = new() { Height = 8 };
    private readonly Label _left = new() { Grow = 1, Fit = true, SmallestFontSize = 11 };
    private readonly Label _right = new() { Colour = Theme.Quiet, TextAlign = Align.End, Fit = true, SmallestFontSize = 11 };
    private string _offered = "";

    public TermCard(string term, Action lower, Action raise)
    {
        (Grow, Gap, Padding, Corners, Justify) = (1, Space.Row, (16, 11), Corner.Card, Align.Centre);
        (Background, _name.Term) = (Solid, term);
        (Stepper.Value.FontSize, Stepper.Value.Weight, Stepper.Height) = (34, FontWeight.Black, 48);
        Stepper.Stepped = way => (way < 0 ? lower : raise)();
        Children = [_name, Stepper, _used, new Row { Gap = Space.Row, Children = [_left, _right] }];
    }

    /// <summary>The shade of what lies on the desk.</summary>
    public static Fill Solid { get; } = Fill.Down(Colour.Rgb(0x1C2740), Colour.Rgb(0x141C2D));

    public Stepper Stepper { get; } = new();

    /// <summary>A term that the user can step.</summary>
    public void ShowOpen(string value, bool canLower, bool canRaise)
    {
        _offered = value;
        Stepper.Show(value, canLower, canRaise);
        Dress(steps: true, changed: false);
    }

    /// <summary>A term that is not his to change; if the agent has changed it, it is marked, beside what was offered.</summary>
    public void ShowFixed(string value, bool changed)
    {
        Stepper.Show(value);
        Dress(steps: false, changed);
        if (changed)
            (_left.Text, _left.Colour) = (Utils.StringFormat(ScriptLocalization.TalkBefore, _offered), Theme.Coins);
    }

    public void ShowNotes(string left, string right, float share, Colour colour)
    {
        (_left.Text, _left.Colour, _right.Text) = (left, Theme.Text, right);
        (_used.Value, _used.Fill) = (Math.Clamp(share, 0, 1), colour);
    }

    private void Dress(bool steps, bool changed)
    {
        Stepper.Less.Active = Stepper.More.Active = steps;
        Stepper.Interactable = steps;
        Stepper.Value.Colour = changed ? Theme.Coins : Theme.Text;
        (Border, BorderWidth) = changed ? (Theme.Coins, 2) : (Colour.White.WithAlpha(0.12f), 1);
    }
}
