using static Pitchwright.Simulation.AchievementManager.Achievement;

namespace Pitchwright.Simulation;

/// <summary>What cups mean to the user: honours for his own, a headline about another's.</summary>
internal static class CupHonours
{
    /// <summary>A second title of a season makes a double, a third one a treble.</summary>
    public static void UnlockDoubles(bool second, bool third)
    {
        if (!second)
            return;

        AchievementManager.Instance.UnlockAchievement(WinLeagueAndCupDouble);
        if (third)
            AchievementManager.Instance.UnlockAchievement(DoTheTreble);
    }

    /// <summary>Confidence in everybody, and a trophy for the cabinet.</summary>
    public static void Record(string cupID, int tier)
    {
        MoraleManager.Instance.UpdateConfidenceImmediatlyAfterWinningCompetition(false, tier, cupID);
        User.IncreaseCupWins(cupID, Today.Year);
    }

    public static void ReportContinentalFinal(Fixture final, Reward.RewardType reward, AchievementManager.Achievement achievement)
    {
        var session = GameSession.Current;
        var winner = final.GetWinner()!;
        if (winner.IsUsersClub)
        {
            Record(final._compID, 1);
            session.RewardsList.NewReward(reward, 0);
            session.AchievementManager.UnlockAchievement(achievement);
            UnlockDoubles(winner.HasWonLeague(), winner.HasWonDomesticCup());
            session.PanelManager.ShowRatingPrompt();
        }
        else if (!final.Involves(MyClub))
        {
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.TeamWinsCups, winner.ClubID, final._compID);
        }
    }
}
