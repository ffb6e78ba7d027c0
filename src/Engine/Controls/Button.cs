namespace Pitchwright.Engine;

/// <summary>Does something when it is clicked, or when Enter or Space is pressed on it. Its children are its face.</summary>
public class Button : Control
{
    public Button() => Corners = Corner.Control;

    public Action? Clicked { get; set; }

    /// <summary>Clicks the button as the user would.</summary>
    public void Click()
    {
        if (IsLive && IsInteractable)
            OnClicked();
    }

    protected virtual void OnClicked() => Clicked?.Invoke();

    protected internal override void OnClick(PointerEvent pointer) => OnClicked();

    protected internal override bool OnKey(KeyEvent key)
    {
        if (key.Repeated || key.Key is not (Key.Enter or Key.Space))
            return false;
        OnClicked();
        return true;
    }
}
