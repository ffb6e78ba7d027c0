namespace Pitchwright.Simulation;

/// <summary>
/// Whoever ends the game during his match loses it. The mark lives in the preferences, which outlast the save from before
/// the match, and names that one match by nothing that the user could rename. A restart wipes it.
/// </summary>
public static class ForcedLoss
{
    private const string Flag = "ForceLoss";
    private const string Match = "ForceLossMatch";

    public static bool IsSet => Preferences.GetInt(Flag) == 1;

    private static Preferences Preferences => GameSession.Current.Preferences;

    public static void Mark(Fixture fixture)
    {
        Preferences.SetInt(Flag, 1);
        Preferences.SetString(Match, NameOf(fixture));
        Preferences.Save();
    }

    public static bool Names(Fixture? fixture) => fixture is not null && IsSet && Preferences.GetString(Match) == NameOf(fixture);

    public static void Clear() => Preferences.SetInt(Flag, 0);

    private static string NameOf(Fixture fixture) => string.Join('|', MyClub?.ClubID, fixture._gameID, fixture._dateString);
}
