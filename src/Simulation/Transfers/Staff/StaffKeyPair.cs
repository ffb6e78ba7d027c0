using Newtonsoft.Json;

namespace Pitchwright.Simulation;

/// <summary>An applicant, of whom a save keeps only the id.</summary>
public sealed class StaffKeyPair
{
    public StaffKeyPair()
    {
    }

    public StaffKeyPair(Staff staff)
    {
        _staffID = staff.StaffID;
        _staff = staff;
    }

    public int _staffID { get; set; }

    [JsonIgnore]
    public Staff? _staff { get; private set; }

    /// <summary>Finds him in the world again.</summary>
    public void Load() => _staff = DataManager.Instance.GetStaff(_staffID);
}
