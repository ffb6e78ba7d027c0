using static Pitchwright.Simulation.MatchEngine;

namespace Pitchwright.Simulation.Tests;

/// <summary>What is written down of a match, and told of it, is what happened on the pitch.</summary>
public class MatchAccountTests
{
    [Fact]
    public void Every_shot_stands_with_who_took_it_and_nobody_meets_his_own_ball()
    {
        var world = new MatchWorld();
        var (shots, seen) = (new List<(Player Shooter, bool OnTarget)>(), new HashSet<ShotType>());
        Player? crosser = null;
        var helped = 0;
        var engine = new MatchEngine(world.Session);
        engine.Cross_Event += Meet;
        engine.CornerTaken_Event += Meet;
        engine.ShotMade_Event += (shooter, onTarget, type) => Note(shooter, onTarget, type);
        engine.GoalScored_Event += (shooter, type) =>
        {
            Note(shooter, onTarget: true, type);
            if (IsFromTheWing(type))
                Assert.Equal(helped + 1, crosser!._lastMatchStats._assists);
        };

        for (var match = 0; match < 300; match++)
        {
            shots.Clear();
            var fixture = world.Meet();
            engine.QuickSimFixture(fixture, forceLoss: false);
            foreach (var club in new[] { world.Home, world.Away })
            {
                var (players, figures) = (MatchFacts.WhoPlayed(club), fixture.GetTeamStats(club == world.Home)!);
                Assert.All(players, player => Assert.Equal(shots.Count(shot => shot.Shooter == player), player._lastMatchStats._shots));
                var theirs = shots.Where(shot => shot.Shooter._currentClub == club).ToList();
                Assert.Equal(theirs.Count(shot => shot.OnTarget), figures._shotsOnTarget);
                Assert.Equal(theirs.Count, figures._shotsOnTarget + figures._shotsOffTarget);
            }
        }

        Assert.Equal(Enum.GetValues<ShotType>().Order(), seen.Order());

        void Meet(Player player) => (crosser, helped) = (player, player._lastMatchStats._assists);

        void Note(Player shooter, bool onTarget, ShotType type)
        {
            shots.Add((shooter, onTarget));
            seen.Add(type);
            Assert.Contains(shooter, shooter._squadRef!._activePlayers);
            if (IsFromTheWing(type))
                Assert.NotSame(crosser, shooter);
        }

        static bool IsFromTheWing(ShotType type) => type is ShotType.Cross or ShotType.FreekickCross or ShotType.Corner;
    }

    [Fact]
    public void Whoever_speaks_of_a_save_or_a_miss_knows_of_the_corner_that_follows()
    {
        var world = new MatchWorld();
        var engine = new MatchEngine(world.Session);
        var corners = 0;
        bool? isKnown = null;
        engine.KeeperSave_Event += (_, _) => isKnown = engine.IsCornerDue;
        engine.ShotMade_Event += (_, onTarget, _) => isKnown = onTarget ? null : engine.IsCornerDue;
        engine.Cross_Event += _ => isKnown = null;
        engine.CornerTaken_Event += _ => isKnown = null;
        engine.CornerGiven_Event += _ =>
        {
            Assert.NotEqual(false, isKnown);
            corners += isKnown == true ? 1 : 0;
        };
        for (var match = 0; match < 40; match++)
            engine.QuickSimFixture(world.Meet(), forceLoss: false);
        Assert.True(corners > 20);
    }

    [Fact]
    public void Far_away_nobody_sets_up_his_own_goal()
    {
        var world = new MatchWorld(country: Country.Spain);
        world.TakeOver(world.Session.FindClub(Country.England, 1));
        var assists = 0;
        for (var match = 0; match < 200; match++)
        {
            new MatchEngine(world.Session).QuickSimFixture(world.Meet(), forceLoss: false);
            foreach (var players in new[] { world.Home, world.Away }.Select(MatchFacts.WhoPlayed))
            {
                var goals = players.Sum(player => player._lastMatchStats._goals);
                Assert.All(players, player => Assert.InRange(player._lastMatchStats._assists, 0, goals - player._lastMatchStats._goals));
                assists += players.Sum(player => player._lastMatchStats._assists);
            }
        }

        Assert.True(assists > 100);
    }

    [Fact]
    public void Nobody_sets_up_the_goals_that_a_forced_loss_denies()
    {
        var world = new MatchWorld(homeRating: 90);
        world.TakeOver(world.Home);
        for (var match = 0; match < 20; match++)
        {
            new MatchEngine(world.Session).QuickSimFixture(world.Meet(), forceLoss: true);
            Assert.All(MatchFacts.WhoPlayed(world.Home), player => Assert.Equal((0, 0), (player._lastMatchStats._goals, player._lastMatchStats._assists)));
        }
    }

    [Fact]
    public void Whoever_goes_off_leaves_the_ball_to_his_replacement()
    {
        var world = new MatchWorld();
        var engine = new MatchEngine(world.Session);
        engine.PrepFixture(world.Meet());
        engine.StartMatch();
        var squad = engine.GetTeam(0);
        var (off, on) = (squad._activePlayers[10]!, squad._reserves.First(player => player.Position == PlayingPosition.CF));
        squad.SubstitutePlayer(10, on);
        engine.ManualSubstitution(on, off);
        engine.SkipToEnd();

        Assert.Equal(0, off._lastMatchStats._successfulPasses + off._lastMatchStats._failedPasses);
        Assert.NotEqual(0, on._lastMatchStats._successfulPasses);
    }

    [Fact]
    public void A_shoot_out_ends_with_the_kick_that_decides_it()
    {
        var lengths = new HashSet<int>();
        for (ulong seed = 1; seed <= 60; seed++)
        {
            var world = new MatchWorld(seed: seed);
            var engine = new MatchEngine(world.Session);
            var kicks = new List<(bool Home, bool Goal)>();
            engine.GoalScored_Event += (taker, _) => kicks.Add((taker._currentClub == world.Home, true));
            engine.ShotMade_Event += (taker, _, _) => kicks.Add((taker._currentClub == world.Home, false));
            engine.PrepFixture(world.MeetForACup());
            engine.StartMatch();
            engine.PenaltyShootout();
            engine.SkipToEnd();

            lengths.Add(kicks.Count);
            Assert.Equal(kicks.Count, Enumerable.Range(1, 99).First(taken => IsDecided(kicks[..taken])));
        }

        Assert.True(lengths.Min() < 8 && lengths.Max() > 10);

        static bool IsDecided(List<(bool Home, bool Goal)> kicks)
        {
            var (home, away) = (Standing(kicks, home: true), Standing(kicks, home: false));
            return home.Goals > away.Goals + away.Left || away.Goals > home.Goals + home.Left;
        }

        static (int Goals, int Left) Standing(List<(bool Home, bool Goal)> kicks, bool home) =>
            (kicks.Count(kick => kick.Home == home && kick.Goal), Math.Max(5, (kicks.Count + 1) / 2) - kicks.Count(kick => kick.Home == home));
    }

    [Fact]
    public void Scorers_are_named_in_the_order_of_their_first_goals()
    {
        var world = new MatchWorld(homeRating: 90);
        var engine = new MatchEngine(world.Session);
        var scorers = new List<Player>();
        engine.GoalScored_Event += (scorer, _) => scorers.Add(scorer);
        for (var match = 0; match < 20; match++)
        {
            scorers.Clear();
            engine.QuickSimFixture(world.Meet(), forceLoss: false);
            Assert.Equal(scorers.Distinct().Where(scorer => scorer._currentClub == world.Home), MatchFacts.Scorers(world.Home));
        }
    }

    [Fact]
    public void A_last_minute_winner_is_the_goal_that_puts_a_side_in_front()
    {
        var world = new MatchWorld(homeRating: 90);
        world.TakeOver(world.Home);
        var engine = new MatchEngine(world.Session);
        var leads = new List<int>();
        engine.GoalScored_Event += (scorer, _) =>
        {
            if (scorer._currentClub == world.Home && engine.GetRemainingMatchDurationInMinutes() <= 1)
                leads.Add(engine._hGoals - engine._aGoals);
        };
        while (!leads.Contains(1))
        {
            Assert.DoesNotContain(AchievementManager.Achievement.ScoreLastMinuteWinner, Honours.Unlocked);
            engine.QuickSimFixture(world.Meet(), forceLoss: false);
        }

        Assert.Contains(AchievementManager.Achievement.ScoreLastMinuteWinner, Honours.Unlocked);
        Assert.Contains(leads, lead => lead > 1);
    }
}
