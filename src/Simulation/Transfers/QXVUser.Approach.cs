namespace Pitchwright.Simulation;

/// <summary>The one person whose agent the user has paid for a hearing. A save keeps him among the <see cref="SeasonMarks"/>.</summary>
public sealed partial class QXVUser
{
    private bool _isApproachForStaff;

    /// <summary>The card of that person goes on with the approach by itself.</summary>
    public Signal ApproachPaidFor { get; } = new();

    internal int? PlayerPaidFor => paidToApproachPlayerStaff >= 0 && !_isApproachForStaff ? paidToApproachPlayerStaff : null;

    internal int? StaffPaidFor => paidToApproachPlayerStaff >= 0 && _isApproachForStaff ? paidToApproachPlayerStaff : null;

    public void SetPaidToApproachPlayerStaff(int playerStaffID, bool isStaff)
    {
        (paidToApproachPlayerStaff, _isApproachForStaff) = (playerStaffID, isStaff);
        ApproachPaidFor.Raise();
    }

    /// <summary>Players and staff are numbered apart, so the id alone doesn't tell.</summary>
    public bool HasPaidToApproach(Person person) => person switch
    {
        Staff staff => staff.StaffID == StaffPaidFor,
        Player player => player._pID == PlayerPaidFor,
        _ => false,
    };
}
