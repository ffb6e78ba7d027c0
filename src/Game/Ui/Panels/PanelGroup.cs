namespace Pitchwright.Game;

/// <summary>Panels of which at most one is shown, and the way back through those that were.</summary>
public sealed class PanelGroup
{
    private const int LongestHistory = 10;

    private readonly List<BasePanel> _history = [];

    /// <param name="id">An id with "POPUP" in it, in any case, makes a group of pop-ups; one with "IAP" is closed by the back key as well.</param>
    public PanelGroup(string id)
    {
        m_groupID = id;
        if (IsPopUp)
            m_background = new PanelBackground();
    }

    public string m_groupID { get; }

    public IReadOnlyList<BasePanel> m_panels { get; init; } = [];

    /// <summary>What darkens the screen behind the panels and keeps the pointer from it. Pop-ups have one unless told otherwise.</summary>
    public PanelBackground? m_background { get; init; }

    public bool m_playTransitionSound { get; init; }

    public SFX m_inSound { get; init; } = SFX.panelin;

    public SFX m_outSound { get; init; } = SFX.panelout;

    public int m_activePanelIndex { get; private set; } = -1;

    /// <summary>The panels that were left, oldest first.</summary>
    public IReadOnlyList<BasePanel> m_panelHistory => _history;

    public bool IsPopUp => m_groupID.Contains("POPUP", StringComparison.OrdinalIgnoreCase);

    public bool IsUserCreationWarning => m_groupID.Contains("IAP", StringComparison.OrdinalIgnoreCase);

    public BasePanel? ActivePanel => m_activePanelIndex >= 0 ? m_panels[m_activePanelIndex] : null;

    public bool IsPanelActive() => m_activePanelIndex >= 0;

    /// <summary>Where the group's panels stand in the tree.</summary>
    internal Element Layer { get; } = new();

    public void ShowPanel(BasePanel panel, bool storePrevious)
    {
        var previous = ActivePanel;
        if (previous == panel)
            return;
        if (previous is not null)
            HidePanel(previous, storePrevious);
        if (ActivePanel is { } opened)
            HidePanel(opened, storePrevious);

        PlaySound(m_inSound);
        m_activePanelIndex = panel.GetGroupIndex();
        m_background?.Show();
        PanelManager.Instance.RefreshReach();
        try
        {
            Prepare(panel);
            panel.BringIn(true);
        }
        catch
        {
            Abandon(panel, previous);
            throw;
        }
    }

    public void HidePanel(BasePanel panel, bool storePrevious)
    {
        if (ActivePanel != panel)
            return;
        PlaySound(m_outSound);
        m_activePanelIndex = -1;
        if (storePrevious)
            AddToPreviousPanels(panel);
        m_background?.Hide();
        PanelManager.Instance.RefreshReach();
        panel.Dismiss(true);
    }

    /// <summary>Goes back to the panel that was left last.</summary>
    public void PreviousPanel()
    {
        if (_history.Count == 0)
            return;
        var last = _history[^1];
        _history.RemoveAt(_history.Count - 1);
        ShowPanel(last, false);
    }

    public void NextPanel()
    {
        if (m_panels.Count > 0)
            ShowPanel(m_panels[(m_activePanelIndex + 1) % m_panels.Count], true);
    }

    public void TogglePanel(BasePanel panel)
    {
        if (panel.GetParentGroup() != this)
            return;
        if (ActivePanel == panel)
            HidePanel(panel, true);
        else
            ShowPanel(panel, true);
    }

    public void AddToPreviousPanels(BasePanel panel)
    {
        _history.Add(panel);
        if (_history.Count > LongestHistory)
            _history.RemoveAt(0);
    }

    /// <summary>From now on the way back leads to this panel alone, or nowhere.</summary>
    public void ForgetWayBack(BasePanel? but)
    {
        _history.Clear();
        if (but is not null)
            _history.Add(but);
        ActivePanel?.ColourTitleBar();
        PanelManager.Instance.Changed.Raise();
    }

    /// <summary>No way back leads to this panel any more.</summary>
    public void Forget(BasePanel panel) => _history.RemoveAll(left => left == panel);

    internal void Start()
    {
        for (var i = 0; i < m_panels.Count; i++)
            m_panels[i].SetParentGroup(this, i);
        if (IsPanelActive())
            m_background?.Show();
    }

    /// <summary>Takes the place at the scene's start; false when another panel has it.</summary>
    internal bool StartWith(int index)
    {
        if (IsPanelActive())
            return false;
        m_activePanelIndex = index;
        return true;
    }

    /// <summary>Builds a panel that nobody has asked for yet.</summary>
    internal void Prepare(BasePanel panel)
    {
        if (panel.Parent is null)
            Layer.Add(panel);
    }

    /// <summary>A panel could not be opened: what was shown before comes back.</summary>
    private void Abandon(BasePanel panel, BasePanel? previous)
    {
        panel.Reset();
        if (ActivePanel != panel)
            return;
        m_activePanelIndex = -1;
        m_background?.Hide();
        PanelManager.Instance.RefreshReach();
        if (previous is null)
            return;
        if (_history.Count > 0 && _history[^1] == previous)
            _history.RemoveAt(_history.Count - 1);
        ShowPanel(previous, false);
    }

    private void PlaySound(SFX sound)
    {
        if (m_playTransitionSound && SoundManager.m_instance is { } sounds && !sounds.IsSoundEffectPlaying(sound))
            sounds.PlaySoundEffect(sound, loop: false, pauseable: false);
    }
}
