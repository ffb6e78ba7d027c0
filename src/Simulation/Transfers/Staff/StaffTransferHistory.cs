namespace Pitchwright.Simulation;

/// <summary>One move of a staff member, with him and the clubs as they were on that day. A dismissal has no club joined and no term.</summary>
public sealed record StaffTransferHistory(StaffCopy staff, DateTime timeStamp, ClubCopy? from, ClubCopy? to, int term);
