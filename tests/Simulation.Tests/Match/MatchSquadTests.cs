using static Pitchwright.Simulation.GamePlan;

namespace Pitchwright.Simulation.Tests;

public class MatchSquadTests
{
    [Fact]
    public void APlanBendsWhatWasChosenUntilItIsCancelled()
    {
        var squad = new MatchSquad { _formation = FormationID._541, _playStyle = PlayStyle.Counter, gamePlan = AllOutAttack };

        Assert.Equal(FormationID._343, squad.GetFormation(true));
        Assert.Equal(PlayStyle.LongBall, squad.GetPlayStyle(true));
        Assert.Equal(DefensiveTactic.HighPressing, squad.GetDefensiveTactic(true));
        Assert.Equal(Mentality.Attacking, squad.GetMentality(true));
        Assert.Equal(FormationID._541, squad.GetFormation(false));

        squad.CancelGamePlan();
        Assert.Equal(FormationID._541, squad.GetFormation(true));
    }

    [Fact]
    public void NoStyleStaysNoStyleUnderEveryPlan()
    {
        foreach (var plan in Enum.GetValues<GamePlan>())
            Assert.Equal((PlayStyle)0, new MatchSquad { gamePlan = plan }.GetPlayStyle(true));
    }

    [Theory]
    [InlineData(60, 40, true, AllOutAttack)]
    [InlineData(60, 40, false, Attacking)]
    [InlineData(65, 60, true, Normal)]
    [InlineData(55, 60, false, Normal)]
    [InlineData(45, 60, false, Cautious)]
    [InlineData(40, 60, false, VeryDefensive)]
    public void ASideStartsAsItsStrengthAllows(int ours, int theirs, bool atHome, GamePlan plan)
    {
        var squad = new MatchSquad();
        squad.PrepareGamePlan(ours, theirs, atHome);
        Assert.Equal(plan, squad.gamePlan);
    }

    [Theory]
    [InlineData(20, true, 0, 5, false, false, Normal)]
    [InlineData(31, true, 0, 2, false, false, AllOutAttack)]
    [InlineData(60, true, 2, 0, false, false, Cautious)]
    [InlineData(60, true, 2, 0, false, true, Normal)]
    [InlineData(75, true, 2, 0, false, true, VeryDefensive)]
    [InlineData(75, true, 1, 0, false, false, Cautious)]
    [InlineData(75, true, 0, 0, false, false, Attacking)]
    [InlineData(75, true, 0, 1, false, false, AllOutAttack)]
    [InlineData(75, false, 1, 0, false, false, VeryDefensive)]
    [InlineData(75, false, 1, 1, false, false, Cautious)]
    [InlineData(75, false, 0, 1, false, false, Attacking)]
    [InlineData(75, false, 0, 2, false, false, AllOutAttack)]
    [InlineData(75, false, 1, 1, true, false, Normal)]
    public void TheMatchChangesThePlan(int minute, bool atHome, int ours, int theirs, bool cancelled, bool changedBefore, GamePlan plan)
    {
        var squad = new MatchSquad { gamePlan = Normal, ignoreGamePlan = cancelled, planAlteredPreMatch = changedBefore };
        squad.UpdateGamePlan(70, 70, atHome, ours, theirs, minute, 90 - minute);
        Assert.Equal(plan, squad.gamePlan);
        Assert.Equal(Normal, squad.previousGamePlan);
    }

    [Theory]
    [InlineData(60, -2, Cautious)]
    [InlineData(75, -1, Attacking)]
    [InlineData(75, -2, AllOutAttack)]
    [InlineData(75, 1, VeryDefensive)]
    public void TowardsTheEndOfATieItsFirstMatchCounts(int minute, int leadBefore, GamePlan plan)
    {
        var squad = new MatchSquad();
        squad.UpdateGamePlan(70, 70, atHome: true, ourGoals: minute == 60 ? 2 : 1, oppGoals: 0, minute, 90 - minute, leadBefore);
        Assert.Equal(plan, squad.gamePlan);
    }

    [Fact]
    public void AMissingPlayerWeakensHisLine()
    {
        var squad = new MatchWorld().Home._squadController.GetMatchDaySquad();
        var (defence, middle) = (squad.GetDefensiveRating(true, true), squad.GetMidRating(true, true));

        squad._activePlayers[1] = null;

        Assert.InRange(squad.GetDefensiveRating(true, true), defence * 0.7f, defence * 0.9f);
        Assert.InRange(squad.GetMidRating(true, true), middle * 0.95f, middle * 0.999f);
    }

    [Theory]
    [InlineData(300_000, 0)]
    [InlineData(300_001, 5)]
    [InlineData(600_001, 10)]
    [InlineData(1_000_001, 15)]
    public void RichUsersMeetBetterDrilledOpponentsOfTheirOwnStaff(int coins, int points)
    {
        var world = new MatchWorld();
        var squad = world.Home._squadController.GetMatchDaySquad();
        world.User._coins = 0;
        squad._staffMod = 0;
        squad.GetStaffMod();
        var poor = squad._staffMod;

        world.User._coins = coins;
        squad._staffMod = 0;
        squad.GetStaffMod();

        Assert.Equal(poor - points * 0.005f, squad._staffMod, 4);
    }

    [Fact]
    public void TheStaffCountWithinLimitsAndAreRatedOnce()
    {
        var squad = new MatchWorld().Home._squadController.GetMatchDaySquad();
        squad._staffMod = 1.2f;
        Assert.Equal(1.04f, squad.GetStaffMod());
        Assert.Equal(1.2f, squad._staffMod);
    }

    [Fact]
    public void WhoHasLeftThePitchDoesNotComeBack()
    {
        var squad = new MatchWorld().Home._squadController.GetMatchDaySquad();
        var place = FormationManager.GetPositionOrigin(squad._formation, 9);
        var best = squad.GetBestSub(place)!;

        var off = squad._activePlayers[9]!;
        squad.SubstitutePlayer(9, best);
        best._lastMatchStats._endTime = 3600;
        squad.SubstitutePlayer(9, off);

        Assert.Same(off, squad._activePlayers[9]);
        Assert.NotSame(best, squad.GetBestSub(place));
        Assert.Contains(best, squad._reserves);
    }

    [Fact]
    public void AnEmptyPlaceHasNoFitness()
    {
        var squad = new MatchWorld().Home._squadController.GetMatchDaySquad();
        foreach (var player in squad._activePlayers)
            player!.Fitness = 90;
        squad._activePlayers[4] = null;
        Assert.Equal(81, squad.GetFitnessRating());
    }

    [Fact]
    public void StatisticsAddUpToNothingWithoutAMatch()
    {
        var stats = new MatchStats();
        Assert.Equal(0, stats.GetPassAccuracy());

        (stats._successfulPasses, stats._failedPasses, stats._shotsOnTarget, stats._shotsOffTarget) = (7, 2, 2, 1);
        stats._matchesPlayed = 4;
        Assert.Equal(77, stats.GetPassAccuracy());

        stats.Clear();
        Assert.Equal((5, 0), (stats._matchesPlayed, stats._shotsOnTarget));
    }
}
