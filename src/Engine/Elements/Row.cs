namespace Pitchwright.Engine;

/// <summary>Children side by side, from left to right.</summary>
public class Row() : Line(down: false);
