namespace Pitchwright.Simulation;

/// <summary>How a save names a caretaker, or the user as manager, who have no number of their own: by his club and his role.</summary>
public static class CaretakerCode
{
    public static bool IsCode(int staffID) => staffID <= -100;

    /// <summary>His number, or the code that stands in for it.</summary>
    public static int IdOf(Staff staff) =>
        staff.StaffID >= 0 ? staff.StaffID : -1000 - 10 * (staff.ClubID == ClubIds.FreeAgents ? staff.LastClub : staff.ClubID) - (int)staff.Position;

    /// <summary>Whoever holds that role at that club now; nobody, where it is no club.</summary>
    public static Staff? Find(int code) => -(code / 10) - 100 is var club and not ClubIds.FreeAgents
        ? DataManager.Instance.GetClub(club)?.GetStaffMember((StaffType)(-(code % 10)))
        : null;
}
