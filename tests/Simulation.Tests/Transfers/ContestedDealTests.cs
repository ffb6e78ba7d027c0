using static Pitchwright.Simulation.StaffRenewContractPopUp;
using static Pitchwright.Simulation.Tests.MarketWorld;

namespace Pitchwright.Simulation.Tests;

/// <summary>What the user has agreed holds when a rival is bidding too.</summary>
public class ContestedDealTests
{
    private const int Term = 3;
    private const int SigningOnFee = 777_000;

    private readonly MarketWorld _world = new();

    public ContestedDealTests()
    {
        Array.Fill(User.agentConfidenceInYou, 55);
        Books.TransferToWageBudget(5_000_000, ignoreBudgetLimit: true);
    }

    private FinanceController Books => _world.Mine._financeController;

    [Theory]
    [InlineData(false, 100_000, true)]
    [InlineData(true, 100_000, false)]
    [InlineData(true, 10, true)]
    public void TheAgreedFeeCompetesUnlessTheWageIsTooLowAndBeaten(bool isTooLow, int rivalsWage, bool wins)
    {
        var player = _world.PlayerOf(_world.Other, 58);
        var fee = 10 * player.GetMinTransferFee(listed: false);
        MakeRich(_world.Third);
        Offer(player, _world.Third, rivalsWage, maxPrice: int.MaxValue);
        Market.PlayerTransferBidMade(player, fee, accepted: true, newBid: true);
        LeaveOffer(player, isTooLow);

        Market.Load(Market.Save());
        Market.ProcessOffers(endOfWindow: false);

        Assert.Equal(wins ? _world.Mine : _world.Third, player._currentClub);
        Assert.Equal(wins, _world.Other._financeController._twTransferFeesIncome == fee);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheWinnerIsSignedOnTheTermsThatWereOnTheTable(bool isStaff)
    {
        Person person = isStaff ? _world.Small.AddFreeStaff(StaffType.Coach, 58) : _world.FreeAgent(58);
        AddRival(person);
        LeaveOffer(person, isTooLow: false);
        var before = Books.GetRemainingTransferBudget(true);

        Market.Load(Market.Save());
        StaffMarket.Load(StaffMarket.Save());
        Market.ProcessOffers(endOfWindow: false);
        StaffMarket.ProcessOffers();

        Assert.Equal((_world.Mine, Today.Year + Term), (person._currentClub, person.GetContractExpiry().Year));
        Assert.Equal(SigningOnFee + Books.GetAgentFee(Client.Of(person).Wage, Term), before - Books.GetRemainingTransferBudget(true));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WalkingAwayTakesTheWaitingOfferBack(bool isStaff)
    {
        Person person = isStaff ? _world.Small.Employ(_world.Other, StaffType.Coach, 58) : _world.PlayerOf(_world.Other, 58);
        var before = Books.GetRemainingTransferBudget(false);
        if (person is Player player)
            Market.PlayerTransferBidMade(player, 5_000_000, accepted: true, newBid: true);
        else
            StaffMarket.PlayerBidMade((Staff)person, 50_000, accepted: true);
        MailManager.Instance.AddMail(Mail.MailType.ContractOfferInterested, "Agent", expiry: 3, player: person as Player, staff: person as Staff);
        AddRival(person);
        LeaveOffer(person, isTooLow: false);

        MailsOf(Mail.MailType.ContractOfferInterested).Single().OnBack();

        Assert.Equal((before, before), (Books.GetRemainingTransferBudget(false), Books.GetRemainingTransferBudget(true)));
        Assert.True(Client.Of(person).HasOtherOffers);
        Market.ProcessOffers(endOfWindow: false);
        StaffMarket.ProcessOffers();
        Assert.NotEqual(_world.Mine, person._currentClub);
        Assert.Empty(MailsOf(Mail.MailType.ContractRejectedOutBid));
    }

    [Fact]
    public void ARivalKeepsItsLimitAfterALoadThoughItsSearchHasEnded()
    {
        var player = _world.PlayerOf(_world.Other, 58);
        MakeRich(_world.Third);
        Market.RemoveSearchRequest(Offer(player, _world.Third, 2000, maxPrice: 1));

        Market.Load(Market.Save());
        Market.ProcessOffers(endOfWindow: false);

        Assert.Equal(_world.Other, player._currentClub);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void CompensationBelowTheFloorHoldsWithTheClubThatAcceptedIt(bool isSameClub)
    {
        var coach = _world.Small.Employ(_world.Other, StaffType.Coach, 58);
        StaffMarket.PlayerBidMade(coach, 1, accepted: true);
        AddRival(coach);
        LeaveOffer(coach, isTooLow: false);
        if (!isSameClub)
            _world.Fourth._staffController.Hire(coach, coach.Wage, 0, 2, -1);

        StaffMarket.ProcessOffers();

        Assert.Equal(isSameClub ? _world.Mine : _world.Fourth, coach._currentClub);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyAnAcceptedBidOpensTheTalk(bool isAccepted)
    {
        var (player, coach) = (_world.PlayerOf(_world.Other), _world.Small.Employ(_world.Other, StaffType.Coach, 58));

        Market.PlayerTransferBidMade(player, 1000, isAccepted, newBid: true);
        StaffMarket.PlayerBidMade(coach, 1000, isAccepted);

        Assert.Equal((isAccepted, isAccepted), (ContractTalk.CanTalkAbout(player), ContractTalk.CanTalkAbout(coach)));
    }

    private static void MakeRich(Club club) => (club.Tier, club.Fanbase, club._financeController.TransferBudget) = (1, Club.maxFanbase, 500_000_000);

    private static void LeaveOffer(Person person, bool isTooLow)
    {
        var talk = new ContractTalk(person);
        talk.Offer(isTooLow ? talk.WantedWage / 2 : 3 * talk.Asking, isTooLow ? 0 : SigningOnFee, Term);
        Assert.Equal(isTooLow ? FreeAgentBidResponse.RejectOfferForOtherBids : FreeAgentBidResponse.ConsideringOffer, talk.Submit());
    }

    private void AddRival(Person person)
    {
        if (person is Player player)
            Offer(player, _world.Third, wage: 50);
        else
            StaffMarket.MakeOffer((Staff)person, new StaffTransferOffer(_world.Third, wage: 50));
    }
}
