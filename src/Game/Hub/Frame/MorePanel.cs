namespace Pitchwright.Game;

/// <summary>Upright: the places that have no room on the bar.</summary>
public sealed class MorePanel : BasePanel
{
    private readonly ClubBadge _badge = new() { Size = new(150, 165) };
    private readonly Grid _places = new() { Columns = 2, Gap = Space.Card, CellHeight = 170 };

    protected override void OnShow()
    {
        var hub = FindAbove<HubScene>()!;
        _badge.SetBadge(MyClub);
        _places.Columns = Stage!.IsPortrait ? 2 : 6;
        _places.Children = [.. Destination.BehindMore.Where(place => place.IsIn(hub)).Select(place => Tile(place, hub))];
    }

    protected override Element Build() => new Column
    {
        Padding = Space.Page,
        Gap = Space.Card,
        Children =
        [
            new TitleBar { Title = ScriptTerms.RailMore },
            new Column
            {
                Grow = 1,
                Gap = Space.Row,
                Align = Align.Centre,
                Justify = Align.Centre,
                Children =
                [
                    _badge,
                    new MyClub_QuickDisplay { FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true },
                    new MyClub_QuickDisplay { _displayValue = MyClub_QuickDisplay.DisplayOption.Ground, FontSize = Letter.Lead, Colour = Theme.Quiet },
                ],
            },
            _places,
        ],
    };

    private static ClickArea Tile(Destination place, HubScene hub) => new()
    {
        Background = Card.Surface,
        Border = Theme.Edge,
        Corners = Corner.Card,
        Enabled = place.IsOpen,
        Hint = place.Refusal,
        Clicked = () => place.Go(hub),
        Children =
        [
            new Column
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Justify = Align.Centre,
                Children =
                [
                    new Image { Sprite = place.Icon, Size = new(44) },
                    new TermLabel(place.Term) { FontSize = Letter.Title, Weight = FontWeight.Medium },
                ],
            },
        ],
    };
}
