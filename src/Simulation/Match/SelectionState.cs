namespace Pitchwright.Simulation;

/// <summary>Where a player stands on a team sheet.</summary>
public enum SelectionState { StartingEleven, Substitute, Unpicked }
