namespace Pitchwright.Simulation;

/// <summary>A staff member as he was at one moment, without any tie to the world.</summary>
public sealed record StaffCopy(
    string? ContractStart, int ContractEnd, bool _wontRenew, short StaffID, string Name, string DateOfBirth, StaffType Position, int ClubID, int Wage,
    string Nationality, int Personality, FormationID PreferredFormation, PlayStyle PreferredPlaystyle, Mentality Mentality, DefensiveTactic Tactic,
    int Rating, int _avatarID, float Morale, int LastClub)
{
    public static StaffCopy Of(Staff staff) => new(
        staff.ContractStart, staff.ContractEnd, staff._wontRenew, staff.StaffID, staff.Name, staff.DateOfBirth, staff.Position, staff.ClubID, staff.Wage,
        staff.Nationality, staff.Personality, staff.PreferredFormation, staff.PreferredPlaystyle, staff.Mentality, staff.Tactic,
        staff.Rating, staff._avatarID, staff.Morale, staff.LastClub);
}
