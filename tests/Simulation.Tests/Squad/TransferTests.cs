using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Simulation.Tests;

public class TransferTests
{
    private readonly SmallWorld _world = new();

    private SquadController Mine => _world.Mine._squadController;

    private SquadController Other => _world.Other._squadController;

    [Fact]
    public void APlayerChangesClubsWithHisMoney()
    {
        var player = Other.GetPlayers()[5];

        Mine.Hire(player, 12_345, 2_000_000, 3, 0);

        Assert.Contains(player, Mine.GetPlayers());
        Assert.DoesNotContain(player, Other.GetPlayers());
        Assert.Equal((SmallWorld.MyClubID, SmallWorld.OtherClubID, 12_000, 2), (player.ClubID, player.LastClubID, player.Wage, player.TransferState));
        Assert.Equal((new DateTime(2022, 7, 1), new DateTime(2022, 6, 30)), (player.GetContractExpiry(), player.GetLastContractDay()));
        Assert.Equal("06/30/2022", player.ContractEnd);
        Assert.Equal(2_000_000, _world.Other._financeController._twTransferFeesIncome);
        Assert.Equal(2_000_000 + 192_582, _world.Mine._financeController._twTransferCosts);
        Assert.Equal(192_582, _world.Mine._financeController._twAgentCosts);
        Assert.Equal((1, 2_000_000), (_world.User.PlayersSigned, _world.User.playerPurchases));
        Assert.Equal(AchievementManager.Achievement.SignPlayer1Mil, Honours.Unlocked.Single());
    }

    [Theory]
    [InlineData(Country.England, false, Headline.BigSigning)]
    [InlineData(Country.England, true, Headline.TicketPricesChange)]
    [InlineData(Country.Italy, false, Headline.None)]
    public void A_dear_signing_at_home_is_front_page_news_if_the_user_has_none(Country country, bool hasOwnNews, Headline expected)
    {
        if (hasOwnNews)
            Newspaper.SetPendingNewspaper(Headline.TicketPricesChange);
        _world.Other.Country = country;
        Other.Hire(_world.AddPlayer(ClubIds.FreeAgents, PlayingPosition.CM, 50, 25), 500, 25_000_000, 2, 0);
        Assert.Equal((int)expected, _world.User.PendingNewsPaperHeadline);
    }

    [Theory]
    [InlineData(13, Headline.None)]
    [InlineData(14, Headline.BigSigning)]
    public void Another_clubs_signing_leaves_the_front_page_to_others_for_a_fortnight(int days, Headline expected)
    {
        Sign();
        _world.User.PendingNewsPaperHeadline = 0;
        DateManager.Instance.SetDate(Today.AddDays(days));
        Sign();
        Assert.Equal((int)expected, _world.User.PendingNewsPaperHeadline);

        void Sign() => Other.Hire(_world.AddPlayer(ClubIds.FreeAgents, PlayingPosition.CM, 50, 25), 500, 25_000_000, 2, 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_boy_is_nobodys_find_and_front_page_news_only_if_he_comes_from_the_academy(bool isOurOwn)
    {
        _world.Mine.GetStaffMember(StaffType.Manager)!.Rating = 1;
        if (isOurOwn)
            Mine.Hire(_world.AddPlayer(ClubIds.AcademyYouth, PlayingPosition.CF, 40, 17), 100, 0, 1, 0);
        else
            Mine.PromoteYouthPlayer(PlayerRole.Forward);
        Assert.Equal(isOurOwn, _world.User.PendingNewsPaperHeadline == (int)Headline.YouthPlayerPromoted);
        Assert.False(TickerTapeList.Instance.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ManagerLikesNewSigning));
    }

    [Theory]
    [InlineData(29, false)]
    [InlineData(30, true)]
    public void A_boy_is_one_of_our_own_after_a_month(int days, bool isOurOwn)
    {
        YouthManager.Instance.GenerateNewYouth();
        DateManager.Instance.SetDate(Today.AddDays(days));
        Mine.Hire(YouthManager.Instance.GetYouths()[0], 100, 0, 1, 0);
        Assert.Equal(isOurOwn, _world.User.PendingNewsPaperHeadline == (int)Headline.YouthPlayerPromoted);
    }

    [Theory]
    [InlineData(57, true)]
    [InlineData(58, false)]
    public void Under_a_manager_who_is_the_user_his_assistant_judges_a_signing_by_his_own_lights(int rating, bool isImpressed)
    {
        _world.User.PlayingInManagerRole = true;
        _world.Mine.GetStaffMember(StaffType.Manager)!.Rating = 1;
        _world.Mine.GetStaffMember(StaffType.AssistantManager)!.Rating = rating;
        Mine.Hire(_world.AddPlayer(ClubIds.FreeAgents, PlayingPosition.CM, 60, 25), 500, 0, 2, 0);
        Assert.Equal(isImpressed, TickerTapeList.Instance.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ManagerLikesNewSigning));
    }

    [Theory]
    [InlineData(33, 1, 1)]
    [InlineData(22, 2, 3)]
    [InlineData(21, 2, 4)]
    public void AgeDecidesTheTerm(int age, int shortest, int longest)
    {
        var terms = Enumerable.Range(0, 50).Select(_ => _world.AddPlayer(ClubIds.FreeAgents, PlayingPosition.CM, 50, age)).Select(player =>
        {
            Other.Hire(player, 500, 0, -1, 0);
            return player.GetContractExpiryYear() - 2019;
        }).ToHashSet();

        Assert.Equal(Enumerable.Range(shortest, longest - shortest + 1), terms.Order());
    }

    [Fact]
    public void AFilledSearchIsWithdrawn()
    {
        var search = new PlayerSearchRequest(_world.Mine, PlayingPosition.CB, PlayingPosition.FB, TransferPrio.Reserve, 0, 0, 0);
        Mine.SetActiveSearch(search);
        TransferMarket.Instance.AddSearchRequest(search);

        _world.AddTo(_world.Mine, PlayingPosition.FB, 60);
        Assert.Equal((PlayingPosition.CB, PlayingPosition.CB, true), (search._position, search._backupPosition, Mine.IsActiveRequest(search)));

        _world.AddTo(_world.Mine, PlayingPosition.CB, 60);
        Assert.False(Mine.IsActiveRequest(search));
        Assert.Empty(TransferMarket.Instance.SearchRequests);
    }

    [Fact]
    public void AFreedPlayerGetsHisSeverance()
    {
        var player = Mine.GetPlayers()[3];
        player.Wage = 10_000;
        player.Morale = 10;
        player.SetContract(new DateTime(2019, 6, 7), new DateTime(2019, 6, 7).AddDays(700));

        Mine.ReleasePlayer(player, true, null, 0);

        Assert.Equal(120_000, _world.Mine._financeController._twTransferCosts);
        Assert.Equal((ClubIds.FreeAgents, SmallWorld.MyClubID, 0, SquadStatus.None), (player.ClubID, player.LastClubID, player.Wage, player._squadStatus));
        Assert.DoesNotContain(player, Mine.GetPlayers());
    }

    [Fact]
    public void WhoIsNotInTheSquadCannotBeReleased()
    {
        var player = Other.GetPlayers()[3];
        player.SetRetiring(true);

        Mine.ReleasePlayer(player, true, null, 0);

        Assert.Equal((SmallWorld.OtherClubID, true, 1000), (player.ClubID, player._retiring, player.Wage));
        Assert.Equal(0, _world.Mine._financeController._twTransferCosts);
        Assert.Empty(TransferMarket.Instance.GetTransferHistory());
    }

    [Theory]
    [InlineData(SmallWorld.MyClubID, 30, true)]
    [InlineData(SmallWorld.OtherClubID, 30, false)]
    [InlineData(SmallWorld.OtherClubID, 36, true)]
    public void SomeEndTheirCareersWithTheirContract(int clubID, int age, bool retires)
    {
        var club = _world.Session.DataManager.GetClub(clubID)!;
        var player = _world.AddTo(club, PlayingPosition.CB, 60, age);
        player.SetRetiring(true);

        club._squadController.ReleasePlayer(player, false, null, 0);

        Assert.Equal(retires ? ClubIds.JustRetired : ClubIds.FreeAgents, player.ClubID);
        Assert.Equal(retires, _world.Session.DataManager.EmptyPlayers.Contains(player));
    }

    [Theory]
    [InlineData(80, 25, 1.03f)]
    [InlineData(50, 22, 0.99f)]
    [InlineData(50, 21, 1f)]
    public void FansWeighASigning(float rating, int age, float factor)
    {
        _world.AddTo(_world.Mine, PlayingPosition.CM, rating, age);

        Assert.InRange(_world.Mine.Fanbase / 500_000f, factor - 0.002f, factor + 0.002f);
    }
}
