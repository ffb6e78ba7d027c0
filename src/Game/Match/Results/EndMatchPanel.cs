/*
 * Presents the final result with a star card for each club and a feed of posts, and leads on to
 * the players, the summary or the evening's results. Build makes the frame, OnShow fills it once,
 * and the posts start to appear when the panel has finished coming in.
 */
namespace Pitchwright.Game;

/// <summary>Full time: the result, who stood out, and what people say about it.</summary>
public sealed class EndMatchPanel(Fixture fixture) : BasePanel
{
    private readonly MatchHeader _header = new(fixture);
    private readonly Row _stars = new() { Gap = 12 };
    private readonly Column _posts = new() { Gap = 10 };
    private ScrollView _feed = null!;
    /// <summary>
    /// Kept so that coming back from the players or the summary neither makes new posts nor asks
    /// for a rating again.
    /// </summary>
    private bool _isFilled;

    /// <summary>On to the evening's results. The way doesn't pass the loading scene, since the results screen saves.</summary>
    public static void Continue() => Stage.Current.Scenes.Load((int)SceneID.PostMatch);

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        // Waits for the end of the transition; by then OnShow has put the posts into the column.
        Start(GrowingCard.OneByOne(_posts));
    }

    protected override Element Build() => new MatchPage(
        _header,
        _stars,
        _feed = new ScrollView { Content = _posts },
        new PushButton { Term = ScriptTerms.MatchDayPlayers, Icon = Icons.Squad, Clicked = PanelManager.Open<EndGameStats_Panel> },
        new PushButton { Term = ScriptTerms.MatchDaySummary, Icon = Icons.Chart, Clicked = PanelManager.Open<PostMatchSummary_Panel> },
        new PushButton { Term = ScriptTerms.Continue, Kind = ButtonKind.Filled, Clicked = Continue });

    protected override void OnShow()
    {
        if (_isFilled)
            return;
        _isFilled = true;
        _header.ShowResult();
        _stars.Children = [new StarCard(fixture._homeTeam!, home: true), new StarCard(fixture._awayTeam!, home: false)];
        _posts.Children = SocialMedisTweets.AllFor(fixture, MyClub!);
        // With no posts the feed is hidden instead of standing empty beside the stars.
        _feed.Active = _posts.Children.Count > 0;
        CheckForRating();
    }

    private static void CheckForRating()
    {
        if (MyClub is { } club && MatchFacts.IsOnWinningRun(club))
            Screens.ShowRatingPrompt();
    }
}
