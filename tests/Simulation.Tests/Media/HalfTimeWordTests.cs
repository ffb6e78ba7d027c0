namespace Pitchwright.Simulation.Tests;

/// <summary>What the staff say at half-time, where the score of the day isn't all there is to it.</summary>
public class HalfTimeWordTests
{
    [Theory]
    [InlineData(1, 2, 3, 0, ScriptTerms.HalfTimeTieWin)]
    [InlineData(1, 1, -2, 0, ScriptTerms.HalfTimeTieLose)]
    [InlineData(1, 0, -1, 1, ScriptTerms.HalfTimeTieDraw)]
    [InlineData(1, 0, 0, 1, ScriptTerms.HalfTimeShort)]
    [InlineData(3, 0, 0, 0, ScriptTerms.HalfTimeWin15)]
    [InlineData(3, 0, -2, 0, ScriptTerms.HalfTimeWin7)]
    [InlineData(0, 3, 0, 0, ScriptTerms.HalfTimeLose3)]
    [InlineData(0, 3, 2, 0, ScriptTerms.HalfTimeLose22)]
    public void The_manager_counts_the_first_match_and_the_men_sent_off(int ours, int theirs, int leadBefore, int redCards, string term)
    {
        _ = new TalkWorld();
        var match = new MatchView(new() { _goals = ours, _redCards = redCards }, new() { _goals = theirs });
        var special = new[]
        {
            ScriptTerms.HalfTimeTieWin, ScriptTerms.HalfTimeTieLose, ScriptTerms.HalfTimeTieDraw, ScriptTerms.HalfTimeShort, ScriptTerms.HalfTimeWin15,
            ScriptTerms.HalfTimeLose3,
        };

        var texts = HalfTimeWord.OfManager(match, leadBefore).Texts;
        Assert.Contains(Localization.Text(term), texts);
        Assert.DoesNotContain(special.Where(other => other != term).Select(Localization.Text), texts.Contains);
    }

    [Fact]
    public void The_first_match_of_a_tie_puts_one_club_ahead_and_the_other_behind()
    {
        var club = new TalkWorld().Club;
        var second = MediaWorld.Match;
        Assert.Equal(0, TwoLegTie.GetLeadBefore(second, club));

        var first = new Fixture { _played = true, _homeScore = 3, _awayScore = 1 }.SetPairing(second._awayTeam, club);
        FixtureManager.Instance.AddFixture(first);
        second.SetSecondLegOf(first);
        Assert.Equal((-2, 2), (TwoLegTie.GetLeadBefore(second, club), TwoLegTie.GetLeadBefore(second, second._awayTeam!)));
    }

    [Fact]
    public void The_sports_scientist_names_the_tired_in_turn()
    {
        var players = new TalkWorld().Club._squadController.GetPlayers().Take(6).ToList();
        for (var i = 0; i < players.Count; i++)
            (players[i].PlayerName, players[i].Fitness) = ($"Tired{i}", 15 * i);

        var said = Enumerable.Range(0, 5).Select(_ => HalfTimeWord.OfSportsScientist(players).Draw()).ToList();
        var named = said.ConvertAll(text => players.FindIndex(player => text.Contains(player.PlayerName)));
        Assert.Equal([0, 1, 2, 3], named.Take(4).Order());
        Assert.NotEqual(named[3], named[4]);
    }
}
