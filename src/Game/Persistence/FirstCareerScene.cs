namespace Pitchwright.Game;

/// <summary>Makes a career for somebody who is asked nothing: until there are screens for it, everybody begins as the same person.</summary>
public sealed class FirstCareerScene : Scene
{
    protected override void OnStarted()
    {
        var session = GameSession.Current;
        var user = session.DataManager.CurrentUser!;
        user.BeginCareer("Robin", "Ashdown", Country.England, "English");
        user.SetAvatarID(AvatarSeed.GetRandomSeed(0, 1));
        session.Preferences.SetString("LastLogOn", DateTime.Now.ToString(System.Globalization.CultureInfo.InvariantCulture));
        JobManager.Instance.GenerateVacancies();
        session.AchievementManager.CheckForCompletedAchievementsOnFirstPlay();
        GameController.Create(session);
        LoadingScene.Load(SceneID.Hub);
    }
}
