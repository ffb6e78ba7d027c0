namespace Pitchwright.Simulation;

/// <summary>A face in the media; a player is seen in his kit.</summary>
public sealed record Portrait(int AvatarID, Player? Player = null)
{
    /// <summary>The man from the Echo, who asks the questions and signs its posts.</summary>
    public static Portrait Reporter { get; } = new(new AvatarSeed(AvatarSeed.Male, AvatarSeed.Older, 9, 2, 21, 2, 4, 1, 2).Pack());

    public static Portrait? Of(Person? person) => person is null ? null : new(person._avatarID, person as Player);
}
