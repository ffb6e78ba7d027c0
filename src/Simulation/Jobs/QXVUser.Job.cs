namespace Pitchwright.Simulation;

/// <summary>What of the profile belongs to one job alone.</summary>
public sealed partial class QXVUser
{
    /// <summary>Every job that he has had, the present one first.</summary>
    public List<ClubRecord> GetJobHistory() => [.. _playerClubRecords.Append(_currentClubRecords).Where(job => job._clubID >= 0).Reverse()];

    /// <summary>Whatever the last club thought of him, asked of him or had yet to tell him is over.</summary>
    internal void ForgetJob()
    {
        PendingNewsPaperHeadline = PendingPhoneCall = PendingPreMatchQuestion = 0;
        ForceManagerToMatchYourPlayStyle = ForceCoachToMatchYourPlayStyle = GamesTicketWhereDamandExceededAvailability = NumberWageBudgetRequests = 0;
        ManagerPerfomancePraised = ManagerImprovementDemanded = RelegatedLastSeason = RelegationFearsAdmitted = false;
        BoardTakenOver = PromotedAssistantManagerToManager = false;
        ConfidenceInManagerQuestioned = 0;
        ManagerHiredMidSeason = ManagerRequestedSupport = false;
        U23OpponentClubID = -1;
        (SeatsPaidFor, BoardOffersPaidFor) = (null, 0);
        Array.Clear(upgradesThisSeason);
        ResetConfidenceForNewJob();
    }
}
