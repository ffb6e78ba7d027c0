using System.Globalization;

namespace Pitchwright.Game;

/// <summary>The player's office: name, club, coins and date, and the way to everything that concerns the career as a whole.</summary>
public sealed partial class Office_Panel : BasePanel
{
    protected override void OnShow()
    {
        var club = MyClub;
        _badge.SetBadge(club);
        _club.Text = club?.ClubName ?? ScriptLocalization.WithoutClub;
        _date.Text = DateText.Long(Today);
        _reputation.Text = ((int)User.reputation).ToString(CultureInfo.CurrentCulture);
    }

    private void SaveAndLeave() => Start(Leave());

    /// <summary>Leaves only when the save has succeeded: otherwise the player reads why not.</summary>
    private IEnumerator Leave()
    {
        var save = DataManager.Instance.SaveGame();
        yield return save.Done;
        if (save.Problem is null)
            Stage!.Device.Quit();
    }
}
