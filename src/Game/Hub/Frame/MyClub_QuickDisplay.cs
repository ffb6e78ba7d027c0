namespace Pitchwright.Game;

/// <summary>The name of the user's club, or of its ground.</summary>
public sealed class MyClub_QuickDisplay : Label
{
    public enum DisplayOption { ClubName = 0, Ground = 1 }

    public DisplayOption _displayValue { get; init; }

    protected override void OnEnabled() =>
        Text = _displayValue == DisplayOption.Ground ? Career.Club?.Ground ?? "" : Career.Club?.ClubName ?? ScriptLocalization.WithoutClub;
}
