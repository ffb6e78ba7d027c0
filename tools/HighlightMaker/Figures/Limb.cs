namespace Pitchwright.HighlightMaker;

/// <summary>An arm or a leg: how far each of its two bones is swung forwards and lifted outwards, in degrees from hanging down.</summary>
internal readonly record struct Limb(float Upper, float Lower, float UpperOut = 0, float LowerOut = 0);
