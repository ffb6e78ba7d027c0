namespace Pitchwright.Simulation;

/// <summary>Who is on the phone, and for whom: a club with its badge, or a sponsor with its logo.</summary>
public sealed record Caller(string Name, string Company, int Face, Club? Club = null, int? Sponsor = null);
