namespace Pitchwright.Simulation.Tests;

public class PlayerFitnessTests
{
    private readonly PersonsWorld _world = new();

    [Theory]
    [InlineData(3, 181, 362, "Approx 12 months")]
    [InlineData(42, 2, 4, "Up to 1 week")]
    [InlineData(13, 10, 20, "Approx 3 weeks")]
    public void An_injury_takes_twice_its_estimate_and_the_player_reads_the_real_time(int kind, int estimate, int days, string text)
    {
        var player = _world.AddPlayer();
        player.InjurePlayer(kind);
        Assert.Equal((estimate, days), (player.GetEstimatedDaysLeftUntilRecovery(), player.GetDaysUntilFit()));
        Assert.Equal(text, player.GetEstimatedDaysLeftUntilRecoveryString());

        for (var day = 1; day <= days; day++)
        {
            Assert.True(player.IsInjured());
            player.UpdateRecovery();
        }
        Assert.Equal((false, 60), (player.IsInjured(), player.Fitness));
    }

    [Fact]
    public void A_good_medical_centre_halves_long_injuries()
    {
        _world.Mine.MedicalLevel = 5;
        var grave = _world.AddPlayer(_world.Mine);
        var mild = _world.AddPlayer(_world.Mine);
        grave.InjurePlayer(3);
        mild.InjurePlayer(24);

        Assert.Equal((35, 10), (grave.Fitness, mild.Fitness));
        var told = Assert.Single(TickerTapeList.Instance.tickerMessages);
        Assert.Equal((TickerTapeEntry.TickerTapePanelType.PhysioSendPlayerRehab, (int)grave._pID), (told.panelType, told.param1));
        Assert.True(told.delay > 1, "He speaks of the injury itself a day after the match.");
    }

    [Fact]
    public void Injuries_come_in_bands()
    {
        var counts = new int[4];
        for (var i = 0; i < 20_000; i++)
        {
            Assert.InRange(InjuryData.GetRandomInjury(mildOnly: true), 24, 47);
            counts[InjuryData.GetRandomInjury(mildOnly: false) switch { < 4 => 0, < 12 => 1, < 24 => 2, _ => 3 }]++;
        }
        Assert.Equal([1, 2, 7, 10], counts.Select(count => (int)Math.Round(count / 1000.0)));
        Assert.Equal((0, ""), (InjuryData.GetInjuryHealRate(-1), InjuryData.GetInjuryName(48)));
    }

    [Fact]
    public void Rest_counts_across_the_turn_of_a_season()
    {
        var player = _world.AddPlayer(_world.Other, age: 21);
        var calendar = _world.Session.DateManager;
        calendar.SetDate(new DateTime(2020, 6, 5));
        player.UpdateFitnessLevel();
        player.Fitness = 50;

        calendar.SetDate(new DateTime(2020, 6, 8));
        player.DateOfBirth = "1/1/1999";
        player.UpdateFitnessLevel();

        Assert.Equal(50 + 2 * 5.06625f, player.Fitness, 0.01f);
    }

    [Fact]
    public void Who_was_injured_trains_from_the_day_of_his_return()
    {
        var player = _world.AddPlayer(_world.Other, age: 21);
        var calendar = _world.Session.DateManager;
        player.UpdateFitnessLevel();
        player.InjurePlayer(13);
        while (player.IsInjured())
        {
            calendar.SetDate(Today.AddDays(1));
            player.UpdateFitnessLevel();
            player.UpdateRecovery();
        }

        calendar.SetDate(Today.AddDays(1));
        player.UpdateFitnessLevel();
        Assert.Equal(60 + 5.06625f, player.Fitness, 0.01f);
    }

    [Fact]
    public void Condition_and_morale_make_the_match()
    {
        var player = _world.AddPlayer(age: 25);
        player.Defending = 100;
        player.Morale = 0;
        player.AdjustMatchSharpness(-200);
        player.ApplyFitnessChange(-200);
        Assert.Equal(90.25f, player.GetDefense(true), 0.001f);

        player.ApplyFitnessChange(500);
        player.AdjustMatchSharpness(200);
        player.Morale = 100;
        player.UpdateMatchModifiers();
        Assert.Equal(100, player.GetDefense(true), 0.001f);

        player.DecrementFitness(4);
        Assert.Equal(99, player.Fitness, 0.001f);
    }

    [Theory]
    [InlineData(36, 3, 150, true)]
    [InlineData(36, 3, 152, false)]
    [InlineData(36, 2, 150, false)]
    [InlineData(26, 3, 150, false)]
    public void A_grave_injury_can_end_a_career_on_one_day(int age, int kind, int daysLeft, bool ends)
    {
        var player = _world.AddPlayer(age: age);
        player.InjurePlayer(kind);
        player.Fitness = 60 - daysLeft * player.GetDailyFitnessIncrease();
        Assert.Equal(ends, player.CheckForInjuryRetirement());
    }
}
