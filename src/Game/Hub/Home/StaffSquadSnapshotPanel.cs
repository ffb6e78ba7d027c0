/*
 * Shows two meters, for squad and staff, whose values RefreshPanel reads through the static
 * getters. Both getters give 0 while the user has no club, so the meters then stand empty instead
 * of failing.
 */
namespace Pitchwright.Game;

/// <summary>How good the user's squad and his staff are.</summary>
public sealed class StaffSquadSnapshotPanel : HomeTile
{
    private readonly MeterRow _squadRating = new(ScriptTerms.Squad);
    private readonly MeterRow _staffRating = new(ScriptTerms.Staff);

    public StaffSquadSnapshotPanel()
    {
        Card.Title = ScriptTerms.Ratings;
        Card.Children = [_squadRating, _staffRating];
    }

    public static int GetStaffRating() => MyClub?.GetStaffRating() ?? 0;

    public static int GetSquadRating() => MyClub?.GetClubRating() ?? 0;

    public void RefreshPanel() => (_squadRating.Percent, _staffRating.Percent) = (GetSquadRating(), GetStaffRating());
}
