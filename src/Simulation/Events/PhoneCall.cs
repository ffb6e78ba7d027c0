namespace Pitchwright.Simulation;

/// <summary>A call from its first ring to its end.</summary>
public abstract class PhoneCall
{
    public abstract PhoneCallPopUp.PhoneCallType phoneCallType { get; }
}
