/*
 * Fills the scouting screen each time it is shown, or swaps the page for a notice if the user has
 * no club.
 */
namespace Pitchwright.Game;

/// <summary>The scout, and what he is looking for.</summary>
public sealed partial class Scouting_Panel : BasePanel
{
    protected override void OnShow()
    {
        (_page.Active, _noClub.Active) = (MyClub is not null, MyClub is null);
        if (MyClub is not { } club)
            return;

        _scout.Show(club.GetStaffMember(StaffType.Scout)!);
        var abroad = club.GetStaffMember(StaffType.OverseasScout);
        // There may be no overseas scout: then the avatar is -1 and the name of the post replaces
        // his own.
        _reach.Show(abroad?._avatarID ?? -1, abroad?.Name ?? ScriptLocalization.OverseasScout,
            abroad is null ? ScriptLocalization.ScoutStaysHome : ScriptLocalization.ScoutGoesAbroad);
    }
}
