namespace Pitchwright.Game;

/// <summary>The colour for a value by the way it last changed. No changes are recorded, so every value counts as unchanged.</summary>
public static class StatsChangeManager
{
    public static Colour _stayColor => Theme.Quiet;

    public static Colour QueryStatChange(string statId, string recordId) => _stayColor;
}
