namespace Pitchwright.Game;

/// <summary>Removes the career and starts the game again.</summary>
public sealed class Restart(bool preserveRep) : Scene
{
    /// <summary>What carries this mark doesn't survive a restart, even if it is kept across scenes.</summary>
    public const string DestroyOnRestart = "DestroyOnRestart";

    protected override void OnStarted()
    {
        try
        {
            GameSession.Current.Saves.Restart(preserveRep);
        }
        catch (UserException)
        {
            LoadingScene.Load(SceneID.Hub);
            throw;
        }
        Stage!.Scenes.Load((int)SceneID.Startup);
        foreach (var element in Stage.FindTagged(DestroyOnRestart).ToList())
            element.Destroy();
    }
}
