namespace Pitchwright.Game;

/// <summary>The player's own name, as it is now.</summary>
public sealed class UserName : Label
{
    private QXVUser? _user;

    public void SetupName() => Text = DataManager.Instance.CurrentUser is { } user ? $"{user._firstName} {user._lastName}" : "";

    protected override void OnEnabled()
    {
        _user = DataManager.Instance.CurrentUser;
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
