namespace Pitchwright.Game;

/// <summary>A button that acts as it is pressed, and again and ever faster while it is held.</summary>
public sealed class RepeatButton : PushButton
{
    private const float FirstPause = 0.4f;
    private const float ShortestPause = 0.03f;

    protected override bool OnPress(PointerEvent pointer)
    {
        if (!base.OnPress(pointer))
            return false;
        StopRoutines();
        OnClicked();
        if (IsLive)
            Start(Repeat());
        return true;
    }

    /// <summary>The press has acted already.</summary>
    protected override void OnClick(PointerEvent pointer) => StopRoutines();

    protected override bool OnKey(KeyEvent key) => base.OnKey(key with { Repeated = false });

    private IEnumerator Repeat()
    {
        yield return Wait.RealSeconds(FirstPause);
        for (var pause = 0.12f; IsPressed && IsInteractable; pause = Math.Max(ShortestPause, pause * 0.92f))
        {
            Clicked?.Invoke();
            yield return Wait.RealSeconds(pause);
        }
    }
}
