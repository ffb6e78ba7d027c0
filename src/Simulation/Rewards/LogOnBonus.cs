using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>The coins for the first visit of a day, by the device's own calendar.</summary>
public static class LogOnBonus
{
    private const int DaysOfLongStreak = 100;

    public static void CheckForDailyCoinBonus()
    {
        if (GameSession.Current.Saves.IsOnlyViewed)
            return;

        var preferences = GameSession.Current.Preferences;
        var now = DeviceTime;
        if (!DateTime.TryParse(preferences.Get(Stored.LastLogOn), DataManager.DateCulture, DateTimeStyles.None, out var last))
        {
            User.ConsecutiveDaysPlayed = 1;
        }
        else if (last.Date < now.Date)
        {
            CountStreak((now.Date - last.Date).Days);
            Grant();
        }
        else
        {
            return;
        }

        preferences.Set(Stored.LastLogOn, now.ToString(DataManager.DateCulture));
    }

    private static void CountStreak(int daysAway)
    {
        User.ConsecutiveDaysPlayed = daysAway == 1 ? User.ConsecutiveDaysPlayed + 1 : 1;
        if (User.ConsecutiveDaysPlayed >= DaysOfLongStreak)
            AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.Play100ConsecutiveDays);
    }

    /// <summary>A board explains the first bonus and pays it at once; the others are claimed.</summary>
    private static void Grant()
    {
        if (User.DailyBonusStarted || MyClub is not { } club)
        {
            RewardsList.Instance.NewReward(Reward.RewardType.Daily, -1);
            return;
        }

        var amount = Reward.GetRewardAmount(Reward.RewardType.Daily);
        TickerTapeList.Instance.NewMessage(club, TickerTapeEntry.TickerTapePanelType.DailyBonus, null, ScriptLocalization.ButtonOkay, delay: 0, param1: amount);
        User.DailyBonusStarted = true;
        User.AddCoins(amount, storeBackup: true);
    }
}
