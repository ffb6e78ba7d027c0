namespace Pitchwright.Game;

/// <summary>A screen that is filled when it is shown, and again whenever a pop-up may have changed what it shows: once a frame at most.</summary>
public abstract class LivePanel : BasePanel
{
    private bool _needsUpdate;
    private bool _wasCovered;

    public abstract void RefreshPanel();

    public void NeedsUpdate() => _needsUpdate = true;

    protected override void OnShow()
    {
        Listen(PanelManager.Instance.Changed, PanelsChanged);
        _needsUpdate = false;
        RefreshPanel();
    }

    protected override void OnFrameEnd()
    {
        if (!_needsUpdate || GetParentGroup()?.ActivePanel != this)
            return;

        _needsUpdate = false;
        RefreshPanel();
    }

    private void PanelsChanged()
    {
        var isCovered = PanelManager.Instance.IsPopUpActive();
        _needsUpdate |= isCovered || _wasCovered;
        _wasCovered = isCovered;
    }
}
