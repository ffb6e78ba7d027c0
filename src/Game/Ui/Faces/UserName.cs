namespace Pitchwright.Game;

/// <summary>The player's own name, as it is now.</summary>
public sealed class UserName : Label
{
    private QXVUser? _user;

    public void SetupName() => Text = _user is not null ? $"{_user._firstName} {_user._lastName}" : "";

    protected override void OnEnabled()
    {
        _user = Career.User;
        if (_user is not null)
            _user.LooksChanged += SetupName;
        SetupName();
    }

    protected override void OnDisabled()
    {
        if (_user is not null)
            _user.LooksChanged -= SetupName;
    }
}
