namespace Pitchwright.Simulation;

/// <summary>How the first world becomes somebody's career: his profile, and then his first job.</summary>
public static class UserCreation
{
    /// <summary>Makes the profile, once. Asked again it changes who he is and where he looks for work, and pays nothing more.</summary>
    public static void CreateUser(string firstName, string lastName, Country prefCountry, string nationality)
    {
        if (GameController.Instance is not null)
        {
            (User._prefCountry, User._nationality) = (prefCountry, nationality);
            User.SetName(firstName, lastName);
        }
        else
        {
            User.BeginCareer(firstName, lastName, prefCountry, nationality);
            User.ConsecutiveDaysPlayed = 1;
            GameSession.Current.Preferences.Set(Stored.LastLogOn, DeviceTime.ToString(DataManager.DateCulture));
            AchievementManager.Instance.CheckForCompletedAchievementsOnFirstPlay();
            GameController.Create(GameSession.Current);
        }
        JobManager.Instance.ClearJobs();
        JobManager.Instance.GenerateVacancies();
    }

    /// <summary>Whether any club of a country would take the user as he begins.</summary>
    public static bool HasJobForBeginner(Country country)
    {
        var beginner = GameController.Instance is null ? QXVUser.Newcomer() : User;
        return DataManager.Instance.Clubs.Any(club => club.Country == country && beginner.CanApplyForJob(club));
    }

    /// <summary>Signs the first contract; a second call changes nothing. Whatever moved while the world was prepared is no part of its history.</summary>
    public static void TakeFirstJob(Club myClub, bool customClub = false, bool anyClub = false)
    {
        if (MyClub is not null)
            return;

        GameController.Instance!.SetClub(myClub, customClub, anyClub);
        TransferMarket.Instance.ClearTransferHistory();
        TransferMarket.Instance.ClearGlobalTransferHistory();
    }
}
