namespace Pitchwright.Game;

/// <summary>The seventh tab: the whole of the club's grounds on one page, in still pictures.</summary>
public sealed partial class GroundsOverview_Panel(Stadium_Panel parentPanel) : StadiumWindow(parentPanel)
{
    public override void UpdateStatus()
    {
        _snapshot.RefeshPanel();
        _stadium.Show(Club);
        _facilities.Show(Club);
        _trainingAndYouth.Show(Club);
    }
}
