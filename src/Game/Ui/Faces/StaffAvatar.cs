namespace Pitchwright.Game;

/// <summary>The face of whoever holds a post at the user's club.</summary>
public sealed class StaffAvatar : Avatar
{
    public StaffType _staffType { get; init; }

    protected override void OnEnabled()
    {
        if (MyClub?.GetStaffMember(_staffType) is { } member)
            SetFromSeed(member._avatarID);
    }
}
