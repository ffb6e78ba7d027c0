namespace Pitchwright.Simulation;

/// <summary>Plays a match between two sides: watched, a tick at a time, or unseen in one go. Ten ticks make a minute.</summary>
public sealed partial class MatchEngine
{
    public const int PitchLength = 29;

    private const int RegularTime = 900;
    private const int ExtraTime = 300;
    private const int HalfLength = RegularTime / 2;
    private const int SecondsPerTick = 6;
    private const int TicksPerMinute = 10;

    private readonly GameSession _session;
    private readonly Rng _rng;
    private readonly MatchSquad[] _teams = new MatchSquad[2];

    private Fixture? _activeFixture;
    private bool _isNeutral;
    private bool _forceLoss;

    private bool _matchPrepped;
    private bool _matchActive;
    private int _matchPaused;
    private float _realMatchLength = 150;
    private float _tickDelay;
    private float _timeSinceLastUpdate = 100000;

    private int _matchTicks;
    private int _halfTime;
    private int _foulsInHalf;
    private bool _inInjuryTime;
    private int _injuryTimeAmount;

    public MatchEngine() : this(GameSession.Current)
    {
    }

    public MatchEngine(GameSession session)
    {
        _session = session;
        _rng = session.Rng;
        ResetMatchData();
    }

    public event Action? MatchUpdated_Event;
    public event Action? MatchEnded_Event;

    /// <summary>The period that ended, 1 to 4; play goes on afterwards.</summary>
    public event Action<int>? EndOfHalf_Event;
    public event Action? EndOfMatch_Event;
    public event Action? PenaltyShootout_Event;
    public event Action? Kickoff_Event;

    /// <summary>The side that takes the corner.</summary>
    public event Action<int>? CornerGiven_Event;

    /// <summary>A shot that was no goal: who, whether on target, and how.</summary>
    public event Action<Player, bool, ShotType>? ShotMade_Event;
    public event Action<Player, ShotType>? GoalScored_Event;

    /// <summary>Whether it's a penalty, the card (0 none, 1 yellow, 2 red, 3 second yellow), who fouled, and whom.</summary>
    public event Action<bool, int, Player, Player>? FoulEvent;

    /// <summary>Who comes on, and for whom.</summary>
    public event Action<Player, Player>? SubstitutionEvent;

    /// <summary>A side's new plan, and whether the scores are level.</summary>
    public event Action<Club, GamePlan, bool>? GamePlan_Event;
    public event Action<Player>? CornerTaken_Event;

    /// <summary>The keeper, and whether the ball is loose.</summary>
    public event Action<Player, bool>? KeeperSave_Event;
    public event Action<Player>? Cross_Event;

    /// <summary>Home side, away side, ticks played: the ball is in midfield.</summary>
    public event Action<MatchSquad, MatchSquad, int>? QuietCommentaryEvent;
    public event Action? SkipMatch_Event;

    /// <summary>A side has thought its plan over, whether or not it changed.</summary>
    public event Action? onFormationChange;

    /// <summary>Ticks planned so far: 900, and 300 more once there is extra time.</summary>
    public int MatchDur { get; private set; }

    /// <summary>Goals of the home side, those of a shoot-out included.</summary>
    public byte _hGoals { get; private set; }

    public byte _aGoals { get; private set; }

    /// <summary>The goals by which the first match of a tie has put the home side ahead.</summary>
    public int HomeLeadBefore { get; private set; }

    /// <summary>The period of play, 1 to 4; in a shoot-out the number of the next kick.</summary>
    public int _stateIndex { get; private set; }

    public bool _isShootOut { get; private set; }

    /// <summary>Substitutions that each side may make.</summary>
    public int subCount { get; private set; }

    /// <summary>Seconds to wait before the next tick.</summary>
    public float _delay { get; private set; }

    public int _speed { get; private set; } = 2;

    public bool IsPaused => _matchPaused > 0;

    public bool IsActive => _matchActive;

    /// <summary>From the second half on the user may change how his side plays.</summary>
    public bool CanAlterPlaystlye => _stateIndex >= 2 && !_isShootOut;

    /// <summary>Makes a match ready to be watched.</summary>
    public void PrepFixture(Fixture fixture)
    {
        TakeSides(fixture);
        StoreLineups();
        UpdateGamePlans(0);
        UpdateGamePlans(1);
        StartMatchRatings();
        KickOff(0);
        _activeCounter = 0;
        _tickDelay = _realMatchLength / RegularTime;
        _teams[0]._stats.Clear();
        _teams[1]._stats.Clear();
        BookRevenue();
        _matchPrepped = true;
    }

    public void StartMatch() => _matchActive = _matchPrepped;

    /// <summary>One drawn frame of a watched match. However long it took, it plays one tick at most.</summary>
    public void Update(float frameTime)
    {
        if (IsPaused)
            return;
        if (_delay > 0)
        {
            _delay -= frameTime;
            if (_delay > 0)
                return;
            _delay = 0;
        }

        if (!_matchActive)
            return;
        _timeSinceLastUpdate += frameTime;
        if (_timeSinceLastUpdate > _tickDelay)
            MatchFrame();
    }

    /// <summary>Level 0 is the slowest, 3 the fastest.</summary>
    public void SetSpeed(int speed)
    {
        _speed = speed;
        _realMatchLength = speed switch { 0 => 150, 2 => 40, 3 => 20, _ => 100 };
        _tickDelay = _realMatchLength / RegularTime;
    }

    public int GetSpeed() => _speed;

    /// <summary>Pauses nest: play goes on when each has been resumed.</summary>
    public void Pause() => _matchPaused++;

    public void Resume() => _matchPaused--;

    public void AddDelay(float duration) => _delay += duration;

    /// <summary>Plays the rest at once, whatever holds the match.</summary>
    public void SkipToEnd()
    {
        SkipMatch_Event?.Invoke();
        while (_matchActive)
            MatchFrame();
    }

    /// <summary>Forgets everything of the match before.</summary>
    public void ResetMatchData()
    {
        MatchDur = RegularTime;
        _halfTime = HalfLength;
        _stateIndex = 1;
        _matchTicks = _foulsInHalf = _injuryTimeAmount = 0;
        _inInjuryTime = _isShootOut = _forceLoss = false;
        _hGoals = _aGoals = 0;
        _activeCounter = 0;
        _kickoff = -1;
        _freekickGiven = _penaltyGiven = _cornerGiven = _reboundShot = false;
        _lastPlayer = _currentPlayer = null;
        _teamOnBall = 0;
        _ballLoc = default;
        subCount = 3;
        _playerMeddlingCost = 0;
    }

    /// <summary>The home side is 0, the away side 1.</summary>
    public MatchSquad GetTeam(int index) => _teams[index];

    public MatchStats GetTeamStats(bool homeTeam) => _teams[homeTeam ? 0 : 1]._stats;

    public int GetSubCount() => subCount;

    /// <summary>Where the ball is, as the side on the ball or as the home side counts.</summary>
    public PitchCoord GetBallPos(bool teamRelative) => teamRelative || _teamOnBall == 0 ? _ballLoc : _ballLoc.Mirrored;

    /// <summary>Seconds on the clock, which stands still in added time.</summary>
    public short GetMatchTime()
    {
        var end = _inInjuryTime ? PeriodEnd() : 0;
        return (short)(SecondsPerTick * (end > 0 ? end : _matchTicks));
    }

    public int GetRemainingMatchDurationInMinutes() => Math.Max((MatchDur - _matchTicks) / TicksPerMinute, 0);

    /// <summary>The clock as minutes and seconds, or short as the running minute.</summary>
    public string GetMatchTimeString(bool abbr)
    {
        var minutes = _matchTicks / TicksPerMinute;
        var seconds = _matchTicks * SecondsPerTick % 60;
        var added = (_injuryTimeAmount + TicksPerMinute - 1) / TicksPerMinute;
        if (!abbr)
            return _inInjuryTime ? $"{minutes}:{seconds:00}(+{added})" : $"{minutes}:{seconds:00}";
        if (!_inInjuryTime)
            return $"{minutes + 1}'";
        var end = PeriodEnd();
        return end == 0 ? "" : $"{end / TicksPerMinute}+{(_matchTicks - end) / TicksPerMinute + 1}'";
    }

    /// <summary>Starts a shoot-out.</summary>
    public void PenaltyShootout()
    {
        PenaltyShootout_Event?.Invoke();
        _isShootOut = true;
        _stateIndex = 1;
    }

    private int PeriodEnd() => _matchTicks switch
    {
        >= RegularTime + ExtraTime => RegularTime + ExtraTime,
        >= RegularTime + ExtraTime / 2 => RegularTime + ExtraTime / 2,
        >= RegularTime => RegularTime,
        >= HalfLength => HalfLength,
        _ => 0,
    };

    private void TakeSides(Fixture fixture)
    {
        ResetMatchData();
        _activeFixture = fixture;
        HomeLeadBefore = TwoLegTie.GetLeadBefore(fixture, fixture._homeTeam!);
        fixture._homePenalties = fixture._awayPenalties = 0;
        if (fixture._fixtureType == FixtureType.Friendly)
            subCount = 7;
        _teams[0] = fixture._homeTeam!._squadController.GetMatchDaySquad();
        _teams[1] = fixture._awayTeam!._squadController.GetMatchDaySquad();
        _teams[0].UpdateStaffMod();
        _teams[1].UpdateStaffMod();
        _isNeutral = _session.CompetitionManager.GetRevenueType(fixture) == 2;
        DrawSubstitutionChecks();
    }

    private void StoreLineups()
    {
        _activeFixture!._homeTeam!._squadController.StoreMatchLineup();
        _activeFixture._awayTeam!._squadController.StoreMatchLineup();
    }

    private void BookRevenue()
    {
        if (IsFriendly)
            return;

        _activeFixture!._homeTeam!._financeController.AddFixtureRevenue(_activeFixture);
        _activeFixture._awayTeam!._financeController.AddFixtureRevenue(_activeFixture);
    }

    private void StartMatchRatings()
    {
        for (var i = 0; i < MatchSquad.Size; i++)
        {
            _teams[0]._activePlayers[i]?.NewMatchRating();
            _teams[1]._activePlayers[i]?.NewMatchRating();
        }
    }

    private void MatchFrame()
    {
        if (_isShootOut)
        {
            ShootoutFrame();
            return;
        }

        _teams[_teamOnBall]._stats._possession++;
        MatchUpdate();
        MatchUpdated_Event?.Invoke();
        _timeSinceLastUpdate = 0;
        _matchTicks++;
        ReviewGamePlans();
        if (_ballLoc.y is >= 10 and <= 17)
            QuietCommentaryEvent?.Invoke(_teams[0], _teams[1], _matchTicks);
        if (_matchTicks == _halfTime)
            EndOfPeriod();
    }

    /// <summary>What happens on the pitch in one tick.</summary>
    private void MatchUpdate()
    {
        if (_activeCounter > 0)
            _activeCounter--;

        if (_kickoff >= 0)
        {
            KickOff(_kickoff);
            _kickoff = -1;
        }
        else if (_freekickGiven)
            FreeKick();
        else if (_penaltyGiven)
            Penalty();
        else if (_reboundShot)
            Shoot(PitchLength - _ballLoc.y);
        else if (_cornerGiven)
        {
            CornerGiven_Event?.Invoke(_teamOnBall);
            Corner();
        }
        else
        {
            CheckSubstitutions();
            TirePlayers();
            PlayOn();
        }
    }

    /// <summary>A strong manager thinks his plan over more often, one with a strong side less often.</summary>
    private void ReviewGamePlans()
    {
        for (var side = 0; side < 2; side++)
        {
            var team = _teams[side];
            var ratings = team.GetDefensiveRating(true, false) + team.GetMidRating(true, false) + team.GetAttackRating(true, false);
            var interval = Math.Max(35, 5 * ((int)ratings - 3 * (team._manager?.Rating ?? 0)) + 70);
            if (_matchTicks % interval == 0)
                UpdateGamePlans(side);
        }
    }

    private void EndOfPeriod()
    {
        if (_inInjuryTime)
        {
            _foulsInHalf = 0;
            _inInjuryTime = false;
            HalfTime();
            return;
        }

        _inInjuryTime = true;
        var limit = _stateIndex switch
        {
            1 or 2 => 3 + _foulsInHalf / 6,
            3 => 2 + _foulsInHalf / 8,
            _ => 2 + _foulsInHalf / 10,
        };
        _injuryTimeAmount = 8 * _rng.Range(1, limit);
        _halfTime += _injuryTimeAmount;
    }

    private void HalfTime()
    {
        switch (_stateIndex)
        {
            case 1:
                StartPeriod(HalfLength, RegularTime, 1);
                EndOfHalf_Event?.Invoke(1);
                _stateIndex = 2;
                break;
            case 2:
                StartPeriod(RegularTime, RegularTime + ExtraTime / 2, -1);
                if (IsUndecided())
                {
                    _kickoff = 0;
                    MatchDur += ExtraTime;
                    EndOfHalf_Event?.Invoke(2);
                }
                else
                    MatchEnded();
                _stateIndex = 3;
                break;
            case 3:
                StartPeriod(RegularTime + ExtraTime / 2, RegularTime + ExtraTime, 1);
                EndOfHalf_Event?.Invoke(3);
                _stateIndex = 4;
                break;
            default:
                StartPeriod(RegularTime + ExtraTime, HalfLength, -1);
                if (IsUndecided())
                {
                    EndOfHalf_Event?.Invoke(4);
                    PenaltyShootout();
                }
                else
                {
                    MatchEnded();
                    _stateIndex = 5;
                }
                break;
        }
    }

    /// <summary>The clock goes back to where the period nominally starts, and no free kick or corner of the one before is left.</summary>
    private void StartPeriod(int start, int end, int kickoff)
    {
        _freekickGiven = _penaltyGiven = _cornerGiven = _reboundShot = false;
        _matchTicks = start;
        _halfTime = end;
        if (kickoff >= 0)
            _kickoff = kickoff;
    }

    /// <summary>Writes the score down and asks the competition whether somebody has to win today.</summary>
    private bool IsUndecided()
    {
        _activeFixture!._homeScore = _hGoals;
        _activeFixture._awayScore = _aGoals;
        return _session.CompetitionManager.GoToExtraTime(_activeFixture);
    }
}
