using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>The assistant who acts as manager, and is confirmed or sent back.</summary>
public sealed partial class StaffController
{
    private const int PermanentTerm = 2;
    private const float ActingShare = 0.95f;

    public bool HasActingManager => _parentClub.IsUsersClub && User.PromotedAssistantManagerToManager && !GetEmployee(StaffType.Manager)!.IsCaretaker;

    /// <summary>Whether there is a chair to fill and an assistant to fill it.</summary>
    public bool CanPromoteAssistant => GetStaffMember(StaffType.Manager)!.IsCaretaker && !IsVacant(StaffType.AssistantManager);

    public void PromoteAssistantManagerToManager()
    {
        if (PlaceOf(StaffType.AssistantManager) is not { IsCaretaker: false } assistant)
            return;

        User.PromotedAssistantManagerToManager = true;
        User.AssistantManagerRestoreRating = assistant.Rating;
        ChangeRole(assistant, StaffType.Manager, (int)(ActingShare * assistant.Rating), wageMultiplierWhenPromotingToManager * assistant.Wage);
    }

    public void RestoreManagerToAssistantManager()
    {
        if (!HasActingManager)
            return;

        var manager = GetEmployee(StaffType.Manager)!;
        var standIn = PlaceOf(StaffType.AssistantManager)?.Name ?? "";
        User.PromotedAssistantManagerToManager = false;
        ChangeRole(manager, StaffType.AssistantManager, GetRatingAsAssistant(manager), manager.Wage / wageMultiplierWhenPromotingToManager);
        MailManager.Instance.AddMail(Mail.MailType.AssistantManagerReturns, ScriptLocalization.The_Board, expiry: 7, delay: 1,
            action: MailAction.Attention, staff: manager, fixedString: standIn);
    }

    /// <summary>What he would earn as manager for good.</summary>
    public int CalcManagerWageWhenPromotingAsssistant()
    {
        var candidate = Candidate;
        var assistantsWage = candidate.Position == StaffType.Manager ? candidate.Wage / wageMultiplierWhenPromotingToManager : candidate.Wage;
        return (int)Utils.RoundToSignificantFigure(((candidate.Rating - _parentClub.GetClubRating()) / 20f + 2) * assistantsWage);
    }

    public void AskToMakeAssistantManagerPromotionPermanent(bool assistantOfferedResignation)
    {
        var candidate = Candidate;
        var resigned = assistantOfferedResignation ? 1 : 0;
        if (candidate.Rating < _parentClub.GetClubRating() - 2)
        {
            Tell(candidate, TickerTapePanelType.AssistantManPromoteNo, delay: -1, param1: resigned);
            return;
        }

        TickerTapeList.Instance.NewMessage(candidate, TickerTapePanelType.AssistantManPromoteOfferYes, ScriptLocalization.BtnNo, ScriptLocalization.BtnYes,
            delay: -1, param1: PermanentTerm, param2: CalcManagerWageWhenPromotingAsssistant(), param3: resigned);
    }

    public void MakeAssistantManagerPromotionPermanent()
    {
        Candidate.Wage = CalcManagerWageWhenPromotingAsssistant();
        User.PromotedAssistantManagerToManager = false;
    }

    /// <summary>The assistant, in whichever chair he sits.</summary>
    private Staff Candidate => GetEmployee(User.PromotedAssistantManagerToManager ? StaffType.Manager : StaffType.AssistantManager)!;

    /// <summary>His old rating, and what he has learnt since.</summary>
    private static int GetRatingAsAssistant(Staff actingManager)
    {
        var old = User.AssistantManagerRestoreRating;
        var learnt = actingManager.Rating - (int)(ActingShare * old);
        return Math.Max(old, Math.Min(old + learnt, Staff.HighestTrainedRating));
    }

    /// <summary>Moves a member to another role, whose holder is paid off; a caretaker minds the one that he leaves.</summary>
    private void ChangeRole(Staff member, StaffType role, int rating, int wage)
    {
        if (PlaceOf(role) is { } displaced)
        {
            Finances.PaySeverance(displaced.GetDefaultSeverence());
            displaced.SetClub(null);
            if (_parentClub.IsUsersClub)
                TickerTapeList.Instance.RemoveEntriesFromStaff(displaced);
        }

        var oldRole = member.Position;
        PlaceOf(role) = member;
        (member.Position, member.Rating, member.Wage) = (role, rating, wage);
        PlaceOf(oldRole) = CreateCaretaker(oldRole);
        _parentClub.UpdateStaffRating();
    }
}
