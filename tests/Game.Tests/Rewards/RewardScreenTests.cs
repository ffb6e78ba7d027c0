using static Pitchwright.Simulation.AchievementManager;
using static Pitchwright.Simulation.Reward;

namespace Pitchwright.Game.Tests;

public sealed class RewardScreenTests
{
    [Fact]
    public void Unclaimed_rewards_outlive_a_turn_and_a_load_and_pay_once()
    {
        using var game = new HubGame(prepare: () =>
        {
            User.monthlyWage = 1_400;
            RewardsList.Instance.NewReward(RewardType.Trophy, 5, "E_1", delay: 0);
            RewardsList.Instance.NewReward(RewardType.MonthlyWage, delay: 0);
        });
        game.Picture("wage");
        Assert.True(game.Shows("+1,400"));

        game.Stage.Turn(portrait: true);
        Reopen(game);
        game.Picture("wage");
        Assert.True(game.Shows("+1,400"));

        game.Careers.SaveGame();
        game.Careers.FinishSaving();
        var load = game.Careers.LoadGame(game.Careers.Latest!);
        game.PlayUntil(() => load.IsDone);
        Reopen(game);
        Assert.Equal(30_000, User.GetCoinBalance());
        Escape(game);
        Assert.Equal(31_400, User.GetCoinBalance());
        game.Picture("trophy");
        Assert.True(game.Shows(CompetitionManager.Instance.GetCompetitionName("E_1")));
        Escape(game);
        Assert.Equal((31_400, false, Attention.Nobody), (User.GetCoinBalance(), RewardsList.Instance.IsPendingReward(), Screens.Attention));
    }

    [Fact]
    public void Rewards_wait_for_each_other_and_an_unknown_trophy_is_never_the_one_before()
    {
        using var game = new HubGame();
        RewardsList.Instance.NewReward(RewardType.Trophy, 5, "UEFA_1", delay: -1);
        RewardsList.Instance.NewReward(RewardType.Daily, delay: -1);
        RewardsList.Instance.NewReward(RewardType.Badge, 4, null, delay: 1);
        RewardsList.Instance.NewReward(RewardType.Trophy, 5, "nowhere", delay: 0);
        game.Stage.Run(30);
        game.Picture("trophy");
        Assert.True(game.Shows(ScriptLocalization.ChampionsLeague));

        game.Press(ScriptLocalization.Continue);
        Assert.False(game.Shows(ScriptLocalization.ChampionsLeague));
        game.Press(ScriptLocalization.Continue);
        game.Stage.Input.Click(PanelManager.Instance.Get<RewardsPopUp>()!.Find<PushButton>()!);
        game.Press(ScriptLocalization.RewardClaim);
        game.Picture("badge");
        Assert.Equal(30_400, User.GetCoinBalance());
        Assert.True(game.Shows(ScriptLocalization.CoachingQualification4));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_achievement_is_claimed_at_the_top_of_the_list_and_saved_on_leaving(bool portrait)
    {
        using var game = new HubGame(portrait);
        game.Open(ScreenID.Achievements);
        Assert.DoesNotContain(game.Stage.Root.FindAll<AchievementEntry>(), row => row.Find<PushButton>()!.IsLive);
        game.Open(ScreenID.Options);
        foreach (var achievement in (Achievement[])[Achievement.WinLeagueGame, Achievement.WinEC2, Achievement.EarnNewContract])
            Instance.UnlockAchievement(achievement);
        Instance.PostToLeaderboard(73);

        Instance.ShowLeaderboard();
        game.Stage.Run(30);
        game.Picture("achievements");
        Assert.True(game.Shows("3 of 100") && game.Shows("73"));
        game.Stage.Input.Click(game.Stage.Root.Find<AchievementEntry>()!.Find<PushButton>()!);
        game.Stage.Run(30);
        game.Picture("achievement");
        Assert.True(game.Shows("+200 coins"));
        Escape(game);
        Assert.Equal((30_200, null), (User.GetCoinBalance(), game.Careers.Latest));

        game.Open(ScreenID.Options);
        game.Careers.FinishSaving();
        Assert.NotNull(game.Careers.Latest);
    }

    private static void Reopen(PlayedGame game)
    {
        var before = game.Stage.Scenes.Active;
        game.Stage.Scenes.Load((int)SceneID.Hub);
        game.PlayUntil(() => game.Stage.Scenes.Active != before);
        game.WaitFor<HubScene>();
    }

    private static void Escape(PlayedGame game)
    {
        game.Stage.Input.Tap(Key.Escape);
        game.Stage.Run(90);
    }
}
