namespace Pitchwright.Simulation;

/// <summary>When the board last gave money for more seats: the year in which that season began, and the stadium's level, which rises once they stand.</summary>
public sealed record SeatsPaid(int Season, int StadiumLevel);
