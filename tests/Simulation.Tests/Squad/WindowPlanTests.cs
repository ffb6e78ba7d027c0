namespace Pitchwright.Simulation.Tests;

public class WindowPlanTests
{
    [Theory]
    [InlineData(7, 5, TransferPrio.FirstString, 57)]
    [InlineData(7, 10, TransferPrio.FirstStringUpgrade, 56)]
    [InlineData(8, 5, TransferPrio.FirstStringUpgrade, 56)]
    public void EarlyInAWindowAWeakKeeperCountsAsNone(int month, int day, TransferPrio priority, int minimum)
    {
        var world = new SmallWorld();
        foreach (var keeper in world.Other._squadController.GetPlayers().Where(player => player.Position == PlayingPosition.GK))
            keeper.Overall = keeper.Goalkeeping = 50;
        DateManager.Instance.SetDate(new DateTime(2019, month, day));

        world.Other._squadController.TransferWindowUpdate();
        world.Other._squadController.TransferWindowUpdate();

        var search = Assert.Single(TransferMarket.Instance.SearchRequests);
        Assert.Equal((PlayingPosition.GK, priority, minimum), (search._position, search._requestPriority, search._minRating));
    }

    [Theory]
    [InlineData(false, 50)]
    [InlineData(true, 57)]
    public void Late_in_a_window_only_the_user_is_still_shown_nobody_too_weak_for_his_first_team(bool isUsers, int minimum)
    {
        var world = new SmallWorld();
        var club = isUsers ? world.Mine : world.Other;
        foreach (var keeper in club._squadController.GetPlayers().Where(player => player.Position == PlayingPosition.GK))
            keeper.Position = PlayingPosition.CF;
        DateManager.Instance.SetDate(new DateTime(2019, 8, 5));

        club._squadController.TransferWindowUpdate();

        var search = Assert.Single(TransferMarket.Instance.SearchRequests);
        Assert.Equal((PlayingPosition.GK, TransferPrio.FirstString, minimum), (search._position, search._requestPriority, search._minRating));
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 0)]
    public void TheBestOfTheSurplusAreListedUntilEighteenAreLeft(bool userManages, int listed)
    {
        var world = new SmallWorld();
        world.User.PlayingInManagerRole = userManages;
        var surplus = Enumerable.Range(40, 4).Select(rating => world.AddTo(world.Mine, PlayingPosition.CM, rating)).ToList();
        world.Mine._squadController.ResetTransferStates();

        world.Mine._squadController.TransferWindowUpdate();

        Assert.Equal(listed, surplus.Count(player => player.IsTransferListed()));
        Assert.Equal(listed, StaffWorld.Said.Count(said => said == TickerTapeEntry.TickerTapePanelType.ManagerPlayerNotInPlans));
        Assert.All(surplus, player => Assert.Equal(SquadStatus.Surplus, player._squadStatus));

        world.Mine._squadController.ResetTransferStates();
        world.Mine._squadController.TransferWindowUpdate();
        Assert.Equal(listed, StaffWorld.Said.Count(said => said == TickerTapeEntry.TickerTapePanelType.ManagerPlayerNotInPlans));
    }

    /// <summary>Early in a window the plan has no use for keepers as weak as these. The report still shows one in each eleven.</summary>
    [Fact]
    public void TheUsersManagerSellsNobodyWhomHisSquadReportNeeds()
    {
        var world = new SmallWorld();
        var keepers = world.Mine._squadController.GetPlayers().Where(player => player.Position == PlayingPosition.GK).ToList();
        keepers.ForEach(keeper => keeper.Overall = keeper.Goalkeeping = 50);
        world.Mine._squadController.ResetTransferStates();
        DateManager.Instance.SetDate(new DateTime(2019, 7, 5));

        world.Mine._squadController.TransferWindowUpdate();

        Assert.Equal([SquadStatus.FirstString, SquadStatus.Reserves], keepers.Select(keeper => keeper._squadStatus).Order());
        Assert.DoesNotContain(keepers, keeper => keeper.IsTransferListed());
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void NobodyIsListedWhomTheBoardWouldNotSell(int asGoodAsSold, bool lists)
    {
        var world = new SmallWorld();
        foreach (var sold in world.Mine._squadController.GetPlayers().Take(asGoodAsSold))
            MailManager.Instance.AddMail(Mail.MailType.TransferAgreePayement, "", expiry: 14, player: sold, club: world.Other);
        var surplus = world.AddTo(world.Mine, PlayingPosition.CM, 40);
        world.Mine._squadController.ResetTransferStates();

        world.Mine._squadController.TransferWindowUpdate();

        Assert.Equal(lists, surplus.IsTransferListed());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhomTheUserListsStaysOnTheListThroughPlansAndUntilAWindowCloses(bool userManages)
    {
        var world = new SmallWorld();
        world.User.PlayingInManagerRole = userManages;
        Player[] listed = [world.AddTo(world.Mine, PlayingPosition.CM, 59), world.AddTo(world.Mine, PlayingPosition.CM, 59, age: 18)];
        world.Mine._squadController.ResetTransferStates();
        Array.ForEach(listed, player => player.TransferListPlayer(1000));

        world.Session.Scheduler.Run(GameController.Instance!.OpenTransferWindow(new DateTime(2020, 1, 1)));
        world.Mine._squadController.TransferWindowUpdate();
        Assert.All(listed, player => Assert.True(player.IsTransferListed()));

        GameController.Instance.CloseTransferWindow();
        Assert.DoesNotContain(listed, player => player.IsTransferListed());
    }

    [Fact]
    public void ACrowdedClubListsItsMostPromisingProspectsFirstAndTheUsersNone()
    {
        var world = new SmallWorld();
        Assert.Equal([false, false, false, true, true, true], ListedProspectsOf(world.Other));
        Assert.Equal([true, false, false, false, false, false], ListedProspectsOf(world.Mine));

        IEnumerable<bool> ListedProspectsOf(Club club)
        {
            club._financeController.FinancialHealth = 5;
            var prospects = Enumerable.Range(40, 6).Select(rating => world.AddTo(club, PlayingPosition.CM, rating, age: 18)).ToList();
            club._squadController.ResetTransferStates();
            prospects[0].TransferListPlayer(1);
            club._squadController.TransferWindowUpdate();
            return prospects.Select(player => player.IsTransferListed());
        }
    }

    [Theory]
    [InlineData(24, false)]
    [InlineData(26, true)]
    public void LateInJanuaryTransferMoneyPaysForOneMoreWage(int day, bool moves)
    {
        var club = new SmallWorld().Other;
        var accounts = club._financeController;
        (accounts.WageBudget, accounts.TransferBudget) = (52 * accounts.GetTotalWageBill(true), 1_000_000);
        DateManager.Instance.SetDate(new DateTime(2020, 1, day));
        var amount = 55 * accounts.GetAverageWage();

        club._squadController.TransferWindowUpdate();

        Assert.Equal((moves ? amount : 0, moves), (accounts._netWageChanges, TransferMarket.Instance.SearchRequests.Any()));
    }

    [Fact]
    public void InOneWindowTheUserIsAskedOnlyOnceForEachPosition()
    {
        var world = new SmallWorld(squadSize: 19);
        world.Mine._financeController.TransferBudget = 10_000_000;
        DateManager.Instance.SetDate(new DateTime(2019, 8, 5));
        var asked = new List<PlayingPosition>();

        for (var i = 0; i < 4; i++)
        {
            world.Mine._squadController.TransferWindowUpdate();
            var search = Assert.Single(TransferMarket.Instance.SearchRequests);
            asked.Add(search._position);
            TransferMarket.Instance.SetManagerRequest(world.AddPlayer(ClubIds.FreeAgents, search._position, 60), search._requestPriority);
            TransferMarket.Instance.ClearManagerRequest(adjustMorale: false);
            TransferMarket.Instance.RemoveSearchRequest(search);
        }

        Assert.Equal([PlayingPosition.CF, PlayingPosition.WM], asked.Take(2));
        Assert.Equal(4, asked.Distinct().Count());
    }

    [Fact]
    public void TheUnder23sWantTwoElevens()
    {
        var world = new SmallWorld();
        var squad = world.Mine._squadController;
        Assert.Null(squad.GetU23Requirements());

        world.Employ(world.Mine, StaffType.U23Manager, 50);
        foreach (var position in PlannedElevens.GetPositions(FormationID._442).Skip(1))
            world.AddTo(world.Mine, position, 40, age: 18);
        Assert.Equal([PlayingPosition.GK], squad.GetU23Requirements());

        world.AddTo(world.Mine, PlayingPosition.GK, 40, age: 18);
        Assert.Equal(11, squad.GetU23Requirements()!.Count);
    }

    [Fact]
    public void InDecemberOtherClubsPayOffTheSurplusWhoseContractsEndSoon()
    {
        var world = new SmallWorld();
        Player[] players = [world.AddTo(world.Other, PlayingPosition.CM, 40), world.AddTo(world.Other, PlayingPosition.CM, 41),
            world.AddTo(world.Mine, PlayingPosition.CM, 40)];
        players[0].EndContractIn(2020);
        players[2].EndContractIn(2020);

        world.Other._squadController.ForceReleaseSurplus();
        world.Mine._squadController.ForceReleaseSurplus();

        Assert.Equal([ClubIds.FreeAgents, SmallWorld.OtherClubID, SmallWorld.MyClubID], players.Select(player => player.ClubID));
    }
}
