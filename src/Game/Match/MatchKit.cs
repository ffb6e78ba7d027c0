namespace Pitchwright.Game;

/// <summary>What a side wears today: a club's kit style and two colours.</summary>
public readonly record struct MatchKit(sbyte kitStyle, Colour color1, Colour color2);
