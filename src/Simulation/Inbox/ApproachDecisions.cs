using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation;

/// <summary>
/// The answers to a club that wants one of the user's staff. The values are the fee, the wage there, and the wage and years for which he would stay.
/// </summary>
internal static class ApproachDecisions
{
    /// <summary>He goes if they pay enough.</summary>
    public static void Grant(Mail approach)
    {
        var member = approach.GetStaff()!;
        if (Math.Max(member.Wage * 0.7f * ((member.Morale + 30) / 100), member.GetMinimumWage()) > approach._value2)
        {
            FollowUp(approach, MailType.StaffApproachFailed, member.Name, expiry: 14, MailAction.Attention);
            return;
        }

        FollowUp(approach, MailType.StaffApproachSuccess, ScriptLocalization.The_Board, expiry: 14, MailAction.Attention);
        Move(approach);
    }

    /// <summary>If their club is clearly the better place, he comes and asks himself.</summary>
    public static void RefuseClub(Mail approach)
    {
        var member = approach.GetStaff()!;
        if (member.GetAtrractivenessWithMorale() + 6 < approach.GetClub()!.GetClubRating())
            FollowUp(approach, MailType.StaffApproachStaffRequest, member.Name, expiry: 14, MailAction.Due);
    }

    public static void RefuseHim(Mail request)
    {
        var member = request.GetStaff()!;
        if (member.Morale < 30)
        {
            Resign(request);
            return;
        }

        var wage = (int)Utils.RoundToSignificantFigure((Dice.Range(2, 7) / 10f + 1) * member.Wage);
        MailManager.Instance.AddMail(MailType.StaffWantsBetterDeal, member.Name, expiry: 7, delay: 1, MailAction.Due, staff: member, club: request.GetClub(),
            value1: request._value1, value2: request._value2, value3: wage, value4: 1);
    }

    public static void AgreeRise(Mail demand)
    {
        var member = demand.GetStaff()!;
        member.Wage = demand._value3;
        member.ExtendContract(demand._value4, SaleDecisions.UsualSigningOnFee);
        MoraleManager.Instance.AdjustSTaffMorale(member, 30);
    }

    public static void RefuseRise(Mail demand)
    {
        var member = demand.GetStaff()!;
        var isWorthGoing = demand.GetClub()!.GetClubRating() >= MyClub!.GetClubRating() - 5;
        if (member.Morale < 50 && isWorthGoing)
        {
            Resign(demand);
        }
        else if (member.Morale > 50 || !isWorthGoing)
        {
            FollowUp(demand, MailType.StaffApproachStaffWillLeave, member.Name, expiry: 14, MailAction.Information);
            MoraleManager.Instance.UpdateStaffMoraleAfterRefusedTransferOrContract(member);
            member.SetWontRenewContract();
        }
    }

    private static void Resign(Mail approach)
    {
        MailManager.Instance.AddMail(MailType.StaffApproachStaffResigns, ScriptLocalization.The_Board, expiry: 7, delay: 1, MailAction.Attention,
            staff: approach.GetStaff());
        FollowUp(approach, MailType.StaffResignsJoinsClub, ScriptLocalization.The_Board, expiry: 7, MailAction.Attention, delay: 2);
        Move(approach);
    }

    private static void Move(Mail approach)
    {
        var member = approach.GetStaff()!;
        var term = SaleDecisions.DrawTerm(member);
        approach.GetClub()!._staffController.Hire(member, approach._value2, approach._value1, term, SaleDecisions.UsualSigningOnFee);
    }

    private static void FollowUp(Mail approach, MailType type, string sender, int expiry, int action, int delay = 1) =>
        MailManager.Instance.AddMail(type, sender, expiry, delay, action, staff: approach.GetStaff(), club: approach.GetClub(),
            value1: approach._value1, value2: approach._value2);
}
