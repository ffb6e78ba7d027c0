namespace Pitchwright.Game;

/// <summary>The dark that lies behind a group's panels for as long as somebody asks for it.</summary>
public class PanelBackground : Element
{
    private TransitionManager? _transitions;
    private int _showCount;
    private bool _active;

    public PanelBackground()
    {
        Background = Theme.Ink.WithAlpha(0.66f);
        Active = false;
    }

    public void Show()
    {
        _showCount++;
        if (_active)
            return;
        _active = Active = true;
        if (Transitions.IsTransitioning())
        {
            Transitions.Drop();
            Opacity = 1;
            return;
        }
        Opacity = 0;
        Transitions.PlayTransition(TransitionPlacement.BringIn);
    }

    public void Hide()
    {
        _showCount--;
        if (_showCount > 0 || !_active)
            return;
        _active = false;
        Transitions.PlayTransition(TransitionPlacement.Dismiss, () => Active = false);
    }

    private TransitionManager Transitions => _transitions ??= new TransitionManager
    {
        BringIn = [Transition.Fade(0, 1, 0.15f)],
        Dismiss = [Transition.Fade(1, 0, 0.12f)],
        m_unscaledTime = true,
    }.In(this);
}
