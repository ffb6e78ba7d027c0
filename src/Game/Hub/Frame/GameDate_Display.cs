namespace Pitchwright.Game;

/// <summary>The game's date, as it is now; upright without its year.</summary>
public sealed class GameDate_Display : Label
{
    public void UpdateDisplay() => (Text, Hint) = (Stage!.IsPortrait ? DateText.Brief(Today) : DateText.BriefWithYear(Today), DateText.Long(Today));

    protected override void OnEnabled()
    {
        Listen(DateManager.Instance.DateChanged, UpdateDisplay);
        UpdateDisplay();
    }
}
