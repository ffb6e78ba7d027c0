namespace Pitchwright.Simulation;

/// <summary>The club's buildings by the kind of work that raises them.</summary>
public sealed partial class Club
{
    public static int GetMaxLevel(ConstructionType type) => type switch
    {
        ConstructionType.stadium => StadiumTiers,
        ConstructionType.seating => SeatingTiers,
        _ => FacilityTiers,
    };

    public int GetLevel(ConstructionType type) => type switch
    {
        ConstructionType.stadium => GetStadiumTier(),
        ConstructionType.seating => GetSeatingTier(),
        ConstructionType.facilities => FacilitiesLevel,
        ConstructionType.trainingGround => TrainingLevel,
        ConstructionType.academy => YouthLevel,
        ConstructionType.fitness => FitnessLevel,
        ConstructionType.medical => MedicalLevel,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>In money; 0 for the last stadium, which only coins can buy. All but stadium and seats are built one level at a time.</summary>
    public int GetUpgradeCost(ConstructionType type, int newLevel) => type switch
    {
        ConstructionType.stadium => GetNewStadiumCost(newLevel),
        ConstructionType.seating => GetSeatingUpgradeCost(newLevel),
        ConstructionType.facilities => GetFacilitiesUpgradeCost(),
        ConstructionType.trainingGround => GetTrainingGroundUpgradeCost(),
        ConstructionType.academy => GetAcademyUpgradeCost(),
        ConstructionType.fitness => GetFitnessUpgradeCost(),
        ConstructionType.medical => GetMedicalUpgradeCost(),
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>What the club's people and its facilities add up to, at most 100.</summary>
    public int GetGroundsReputation()
    {
        float ratings = (GetStaffMember(StaffType.Manager)?.Rating ?? 0) + GetStaffRating() + GetClubRating();
        return (int)Math.Min(ratings / 3 + FacilitiesLevel, 100);
    }

    internal void SetLevel(ConstructionType type, int level)
    {
        switch (type)
        {
            case ConstructionType.stadium: SetStadiumTier(level, 1); break;
            case ConstructionType.seating: SetSeatingTier(level); break;
            case ConstructionType.facilities: FacilitiesLevel = level; break;
            case ConstructionType.trainingGround: TrainingLevel = level; break;
            case ConstructionType.academy: YouthLevel = level; break;
            case ConstructionType.fitness: FitnessLevel = level; break;
            case ConstructionType.medical: MedicalLevel = level; break;
        }
    }
}
