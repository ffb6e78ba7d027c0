namespace Pitchwright.Game;

/// <summary>Plays the transitions of the element it stands in. A play that is switched off half-way goes on when it is switched on again.</summary>
public sealed class TransitionManager : Element
{
    private readonly List<Transition> _active = [];
    private float _activeTime;
    private bool _playing;
    private Action? _complete;
    private InputLock? _lock;

    public TransitionManager()
    {
        Free = true;
        Size = Vector2.Zero;
    }

    public IReadOnlyList<Transition> BringIn { get; init; } = [];

    public IReadOnlyList<Transition> Dismiss { get; init; } = [];

    /// <summary>Plays on while the game's time stands still.</summary>
    public bool m_unscaledTime { get; init; }

    public bool IsTransitioning() => _playing;

    /// <summary>
    /// Starts the transitions of one placement, with the first values in the next frame; without any it is complete at once.
    /// The lock, if one is given, is released right before <paramref name="complete"/>, or as soon as this element is switched off.
    /// </summary>
    public void PlayTransition(TransitionPlacement placement, Action? complete = null, InputLock? inputLock = null)
    {
        var transitions = placement == TransitionPlacement.BringIn ? BringIn : Dismiss;
        if (transitions.Count == 0)
        {
            inputLock?.Release();
            complete?.Invoke();
            Log.Warning($"No Transition exists on panel: {Parent?.Name} for placement: {placement}");
            return;
        }

        _lock?.Release();
        (_complete, _lock, _activeTime) = (complete, inputLock, 0);
        _active.Clear();
        _active.AddRange(transitions);
        if (IsLive)
            Go();
        else
            ForceEndTransitions();
    }

    /// <summary>Joins the element that it moves.</summary>
    internal TransitionManager In(Element element)
    {
        element.Add(this);
        return this;
    }

    /// <summary>Puts everything that plays into its end state.</summary>
    public void ForceEndTransitions()
    {
        foreach (var transition in _active.ToArray())
            transition.UpdateTransition(Parent!, transition.m_time + transition.m_delay + 1);
        _active.Clear();
        Complete();
    }

    /// <summary>Shows the element as a placement leaves it, without playing.</summary>
    public void RestAfter(TransitionPlacement placement)
    {
        foreach (var transition in placement == TransitionPlacement.BringIn ? BringIn : Dismiss)
            transition.UpdateTransition(Parent!, transition.m_time + transition.m_delay + 1);
    }

    /// <summary>Forgets what plays, without an end.</summary>
    internal void Drop()
    {
        _active.Clear();
        _complete = null;
        Complete();
        _playing = false;
    }

    protected override void OnEnabled()
    {
        if (_playing)
            Go();
    }

    protected override void OnDisabled() => _lock?.Release();

    private void Go()
    {
        StopRoutines();
        _playing = true;
        Start(Play());
    }

    private IEnumerator Play()
    {
        while (true)
        {
            yield return null;
            var clock = Stage!.Clock;
            _activeTime += m_unscaledTime ? clock.RealDelta : clock.Delta;
            _active.RemoveAll(transition => transition.UpdateTransition(Parent!, _activeTime));
            if (_active.Count > 0)
                continue;
            _playing = false;
            Complete();
            yield break;
        }
    }

    private void Complete()
    {
        var complete = _complete;
        _complete = null;
        _lock?.Release();
        complete?.Invoke();
    }
}
