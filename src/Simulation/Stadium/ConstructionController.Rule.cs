namespace Pitchwright.Simulation;

public sealed partial class ConstructionController
{
    /// <summary>The highest level that the club could order next, were nothing else in the way. The last stadium needs the one before it.</summary>
    public static int HighestOrder(Club club, ConstructionType type) => type switch
    {
        ConstructionType.stadium => Math.Min(Math.Max(club.GetStadiumTier() + 1, Club.GetMaxStadiumTier() - 1), Club.GetMaxStadiumTier()),
        ConstructionType.seating => Club.GetMaxSeatingTier(),
        _ => Math.Min(club.GetLevel(type) + 1, Club.GetMaxFacilityTier()),
    };

    public bool CanBuild(Club club, ConstructionType type, int newLevel) => WhyNot(club, type, newLevel) == BuildRefusal.None;

    /// <summary>The one rule for every way to buy a level.</summary>
    public BuildRefusal WhyNot(Club club, ConstructionType type, int newLevel)
    {
        if (JobExists(club.ClubID, type) || (type == ConstructionType.seating && JobExists(club.ClubID, ConstructionType.stadium)))
            return BuildRefusal.AlreadyBuilding;
        var level = club.GetLevel(type);
        if (level >= Club.GetMaxLevel(type))
            return BuildRefusal.FullyUpgraded;
        if (newLevel <= level || newLevel > HighestOrder(club, type))
            return BuildRefusal.OutOfReach;
        return type switch
        {
            ConstructionType.facilities when level >= club.GetStadiumTier() => BuildRefusal.NeedsLargerStadium,
            ConstructionType.trainingGround when level > club.YouthLevel => BuildRefusal.NeedsAcademyFirst,
            ConstructionType.academy when level >= club.TrainingLevel => BuildRefusal.NeedsTrainingGroundFirst,
            ConstructionType.stadium when JobExists(club.ClubID, ConstructionType.seating) => BuildRefusal.NeedsSeatsFirst,
            _ => BuildRefusal.None,
        };
    }
}
