using System.Runtime.CompilerServices;

namespace Pitchwright.Simulation;

/// <summary>One side of a match: eleven on the pitch, the bench, the staff behind them, their tactics and their figures.</summary>
public sealed class MatchSquad
{
    public const int Size = 11;

    private const float MidScale = 31.70238f;

    public Staff? _manager;
    public Staff? _assManager;
    public Staff? _coach;
    public FormationID _formation;
    public PlayStyle _playStyle;
    public DefensiveTactic _defenseTactic;
    public Mentality _mentality;
    public Player?[] _activePlayers = new Player?[Size];
    public List<Player> _reserves = [];
    public bool _initialised;
    public float _staffMod;

    /// <summary>Kept from match to match; a side that was never given one plays to defend.</summary>
    public GamePlan gamePlan;
    public GamePlan previousGamePlan;
    public bool ignoreGamePlan;
    public bool planAlteredPreMatch;
    public int _injuries;
    public MatchStats _stats = new();

    /// <summary>Then no game plan bends the side: it plays as he has set it up.</summary>
    public bool IsManagedByUser => _manager is { IsUser: true };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public FormationID GetFormation(bool withGamePlan) =>
        Bends(withGamePlan) ? GamePlanTables.Bend(_formation, gamePlan) : _formation;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public PlayStyle GetPlayStyle(bool withGamePlan) =>
        Bends(withGamePlan) ? GamePlanTables.Bend(_playStyle, gamePlan) : _playStyle;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public DefensiveTactic GetDefensiveTactic(bool withGamePlan) =>
        Bends(withGamePlan) ? GamePlanTables.Bend(_defenseTactic, gamePlan) : _defenseTactic;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Mentality GetMentality(bool withGamePlan) =>
        Bends(withGamePlan) ? GamePlanTables.Bend(_mentality, gamePlan) : _mentality;

    /// <summary>Back to the formation that the manager prefers.</summary>
    public void ResetFormation()
    {
        if (_manager != null)
            _formation = _manager.PreferredFormation;
    }

    /// <summary>The user's own choice of formation, which also sets the game plan back to normal.</summary>
    public void SetFormationAndUpdateGamePlan(FormationID formation, bool preMatch)
    {
        if (IsUsersSide)
            Log.Info("Changing my formation");
        gamePlan = GamePlan.Normal;
        _formation = formation;
        planAlteredPreMatch |= preMatch;
    }

    /// <summary>From now on the side plays as chosen, whatever the plan says.</summary>
    public void CancelGamePlan() => ignoreGamePlan = true;

    /// <summary>The plan to start a match with.</summary>
    public void PrepareGamePlan(int ourRating, int oppRating, bool atHome)
    {
        ForgetInterference();
        gamePlan = IsManagedByUser ? GamePlan.Normal : PlanFor(Balance(ourRating, oppRating, atHome));
    }

    /// <summary>The manager has the say again: a plan is set aside for one match only.</summary>
    public void ForgetInterference() => ignoreGamePlan = planAlteredPreMatch = false;

    /// <summary>Looks at the match and thinks the plan over. Towards the end it matters what the first match of a tie has brought.</summary>
    public void UpdateGamePlan(
        int ourRating, int oppRating, bool atHome, int ourGoals, int oppGoals, int matchTime, int minutesRemaining, int leadBefore = 0)
    {
        previousGamePlan = gamePlan;
        if (IsManagedByUser)
            return;
        if (matchTime == 0)
            ignoreGamePlan = false;
        else if (ignoreGamePlan || matchTime <= 30)
            return;

        if (matchTime > 68)
        {
            gamePlan = LatePlan(ourGoals - oppGoals + leadBefore, atHome);
            return;
        }

        if (planAlteredPreMatch)
            return;
        var balance = Balance(ourRating, oppRating, atHome) + (oppGoals - ourGoals);
        if (matchTime > 0)
            balance *= (100 - minutesRemaining) / 120f + 0.6f;
        gamePlan = PlanFor(balance);
    }

    public string GetDebugFormationText() =>
        $"{_manager?.GetClub()?.ClubName} default formation = {_formation}, gamePlan = {gamePlan}, actual formation = {GetFormation(true)}";

    /// <summary>Tells everybody on the pitch where he plays.</summary>
    public void UpdateActivePlayers()
    {
        for (var i = 0; i < Size; i++)
            _activePlayers[i]?.SetActivePosition(i, FormationManager.GetPositionOrigin(_formation, i));
    }

    public float GetOffenseRating(bool withMods, bool useMentality)
    {
        var line = new Line();
        var cells = FormationManager.GetCells(_formation);
        var shift = Shift(useMentality);
        for (var i = 1; i < Size; i++)
        {
            var player = _activePlayers[i];
            line.Add(RowWeights.At(cells[i].y + shift).Attack,
                player == null ? 0 : (player.GetAttacking(withMods) + player.GetFinishing(withMods)) * 0.5f);
        }

        return Rating(line, 27.453041f);
    }

    public float GetAttackRating(bool withMods, bool useMentality)
    {
        var line = new Line();
        var cells = FormationManager.GetCells(_formation);
        var shift = Shift(useMentality);
        for (var i = 1; i < Size; i++)
            line.Add(RowWeights.At(cells[i].y + shift).Attack, _activePlayers[i]?.GetAttacking(withMods) ?? 0);
        return Rating(line, 27.453041f);
    }

    public float GetMidRating(bool withMods, bool useMentality)
    {
        var line = new Line();
        var cells = FormationManager.GetCells(_formation);
        var shift = Shift(useMentality);
        if (Player.IsTrained(StaffDataCardTrainingFocus.TrainingFocus.Possession))
        {
            for (var i = 1; i < Size; i++)
                line.Add(RowWeights.PossessionAt(cells[i].y + shift), _activePlayers[i]?.GetPossession(withMods) ?? 0);
            return Rating(line, MidScale);
        }

        // This is asked at every pass: without a call in it, the loop stays in the processor's registers.
        var (plain, players) = (new Line(), _activePlayers);
        for (var i = 1; i < Size; i++)
            plain.Add(RowWeights.PossessionAt(cells[i].y + shift), players[i]?.GetUntrainedPossession(withMods) ?? 0);
        return Rating(plain, MidScale);
    }

    public float GetDefensiveRating(bool withMods, bool useDefTactic)
    {
        var line = new Line();
        var cells = FormationManager.GetCells(_formation);
        var shift = useDefTactic ? FormationManager.GetShift(_defenseTactic) : 0;
        for (var i = 1; i < Size; i++)
            line.Add(RowWeights.At(cells[i].y + shift).Defence, _activePlayers[i]?.GetDefense(withMods) ?? 0);
        return Rating(line, 30.0603f);
    }

    /// <summary>What the staff make of their players, 0.94 to 1.04. It holds for a whole match.</summary>
    public float GetStaffMod()
    {
        if (_staffMod == 0)
            UpdateStaffMod();
        return Quick.Clamp(_staffMod, 0.94f, 1.04f);
    }

    /// <summary>Rates today's staff with the eleven that stands on the pitch.</summary>
    public void UpdateStaffMod() => _staffMod = (GetStyleRating() + (StaffTerm() + NewCareerBonus() - MeanOverall() - CoinTerm())) * 0.005f + 1;

    /// <summary>How well staff and players agree with the manager on how to play.</summary>
    public float GetStyleRating()
    {
        if (_manager == null)
            return 0;
        var style = (int)_manager.PreferredPlaystyle;
        var rating = Agrees(_assManager) + Agrees(_coach);
        foreach (var player in _activePlayers)
        {
            if (player != null)
                rating += (int)player.PreferredPlaystyle == style ? 0.25f : -0.2f;
        }

        return rating;

        float Agrees(Staff? member) => member != null && (int)member.PreferredPlaystyle == style ? 0.3f : -0.3f;
    }

    /// <summary>Mean fitness of the eleven; an empty place counts as 0.</summary>
    public int GetFitnessRating()
    {
        var sum = 0f;
        foreach (var player in _activePlayers)
            sum += player?.Fitness ?? 0;
        return (int)(sum / Size);
    }

    /// <summary>The best of the bench for a cell who has not been taken off in this match.</summary>
    public Player? GetBestSub(PitchCoord location)
    {
        Player? best = null;
        var bestRating = 0f;
        foreach (var reserve in _reserves)
        {
            if (reserve._lastMatchStats._endTime >= 0)
                continue;
            var rating = reserve.GetRatingForLocation(location, true);
            if (rating <= bestRating)
                continue;
            best = reserve;
            bestRating = rating;
        }

        return best;
    }

    /// <summary>Swaps the player of a place with one from the bench.</summary>
    public void SubstitutePlayer(int slot, Player substitute)
    {
        if (!_reserves.Contains(substitute))
            return;
        if (_activePlayers[slot] is { } off)
            _reserves.Add(off);
        _activePlayers[slot] = substitute;
        _reserves.Remove(substitute);
    }

    private bool IsUsersSide => _manager?.GetClub() is { IsUsersClub: true };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private bool Bends(bool withGamePlan) => withGamePlan && !ignoreGamePlan && gamePlan != GamePlan.Normal;

    private int Shift(bool useMentality) => useMentality ? FormationManager.GetShift(_mentality) : 0;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Rating(Line line, float scale) =>
        _initialised ? line.Values / line.Weights * ((line.Weights + 20) / scale) : 0;

    private static float Balance(int ourRating, int oppRating, bool atHome) =>
        (atHome ? 0.5f : -0.5f) + (ourRating - oppRating) / 10f;

    private static GamePlan PlanFor(float balance) => balance switch
    {
        < -2 => GamePlan.VeryDefensive,
        < -1 => GamePlan.Cautious,
        <= 1 => GamePlan.Normal,
        <= 2 => GamePlan.Attacking,
        _ => GamePlan.AllOutAttack,
    };

    private static GamePlan LatePlan(int lead, bool atHome) => (lead, atHome) switch
    {
        ( >= 2, true) or ( >= 1, false) => GamePlan.VeryDefensive,
        (1, true) or (0, false) => GamePlan.Cautious,
        (0, true) or (-1, false) => GamePlan.Attacking,
        _ => GamePlan.AllOutAttack,
    };

    private float MeanOverall()
    {
        var sum = 0f;
        foreach (var player in _activePlayers)
            sum += player?.Overall ?? 0;
        return sum / Size;
    }

    private float StaffTerm()
    {
        if (_manager == null || _assManager == null || _coach == null)
            return 0;
        if (!IsUsersSide)
            return (6 * _manager.Rating + 1.2f * _assManager.Rating + 1.2f * _coach.Rating) * 0.125f;
        var manager = 9f * _manager.Rating * (User.ForceManagerToMatchYourPlayStyle != 0 && !IsManagedByUser ? 0.95f : 1);
        return (manager + 6 * _assManager.Rating + 5 * _coach.Rating + 3 * User.GetRating()) / 23;
    }

    private float NewCareerBonus()
    {
        if (!IsUsersSide || User.playingAnyClubMode)
            return 0;
        if (User.GetRating() >= 55 || Today.Year != DateManager.startYear)
            return 0;
        return MathF.Max(26 - 0.5f * User._allTimeRecords._played, 0);
    }

    private static float CoinTerm() => (HasUser ? User._coins : 0) switch
    {
        > 1_000_000 => 15,
        > 600_000 => 10,
        > 300_000 => 5,
        _ => 0,
    };

    private struct Line
    {
        public float Weights;
        public float Values;

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public void Add(float weight, float value)
        {
            Weights += weight;
            Values += weight * value;
        }
    }
}
