namespace Pitchwright.Simulation;

/// <summary>
/// Whoever ends the game during his match loses it. The mark lives in the preferences, which outlast the save from before
/// the match, and names that one match by nothing that the user could rename. A restart wipes it.
/// </summary>
public static class ForcedLoss
{
    public static bool IsSet => Preferences.Get(Stored.ForceLoss) == 1;

    private static Preferences Preferences => GameSession.Current.Preferences;

    public static void Mark(Fixture fixture)
    {
        Preferences.Set(Stored.ForceLoss, 1);
        Preferences.Set(Stored.ForceLossMatch, NameOf(fixture));
        Preferences.Save();
    }

    public static bool Names(Fixture? fixture) => fixture is not null && IsSet && Preferences.Get(Stored.ForceLossMatch) == NameOf(fixture);

    public static void Clear() => Preferences.Set(Stored.ForceLoss, 0);

    private static string NameOf(Fixture fixture) => string.Join('|', MyClub?.ClubID, fixture._gameID, fixture._dateString);
}
