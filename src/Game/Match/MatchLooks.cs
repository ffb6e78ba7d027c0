namespace Pitchwright.Game;

/// <summary>How players are shown on a match day.</summary>
public static class MatchLooks
{
    public static void Show(this Avatar avatar, Player player, KitLook kit)
    {
        avatar.SetFromSeed(player._avatarID);
        avatar.SetPlayerClothes(kit.Id, kit.First, kit.Second);
    }

    /// <summary>The name on the back of his shirt: the surname, with the initial where two of his club share it.</summary>
    public static string ShirtName(this Player player)
    {
        var surname = SurnameOf(player);
        var hasNamesake = player._currentClub?._squadController.GetPlayers().Any(other => other != player && SurnameOf(other) == surname) == true;
        return surname.Length == 0 || hasNamesake ? player.PlayerName : surname;
    }

    public static float Mark(this Player player) => player._matchRating[0] / 100f;

    /// <summary>A small sign that is hidden until it applies.</summary>
    public static Image Sign(Sprite sprite, Colour tint, float size = 16) => new() { Sprite = sprite, Tint = tint, Size = new(size), Active = false };

    private static string SurnameOf(Player player) => player.PlayerName.Split(['.', ' '], 2)[^1].Trim();
}
