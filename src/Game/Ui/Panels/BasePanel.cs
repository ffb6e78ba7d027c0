namespace Pitchwright.Game;

/// <summary>
/// A screen or a pop-up. Override <see cref="Element.Build"/> for what it looks like and <see cref="OnShow"/> to fill it in
/// each time it is opened. It is built when it is first asked for.
/// </summary>
public abstract class BasePanel : Element
{
    private PanelGroup? m_parentGroup;
    private int m_panelIndex;
    private bool m_bActive;
    private TransitionManager? _transitions;

    protected BasePanel() => Active = false;

    public event Action? BringInComplete;

    public event Action? DismissComplete;

    /// <summary>Tells panels of one class apart: see <see cref="PanelRole"/>.</summary>
    public string? Role { get; init; }

    /// <summary>What the rules and the frame ask for it by.</summary>
    public ScreenID? ID { get; init; }

    /// <summary>The entry of the rail that is lit for it, where that is not the one by which the user came.</summary>
    public ScreenID? Section { get; init; }

    /// <summary>Whose attention the user gives while it is open. When it has gone, the next in line may speak.</summary>
    public virtual Attention Holds => Attention.Nobody;

    /// <summary>What is heard when it comes as a pop-up in a group of its own.</summary>
    public virtual SFX EntranceSound => SFX.panelin;

    /// <summary>Shown when the scene starts.</summary>
    public bool m_startActive { get; init; }

    /// <summary>Switched off while it is not shown.</summary>
    public bool m_hideInactive { get; init; } = true;

    /// <summary>Whether the back key closes or leaves it.</summary>
    public bool m_allowBackOnEsc { get; set; } = true;

    /// <summary>Whether there is a panel to go back to.</summary>
    public bool CanGoBack => m_parentGroup is { m_panelHistory.Count: > 0 };

    /// <summary>Of several panels with one <see cref="ID"/>, the first that is offered answers to it.</summary>
    protected internal virtual bool IsOffered => true;

    /// <summary>What Enter presses: the one filled button, if there is just one and nothing can be lost by it.</summary>
    protected internal virtual Button? DefaultButton =>
        FindAll<PushButton>(evenInactive: false).Where(button => button.Kind == ButtonKind.Filled).ToList() is [{ Deliberate: false } only] ? only : null;

    protected TransitionManager Transitions => _transitions ??= MakeTransitions().In(this);

    /// <summary>True from the start of its coming to the end of its going.</summary>
    public bool IsActive() => m_bActive;

    public bool IsTransitioning() => _transitions is { } transitions && transitions.IsTransitioning();

    public virtual PanelGroup? GetParentGroup()
    {
        if (m_parentGroup is null)
            Log.Error(Name + " has not been assigned to a panel group");
        return m_parentGroup;
    }

    public virtual int GetGroupIndex() => m_panelIndex;

    public virtual void SetParentGroup(PanelGroup parent, int index)
    {
        (m_parentGroup, m_panelIndex) = (parent, index);
        if (!m_startActive)
        {
            Active = !m_hideInactive;
            if (Active)
                parent.Prepare(this);
            return;
        }
        if (!parent.StartWith(index))
        {
            Log.Warning("Multiple panels in same group set to start active, Group ID: " + parent.m_groupID);
            return;
        }
        m_bActive = true;
        parent.Prepare(this);
        Active = true;
        OnShow();
    }

    /// <summary>Opens the panel in place of the one that its group shows.</summary>
    public void BringIn() => BringIn(false);

    /// <summary>The step of being opened: with true the group calls it, with false it asks the group to.</summary>
    public virtual void BringIn(bool calledByManager)
    {
        if (!calledByManager)
        {
            (m_parentGroup ?? throw new InvalidOperationException("Panel has no parent group on " + Name)).ShowPanel(this, true);
            return;
        }
        if (IsTransitioning())
            Transitions.ForceEndTransitions();
        else if (!m_bActive)
            Transitions.RestAfter(TransitionPlacement.Dismiss);
        Active = true;
        m_bActive = true;
        ColourTitleBar();
        OnShow();
        if (m_bActive)
            Transitions.PlayTransition(TransitionPlacement.BringIn, BringInCompleteEvent, UIManager.Instance.LockInput());
    }

    /// <summary>Opens the panel without any movement, its own or that of the one it replaces.</summary>
    public void BringInAtOnce()
    {
        var before = m_parentGroup?.ActivePanel;
        BringIn();
        foreach (var moving in new[] { before, this }.Where(panel => panel is not null && panel.IsTransitioning()))
            moving!.Transitions.ForceEndTransitions();
    }

    public virtual void BringInCompleteEvent() => BringInComplete?.Invoke();

    public virtual void Dismiss() => Dismiss(false);

    /// <summary>The step of being closed: with true the group calls it, with false it asks the group to.</summary>
    public virtual void Dismiss(bool calledByManager)
    {
        if (!calledByManager)
        {
            m_parentGroup?.HidePanel(this, true);
            return;
        }
        if (IsTransitioning())
            Transitions.ForceEndTransitions();
        Transitions.PlayTransition(TransitionPlacement.Dismiss, DismissCompleteEvent, UIManager.Instance.LockInput());
    }

    public virtual void DismissCompleteEvent()
    {
        DismissComplete?.Invoke();
        if (m_parentGroup?.ActivePanel == this)
            return;
        m_bActive = false;
        if (m_hideInactive)
            Active = false;
        if (Holds != Attention.Nobody)
            FindAbove<PanelManager>()?.LetNextSpeak();
    }

    public void GoToLastPanel() => m_parentGroup?.PreviousPanel();

    public void Toggle()
    {
        if (m_parentGroup is null)
            Log.Warning("Panel has no parent group " + Name);
        else
            m_parentGroup.TogglePanel(this);
    }

    /// <summary>Gives the title bar the colours of the user's club.</summary>
    public void ColourTitleBar() => Find<TitleBar>()?.ShowClub();

    /// <summary>What the back key does here: closes a pop-up, leaves a screen. False leaves the key to the screens below.</summary>
    protected internal virtual bool OnBackKey()
    {
        if (m_parentGroup is not { } group)
            return false;
        if (group.IsPopUp || group.IsUserCreationWarning)
            Dismiss();
        else if (CanGoBack)
            GoToLastPanel();
        else
            return false;
        return true;
    }

    /// <summary>The panel is about to be seen: time to fill it in.</summary>
    protected virtual void OnShow()
    {
    }

    /// <summary>The user begins a new way from the rail: whatever mode or choice the panel keeps for his return is over.</summary>
    protected internal virtual void OnReturnHome()
    {
    }

    protected virtual TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.14f), Transition.Move(new(0, -10), Vector2.Zero, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.07f)],
        m_unscaledTime = true,
    };

    /// <summary>Fills the open panel again, and lets all on it look at the world afresh.</summary>
    internal void ShowAnew()
    {
        if (IsTransitioning())
            Transitions.ForceEndTransitions();
        Active = false;
        Active = true;
        OnShow();
    }

    /// <summary>Back to hidden, whatever it was doing.</summary>
    internal void Reset()
    {
        _transitions?.Drop();
        m_bActive = false;
        if (m_hideInactive)
            Active = false;
    }
}
