namespace Pitchwright.Game;

/// <summary>Puts the faces of the media on avatars.</summary>
internal static class Portraits
{
    /// <summary>Without a face the avatar is left out.</summary>
    public static Avatar Showing(this Avatar avatar, Portrait? face)
    {
        avatar.Active = face is not null;
        if (face?.Player is { } player)
            avatar.SetPlayer(player);
        else if (face is not null)
            avatar.SetFromSeed(face.AvatarID);
        return avatar;
    }
}
