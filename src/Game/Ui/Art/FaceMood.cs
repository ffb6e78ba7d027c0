namespace Pitchwright.Game;

/// <summary>What a face is doing.</summary>
[Flags]
public enum FaceMood { Still, Speaking, Blinking }
