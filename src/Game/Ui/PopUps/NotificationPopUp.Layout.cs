/*
 * Lays out the notification's card: a title over a message, and an okay button that dismisses it.
 */
namespace Pitchwright.Game;

public sealed partial class NotificationPopUp
{
    private Label titleText = null!;
    private Label messageText = null!;
    private Element _okay = null!;

    protected override float CardWidth => 360;

    /// <summary>
    /// Building the card also fills the three fields above; until then they are null, whatever
    /// their types say.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Column
        {
            Gap = Space.Tight,
            Children =
            [
                titleText = new Label { FontSize = Letter.Title, Weight = FontWeight.Bold, TextAlign = Align.Centre, Wrap = true },
                messageText = new Label { Colour = Theme.Quiet, TextAlign = Align.Centre, Wrap = true },
            ],
        },
        _okay = new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, Clicked = Dismiss },
    ];
}
