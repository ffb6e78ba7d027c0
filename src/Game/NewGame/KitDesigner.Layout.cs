/*
 * Builds the tree of the kit designer: a stand with shirt, badge and club name, and beside or
 * below it the colour mixers, the patterns and, if offered, the badges. Its controls call
 * SetKitStyle, SetBadge, TurnPage and Tell. The pictures stay empty until Show fills them. Build
 * has to run before Load, because the mixers are made here and Load sets their colours.
 */
namespace Pitchwright.Game;

public sealed partial class KitDesigner
{
    private readonly Image _shirt = new() { Place = Place.Centre, Size = new(300), AnchoredPosition = new(-30, 36) };
    private readonly Image _badge = new() { Place = Place.Centre, Size = new(130, 143), AnchoredPosition = new(118, -58) };
    private readonly Label _name = new()
    {
        Place = Place.Bottom,
        Height = 68,
        FontSize = Letter.Headline,
        Weight = FontWeight.Black,
        TextAlign = Align.Centre,
        Fit = true,
    };
    private readonly Element _stand = new() { Padding = (Space.Card, 0), Corners = Corner.Card, Border = Theme.Edge };
    private readonly Label _pageNumber = new() { Width = 56, Colour = Theme.Quiet, TextAlign = Align.Centre };
    /// <summary>
    /// Index 0 is style 1. The badge tiles below are numbered by their place on the page instead,
    /// so their badges change as it turns.
    /// </summary>
    private List<(ChoiceTile Tile, Image Picture)> _styles = [];
    private List<(ChoiceTile Tile, Image Picture)> _badges = [];
    private ColourMixer _primary = null!;
    private ColourMixer _secondary = null!;

    protected override Element Build()
    {
        (_primary, _secondary) = (new ColourMixer(ScriptTerms.Primary_Colour, Tell), new ColourMixer(ScriptTerms.Secondary_Colour, Tell));
        // Styles count from 1 and places from 0, hence the step of one.
        _styles = Tiles(Styles, place => SetKitStyle(place + 1));
        // With no badges offered there are no tiles, and the loop in Show has nothing to do. The
        // place becomes a badge at the click, so a tile serves every page: place 3 with _page at 2
        // is entry 43 of the offered list. A place past the end keeps the badge as it is.
        _badges = Tiles(OffersBadges ? BadgesOnAPage : 0, place => SetBadge(BadgeAt(place) ?? Badge));
        _stand.Children = [_shirt, _badge, _name];
        var choices = new Column
        {
            Gap = Space.Card,
            Children =
            [
                new Row { Gap = Space.Card, Firm = true, Children = [_primary, _secondary] },
                new Card { Title = ScriptTerms.KitPattern, Grow = OffersBadges || Stage!.IsPortrait ? 0 : 1, Firm = true, Children = [Patterns()] },
                .. OffersBadges ? [Badges()] : Array.Empty<Element>(),
            ],
        };
        // Upright, the stand takes the height that the choices leave; otherwise it is 420 wide and
        // the choices take the rest.
        if (Stage!.IsPortrait)
        {
            (_stand.Grow, choices.Firm) = (1, true);
            return new Column { Gap = Space.Card, Children = [_stand, choices] };
        }

        (_stand.Width, choices.Grow) = (420, 1);
        return new Row { Gap = Space.Card, Children = [_stand, choices] };
    }

    private static List<(ChoiceTile, Image)> Tiles(int count, Action<int> chosen) => [.. Enumerable.Range(0, count).Select(place =>
    {
        var picture = new Image();
        return (new ChoiceTile { Padding = 6, Clicked = () => chosen(place), Children = [picture] }, picture);
    })];

    /// <summary>
    /// Where height is short, the seven patterns share one row; else they stand in larger rows of
    /// four and three.
    /// </summary>
    private Grid Patterns() => OffersBadges || Stage!.IsPortrait
        ? new Grid { Columns = Styles, Gap = 6, CellHeight = 72, Children = [.. _styles.Select(style => style.Tile)] }
        : new Grid { Columns = 4, Gap = 6, CellHeight = 112, Children = [.. _styles.Select(style => style.Tile)] };

    /// <summary>
    /// Added only when badges are offered. Twenty badges in ten columns make two rows, and both
    /// arrows go round at the ends.
    /// </summary>
    private Card Badges() => new()
    {
        Grow = Stage!.IsPortrait ? 0 : 1,
        Justify = Align.Fill,
        Children =
        [
            new Row
            {
                Align = Align.Centre,
                Children =
                [
                    new Caption(ScriptTerms.KitBadge) { Grow = 1 },
                    new IconButton { Icon = Icons.Back, Size = new(32), Clicked = () => TurnPage(-1) },
                    _pageNumber,
                    new IconButton { Icon = Icons.Forward, Size = new(32), Clicked = () => TurnPage(1) },
                ],
            },
            new Grid { Columns = BadgesOnAPage / 2, Gap = 6, CellHeight = 66, Children = [.. _badges.Select(badge => badge.Tile)] },
        ],
    };
}
