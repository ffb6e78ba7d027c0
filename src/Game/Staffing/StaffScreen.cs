namespace Pitchwright.Game;

/// <summary>A screen about the staff. Pop-ups and conversations above it hire, sack, rename and train, so it reads the club anew after each.</summary>
public abstract class StaffScreen : BasePanel
{
    private bool _isStale;

    protected abstract void Refresh();

    protected override void OnShow() => Refresh();

    protected override void OnEnabled()
    {
        Listen(FindAbove<PanelManager>()?.Changed, MarkStale);
        Listen(DateManager.Instance.DateChanged, MarkStale);
        Listen(User.LooksChanged, MarkStale);
    }

    protected override void OnFrame()
    {
        if (!_isStale || GetParentGroup()?.ActivePanel != this)
            return;
        _isStale = false;
        Refresh();
    }

    protected void MarkStale() => _isStale = true;
}
