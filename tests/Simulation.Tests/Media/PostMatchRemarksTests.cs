namespace Pitchwright.Simulation.Tests;

/// <summary>What a manager adds to his verdict has to hold for this very match.</summary>
public class PostMatchRemarksTests
{
    [Theory]
    [InlineData(0, 4, false)]
    [InlineData(3, 2, true)]
    [InlineData(9, 6, false)]
    public void Few_shots_were_wasted_only_if_most_of_them_were_on_target(int onTarget, int offTarget, bool said)
    {
        var squad = new TalkWorld().Club._squadController;
        var match = new MatchView(new() { _shotsOnTarget = onTarget, _shotsOffTarget = offTarget }, new() { _goals = 1, _shotsOnTarget = 9 });
        Assert.Equal(said, PostMatchRemarks.Particular(match, squad).Texts.Contains(ScriptLocalization.MatchStatsText27));
    }

    [Theory]
    [InlineData(76, 74, true)]
    [InlineData(74, 60, false)]
    [InlineData(76, 77, false)]
    public void Good_passing_is_praised_only_in_the_side_that_passed_better(int ours, int theirs, bool said)
    {
        var squad = new TalkWorld().Club._squadController;
        var match = new MatchView(Passing(ours, goals: 2), Passing(theirs, goals: 0));
        Assert.Equal(said, PostMatchRemarks.Particular(match, squad).Texts.Contains(ScriptLocalization.MatchStatsText8));

        static MatchStats Passing(int accuracy, int goals) =>
            new() { _goals = goals, _shotsOnTarget = 5 * goals, _successfulPasses = accuracy, _failedPasses = 100 - accuracy };
    }

    [Theory]
    [InlineData(1, 2, 0, ScriptTerms.MatchStatsText18, true)]
    [InlineData(3, 4, 0, ScriptTerms.MatchStatsText18, false)]
    [InlineData(1, 2, 0, ScriptTerms.MatchStatsText6, true)]
    [InlineData(3, 4, 0, ScriptTerms.MatchStatsText6, false)]
    [InlineData(2, 2, 0, ScriptTerms.MatchStatsText64, false)]
    [InlineData(2, 2, 1, ScriptTerms.MatchStatsText64, true)]
    public void Nobody_calls_a_side_harmless_that_scored_and_a_draw_with_fewer_men_is_praised(int ours, int theirs, int redCards, string remark, bool said)
    {
        var squad = new TalkWorld().Club._squadController;
        var match = new MatchView(
            new() { _goals = ours, _shotsOnTarget = 5, _possession = 60, _redCards = redCards },
            new() { _goals = theirs, _shotsOnTarget = 5, _possession = 40 });
        Assert.Equal(said, PostMatchRemarks.Particular(match, squad).Texts.Contains(Localization.Text(remark)));
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void Nobody_praises_the_discipline_of_a_side_with_more_yellow_cards(int yellowCards, bool said)
    {
        var squad = new TalkWorld().Club._squadController;
        var match = new MatchView(new() { _goals = 1, _yellowCards = yellowCards }, new() { _yellowCards = 3, _redCards = 1 });
        Assert.Equal(said, PostMatchRemarks.Particular(match, squad).Texts.Contains(ScriptLocalization.MatchStatsText28));
    }

    [Fact]
    public void Whoever_was_hurt_in_the_match_was_not_missing_from_it()
    {
        var squad = new TalkWorld().Club._squadController;
        squad.AutoSelectSquad();
        squad.StoreMatchLineup();
        var match = new MatchView(new() { _goals = 1 }, new());
        var missing = squad.GetPlayers().Where(player => !squad.WasPlayerInLastStartingEleven(player) && !squad.WasPlayerOnLastSubsBench(player));
        foreach (var (hurt, said) in new[] { (squad.GetLastStartingEleven(), false), (missing.Take(4).ToList(), true) })
        {
            hurt.ForEach(player => player.InjurePlayer(1));
            Assert.Equal(said, PostMatchRemarks.Particular(match, squad).Texts.Contains(ScriptLocalization.MatchStatsText82));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nobody_looks_ahead_after_his_last_match(bool isLast)
    {
        var club = new TalkWorld().Club;
        var match = MediaWorld.Played(1, 0);
        DateManager.Instance.SetDate(new DateTime(2020, 5, 9));
        foreach (var other in FixtureManager.Instance.GetAllFixturesForClub(club))
            other._played = isLast || other._matchDate < Today;

        var said = Enumerable.Range(0, 100).Select(_ => PostMatchSpeech.Give(match, home: true).Remark);
        Assert.Equal(!isLast, said.Contains(ScriptLocalization.MatchStatsText44));
    }
}
