namespace Pitchwright.Game;

/// <summary>The user's own name, as it is now.</summary>
public sealed class UserName : Label
{
    public void SetupName() => Text = Career.User is { } user ? $"{user._firstName} {user._lastName}" : "";

    protected override void OnEnabled()
    {
        Listen(Career.User?.LooksChanged, SetupName);
        SetupName();
    }
}
