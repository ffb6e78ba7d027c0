/*
 * Lays out the career options as cards made by Choice, with an explanation beside a button that
 * runs one of the class's handlers. Two elements are kept in fields because they change after
 * building: the text about the last save, and the card for going back to an older save.
 */
namespace Pitchwright.Game;

public sealed partial class OptionsPanel
{
    private readonly Label saveButtonText = new();
    /// <summary>
    /// Null until Build has run. OnShow and RollbackGame switch its Active, so neither may be
    /// called before that.
    /// </summary>
    private Element _rollback = null!;

    /// <summary>
    /// With an empty feedback link the spread adds nothing, so the column ends with the older save.
    /// </summary>
    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.Options, Back = GoToLastPanel },
            new MiddleColumn(
            [
                Choice(Icons.Save, ScriptTerms.Current_Saved_Game, saveButtonText, ScriptTerms.Save_Game, ButtonKind.Filled, OnSaveGame),
                Choice(Icons.Flag, ScriptTerms.NewCareer, new TermLabel(ScriptTerms.RestartExplained), ScriptTerms.RestartGame, ButtonKind.Plain, RestartGame),
                Choice(Icons.Coin, ScriptTerms.FREE_COINS, new TermLabel(ScriptTerms.ExtrasEarn), ScriptTerms.Earn_Coins, ButtonKind.Plain,
                    PanelManager.Open<EarnCoins_Panel>),
                _rollback = Choice(Icons.History, ScriptTerms.OlderSaveTitle, new TermLabel(ScriptTerms.OlderSaveExplained),
                    ScriptTerms.Rollback, ButtonKind.Plain, RollbackGame),
                .. Links.Feedback.Length == 0 ? [] : (IEnumerable<Element>)
                    [Choice(Icons.Heart, ScriptTerms.SendFeedback, new TermLabel(ScriptTerms.FeedbackExplained),
                        ScriptTerms.EmailAddress, ButtonKind.Plain, OnSendEmail)],
            ]),
        ],
    };

    private static Card Choice(Sprite icon, string title, Label explanation, string button, ButtonKind kind, Action clicked) => new()
    {
        Children = [new TopicRow(icon, title, explanation, new PushButton { Term = button, Kind = kind, Width = 150, Clicked = clicked })],
    };
}
