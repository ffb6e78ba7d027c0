namespace Pitchwright.Game;

/// <summary>A panel over the screen that draws its own shape. It takes the keyboard while it is there.</summary>
public abstract class BarePopUp : BasePanel
{
    private Element? _before;

    /// <summary>Where the keyboard stands when the pop-up has come.</summary>
    protected virtual Element? FirstFocus => DefaultButton;

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (!IsActive())
            return;
        _before ??= Stage!.Input.Focus;
        Stage!.Input.Focus = FirstFocus;
    }

    /// <summary>The keyboard goes back to where it was.</summary>
    public override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        if (IsActive())
            return;
        if (_before is { IsLive: true, IsInteractable: true } before)
            Stage!.Input.Focus ??= before;
        _before = null;
    }

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.14f), Transition.Grow(0.95f, 1, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.1f), Transition.Grow(1, 0.97f, 0.1f)],
        m_unscaledTime = true,
    };
}
