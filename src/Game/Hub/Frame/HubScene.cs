namespace Pitchwright.Game;

/// <summary>The frame that holds nearly all screens: the rail at the left or the bottom, and what stands in every title bar.</summary>
public sealed partial class HubScene(Careers careers) : PanelScene
{
    private const string MainGroup = "MainNav";

    private SettingsPanel? _settingsBefore;

    protected override bool NeedsCareer => true;

    protected internal override bool IsAudience => true;

    /// <summary>The screens of which one is shown at a time.</summary>
    public PanelGroup Main => Panels.GetPanelGroup(MainGroup)!;

    /// <summary>Begins a new way at a screen of the frame: all that lies behind it is home.</summary>
    public void GoTo(ScreenID screen)
    {
        Panels.ReturnHome();
        Panels.Show(screen);
        Main.ForgetWayBack(screen != ScreenID.Home ? Panels.Get(ScreenID.Home) : null);
    }

    protected override IEnumerable<PanelGroup> MakeGroups() =>
    [
        new(MainGroup) { m_playTransitionSound = true, m_panels = [.. MakeScreens()] },
        .. MakePopUps().Select(SharedPopUps.Alone),
        SignInStep.Group(EditorMain.AfterSignIn),
        .. SharedPopUps.Groups(),
    ];

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Listen(GameSession.IsOpen ? GameController.Instance?.JobChanged : null, LeaveOldClubBehind);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (!GameSession.IsOpen || !HasUser)
            return;

        LogOnBonus.CheckForDailyCoinBonus();
        Panels.LetNextSpeak();
    }

    protected override PanelScene MakeTwin() => new HubScene(careers) { _settingsBefore = Panels.Get<SettingsPanel>() };

    protected internal override void OnPanelsStarted()
    {
        if (_settingsBefore is null)
            return;
        Panels.Get(ScreenID.Options)!.BringInAtOnce();
        Panels.Get<SettingsPanel>()!.TakeOver(_settingsBefore);
        _settingsBefore = null;
    }

    protected override Element Surround(Element screens)
    {
        screens.Grow = 1;
        return Stage!.IsPortrait
            ? new Column { Children = [screens, new NewsBar(), new Rail(this)] }
            : new Row { Children = [new Rail(this), new Column { Grow = 1, Children = [screens, new NewsBar()] }] };
    }

    protected internal override IEnumerable<Element> TitleBarEnd()
    {
        yield return new CoinsPill { Clicked = Panels.Has(ScreenID.Extras) ? () => Panels.Show(ScreenID.Extras) : null };
        if (!Stage!.IsPortrait)
            yield return new ProfileSmall { Clicked = Panels.Has(ScreenID.Profile) ? () => GoTo(ScreenID.Profile) : null };
        yield return new Pill { Children = [new GameDate_Display { Weight = FontWeight.Medium }] };
    }

    /// <summary>No way back leads to a screen of the club that the user has lost.</summary>
    private void LeaveOldClubBehind()
    {
        if (MyClub is not null)
            return;
        GoTo(ScreenID.Jobs);
        Find<Backdrop>()?.Repaint();
    }
}
