/*
 * Reads the controller's NextStep twice over: SetAdvancementIcon turns it into a label and icon,
 * AdvancePressed into an action. The label is refreshed on enabling, after an advance and when the
 * mailbox changes.
 */
namespace Pitchwright.Game;

/// <summary>The hub's one filled button. It says what it will do: let days pass, play today's match, or open the mail that waits.</summary>
public sealed class AdvanceButton : PushButton
{
    public AdvanceButton() => (Kind, Height, FontSize, Clicked) = (ButtonKind.Filled, 56, Letter.Title, AdvancePressed);

    private static GameController Controller => GameController.Instance!;

    public void AdvancePressed()
    {
        // Read afresh at the press. Its cases must match those of SetAdvancementIcon, or the
        // button would do something other than it says.
        switch (Controller.NextStep)
        {
            case NextStep.LeaveClub:
                Controller.SetClub(null);
                break;
            case NextStep.ReadMail:
                // Counts on ReadMail being the step only while some mail holds up the advance.
                Screens.ShowMail(MailManager.Instance.GetMailThatHoldsAdvance()!);
                break;
            case NextStep.PlayMatch:
                Controller.Advance();
                break;
            default:
                // Doesn't call Advance itself, because the calendar does so once it has come in.
                PanelManager.Open<CalendarDisplay>();
                break;
        }
    }

    public void SetAdvancementIcon() => (Term, Icon) = Controller.NextStep switch
    {
        NextStep.LeaveClub => (ScriptTerms.AdvanceLeaveClub, Icons.Exit),
        NextStep.ReadMail => (ScriptTerms.AdvanceReadMail, Icons.Inbox),
        NextStep.PlayMatch => (ScriptTerms.AdvanceToMatch, Icons.Ball),
        _ => (ScriptTerms.AdvanceDays, Icons.Advance),
    };

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Listen(Controller.AdvanceFinished, SetAdvancementIcon);
        Listen(MailManager.Instance.MailBoxUpdated, SetAdvancementIcon);
        SetAdvancementIcon();
    }
}
