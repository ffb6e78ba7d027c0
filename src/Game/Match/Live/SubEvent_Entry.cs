namespace Pitchwright.Game;

/// <summary>A substitution: who came on, and below him who went off.</summary>
public sealed class SubEvent_Entry : MatchdayEvent_Entry
{
    public SubEvent_Entry(string minute, string playerOn, string playerOff)
        : base(minute, playerOn, Icons.Substitution, Theme.Good) =>
        Names.Add(new Label { Text = playerOff, FontSize = Letter.Small, Colour = Theme.Quiet });
}
