namespace Pitchwright.Simulation;

/// <summary>What a board expects of its club's league season.</summary>
public enum ExpectedFinish
{
    Win = 0,
    TopFour = 1,
    QualifyEuropa = 2,
    MidTable = 3,
    LowerMid = 4,
    AvoidRelegation = 5,
    Promotion = 6,
    Playoffs = 7,
    UpperMid = 8,
}
