using static Pitchwright.Simulation.Mail;
using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>
/// The answers to a bid for one of the user's players. Its values are the full fee, the wage he would get, the better offers still to come,
/// whether he has asked to go, and for his agent the fee agreed.
/// </summary>
internal static class SaleDecisions
{
    public const int UsualSigningOnFee = -1;

    private const int MoraleOfOneHeldBack = 20;
    private const int DaysBetweenComplaints = 14;

    /// <summary>What the mail names, and what accepting it brings.</summary>
    public static int GetFee(Mail offer) =>
        FeeNegotiation.RoundTransferFee(TransferMarket.Instance.GetTransferNegotiationPayement(offer._mailType, offer._value1, offer._value3));

    public static int GetAgentsShare(Mail demand) => demand._value5 / 5;

    public static void Accept(Mail offer)
    {
        var (player, bidder) = PartiesTo(offer);
        if (IsBlockedByBoard(player))
            return;

        var wish = Math.Max(player.Wage * 0.4f * ((player.Morale + 15) / 100), player.GetMinimumWage() * 0.8f);
        if (wish <= offer._value2)
        {
            LetManagerComplain(player, bidder, GetFee(offer));
            Sell(offer, GetFee(offer));
        }
        else
        {
            Inbox.AddMail(MailType.TransferAgreePayement, Utils.GetAgentName(player), expiry: 7, action: MailAction.Due, player: player, club: bidder,
                value1: offer._value1, value2: offer._value2, value3: offer._value3, value4: offer._value4, value5: GetFee(offer));
        }
    }

    public static void RefuseLoan(Mail enquiry) => TransferMarket.KeepFromBorrowers(enquiry.GetPlayer()!);

    public static void RejectFirst(Mail offer)
    {
        var (player, bidder) = PartiesTo(offer);
        var wantsToGo = WantsToGo(player, bidder);
        if (offer._value3 != 0 && CanWriteAgain)
        {
            if (wantsToGo)
                Say(player, TickerTapePanelType.PlayerUrgesClubToAcceptOffer, delay: 0, bidder.ClubID);
            WriteAgain(offer, MailType.TransferOfferReceived2, expiry: 14, MailAction.Due, value4: wantsToGo ? 1 : 0);
            return;
        }

        if (wantsToGo)
            Sulk(player);
        if (Dice.Range(0, 100) > 50)
            WriteAgain(offer, MailType.TransferOfferWithdrawn, expiry: 7, MailAction.Attention);
        AskForNewDeal(player, bidder, delay: 1);
    }

    public static void RejectSecond(Mail offer)
    {
        if (offer._value4 == 1)
            Sulk(offer.GetPlayer()!);
        if (offer._value3 != 1 && CanWriteAgain)
            WriteAgain(offer, MailType.TransferOfferReceived3, expiry: 14, MailAction.Due, offer._value4);
        else
            RejectForGood(offer);
    }

    /// <summary>The board may still sell him over the user's head.</summary>
    public static void RejectForGood(Mail offer)
    {
        var (player, bidder) = PartiesTo(offer);
        if (TransferMarket.Instance.AreBoardSellingPlayer(bidder, player, offer._value1, offer._value2, DrawTerm(player)))
        {
            Inbox.AddMail(MailType.TransferCompletedBoard, ScriptLocalization.The_Board, expiry: 14, action: MailAction.Attention, player: player, club: bidder,
                value1: offer._value1, value2: offer._value2, value3: offer._value3);
            return;
        }

        if (Dice.Range(0, 100) > 50)
            WriteAgain(offer, MailType.TransferOfferWithdrawn, expiry: 14, MailAction.Information);
        AskForNewDeal(player, bidder, delay: 0);
    }

    public static void PayAgent(Mail demand)
    {
        if (IsBlockedByBoard(demand.GetPlayer()!))
            return;

        Sell(demand, demand._value5);
        MyClub!._financeController.PayTransferFee(null, GetAgentsShare(demand), usingWitheldFunds: false);
    }

    public static void RefuseAgent(Mail demand) =>
        Inbox.AddMail(MailType.TransferCancelled, ScriptLocalization.The_Board, expiry: 14, player: demand.GetPlayer(), club: demand.GetClub());

    /// <summary>Somebody unhappy who seldom plays has then had enough.</summary>
    public static void RejectNewDeal(Mail demand)
    {
        if (demand.GetPlayer() is not { Morale: < 50 } player || 2 * player._seasonStats._matchesPlayed >= MyClub!.GetGamesPlayed())
            return;

        player.SetWontRenewContract();
        TickerTapeList.Instance.NewMessage(player, TickerTapePanelType.PlayerTransferRequest, ScriptLocalization.Decline, ScriptLocalization.Accept, delay: 1);
    }

    public static int DrawTerm(Person person) => StaffRenewContractPopUp.GetRandomAgentTerm(person.GetAge(), person.GetRemainingContractMonths());

    private static MailManager Inbox => MailManager.Instance;

    /// <summary>The next offer comes tomorrow, and must still find the window open.</summary>
    private static bool CanWriteAgain => GameController.IsInTransferWindow(Today.AddDays(1));

    /// <summary>If so, it says so by mail.</summary>
    private static bool IsBlockedByBoard(Player player)
    {
        if (TransferMarket.CanSpare(player, MyClub!) && !player.IsOnLoan())
            return false;

        Inbox.AddMail(MailType.TransferBlocked, ScriptLocalization.The_Board, expiry: 14, action: MailAction.Attention, player: player, club: MyClub);
        return true;
    }

    private static (Player Player, Club Bidder) PartiesTo(Mail offer) => (offer.GetPlayer()!, offer.GetClub()!);

    private static void Sell(Mail offer, int fee)
    {
        var (player, bidder) = PartiesTo(offer);
        bidder._squadController.Hire(player, offer._value2, fee, DrawTerm(player), UsualSigningOnFee);
        Inbox.AddMail(MailType.TransferCompleted, ScriptLocalization.The_Board, expiry: 7, player: player, club: bidder, value1: fee);
    }

    private static bool WantsToGo(Player player, Club bidder)
    {
        if (bidder.GetClubRating() <= MyClub!.GetClubRating() + 8)
            return false;

        var roll = Dice.Range(0, 1000);
        return player.Morale < 50 || (player._squadStatus, roll) is (SquadStatus.FirstString, <= 400) or (SquadStatus.Reserves, <= 700);
    }

    private static void Sulk(Player player)
    {
        if (player.Morale > MoraleOfOneHeldBack)
            player.AdjustMorale(MoraleOfOneHeldBack - player.Morale);
    }

    private static void WriteAgain(Mail offer, MailType type, int expiry, int action, int value4 = 0) =>
        Inbox.AddMail(type, GetManagerAtClubAddressLine(offer.GetClub()), expiry, delay: 1, action, offer.GetPlayer(), club: offer.GetClub(),
            value1: offer._value1, value2: offer._value2, value3: offer._value3, value4: value4);

    /// <summary>Whom a far better club wanted, wants to be paid like it.</summary>
    private static void AskForNewDeal(Player player, Club bidder, int delay)
    {
        if (bidder.GetClubRating() > player.GetRoundedOverallRating() + 10 && !player.HasSignedLately)
        {
            Inbox.AddMail(MailType.PlayerInDemandWantsNewDeal, Utils.GetAgentName(player), expiry: 14, delay, player: player,
                value1: player.GetDisgruntledWageDemand(bidder), value2: DrawTerm(player));
        }
    }

    /// <summary>Whoever sells a whole team hears him now and then, not after each.</summary>
    private static void LetManagerComplain(Player player, Club bidder, int fee)
    {
        if (User.PlayingInManagerRole || player.IsOutForWeeks || MyClub!.GetStaffMember(StaffType.Manager) is not { } manager)
            return;

        var value = player.GetGenericPlayerValuation();
        if (player._squadStatus == SquadStatus.FirstString && fee <= 3.5f * value
            && SeasonMarks.Instance.TakeTurn(TickerTapePanelType.ManagerUnhappyWithSale, DaysBetweenComplaints))
            Say(manager, TickerTapePanelType.ManagerUnhappyWithSale, delay: 1, player._pID, bidder.ClubID);
        else if (player._squadStatus == SquadStatus.Reserves && fee <= 2.5f * value && player.GetRoundedOverallRating() > MyClub.GetClubRating() - 4
            && SeasonMarks.Instance.TakeTurn(TickerTapePanelType.ManagerUnhappyWithSaleRes, DaysBetweenComplaints))
            Say(manager, TickerTapePanelType.ManagerUnhappyWithSaleRes, delay: 1, player._pID, bidder.ClubID);
    }

    private static void Say(Speaker speaker, TickerTapePanelType type, int delay, int param1, int param2 = -1) =>
        TickerTapeList.Instance.NewMessage(speaker, type, null, ScriptLocalization.ButtonOkay, delay, param1, param2);
}
