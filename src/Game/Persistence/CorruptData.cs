namespace Pitchwright.Game;

/// <summary>Says that nothing could be loaded, and why. What happens next is the user's choice.</summary>
public sealed class CorruptData : PopUp
{
    private readonly Label _text = new() { Colour = Theme.Quiet, Wrap = true };

    /// <summary>The user wants the game to look at the saves again.</summary>
    public Action? RestartPressed { get; set; }

    public void Show(string text)
    {
        _text.Text = text;
        BringIn();
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.Save_File_Corrupt),
        _text,
        Buttons(new PushButton { Term = ScriptTerms.LookAgain, Kind = ButtonKind.Filled, Clicked = LookAgain }),
    ];

    private void LookAgain()
    {
        Dismiss();
        RestartPressed?.Invoke();
    }
}
