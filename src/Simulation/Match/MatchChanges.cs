namespace Pitchwright.Simulation;

/// <summary>What the user wants changed during a match, and how much of it his manager will put up with. Nothing counts before it is applied.</summary>
public sealed class MatchChanges(MatchEngine engine, MatchSquad squad) : LineUp(squad)
{
    /// <summary>A cost below the limit, less the manager's personality, gets that answer.</summary>
    private static readonly (int Limit, string Term)[] s_verdicts =
    [
        (8, ScriptTerms.ManagerThoughtsChangesAcceptable), (11, ScriptTerms.ManagerThoughtsCanAgree), (14, ScriptTerms.ManagerThoughtsNotHappy),
    ];

    /// <summary>For everybody who goes off, who comes on for him.</summary>
    private readonly Dictionary<Player, Player> _offFor = [];
    private Player?[] _before = [];
    private int _madeChangesCost;

    public PlayStyle PlayStyle { get; set; }

    /// <summary>Below 0 while more substitutions are wanted than are left.</summary>
    public int ChangesRemaining => engine.subCount - Squad._stats._subsMade - _offFor.Count;

    /// <summary>One for everybody who moves on, onto or off the pitch, and one more for each substitution.</summary>
    public int Cost => _offFor.Count + _before.Index().Count(was => was.Item is not null && Array.IndexOf(Picked, was.Item) is var now
        && now != was.Index && Math.Min(now, was.Index) < MatchSquad.Size);

    /// <summary>The term of what the manager thinks; none where that is the user, whose patience with himself has no end.</summary>
    public string? Thoughts => Squad.IsManagedByUser ? null
        : Cost == 0 ? ScriptTerms.ManagerThoughtsNoChanges
        : Array.Find(s_verdicts, verdict => Cost + _madeChangesCost < verdict.Limit - (Squad._manager?.Personality ?? 0)).Term
            ?? ScriptTerms.ManagerThoughtsTooMuchInterference;

    public bool IsAcceptable => Thoughts != ScriptTerms.ManagerThoughtsTooMuchInterference;

    public bool CanConfirm => IsAcceptable && ChangesRemaining >= 0;

    public bool CanAlterPlayStyle => engine.CanAlterPlaystlye;

    public bool IsGoingOff(Player player) => _offFor.ContainsKey(player);

    public bool IsComingOn(Player player) => _offFor.ContainsValue(player);

    /// <summary>Starts from the side as it plays now.</summary>
    public void Reset()
    {
        ReadTactics();
        ReadPlayers();
        PlayStyle = Squad.GetPlayStyle(true);
        for (var place = MatchSquad.Size; place < Places; place++)
        {
            if (Picked[place]?._lastMatchStats._endTime >= 0)
                Picked[place] = null;
        }

        _before = [.. Picked];
        _offFor.Clear();
    }

    public override bool CanMove(int from, int to) => from != to && At(from) is not null && At(to) is not null;

    public override void Move(int from, int to)
    {
        if (!CanMove(from, to))
            return;
        if (StateOf(from) != StateOf(to))
            Pair(Picked[Math.Min(from, to)]!, Picked[Math.Max(from, to)]!);
        (Picked[from], Picked[to]) = (Picked[to], Picked[from]);
    }

    /// <returns>False, with nothing changed, where the rules or the manager say no.</returns>
    public bool ApplyChanges()
    {
        if (!CanConfirm)
            return false;
        ApplyTactics();
        WritePlayers();
        for (var place = 0; place < Places; place++)
        {
            if (Picked[place] is not { } player)
                continue;
            if (_offFor.TryGetValue(player, out var substitute))
                engine.ManualSubstitution(substitute, player);
            else if (place < MatchSquad.Size && player != _before[place])
                player.SetActivePosition(place, FormationManager.GetPositionOrigin(Squad.GetFormation(true), place));
        }

        _madeChangesCost = Cost;
        engine.AddMeddling(_madeChangesCost);
        Reset();
        return true;
    }

    /// <summary>However often they are moved, each substitution stays one pair of a starter and somebody from the bench.</summary>
    private void Pair(Player onPitch, Player onBench)
    {
        var off = _offFor.FirstOrDefault(pair => pair.Value == onPitch).Key ?? onPitch;
        var on = _offFor.Remove(onBench, out var promised) ? promised : onBench;
        if (off != onBench)
            _offFor[off] = on;
    }

    private void ApplyTactics()
    {
        if (!AreTacticsChanged && (!CanAlterPlayStyle || PlayStyle == Squad.GetPlayStyle(true)))
            return;
        WriteTactics(preMatch: false);
        if (CanAlterPlayStyle)
            Squad._playStyle = PlayStyle;
        Squad.CancelGamePlan();
    }
}
