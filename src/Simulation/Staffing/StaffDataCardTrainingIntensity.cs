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

    public static TrainingIntensity Intensity
    {
        get => (TrainingIntensity)User.trainingIntensity;
        set => User.trainingIntensity = (int)value;
    }

    /// <summary>The term that says what the chosen intensity gains and costs.</summary>
    public static string IntensityExplained => Intensity switch
    {
        TrainingIntensity.VeryIntense => ScriptTerms.VeryIntenseInfo,
        TrainingIntensity.Relaxed => ScriptTerms.RelaxedInfo,
        _ => ScriptTerms.BalancedInfo,
    };

    /// <summary>The summer's work begins, and the coach says so.</summary>
    public static void SetIntensityForPreSeason()
    {
        if (MyClub is not { } club)
            return;

        Intensity = TrainingIntensity.VeryIntense;
        TickerTapeList.Instance.NewMessage(club.GetStaffMember(StaffType.Coach), TickerTapeEntry.TickerTapePanelType.CoachTrainingInfo,
            null, ScriptLocalization.ButtonOkay, delay: 0, param1: User.trainingIntensity);
    }

    public static void SetIntensityForNewSeason() => Intensity = TrainingIntensity.Balanced;

    public static string GetTrainingINtensityString(TrainingIntensity intensity) => intensity switch
    {
        TrainingIntensity.VeryIntense => ScriptLocalization.VeryIntense,
        TrainingIntensity.Relaxed => ScriptLocalization.TrainingRelaxed,
        _ => ScriptLocalization.TrainingBalanced,
    };
}
