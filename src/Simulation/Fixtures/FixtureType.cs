namespace Pitchwright.Simulation;

/// <summary>The kinds of match; the number is what a save holds.</summary>
public enum FixtureType
{
    Friendly = 0,
    DomCup = 1,
    League = 2,
    Playoffs = 3,
    Euro = 4,
    Champs = 5,
    WinnersCup = 6,
    SuperCup = 7,
    U23 = 8,
}
