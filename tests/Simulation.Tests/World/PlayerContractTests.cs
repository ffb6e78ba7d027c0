namespace Pitchwright.Simulation.Tests;

public class PlayerContractTests
{
    private readonly PersonsWorld _world = new();

    private DateTime Today => _world.Session.DateManager.gameDate;

    [Fact]
    public void Moving_keeps_the_last_club()
    {
        var player = _world.AddPlayer(_world.Mine);
        player.SetClub(_world.Mine);
        Assert.Equal(0, player.LastClubID);

        player.SetClub(_world.Other);
        Assert.Equal((8, 7), (player.ClubID, player.LastClubID));

        player.Wage = 500;
        player.SetClub(null);
        Assert.Equal((159, 8, 0), (player.ClubID, player.LastClubID, player.Wage));
        Assert.InRange(player.Morale, 40, 60);
    }

    [Fact]
    public void A_contract_ends_on_its_day_until_it_is_loaded_again()
    {
        var player = _world.AddPlayer(_world.Mine);
        player.SetContract(Today, Today.AddDays(100));
        Assert.Equal((100, 14, 3), (player.GetRemainingContractDays(), player.GetRemainingContractWeeks(), player.GetRemainingContractMonths()));
        Assert.Equal(("6/7/2019", "06/30/2019"), (player.ContractStart, player.ContractEnd));

        player.InitialiseContract();
        Assert.Equal(23, player.GetRemainingContractDays());
        player.SetClub(null);
        Assert.Equal((0, -1), (player.GetRemainingContractDays(), player.GetTimeInJob()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_renewal_is_paid_by_the_club_of_the_contract(bool onLoan)
    {
        var player = _world.AddPlayer(_world.Mine);
        player.SetContract(Today, new DateTime(2021, 6, 30));
        player.Wage = 10_000;
        player.SetWontRenewContract();
        if (onLoan)
        {
            player.LoanOut();
            player.SetClub(_world.Other);
            player.Wage = 2_000;
        }

        player.ContractWage = 12_000;
        player.ExtendContract(2, -1);

        Assert.Equal(2023, player.GetContractExpiryYear());
        Assert.False(player.GetWontRenewContract());
        Assert.Equal(onLoan ? 2_000 : 12_000, player.Wage);
        Assert.Equal((int)(0.05f * 12_000 * 2 * 52), _world.Mine._financeController._twTransferCosts);
        Assert.Equal(0, _world.Other._financeController._twTransferCosts);
    }

    /// <summary>What each step makes of the transfer states 0 to 4.</summary>
    [Theory]
    [InlineData("list", 1, 1, 2, 3, 4)]
    [InlineData("block", 2, 2, 2, 4, 4)]
    [InlineData("loan", 3, 3, 4, 3, 3)]
    [InlineData("return", 0, 1, 2, 0, 2)]
    [InlineData("reset", 0, 0, 0, 3, 3)]
    public void Transfer_states_follow_from_one_another(string step, params int[] expected)
    {
        for (var state = 0; state < expected.Length; state++)
        {
            var player = _world.AddPlayer(_world.Mine);
            player.TransferState = state;
            if (player.IsTransferListed())
                TransferMarket.Instance.ListPlayer(player);
            switch (step)
            {
                case "list": player.TransferListPlayer(1000); break;
                case "block": player.BlockTransfers(); break;
                case "loan": player.LoanOut(); break;
                case "return": player.RemoveFromLoan(); break;
                case "reset": player.ResetPlayerTransferState(); break;
            }
            Assert.Equal(expected[state], player.TransferState);
            Assert.Equal(player.IsTransferListed(), TransferMarket.Instance.IsPlayerTransferListed(player));
        }
    }

    [Theory]
    [InlineData(50, 12, 1000, false)]
    [InlineData(50, 11, 1000, true)]
    [InlineData(50, 12, 50, true)]
    public void A_happier_player_thinks_again_if_there_is_time(float morale, float change, int daysLeft, bool refuses)
    {
        var player = _world.AddPlayer(_world.Mine);
        player.SetContract(Today, Today.AddDays(daysLeft));
        player.SetWontRenewContract();
        player.Morale = morale;
        player.AdjustMorale(change);
        Assert.Equal(refuses, player.GetWontRenewContract());
    }

    [Fact]
    public void Nobody_says_that_he_wont_sign_again_when_he_has_just_signed()
    {
        var player = _world.AddPlayer(_world.Mine);
        player.SetContract(Today, Today.AddYears(5));
        player.AdjustMorale(-41);
        Assert.Empty(TickerTapeList.Instance.tickerMessages);
        Assert.False(player.GetWontRenewContract());

        DateManager.Instance.SetDate(Today.AddMonths(6));
        player.AdjustMorale(-1);
        Assert.Single(TickerTapeList.Instance.tickerMessages);
    }

    [Fact]
    public void A_miserable_player_says_so_once_and_refuses()
    {
        var player = _world.AddPlayer(_world.Mine);
        player.AdjustMorale(-41);
        player.AdjustMorale(-5);
        var told = Assert.Single(TickerTapeList.Instance.tickerMessages);
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.PlayerVeryUnhappy, told.panelType);
        Assert.Equal((14, true, "Won tRenew"), (player.Morale, player.GetWontRenewContract(), player.GetContractStatusString()));
    }

    [Theory]
    [InlineData(32, PlayingPosition.CF, 0)]
    [InlineData(33, PlayingPosition.CF, 0.15)]
    [InlineData(40, PlayingPosition.CF, 1)]
    [InlineData(40, PlayingPosition.GK, 0.64)]
    public void Old_free_agents_give_up(int age, PlayingPosition position, double share)
    {
        var retired = 0;
        for (var i = 0; i < 1000; i++)
        {
            var player = _world.AddPlayer(age: age);
            player.Position = position;
            player.FreeAgentRetirementCheck();
            retired += player.ClubID == ClubIds.JustRetired ? 1 : 0;
        }
        Assert.Equal(share, retired / 1000.0, 0.05);
        Assert.Equal(retired, _world.Session.DataManager.EmptyPlayers.Count);
    }

    [Fact]
    public void Ages_compare_days_of_the_year()
    {
        var player = new Player { DateOfBirth = "3/1/1992" };
        _world.Session.DateManager.SetDate(new DateTime(2019, 3, 1));
        Assert.Equal(26, player.GetAge());
        _world.Session.DateManager.SetDate(new DateTime(2019, 3, 2));
        Assert.Equal(27, player.GetAge());

        player.DateOfBirth = "yesterday";
        Assert.Equal(25, player.GetAge());
        Assert.Equal("1993-03-30", player.DateOfBirth);
    }
}
