/*
 * Lays out the restart card, whose two choices only pass control to OnOkay2 and OnOkay1, while the
 * quiet button below dismisses it through OnDecline.
 */
namespace Pitchwright.Game;

public sealed partial class SimpleQuestionPopUp
{
    /// <summary>
    /// The soft restart stands first but calls OnOkay2, and the full one OnOkay1; swapping them
    /// would wipe the good name of a user who chose to keep it.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.RestartConf),
        new TermLabel(ScriptTerms.RestartDeletes) { Wrap = true },
        new Column
        {
            Gap = Space.Row,
            Children =
            [
                Choice(Icons.Star, ScriptTerms.SoftRestartTitle, ScriptTerms.SoftRestartSubText, OnOkay2),
                Choice(Icons.Delete, ScriptTerms.FullRestartTitle, ScriptTerms.FullRestartSubText, OnOkay1),
            ],
        },
        Buttons(new PushButton { Term = ScriptTerms.No_Thanks, Kind = ButtonKind.Quiet, Clicked = OnDecline }),
    ];

    private static ClickArea Choice(Sprite icon, string title, string explanation, Action choose) => new()
    {
        Padding = Space.Card,
        Background = Card.Surface,
        Border = Theme.Edge,
        Clicked = choose,
        Children = [new TopicRow(icon, title, new TermLabel(explanation))],
    };
}
