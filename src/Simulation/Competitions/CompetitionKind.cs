namespace Pitchwright.Simulation;

/// <summary>The sorts of competition; <see cref="CompetitionId.KindOf"/> tells them by their ids.</summary>
public enum CompetitionKind
{
    None,
    Friendly,
    U23,
    SuperCup,
    League,
    DomesticCup,
    Playoff,
    ContinentalCup,
}
