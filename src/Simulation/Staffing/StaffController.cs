namespace Pitchwright.Simulation;

/// <summary>The staff of one club, one holder a role, with a caretaker wherever a role must not stand empty.</summary>
public sealed partial class StaffController
{
    public const int wageMultiplierWhenPromotingToManager = 2;

    private const int Roles = (int)StaffType.Max;
    private const int RolesWithCaretaker = 8;

    private readonly Staff?[] _allStaff = new Staff?[Roles];
    private Club _parentClub = null!;

    /// <summary>The club's own manager while the user sits in his chair. He keeps his club and his contract.</summary>
    private Staff? _managerSetAside;

    /// <summary>Gathers the club's staff from the world; of two in one role the second retires.</summary>
    public void Initialise(Club parentClub)
    {
        _parentClub = parentClub;
        Array.Clear(_allStaff);
        _managerSetAside = null;
        foreach (var member in DataManager.Instance.GetStaffOfClub(parentClub.ClubID).ToList())
        {
            ref var holder = ref _allStaff[(int)member.Position];
            if (holder is null)
                holder = member;
            else
                member.Retire();
        }

        for (var role = 0; role < Roles; role++)
        {
            if (GetStaffMember((StaffType)role) is not { } holder)
                continue;
            holder.SetClub(parentClub);
            holder.InitialiseContract();
        }

        if (IsManagedByUser)
        {
            SetPlayerAsManager();
            _allStaff[(int)StaffType.Manager]!.SetClubForYouAsManager(parentClub);
        }
    }

    /// <summary>In a new world nobody has a wage yet: the better he is beside the club, the larger his part of its budget.</summary>
    public void InitialiseWages()
    {
        var budget = _parentClub._financeController.GetTotalWageBudget();
        foreach (var holder in Holders)
        {
            if (holder.Wage != 0)
                continue;
            var share = Math.Max(0.0025f * (holder.Rating - _parentClub.GetClubRating()), -0.03f) + 0.065f;
            holder.Wage = (int)(share * budget / 52 * Staff.GetWageModifier(holder.Position));
        }
    }

    /// <summary>The holder of a role. The first eight always have one, if need be a new caretaker; the last two may have none.</summary>
    public Staff? GetStaffMember(StaffType role) => (int)role switch
    {
        >= 0 and < RolesWithCaretaker => _allStaff[(int)role] ??= CreateCaretaker(role),
        >= RolesWithCaretaker and < Roles => _allStaff[(int)role],
        _ => null,
    };

    /// <summary>The holders by role, as they are: empty places stay empty.</summary>
    public IReadOnlyList<Staff?> GetAllStaff() => _allStaff;

    /// <summary>Whom the club employs in a role: its holder, but the club's own manager while the user sits in his chair.</summary>
    public Staff? GetEmployee(StaffType role) =>
        role == StaffType.Manager && UserHoldsTheChair ? _managerSetAside ??= CreateCaretaker(role) : GetStaffMember(role);

    /// <summary>Who says what a manager has to say: he himself, or the assistant while the user sits in his chair.</summary>
    public Staff GetManagersVoice() => GetStaffMember(UserHoldsTheChair ? StaffType.AssistantManager : StaffType.Manager)!;

    /// <summary>Who speaks of the seasons to come: not a manager who won't see them.</summary>
    public Staff GetPlannersVoice() => GetManagersVoice() is { IsLeaving: false } manager ? manager : GetStaffMember(StaffType.AssistantManager)!;

    /// <summary>Everybody who has a contract with the club, by role: no caretakers, and not the user.</summary>
    public List<Staff> GetEmployees()
    {
        var employees = new List<Staff>(Roles);
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (PlaceOf(role) is { IsCaretaker: false } member)
                employees.Add(member);
        }

        return employees;
    }

    public bool Employs(Staff member) => member.Position < StaffType.Max && PlaceOf(member.Position) == member;

    /// <summary>Whether nobody holds the role, or only a caretaker.</summary>
    public bool IsVacant(StaffType role) => _allStaff[(int)role] is not { IsCaretaker: false };

    /// <summary>Puts the user himself in charge of the team.</summary>
    public void SetPlayerAsManager()
    {
        _managerSetAside = PlaceOf(StaffType.Manager);
        _allStaff[(int)StaffType.Manager] = User.GetYourselfAsManager();
    }

    /// <summary>Gives the team back to the manager whom the club employs.</summary>
    public void RestoreNonPlayerManager()
    {
        if (IsManagedByUser)
            SetPlayerAsManager();
        else if (UserHoldsTheChair)
            (_allStaff[(int)StaffType.Manager], _managerSetAside) = (_managerSetAside, null);
    }

    /// <summary>The mean rating of all who hold a role.</summary>
    public int GetStaffRating()
    {
        for (var role = StaffType.Manager; (int)role < RolesWithCaretaker; role++)
            GetStaffMember(role);

        var mean = Holders.Average(holder => (float)holder.Rating);
        if (mean >= 90 && _parentClub.IsUsersClub)
            AchievementManager.Instance.UnlockAchievement(AchievementManager.Achievement.Have90PlusRatedStaff);
        return (int)mean;
    }

    /// <summary>The mean rating in which manager, assistant, coach, academy and commerce count for more.</summary>
    public float GetWeightedStaffRating()
    {
        var sum = 0;
        foreach (var (role, weight) in s_weights)
            sum += weight * GetStaffMember(role)!.Rating;
        return sum / (float)s_weights.Sum(entry => entry.Weight);
    }

    /// <summary>How well the club sells itself, around 0.6; without a commercial manager the manager has to do it.</summary>
    public float GetCommercialLevel() => _allStaff[(int)StaffType.CommercialManager] is { } holder ? 0.01f * holder.Rating : 0.0075f * ManagersRating;

    public float GetCoachingLevel() => _allStaff[(int)StaffType.Coach]?.Rating ?? 0.75f * ManagersRating;

    public static string? GetStaffRoleString(StaffType role) => role switch
    {
        StaffType.Manager => ScriptLocalization.Manager,
        StaffType.AssistantManager => ScriptLocalization.Assistant_Manager,
        StaffType.Coach => ScriptLocalization.Head_Coach,
        StaffType.Physiotherapist => ScriptLocalization.Physio,
        StaffType.AcademyManager => ScriptLocalization.AcademyManager,
        StaffType.Scout => ScriptLocalization.Scout,
        StaffType.CommercialManager => ScriptLocalization.CommercialMan,
        StaffType.SportsScientist => ScriptLocalization.SportsScientist,
        StaffType.OverseasScout => ScriptLocalization.OverseasScout,
        StaffType.U23Manager => ScriptLocalization.U23Manager,
        _ => null,
    };

    /// <summary>A manager who stands aside is paid in full. The user's own pay is in coins, and not in the club's books.</summary>
    public int GetTotalStaffWage() => Utils.ClampMoney(Enumerable.Range(0, Roles).Sum(role => (long)GetWageFor((StaffType)role)));

    public int GetWageFor(StaffType role) => PlaceOf(role)?.Wage ?? 0;

    public void MaxStaffMorale() => BoostStaffMoraleByAmount(100);

    public void BoostStaffMoraleByAmount(float amount)
    {
        foreach (var holder in Holders)
            holder.Morale = Math.Min(holder.Morale + amount, 100);
    }

    /// <summary>How the staff take to a new boss: better, the better he is known beside the club.</summary>
    public void AdjustStaffMoraleForAnyClubMode()
    {
        if (!HasUser)
            return;

        var lift = User.GetRating() - _parentClub.GetClubRating();
        foreach (var holder in Holders)
            holder.Morale = Math.Clamp(lift + holder.Morale, 45, 85);
    }

    private static readonly (StaffType Role, int Weight)[] s_weights =
    [
        (StaffType.Manager, 3),
        (StaffType.AssistantManager, 2),
        (StaffType.Coach, 2),
        (StaffType.Scout, 1),
        (StaffType.Physiotherapist, 1),
        (StaffType.AcademyManager, 2),
        (StaffType.CommercialManager, 2),
        (StaffType.SportsScientist, 1),
    ];

    private FinanceController Finances => _parentClub._financeController;

    private bool UserHoldsTheChair => _allStaff[(int)StaffType.Manager] is { IsUser: true };

    /// <summary>Where the club keeps whom it employs in a role; never the user's own place.</summary>
    private ref Staff? PlaceOf(StaffType role) => ref role == StaffType.Manager && UserHoldsTheChair ? ref _managerSetAside : ref _allStaff[(int)role];

    private IEnumerable<Staff> Holders => _allStaff.OfType<Staff>();

    private int ManagersRating => _allStaff[(int)StaffType.Manager]?.Rating ?? 0;

    private bool IsManagedByUser => HasUser && User.PlayingInManagerRole && User._club == _parentClub.ClubID;
}
