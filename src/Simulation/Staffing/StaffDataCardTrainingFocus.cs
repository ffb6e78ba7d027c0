namespace Pitchwright.Simulation;

/// <summary>What the squad works on in training.</summary>
public static class StaffDataCardTrainingFocus
{
    public enum TrainingFocus
    {
        Defending = 0,
        Possession = 1,
        Attacking = 2,
        Finishing = 3,
        Max = 4,
    }

    public static TrainingFocus Focus
    {
        get => (TrainingFocus)User.TrainingFocus;
        set => User.TrainingFocus = (int)value;
    }
}
