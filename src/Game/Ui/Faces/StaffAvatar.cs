namespace Pitchwright.Game;

/// <summary>The face of whoever holds a post at the player's club.</summary>
public sealed class StaffAvatar : Avatar
{
    public StaffType _staffType { get; init; }

    protected override void OnEnabled()
    {
        if (MyClub?.GetStaffMember(_staffType) is { } member)
            SetFromSeed(member._avatarID);
    }
}
