using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>The ball on its way up the pitch: passes, challenges, and who is drawn into them.</summary>
public sealed partial class MatchEngine
{
    /// <summary>What the side on the ball tries, by how far up the pitch it is.</summary>
    public enum ActionArea { Defense, Possession, Penetrate, AttackingLong, AttackingMid, CrossLong, AttackingShort, CrossShort, Shooting }

    /// <summary>Which of a player's abilities count when somebody is picked.</summary>
    [Flags]
    public enum Selection { Defending = 1, Midfielding = 2, Attacking = 4, Finishing = 8 }

    private const float MinWeight = 0.1f;
    private const float MaxWeight = 200;

    /// <summary>How quickly team-mates fall out of reach of a pass, by its length.</summary>
    private static readonly float[] s_passFallOff = [.. Enumerable.Range(0, 8).Select(d => MathF.Pow(2.4f, d) * 0.0035f + 0.02f)];

    /// <summary>A tenth for every outfield player, added up one by one.</summary>
    private static readonly float[] s_strengthByHeads =
    [
        .. Enumerable.Range(0, MatchSquad.Size).Select(heads => Enumerable.Repeat(0.1f, heads).Aggregate(0f, (sum, tenth) => sum + tenth)),
    ];

    // By style: possession, direct, long ball, counter.
    private static readonly PassChoice[] s_possessionPasses =
    [
        new(20, 4, 5, 25, 55), new(15, 4, 10, 45, 80), new(0, 5, 35, 80, 95), new(10, 4, 25, 65, 90),
    ];

    private static readonly PassChoice[] s_penetratingPasses =
    [
        new(20, 4, 5, 25, 55), new(20, 4, 10, 45, 80), new(10, 4, 35, 80, 95), new(20, 4, 25, 65, 90),
    ];

    private static readonly AttackChoice s_attackingLong = new([2, 1], [[55, 90], [35, 80], [30, 70], [40, 80]]);
    private static readonly AttackChoice s_attackingMid = new([2, 3, 4], [[40, 65, 80], [30, 50, 70], [25, 45, 60], [30, 55, 70]]);
    private static readonly AttackChoice s_attackingShort = new([2, 1], [[50, 80], [30, 70], [25, 65], [35, 70]]);

    // How long a side that loses the ball stays open to a counter-attack, by the style of the new side.
    private static readonly int[] s_openPlayCounter = [4, 3, 2, 6];
    private static readonly int[] s_restartCounter = [4, 4, 4, 6];

    /// <summary>Running totals of a draw among the players of one side; below 0 for who takes no part.</summary>
    private readonly float[] _ours = new float[MatchSquad.Size];
    private readonly float[] _theirs = new float[MatchSquad.Size];

    private Player? _lastPlayer;
    private Player? _currentPlayer;
    private int _activeCounter;
    private int _kickoff;

    /// <summary>The side on the ball, 0 home, 1 away.</summary>
    public int _teamOnBall { get; set; }

    /// <summary>The ball's cell, counted as the side on the ball does.</summary>
    public PitchCoord _ballLoc { get; private set; }

    public int OOPIndex => 1 - _teamOnBall;

    private MatchSquad On => _teams[_teamOnBall];

    private MatchSquad Off => _teams[1 - _teamOnBall];

    public static ActionArea GetAreaForZone(int row)
    {
        switch (row)
        {
            case >= 0 and <= 10: return ActionArea.Defense;
            case >= 11 and <= 17: return ActionArea.Possession;
            case >= 18 and <= 20: return ActionArea.Penetrate;
            case 21: return ActionArea.AttackingLong;
            case 22: return ActionArea.AttackingMid;
            case 23: return ActionArea.CrossLong;
            case 24: return ActionArea.AttackingShort;
            case 25: return ActionArea.CrossShort;
            case >= 26 and <= 28: return ActionArea.Shooting;
            default:
                Log.Error("Invalid action area: " + row);
                return ActionArea.Possession;
        }
    }

    /// <summary>What a side makes of its players today: eleven of them, at home, well led, not caught out.</summary>
    public float GetSquadModifier(int side)
    {
        var players = _teams[side]._activePlayers;
        var heads = 0;
        for (var i = 1; i < players.Length; i++)
            heads += players[i] is null ? 0 : 1;

        var modifier = s_strengthByHeads[heads];
        if (side != _teamOnBall && _activeCounter > 0)
            modifier *= 0.95f;
        if (side == 0 && !_isNeutral)
            modifier *= 1.025f;
        return modifier * _teams[side].GetStaffMod();
    }

    /// <summary>Makes it harder for a side that leads by two or more to score again.</summary>
    public float CatchupMod(int side)
    {
        var lead = side == 0 ? _hGoals - _aGoals : _aGoals - _hGoals;
        return lead >= 2 ? 2f * lead : 0;
    }

    /// <summary>The side's foremost player starts from the middle.</summary>
    private void KickOff(int side)
    {
        for (var i = MatchSquad.Size - 1; i > 0; i--)
        {
            if (_teams[side]._activePlayers[i] is not { } taker)
                continue;
            SwitchPossession(taker, 10, 14);
            break;
        }

        Kickoff_Event?.Invoke();
    }

    private void PlayOn()
    {
        switch (GetAreaForZone(_ballLoc.y))
        {
            case ActionArea.Defense:
                CheckForChallenge(_rng.Range(3, 7), true);
                break;
            case ActionArea.Possession:
                PassBy(s_possessionPasses);
                break;
            case ActionArea.Penetrate:
                PassBy(s_penetratingPasses);
                break;
            case ActionArea.AttackingLong:
                AttackBy(s_attackingLong);
                break;
            case ActionArea.AttackingMid:
                AttackBy(s_attackingMid);
                break;
            case ActionArea.AttackingShort:
                AttackBy(s_attackingShort);
                break;
            case ActionArea.CrossLong:
                Cross();
                break;
            default:
                Shoot(PitchLength - _ballLoc.y);
                break;
        }
    }

    private void PassBy(PassChoice[] choices)
    {
        var style = (int)On.GetPlayStyle(true) - 1;
        CheckForChallenge((uint)style < (uint)choices.Length ? choices[style].Draw(_rng) : 0, false);
    }

    private void AttackBy(AttackChoice choice)
    {
        var distance = choice.Draw(_rng, (int)On.GetPlayStyle(true) - 1);
        if (distance == 0)
            Shoot(PitchLength - _ballLoc.y);
        else
            CheckForChallenge(distance, false);
    }

    /// <summary>Plays the ball so many rows forward: to a team-mate, or into a challenge.</summary>
    private void CheckForChallenge(int passDist, bool reduceDistPenalty)
    {
        var target = new PitchCoord(_rng.Range(0, PitchCoord.LastColumn + 1), Math.Min(_ballLoc.y + passDist, PitchCoord.LastRow));
        var fallOff = s_passFallOff[reduceDistPenalty ? Math.Max(1, passDist - 4) : passDist];
        var depth = (PitchCoord.LastRow - target.y) * 0.2f;
        var theirFallOff = Quick.Clamp(depth * depth / 100 + 0.002f, 0.005f, 0.1f);
        var ratio = Quick.Clamp(On.GetMidRating(true, true) / Off.GetMidRating(true, true), 0.6f, 1.4f);

        var (ourModifier, theirModifier) = (GetSquadModifier(_teamOnBall), GetSquadModifier(OOPIndex));
        var ours = WeighOurs(0, target, fallOff, ourModifier, ratio);
        var all = WeighTheirs(ours, target.Mirrored, theirFallOff, theirModifier, 2 - ratio);

        var draw = _rng.Range(0f, all);
        if (draw <= ours)
        {
            if (Drawn(On, _ours, draw) is { } mate)
                CompletePass(mate, target);
            return;
        }

        var off = Off;
        off._stats._attemptedChallenges++;
        var challenger = Drawn(off, _theirs, draw);
        var receiver = Drawn(On, _ours, _rng.Range(0f, ours));
        if (challenger == null || receiver == null || _currentPlayer == null)
        {
            Log.Error("Invalid challenger or recipient");
            return;
        }

        switch (ProcessChallenge(challenger, receiver.GetReceiverValue(target.y, ourModifier), theirModifier, passDist))
        {
            case 0:
                CompletePass(receiver, target);
                break;
            case 1:
                off._stats._successfulChallenges++;
                On._stats._failedPasses++;
                _currentPlayer._lastMatchStats._failedPasses++;
                _currentPlayer.AdjustMatchRating(Player.MatchRatingEvent.FailedPass);
                SwitchPossession(challenger, target);
                break;
            default:
                Foul(_currentPlayer, challenger);
                break;
        }
    }

    private void CompletePass(Player receiver, PitchCoord target)
    {
        if (_currentPlayer != null)
        {
            _currentPlayer._lastMatchStats._successfulPasses++;
            _currentPlayer.AdjustMatchRating(Player.MatchRatingEvent.SuccessfulPass);
        }

        On._stats._successfulPasses++;
        SwitchPossession(receiver, target);
    }

    /// <summary>0 the pass gets through, 1 the challenger has the ball, 2 he fouled.</summary>
    private int ProcessChallenge(Player challenger, float receiversValue, float theirModifier, int passDist)
    {
        var reach = passDist switch { 0 => 4, 1 => 2, 2 => 1, 3 => 0.75f, _ => 0.5f };
        var through = receiversValue * reach;
        var aggression = challenger.Aggression * 0.15f * Math.Min(reach, 1);
        var draw = _rng.Range(0f, through + 2 * aggression + challenger.GetDefense(true, theirModifier));
        return draw < through ? 0 : draw < through + aggression ? 2 : 1;
    }

    /// <summary>Open play: the ball goes to somebody at a cell, counted as the side that had it does.</summary>
    private void SwitchPossession(Player? player, PitchCoord target)
    {
        _lastPlayer = _currentPlayer;
        GiveBall(player, target, s_openPlayCounter);
    }

    /// <summary>A restart, or a ball for the keeper: nobody played it to him.</summary>
    private void SwitchPossession(Player? player, int x, int y) => GiveBall(player, new PitchCoord(x, y), s_restartCounter);

    private void GiveBall(Player? player, PitchCoord target, int[] counters)
    {
        if (player == null)
        {
            Log.Error("Null player selected");
            return;
        }

        _currentPlayer = player;
        _ballLoc = target;
        if (player._squadRef == On)
            return;

        var loser = On;
        _teamOnBall = OOPIndex;
        var style = (int)On.GetPlayStyle(true) - 1;
        if ((uint)style < (uint)counters.Length)
            _activeCounter = counters[style];
        _activeCounter += loser.GetMentality(true) switch { Mentality.Attacking => 1, Mentality.Cautious => -2, _ => 0 };
        _ballLoc = target.Mirrored;
    }

    /// <summary>Draws an outfield player by ability and by how near he stands to a cell of his side's frame.</summary>
    private Player? SelectPlayer(MatchSquad squad, Selection selection, PitchCoord location, float falloff, bool inPos, Player? leftOut = null)
    {
        var cells = FormationManager.GetCells(squad.GetFormation(true));
        var shift = inPos ? FormationManager.GetShift(squad.GetMentality(true)) : FormationManager.GetShift(squad.GetDefensiveTactic(true));
        var place = new PitchCoord(location.x, location.y - shift);
        var total = 0f;
        for (var i = 1; i < MatchSquad.Size; i++)
        {
            _ours[i] = -1;
            if (squad._activePlayers[i] is not { } player || player == leftOut)
                continue;
            var value = 0f;
            if ((selection & Selection.Defending) != 0)
                value += player.GetDefense(true);
            if ((selection & Selection.Midfielding) != 0)
                value += player.GetPossession(true);
            if ((selection & Selection.Attacking) != 0)
                value += player.GetAttacking(true);
            if ((selection & Selection.Finishing) != 0)
                value += player.GetFinishing(true);
            total += MathF.Max(value * (1 - cells[i].Distance(place) * falloff), MinWeight);
            _ours[i] = total;
        }

        return Drawn(squad, _ours, _rng.Range(0f, total));
    }

    /// <summary>Weighs everybody of the side on the ball but the carrier for a ball at a cell; the total so far goes in and out.</summary>
    private float WeighOurs(float total, PitchCoord target, float falloff, float modifier, float factor)
    {
        var squad = On;
        var cells = FormationManager.GetCells(squad.GetFormation(true));
        var place = new PitchCoord(target.x, target.y - FormationManager.GetShift(squad.GetMentality(true)));
        var (players, carrier, totals) = (squad._activePlayers, _currentPlayer, _ours);
        for (var i = 1; i < MatchSquad.Size; i++)
            totals[i] = players[i] is { } player && player != carrier
                ? total += Weigh(player, cells[i].Distance(place), falloff, target.y, modifier) * factor
                : -1;

        return total;
    }

    /// <summary>The same for the other side, whose frame the cell is in.</summary>
    private float WeighTheirs(float total, PitchCoord target, float falloff, float modifier, float factor)
    {
        var squad = Off;
        var cells = FormationManager.GetCells(squad.GetFormation(true));
        var place = new PitchCoord(target.x, target.y - FormationManager.GetShift(squad.GetDefensiveTactic(true)));
        var (players, totals) = (squad._activePlayers, _theirs);
        for (var i = 1; i < MatchSquad.Size; i++)
            totals[i] = players[i] is { } player ? total += Weigh(player, cells[i].Distance(place), falloff, target.y, modifier) * factor : -1;

        return total;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Weigh(Player player, int distance, float falloff, int row, float modifier) =>
        Quick.Clamp((1 - falloff * (distance + 1)) * player.GetReceiverValue(row, modifier), MinWeight, MaxWeight);

    private static Player? Drawn(MatchSquad squad, float[] totals, float draw)
    {
        for (var i = 1; i < MatchSquad.Size; i++)
        {
            if (totals[i] >= draw)
                return squad._activePlayers[i];
        }

        return null;
    }

    /// <summary>A square pass for draws below <c>Square</c>, else the longest below <c>First</c>, a row less below each further bound.</summary>
    private readonly record struct PassChoice(int Square, int Longest, int First, int Second, int Third)
    {
        public int Draw(Rng rng)
        {
            if (Square > 0 && rng.Range(0, 100) < Square)
                return 0;
            var draw = rng.Range(0, 100);
            return draw < First ? Longest : draw < Second ? Longest - 1 : draw < Third ? Longest - 2 : Longest - 3;
        }
    }

    /// <summary>For each style the bounds below which a pass of that length is played; beyond them it's a shot.</summary>
    private sealed class AttackChoice(int[] lengths, int[][] boundsByStyle)
    {
        /// <summary>The length of the pass, 0 for a shot.</summary>
        public int Draw(Rng rng, int style)
        {
            if ((uint)style >= (uint)boundsByStyle.Length)
                return 0;
            var draw = rng.Range(0, 100);
            var bounds = boundsByStyle[style];
            for (var i = 0; i < bounds.Length; i++)
            {
                if (draw < bounds[i])
                    return lengths[i];
            }

            return 0;
        }
    }
}
