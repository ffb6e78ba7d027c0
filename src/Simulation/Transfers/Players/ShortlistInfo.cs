namespace Pitchwright.Simulation;

/// <summary>Who put a player on the shortlist, and when. <see cref="StaffType.Max"/> stands for the user.</summary>
public sealed record ShortlistInfo(StaffType listedBy, DateTime timeStamp);
