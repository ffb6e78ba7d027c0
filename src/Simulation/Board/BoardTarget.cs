namespace Pitchwright.Simulation;

/// <summary>One line of the board's checklist, in the user's language: what it is about, what is asked, and how things stand.</summary>
public sealed record BoardTarget(string Title, string Expectation, string Current, bool IsMet);
