using SkiaSharp;
using static Pitchwright.Game.ZRTData;

namespace Pitchwright.Game;

/// <summary>How today's kits and the players' faces come out in a clip.</summary>
public static class HighlightLooks
{
    private static readonly HashSet<int> BaldStyles = [22, 24, 25, 26, 51, 62, 63];

    public static ZRTVisual.Team Of(MatchKit kit)
    {
        var (first, second) = (Bytes(kit.color1), Bytes(kit.color2));
        var pattern = kit.kitStyle switch
        {
            2 => EKit.ZRTKIT_STRIPES,
            3 => EKit.ZRTKIT_HOOPS,
            4 => EKit.ZRTKIT_VILLA,
            5 or 6 => EKit.ZRTKIT_QUADS,
            7 => EKit.ZRTKIT_DIAG,
            _ => EKit.ZRTKIT_PLAIN,
        };
        return new(pattern, [first, second, second, first, first]);
    }

    /// <summary>Gives each slot its player's skin and hair. An empty place keeps what it had.</summary>
    public static void UpdatePlayerVisuals(ZRTVisual visual, ETeam team, IReadOnlyList<Player?> players)
    {
        for (var i = 0; i < players.Count; i++)
        {
            if (players[i] is not { } player)
                continue;
            var face = AvatarSeed.Unpack(player._avatarID);
            var hair = BaldStyles.Contains(face.HairStyle) ? Colour.Clear : AvatarManager.GetHairColor(face.HairColor);
            visual.PlayerSetVisual(team, i, Bytes(hair), Bytes(AvatarManager.GetSkinColor(face.SkinColor)), EHair.SHORT);
        }
    }

    private static SKColor Bytes(Colour colour) => new(Byte(colour.R), Byte(colour.G), Byte(colour.B), Byte(colour.A));

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255);
}
