namespace Pitchwright.Game;

/// <summary>A member of the user's staff, and what he has to say.</summary>
public sealed class StaffSpeech : Card
{
    public StaffSpeech(StaffType role, string roleTerm)
    {
        var member = MyClub?.GetStaffMember(role);
        var face = new Avatar { Size = new(64), Corners = Corner.Control };
        face.SetStaff(member);
        var name = new Label { Text = member?.Name ?? "", FontSize = Letter.Lead, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = 11 };
        var who = new Row { Gap = Space.Row, Firm = true, Children = [name, new Caption(roleTerm) { Colour = Theme.Coins, Firm = true }] };
        (Grow, Padding, Justify) = (1, (Space.Card, Space.Row), Align.Centre);
        Children = [new Row { Gap = 12, Align = Align.Centre, Children = [face, new Column { Grow = 1, Gap = 2, Children = [who, Words] }] }];
    }

    public Label Words { get; } = new() { Wrap = true, Fit = true, SmallestFontSize = 10 };
}
