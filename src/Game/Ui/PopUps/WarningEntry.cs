namespace Pitchwright.Game;

/// <summary>A warning that waits to be shown. An avatar of -1 means nobody speaks.</summary>
public sealed record WarningEntry(
    string titleText, string messageText, int avatarSeed, bool isPlayer, bool willOfferTierUpgrade, Player? player, Staff? staff);
