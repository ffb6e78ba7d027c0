namespace Pitchwright.Simulation;

/// <summary>The short ways into the running career. Every file of rules and screens has them without naming this class.</summary>
public static class Now
{
    /// <summary>The career's one source of chance.</summary>
    public static Rng Dice => GameSession.Current.Rng;

    public static DateTime Today => GameSession.Current.DateManager.gameDate;

    /// <summary>The date and time of the user's device, where he lives.</summary>
    public static DateTime DeviceTime => Outside.Clock.GetLocalNow().DateTime;

    public static OutsideServices Outside => GameSession.Current.Outside;

    /// <summary>False while a world is being made or read, and in one that is played without a profile.</summary>
    public static bool HasUser => GameSession.Current.DataManager.CurrentUser is not null;

    public static QXVUser User => GameSession.Current.DataManager.CurrentUser ?? throw new InvalidOperationException("No profile is loaded.");

    /// <summary>The user's club; none while he is out of work.</summary>
    public static Club? MyClub => GameSession.Current.GameController?._myClub;

    /// <summary>The door through which the world reaches its user.</summary>
    public static IPanelManager Screens => GameSession.Current.PanelManager;
}
