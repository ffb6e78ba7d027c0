namespace Pitchwright.Simulation;

/// <summary>What the user asks of the people on the staff market.</summary>
public sealed class StaffFilter
{
    public const string All = "All";
    public const string UnderContract = "Under Contract";
    public const string FreeAgent = "Free Agent";

    public string _name { get; set; } = "";

    /// <summary>Only those who would come.</summary>
    public bool _interested { get; set; } = true;

    public int _minRating { get; set; }

    public int _maxRating { get; set; } = 100;

    public int _minWage { get; set; }

    public int _maxWage { get; set; } = 1_000_000;

    public StaffType _staffRole { get; set; } = StaffType.Max;

    public string contractStatus { get; set; } = All;

    public PlayStyle _playStyle { get; set; } = PlayStyle.max;

    /// <summary>0 for the best first, 1 for the best last.</summary>
    public int sortOrder { get; set; }

    public bool Passes(Staff staff) =>
        staff._currentClub is not { IsUsersClub: true }
        && (_staffRole == StaffType.Max || _staffRole == staff.Position)
        && !contractStatus.Equals(staff._currentClub is null ? UnderContract : FreeAgent, StringComparison.OrdinalIgnoreCase)
        && (staff.Wage == 0 || (staff.Wage >= _minWage && staff.Wage <= _maxWage))
        && PlayerFilter.IsWithin(staff.Rating, _minRating, _maxRating)
        && (_playStyle == PlayStyle.max || _playStyle == staff.PreferredPlaystyle)
        && staff.Name.Contains(_name, StringComparison.Ordinal)
        && (!_interested || StaffApproach.WouldCome(staff, MyClub));

    public List<Staff> Sort(IEnumerable<Staff> people) =>
        [.. sortOrder == 0 ? people.OrderByDescending(staff => staff.Rating) : people.OrderBy(staff => staff.Rating)];
}
