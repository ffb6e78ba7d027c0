/*
 * Follows the second match of a two-match tie through the home screen, match day, results and
 * press conference, and demands the first match's score on each. ArrangeSecondMatch builds the
 * pair while the world is prepared, and Look checks and photographs whatever screen is open.
 */
namespace Pitchwright.Game.Tests;

public class TieTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_second_match_of_a_tie_is_never_shown_as_the_only_one(bool portrait)
    {
        Fixture second = null!;
        using var game = new HubGame(portrait, prepare: () => second = ArrangeSecondMatch());
        game.Open(ScreenID.Home);
        Look("home");

        DateManager.Instance.SetDate(second._matchDate);
        // The match day needs the date and today's fixture in place before its scene loads.
        GameController.Instance!._todaysFixture = second;
        LoadingScene.Load(SceneID.MatchDay);
        game.WaitFor<MatchDayScene>();
        Look("sheet");
        foreach (var (name, open) in new (string, Action)[]
        {
            ("today", PanelManager.Open<TodaysFixturesPanel>), ("match", PanelManager.Instance.Get<ActiveMatch_Panel>()!.BringIn),
            ("break", PanelManager.Open<HalfTimePanel>),
        })
        {
            open();
            Look(name);
        }

        (second._played, second._homeScore) = (true, 1);
        second.SetMatchStats(new() { _goals = 1, _shotsOnTarget = 8 }, new() { _shotsOnTarget = 5 });
        LoadingScene.Load(SceneID.PostMatch);
        game.WaitFor<PostMatchScene>();
        Look("results");
        PanelManager.Instance.Get<PMPressConference_Panel>()!.ConferenceBringIn(second);
        Look("press");

        // The score must appear with its non-breaking spaces, in normal or capital letters, and no
        // text on the stage may be cut off.
        void Look(string name)
        {
            game.Stage.Run(30);
            game.Picture($"tie-{name}");
            Assert.True(game.Shows("0\u00a0-\u00a02 after the first match") || game.Shows("0\u00a0-\u00a02 AFTER THE FIRST MATCH"), name);
            Assert.Empty(TextRoom.Cuts(game.Stage.Root));
        }
    }

    /// <summary>
    /// The rival won the first match 2-0 at home. In the second the sides are swapped, so the same
    /// result reads 0 - 2 there.
    /// </summary>
    private static Fixture ArrangeSecondMatch()
    {
        var rival = DataManager.Instance.Clubs.First(club => club.Country == Country.Germany);
        var first = new Fixture { _compID = "E_C4", _round = 7, _played = true, _homeScore = 2, _matchDate = Today.AddDays(-9) }.SetPairing(rival, MyClub);
        var second = new Fixture { _compID = "E_C4", _round = 7, _matchDate = Today.AddDays(1) };
        FixtureManager.Instance.AddFixture(first);
        FixtureManager.Instance.AddFixture(second);
        second.SetSecondLegOf(first);
        return second;
    }
}
