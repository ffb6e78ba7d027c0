/*
 * Opens through Open, which remembers the club to join and brings the panel in. OnShow then asks
 * CanResign and words the answer, and ResignPressed carries out the choice.
 */
namespace Pitchwright.Game;

/// <summary>The chairman hears that the player wants to leave, for another club or for none. In the first three months he won't have it.</summary>
public sealed class ResignPopup : AcrossTheTable
{
    private Club? resignToJoinClub;

    public ResignPopup()
    {
        (No.Clicked, Yes.Clicked) = (Dismiss, ResignPressed);
        (Yes.Kind, Yes.Term) = (ButtonKind.Danger, ScriptTerms.Resign);
    }

    public void Open(Club? toJoin = null)
    {
        resignToJoinClub = toJoin;
        BringIn();
    }

    protected override void OnShow()
    {
        var mayGo = GameController.Instance!.CanResign;
        // When he may not go, only No is left, relabelled as a plain okay.
        Yes.Active = mayGo;
        (No.Term, No.Kind) = mayGo ? (ScriptTerms.ResignStay, ButtonKind.Plain) : (ScriptTerms.ButtonOkay, ButtonKind.Filled);
        Seat(AvatarSeed.GetSeedForBoard(MyClub), MyClub);
        Say(mayGo ? ScriptLocalization.We_have_recieved_your_request_to_resign_from_your__1 : ScriptLocalization.ResignationRequestRejected);
    }

    private void ResignPressed()
    {
        Dismiss();
        // Without a club he simply resigns; with one he takes its offer if he can apply there, and
        // otherwise gets the badge warning and keeps his job.
        if (resignToJoinClub is not { } club)
            GameController.Instance!.Resign();
        else if (User.CanApplyForJob(club))
            new JobOffer(club).Take();
        else
            PanelManager.Instance.Get<InterviewPanel>()?.BringInBadgeWarning(club);
    }
}
