namespace Pitchwright.Game;

/// <summary>One sprite of a page: its edges around its anchor, y growing downwards, and its place on the texture, V growing upwards.</summary>
public readonly record struct SpritePageElement(short iTLX, short iTLY, short iBRX, short iBRY, float fU0, float fU1, float fV0, float fV1, uint uNameHash);
