namespace Pitchwright.Simulation;

/// <summary>The bounds between which a fee is raised and lowered, in the steps in which people count it.</summary>
public readonly record struct FeeRange(int Min, int Max)
{
    public int Raise(int fee) => (int)Math.Min(fee + (long)Utils.GetSignificantFigureInterval(fee, goingUp: true), Max);

    public int Lower(int fee) => Math.Max(fee - (int)Utils.GetSignificantFigureInterval(fee, goingUp: false), Min);
}
