namespace Pitchwright.Simulation;

/// <summary>The two large boards of a stadium; <see cref="max"/> stands for the name of the stadium itself.</summary>
public enum PremiumAdvertisingType
{
    ScoreboardPartner,
    DigitalPartner,
    max,
}
