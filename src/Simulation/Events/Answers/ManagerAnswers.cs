using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using PanelType = Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using Term = Pitchwright.Simulation.ScriptLocalization;

namespace Pitchwright.Simulation;

/// <summary>The answers about the way the team plays, its results, and what the manager asks for himself.</summary>
internal static class ManagerAnswers
{
    private const int Controlling = 5;

    /// <summary>By the button: the share of the wages that hitting the target pays, and what that does to everybody's mood.</summary>
    private static readonly (float Share, float Mood)[] s_bonuses = [(0, -0.15f), (0.05f, 0.02f), (0.1f, 0.06f)];

    public static void ChooseStyle(Answer answer)
    {
        var style = (PlayStyle)(answer.Button + 1);
        (User.PreferredPlaystyle, User.ForceManagerToMatchYourPlayStyle, User.ForceCoachToMatchYourPlayStyle) = (style, 0, 0);
        if (MyClub is not { } club)
            return;

        if (club.IsCustomClub())
            club.PlayingStyle = style;
        else
            Answer.Queue(club, style == club.PlayingStyle ? BoardPhilosopyResponse1 : BoardPhilosopyResponse2);
        if (!User.PlayingInManagerRole && club.GetStaffMember(StaffType.Manager) is { StaffID: not -1 } manager && manager.PreferredPlaystyle != style)
            DisputeStyle(manager, inDays: 3);
    }

    public static void InsistOnStyle(Answer answer)
    {
        User.ForceManagerToMatchYourPlayStyle = 1;
        answer.Reply(ManagerAdoptPlaystyleYes);
    }

    public static void InsistWithCoach(Answer answer)
    {
        User.ForceCoachToMatchYourPlayStyle = 1;
        if (answer.Speaker is { } coach)
            MoraleManager.Instance.AdjustMoraleAfterForcingPlayStyle(coach);
        answer.Reply(CoachAdoptPlaystyleYes);
    }

    public static void ChooseTopic(Answer answer)
    {
        if (answer.Button == 0)
            SuggestTactics(answer);
        else if (answer.Button == 1)
            CompareStyles(answer);
        else
            answer.Reply(answer.Button == 2 ? TalkToManagerPerformance : TalkToManagerDiscipline);
    }

    public static void JudgeResults(Answer answer) => Judge(answer, praises: answer.Button == 0);

    public static void JudgeMonth(Answer answer)
    {
        if (answer.Button == 0)
            Judge(answer, praises: answer.Entry.param1 != 0);
        else if (answer.Button == 2)
            SuggestTactics(answer);
        else
            answer.Reply(answer.Button == 1 ? TalkToManagerDiscipline : ManagerNothing);
    }

    public static void ChooseFocus(Answer answer) => User.TrainingFocus = answer.Button;

    public static void SetBonus(Answer answer)
    {
        (User.hittingTargetBonus, var mood) = s_bonuses[answer.Button];
        var manager = User.PlayingInManagerRole ? null : EventWords.Holder(StaffType.Manager);
        if (answer.Button == 0)
            Answer.Queue(manager, ManagerNotHappyNoBonus);
        else
            Answer.Queue(manager, ManagerThanksSupport);
        MoraleManager.Instance.UpdateMoraleAfterBonusRequest(mood);
    }

    public static void RaiseWage(Answer answer) => answer.Speaker?.Wage = answer.Entry.param1;

    public static void RefuseRaise(Answer answer)
    {
        if (answer.Speaker is not { } manager || manager.GetClub() is null)
            return;

        if (Dice.Range(0, 100) >= 50)
        {
            MoraleManager.Instance.AdjustSTaffMorale(manager, -50);
            return;
        }

        StaffAnswers.LetSpeakerGo(answer);
        MoraleManager.Instance.UpdateBoardConfidenceInYou(-40);
        MoraleManager.Instance.UpdateFansConfidenceInYou(-40);
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ManagerResigns, manager.StaffID);
    }

    public static void Back(Answer _) => MoraleManager.Instance.UpdateBoardConfidenceInManager(5);

    public static void HearThreat(Answer _) => User.ManagerQuitThreatInterferenceIssued = true;

    public static void RestPlayers(Answer _) => User.restPlayersForNextMatch = true;

    private static void SuggestTactics(Answer answer) => answer.Referral = answer.Speaker is { } manager ? new Referral.Tactics(manager) : null;

    private static void CompareStyles(Answer answer)
    {
        if (answer.Speaker is not { StaffID: not -1 } manager)
            return;

        if (manager.PreferredPlaystyle == User.PreferredPlaystyle)
            answer.Reply(TalkToManagerMatchPlaystyle);
        else
            DisputeStyle(manager, TickerTapeEntry.AtOnce);
    }

    /// <summary>If it was to come up anyway, it needn't come up twice.</summary>
    private static void DisputeStyle(Staff manager, int inDays)
    {
        TickerTapeList.Instance.RemoveEntriesOfType(ManagerWontAdoptPlaystyle);
        TickerTapeList.Instance.RemoveEntriesOfType(ManagerAdoptPlaystyle);
        if (manager.Personality == Controlling)
            Answer.Queue(manager, ManagerWontAdoptPlaystyle, inDays: inDays);
        else
            Answer.Queue(manager, ManagerAdoptPlaystyle, Term.BtnNo, Term.BtnYes, inDays);
    }

    private static void Judge(Answer answer, bool praises)
    {
        if (MyClub is not { } club)
            return;

        var isOnTarget = club._leagueRank <= club.GetExpectedFinishLowerBound() && !club.IsNearTheDrop;
        if (praises)
            React(answer, club, isOnTarget ? (TalkToManagerPraisePerformanceAbove, 5) : (TalkToManagerPraisePerformanceBelow, 10),
                ref User.ManagerPerfomancePraised);
        else
            React(answer, club, isOnTarget ? (TalkToManagerPraiseDemandImprovementsAbove, -5) : ExcuseOrAdmit(club), ref User.ManagerImprovementDemanded);
    }

    /// <summary>He takes the blame if somebody above the club pays less than it does.</summary>
    private static (PanelType, int) ExcuseOrAdmit(Club club)
    {
        var byWages = (club._currentLeague?.GetLeagueTable() ?? [])
            .OrderByDescending(rival => rival._financeController.WageBudget).ThenByDescending(rival => rival.GetClubRating()).ToList();
        return club._leagueRank > byWages.IndexOf(club) + 1
            ? (TalkToManagerPraiseDemandImprovementsBelowWageHigher, 10)
            : (TalkToManagerPraiseDemandImprovementsBelowWageLower, -10);
    }

    /// <summary>The same words move him only once.</summary>
    private static void React(Answer answer, Club club, (PanelType Reply, int Mood) reaction, ref bool hasHeardIt)
    {
        answer.Reply(reaction.Reply);
        if (!hasHeardIt)
            MoraleManager.Instance.AdjustStaffMoraleByPercentage(club, StaffType.Manager, reaction.Mood);
        hasHeardIt = true;
    }
}
