namespace Pitchwright.Simulation;

/// <summary>The sixteen formations.</summary>
public enum FormationID
{
    _352 = 0,
    _343 = 1,
    _334 = 2,
    _3412 = 3,
    _3421 = 4,
    _451 = 5,
    _442 = 6,
    _442D = 7,
    _424 = 8,
    _433 = 9,
    _4231 = 10,
    _4321 = 11,
    _4411 = 12,
    _4141 = 13,
    _532 = 14,
    _541 = 15,
    Count = 16,
}
