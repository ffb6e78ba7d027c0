namespace Pitchwright.Game;

/// <summary>The user's own face, as it is now.</summary>
public sealed class UserAvatar : Avatar
{
    public void SetupAvatar()
    {
        if (Career.User is { } user)
            SetFromSeed(user._avatar);
        else
            SetNullAvatar();
    }

    protected override void OnEnabled()
    {
        Listen(Career.User?.LooksChanged, SetupAvatar);
        SetupAvatar();
    }
}
