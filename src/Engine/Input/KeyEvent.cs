namespace Pitchwright.Engine;

/// <summary>A key going down, once or held on.</summary>
public readonly record struct KeyEvent(Key Key, bool Shift = false, bool Control = false, bool Alt = false, bool Repeated = false);
