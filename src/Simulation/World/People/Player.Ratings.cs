using System.Runtime.CompilerServices;
using static Pitchwright.Simulation.StaffDataCardTrainingFocus;

namespace Pitchwright.Simulation;

/// <summary>How good he is, and where on the pitch.</summary>
public sealed partial class Player
{
    private const float SideFit = 2;
    private const float BaseTrainingFocus = 1.03f;

    private static readonly PitchCoord[] s_placeOfPosition =
    [
        new(10, 0), new(10, 6), new(3, 8), new(10, 12), new(10, 14), new(3, 15), new(10, 16), new(3, 19), new(10, 21),
    ];

    private float _activeRating;

    /// <summary>The match squad he is picked for.</summary>
    public MatchSquad? _squadRef { get; set; }

    public int _lastActiveIndex { get; private set; } = -1;

    public PitchCoord _lastActivePos { get; private set; }

    /// <summary>The role of his place in the line-up; his match rating depends on it.</summary>
    public PlayerRole _lastActiveRole { get; private set; }

    public int GetLastActiveIndex() => _lastActiveIndex;

    public float GetRatingForLocation(PitchCoord location, bool withModifiers = false)
    {
        if (location.y == 0)
            return Goalkeeping + SideFit;
        var rating = GetRowRating(location.y) + GetSideFit(location);
        return withModifiers ? rating * _statModifier : rating;
    }

    public float GetRatingForPosition(PlayingPosition position, bool withModifiers = false) =>
        (uint)position < (uint)s_placeOfPosition.Length ? GetRatingForLocation(s_placeOfPosition[(int)position], withModifiers) : 0;

    /// <summary>His rating in that position as a part of his overall rating.</summary>
    public float GetPositionalEffectiveness(PlayingPosition position) =>
        Overall == 0 ? 0 : GetRatingForPosition(position) / Overall;

    /// <summary>The rating that everybody sees.</summary>
    public int GetRoundedOverallRating() => (int)MathF.Floor(Overall);

    /// <summary>Puts him into a place of the line-up.</summary>
    public void SetActivePosition(int index, PitchCoord location)
    {
        _lastActiveIndex = index;
        _lastActivePos = location;
        _lastActiveRole = FormationManager.GetRoleForPitchCoord(location);
        _activeRating = location.y == 0
            ? Goalkeeping + SideFit
            : MathF.Round(GetRowRating(location.y)) + GetSideFit(location);
    }

    public float GetActiveRating()
    {
        if (_activeRating == 0)
            _activeRating = Overall;
        return _activeRating;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float GetReceiverValue(int zone, float matchModifier) => _activeRating * _statModifier * matchModifier;

    /// <summary>How much he recommends himself for a place in the line-up, in hundredths of a rating point.</summary>
    public int GetSelectionRating(PitchCoord location, bool restPlayers = false)
    {
        var score = _statModifier * (MathF.Round(GetRowRating(location.y) * 100) + GetSideFit(location) * 100);
        if (restPlayers)
            score += -20 * matchSharpness + 20 * Fitness - 20 * GetAge();
        return (int)(score - GetLossOutOfPosition(location));
    }

    /// <summary>The same on a day on which nothing ails anybody.</summary>
    internal int GetSelectionRatingWhenFit(PitchCoord location) => (int)(GetRatingForLocation(location) * 100 - GetLossOutOfPosition(location));

    public float GetGoalkeeping(bool withModifiers, float matchModifier = 1) => Modified(Goalkeeping, withModifiers, matchModifier);

    public float GetDefense(bool withModifiers, float matchModifier = 1) =>
        Modified(Defending, withModifiers, matchModifier) * FocusOn(TrainingFocus.Defending);

    public float GetPossession(bool withModifiers, float matchModifier = 1)
    {
        var possession = Modified(Midfielding, withModifiers, matchModifier) * FocusOn(TrainingFocus.Possession);
        if (possession < 0)
            Log.Error("Negative possession");
        return possession;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal float GetUntrainedPossession(bool withModifiers) => Modified(Midfielding, withModifiers, 1);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static bool IsTrained(TrainingFocus attribute) => GameSession.Current.DataManager.CurrentUser?.TrainingFocus == (int)attribute;

    public float GetAttacking(bool withModifiers, float matchModifier = 1) =>
        Modified(Attacking, withModifiers, matchModifier) * FocusOn(TrainingFocus.Attacking);

    public float GetFinishing(bool withModifiers, float matchModifier = 1) =>
        Modified(Finishing, withModifiers, matchModifier) * FocusOn(TrainingFocus.Finishing);

    /// <summary>What his club's coach makes of a training focus.</summary>
    public float GetTrainingFocusMultiplier() =>
        _currentClub?.GetStaffMember(StaffType.Coach) is { } coach
            ? BaseTrainingFocus + (coach.Rating - _currentClub.GetClubRating()) * 0.00025f
            : BaseTrainingFocus;

    public bool IsStarPlayer()
    {
        if (_currentClub is null)
            return false;
        var rating = GetRoundedOverallRating();
        return (rating > 84 && _squadStatus == SquadStatus.FirstString) || rating >= _currentClub.GetClubRating() + 5;
    }

    /// <summary>Makes him a player of another position, at a price. What he may still become falls with his rating, so that he grows as before.</summary>
    public void SwitchPosition(PlayingPosition newPosition)
    {
        var rating = PlayerRetraining.GetRatingAfter(this, newPosition);
        Potential = (Potential - 2) * (rating - 2) / (Overall - 2) + 2;
        Overall = rating;
        if (IsWide(newPosition) != IsWide(Position))
        {
            Defending -= 2;
            Midfielding -= 2;
            Attacking -= 2;
        }
        else
        {
            ShiftStrengths();
        }
        Position = newPosition;
    }

    private void ShiftStrengths()
    {
        var forward = (Attacking + Finishing) / 2;
        if (Defending > Midfielding && Defending > forward)
        {
            Defending -= 5;
            Midfielding += 3;
        }
        else if (Midfielding > Defending && Midfielding > forward)
        {
            Defending += 3;
            Midfielding -= 5;
            Attacking += 6;
        }
        else if (forward > Midfielding && forward > Defending)
        {
            Midfielding += 3;
            Attacking -= 10;
        }
    }

    private float GetRowRating(int row)
    {
        var weights = RowWeights.At(row);
        return (weights.Defence * Defending + weights.Possession * Midfielding + weights.Attack * (Attacking + Finishing) / 2) / weights.Sum;
    }

    private int GetLossOutOfPosition(PitchCoord location) => FormationManager.GetPosForPitchCoord(location) == Position ? 0 : 300;

    private float GetSideFit(PitchCoord location) => FormationManager.IsCentral(location) != IsWidePlayer() ? SideFit : -SideFit;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Modified(float attribute, bool withModifiers, float matchModifier) =>
        withModifiers ? Quick.Clamp(_statModifier * matchModifier * attribute, 0, 200) : attribute;

    private float FocusOn(TrainingFocus attribute) => PlaysForUser && IsTrained(attribute) ? GetTrainingFocusMultiplier() : 1;
}
