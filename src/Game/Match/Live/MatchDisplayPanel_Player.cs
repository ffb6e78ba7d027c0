namespace Pitchwright.Game;

/// <summary>Both elevens in their formations, each in its own half.</summary>
public sealed class MatchDisplayPanel_Player : MatchDisplayPanel, IMatchListener
{
    private readonly MatchPlayerDisplay[][] _playerDisplays = [Eleven(), Eleven()];
    private readonly BallSlider _ballPosition = new();
    private bool _isStale = true;

    public void MatchUpdated() => _isStale = true;

    public void SubMade(Player playerOn, Player playerOff) => _isStale = true;

    public void ChangesMade() => _isStale = true;

    protected override Element Build() => new Column
    {
        Gap = Space.Tight,
        Children = [new Element { Grow = 1, Children = [new MatchGround(), .. _playerDisplays.SelectMany(side => side)] }, _ballPosition],
    };

    protected override void OnLateFrame()
    {
        if (!_isStale)
            return;
        _isStale = false;
        Show(0);
        Show(1);
        _ballPosition.Value = BallPosition;
    }

    private static MatchPlayerDisplay[] Eleven() => [.. Enumerable.Range(0, MatchSquad.Size).Select(_ => new MatchPlayerDisplay())];

    private void Show(int side)
    {
        var squad = engine.GetTeam(side);
        foreach (var (place, marker) in _playerDisplays[side].Index())
        {
            var cell = FormationManager.GetPositionOrigin(squad.GetFormation(true), place);
            var fromGoal = 0.055f + 0.39f * cell.y / 23;
            var spot = new Vector2(side == 0 ? fromGoal : 1 - fromGoal, 0.04f + 0.92f * cell.x / PitchCoord.LastColumn);
            marker.Place = new(spot, spot, new(0.5f));
            marker.SetPlayer(squad._activePlayers[place]);
            marker.UpdateDisplay();
        }
    }
}
