/*
 * Checks the rules beneath the match day: what changes cost and when the manager refuses them,
 * what the commentator may say and repeat, how the shoot-out board fills and how the tables
 * rotate. Tests that need an engine kick off a MatchGame; the others only use the world that a
 * HubGame or MatchGame loads. Commentary and random moves draw on an Rng seeded with 1 and are
 * drawn many times, because one draw shows only one wording.
 */
using System.Text.RegularExpressions;

namespace Pitchwright.Game.Tests;

/// <summary>The rules behind the match day's screens, in a world of real clubs.</summary>
public class MatchRulesTests
{
    [Fact]
    public void The_manager_judges_changes_by_their_cost_and_by_the_last_ones_made()
    {
        using var match = new MatchGame();
        match.KickOff();
        var changes = MatchGame.Panel<MatchChangesPanel>().Changes;
        changes.Squad._manager!.Personality = 3;
        changes.Reset();
        (int From, int To, int Cost, string Thoughts)[] steps =
        [
            (12, 13, 0, ScriptTerms.ManagerThoughtsNoChanges),
            (12, 2, 3, ScriptTerms.ManagerThoughtsChangesAcceptable),
            (3, 13, 6, ScriptTerms.ManagerThoughtsCanAgree),
            (14, 4, 9, ScriptTerms.ManagerThoughtsNotHappy),
            (8, 9, 11, ScriptTerms.ManagerThoughtsTooMuchInterference),
        ];
        // The costs are running totals, as the moves pile up without a Reset: swapping two
        // substitutes is free, each of the next three moves brings a substitute on for 3, and
        // swapping two players on the pitch adds 2, which gives 0, 3, 6, 9, 11.
        foreach (var (from, to, cost, thoughts) in steps)
        {
            changes.Move(from, to);
            Assert.Equal((cost, thoughts), (changes.Cost, changes.Thoughts));
        }

        // At 11 the manager refuses the plan as a whole, so none of its substitutions is counted.
        Assert.False(changes.ApplyChanges());
        Assert.Equal(0, changes.Squad._stats._subsMade);

        changes.Reset();
        changes.Move(12, 2);
        Assert.True(changes.ApplyChanges());
        Assert.False(changes.CanMove(12, 2));
        changes.Move(13, 3);
        // The 3 spent on the applied change still weighs: another substitution for 3 brings the
        // thoughts that belong to 6 in the table.
        Assert.Equal((ScriptTerms.ManagerThoughtsCanAgree, 1, 3), (changes.Thoughts, changes.ChangesRemaining, match.Engine._playerMeddlingCost));
    }

    /// <summary>
    /// An initial is dropped only where the surname alone tells the player apart.
    /// </summary>
    [Fact]
    public void Two_of_a_name_keep_their_initials()
    {
        using var match = new MatchGame();
        var players = MyClub!._squadController.GetPlayers();
        (players[0].PlayerName, players[1].PlayerName, players[2].PlayerName) = ("G.Mossfield", "P.Mossfield", "P.Wetherlow");
        Assert.Equal(["G.Mossfield", "P.Mossfield", "Wetherlow"], players.Take(3).Select(player => player.ShirtName()));
    }

    [Fact]
    public void However_players_are_moved_every_substitution_is_one_pair()
    {
        using var match = new MatchGame();
        match.KickOff();
        var (changes, dice) = (MatchGame.Panel<MatchChangesPanel>().Changes, new Rng(1));
        changes.Reset();
        for (var move = 0; move < 500; move++)
        {
            changes.Move(dice.Range(0, LineUp.Places), dice.Range(0, LineUp.Places));
            // Nothing is applied between the moves, so _activePlayers stays the yardstick: a
            // player in the first MatchSquad.Size places is coming on exactly when he isn't in it,
            // and one beyond them is going off exactly when he is.
            foreach (var place in Enumerable.Range(0, LineUp.Places))
            {
                var (player, plays) = (changes.At(place)!, place < MatchSquad.Size);
                var played = changes.Squad._activePlayers.Contains(player);
                Assert.Equal((plays && !played, played && !plays), (changes.IsComingOn(player), changes.IsGoingOff(player)));
            }
        }
    }

    [Fact]
    public void The_commentator_has_words_for_everything_and_holds_back_the_outcome()
    {
        using var game = new HubGame();
        var (lines, players) = (new CommentaryLines(new Rng(1)), MyClub!._squadController.GetPlayers());
        var (one, other) = (players[0], players[1]);
        Assert.Equal([0.75f, 1.5f], lines.Shot(one, onTarget: false, MatchEngine.ShotType.Corner).Select(line => line.Delay));
        Assert.Equal([0, 1f], lines.Goal(one, MatchEngine.ShotType.Penalty).Select(line => line.Delay));
        Assert.Empty(lines.Foul(isPenalty: false, card: 0, one, other));

        // Half the turns have a last crosser and half have none; the remainders by 2 and 3 pair
        // both kinds of foul with the cards 0 to 2 within six turns.
        for (var turn = 0; turn < 400; turn++)
        {
            lines.lastCrosser = turn < 200 ? null : other;
            CommentaryLine[] said =
            [
                .. Enum.GetValues<MatchEngine.ShotType>().SelectMany(type => lines.Shot(one, false, type).Concat(lines.Goal(one, type))),
                .. lines.Foul(turn % 2 == 0, turn % 3, one, other),
                .. Enum.GetValues<GamePlan>().Select(plan => lines.Plan(MyClub, plan, turn % 2 == 0)),
                lines.Corner(one),
                .. lines.Deflection(one, MatchEngine.ShotType.LongShot),
                lines.Save(one, turn % 2 == 0),
            ];
            // At least four characters without a brace or underscore, which would betray an
            // unfilled placeholder or a bare key.
            Assert.All(said, line => Assert.Matches("^[^{_]{4,}$", line.Text));
        }
    }

    [Fact]
    public void A_miss_is_not_described_in_the_same_words_twice_in_a_dozen()
    {
        using var game = new HubGame();
        var (lines, player) = (new CommentaryLines(new Rng(1)), MyClub!._squadController.GetPlayers()[0]);
        var said = Enumerable.Range(0, 100).Select(_ => lines.Shot(player, false, MatchEngine.ShotType.LongShot).Last().Text).ToList();
        // Slides over all 89 windows of 12 among the 100 texts, so a repeat is caught wherever it
        // starts.
        for (var first = 0; first + 12 <= said.Count; first++)
            Assert.Equal(12, said.Skip(first).Take(12).Distinct().Count());
    }

    [Fact]
    public void Before_a_corner_nobody_holds_the_ball_or_has_a_goal_kick()
    {
        using var game = new HubGame();
        var (lines, player) = (new CommentaryLines(new Rng(1)), MyClub!._squadController.GetPlayers()[0]);
        for (var turn = 0; turn < 200; turn++)
        {
            // Without a parry the keeper could be said to hold the ball, and a miss could end in a
            // goal kick; isDead has to rule out both.
            CommentaryLine[] said = [lines.Save(player, parry: false, isDead: true), .. lines.Shot(player, false, MatchEngine.ShotType.LongShot, isDead: true)];
            Assert.All(said, line => Assert.DoesNotMatch("hold|held|Safe hands|throat|Goal kick", line.Text));
        }
    }

    [Fact]
    public void A_side_that_has_been_said_to_sit_back_is_not_said_to_press_forward()
    {
        using var match = new MatchGame();
        match.KickOff();
        var (lines, home, away) = (new CommentaryLines(new Rng(1)), match.Engine.GetTeam(0), match.Engine.GetTeam(1));
        home._stats._possession = away._stats._possession = 50;
        Assert.True(Presses());
        // The returned line doesn't matter here: Plan also makes the commentator remember the
        // side's plan, which silences the pressing remarks until the next plan.
        lines.Plan(match.Fixture._homeTeam!, GamePlan.Cautious, areTied: false);
        Assert.False(Presses());
        lines.Plan(match.Fixture._homeTeam!, GamePlan.Normal, areTied: false);
        Assert.True(Presses());

        bool Presses() => Enumerable.Range(0, 40).Any(_ => Regex.IsMatch(lines.Quiet(home, away, territory: 9)?.Text ?? "", "attacking|a way|tilted|high up"));
    }

    [Theory]
    [InlineData(50, false)]
    [InlineData(250, true)]
    public void Early_in_a_match_nobody_is_in_a_hurry_or_short_of_chances(int ticksOfEach, bool isHeard)
    {
        using var match = new MatchGame();
        match.KickOff();
        var (lines, home, away) = (new CommentaryLines(new Rng(1)), match.Engine.GetTeam(0), match.Engine.GetTeam(1));
        (home._stats._possession, away._stats._possession, home._stats._goals) = (ticksOfEach, ticksOfEach, 1);
        // The possession ticks of both sides tell how much has been played: 100 together is too
        // early for either remark, 500 is enough. A lack of chances is mentioned only once the
        // goal is taken away again.
        Assert.Equal(isHeard, Heard("and soon"));
        Assert.False(Heard("Not many chances"));
        home._stats._goals = 0;
        Assert.Equal(isHeard, Heard("Not many chances"));

        bool Heard(string words) => Enumerable.Range(0, 40).Any(_ => lines.Quiet(home, away, territory: 0)?.Text.Contains(words) == true);
    }

    [Fact]
    public void The_same_remark_on_the_run_of_play_comes_back_only_after_all_others()
    {
        using var match = new MatchGame();
        match.KickOff();
        var (lines, home, away) = (new CommentaryLines(new Rng(1)), match.Engine.GetTeam(0), match.Engine.GetTeam(1));
        (home._stats._possession, away._stats._possession) = (70, 30);
        // The 16 remarks form two rounds of 8. A round may not repeat itself, but the second may
        // bring back what the first had.
        var said = Enumerable.Range(0, 16).Select(_ => lines.Quiet(home, away, territory: 9)!.Value.Text).ToList();
        Assert.All(said.Chunk(8), remarks => Assert.Distinct(remarks));
    }

    [Fact]
    public void From_the_sixth_kick_a_shoot_out_has_a_new_board()
    {
        using var game = new HubGame();
        var board = new PenaltyDisplay();
        // The away side takes the odd kicks and misses the first, so eleven kicks make 5 - 5. Ten
        // marks fill one by one; the eleventh kick clears them and leaves (11 - 1) % 10 + 1 = 1,
        // while the score counts on.
        for (var kick = 1; kick <= 11; kick++)
        {
            board.AddResult(home: kick % 2 == 0, goal: kick > 1);
            Assert.Equal((kick - 1) % 10 + 1, board.FindAll<Image>().Count(mark => mark.Background != Theme.Control));
        }

        Assert.Equal("5 - 5 on penalties", board.Text);
    }

    [Fact]
    public void The_tables_turn_through_the_own_country_first()
    {
        using var game = new HubGame();
        var (rotation, tiers) = (new LeagueRotation(Country.England, 3), CompetitionManager.Instance.GetLeagueCountForCountry(Country.England));
        List<int> seen = [];
        for (; rotation.currentCountry == Country.England; rotation.GetNextLeague())
            seen.Add(rotation.currentTier);
        // From tier 3 the rotation runs to the last tier and wraps round: with 5 tiers it gives 3,
        // 4, 5, 1, 2. The next country then begins at tier 1.
        Assert.Equal([.. Enumerable.Range(3, tiers - 2), 1, 2], seen);
        Assert.Equal(1, rotation.currentTier);
    }
}
