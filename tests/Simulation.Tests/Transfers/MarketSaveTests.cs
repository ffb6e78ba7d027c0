using static Pitchwright.Simulation.Tests.MarketWorld;

namespace Pitchwright.Simulation.Tests;

public class MarketSaveTests
{
    [Fact]
    public void BothMarketsGoOnFromASaveInMidCycle()
    {
        var folder = Directory.CreateTempSubdirectory("pitchwright-markets-");
        var career = new UnseenCareer(folder.FullName, club: 43);
        career.PlayUntil(new DateTime(2019, 7, 2));
        var (wanted, coach) = (Market.TransferList.First(player => player._currentClub != MyClub), OpenStaffOffer());
        Market.PlayerTransferBidMade(wanted, 500_000, accepted: true, newBid: true);
        Market.StartScoutSearch(PlayingPosition.CM, ScoutAges.Older, forLoan: true);
        Market.AddShortlistedPlayer(wanted, StaffType.Max);
        Market.SetManagerRequest(DataManager.Instance.GetPlayer(0)!, TransferPrio.FirstString);
        StaffMarket.PlayerBidMade(coach, 1000, accepted: true);
        var (players, staff, listed) = (Market.Save(), StaffMarket.Save(), Market.TransferList.Select(player => player._pID).Order().ToList());

        career.SaveAndLoad();

        Assert.Equal((players, staff), (Market.Save(), StaffMarket.Save()));
        Assert.Equal(listed, Market.TransferList.Select(player => player._pID));
        Assert.Equal((false, true), (Market.IsManagerReqActive(), Market.WasPlayerRecentManagerRequest(0, out _)));
        var offers = Market.ActiveOffers.Values.SelectMany(list => list.offers.Select(offer => (list.offeree, offer))).ToList();
        Assert.All(offers, filed => Assert.True(filed.offer._club._squadController.IsActiveRequest(filed.offer._linkedRequest!)));
        Assert.All(StaffMarket.SearchRequests, request => Assert.False(request._requestee._staffController.AddSearchRequest(request)));
        var staffOffer = StaffMarket.ActiveOffers[coach.StaffID];
        var bidder = staffOffer.offers[0]._club;

        Market.ProcessOffers(endOfWindow: false);
        StaffMarket.ProcessOffers();

        Assert.InRange(offers.Count(filed => filed.offeree._currentClub == filed.offer._club), 50, offers.Count);
        Assert.Equal(bidder, staffOffer.offeree._currentClub);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void EntriesAboutNobodyAreDroppedAndZerosAreLeftOut()
    {
        var world = new MarketWorld();
        Market.Load("""
            {"_searchRequests":{"CB":[{"_position":1,"_requesteeID":99},{"_position":1,"_requesteeID":2}]},
             "_activeOffers":{"9999":{"offers":[{"_clubID":2}]},"5":{"offers":[{"_clubID":99}]}},
             "_openPlayerBids":{"9999":{"fee":1},"30":{"timeStamp":"2019-07-03T00:00:00","fee":500000,"numBids":1}},"playerShortlist":{"9999":{}}}
            """);

        Assert.Equal((world.Other, 0, 0), (Market.SearchRequests.Single()._requestee, Market.ActiveOffers.Count, Market.GetShortlistedPlayerIDs().Count));
        Assert.Contains("""
            "30":{"$type":"PlayerBidDetails","timeStamp":"2019-07-03T00:00:00","fee":500000,"numBids":1}}
            """, Market.Save());
    }

    [Theory]
    [InlineData("""{"_searchRequests":[[{"_requesteeID":99}]]}""")]
    [InlineData("""{"_activeOffers":{"9999":{"offers":[{"_clubID":2}]}}}""")]
    public void AStaffSearchWithoutItsClubOrOffersWithoutTheirManAreDamage(string text)
    {
        _ = new MarketWorld();

        Assert.Throws<DamagedSaveException>(() => StaffMarket.Load(text));
    }

    [Fact]
    public void ASecondSearchForOneRoleAndApplicantsWhoAreGoneAreDropped()
    {
        var world = new MarketWorld();
        world.Small.AddFreeStaff(StaffType.Manager, 50).Retire();

        StaffMarket.Load("""
            {"_searchRequests":[[{"_requesteeID":2,"_applicants":[{"_staffID":9999},{"_staffID":8},{}]},{"_requesteeID":2},{"_requesteeID":3}],null]}
            """);

        Assert.Equal([(world.Other, 1), (world.Third, 0)], StaffMarket.SearchRequests.Select(request => (request._requestee, request._applicants.Count)));
    }

    private static Staff OpenStaffOffer()
    {
        var club = DataManager.Instance.Clubs.First(club => club != MyClub);
        club._staffController.Fire(club.GetStaffMember(StaffType.Coach)!, false, false, false);
        club._staffController.ProcessStaffActions(myClub: false);
        var coach = StaffMarket.GetAvailableStaff(new() { _staffRole = StaffType.Coach, contractStatus = "free agent", _interested = false })[0];
        StaffMarket.MakeOffer(coach, new StaffTransferOffer(club, 900_000, 0, StaffMarket.DoesRequestExistForClub(club, StaffType.Coach)));
        StaffMarket.AddToGlobalTransferHistory(coach, Today, MyClub, club, 2);
        return coach;
    }
}
