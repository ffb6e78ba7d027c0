namespace Pitchwright.Game;

/// <summary>One entry of the rail: an icon, its name, and how much waits there.</summary>
public sealed class RailEntry : ClickArea
{
    private readonly Image _icon;
    private readonly TermLabel _name;
    private readonly Chip _count = new() { Place = Place.TopCentre, AnchoredPosition = new(15, -2), Width = 22, Height = 16, Corners = 8, Colour = Theme.Text };

    public RailEntry(Destination leads)
    {
        (Leads, Height) = (leads, 54);
        _icon = new Image { Sprite = leads.Icon, Size = new(22) };
        _name = new TermLabel(leads.Term) { FontSize = 11, Weight = FontWeight.Medium, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 9 };
        Children = [new Column { Gap = 3, Align = Align.Centre, Justify = Align.Centre, Children = [_icon, _name] }, _count];
    }

    public Destination Leads { get; }

    public int Waiting { get; private set; }

    public void Show(bool lit, int waiting)
    {
        Background = lit ? ClubTheme.Accent : (Fill?)null;
        _icon.Tint = _name.Colour = lit ? Theme.Text : Theme.Quiet;
        (Enabled, Hint, Waiting) = (Leads.IsOpen, Leads.Refusal, waiting);
        _count.Active = waiting > 0;
        _count.Show(NumberText.Whole(Math.Min(waiting, 99)), Theme.Danger);
    }
}
