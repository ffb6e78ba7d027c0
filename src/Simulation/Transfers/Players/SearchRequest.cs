namespace Pitchwright.Simulation;

/// <summary>A player whom the user's manager or U23 manager has asked for, and why.</summary>
public sealed record SearchRequest(int playerID, TransferPrio priority);
