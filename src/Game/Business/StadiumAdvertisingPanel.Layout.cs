/*
 * Builds the stadium picture and the card of revenue totals below it. The tiles and labels are
 * fields, made once, which BuildPage and BuildStands only arrange; the Show method of this class
 * fills them later. The upright layout uses shorter rows of boards and splits the premium places
 * over two rows.
 */
namespace Pitchwright.Game;

public sealed partial class StadiumAdvertisingPanel
{
    private static readonly Colour s_grass = Colour.Rgb(0x1C6E47);

    /// <summary>
    /// A tile's index here is also its billboard slot, which Show relies on to match tiles with
    /// places and purchases, so the order must stay.
    /// </summary>
    private readonly StadiumAdvertisingTile[] _advertisingTiles =
        [.. Enumerable.Range(0, FinanceController.Billboards).Select(_ => new StadiumAdvertisingTile())];
    /// <summary>
    /// Passing a term picks the constructor for large, framed tiles; the billboards use the one
    /// without arguments.
    /// </summary>
    private readonly StadiumAdvertisingTile _scoreboardTile = new(ScriptTerms.scoreboardPartner), _digitalTile = new(ScriptTerms.digitalSponsor);
    private readonly StadiumAdvertisingTile _namingRightsTile = new(ScriptTerms.StadiumNamingRights);
    private readonly ClubBadge _clubBadge = new() { Size = new(30, 34), Firm = true };
    private readonly Label _groundName = Large(Letter.Headline);
    private readonly Label _billboardRevenue = Large(Letter.Title), _premiumRevenue = Large(Letter.Title), _totalRevenue = Large(Letter.Title);

    /// <summary>
    /// The stands come first and the boards follow in rows of four when upright, else eight: 16
    /// boards would make four rows or two. Chunk leaves a shorter last row when the number doesn't
    /// divide evenly, and Touchline then sets fewer columns to fill the width.
    /// </summary>
    protected override Element BuildPage() => new Column
    {
        Gap = Space.Card,
        Children =
        [
            new Element
            {
                Grow = 1,
                Clips = true,
                Corners = Corner.Card,
                Children = [new Floodlights { Dim = 0.5f },
                    new Column { Children = [BuildStands(), .. _advertisingTiles.Chunk(IsUpright ? 4 : 8).Select(Touchline)] }],
            },
            new Card
            {
                Padding = (Space.Page, Space.Card),
                Firm = true,
                Children =
                [
                    new Row
                    {
                        Children =
                        [
                            ShareBar.Key(ScriptTerms.Ad_Board_Revenue, null, _billboardRevenue),
                            ShareBar.Key(ScriptTerms.Premium_Advertising_Revenue, null, _premiumRevenue),
                            ShareBar.Key(ScriptTerms.Total_Stadium_Revenue, null, _totalRevenue),
                        ],
                    },
                ],
            },
        ],
    };

    /// <summary>A row of boards that stand on the grass, with the line before them.</summary>
    private static Element Touchline(StadiumAdvertisingTile[] boards) => new()
    {
        Height = 136,
        Firm = true,
        Children =
        [
            new Element { Place = Place.Bottom, Height = 88, Background = Fill.Down(Colour.Lerp(s_grass, Theme.Ink, 0.45f), s_grass) },
            new Element { Place = Place.Bottom, Height = 3, AnchoredPosition = new(0, 26), Background = Colour.White.WithAlpha(0.7f) },
            new Grid { Place = Place.Top, Columns = boards.Length, Gap = 4, Padding = (10, 0), Children = boards },
        ],
    };

    /// <summary>
    /// Called once per BuildPage, so the shared tile fields get one parent in each build.
    /// </summary>
    private Column BuildStands()
    {
        var name = new Row { Gap = 10, Align = Align.Centre, Justify = Align.Centre, Children = [_clubBadge, _groundName] };
        // Three framed tiles of 290 each need a wide page, so the upright layout puts the naming
        // rights on a row of their own above the other two.
        Element[] rows = IsUpright
            ? [name, Centred(_namingRightsTile), Centred(_scoreboardTile, _digitalTile)]
            : [name, Centred(_scoreboardTile, _namingRightsTile, _digitalTile)];
        return new Column { Grow = 1, Gap = IsUpright ? 32 : Space.Card, Justify = Align.Centre, Children = rows };

        // Aligned to the start, so that the tiles' top edges line up even when their heights
        // differ.
        Row Centred(params Element[] tiles) => new() { Gap = IsUpright ? Space.Page : 56, Justify = Align.Centre, Align = Align.Start, Children = tiles };
    }
}
