namespace Pitchwright.Simulation;

/// <summary>The six sponsorship deals of a club; <see cref="max"/> stands for all of them together.</summary>
public enum SponsorshipType
{
    Kit,
    ShirtS,
    Partner1,
    Partner2,
    Partner3,
    NamingRights,
    max,
}
