namespace Pitchwright.Simulation;

/// <summary>The events of a match that can be shown as a clip.</summary>
public enum MatchEvent { MissedShot = 6, SavedShot = 7, Goal = 8, PenaltyGiven = 17 }
