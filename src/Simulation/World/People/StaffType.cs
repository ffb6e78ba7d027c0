namespace Pitchwright.Simulation;

/// <summary>The ten staff roles of a club; the first eight always have a holder.</summary>
public enum StaffType
{
    Manager = 0,
    AssistantManager = 1,
    Coach = 2,
    Physiotherapist = 3,
    AcademyManager = 4,
    Scout = 5,
    CommercialManager = 6,
    SportsScientist = 7,
    OverseasScout = 8,
    U23Manager = 9,
    Max = 10,
}
