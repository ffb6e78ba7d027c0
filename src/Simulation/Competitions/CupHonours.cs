using static Pitchwright.Simulation.AchievementManager.Achievement;

namespace Pitchwright.Simulation;

/// <summary>What every cup that the player's club wins brings him.</summary>
internal static class CupHonours
{
    /// <summary>Two titles of a season are a double, three a treble.</summary>
    public static void UnlockDoubles(bool second, bool third)
    {
        if (!second)
            return;

        GameSession.Current.AchievementManager.UnlockAchievement(WinLeagueAndCupDouble);
        if (third)
            GameSession.Current.AchievementManager.UnlockAchievement(DoTheTreble);
    }

    /// <summary>Confidence and a trophy for the cabinet.</summary>
    public static void Record(string cupID, int tier)
    {
        GameSession.Current.MoraleManager.UpdateConfidenceImmediatlyAfterWinningCompetition(false, tier, cupID);
        DataManager.Instance.CurrentUser?.IncreaseCupWins(cupID, DateManager.Instance.gameDate.Year);
    }
}
