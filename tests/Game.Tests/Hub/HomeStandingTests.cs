namespace Pitchwright.Game.Tests;

public sealed class HomeStandingTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void In_summer_a_club_has_no_place_and_no_tick_for_one(bool portrait)
    {
        using var game = new HubGame(portrait);
        game.Picture("home-in-summer");
        Assert.Equal(MyClub!._currentLeague!.Name(), game.Stage.Root.Find<HomeScreen_Panel>()!.Find<TitleBar>()!.Subtitle);
        Assert.Equal(("", false), User.targets.GetChecklist().Select(target => (target.Current, target.IsMet)).First());

        game.Open(ScreenID.Leagues);
        game.Picture("table-in-summer");
        Assert.All(game.Stage.Root.FindAll<RankCell>().Where(cell => cell.IsLive), cell => Assert.Equal("-", cell.Find<Chip>()!.Text));
    }

    [Fact]
    public void The_small_table_shows_our_club_wherever_it_stands()
    {
        using var game = new HubGame();
        foreach (var club in MyClub!._currentLeague!.GetLeagueTable())
            (club._leagueInfo.played, club._leagueInfo.points) = (1, club == MyClub ? 0 : 3);
        var table = game.Stage.Root.Find<LeagueSnapshotPanel>()!;

        table.RefreshPanel();
        game.Stage.Run(5);
        game.Picture("home-in-last-place");

        Assert.Contains(table.FindAll<Label>(), label => label.Text == MyClub.ClubName);
    }

    [Fact]
    public void A_founder_is_not_said_to_be_hired_or_to_leave_in_a_century()
    {
        using var game = new HubGame();
        User.CustomClub = MyClub!.ClubID;

        game.Open(ScreenID.Staff);

        Assert.Contains(game.Stage.Root.FindAll<Label>(), label => label.Text == ScriptLocalization.ContractOpenEnded);
        Assert.Equal(ScriptLocalization.NewsHeadlineClubFounded, new NewsStory(Newspaper.NewsPaperHeadline.YouAppointed).GetHeadlineText());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Our_form_stands_below_our_badge(bool atHome)
    {
        using var game = new HubGame();
        var (club, home) = (MyClub!, game.Stage.Root.Find<HomeScreen_Panel>()!);
        FixtureManager.Instance.GetNextFixtureForClub(club)!._played = true;
        var next = FixtureManager.Instance.GetNextFixtureForClub(club)!;
        var opponent = next.GetOpponent(club)!;
        next.SetPairing(atHome ? club : opponent, atHome ? opponent : club);

        home.RefreshPanel();
        game.Stage.Run(5);
        game.Picture($"form-at-home-{atHome}");

        var banner = home.Find<MatchBanner>()!;
        Assert.Equal(atHome, banner.Find<FormMarks>()!.ToStage(default).X < banner.ToStage(banner.Size / 2).X);
    }
}
