/*
 * Plays out what fouls and tiredness do to the sides during a match. Foul may end in SendOff,
 * which empties a place and has Reshuffle close the gap. TirePlayers makes players run and may
 * hurt one, which leads straight to ProcessSubstitution; CheckSubstitutions reaches the same
 * method at the ticks in _nextSubFrame, which DrawSubstitutionChecks sets. Those substitutions and
 * the user's own end in BookSubstitution. All of it works on _activePlayers, which is indexed by
 * the place in the formation and may hold nulls.
 */
using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>Fouls, cards, tired legs and injuries, and what the sides change because of them.</summary>
public sealed partial class MatchEngine
{
    private const int InjuryDraws = 2_000_000;
    /// <summary>
    /// With nine left a red card can still be shown and leaves eight; from then on fouls bring no
    /// card, so cards cannot shrink a side further.
    /// </summary>
    private const int MinPlayersForCards = 9;
    private const int MaxInjuries = 5;

    /// <summary>The risk of a player with no strength left at all, in two millionths.</summary>
    private const int WorstInjuryRisk = 1000;

    private readonly int[] _nextSubFrame = new int[2];
    private readonly List<Player> _remaining = new(MatchSquad.Size);

    /// <summary>What the user's changes during this match have cost him.</summary>
    public int _playerMeddlingCost { get; private set; }

    private bool IsFriendly => _activeFixture?._fixtureType == FixtureType.Friendly;

    /// <summary>Books a substitution that the user has already made in his line-up.</summary>
    public void ManualSubstitution(Player playerOn, Player playerOff) => BookSubstitution(playerOn._squadRef!, playerOn, playerOff);

    public void AddMeddling(int cost) => _playerMeddlingCost += cost;

    public static int GetRemainingPlayers(MatchSquad squad)
    {
        var count = 0;
        foreach (var player in squad._activePlayers)
        {
            if (player != null)
                count++;
        }

        return count;
    }

    /// <summary>A player who comes on has to know his place, or he would count for nothing there.</summary>
    private void BookSubstitution(MatchSquad squad, Player playerOn, Player playerOff)
    {
        // The line-up has to be changed before this call, as MatchChanges does with WritePlayers;
        // otherwise no slot is found and his place is not set.
        var slot = Array.IndexOf(squad._activePlayers, playerOn);
        if (slot >= 0)
            playerOn.SetActivePosition(slot, FormationManager.GetPositionOrigin(squad.GetFormation(true), slot));
        // Both times serve as marks later: ProcessSubstitution passes over a fit player whose
        // _startTime is above 0, and MatchChanges.Reset drops anybody from the bench whose
        // _endTime is 0 or more.
        playerOn._lastMatchStats._startTime = GetMatchTime();
        playerOn.NewMatchRating();
        playerOff._lastMatchStats._endTime = GetMatchTime();
        squad._stats._subsMade++;
        if (_currentPlayer == playerOff)
            _currentPlayer = playerOn;
        SubstitutionEvent?.Invoke(playerOn, playerOff);
    }

    private void Foul(Player victim, Player fouler)
    {
        var penalty = _ballLoc.y > 22;
        _foulsInHalf++;
        Off._stats._foulsMade++;
        fouler._lastMatchStats._fouls++;
        if (penalty)
            _penaltyGiven = true;
        else
            _freekickGiven = true;
        // The card comes before the event, so listeners to FoulEvent find the side already
        // reshuffled after a red.
        var card = GetRemainingPlayers(Off) < MinPlayersForCards ? 0 : ShowCard(fouler);
        FoulEvent?.Invoke(penalty, card, fouler, victim);
    }

    /// <summary>0 none, 1 yellow, 2 straight red, 3 second yellow.</summary>
    private int ShowCard(Player fouler)
    {
        var team = Off._stats;
        var his = fouler._lastMatchStats;
        // 0 is a straight red, 1 to 20 a yellow, and anything above brings no card.
        switch (_rng.Range(0, 150))
        {
            case 0:
                SendOff(fouler, 3 + _rng.Range(0, 2));
                return 2;
            case > 20:
                return 0;
        }

        team._yellowCards++;
        his._yellowCards++;
        if (his._yellowCards < 2)
            return 1;
        // A second yellow counts as a red instead: a team on 1 goes to 2 and back to 1, the
        // player's own count drops to 0, and SendOff adds the red.
        team._yellowCards--;
        his._yellowCards = 0;
        SendOff(fouler, 2);
        return 3;
    }

    private void SendOff(Player fouler, int ban)
    {
        Off._stats._redCards++;
        fouler._lastMatchStats._redCards++;
        // The place must be empty before UpdateActiveSquad counts, or the side would still pass
        // for eleven and not be reshuffled.
        var slot = Array.IndexOf(Off._activePlayers, fouler);
        if (slot >= 0)
            Off._activePlayers[slot] = null;
        UpdateActiveSquad();
        fouler.SuspendPlayer(IsFriendly ? 1 : ban, true, 0);
        fouler.AdjustMatchRating(Player.MatchRatingEvent.RedCard);
    }

    /// <summary>Closes the gaps: the players who are left take the places that matter most.</summary>
    private void UpdateActiveSquad()
    {
        for (var side = 0; side < 2; side++)
        {
            if (GetRemainingPlayers(_teams[side]) == MatchSquad.Size)
                continue;
            Reshuffle(_teams[side]);
            Log.Info(side == 0 ? "Home Team Updated" : "Away Team Updated");
        }
    }

    private void Reshuffle(MatchSquad squad)
    {
        _remaining.Clear();
        for (var i = 0; i < MatchSquad.Size; i++)
        {
            if (squad._activePlayers[i] is { } player)
                _remaining.Add(player);
            squad._activePlayers[i] = null;
        }

        var formation = squad.GetFormation(true);
        // Places fill from the keeper up, so the highest ones stay null: ten men in 4-4-2 leave
        // place 10 at (13, 22) empty.
        for (var slot = 0; _remaining.Count > 0; slot++)
        {
            var best = BestRemaining(FormationManager.GetRoleForPos(formation, slot), FormationManager.GetPositionOrigin(formation, slot));
            squad._activePlayers[slot] = _remaining[best];
            _remaining.RemoveAt(best);
        }
    }

    /// <summary>
    /// A player whose own position matches beats anybody who does not, whatever their ratings;
    /// within the same kind the higher rating wins and a tie keeps the earlier one. With 80 unfit
    /// for the position, then 60 and 65 fitting it, the choice goes from 80 to 60 to 65. The result
    /// is -1 only for an empty list, which Reshuffle rules out.
    /// </summary>
    private int BestRemaining(PlayingPosition position, PitchCoord location)
    {
        var best = -1;
        var bestRating = 0;
        var specialist = false;
        for (var i = 0; i < _remaining.Count; i++)
        {
            var fits = _remaining[i].Position == position;
            if (specialist && !fits)
                continue;
            var rating = _remaining[i].GetSelectionRating(location, false);
            if (best >= 0 && fits == specialist && rating <= bestRating)
                continue;
            (best, bestRating, specialist) = (i, rating, fits);
        }

        return best;
    }

    /// <summary>Everybody gets tired, some get hurt. Friendlies are played at half steam.</summary>
    private void TirePlayers()
    {
        // In a friendly nobody runs or gets hurt here, so no injury from this method forces a
        // substitution.
        if (IsFriendly)
            return;
        var homeCells = FormationManager.GetCells(_teams[0].GetFormation(true));
        var awayCells = FormationManager.GetCells(_teams[1].GetFormation(true));
        var (ball, home, away, rng) = (_ballLoc, _teams[0], _teams[1], _rng);
        var (homeShare, awayShare) = (Player.RunningShare(inPossession: _teamOnBall == 0), Player.RunningShare(inPossession: _teamOnBall == 1));
        for (var i = 0; i < MatchSquad.Size; i++)
        {
            var inGoal = i == 0 ? 15 : 0;
            if (home._injuries <= MaxInjuries && home._activePlayers[i] is { } host)
            {
                host.Run(homeCells[i].Distance(ball) + inGoal, homeShare);
                if (host != _currentPlayer && rng.Range(0, InjuryDraws) is < WorstInjuryRisk and var luck)
                    RiskInjury(0, host, luck);
            }
            if (away._injuries <= MaxInjuries && away._activePlayers[i] is { } guest)
            {
                guest.Run(awayCells[i].Distance(ball) + inGoal, awayShare);
                if (rng.Range(0, InjuryDraws) is < WorstInjuryRisk and var luck)
                    RiskInjury(1, guest, luck);
            }
        }
    }

    /// <summary>
    /// The draw is already below WorstInjuryRisk and must also be below (100 - condition) to the
    /// power of 1.5. At condition 75 that is 125, so 125 of the InjuryDraws hurt him; at 0 it is
    /// 1000, and at 100 nothing can.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void RiskInjury(int side, Player player, int luck)
    {
        if (MathF.Pow(100 - player.Condition(), 1.5f) <= luck)
            return;
        player.InjurePlayer(InjuryData.GetRandomInjury(false));
        _teams[side]._injuries++;
        ProcessSubstitution(side, false);
    }

    private void DrawSubstitutionChecks()
    {
        _nextSubFrame[0] = _rng.Range(550, 850);
        _nextSubFrame[1] = _rng.Range(550, 850);
    }

    /// <summary>A side changes players while the other has the ball.</summary>
    private void CheckSubstitutions()
    {
        for (var side = 0; side < 2; side++)
        {
            // Only the exact tick counts, so this has to run on every tick. A side on the ball is
            // put off one tick at a time until it loses it.
            if (_matchTicks != _nextSubFrame[side])
                continue;
            if (_teamOnBall != side)
                ProcessSubstitution(side, true);
            else
                _nextSubFrame[side]++;
        }
    }

    /// <summary>Takes off whoever is hurt, tired, booked or outclassed by the bench; false when nobody can come on.</summary>
    private bool ProcessSubstitution(int side, bool activePlay)
    {
        var squad = _teams[side];
        if (squad._stats._subsMade >= subCount)
            return false;

        var leads = CatchupMod(side) > 0;
        var formation = squad.GetFormation(true);
        var (slot, bestScore) = (-1, 0);
        Player? substitute = null;
        for (var i = 0; i < MatchSquad.Size; i++)
        {
            if (squad._activePlayers[i] is not { } player)
                continue;
            var injured = player.IsInjured();
            if (!injured && player._lastMatchStats._startTime > 0)
                continue;
            var location = FormationManager.GetPositionOrigin(formation, i);
            var candidate = squad.GetBestSub(location);
            // The first injured player ends the search, and his 1000 clears both limits below. He
            // may be a substitute himself; fit ones were skipped above.
            if (injured)
            {
                (slot, bestScore, substitute) = (i, 1000, candidate);
                break;
            }

            if (candidate == null)
                continue;
            // Without a booking, at Fitness 90 and rated 70 against 60 on the bench, this gives
            // 100 - 90 + 25 - 10 = 25. That is enough for the limit of 20 when leads is set, but
            // not for the 45 otherwise. A yellow card adds 15 or 5.
            var score = (leads ? 15 : 5) * player._lastMatchStats._yellowCards + 100 - (int)player.Fitness + 25
                - (int)(player.GetActiveRating() - candidate.GetRatingForLocation(location, true));
            if (score > bestScore)
                (slot, bestScore, substitute) = (i, score, candidate);
        }

        if (substitute == null)
        {
            Log.Error("No available subs");
            return false;
        }

        if (bestScore > (leads ? 20 : 45))
        {
            var off = squad._activePlayers[slot]!;
            squad.SubstitutePlayer(slot, substitute);
            BookSubstitution(squad, substitute, off);
        }

        // An injury leaves the timetable alone. The false returns above do not move the tick on
        // either, so after one in a routine check the side gets no further check until new ticks
        // are drawn.
        if (activePlay)
            _nextSubFrame[side] += _rng.Range(60, 120);
        return true;
    }

    private void UpdateGamePlans(int side)
    {
        var squad = _teams[side];
        // Place 0 stands for the whole side, as Reshuffle fills it first and leaves it empty only
        // when nobody remains.
        var club = squad._activePlayers[0]?._currentClub;
        var opponent = _teams[1 - side]._activePlayers[0]?._currentClub;
        if (club != null && opponent != null)
        {
            var minute = _matchTicks / TicksPerMinute;
            // HomeLeadBefore is seen from the home side, so the away side takes it negated: 1
            // becomes -1.
            var (ours, theirs, leadBefore) = side == 0 ? (_hGoals, _aGoals, HomeLeadBefore) : (_aGoals, _hGoals, -HomeLeadBefore);
            squad.UpdateGamePlan(club.GetClubRating(), opponent.GetClubRating(), side == 0, ours, theirs, minute,
                Math.Max(MatchDur / TicksPerMinute - minute, 0), leadBefore);
            if (squad.gamePlan != squad.previousGamePlan)
                GamePlan_Event?.Invoke(club, squad.gamePlan, ours == theirs && leadBefore == 0);
        }

        onFormationChange?.Invoke();
    }
}
