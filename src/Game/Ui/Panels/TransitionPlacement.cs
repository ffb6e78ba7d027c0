namespace Pitchwright.Game;

/// <summary>When a transition plays.</summary>
public enum TransitionPlacement { BringIn = 0, Dismiss = 1, Count = 2 }
