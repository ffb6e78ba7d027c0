namespace Pitchwright.Simulation;

/// <summary>Something that the commentator says, the club that it is about, and the seconds for which he holds it back.</summary>
public readonly record struct CommentaryLine(string Text, Club? Club, float Delay = 0);
