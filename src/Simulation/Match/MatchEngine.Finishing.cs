namespace Pitchwright.Simulation;

/// <summary>Shots, crosses, corners, free kicks and penalties, and what the keeper makes of them.</summary>
public sealed partial class MatchEngine
{
    /// <summary>A free kick is shot at goal or, as <see cref="FreekickCross"/>, crossed and headed.</summary>
    public enum ShotType { ShortShot, LongShot, Cross, Corner, Freekick, Penalty, Rebound, FreekickCross }

    /// <summary>Kicks of each side before sudden death.</summary>
    private const int ShootOutKicks = 5;

    private static readonly PitchCoord s_goalMouth = new(10, 27);
    private static readonly PitchCoord s_penaltySpot = new(10, 25);

    private bool _freekickGiven;
    private bool _penaltyGiven;
    private bool _cornerGiven;
    private bool _reboundShot;

    /// <summary>The side that attacks has won a corner, which the next tick takes.</summary>
    public bool IsCornerDue => _cornerGiven;

    private Player? Keeper => Off._activePlayers[0];

    private float OnModifier => GetSquadModifier(_teamOnBall);

    private float OffModifier => GetSquadModifier(OOPIndex);

    /// <summary>The player on the ball shoots from so many rows.</summary>
    private void Shoot(int distance)
    {
        if (_currentPlayer is not { } shooter)
            return;
        var type = _reboundShot ? ShotType.Rebound
            : _freekickGiven ? ShotType.Freekick
            : distance > 5 ? ShotType.LongShot
            : ShotType.ShortShot;
        _reboundShot = false;

        var modifier = OnModifier;
        var finishing = shooter.GetFinishing(true, modifier);
        var quality = (shooter.GetAttacking(true, modifier) + finishing) * 0.5f;
        var defence = Off.GetDefensiveRating(true, true) * OffModifier;
        var floor = MathF.Min(defence, quality) * 0.7f;
        var chance = MathF.Max(15, MathF.Min((quality - floor) / (defence - floor), 1.8f) * 45);
        var onTarget = (1.3f - 0.15f * distance) * chance > _rng.Range(0, 100);
        CountShot(shooter, onTarget);

        if (!onTarget)
        {
            shooter.AdjustMatchRating(Player.MatchRatingEvent.MissedShot);
            if (_rng.Range(0, 10) == 0)
                AwardCorner();
            ShotMade_Event?.Invoke(shooter, false, type);
            if (!_cornerGiven)
                KeeperTakesBall();
            return;
        }

        shooter.AdjustMatchRating(Player.MatchRatingEvent.OnTargetShot);
        if (BeatsKeeper(finishing, 0.3f * distance + 0.6f + CatchupMod(_teamOnBall)))
        {
            GoalScored(shooter, type);
            return;
        }

        ShotMade_Event?.Invoke(shooter, true, type);
        KeeperSave(true);
    }

    private void CountShot(Player shooter, bool onTarget)
    {
        shooter._lastMatchStats._shots++;
        if (onTarget)
            On._stats._shotsOnTarget++;
        else
            On._stats._shotsOffTarget++;
    }

    private bool BeatsKeeper(float finishing, float keepersShare)
    {
        var draw = Keeper is { } keeper ? _rng.Range(0f, finishing + keeper.GetGoalkeeping(true, OffModifier) * keepersShare) : 0;
        return draw < finishing;
    }

    /// <summary>A ball on target that isn't in: loose, behind, or held.</summary>
    private void KeeperSave(bool allowCommentary)
    {
        var keeper = Keeper;
        var attack = On.GetAttackRating(true, false) * OnModifier;
        var draw = keeper != null ? _rng.Range(0f, 2 * attack + keeper.GetGoalkeeping(true) * OffModifier * 8) : 0;
        keeper?.AdjustMatchRating(Player.MatchRatingEvent.Save);
        var parried = draw < attack;
        if (!parried && draw < 2 * attack)
            AwardCorner();
        if (allowCommentary && keeper != null)
            KeeperSave_Event?.Invoke(keeper, parried);

        if (parried)
            Parry(new PitchCoord(_rng.Range(5, 16), _rng.Range(25, 29)));
        else if (!_cornerGiven)
            KeeperTakesBall();
    }

    /// <summary>Whoever gets to the loose ball first; an attacker shoots again.</summary>
    private void Parry(PitchCoord parryLoc)
    {
        var ours = WeighOurs(0, parryLoc, 0.02f, OnModifier, 1);
        var draw = _rng.Range(0f, WeighTheirs(ours, parryLoc.Mirrored, 0.02f, OffModifier, 1));
        if (Drawn(On, _ours, draw) is { } attacker)
        {
            _reboundShot = true;
            SwitchPossession(attacker, parryLoc);
        }
        else if (Drawn(Off, _theirs, draw) is { } defender)
            SwitchPossession(defender, parryLoc);
    }

    private void KeeperTakesBall()
    {
        foreach (var player in Off._activePlayers)
        {
            if (player == null)
                continue;
            SwitchPossession(player, 10, PitchCoord.LastRow);
            return;
        }
    }

    private void Cross()
    {
        if (_currentPlayer is not { } crosser)
            return;
        Cross_Event?.Invoke(crosser);

        if (!_freekickGiven && SelectPlayer(Off, Selection.Defending, _ballLoc.Mirrored, 0.04f, false) is { } marker)
        {
            var modifier = OnModifier;
            var crossing = (crosser.GetAttacking(true, modifier) + crosser.GetFinishing(true, modifier)) * 0.5f;
            var defending = marker.GetDefense(true, OffModifier);
            if (_rng.Range(0f, crossing + defending) < defending)
            {
                if (_rng.Range(0, 10) == 0)
                    AwardCorner();
                else
                    SwitchPossession(marker, _ballLoc);
                return;
            }
        }

        var target = SelectPlayer(On, Selection.Finishing, s_goalMouth, 0.04f, true, leftOut: crosser);
        if (target != null && _rng.Range(0, 4) == 0)
        {
            Header(crosser, target, _freekickGiven ? ShotType.FreekickCross : ShotType.Cross);
            return;
        }

        switch (_rng.Range(0, 10))
        {
            case 0:
                AwardCorner();
                break;
            case 1 or 2:
                KeeperSave(false);
                break;
            default:
                KeeperTakesBall();
                break;
        }
    }

    private void Header(Player crosser, Player target, ShotType type)
    {
        if (BeatsKeeper(target.GetFinishing(true, OnModifier), CatchupMod(_teamOnBall) + 2))
        {
            CountShot(target, onTarget: true);
            GoalScored(target, type, crosser);
            return;
        }

        var onTarget = _rng.Range(0, 2) == 0;
        if (onTarget)
            target.AdjustMatchRating(Player.MatchRatingEvent.OnTargetShot);
        EndShot(target, onTarget, type);
    }

    private void AwardCorner() => _cornerGiven = true;

    private void Corner()
    {
        _cornerGiven = false;
        On._stats._corners++;
        var modifier = OnModifier;
        var taker = CornerTaker();
        if (taker != null)
        {
            _currentPlayer = taker;
            CornerTaken_Event?.Invoke(taker);
        }

        var defence = Off.GetDefensiveRating(true, true) * OffModifier;
        var delivery = (taker?.GetPossession(true, modifier) ?? 0) * 0.35f;
        if (_rng.Range(0f, defence + delivery) <= defence
            || SelectPlayer(On, Selection.Finishing, _ballLoc, 0, true, leftOut: taker) is not { } target)
        {
            KeeperSave(false);
            return;
        }

        var keeping = Keeper?.GetGoalkeeping(true, OffModifier * (CatchupMod(_teamOnBall) + 1)) ?? 0;
        if (_rng.Range(0f, keeping + target.GetFinishing(true, modifier) * 0.5f) > keeping)
        {
            CountShot(target, onTarget: true);
            GoalScored(target, ShotType.Corner, taker);
            return;
        }

        EndShot(target, _rng.Range(0, 3) == 0, ShotType.Corner);
    }

    private Player? CornerTaker()
    {
        Player? best = null;
        var bestRating = float.MinValue;
        for (var i = 1; i < MatchSquad.Size; i++)
        {
            if (On._activePlayers[i] is not { } player || player.GetPossession(true) is var rating && rating <= bestRating)
                continue;
            best = player;
            bestRating = rating;
        }

        return best;
    }

    /// <summary>A header or a corner that is no goal.</summary>
    private void EndShot(Player shooter, bool onTarget, ShotType type)
    {
        CountShot(shooter, onTarget);
        ShotMade_Event?.Invoke(shooter, onTarget, type);
        if (onTarget)
            KeeperSave(true);
        else
            KeeperTakesBall();
    }

    private void FreeKick()
    {
        if (_ballLoc.y <= 18)
            CheckForChallenge(_rng.Range(1, 7), true);
        else if (_rng.Range(0, 2) == 1)
            Cross();
        else
            Shoot(25 - _ballLoc.y);
        _freekickGiven = false;
    }

    private void Penalty()
    {
        _penaltyGiven = false;
        _ballLoc = s_penaltySpot;
        _currentPlayer = BestFinisher(On, false) ?? _currentPlayer;
        if (_currentPlayer is { } taker && !ShootPenalty(taker, chance: 85))
            KeeperTakesBall();
    }

    /// <summary>Scores so many times in a hundred; false for a shot that misses the goal.</summary>
    private bool ShootPenalty(Player taker, int chance)
    {
        var scores = _rng.Range(0, 100) < chance;
        var onTarget = scores || _rng.Range(0, 2) == 0;
        if (!_isShootOut)
            CountShot(taker, onTarget);
        if (scores)
        {
            GoalScored(taker, ShotType.Penalty);
            return true;
        }

        ShotMade_Event?.Invoke(taker, onTarget, ShotType.Penalty);
        if (onTarget)
            KeeperSave(true);
        return onTarget;
    }

    private static Player? BestFinisher(MatchSquad squad, bool fresh)
    {
        Player? best = null;
        var bestFinishing = 0f;
        foreach (var player in squad._activePlayers)
        {
            if (player == null || fresh && player._lastMatchStats._tookPenalty)
                continue;
            var finishing = player.GetFinishing(false);
            if (finishing <= bestFinishing)
                continue;
            best = player;
            bestFinishing = finishing;
        }

        return best;
    }

    private static void Assist(Player player)
    {
        player._lastMatchStats._assists++;
        player.AdjustMatchRating(Player.MatchRatingEvent.Assist);
    }

    private void GoalScored(Player scorer, ShotType type, Player? helper = null)
    {
        if (_forceLoss && IsUsersClub(scorer._currentClub))
        {
            KeeperSave(false);
            return;
        }

        if (type == ShotType.ShortShot && _lastPlayer != null && _lastPlayer != scorer && _lastPlayer.ClubID == scorer.ClubID
            && _rng.Range(0, 2) == 1)
            helper = _lastPlayer;
        if (helper != null)
            Assist(helper);

        if (_teamOnBall == 0)
            _hGoals++;
        else
            _aGoals++;

        if (_isShootOut)
            CountShootOutGoal();
        else
        {
            On._stats._goals++;
            Off._stats._conceeded++;
            Keeper?.AdjustMatchRating(Player.MatchRatingEvent.Conceded);
            if (scorer._lastMatchStats._goals++ == 0)
                scorer._lastMatchStats._firstGoal = GetMatchTime();
            scorer.AdjustMatchRating(Player.MatchRatingEvent.Goal);
        }

        GoalScored_Event?.Invoke(scorer, type);
        CheckGoalAchievements(scorer);
        _kickoff = OOPIndex;
    }

    private void CountShootOutGoal()
    {
        if (_teamOnBall == 0)
            _activeFixture!._homePenalties++;
        else
            _activeFixture!._awayPenalties++;
    }

    private void CheckGoalAchievements(Player scorer)
    {
        if (_isShootOut || GetRemainingMatchDurationInMinutes() > 1 || !IsUsersClub(scorer._currentClub) || _activeFixture == null)
            return;
        var lead = _hGoals - _aGoals;
        if (lead == 1 && IsUsersClub(_activeFixture._homeTeam) || lead == -1 && IsUsersClub(_activeFixture._awayTeam))
            _session.AchievementManager.UnlockAchievement(AchievementManager.Achievement.ScoreLastMinuteWinner);
    }

    private bool IsUsersClub(Club? club) => club != null && club == _session.GameController?._myClub;

    /// <summary>One frame of a watched shoot-out: the next kick, or the end.</summary>
    private void ShootoutFrame()
    {
        if (!IsShootOutDecided())
        {
            NextShootOutKick();
            return;
        }

        AddShootOutGoals();
        MatchEnded();
    }

    /// <summary>One side leads by more than the other can still score. The visitors kick first.</summary>
    private bool IsShootOutDecided()
    {
        var lead = _activeFixture!._homePenalties - _activeFixture._awayPenalties;
        var (byHome, byAway) = ((_stateIndex - 1) / 2, _stateIndex / 2);
        var kicks = Math.Max(ShootOutKicks, byAway);
        return lead > kicks - byAway || -lead > kicks - byHome;
    }

    private void NextShootOutKick()
    {
        _teamOnBall = _stateIndex % 2;
        ShootoutPenalty();
        _stateIndex++;
    }

    private void AddShootOutGoals()
    {
        _activeFixture!._homeScore += _activeFixture._homePenalties;
        _activeFixture._awayScore += _activeFixture._awayPenalties;
    }

    private void ShootoutPenalty()
    {
        _penaltyGiven = false;
        _ballLoc = s_penaltySpot;
        if (NextShootOutTaker() is not { } taker)
            return;
        _currentPlayer = taker;
        taker._lastMatchStats._tookPenalty = true;
        ShootPenalty(taker, chance: 65);
    }

    /// <summary>The best finisher who hasn't shot; once all have, they start again.</summary>
    private Player? NextShootOutTaker()
    {
        if (BestFinisher(On, true) is { } taker)
            return taker;
        foreach (var player in On._activePlayers)
        {
            if (player != null)
                player._lastMatchStats._tookPenalty = false;
        }

        return BestFinisher(On, true);
    }
}
