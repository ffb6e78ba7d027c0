namespace Pitchwright.Simulation;

/// <summary>Why a level cannot be built just now.</summary>
public enum BuildRefusal
{
    None,
    AlreadyBuilding,
    FullyUpgraded,
    NeedsLargerStadium,
    NeedsAcademyFirst,
    NeedsTrainingGroundFirst,

    /// <summary>The club has that level already, or it lies too far ahead.</summary>
    OutOfReach,
}
