namespace Pitchwright.Engine;

/// <summary>Children below one another, from top to bottom.</summary>
public class Column() : Line(down: true);
