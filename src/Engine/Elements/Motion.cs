namespace Pitchwright.Engine;

/// <summary>A short movement: what an element looks like at each moment, from 0 at its start to 1 at its end.</summary>
public sealed record Motion(float Seconds, Action<Element, float> Apply);
