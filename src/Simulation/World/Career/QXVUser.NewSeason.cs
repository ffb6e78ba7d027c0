/*
 * Clears what is counted or remembered for one season, so that messages and questions can come up
 * again. It works on the fields directly, without events or saving. Confidence, pending headlines,
 * the counts of days over budget and RelegatedLastSeason are left as they are. A new seasonal mark
 * has to be added here by hand, or it stays set into the next season.
 */
namespace Pitchwright.Simulation;

public sealed partial class QXVUser
{
    /// <summary>A new season may say and ask everything again.</summary>
    public void ForgetSeason()
    {
        BudgetChangedRequested = BudgetChangedPreviously = NumberWageBudgetRequests = FacilitiesMessageShown = PlayerStyleMessageShown = 0;
        SquadMoraleMessageShown = CoachDoesntSuitManagerMessageShown = PlayerLikesManagerMessageShown = PlayerLikesCoachMessageShown = 0;
        PlayerDoesntLikeCoachMessageShown = 0;
        PlayerDoesntLikeTrainingGroundMessageShown = PlayerLikesManagerStyleMessageShown = PlayerSquadNotGoodEnoughMessageShown = 0;
        PlayerSpecialistTrainingMessageShown = TrainingCampMessageShown = OverBudgetMessageShown = NeedToPlayMoreMessageShown = 0;
        // A question still waiting from the old season is dropped here along with the marks.
        ManagerFacilitiesMessageShown = ScoutReportMessageShown = LastManagerStaffCheck = PendingPreMatchQuestion = PreMatchGeneral2Asked = 0;
        PreMatchGeneral3Asked = PreMatchLowPlayerMorale1Asked = PreMatchLowPlayerMorale2Asked = PreMatchBoardConfInManager2Asked = 0;
        PreMatchBoardConfInManager1Asked = PreMatchFansConfInYouAsked = PreMatchBoardConfAsked = PreMatchFansConfInManager1Asked = 0;
        PreMatchFansConfInManager2Asked = UpgradeCoachingBadgeMsgShown = ManagerBemoansInjuriesHeadline = FansBooManagerHeadline = 0;
        LowCoinsMessageShown = FanbaseBoostRequestShown = UpgradeStadiumFacilitiesRequestShown = PreMatchManagerMoraleQuestioned = 0;
        FansUnhappyWithTicketAvailabilityShown = BoringFootballHeadline = PoorStyleNotPassingHeadline = PoorStyleNotLongBallDirectHeadline = 0;
        // Counts sit among the marks, since 0 is the start value for both.
        BillionaireInvestmentsThisSeason = SportsScientistMsgShown = ScoutReqHireMsgShown = U23NeedplayersMsgShown = U23Loanplayers = 0;
        ManagerUnhappyAtYouMsgShown = TeamMeddlingCostToDate = FansWantYouSackedHeadline = PlayerMoansAboutTrainingMsgShown = 0;
        SportsScientistTrainingAdviceMsgShown = PlayersAskforChangeMsgShown = PhysioRequestUpgradeMsgShown = SportsSrequestsUpgradeMsgShown = 0;
        GlobalInvestmentsThisSeason = MillionaireInvestmentsThisSeason = 0;
        // Flags need a chain of their own, as 0 doesn't convert to bool.
        RelegationFearsAdmitted = ManagerPerfomancePraised = ManagerImprovementDemanded = ManagerQuitThreatInterferenceIssued = false;
        // -1 because 0 could be read as a club ID; ClubRecord likewise uses -1 for no club.
        U23OpponentClubID = -1;
        FinancialHealthFound = 0;
        // Sets the elements to their default and keeps the array and its length, which Layout
        // relies on when it takes the same array for a save.
        Array.Clear(upgradesThisSeason);
    }
}
