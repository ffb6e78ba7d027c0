namespace Pitchwright.Game;

/// <summary>Holds the panels of a scene, finds them by class and role, and gives the back key to the one it is meant for.</summary>
public sealed partial class PanelManager : Element, IPanelManager
{
    private readonly Element _below = new() { Name = "Screens" };
    private readonly Element _above = new() { Name = "PopUps" };
    private bool _isAudience;

    /// <summary>The one of the scene that is shown.</summary>
    public static PanelManager Instance => PanelScene.Current.Panels;

    public IReadOnlyList<PanelGroup> m_panelGroups { get; private set; } = [];

    /// <summary>A panel has been opened or closed.</summary>
    public Signal Changed { get; } = new();

    /// <summary>Read from the panels that are open, so that nobody keeps it beyond his pop-up or his scene.</summary>
    public Attention Attention
    {
        get
        {
            var held = _isAudience ? Attention.Nobody : Attention.Elsewhere;
            foreach (var group in m_panelGroups)
                held |= group.ActivePanel?.Holds ?? Attention.Nobody;
            return held;
        }
    }

    /// <summary>What covers the whole stage, as an open list does, takes the keys for itself.</summary>
    private bool IsCovered => Stage!.Overlay.Children.Any(above => above.IsLive && above.Size == Stage.Size);

    private IEnumerable<BasePanel> Everyone => m_panelGroups.SelectMany(group => group.m_panels);

    /// <summary>The first panel of a class, or of one that can do something, in a role if one is named; none while the scene has no such panel.</summary>
    public T? Get<T>(string? role = null) where T : class => GetAll<T>(role).FirstOrDefault();

    public IEnumerable<T> GetAll<T>(string? role = null) where T : class =>
        Everyone.Where(panel => panel is T && (role is null || panel.Role == role)).Select(panel => (T)(object)Ready(panel));

    public BasePanel? Get(ScreenID screen) => Everyone.FirstOrDefault(panel => panel.ID == screen && panel.IsOffered) is { } found ? Ready(found) : null;

    public bool Has(ScreenID screen) => Everyone.Any(panel => panel.ID == screen);

    public PanelGroup? GetPanelGroup(string id) => m_panelGroups.FirstOrDefault(group => group.m_groupID == id);

    public bool IsPopUpActive() => m_panelGroups.Any(group => group.IsPopUp && group.IsPanelActive());

    /// <summary>A face or a kit has changed: the screens below the pop-ups show it at once, in the club's new colour.</summary>
    public void ShowAnew()
    {
        foreach (var group in m_panelGroups.Where(group => !group.IsPopUp))
            group.ActivePanel?.ShowAnew();
        Parent?.Find<Backdrop>()?.Repaint();
        Changed.Raise();
    }

    internal void SetUp(IReadOnlyList<PanelGroup> groups, Func<Element, Element> surround)
    {
        m_panelGroups = groups;
        foreach (var group in groups)
        {
            var layer = group.IsPopUp || group.IsUserCreationWarning ? _above : _below;
            if (group.m_background is { Parent: null } background)
                layer.Add(background);
            layer.Add(group.Layer);
        }
        Add(surround(_below));
        Add(_above);
    }

    internal void ReturnHome()
    {
        foreach (var panel in Everyone.Where(panel => panel.Parent is not null))
            panel.OnReturnHome();
    }

    /// <summary>Enter acts on one panel: the topmost pop-up, else the topmost screen that has a button for it.</summary>
    internal void PressDefault()
    {
        if (!IsCovered)
            InFront().Select(panel => panel.DefaultButton).FirstOrDefault(button => button is not null)?.Click();
    }

    internal void LetNextSpeak()
    {
        if (Attention == Attention.Nobody && GameSession.IsOpen)
            TickerTapeList.Instance.ShowNextMessage();
    }

    /// <summary>Keeps the user from everything that lies below the topmost pop-up's background.</summary>
    internal void RefreshReach()
    {
        var top = m_panelGroups.LastOrDefault(group => group.IsPanelActive() && group.m_background?.Parent == _above)?.m_background;
        foreach (var layer in Children)
            layer.Reachable = top is null || layer == _above;
        var lowest = top?.SiblingIndex ?? 0;
        for (var i = 0; i < _above.Children.Count; i++)
            _above.Children[i].Reachable = i >= lowest;
        Changed.Raise();
    }

    protected override void OnStarted()
    {
        foreach (var group in m_panelGroups)
            group.Start();
        RefreshReach();
        FindAbove<PanelScene>()?.OnPanelsStarted();
        if (!GameSession.IsOpen)
            return;
        _isAudience = FindAbove<PanelScene>() is { IsAudience: true };
        WarningPopUpList.Instance.ShowNextWarning();
        LetNextSpeak();
    }

    /// <summary>While the scene is shown, the career speaks to the user through it.</summary>
    protected override void OnEnabled()
    {
        Stage!.Input.KeyReleased += HearKey;
        if (GameSession.IsOpen)
            GameSession.Current.PanelManager = this;
    }

    protected override void OnDisabled()
    {
        (Stage ?? Stage.Current).Input.KeyReleased -= HearKey;
        if (GameSession.IsOpen && GameSession.Current.PanelManager == this)
            GameSession.Current.PanelManager = Recorder.Instance;
    }

    private BasePanel Ready(BasePanel panel)
    {
        panel.GetParentGroup()?.Prepare(panel);
        return panel;
    }

    private void HearKey(Key key)
    {
        if (key == Key.Escape && !UIManager.Instance.InputLocked() && !IsCovered)
            GoBack();
    }

    /// <summary>One press acts on one panel: the topmost pop-up, whether it allows it or not, else the topmost screen that takes it.</summary>
    private void GoBack()
    {
        foreach (var panel in InFront())
        {
            if (panel.m_allowBackOnEsc && !panel.IsTransitioning() && panel.OnBackKey())
                return;
        }
    }

    /// <summary>The topmost pop-up; without one, the screens that are shown, topmost first.</summary>
    private List<BasePanel> InFront()
    {
        var shown = m_panelGroups.Reverse().Where(group => group.IsPanelActive()).ToList();
        return shown.Find(group => group.IsPopUp || group.IsUserCreationWarning) is { } popUp
            ? [popUp.ActivePanel!]
            : shown.ConvertAll(group => group.ActivePanel!);
    }
}
