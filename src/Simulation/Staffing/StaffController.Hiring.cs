using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>Staff who come.</summary>
public sealed partial class StaffController
{
    internal const int ControllingPersonality = 5;
    private const int WeeksBetweenStaffChecks = 6;

    /// <summary>More than a year: whoever was told no in one June doesn't ask for the same man's head in the next.</summary>
    private const int DaysBetweenComplaints = 400;

    /// <summary>Engages somebody, from another club or from none. Whoever held the role leaves without a word.</summary>
    public void Hire(Staff hiree, int wage, int fee, int term, int withAlternateSigningOnFee)
    {
        var role = hiree.Position;
        var formerClub = hiree.GetClub();
        if (formerClub is not null)
        {
            Finances.PayTransferFee(formerClub, fee, false);
            formerClub._staffController.Vacate(hiree, severance: false, retiring: false, firedByBoard: false);
        }

        var predecessor = PlaceOf(role);
        if (predecessor is not null && _parentClub.IsUsersClub)
            TickerTapeList.Instance.RemoveEntriesFromStaff(predecessor);
        predecessor?.SetClub(null);
        PlaceOf(role) = hiree;
        hiree.SetClub(_parentClub);
        hiree.Wage = wage;
        hiree.SetContract(Today, new DateTime(Today.Year + term, 7, 1));
        Finances.PayForContract(wage, term, withAlternateSigningOnFee, formerClub is not null);
        CloseSearch(role);
        if (_parentClub.IsUsersClub)
            WelcomeToMyClub(hiree, predecessor);
        StaffTransferMarket.Instance.AddToGlobalTransferHistory(hiree, Today, formerClub, _parentClub, term);
        _parentClub.UpdateStaffRating();
    }

    /// <summary>No club begins a season without a manager, as long as one is free.</summary>
    public void ForceHireManagerIfPositionVacant()
    {
        if (!IsVacant(StaffType.Manager))
            return;
        if (StaffTransferMarket.Instance.FindNextBestStaffMemberForClub(_parentClub, StaffType.Manager, null, false)
            is not { ClubID: ClubIds.FreeAgents } manager)
            return;

        manager.GetNewMinimumAndAgentDemands(_parentClub, out _, out var wage);
        Hire(manager, wage, 0, StaffRenewContractPopUp.GetRandomAgentTerm(manager), -1);
    }

    /// <summary>A new manager names those of the old staff whom he finds too weak, if somebody better would come.</summary>
    public void CheckManagerWantsStaff(Staff newManager, bool forNewManager)
    {
        var week = DateManager.Instance.GetWeek();
        if (User.LastManagerStaffCheck >= 1 && week - User.LastManagerStaffCheck < WeeksBetweenStaffChecks)
            return;

        var complaint = TickerTapePanelType.ManagerStaffNotWanted;
        foreach (var member in GetEmployees())
        {
            if (member.Position == StaffType.Manager || member.Rating >= newManager.Rating - 4 || member.Rating > 80 || member.GetTimeInJob() < 180)
                continue;
            if (StaffTransferMarket.Instance.FindNextBestStaffMemberForClub(_parentClub, member.Position, null, forceHireForMyClub: false) is not { } other
                || other.Rating <= member.Rating)
                continue;
            if (!SeasonMarks.Instance.TakeTurn(TickerTapePanelType.ManagerStaffNotWanted, DaysBetweenComplaints, member) && !forNewManager)
                continue;
            TickerTapeList.Instance.NewMessage(newManager, complaint, ScriptLocalization.Reject, ScriptLocalization.AGREE, delay: 3, param1: member.StaffID);
            complaint = TickerTapePanelType.ManagerStaffNotWanted2;
        }

        User.LastManagerStaffCheck = week + 1;
    }

    private void WelcomeToMyClub(Staff hiree, Staff? predecessor)
    {
        var role = hiree.Position;
        if (role == StaffType.Manager)
            WelcomeManager(hiree, predecessor);
        else
            WelcomeMember(hiree, predecessor);

        var appliesInPerson = role is StaffType.Manager or StaffType.AssistantManager or StaffType.Coach or StaffType.AcademyManager;
        MailManager.Instance.ClearMailForRole(appliesInPerson ? Mail.MailType.StaffJobApply : Mail.MailType.StaffJobApply2, role);
        MailManager.Instance.ClearMailForRole(Mail.MailType.ManagerStaffRecommend, role);
        MailManager.Instance.ClearMailForRole(Mail.MailType.MultipleStaffJobApply, role);
        _parentClub.CheckBudgets(false);
    }

    private void WelcomeMember(Staff hiree, Staff? predecessor)
    {
        switch (hiree.Position)
        {
            case StaffType.Coach:
                User.ForceCoachToMatchYourPlayStyle = 0;
                break;
            case StaffType.CommercialManager:
                Finances.RecalculateRemainingAdvertisingOffers(true);
                break;
            case StaffType.U23Manager:
                AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.HireU23Manager);
                Tell(hiree, TickerTapePanelType.U23ManagerHired);
                break;
            case StaffType.OverseasScout:
                AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.HireOverseasScout);
                break;
        }

        MoraleManager.Instance.UpdateMoraleAfterHiringStaff(hiree, predecessor);
        var manager = GetStaffMember(StaffType.Manager)!;
        if (manager.IsCaretaker || User.PlayingInManagerRole || hiree.Wage <= manager.Wage
            || TickerTapeList.Instance.IsTickerTapePending(TickerTapePanelType.ManagerWantsImprovedDeal))
            return;
        TickerTapeList.Instance.NewMessage(manager, TickerTapePanelType.ManagerWantsImprovedDeal, ScriptLocalization.Decline, ScriptLocalization.AGREE,
            delay: 1, param1: Staff.RoundWage(1.2f * hiree.Wage));
    }

    private void WelcomeManager(Staff manager, Staff? predecessor)
    {
        User.ManagerQuitThreatInterferenceIssued = User.PromotedAssistantManagerToManager = false;
        User.TeamMeddlingCostToDate = User.ForceManagerToMatchYourPlayStyle = User.ConfidenceInManagerQuestioned = 0;

        // Somebody who is hired to wait for the team makes no news, and has no say yet.
        if (UserHoldsTheChair)
            return;

        _parentClub._squadController.UpdateSquadStatuses();
        var aboveClub = manager.Rating - _parentClub.GetClubRating();
        if (aboveClub != 2)
            Newspaper.SetPendingNewspaper(aboveClub > 2
                ? Newspaper.NewsPaperHeadline.NewManagerAppointment1 : Newspaper.NewsPaperHeadline.NewManagerAppointment3);
        MoraleManager.Instance.UpdateMoraleAfterHiringManager(predecessor);
        User.ClearCurrentManagerRecords();
        Tell(manager, TickerTapePanelType.ManagerThanks);
        TalkAboutStyle(manager);

        CheckManagerWantsStaff(manager, true);
        if (aboveClub > 4 && _parentClub._squadController.GetFirstStringPlayers() is { Count: > 0 } firstString)
            Tell(Dice.Pick(firstString), TickerTapePanelType.ImpressedWithManager, delay: 7, param1: manager.StaffID);
    }

    private static void TalkAboutStyle(Staff manager)
    {
        if (manager.IsCaretaker || manager.PreferredPlaystyle == User.PreferredPlaystyle || User.GetTimeInCurrentJob() < 2)
            return;

        if (manager.Personality == ControllingPersonality)
            Tell(manager, TickerTapePanelType.ManagerWontAdoptPlaystyle);
        else
            TickerTapeList.Instance.NewMessage(manager, TickerTapePanelType.ManagerAdoptPlaystyle, ScriptLocalization.BtnNo, ScriptLocalization.BtnYes,
                delay: 1);
    }

    /// <summary>Something that the user can only take note of.</summary>
    private static void Tell(Speaker speaker, TickerTapePanelType what, int delay = 1, int param1 = -1) =>
        TickerTapeList.Instance.NewMessage(speaker, what, null, ScriptLocalization.ButtonOkay, delay, param1);
}
