namespace Pitchwright.Game;

/// <summary>What lies over the model of the grounds. It keeps nothing of the world, and is filled anew whenever it comes or something was bought.</summary>
public abstract class StadiumWindow(Stadium_Panel parentPanel) : BasePanel
{
    protected Stadium_Panel Owner => parentPanel;

    protected Club Club => parentPanel.Club;

    public abstract void UpdateStatus();

    protected override void OnShow() => UpdateStatus();

    /// <summary>The key is the scene's: it leads to the hub, not through the tabs.</summary>
    protected internal override bool OnBackKey() => false;
}
