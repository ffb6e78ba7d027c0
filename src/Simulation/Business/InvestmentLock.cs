namespace Pitchwright.Simulation;

/// <summary>Why an investor can't be had.</summary>
public enum InvestmentLock
{
    None,
    NoClub,
    SeasonsEnd,
    WageCapReached,
    RichEnough,
}
