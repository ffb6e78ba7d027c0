namespace Pitchwright.Simulation;

/// <summary>How hard the squad trains.</summary>
public static class StaffDataCardTrainingIntensity
{
    public enum TrainingIntensity
    {
        VeryIntense = 0,
        Balanced = 1,
        Relaxed = 2,
        Max = 3,
    }
}
