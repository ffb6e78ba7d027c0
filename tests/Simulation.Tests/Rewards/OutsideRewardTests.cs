/*
 * Checks the coins and rewards earned by returning to the game, by posting and by watching videos.
 * FakeServices supplies the date and the answers, and SmallWorld or SavedCareer the session they
 * act on. WelcomeBack does two jobs that the tests rely on: it grants what was promised in the
 * stored "LastNotification" slots and has fallen due, and it schedules new notices. Each slot is a
 * type and a date under separate keys, so a test can write either one by itself.
 */
namespace Pitchwright.Simulation.Tests;

/// <summary>Coins that come from outside the pitch: for coming back, for a post, for a video.</summary>
public sealed class OutsideRewardTests
{
    private readonly FakeServices _fake = new();
    private readonly SmallWorld _world;

    public OutsideRewardTests() => _world = new SmallWorld(outside: _fake.Outside);

    private Preferences Stored => _world.Session.Preferences;

    [Fact]
    public void Fifteen_notices_replace_the_last_fifteen()
    {
        QXVNotificationManager.WelcomeBack();
        // The second call has to cancel the first one's notices, because the fake refuses an
        // identifier that is still in use.
        QXVNotificationManager.WelcomeBack();

        var hours = _fake.Notices.OrderBy(notice => notice.Key).Select(notice => (notice.Value.Due - _fake.Time).TotalHours).ToArray();
        // By identifier, the first six notices fall on days 1 to 6 and the last three on days 7,
        // 10 and 14.
        Assert.Equal([24, 48, 72, 96, 120, 144, 168, 240, 336], hours[..6].Concat(hours[12..]));
        // The six in the middle go with days 1 to 6 again, each between one and three hours away
        // from that day's first notice.
        Assert.All(Enumerable.Range(0, 6), day => Assert.InRange(Math.Abs(hours[6 + day] - hours[day]), 1, 3));
        Assert.DoesNotContain(_fake.Notices.Values, notice => notice.Text.Length == 0 || notice.Text == ScriptLocalization.PN_ReturnGame);
        Assert.Equal(3, Enumerable.Range(0, 3).Select(slot => Stored.GetInt("LastNotificationType" + slot)).Distinct().Count());
        // Seven days after the fake's date of February 9, so slot 0 belongs to the first of the
        // last three notices. The format is fixed, and other tests write it by hand.
        Assert.Equal("2/16/2026 3:04:05 PM", Stored.GetString("LastNotificationDate0"));
    }

    /// <summary>
    /// Slot 0 promises a bonus for day 7 and the last slot an incident. After exactly seven days
    /// nothing is granted yet, since the date has to be past; day 8 brings the bonus, and day 15
    /// both.
    /// </summary>
    [Theory]
    [InlineData(7, 0, 0)]
    [InlineData(8, 1, 0)]
    [InlineData(15, 1, 1)]
    public void What_has_fallen_due_is_granted_once(int daysAway, int bonuses, int incidents)
    {
        QXVNotificationManager.WelcomeBack();
        Promise(10, 7, 11);
        _fake.Time = _fake.Time.AddDays(daysAway);
        QXVNotificationManager.WelcomeBack();
        // The second call finds the promises used up, so nothing is granted twice.
        QXVNotificationManager.WelcomeBack();

        Assert.Equal(Enumerable.Repeat(Reward.RewardType.ReturnBonus, bonuses), Honours.Waiting);
        // An incident shows as a ticker message about a player of the user's own club, with -30 or
        // -40 as its second value.
        Assert.Equal(incidents, TickerTapeList.Instance.tickerMessages.Count(entry =>
            DataManager.Instance.GetPlayer(entry.param1)!.ClubID == SmallWorld.MyClubID && entry.param2 is -30 or -40));
    }

    [Fact]
    public void An_incident_without_players_and_a_torn_date_grant_nothing()
    {
        // This world takes the place of the one from the constructor and has no players. Slot 0 is
        // long overdue but finds nobody to strike, and slot 1 has a date that can't be read;
        // neither may throw.
        var world = new SmallWorld(squadSize: 0, outside: _fake.Outside);
        world.Session.Preferences.SetInt("LastNotificationType0", 11);
        world.Session.Preferences.SetString("LastNotificationDate0", "1/1/2020 1:00:00 AM");
        world.Session.Preferences.SetInt("LastNotificationType1", 10);
        world.Session.Preferences.SetString("LastNotificationDate1", "soon");
        QXVNotificationManager.WelcomeBack();
        Assert.Equal((0, 0), (Honours.Waiting.Count, TickerTapeList.Instance.tickerMessages.Count));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_load_welcomes_back_a_user_with_a_job_even_if_the_service_fails(bool hasJob, int bonuses)
    {
        using var career = new SavedCareer();
        // Loading builds a new session, so the fake services have to be put in here to reach it.
        career.Careers.NewSession = preferences => new GameSession(preferences) { Outside = _fake.Outside };
        career.Begin();
        GameController.Instance!.BindClub(hasJob ? DataManager.Instance.GetClub(43) : null);
        career.Save();
        career.Preferences.SetInt("LastNotificationType2", 10);
        career.Preferences.SetString("LastNotificationDate2", "2/1/2026 3:04:05 PM");
        // Scheduling new notices now throws, but the load must still succeed without a notice and
        // grant the bonus.
        _fake.Fails = true;

        Assert.Null(career.Load().Notice);
        Assert.Equal(bonuses, Honours.Waiting.Count);
        // The bonus is saved with the career and its promise is spent, so a second load neither
        // loses nor doubles it.
        career.Save();
        career.Load();
        Assert.Equal(bonuses, Honours.Waiting.Count);
    }

    [Fact]
    public void What_is_due_waits_while_an_earlier_save_is_only_looked_at()
    {
        using var career = new SavedCareer();
        career.Careers.NewSession = preferences => new GameSession(preferences) { Outside = _fake.Outside };
        career.Begin();
        GameController.Instance!.BindClub(DataManager.Instance.GetClub(43));
        User.DailyBonusStarted = true;
        var earlier = career.Save().Slot!;
        var newest = career.Save().Slot!;
        career.Preferences.SetString("LastLogOn", "2/8/2026 3:04:05 PM");
        career.Preferences.SetInt("LastNotificationType0", 10);
        career.Preferences.SetString("LastNotificationDate0", "2/1/2026 3:04:05 PM");

        // The order matters: if looking at the earlier save used up the promises, the newest would
        // find none. There, two rewards wait, one day is counted and the post pays 500.
        Assert.Equal((0, 0, 0), Visit(earlier));
        Assert.Equal((2, 1, 500), Visit(newest));

        (int Bonuses, int DaysInARow, int Coins) Visit(SaveSlot slot)
        {
            career.Load(slot);
            // Taken after loading, because the load brings its own balance.
            var coins = User.GetCoinBalance();
            LogOnBonus.CheckForDailyCoinBonus();
            Assert.Equal(slot == newest ? 500 : 0, SocialManager.Instance.TweetRewardNow);
            SocialManager.Instance.Tweet();
            return (Honours.Waiting.Count, User.ConsecutiveDaysPlayed, User.GetCoinBalance() - coins);
        }
    }

    /// <summary>
    /// Days are counted within the year. From day 40 to 70 is 30 days and pays nothing, while 71 is
    /// the 31st and pays. Across the new year, from 350 to 16 is 15 + 16 = 31 days. A post that
    /// fails pays nothing even if none was paid before.
    /// </summary>
    [Theory]
    [InlineData(null, 40, true, 500)]
    [InlineData(null, 40, false, 0)]
    [InlineData(40, 40, true, 0)]
    [InlineData(40, 70, true, 0)]
    [InlineData(40, 71, true, 500)]
    [InlineData(350, 15, true, 0)]
    [InlineData(350, 16, true, 500)]
    public void A_post_pays_after_more_than_thirty_days(int? lastPaid, int today, bool succeeds, int coins)
    {
        if (lastPaid is { } day)
            Stored.SetInt("TwitterShareReceived", day);
        (_fake.Time, _fake.SharingSucceeds) = (new DateTime(2026, 1, 1).AddDays(today - 1), succeeds);
        SocialManager.Instance.Tweet();
        // The second post on the same day must add nothing to the first.
        SocialManager.Instance.Tweet();
        Assert.Equal(coins, User.GetCoinBalance());
    }

    /// <summary>
    /// The first network is used only if it is allowed, ready and shown in landscape; it then pays
    /// 300 and saves the game, or nothing if the video was skipped. If any of the three is missing,
    /// the reserve pays its 75 without a save.
    /// </summary>
    [Theory]
    [InlineData(true, true, true, AdvertResult.Finished, 300, 1)]
    [InlineData(true, true, true, AdvertResult.Skipped, 0, 0)]
    [InlineData(true, true, false, AdvertResult.Finished, 75, 0)]
    [InlineData(true, false, true, AdvertResult.Finished, 75, 0)]
    [InlineData(false, true, true, AdvertResult.Finished, 75, 0)]
    public void A_finished_video_pays_once_however_many_buttons_are_shown(bool allowed, bool ready, bool landscape, AdvertResult result, int coins, int saves)
    {
        (_fake.First.IsAllowedByStore, _fake.First.Ready, _fake.First.Result) = (allowed, ready, result);
        // Both buttons attend at once, yet the video may pay only one time.
        Action[] buttons = [RewardedVideos.Instance.Attend(), RewardedVideos.Instance.Attend()];
        RewardedVideos.Instance.Show(landscape);
        Array.ForEach(buttons, leave => leave());
        // Nobody attends any more. Portrait would lead to the reserve network, so a listener left
        // behind would show up as 75 extra coins.
        RewardedVideos.Instance.Show(landscape: false);
        Assert.Equal((coins, saves), (User.GetCoinBalance(), _world.Services.CallsOf("SaveGame").Count()));
    }

    /// <summary>
    /// Writes only the types; the dates stay as WelcomeBack stored them, so it has to be called
    /// first.
    /// </summary>
    private void Promise(params int[] types)
    {
        for (var slot = 0; slot < types.Length; slot++)
            Stored.SetInt("LastNotificationType" + slot, types[slot]);
    }
}
