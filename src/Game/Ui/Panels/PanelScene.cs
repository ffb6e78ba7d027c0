namespace Pitchwright.Game;

/// <summary>A scene made of panels. A scene names its groups, lowest first, and may put a frame around its screens.</summary>
public abstract class PanelScene : Scene
{
    /// <summary>The scene that is shown, when it is made of panels.</summary>
    public static PanelScene Current => Stage.Current.Scenes.Active as PanelScene
        ?? throw new InvalidOperationException("The scene that is shown has no panels.");

    public static bool IsShown => Stage.Current.Scenes.Active is PanelScene;

    public UIManager Ui { get; } = new();

    public PanelManager Panels { get; } = new();

    /// <summary>Whether the scene shows a career. Opened without one, it gives way to the start of the game.</summary>
    protected virtual bool NeedsCareer => false;

    /// <summary>Whether people may speak to the user here. Elsewhere what is due waits.</summary>
    protected internal virtual bool IsAudience => false;

    /// <summary>Gives way to a twin, built in the new language and open at the same place. So no text, hint or date can stay behind.</summary>
    public void ChangeLanguage()
    {
        var twin = MakeTwin();
        twin.Name = Name;
        Stage!.Scenes.Show(twin);
    }

    /// <summary>Only a scene in which the language can be chosen needs one.</summary>
    protected virtual PanelScene MakeTwin() => throw new InvalidOperationException($"The language cannot be changed in the scene {Name}.");

    protected sealed override Element? Build()
    {
        if (NeedsCareer && !GameSession.IsOpen)
        {
            Stage!.Scenes.Load((int)SceneID.Startup);
            return null;
        }
        Panels.SetUp([.. MakeGroups()], Surround);
        Ui.Children = [new Backdrop(), Panels];
        return Ui;
    }

    /// <summary>What stands at the right end of every title bar in the scene: coins, the date.</summary>
    protected internal virtual IEnumerable<Element> TitleBarEnd() => [];

    /// <summary>From now on its panels can be opened.</summary>
    protected internal virtual void OnPanelsStarted()
    {
    }

    protected override void OnEnterKey() => Panels.PressDefault();

    protected abstract IEnumerable<PanelGroup> MakeGroups();

    /// <summary>Puts what stays around the screens: a bar for the way, a row of news. Pop-ups lie above it.</summary>
    protected virtual Element Surround(Element screens) => screens;
}
