/*
 * Lets the user resign after a talk with the board, and sends him on to the club he leaves for, if
 * there is one. Open stores that club, OnShow asks whether he may resign at all, and ResignPressed
 * carries it out.
 */
namespace Pitchwright.Game;

/// <summary>The chairman hears that the user wants to leave, for another club or for none. In the first three months he won't have it.</summary>
public sealed class ResignPopup : AcrossTheTable
{
    /// <summary>
    /// Null means leaving for no club. Open overwrites it each time, so a club from an earlier talk
    /// doesn't linger.
    /// </summary>
    private Club? resignToJoinClub;

    public void Open(Club? toJoin = null)
    {
        resignToJoinClub = toJoin;
        BringIn();
    }

    protected override void OnShow()
    {
        Seat(AvatarSeed.GetSeedForBoard(MyClub), MyClub);
        if (GameController.Instance!.CanResign)
            CanResign();
        else
            CantResign();
    }

    private void CanResign() => Say(
        User.HasOpenEndedContract() ? ScriptLocalization.FounderResigns : ScriptLocalization.We_have_recieved_your_request_to_resign_from_your__1,
        new PushButton { Term = ScriptTerms.ResignStay, Clicked = Dismiss },
        new PushButton { Term = ScriptTerms.Resign, Kind = ButtonKind.Danger, Clicked = ResignPressed });

    private void CantResign() =>
        Say(ScriptLocalization.ResignationRequestRejected, new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, Clicked = Dismiss });

    private void ResignPressed()
    {
        Dismiss();
        // Without a club to join he simply resigns. Otherwise the job is taken directly if he may
        // apply for it; if not, he gets the badge warning and keeps his present job.
        if (resignToJoinClub is not { } club)
            GameController.Instance!.Resign();
        else if (User.CanApplyForJob(club))
            new JobOffer(club).Take();
        else
            PanelManager.Instance.Get<InterviewPanel>()?.BringInBadgeWarning(club);
    }
}
