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

    /// <summary>A new stadium has to wait for the seats that are being added to the old one.</summary>
    NeedsSeatsFirst,

    /// <summary>The club has that level already, or it lies too far ahead.</summary>
    OutOfReach,
}
