namespace Pitchwright.Simulation;

/// <summary>Club ids that stand for something other than a club.</summary>
public static class ClubIds
{
    public const short FreeAgents = 159;
    public const short JustRetired = -4;
    public const short AcademyYouth = -10;

    /// <summary>Spare player records stand at 0 down to -4.</summary>
    public static bool IsSpare(int clubID) => clubID is <= 0 and >= JustRetired;

    public static bool IsRealClub(int clubID) => clubID > 0 && clubID != FreeAgents;
}
