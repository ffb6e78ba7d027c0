namespace Pitchwright.Game;

/// <summary>Asks once more before all saves are deleted for a new career.</summary>
public sealed class StartNewGameWarning : PopUp
{
    public Action? Confirmed { get; set; }

    public void OnStartNewGame()
    {
        Dismiss();
        Confirmed?.Invoke();
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.NewCareerTitle),
        new TermLabel(ScriptTerms.NewCareerText) { Colour = Theme.Quiet, Wrap = true },
        Buttons(
            new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.NewCareerConfirm, Kind = ButtonKind.Danger, Clicked = OnStartNewGame }),
    ];
}
