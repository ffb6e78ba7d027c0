namespace Pitchwright.Game;

/// <summary>The buttons at the foot of a match day's screen; what is to be done next stands last.</summary>
public sealed class MatchButtons : Row
{
    public MatchButtons(params PushButton[] buttons)
    {
        (Gap, Justify, Firm, Children) = (10, Align.End, true, buttons);
        foreach (var button in buttons)
        {
            (button.Height, button.FontSize) = (50, Letter.Lead);
            (button.Grow, button.MinWidth) = Stage.Current.IsPortrait ? (1, 0) : (0, button == buttons[^1] ? 260 : 180);
        }
    }
}
