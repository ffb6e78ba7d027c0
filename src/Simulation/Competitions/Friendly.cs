namespace Pitchwright.Simulation;

/// <summary>Matches that count for nothing: a draw stands, and no table hears of them.</summary>
public sealed class Friendly : Competition
{
    public int _currentRound;

    public override void ReportMatchResult(Fixture fixture) => _currentRound = fixture._round;
}
