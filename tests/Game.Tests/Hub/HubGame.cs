namespace Pitchwright.Game.Tests;

/// <summary>The whole game, opened in the hub of a club of the first world, with nothing waiting to be said.</summary>
internal sealed class HubGame : PlayedGame
{
    public const int DefaultClub = 43;

    /// <param name="prepare">Changes the world before the hub is shown.</param>
    public HubGame(bool portrait = false, int? club = DefaultClub, Action? prepare = null, ulong seed = 1)
        : base(null, portrait ? 720 : 1280, portrait ? 1280 : 720, careers => careers.NewSession = preferences => new GameSession(preferences, new Rng(seed))
        {
            Outside = Stage.Current.Services,
        })
    {
        // So that a busy machine plays the same game as a quiet one.
        Stage.Scheduler.IsRepeatable = true;
        Rng.SeedAll(~seed);
        var load = Careers.NewGame();
        PlayUntil(() => load.IsDone);
        User.BeginCareer("Ada", "Quill", Country.England, "English");
        User.SetAvatarID(AvatarSeed.GetRandomSeed(AvatarSeed.Female, AvatarSeed.Young));
        GameController.Create(GameSession.Current);
        GameController.Instance!.BindClub(club is { } id ? DataManager.Instance.GetClub(id) : null);
        User.ChoosingFirstJob = false;
        prepare?.Invoke();
        Stage.Scenes.Load((int)SceneID.Hub);
        WaitFor<HubScene>();
    }

    public HubScene Hub => (HubScene)Stage.Scenes.Active!;

    /// <summary>Goes to a screen, and waits until it stands still.</summary>
    public void Open(ScreenID screen)
    {
        Screens.Show(screen);
        Stage.Run(30);
    }
}
