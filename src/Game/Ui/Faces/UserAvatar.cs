namespace Pitchwright.Game;

/// <summary>The player's own face, as it is now.</summary>
public sealed class UserAvatar : Avatar
{
    private QXVUser? _user;

    public void SetupAvatar()
    {
        if (_user is not null)
            SetFromSeed(_user._avatar);
        else
            SetNullAvatar();
    }

    protected override void OnEnabled()
    {
        _user = Career.User;
        if (_user is not null)
            _user.LooksChanged += SetupAvatar;
        SetupAvatar();
    }

    protected override void OnDisabled()
    {
        if (_user is not null)
            _user.LooksChanged -= SetupAvatar;
    }
}
