namespace Pitchwright.Game;

/// <summary>A place on the team sheet before kick-off.</summary>
public sealed class PlayerSelectMarker(int place) : LineUpMarker(place);
