namespace Pitchwright.Simulation.Tests;

public class WatchedMatchTests
{
    private const float Frame = 1f / 60;

    [Fact]
    public void ACupTieRunsFrameByFrameToTheLastPenalty()
    {
        for (ulong seed = 1; seed < 500; seed++)
        {
            var world = new MatchWorld(seed: seed);
            var fixture = world.MeetForACup();
            world.TakeOver(world.Home);
            var engine = new MatchEngine();
            var events = Listen(engine);
            var breaks = 0;
            engine.EndOfHalf_Event += _ => engine.Pause();
            engine.PrepFixture(fixture);
            engine.StartMatch();
            engine.SetSpeed(3);

            for (var frame = 0; engine.IsActive; frame++)
            {
                Assert.InRange(frame, 0, 10_000);
                engine.Update(Frame);
                if (!engine.IsPaused)
                    continue;
                var ticks = engine.GetMatchTime();
                engine.Update(Frame);
                Assert.Equal(ticks, engine.GetMatchTime());
                if (breaks++ == 0)
                    ChangeKeepers(engine);
                engine.SetSpeed(breaks);
                engine.Resume();
            }

            if (!fixture.WentToPenalties())
                continue;

            Assert.Equal(["Half 1", "Half 2", "Half 3", "Half 4", "Shoot-out", "Ended", "End of match"], events);
            Assert.Equal(7200, engine.GetMatchTime());
            Assert.Equal(fixture.HomeMatchScore, fixture.AwayMatchScore);
            Assert.NotNull(fixture.GetWinner());
            Assert.Equal((fixture._homeScore, fixture._awayScore), (engine._hGoals, engine._aGoals));
            Assert.Equal(fixture.HomeMatchScore, fixture.GetTeamStats(true)!._goals);
            Assert.Equal(1, world.User._allTimeRecords._played);
            return;
        }

        Assert.Fail("No tie went to penalties");
    }

    [Fact]
    public void AFramePlaysOneTickAtMostAndNoneWhileHeld()
    {
        var engine = Start(new MatchWorld());
        var ticks = 0;
        engine.MatchUpdated_Event += () => ticks++;

        engine.Update(1);
        engine.Update(1);
        Assert.Equal(2, ticks);

        engine.Pause();
        engine.Pause();
        engine.Resume();
        engine.Update(1);
        Assert.Equal(2, ticks);

        engine.Resume();
        engine.AddDelay(1);
        engine.Update(0.4f);
        engine.Update(0.4f);
        Assert.Equal(2, ticks);
        engine.Update(0.4f);
        Assert.Equal(3, ticks);
    }

    [Fact]
    public void TheClockStandsInAddedTimeAndStartsTheNextHalfOnTheHour()
    {
        var engine = Start(new MatchWorld());
        engine.Update(1);
        Assert.Equal(("0:06", "1'"), (engine.GetMatchTimeString(false), engine.GetMatchTimeString(true)));

        while (!engine.GetMatchTimeString(false).Contains('('))
            engine.Update(1);
        var announced = engine.GetMatchTimeString(false);
        Assert.Equal("45+1'", engine.GetMatchTimeString(true));

        engine.Update(1);
        Assert.Equal(2700, engine.GetMatchTime());

        var added = 1;
        for (; engine._stateIndex == 1; added++)
            engine.Update(1);
        Assert.Equal($"45:00(+{Math.Ceiling(added / 10f)})", announced);
        Assert.Equal(("45:00", "46'"), (engine.GetMatchTimeString(false), engine.GetMatchTimeString(true)));
        Assert.True(engine.CanAlterPlaystlye);
        Assert.Equal(45, engine.GetRemainingMatchDurationInMinutes());

        engine.Update(1);
        Assert.Equal(1, engine._teamOnBall);
    }

    [Fact]
    public void ALeagueMatchMayEndLevelAndIsSkippedInOneGo()
    {
        var drawn = 0;
        for (ulong seed = 1; seed <= 40; seed++)
        {
            var world = new MatchWorld(seed: seed);
            var fixture = world.Meet();
            var engine = Start(world, fixture);
            var events = Listen(engine);
            engine.Pause();
            engine.SkipToEnd();

            Assert.Equal(["Skip", "Half 1", "Ended", "End of match"], events);
            Assert.Equal(5400, engine.GetMatchTime());
            Assert.True(fixture._played);
            drawn += fixture.GetWinner() == null ? 1 : 0;
        }

        Assert.InRange(drawn, 1, 30);
    }

    [Fact]
    public void AFixtureKeepsItsFiguresWhenTheClubsPlayOn()
    {
        var world = new MatchWorld();
        var first = world.Meet();
        Start(world, first).SkipToEnd();
        var passes = first.GetTeamStats(true)!._successfulPasses;

        Start(world, world.Meet()).SkipToEnd();

        Assert.True(passes > 0);
        Assert.Equal(passes, first.GetTeamStats(true)!._successfulPasses);
    }

    private static MatchEngine Start(MatchWorld world, Fixture? fixture = null)
    {
        var engine = new MatchEngine(world.Session);
        engine.PrepFixture(fixture ?? world.Meet());
        engine.StartMatch();
        return engine;
    }

    private static void ChangeKeepers(MatchEngine engine)
    {
        var squad = engine.GetTeam(0);
        var changes = squad._stats._subsMade;
        var (off, on) = (squad._activePlayers[0]!, squad._reserves.First(player => player.Position == PlayingPosition.GK));
        squad.SubstitutePlayer(0, on);
        engine.ManualSubstitution(on, off);
        Assert.Equal(0, on.GetLastActiveIndex());
        Assert.Equal((2700, 2700, changes + 1), (on._lastMatchStats._startTime, off._lastMatchStats._endTime, squad._stats._subsMade));
    }

    private static List<string> Listen(MatchEngine engine)
    {
        var events = new List<string>();
        engine.SkipMatch_Event += () => events.Add("Skip");
        engine.EndOfHalf_Event += half => events.Add("Half " + half);
        engine.PenaltyShootout_Event += () => events.Add("Shoot-out");
        engine.MatchEnded_Event += () => events.Add("Ended");
        engine.EndOfMatch_Event += () => events.Add("End of match");
        return events;
    }
}
