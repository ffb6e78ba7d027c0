using System.Globalization;
using static Pitchwright.Simulation.QXVNotificationManager.QXVNotificationType;
using static Pitchwright.Simulation.TickerTapeEntry;

namespace Pitchwright.Simulation;

/// <summary>
/// Invites the user back with notices, and makes good what they promised when he comes: a bonus, or trouble with a player.
/// The promises are kept in the preferences, so they hold also where the system shows no notices.
/// </summary>
public static class QXVNotificationManager
{
    private const int numShortNotifications = 12;
    private const int numLongNotifications = 3;
    private const int ShortDays = 6;

    private static readonly int[] s_longDelays = [168, 240, 336];

    private static readonly (TickerTapePanelType Type, int MoraleLoss)[] s_incidents =
        [(TickerTapePanelType.PlayerBehaviour1, -30), (TickerTapePanelType.PlayerBehaviour2, -40), (TickerTapePanelType.PlayerBehaviour3, -40)];

    /// <summary>The preferences keep the numbers.</summary>
    public enum QXVNotificationType
    {
        none = 0,
        Return1 = 1,
        Return2 = 2,
        Return3 = 3,
        Return4 = 4,
        Return5 = 5,
        ReturnGame = 6,
        ReturnLong1 = 7,
        ReturnLong2 = 8,
        ReturnLong3 = 9,
        ReturnBonus = 10,
        ReturnIncident = 11,
    }

    private static Preferences Preferences => GameSession.Current.Preferences;

    /// <summary>At the end of a load, for a user who has a job.</summary>
    public static void WelcomeBack()
    {
        if (User._club < 0)
            return;
        CheckNotificationPrompts();
        SetUpReturnNotifications();
        Preferences.Save();
    }

    /// <summary>Grants what has fallen due. Every slot is used up, due or not.</summary>
    public static void CheckNotificationPrompts()
    {
        for (var slot = 0; slot < numLongNotifications; slot++)
        {
            var type = (QXVNotificationType)Preferences.Get(Stored.notificationTypeKey[slot]);
            if (type == ReturnBonus && IsDue(slot))
                RewardsList.Instance.NewReward(Reward.RewardType.ReturnBonus, delay: 0);
            else if (type == ReturnIncident && IsDue(slot))
                RaiseIncident();
            Preferences.Set(Stored.notificationTypeKey[slot], (int)none);
        }
    }

    public static void SetUpReturnNotifications()
    {
        ClearOldNotifications();
        ScheduleShortOnes();
        ScheduleLongOnes();
    }

    public static string GetNotificationString(QXVNotificationType type) => type switch
    {
        Return2 when UsersRole.IsManager => ScriptLocalization.PN_Return2Manager,
        Return3 => Utils.StringFormat(ScriptLocalization.PN_Return3, User.GetFormalName()),
        ReturnBonus => Utils.StringFormat(ScriptLocalization.PN_ReturnBonus, Reward.GetRewardAmount(Reward.RewardType.ReturnBonus)),
        ReturnGame when FixtureManager.Instance.GetNextFixtureForClub(MyClub) is null => "",
        >= Return1 and <= ReturnIncident => Utils.StringFormat(Localization.Text("PN_" + type)),
        _ => "",
    };

    private static bool IsDue(int slot) =>
        DateTime.TryParse(Preferences.Get(Stored.notificationDateKey[slot]), DataManager.DateCulture, DateTimeStyles.None, out var due) && DeviceTime > due;

    private static void RaiseIncident()
    {
        if (MyClub is not { } club || club._squadController.GetPlayerCount() == 0)
            return;
        var (type, moraleLoss) = Dice.Pick(s_incidents);
        var player = Dice.Pick(club._squadController.GetPlayers());
        TickerTapeList.Instance.NewMessage(club, type, ScriptLocalization.Decline, ScriptLocalization.AGREE, delay: -1, param1: player._pID,
            param2: moraleLoss);
    }

    /// <summary>Two for each of the next six days: one at this hour, one a little earlier or later.</summary>
    private static void ScheduleShortOnes()
    {
        List<QXVNotificationType> pool = [Return1, Return2, Return3, Return4, Return5];
        if (GetNotificationString(ReturnGame).Length > 0)
            pool.Add(ReturnGame);
        for (var id = 1; id <= numShortNotifications; id++)
        {
            var hours = id <= ShortDays ? 24 * id : 24 * (id - ShortDays) + Jitter();
            ScheduleNotificationForAndroidWithMessage(GetNotificationString(Dice.Pick(pool)), DeviceTime.AddHours(hours), id);
        }
    }

    private static float Jitter()
    {
        var hours = Dice.Range(1f, 3f);
        return Dice.Range(0, 100) < 51 ? hours : -hours;
    }

    private static void ScheduleLongOnes()
    {
        List<QXVNotificationType> pool = [ReturnLong1, ReturnLong2, ReturnLong3, ReturnBonus, ReturnIncident];
        for (var slot = 0; slot < numLongNotifications; slot++)
        {
            var type = Dice.Pick(pool);
            var due = DeviceTime.AddHours(s_longDelays[slot]);
            ScheduleNotificationForAndroidWithMessage(GetNotificationString(type), due, numShortNotifications + 1 + slot);
            Preferences.Set(Stored.notificationTypeKey[slot], (int)type);
            Preferences.Set(Stored.notificationDateKey[slot], due.ToString("M/d/yyyy h:mm:ss tt", DataManager.DateCulture));
            pool.Remove(type);
        }
    }

    private static void ClearOldNotifications() => Tell(notices =>
    {
        for (var id = 1; id <= numShortNotifications + numLongNotifications; id++)
            notices.Cancel(id);
    });

    private static void ScheduleNotificationForAndroidWithMessage(string text, DateTime due, int id) =>
        Tell(notices => notices.Schedule(id, Localization.Text("Director Of Sport"), text, due));

    /// <summary>A system that refuses a notice must not stop a load.</summary>
    private static void Tell(Action<IReturnNotices> call)
    {
        try
        {
            call(Outside.Notices);
        }
        catch (Exception error)
        {
            Log.Warning($"A notice was refused: {error.Message}");
        }
    }
}
