namespace Pitchwright.Simulation;

/// <summary>A country's super cup: one match between the cup winner and the champion, played to a decision.</summary>
public sealed class WinnersCup : Competition
{
    public int _currentRound = 1;

    public override void ReportMatchResult(Fixture fixture) => _currentRound = fixture._round;

    public override bool GoToExtraTime(Fixture fixture) => fixture._homeScore == fixture._awayScore;
}
