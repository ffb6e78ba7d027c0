using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;
using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;
using Term = Pitchwright.Simulation.ScriptLocalization;

namespace Pitchwright.Simulation;

/// <summary>The answers that decide who stays on the staff, and in which post.</summary>
internal static class StaffAnswers
{
    private const int StandardSigningOnFee = -1;

    private static StaffController? OurStaff => MyClub?._staffController;

    public static void RewardCourse(Answer answer)
    {
        if (answer.Speaker is not { } pupil)
            return;

        pupil.IncreaseStaffRatingAfterTraining();
        var wage = answer.Button == 2 ? (int)Utils.RoundToIncrement(pupil.Wage * 1.2f, 50) : pupil.Wage;
        if (answer.Button > 0)
            StaffRenewContractPopUp.AcceptContractOffer(pupil, wage, answer.Button, StandardSigningOnFee);
    }

    public static void SackColleague(Answer answer)
    {
        if (answer.Colleague is not { } colleague || MyClub is not { } club || colleague.GetClub() != club)
            return;

        var role = colleague.Position;
        club._staffController.Fire(colleague, true, false, false);
        if (role is not (StaffType.OverseasScout or StaffType.U23Manager))
            StaffTransferMarket.Instance.SetUpStaffApplicants(role);
    }

    /// <summary>One no stands for all whom he would still have named.</summary>
    public static void KeepColleague(Answer answer)
    {
        TickerTapeList.Instance.RemoveEntriesOfType(ManagerStaffNotWanted);
        TickerTapeList.Instance.RemoveEntriesOfType(ManagerStaffNotWanted2);
        if (answer.Colleague is { Position: StaffType.AssistantManager or StaffType.Coach } colleague && answer.Speaker?.Personality >= 4)
            answer.Reply(ManagerDemandsStaffTermination, Term.Refuse, Term.Accept, param1: colleague.StaffID);
        else
            answer.Reply(ManagerStaffTerminationRejected);
    }

    public static void RefuseDemand(Answer answer)
    {
        if (answer.Colleague is not { } colleague || colleague.GetClub() is not { } club)
            return;

        if (colleague.Rating < answer.Speaker?.Rating - 4)
        {
            answer.Reply(ManagerThreatensQuitStaffTermination, Term.Refuse, Term.AGREE, param1: colleague.StaffID);
            return;
        }

        MoraleManager.Instance.AdjustStaffMoraleByPercentage(club, StaffType.Manager, -30);
        answer.Reply(ManagerFuriousWithNoStaffTermination, param1: colleague.StaffID);
    }

    public static void CallBluff(Answer answer)
    {
        if (answer.Speaker is { } manager)
            TickerTapeList.Instance.RemoveEntriesFromStaff(manager);
        answer.Reply(ManagerResignsStaffTermination);
    }

    public static void LoseManagerInPublic(Answer answer)
    {
        if (LetGo(answer.Speaker))
            Newspaper.SetPendingNewspaper(Headline.ManagerResigns, answer.Speaker!.StaffID);
    }

    public static void LetManagerGo(Answer _) => LetGo(User.PlayingInManagerRole ? null : EventWords.Holder(StaffType.Manager));

    public static void LetSpeakerGo(Answer answer) => LetGo(answer.Speaker);

    /// <summary>An assistant who had handed in his notice goes when the post comes to nothing.</summary>
    public static void HearAssistantsNo(Answer answer) => LetGo(answer.Entry.param1 == 1 ? answer.Speaker : null);

    public static void WithdrawOffer(Answer answer) => LetGo(answer.Entry.param3 == 1 ? answer.Speaker : null);

    public static void OfferPost(Answer _) => OurStaff?.AskToMakeAssistantManagerPromotionPermanent(false);

    public static void RestoreAssistant(Answer _) => OurStaff?.RestoreManagerToAssistantManager();

    public static void PromoteAssistant(Answer answer)
    {
        if (answer.Button == 0)
        {
            OfferPost(answer);
        }
        else if (OurStaff is { } staff)
        {
            staff.PromoteAssistantManagerToManager();
            Newspaper.SetPendingNewspaper(Headline.InterimManager, staff.GetStaffMember(StaffType.Manager)!.StaffID);
            answer.Open(ScreenID.Staff);
        }
    }

    public static void AppointAssistant(Answer answer)
    {
        if (OurStaff is not { } staff)
            return;

        if (!User.PromotedAssistantManagerToManager)
            staff.PromoteAssistantManagerToManager();
        staff.MakeAssistantManagerPromotionPermanent();
        answer.Open(ScreenID.Staff);
    }

    public static void AnswerNotice(Answer answer)
    {
        if (OurStaff is not { } staff || answer.Speaker is not { } assistant)
            return;

        if (answer.Button == 0)
        {
            LetGo(assistant);
        }
        else if (answer.Button == 1 && !EventWords.HasOwn(MyClub, StaffType.Manager))
        {
            staff.AskToMakeAssistantManagerPromotionPermanent(true);
        }
        else
        {
            assistant.ExtendContract(1, StandardSigningOnFee);
            assistant.Wage = (int)Utils.RoundToSignificantFigure(assistant.Wage * 1.5f);
        }
    }

    /// <summary>Who resigns gets no severance.</summary>
    private static bool LetGo(Staff? leaver)
    {
        if (leaver is null || MyClub is not { } club || leaver.GetClub() != club)
            return false;

        club._staffController.Fire(leaver, false, false, false);
        return true;
    }
}
