namespace Pitchwright.Game;

/// <summary>A text such as "Cost: {0}" as a row, with the amount at the right, where it stands under those of other rows.</summary>
public sealed class AmountRow : Row
{
    private static readonly string[] s_blanks = ["{0}", "{0:#}"];

    private readonly Label _name = new() { Colour = Theme.Quiet, Grow = 1, Wrap = true };
    private readonly Label _amount = new() { Weight = FontWeight.Bold, TextAlign = Align.End, Firm = true };

    public AmountRow()
    {
        (Gap, MinHeight, Align) = (Space.Row, 25, Align.Centre);
        Children = [_name, _amount];
    }

    /// <summary>Without an amount it says that none applies.</summary>
    public void Show(string format, object? amount)
    {
        var given = amount ?? ScriptLocalization.NotApplicable;
        var blank = Array.Find(s_blanks, each => format.EndsWith(each, StringComparison.Ordinal)) ?? "";
        var words = Utils.StringFormat(format[..^blank.Length], given);
        (_name.Text, _amount.Text) = (blank == "" ? words : words.TrimEnd().TrimEnd(':', '：').TrimEnd(), Utils.StringFormat(blank, given));
        _amount.Colour = amount is null ? Theme.Faint : Theme.Text;
    }
}
