namespace Pitchwright.Engine;

/// <summary>Where something stands in more room than it needs: at the start, in the middle, at the end, or filling it.</summary>
public enum Align { Start, Centre, End, Fill }
