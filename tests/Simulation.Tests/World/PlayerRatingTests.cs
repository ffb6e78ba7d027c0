namespace Pitchwright.Simulation.Tests;

public class PlayerRatingTests
{
    private readonly PersonsWorld _world = new();

    [Theory]
    [InlineData(7, 2, 0.2f, 0.25f)]
    [InlineData(14, 0.573f, 3, 0.573f)]
    [InlineData(21, 0.15f, 0.2f, 2)]
    [InlineData(28, 0.15f, 0.2f, 2)]
    public void The_row_decides_what_counts(int row, float defence, float possession, float attack)
    {
        var weights = RowWeights.At(row);
        Assert.Equal(defence, weights.Defence, 0.01f);
        Assert.Equal(possession, weights.Possession, 0.01f);
        Assert.Equal(attack, weights.Attack, 0.01f);
    }

    [Theory]
    [InlineData(PlayingPosition.CB, 3, 14, 58)]
    [InlineData(PlayingPosition.CB, 4, 14, 62)]
    [InlineData(PlayingPosition.CB, 16, 14, 62)]
    [InlineData(PlayingPosition.CB, 17, 14, 58)]
    [InlineData(PlayingPosition.WF, 17, 14, 62)]
    [InlineData(PlayingPosition.WF, 10, 14, 58)]
    [InlineData(PlayingPosition.WF, 3, 0, 22)]
    public void A_place_suits_a_player_or_not(PlayingPosition position, int x, int y, float expected)
    {
        var player = Even(position);
        player.SetActivePosition(3, new PitchCoord(x, y));
        Assert.Equal(expected, player.GetRatingForLocation(new PitchCoord(x, y)), 0.001f);
        Assert.Equal(expected, player.GetActiveRating(), 0.001f);
    }

    [Fact]
    public void Selection_counts_fit_position_and_rest()
    {
        var player = _world.AddPlayer(age: 30);
        player.Defending = player.Midfielding = player.Attacking = player.Finishing = 60;
        player.Fitness = 90;
        player.AdjustMatchSharpness(-35);

        Assert.Equal(6200, player.GetSelectionRating(new PitchCoord(10, 14)));
        Assert.Equal(5900, player.GetSelectionRating(new PitchCoord(10, 6)));
        Assert.Equal(5500, player.GetSelectionRating(new PitchCoord(1, 14)));
        Assert.Equal(6200 - 1000 + 1800 - 600, player.GetSelectionRating(new PitchCoord(10, 14), restPlayers: true));
    }

    [Fact]
    public void The_training_focus_helps_his_own_players_at_that_one_thing()
    {
        var (player, opponent) = (Even(PlayingPosition.CM), Even(PlayingPosition.CM));
        player.SetClub(_world.Mine);
        opponent.SetClub(_world.Other);
        Assert.Equal(60, opponent.GetFinishing(false));
        Assert.Equal(60 * 1.03f, player.GetFinishing(false), 0.3f);
        Assert.Equal(60, player.GetDefense(false));
        Assert.Equal(20, player.GetGoalkeeping(true));
        Assert.Equal(200, player.GetDefense(true, 9));
    }

    [Theory]
    [InlineData(PlayingPosition.FB, 68, 58, 48, 66.44f)]
    [InlineData(PlayingPosition.CDM, 65, 63, 50, 64.39f)]
    public void Retraining_has_its_price(PlayingPosition target, float defending, float midfielding, float attacking, float overall)
    {
        var player = new Player { Position = PlayingPosition.CB, Defending = 70, Midfielding = 60, Attacking = 50, Finishing = 40, Overall = 66 };
        player.SwitchPosition(target);
        Assert.Equal((target, defending, midfielding, attacking, 40),
            (player.Position, player.Defending, player.Midfielding, player.Attacking, player.Finishing));
        Assert.Equal(overall, player.Overall, 0.01f);
    }

    [Theory]
    [InlineData(74.9f, SquadStatus.FirstString, false)]
    [InlineData(75f, SquadStatus.Reserves, true)]
    public void A_star_stands_out_from_his_club(float overall, SquadStatus status, bool expected)
    {
        var player = _world.AddPlayer(_world.Other, overall: overall);
        player.SetSquadStatus(status);
        Assert.Equal(expected, player.IsStarPlayer());
        player.SetClub(null);
        Assert.False(player.IsStarPlayer());
    }

    private static Player Even(PlayingPosition position) =>
        new() { Position = position, Goalkeeping = 20, Defending = 60, Midfielding = 60, Attacking = 60, Finishing = 60, Overall = 62 };
}
