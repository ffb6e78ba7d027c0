namespace Pitchwright.Game;

/// <summary>The way a list runs.</summary>
public enum ScrollDirection { Horizontal = 0, Vertical = 1 }
