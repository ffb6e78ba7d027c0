namespace Pitchwright.Simulation;

/// <summary>Contracts that end, and managers whose boards lose patience.</summary>
public sealed partial class StaffController
{
    /// <summary>The part of the wage budget that a manager as good as his club is worth.</summary>
    internal const float UsualShare = 0.06f;

    private const float GenerousShare = 0.065f;
    private const int EndsSoonInMonths = 11;
    private const int DaysFromWishToEnd = 60;

    /// <summary>The settlement of 30 June.</summary>
    public void RenegotiateContracts()
    {
        if (_parentClub.IsUsersClub)
        {
            SettleMyClubsContracts();
            return;
        }

        foreach (var member in GetEmployees())
        {
            if (member.GetContractExpiryYear() > Today.Year)
                ReviewWage(member);
            else
                RenewOrRelease(member);
        }
    }

    /// <summary>The day's warnings about the user's staff.</summary>
    public void CheckForAndWarnAboutEndingContracts()
    {
        var manager = GetStaffMember(StaffType.Manager)!;
        SeasonMarks.Instance.StaffContracts.Check(GetEmployees(), member => member.StaffID, GetMark, (member, mark) => Warn(member, mark, manager));
    }

    /// <summary>
    /// Whom a new director can no longer ask, or wouldn't be told of in time, has come to terms with the board before him: for one more year.
    /// </summary>
    public void RenewWhomNobodyCouldAsk()
    {
        foreach (var member in GetEmployees().Where(member => GetMark(member, member.GetRemainingContractDays()) >= ContractMark.Wish))
            member.SetContract(member.ContractStartDate(), member.GetContractExpiry().AddYears(1));
    }

    /// <summary>The board of a club that does badly may sack the manager who began the season, and his helpers with him.</summary>
    public void StaffReview(int reviewIndex)
    {
        if (_parentClub.IsDummy() || _parentClub.IsUsersClub || PlaceOf(StaffType.Manager) is not { IsCaretaker: false } manager)
            return;

        var league = _parentClub._leagueInfo;
        var pointsAGame = league.played == 0 ? 1 : (float)league.points / league.played;
        if ((pointsAGame >= 0.7f && _parentClub.GetRankDifference() < 8) || manager.GetTimeInJob() <= DateManager.Instance.dayIndex)
            return;
        if (Dice.Range(0, 100) >= reviewIndex * (_parentClub.BoardStyle + 1) * 5)
            return;

        Fire(manager, true, manager.RetirementRoll(), false);
        foreach (var role in (ReadOnlySpan<StaffType>)[StaffType.AssistantManager, StaffType.Coach])
        {
            if (PlaceOf(role) is { } helper && Dice.Range(0, 100) < 50)
                Fire(helper, true, helper.RetirementRoll(), false);
        }
    }

    /// <summary>Whose contracts have less than a year to run, and when they end. The user as manager goes by his own.</summary>
    public List<(Staff Member, DateTime End)> GetEndingContracts()
    {
        var members = UserHoldsTheChair ? GetEmployees().Prepend(_allStaff[0]!) : GetEmployees();
        return [.. members.Where(EndsSoon).Select(member => (member, GetContractEnd(member)))];
    }

    public static bool EndsSoon(Staff member) => (GetContractEnd(member) - Today).Days / 30 <= EndsSoonInMonths;

    public static DateTime GetContractEnd(Staff member) =>
        member.IsUser ? new DateTime(Math.Clamp(User.contractExpiry, 1, 9999), 6, 30) : member.GetContractExpiry();

    /// <summary>What the season's budget allows for a role, for somebody who is that much better than the club.</summary>
    internal int GetBudgetWage(StaffType role, int aboveClub, float share) =>
        (int)((0.0025f * aboveClub + share) * Finances.WageBudget / 52 * Staff.GetWageModifier(role));

    private static ContractMark GetMark(Staff member, int daysLeft) => ContractWatch.GetMark(daysLeft - member.GetDaysToContractDeadline());

    private static bool Warn(Staff member, ContractMark mark, Staff manager)
    {
        var hearsManager = !User.PlayingInManagerRole && member.Position != StaffType.Manager;
        switch (mark)
        {
            case ContractMark.TooLate when !SeasonMarks.Instance.WasLately(Mail.MailType.PlayeDoesntWantDeal, DaysFromWishToEnd, member.StaffID):
                Write(Mail.MailType.PlayerUnhappyNoDeal, Utils.GetAgentName(member), MailAction.Information);
                MoraleManager.Instance.UpdateStaffMoraleAfterRefusedTransferOrContract(member);
                return true;
            case ContractMark.LastCall when member == manager && member.IsStaffMemberAtractedToNewContract():
                TickerTapeList.Instance.NewMessage(member, TickerTapeEntry.TickerTapePanelType.ManagerContractUp,
                    ScriptLocalization.NotNow, ScriptLocalization.ViewProfile, delay: 0);
                return true;
            case ContractMark.Wish:
                var wish = member.IsStaffMemberAtractedToNewContract() ? Mail.MailType.PlayerWantsDeal : Mail.MailType.PlayeDoesntWantDeal;
                Write(wish, Utils.GetAgentName(member), MailAction.Attention);
                SeasonMarks.Instance.Note(wish, member.StaffID);
                return true;
            case ContractMark.Advice when hearsManager && !member.GetWontRenewContract() && member.Rating > manager.Rating:
                Write(Mail.MailType.ManagerNewStaffDealRequest, manager.Name, MailAction.Information);
                return true;
            case ContractMark.Doubt when hearsManager && 0.94f * manager.Rating > member.Rating:
                Write(Mail.MailType.ManagerNoNewStaffDealRequest_EmailB, manager.Name, MailAction.Information);
                return true;
            default:
                return false;
        }

        void Write(Mail.MailType type, string sender, int action) =>
            MailManager.Instance.AddMail(type, sender, expiry: 14, action: action, staff: member);
    }

    private int GetBudgetWage(Staff member, float share) => GetBudgetWage(member.Position, member.Rating - _parentClub.GetClubRating(), share);

    private void ReviewWage(Staff member)
    {
        var minimum = member.GetMinimumWage();
        if (_parentClub.LastTier > _parentClub.GetTier())
        {
            var wage = GetBudgetWage(member, GenerousShare);
            if (0.9f * member.Wage < wage && minimum < wage)
                member.Wage = wage;
            else
                Release(member);
        }
        else if (minimum > member.Wage && GetBudgetWage(member, UsualShare) is var raised && minimum < raised)
        {
            member.Wage = raised;
        }
    }

    private void RenewOrRelease(Staff member)
    {
        if (member.RetirementRoll())
        {
            Fire(member, false, true, false);
            return;
        }

        var wage = GetBudgetWage(member, GenerousShare);
        if (member.Rating < _parentClub.GetClubRating() - 3 || member.Wage >= wage || member.GetMinimumWage() >= wage)
        {
            Release(member);
            return;
        }

        member.Wage = wage;
        member.ExtendContract(2, -1);
    }

    private void Release(Staff member) => Fire(member, false, member.RetirementRoll(), false);

    private void SettleMyClubsContracts()
    {
        var leavers = new List<string>();
        foreach (var member in GetEmployees())
        {
            if (member.GetContractExpiryYear() <= Today.Year)
            {
                leavers.Add(member.Name);
                Fire(member, false, false, false);
            }
            else if (SquadController.GetWageFactorForNewTier(_parentClub, member) is { } factor)
            {
                member.Wage = (int)Utils.RoundToSignificantFigure(member.Wage * factor);
            }
        }

        SquadController.SendNames(Mail.MailType.ContractExpired, leavers);
    }
}
