using Pitchwright.Simulation.Tests;
using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Game.Tests;

public class SeasonTurnTests
{
    private static readonly DateTime s_lateInMay = new(2020, 5, 26);

    private static GameController Controller => GameController.Instance!;

    [Fact]
    public void A_career_goes_from_May_through_awards_and_review_into_the_new_season()
    {
        using var game = new HubGame(prepare: PlayOnlyTheFootball);
        var seen = new List<object>();
        game.PlayUntil(() =>
        {
            Step(game, seen);
            return Today >= new DateTime(2020, 6, 9);
        });

        object[] expected =
        [
            typeof(SeasonAwardsPanel), TickerTapePanelType.EndSeasonReviewIntro, TickerTapePanelType.EndSeasonReviewSummary,
            typeof(ProcessingPanel), TickerTapePanelType.BoardTargetsIntro,
        ];
        Assert.Equal(expected, seen.Intersect(expected));
        Assert.Equal(2020, FixtureManager.Instance.GetNextFixtureForClub(MyClub)!._matchDate.Year);
    }

    [Fact]
    public void The_day_on_which_the_users_club_drops_out_of_the_leagues_ends_on_the_jobs()
    {
        using var game = new HubGame(prepare: () =>
        {
            new DiceSeason(GameSession.Current).PlayUntil(new DateTime(2020, 6, 7));
            CompetitionManager.Instance.UpdateClubRanks();
            Controller.BindClub(DataManager.Instance.Clubs.First(club => club._currentLeague is { _bottomLeague: true } && club.CheckForRelegation()));
        });
        game.PlayUntil(() =>
        {
            Step(game, []);
            return Today.Day > 7;
        });
        game.PlayUntil(() => !Screens.Attention.HasFlag(Attention.Calendar) && !UIManager.Instance.InputLocked());

        Assert.Equal((8, null, false), (Today.Day, MyClub, Controller._advancing));
        Assert.Equal(ScreenID.Jobs, game.Hub.Main.ActivePanel!.ID);
    }

    /// <summary>Notes what is in front and presses on; with nothing in front, lets days pass.</summary>
    private static void Step(HubGame game, List<object> seen)
    {
        if (Screens.Attention.HasFlag(Attention.Calendar))
        {
            if (Controller.ProcessingStage == 3 && game.Shows(ScriptLocalization.Updating_Rosters) && !seen.Contains(typeof(ProcessingPanel)))
            {
                seen.Add(typeof(ProcessingPanel));
                game.Picture("new-season");
            }
            return;
        }
        if (UIManager.Instance.InputLocked())
            return;

        if (new Sight(game.Stage) is { IsPopUpInFront: true } sight)
        {
            seen.Add(sight.Front is TickerTapePopUp && TickerTapeList.Instance.Unanswered is { } talk ? talk.panelType : sight.Front!.GetType());
            if (sight.Controls.OfType<PushButton>().FirstOrDefault(button => button.Kind == ButtonKind.Filled) is { } onward)
                game.Stage.Input.Click(onward);
            else if (sight.Controls is [.., var last])
                game.Stage.Input.Click(last);
            game.Stage.Run(10);
        }
        else if (MailManager.Instance.GetMailThatHoldsAdvance() is { } mail)
        {
            MailManager.Instance.DestroyMail(mail);
        }
        else if (Controller._matchDay && Controller._todaysFixture is { _played: false } match)
        {
            new MatchEngine(GameSession.Current).QuickSimFixture(match, forceLoss: false);
        }
        else
        {
            game.Hub.GoTo(ScreenID.Home);
            game.Stage.Run(30);
            if (new Sight(game.Stage).Controls.OfType<AdvanceButton>().FirstOrDefault() is { } advance)
                game.Stage.Input.Click(advance);
        }
    }

    /// <summary>A season's results without its other days, and a board that is content with any of them.</summary>
    private static void PlayOnlyTheFootball()
    {
        User.ClearCurrentClubRecords();
        User.SignContract(3);
        new DiceSeason(GameSession.Current).PlayUntil(s_lateInMay);
        (MyClub!.ExpectedRank, MyClub.BoardStyle) = (20, 1);
        TickerTapeList.Instance.ClearAllMessages();
        MailManager.Instance.ClearMail();
    }
}
