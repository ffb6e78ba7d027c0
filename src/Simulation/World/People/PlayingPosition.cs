namespace Pitchwright.Simulation;

/// <summary>Where a player plays.</summary>
public enum PlayingPosition
{
    GK = 0,
    CB = 1,
    FB = 2,
    CDM = 3,
    CM = 4,
    WM = 5,
    CAM = 6,
    WF = 7,
    CF = 8,
    None = 9,
}
