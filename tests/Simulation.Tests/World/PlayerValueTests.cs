namespace Pitchwright.Simulation.Tests;

public class PlayerValueTests
{
    private readonly PersonsWorld _world = new();

    [Theory]
    [InlineData(40, 250)]
    [InlineData(58, 250)]
    [InlineData(70, 3200)]
    [InlineData(81.99f, 49_900)]
    [InlineData(82, 60_000)]
    [InlineData(88, 120_000)]
    [InlineData(99, 120_000)]
    public void Ratings_have_their_lowest_wage(float overall, float wage) =>
        Assert.Equal(wage, new Player { Overall = overall }.GetMinimumWage(), wage * 0.01f);

    [Theory]
    [InlineData(125, 100)]
    [InlineData(175, 200)]
    public void Wages_come_in_fifties(float amount, int rounded) => Assert.Equal(rounded, Player.RoundWage(amount));

    [Fact]
    public void Prices_follow_status_age_and_the_wish_to_sell()
    {
        SetAverageWage(_world.Other, 10_000);
        var player = _world.AddPlayer(_world.Other, age: 25);

        Assert.Equal(4_500_000, player.GetGenericPlayerValuation());
        Assert.Equal(4_500_000, player.GetMinTransferFee(listed: false));
        Assert.Equal(3_400_000, player.GetMinTransferFee(listed: true));
        Assert.Equal(70 * 10_000 * 5, player.GetBaseValueToClub(_world.Other), 100f);

        player.DateOfBirth = "6/1/1984";
        Assert.Equal(2_700_000, player.GetMinTransferFee(listed: false), 200_000f);

        player.SetSquadStatus(SquadStatus.None);
        Assert.Equal((0, 0), (player.GetGenericPlayerValuation(), player.GetMinTransferFee(false)));
    }

    [Fact]
    public void A_listed_player_costs_no_more_than_his_price()
    {
        SetAverageWage(_world.Other, 10_000);
        var player = _world.AddPlayer(_world.Other);
        player.SetContract(new DateTime(2019, 6, 7), new DateTime(2024, 6, 30));
        Assert.Equal(4_500_000 * 1.25f, player.GetMinFeeThatTheClubWillAccept(), 100f);

        player.TransferListPlayer(1_000_000);
        Assert.Equal(1_000_000, player.GetMinFeeThatTheClubWillAccept());
    }

    [Fact]
    public void Demands_leave_room_to_talk()
    {
        SetAverageWage(_world.Mine, 3_000);
        foreach (var player in new[] { _world.AddPlayer(), _world.AddPlayer(_world.Other), _world.AddPlayer(_world.Mine) })
        {
            player.Wage = player.GetClub() is null ? 0 : 3_000;
            for (var i = 0; i < 50; i++)
            {
                player.GetNewMinimumAndAgentDemands(_world.Mine, out var demands, out var minimum);
                Assert.InRange(demands, 4_000, 15_000);
                Assert.InRange(minimum, 3_200, demands);
            }
        }
    }

    [Theory]
    [InlineData(30, 1)]
    [InlineData(28, 0)]
    [InlineData(24, 0)]
    [InlineData(22, -1)]
    public void The_old_are_easier_to_attract(int age, float bonus)
    {
        var player = _world.AddPlayer(age: age);
        Assert.Equal(_world.Mine.GetClubAttractiveness() + bonus, player.GetAttractiveness(_world.Mine), 0.001f);
        player.Overall = player.GetAttractiveness(_world.Mine) + 1.5f;
        Assert.False(player.IsPlayerAttractedToClub(_world.Mine));
        Assert.True(player.CanPlayerBePersuadedToJoinClub(_world.Mine));
        Assert.False(player.IsPlayerAttractedToClub(null));
    }

    private static void SetAverageWage(Club club, int wage)
    {
        var budget = club._financeController;
        budget.WageBudget = wage * (52 * club._squadController.GetDefaultTargetSquadSize() + 468);
        Assert.Equal(wage, budget.GetAverageWage());
    }
}
