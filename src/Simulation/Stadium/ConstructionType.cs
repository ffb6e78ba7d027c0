namespace Pitchwright.Simulation;

/// <summary>What a construction job builds; a save keeps the number.</summary>
public enum ConstructionType
{
    stadium = 0,
    seating = 1,
    facilities = 2,
    trainingGround = 3,
    academy = 4,
    fitness = 5,
    medical = 6,
    max = 7,
}
