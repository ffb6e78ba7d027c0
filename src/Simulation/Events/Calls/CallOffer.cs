namespace Pitchwright.Simulation;

/// <summary>A sum that a caller offers, the span that it is for, and what it buys.</summary>
public sealed record CallOffer(int Amount, string Period, string Subject);
