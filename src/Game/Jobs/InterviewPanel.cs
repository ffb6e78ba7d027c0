namespace Pitchwright.Game;

/// <summary>Plays an <see cref="Interview"/>: for a job, about a missing badge, or the introduction to the game.</summary>
public sealed class InterviewPanel : AcrossTheTable
{
    private Interview _interview = null!;

    public void StartInterview(Club club, InterviewType jobInterviewType) => Begin(Interview.For(club, jobInterviewType));

    public void StartGameIntroduction() => Begin(Interview.Introduction());

    public void BringInBadgeWarning(Club club) => Begin(Interview.BadgeWarning(club));

    public void OnAccept() => Follow(_interview.Accept());

    public void OnDecline() => Follow(_interview.Decline());

    protected internal override bool OnBackKey()
    {
        if (_interview.DeclineTerm is not null)
            OnDecline();
        return true;
    }

    protected override void OnShow()
    {
        Seat(_interview.Face, _interview.interviewingForClub);
        ShowPage();
    }

    private void Begin(Interview interview)
    {
        _interview = interview;
        BringIn();
    }

    private void ShowPage()
    {
        var accept = new PushButton { Term = _interview.AcceptTerm, Kind = ButtonKind.Filled, Clicked = OnAccept };
        Say(_interview.GetDisplayText(), _interview.DeclineTerm is { } term ? [new PushButton { Term = term, Clicked = OnDecline }, accept] : [accept]);
        ShowProgress(_interview.Page, _interview.PageCount);
    }

    private void Follow(Interview.Outcome outcome)
    {
        if (outcome == Interview.Outcome.NextPage)
        {
            ShowPage();
            return;
        }

        Dismiss();
        if (outcome == Interview.Outcome.JobView)
            PanelManager.Instance.Get<JobViewPanel>()?.Show(new JobOffer(_interview.interviewingForClub!, _interview.interviewType == InterviewType.AnyClub));
        else if (outcome == Interview.Outcome.CoachingBadges)
            Screens.Show(ScreenID.CoachingBadges);
        else if (outcome == Interview.Outcome.CareerOptions)
            PanelManager.Open<CareerOptionsPanel>();
    }
}
