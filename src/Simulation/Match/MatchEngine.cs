namespace Pitchwright.Simulation;

/// <summary>Plays one match after another between two sides: watched, a tick at a time, or unseen in one go.</summary>
public sealed partial class MatchEngine
{
    public const int PitchLength = 29;

    [Flags]
    public enum Selection { Defending = 1, Midfielding = 2, Attacking = 4, Finishing = 8 }

    public enum ActionArea { Defense, Possession, Penetrate, AttackingLong, AttackingMid, CrossLong, AttackingShort, CrossShort, Shooting }

    public enum ShotType { ShortShot, LongShot, Cross, Corner, Freekick, Penalty, Rebound }

    public int MatchDur;
    public int ExtraTimeDur;
    public byte _hGoals;
    public byte _aGoals;
    public int _teamOnBall;
    public PitchCoord _ballLoc;
    public int _stateIndex;
    public bool _isShootOut;
    public int subCount;
    public float _delay;
    public int _speed;
    public int _playerMeddlingCost;

    public event Action? MatchUpdated_Event;
    public event Action? MatchEnded_Event;
    public event Action<int>? EndOfHalf_Event;
    public event Action? EndOfMatch_Event;
    public event Action? PenaltyShootout_Event;
    public event Action? Kickoff_Event;
    public event Action<int>? CornerGiven_Event;
    public event Action<Player, bool, ShotType>? ShotMade_Event;
    public event Action<Player, ShotType>? GoalScored_Event;
    public event Action<bool, int, Player, Player>? FoulEvent;
    public event Action<Player, Player>? SubstitutionEvent;
    public event Action<Club, GamePlan, bool>? GamePlan_Event;
    public event Action<Player>? CornerTaken_Event;
    public event Action<Player, bool>? KeeperSave_Event;
    public event Action<Player>? Cross_Event;
    public event Action<MatchSquad, MatchSquad, int>? QuietCommentaryEvent;
    public event Action? SkipMatch_Event;
    public event Action? onFormationChange;

    public int OOPIndex => 1 - _teamOnBall;

    public bool CanAlterPlaystlye => _stateIndex >= 2 && !_isShootOut;

    public bool IsPaused => throw new NotImplementedException();

    public void PrepFixture(Fixture fixture) => throw new NotImplementedException();

    public void StartMatch() => throw new NotImplementedException();

    /// <summary>One rendered frame of a watched match, which plays at most one tick.</summary>
    public void Update(float frameTime) => throw new NotImplementedException();

    public void SetSpeed(int speed) => throw new NotImplementedException();

    public int GetSpeed() => _speed;

    public void Pause() => throw new NotImplementedException();

    public void Resume() => throw new NotImplementedException();

    public void AddDelay(float duration) => throw new NotImplementedException();

    public void SkipToEnd() => throw new NotImplementedException();

    public void ResetMatchData() => throw new NotImplementedException();

    public MatchSquad GetTeam(int index) => throw new NotImplementedException();

    public MatchStats GetTeamStats(bool homeTeam) => GetTeam(homeTeam ? 0 : 1)._stats;

    public int GetHomeScore() => _hGoals;

    public int GetAwayScore() => _aGoals;

    public int GetSubCount() => subCount;

    public PitchCoord GetBallPos(bool teamRelative) => throw new NotImplementedException();

    public short GetMatchTime() => throw new NotImplementedException();

    public string GetMatchTimeString(bool abbr) => throw new NotImplementedException();

    public int GetRemainingMatchDurationInMinutes() => throw new NotImplementedException();

    public void ManualSubstitution(Player playerOn, Player playerOff) => throw new NotImplementedException();

    public void AddMeddling(int cost) => _playerMeddlingCost += cost;

    public int GetMeddlingCost() => _playerMeddlingCost;

    /// <summary>Plays a fixture nobody watches; false when it was settled by the shortcut.</summary>
    public bool QuickSimFixture(Fixture fixture, bool forceLoss) => throw new NotImplementedException();

    public void MatchEnded() => throw new NotImplementedException();
}
