/*
 * Lays out the options: a card for the current save with its button, and a row for restarting,
 * going back to an older save and sending feedback. Build connects the clicks to their handlers
 * but leaves the line about the save blank.
 */
namespace Pitchwright.Game;

public sealed partial class OptionsPanel
{
    /// <summary>
    /// Despite its name this is the quiet line under the caption, not the text of the button.
    /// </summary>
    private readonly Label saveButtonText = new() { Colour = Theme.Quiet };
    /// <summary>
    /// Null until Build assigns it in the middle of the list below, so code that uses it must run
    /// after Build.
    /// </summary>
    private PushButton RollbackButton = null!;

    /// <summary>
    /// Whether feedback can be sent is settled here: with an empty link the button is made
    /// inactive.
    /// </summary>
    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.Options, Back = GoToLastPanel },
            new Card
            {
                Children =
                [
                    new Row
                    {
                        Gap = Space.Card,
                        Align = Align.Centre,
                        Children =
                        [
                            new Image { Sprite = Icons.Save, Size = new(28), Tint = Theme.Quiet },
                            new Column { Grow = 1, Children = [new TermLabel(ScriptTerms.Current_Saved_Game) { FontSize = Letter.Lead, Weight = FontWeight.Bold }, saveButtonText] },
                            new PushButton { Term = ScriptTerms.Save_Game, Kind = ButtonKind.Filled, MinWidth = 140, Clicked = OnSaveGame },
                        ],
                    },
                ],
            },
            new Row
            {
                Gap = Space.Row,
                Children =
                [
                    new PushButton { Term = ScriptTerms.RestartGame, Kind = ButtonKind.Quiet, Clicked = RestartGame },
                    RollbackButton = new PushButton { Term = ScriptTerms.OlderSaveTitle, Kind = ButtonKind.Quiet, Clicked = RollbackGame },
                    new PushButton { Term = ScriptTerms.SendFeedback, Kind = ButtonKind.Quiet, Active = Links.Feedback.Length > 0, Clicked = OnSendEmail },
                ],
            },
        ],
    };
}
