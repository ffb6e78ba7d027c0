/*
 * Checks the user's side of the transfer market: bidding for a player, what becomes of an agreed
 * fee, listing own players, and loans. The constructor lists one player of another club at
 * `MinFee`, and most tests open a `FeeNegotiation` on him, submit it with `ProcessOffer` and then
 * compare its state with what `Market` has recorded. Tests about the time after the bidding skip
 * the talk and call `SendAcceptableOffer`. The mails the user receives are compared too, in order
 * where there are several.
 */
using static Pitchwright.Simulation.Mail;
using static Pitchwright.Simulation.Tests.MarketWorld;
using static Pitchwright.Simulation.TransferOfferState;

namespace Pitchwright.Simulation.Tests;

public class BiddingTests
{
    private const int MinFee = 200_000;

    private readonly MarketWorld _world = new();
    private readonly Player _player;

    public BiddingTests()
    {
        _player = _world.PlayerOf(_world.Other, 50);
        _player.TransferListPlayer(MinFee);
    }

    /// <summary>
    /// The answers follow the share of the 200,000 asked. 140,000 is 70% and brings an ultimatum at
    /// 250,000, or 125%; 150,000 is 75% and may be improved, then meets a final offer of 250,000,
    /// which the third submission accepts. With a budget of 200,000 that counter-demand is out of
    /// reach, so the agent rejects. The last two rows fit an allowance of one percent over budget:
    /// 198,020 × 1.01 just covers 200,000, 198,019 × 1.01 does not.
    /// </summary>
    [Theory]
    [InlineData(10_000_000, 140_000, 1, ultimatum, 250_000)]
    [InlineData(10_000_000, 150_000, 1, improveOffer, 150_000)]
    [InlineData(10_000_000, 150_000, 2, finalOffer, 250_000)]
    [InlineData(10_000_000, 150_000, 3, feeAgreed, 250_000)]
    [InlineData(10_000_000, 200_000, 1, feeAgreed, 200_000)]
    [InlineData(200_000, 140_000, 1, agentRejected, 140_000)]
    [InlineData(200_000, 150_000, 2, agentRejected, 150_000)]
    [InlineData(198_020, 200_000, 1, feeAgreed, 200_000)]
    [InlineData(198_019, 200_000, 1, blocked, 200_000)]
    public void TheOtherManagerAnswersByHowFarTheOfferFallsShort(int budget, int offer, int submissions, TransferOfferState state, int amount)
    {
        _world.Mine._financeController.TransferBudget = budget;
        var talk = new FeeNegotiation(_player, _world.Mine, offer);

        for (var i = 0; i < submissions; i++)
            talk.ProcessOffer();

        // Submitting the same talk again does not count as a new bid, so the count is 1 even after
        // three submissions.
        Assert.Equal((state, amount, 1), (talk.State, talk.GetActualOffer(), Market.GetNumPlayerBids(_player)));
        Assert.Equal(state == feeAgreed, Market.HasHadBidAccepted(_player));
        Assert.Equal(state switch { feeAgreed => [MailType.ContractOfferInterested], blocked => [MailType.YourTransferBlocked], _ => [] }, _world.Small.Mails);
    }

    /// <summary>
    /// A negative budget gives a range of 0 to 0, and 37,900 is cut to 37,000, not rounded up. The
    /// minimum comes down with the maximum, so the range never turns upside down and
    /// `IncreaseOffer` has nowhere to go.
    /// </summary>
    [Theory]
    [InlineData(-5000, 0, 0)]
    [InlineData(37_900, 37_000, 37_000)]
    public void ASmallBudgetBoundsTheOffer(int budget, int min, int max)
    {
        _world.Mine._financeController.TransferBudget = budget;
        var talk = new FeeNegotiation(_player, _world.Mine);

        talk.IncreaseOffer();

        Assert.Equal((new FeeRange(min, max), max), (talk.Range, talk.GetActualOffer()));
    }

    /// <summary>
    /// Leaving after 100,000, half the price, puts the count at 3. An offer of 150,000 only draws a
    /// request to improve, and leaving then keeps the count at 1.
    /// </summary>
    [Theory]
    [InlineData(100_000, 3)]
    [InlineData(150_000, 1)]
    public void WalkingAwayFromAnUltimatumEndsTheBidding(int offer, int bids)
    {
        var talk = new FeeNegotiation(_player, _world.Mine, offer);
        talk.ProcessOffer();

        talk.PullOut();

        Assert.Equal(bids, Market.GetNumPlayerBids(_player));
    }

    [Fact]
    public void AStarHasHisPriceAndMayStillNotCome()
    {
        var star = _world.PlayerOf(_world.Other, 90);
        star.SetSquadStatus(SquadStatus.FirstString);
        var talk = new FeeNegotiation(star, _world.Mine);
        // The state is set by the constructor, before anything is submitted.
        Assert.Equal(ultimatumStarPlayer, talk.State);

        talk.ProcessOffer();

        // The club and the player decide separately: the fee is agreed, yet no accepted bid is
        // recorded because he refuses to come.
        Assert.Equal((feeAgreed, false), (talk.State, Market.HasHadBidAccepted(star)));
        Assert.Equal([MailType.NewContractOfferRejected, MailType.YourTransferFailed], _world.Small.Mails);
    }

    [Fact]
    public void FourFirstOffersADay()
    {
        for (var i = 0; i < 4; i++)
        {
            Assert.False(Market.HasReachedMaxDailyOffers());
            var talk = new FeeNegotiation(_player, _world.Mine, 150_000);
            talk.ProcessOffer();
            // The second submission must not use up the day's allowance. If it did, two talks
            // would make four offers and the check at the top of the third round would fail.
            talk.ProcessOffer();
        }

        Assert.True(Market.NeedToAdvanceNow());
        PassDays(1);
        Assert.False(Market.HasReachedMaxDailyOffers());
    }

    /// <summary>
    /// Three days leave the fee open and the fourth ends it, unless another club's offer to the
    /// player is still undecided. There is one mail in either case, so the failure takes the place
    /// of the earlier good news.
    /// </summary>
    [Theory]
    [InlineData(3, false, true)]
    [InlineData(4, false, false)]
    [InlineData(4, true, true)]
    public void AnAgreedFeeLapsesAfterFourDaysUnlessAnOfferWaits(int days, bool offerWaits, bool isOpen)
    {
        FeeNegotiation.SendAcceptableOffer(_player, MinFee, firstBid: true);
        if (offerWaits)
            Offer(_player, _world.Third, 2000);

        PassDays(days);

        Assert.Equal(isOpen, Market.HasHadBidAccepted(_player));
        Assert.Equal([isOpen ? MailType.ContractOfferInterested : MailType.YourTransferFailed], _world.Small.Mails);
    }

    [Fact]
    public void AFeeAgreedTooLateFailsWithTheWindowAndTheBoardSaysSo()
    {
        DateManager.Instance.SetDate(new DateTime(2019, 8, 31));
        FeeNegotiation.SendAcceptableOffer(_player, MinFee, firstBid: true);

        // No day passes here, so it is the closing that ends the fee and not the four-day limit.
        // The failed transfer is reported before the closing itself.
        GameController.Instance!.CloseTransferWindow();

        Assert.False(Market.HasHadBidAccepted(_player));
        Assert.Equal([MailType.YourTransferFailed, MailType.TransferWindowClosed], _world.Small.Mails);
    }

    [Fact]
    public void AFeeAgreedWithOneClubDoesNotBindTheNext()
    {
        FeeNegotiation.SendAcceptableOffer(_player, MinFee, firstBid: true);
        Offer(_player, _world.Third, 2000);

        // A waiting offer keeps the fee open only until it is decided. Here that happens at once,
        // the other club gets him, and the user can no longer talk to him.
        Market.ProcessOffers(endOfWindow: false);

        Assert.False(ContractTalk.CanTalkAbout(_player));
        Assert.Equal([MailType.YourTransferFailed], _world.Small.Mails);
    }

    [Fact]
    public void AFeeThatWasRefusedIsNotBookedForAFreeAgent()
    {
        Market.PlayerTransferBidMade(_player, MinFee / 2, accepted: false, newBid: true);

        _player._currentClub!._squadController.ReleasePlayer(_player, severance: false, null, 0);

        // The refused 100,000 still counts as a bid after his release, but leaves no agreed fee
        // behind.
        Assert.Equal((0, 1), (Client.Of(_player).AgreedFee, Market.GetNumPlayerBids(_player)));
    }

    /// <summary>
    /// A squad of 19 can spare one and still have 18; a squad of 18 cannot, so the listing is
    /// refused and a mail explains it.
    /// </summary>
    [Theory]
    [InlineData(19, true)]
    [InlineData(18, false)]
    public void TheBoardKeepsASquadOfEighteen(int size, bool isListed)
    {
        var squad = _world.Mine._squadController;
        // The list is fetched anew each time round because releasing shortens it. Players go from
        // the end, so the one at index 3 is still there for the listing.
        while (squad.GetPlayerCount() > size)
            squad.ReleasePlayer(squad.GetPlayers()[^1], severance: false, null, 0);
        var listing = new PlayerListing(squad.GetPlayers()[3]);
        listing.IncreaseFee();

        // `List` runs first, as tuple elements are evaluated from left to right; the market is
        // asked afterwards.
        Assert.Equal((isListed, isListed), (listing.List(), Market.IsPlayerTransferListed(listing.Player)));
        Assert.Equal(isListed, listing.Player.ListedValue == listing.GetActualTransferFee());
        Assert.Equal(!isListed, MailsOf(MailType.TransferListBlocked).Any());
    }

    [Theory]
    [InlineData(SquadStatus.FirstString, 0)]
    [InlineData(SquadStatus.Reserves, 1)]
    public void APlayerIsOfferedAroundOnceAndOnlyIfHeCanBeSpared(SquadStatus status, int offers)
    {
        var player = _world.PlayerOf(_world.Mine);
        player.SetSquadStatus(status);
        Search(_world.Third);

        // Two separate listings of the same player show that the limit of one round belongs to him
        // and not to the listing object.
        new PlayerListing(player).OfferToClubs();
        new PlayerListing(player).OfferToClubs();

        Assert.Equal((offers, 2), (MailsOf(MailType.TransferOfferReceived1).Count(), _world.Small.Services.CallsOf("ShowWarning").Count()));
    }

    /// <summary>
    /// A wage of 1,000 gives one and a half times as much, 1,500, while 100,000 gives only a fifth,
    /// 20,000. Without a wage the demand is still 50.
    /// </summary>
    [Theory]
    [InlineData(0, 50)]
    [InlineData(1000, 1500)]
    [InlineData(100_000, 20_000)]
    public void ALoanCostsBetweenAFifthAndOneAndAHalfWages(int wage, int demand)
    {
        _player.Wage = wage;

        Assert.Equal(demand, LoanTerms.GetWageDemand(_player, _world.Mine));
    }

    /// <summary>
    /// A single day over budget is enough to refuse the loan, and the player then stays where he
    /// is.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void NoLoanOverBudget(int daysOver, bool isLent)
    {
        User.DaysOverBudget = daysOver;

        Assert.Equal((isLent, isLent), (LoanTerms.Agree(_player, 500), _player._currentClub == _world.Mine));
    }
}
