using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation;

/// <summary>The answers to mails about the user's own bids, about contracts and about loans.</summary>
internal static class DealDecisions
{
    public static void ViewPerson(Mail mail)
    {
        if (mail.GetPlayer() is { } player)
            Screens.ShowPlayer(player);
        else if (mail.GetStaff() is { } member)
            Screens.ShowStaffMember(member);
    }

    public static void ViewPhysio(Mail mail)
    {
        if ((mail.GetStaff() ?? MyClub?.GetStaffMember(StaffType.Physiotherapist)) is { } physio)
            Screens.ShowStaffMember(physio);
    }

    public static void TakeOffShortlist(Mail request) => TransferMarket.Instance.RemoveShortlistedPlayer(request.GetPlayer()!);

    public static void EndBid(Mail mail)
    {
        if (mail.GetPlayer() is { } player)
            TransferMarket.Instance.ClearPlayerBid(player);
        else if (mail.GetStaff() is { } member)
            StaffTransferMarket.Instance.ClearPlayerBid(member);
    }

    /// <summary>An offer that already waits for the settlement goes with the bid: it could still win.</summary>
    public static void PullOut(Mail mail)
    {
        if (mail.GetPlayer() is { } player)
            TransferMarket.Instance.WithdrawUsersOffer(player);
        else if (mail.GetStaff() is { } member)
            StaffTransferMarket.Instance.WithdrawUsersOffer(member);
        EndBid(mail);
    }

    /// <summary>A bid that has been accepted since stands.</summary>
    public static void GiveUpRefusedBid(Mail refusal)
    {
        var isOpen = refusal.GetPlayer() is { } player
            ? TransferMarket.Instance.HasHadBidAccepted(player)
            : refusal.GetStaff() is { } member && StaffTransferMarket.Instance.HasHadBidAccepted(member);
        if (!isOpen)
            EndBid(refusal);
    }

    public static void BidAgain(Mail answer)
    {
        MailManager.Instance.DestroyMail(answer);
        Screens.OpenBid(answer.GetPlayer()!, answer._value1);
    }

    public static void MeetTheirPrice(Mail answer) => FeeNegotiation.SendAcceptableOffer(answer.GetPlayer()!, answer._value2, firstBid: false);

    public static void TalkAgain(Mail answer)
    {
        MailManager.Instance.DestroyMail(answer);
        Screens.OpenContractTalks(answer.GetPerson()!);
    }

    /// <summary>Its values are the wage and the years.</summary>
    public static void AcceptRenewal(Mail proposal)
    {
        if (proposal.GetPlayer() is { } player)
            StaffRenewContractPopUp.AcceptContractOffer(player, proposal._value1, proposal._value2, SaleDecisions.UsualSigningOnFee);
        else
            StaffRenewContractPopUp.AcceptContractOffer(proposal.GetStaff()!, proposal._value1, proposal._value2, SaleDecisions.UsualSigningOnFee);
    }

    public static void RejectRenewal(Mail proposal)
    {
        var (player, member) = (proposal.GetPlayer(), proposal.GetStaff());
        var agent = player is null ? Utils.GetAgentName(member!) : Utils.GetAgentName(player);
        MailManager.Instance.AddMail(MailType.ContractRenewalRejected, agent, expiry: 14, delay: 1, player: player, staff: member);
    }

    public static void SignForLife(Mail wish)
    {
        var player = wish.GetPlayer()!;
        player.ContractWage = wish.GetWageForLife()!.Value;
        player.ExtendContract(YearsOfContractForLife, SaleDecisions.UsualSigningOnFee);
    }

    /// <summary>Nobody bargains over a player whom his own manager won't spare.</summary>
    public static void DiscussLoan(Mail enquiry)
    {
        if (LoanCall.Refuse(enquiry.GetPlayer()!) is { } refusal)
            Screens.ShowMail(refusal);
        else if (enquiry.GetClub()!.GetStaffMember(StaffType.Manager) is { } manager)
            Screens.StartPhoneCall(PhoneCallPopUp.PhoneCallType.NegotateLoan, manager, enquiry.GetPlayer());
    }

    public static void TakeOnLoan(Mail offer)
    {
        if (MyClub is { } club && offer.GetPlayer() is { } player && !player.IsOnLoan())
            club._squadController.Loan(player, offer._value1);
    }
}
