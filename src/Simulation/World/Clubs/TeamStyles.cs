namespace Pitchwright.Simulation;

/// <summary>How much risk a team takes.</summary>
public enum Mentality
{
    Cautious = 0,
    Balanced = 1,
    Attacking = 2,
}

/// <summary>Where a team's defensive line stands.</summary>
public enum DefensiveTactic
{
    DropOff = 0,
    Balanced = 1,
    HighPressing = 2,
}

/// <summary>How a person or a club likes to play. There is no style 0.</summary>
public enum PlayStyle
{
    Possession = 1,
    Direct = 2,
    LongBall = 3,
    Counter = 4,
    max = 5,
}
