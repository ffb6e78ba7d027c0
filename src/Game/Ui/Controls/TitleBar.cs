namespace Pitchwright.Game;

/// <summary>The top of a screen: the way back, its name in the colours of the user's club, and what stands at its right.</summary>
public sealed class TitleBar : Row
{
    private readonly IconButton _back = new() { Icon = Icons.Back, Active = false };
    private readonly Element _firstColour = Strip();
    private readonly Element _secondColour = Strip();
    private readonly Row _ribbon = new() { Gap = 2, Align = Align.Centre, Active = false };
    private readonly TermLabel _title = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body };
    private readonly Label _subtitle = new() { Colour = Theme.Quiet, Grow = 1 };
    private readonly Row _aside = new() { Gap = Space.Card, Align = Align.Centre, Firm = true };

    public TitleBar()
    {
        Height = 44;
        Gap = Space.Card;
        Align = Align.Centre;
        _ribbon.Children = [_firstColour, _secondColour];
    }

    /// <summary>The screen's name, as a term.</summary>
    public string Title { get => _title.Term; set => _title.Term = value; }

    /// <summary>A name that no term holds: a club's, a person's.</summary>
    public string TitleText { get => _title.Text; set => (_title.Term, _title.Text) = ("", value); }

    /// <summary>What the name leaves open, in grey.</summary>
    public string Subtitle { get => _subtitle.Text; set => _subtitle.Text = value; }

    /// <summary>What the arrow does. It is there only while there is a way back.</summary>
    public Action? Back
    {
        get => _back.Clicked;
        set
        {
            _back.Clicked = value;
            ShowWayBack();
        }
    }

    /// <summary>What stands at the right: buttons, coins, the date.</summary>
    public IReadOnlyList<Element> Aside { get => _aside.Children; set => _aside.Children = value; }

    /// <summary>Takes the colours of the user's club, as they are.</summary>
    public void ShowClub()
    {
        _back.Hint = ScriptLocalization.Back;
        ShowWayBack();
        _ribbon.Active = Career.Club is not null;
        if (Career.Club is not { } club)
            return;
        _firstColour.Background = Utils.HexToColor(club.Color1);
        _secondColour.Background = Utils.HexToColor(club.Color2);
    }

    protected override Element? Build()
    {
        Children = [_back, _ribbon, _title, _subtitle, _aside, .. FindAbove<PanelScene>()?.TitleBarEnd() ?? []];
        return null;
    }

    protected override void OnEnabled() => ShowClub();

    /// <summary>Dark colours have an edge, or they would be lost on the page.</summary>
    private static Element Strip() => new() { Width = 5, Height = 26, Corners = 2.5f, Border = Colour.White.WithAlpha(0.22f) };

    private void ShowWayBack() => _back.Active = Back is not null && FindAbove<BasePanel>() is not { CanGoBack: false };
}
