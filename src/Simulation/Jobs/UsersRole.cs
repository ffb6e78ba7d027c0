namespace Pitchwright.Simulation;

/// <summary>Nobody speaks to the user of "the manager" when that is he: such a text comes in two wordings.</summary>
public static class UsersRole
{
    public static bool IsManager => GameSession.IsOpen && HasUser && User.PlayingInManagerRole;

    public static string Pick(string toDirector, string toManager) => IsManager ? toManager : toDirector;
}
