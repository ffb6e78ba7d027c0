/*
 * Keeps the marks, counters and pending items behind messages, headlines, questions and requests
 * as plain fields without logic. ForgetSeason clears those that belong to one season, and Layout
 * in the save code carries them to and from a save. A new field therefore needs a decision in both
 * places: whether it ends with the season, and at which save version it joins the format.
 */
namespace Pitchwright.Simulation;

/// <summary>
/// What the world remembers to have said to the user, and what still waits to be said.
/// A mark holds the week in which a message was last raised, 0 when it wasn't yet this season.
/// </summary>
public sealed partial class QXVUser
{
    /// <summary>
    /// ForgetSeason leaves this mark and the next two standing, so they can hold a value from an
    /// earlier season; LastManagerStaffCheck is cleared.
    /// </summary>
    public int LastSquadMoraleMessage;
    public int LastManagerMoraleMessage;
    public int LastBoardActionOnManager;
    public int LastManagerStaffCheck;
    public int FacilitiesMessageShown;
    public int PlayerStyleMessageShown;
    public int SquadMoraleMessageShown;
    public int CoachDoesntSuitManagerMessageShown;
    public int PlayerLikesManagerMessageShown;
    public int PlayerDoesntLikeCoachMessageShown;
    public int PlayerLikesCoachMessageShown;
    public int PlayerDoesntLikeTrainingGroundMessageShown;
    public int PlayerLikesManagerStyleMessageShown;
    public int PlayerSquadNotGoodEnoughMessageShown;
    public int PlayerSpecialistTrainingMessageShown;
    public int OverBudgetMessageShown;
    public int TrainingCampMessageShown;
    public int NeedToPlayMoreMessageShown;
    public int ManagerFacilitiesMessageShown;
    public int ScoutReportMessageShown;
    public int UpgradeCoachingBadgeMsgShown;
    public int ManagerBemoansInjuriesHeadline;
    public int FansBooManagerHeadline;
    public int LowCoinsMessageShown;
    public int FanbaseBoostRequestShown;
    public int UpgradeStadiumFacilitiesRequestShown;
    public int FansUnhappyWithTicketAvailabilityShown;
    public int BoringFootballHeadline;
    public int PoorStyleNotPassingHeadline;
    public int PoorStyleNotLongBallDirectHeadline;
    public int SportsScientistMsgShown;
    public int ScoutReqHireMsgShown;
    public int U23NeedplayersMsgShown;
    public int U23Loanplayers;
    public int ManagerUnhappyAtYouMsgShown;
    public int FansWantYouSackedHeadline;
    public int PlayerMoansAboutTrainingMsgShown;
    public int SportsScientistTrainingAdviceMsgShown;
    public int PlayersAskforChangeMsgShown;
    public int PhysioRequestUpgradeMsgShown;
    public int SportsSrequestsUpgradeMsgShown;

    /// <summary>
    /// The PreMatch marks are cleared together by ForgetSeason, which opens the questions again.
    /// </summary>
    public int PreMatchGeneral2Asked;
    public int PreMatchGeneral3Asked;
    public int PreMatchLowPlayerMorale1Asked;
    public int PreMatchLowPlayerMorale2Asked;
    public int PreMatchBoardConfInManager2Asked;
    public int PreMatchBoardConfInManager1Asked;
    public int PreMatchFansConfInYouAsked;
    public int PreMatchBoardConfAsked;
    public int PreMatchFansConfInManager1Asked;
    public int PreMatchFansConfInManager2Asked;
    public int PreMatchManagerMoraleQuestioned;

    /// <summary>
    /// The headline, its parameters and the day index belong together. They outlast a change of
    /// season, as does PendingPhoneCall.
    /// </summary>
    public int PendingNewsPaperHeadline;
    public int PendingNewsIntPaperParam1;
    public int PendingNewsIntPaperParam2;
    public string PendingNewsStringPaperParam1 = "";
    public int PendingNewsDayIdx;
    public int PendingPhoneCall;
    /// <summary>
    /// ForgetSeason sets the question to 0 but leaves its parameter, so the parameter has to be
    /// read together with the question.
    /// </summary>
    public int PendingPreMatchQuestion;
    public int PendingPreMatchParam;
    /// <summary>
    /// ForgetSeason puts this to -1 and not to 0, since it holds a club ID and not a week.
    /// </summary>
    public int U23OpponentClubID;
    /// <summary>
    /// Stored from save version 5 on; an older save leaves it as it was.
    /// </summary>
    public bool FirstTeamPlayersApprovedForNextU23Match;

    public int ConfidenceInManagerQuestioned;
    public bool ManagerHiredMidSeason;
    public bool ManagerRequestedSupport;
    /// <summary>
    /// This and the next two start again at 0 with a season, whereas the two counts of days over
    /// budget run on.
    /// </summary>
    public int BudgetChangedRequested;
    public int BudgetChangedPreviously;
    public int NumberWageBudgetRequests;
    public int DaysOverBudget;
    public int DaysOverTransferBudget;
    public int ForceManagerToMatchYourPlayStyle;
    public int ForceCoachToMatchYourPlayStyle;
    public bool HitTargets;
    public bool FinanceSuitableForJobOffers;
    public bool DailyBonusStarted;
    public int ConsecutiveDaysPlayed;
    public bool RelegationFearsAdmitted;
    public int GamesTicketWhereDamandExceededAvailability;
    public bool ManagerPerfomancePraised;
    public bool ManagerImprovementDemanded;
    /// <summary>
    /// Of the three investment counts this one is in saves of any version; the other two joined
    /// with version 4. ForgetSeason clears the three alike.
    /// </summary>
    public int BillionaireInvestmentsThisSeason;
    public int GlobalInvestmentsThisSeason;
    public int MillionaireInvestmentsThisSeason;
    /// <summary>
    /// Looks back at the season before, so ForgetSeason doesn't touch it.
    /// </summary>
    public bool RelegatedLastSeason;
    public bool ManagerQuitThreatInterferenceIssued;
    public int TeamMeddlingCostToDate;
    public int SquadRatingAtStartOfTransferWindow;
    public bool BoardTakenOver;
    public bool PromotedAssistantManagerToManager;
    public int AssistantManagerRestoreRating;
}
