namespace Pitchwright.Game;

/// <summary>The six areas of a club's grounds.</summary>
public enum FocusTarget { Stadium, Facilities, YouthGround, TrainingGround, FitnessCenter, MedicalCenter, Count }
