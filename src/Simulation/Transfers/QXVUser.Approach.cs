namespace Pitchwright.Simulation;

/// <summary>The one person whose agent the user has paid for a hearing. A save doesn't keep it.</summary>
public sealed partial class QXVUser
{
    private bool _isApproachForStaff;

    /// <summary>The card of that person goes on with the approach by itself.</summary>
    public Signal ApproachPaidFor { get; } = new();

    public void SetPaidToApproachPlayerStaff(int playerStaffID, bool isStaff)
    {
        (paidToApproachPlayerStaff, _isApproachForStaff) = (playerStaffID, isStaff);
        ApproachPaidFor.Raise();
    }

    /// <summary>Players and staff are numbered apart, so the id alone doesn't tell.</summary>
    public bool HasPaidToApproach(Person person) => paidToApproachPlayerStaff >= 0 && person switch
    {
        Staff staff => _isApproachForStaff && staff.StaffID == paidToApproachPlayerStaff,
        Player player => !_isApproachForStaff && player._pID == paidToApproachPlayerStaff,
        _ => false,
    };
}
