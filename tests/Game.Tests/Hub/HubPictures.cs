namespace Pitchwright.Game.Tests;

/// <summary>Opens each of the hub's screens on the first day, in mid-season and without a club, and looks for what a player must not see.</summary>
public sealed class HubPictures
{
    private static readonly ScreenID[] s_screens =
        [ScreenID.Home, ScreenID.Squad, ScreenID.Leagues, ScreenID.Fixtures, ScreenID.Leaders, ScreenID.Club, ScreenID.Trophies, ScreenID.Friendlies,
            ScreenID.Hints];

    [Theory]
    [InlineData("first", false)]
    [InlineData("mid", false)]
    [InlineData("mid", true)]
    [InlineData("jobless", true)]
    public void No_screen_shows_anything_unfinished(string state, bool portrait)
    {
        using var game = new HubGame(portrait, state == "jobless" ? null : HubGame.DefaultClub, state == "mid" ? PrepareMidSeason : null);
        var other = DataManager.Instance.GetClub(5)!;
        var panels = game.Hub.Panels;
        foreach (var screen in s_screens)
            Look($"{screen}", () => game.Hub.GoTo(screen));
        Look("cards", PanelManager.Open<SquadDisplay_Panel>);
        Look("outsider", () => panels.ShowPlayer(other._squadController.GetPlayers()[0]));
        if (MyClub is { } club)
            Look("own", () => panels.ShowPlayer(club._squadController.GetPlayers()[3]));
        Look("potential", panels.Get<PlayerInfo_Panel>()!.ShowPotential);
        Look("bracket", () => Pick(game, 0, "E_1C"));
        Look("groups", () => Pick(game, 14, null));
        Look("edit-league", () => panels.ShowLeagueEditor(other));
        Look("edit-squad", () => panels.ShowSquadEditor(other));
        Look("edit-club", () => panels.ShowClubOverviewPanel(other));
        Look("awards", Screens.ShowAwards);
        Look("awards-country", panels.Get<SeasonAwardsPanel>()!.OnNext);

        void Look(string name, Action open)
        {
            open();
            game.Stage.Run(name.StartsWith("awards", StringComparison.Ordinal) ? 120 : 20);
            game.Picture($"{state}-{name}");
            Assert.Empty(new Sight(game.Stage).Faults());
        }
    }

    private static void Pick(HubGame game, int country, string? competition)
    {
        game.Hub.GoTo(ScreenID.Leagues);
        game.Hub.Main.ActivePanel!.Find<CountryDropDown>()!.Value = country;
        var picker = game.Hub.Main.ActivePanel.Find<CompetitionDropDown>()!;
        picker.Value = Math.Max(0, picker.IDs.ToList().IndexOf(competition ?? ""));
    }

    private static void PrepareMidSeason()
    {
        MadeUpSeason.PlayUntil(new DateTime(2020, 4, 4));
        User.trophiesWon.AddRange([new("E_1", 2020), new("E_1", 2023), new("E_1C", 2021), new(CompetitionId.ChampionsLeague, 2022)]);
        var player = MyClub!._squadController.GetPlayers()[3];
        player.PlayerName = "Bartholomew Featherstonehaugh-Cholmondel";
        player.InjurePlayer(3);
        player.PotentialScouted();
    }
}
