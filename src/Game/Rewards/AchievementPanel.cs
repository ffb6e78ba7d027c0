namespace Pitchwright.Game;

/// <summary>All achievements, those to claim first, below their count and the best reputation of all careers.</summary>
public sealed partial class AchievementPanel : BasePanel
{
    private AchievementList _list = new();
    private bool _hasClaimed;

    protected override void OnShow()
    {
        var list = _list = new AchievementList();
        _medal.Sprite = RewardArt.Medal;
        AddAndOrderAchievements();
        list.Load(() =>
        {
            if (list == _list)
                AddAndOrderAchievements();
        });
        ShowBest(null);
        AchievementManager.Instance.GetBestReputation(ShowBest);
    }

    /// <summary>However the screen is left, what was claimed on it is saved, once.</summary>
    protected override void OnDisabled()
    {
        if (_hasClaimed && GameSession.IsOpen)
            DataManager.Instance.SaveGame();
        _hasClaimed = false;
    }

    private void Claim(AchievementManager.Achievement achievement)
    {
        _hasClaimed |= _list.Claim(achievement);
        AddAndOrderAchievements();
    }

    private void AddAndOrderAchievements()
    {
        achievementList.SetListData(_list.Ordered.Select(achievement => new AchievementEntry.Item(achievement, _list.StandingOf(achievement))));
        _count.Text = Utils.StringFormat(ScriptLocalization.AchievementsOf, _list.CompletedCount, AchievementManager.Count);
        _progress.Value = _list.CompletedCount / (float)AchievementManager.Count;
    }

    /// <summary>A reputation that has never changed has never been posted.</summary>
    private void ShowBest(long? best) => _best.Value = NumberText.Whole(Math.Max(best ?? 0, (long)User.reputation));
}
