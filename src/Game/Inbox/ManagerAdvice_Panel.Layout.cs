/*
 * Builds the squad report in two shapes, upright as one column and wide with the manager at the
 * side, and works out where the eleven tiles stand on the pitch. Both shapes use the same fields
 * for pitch, labels and lists; only the branch that fits the stage is run, so each element gets
 * one parent. The tiles are made once in Build and kept in two arrays of eleven.
 */
namespace Pitchwright.Game;

public sealed partial class ManagerAdvice_Panel
{
    private readonly TermLabel _noSquad = new(ScriptTerms.AdviceNoSquad) { Grow = 1, Colour = Theme.Quiet, FontSize = Letter.Lead, TextAlign = Align.Centre };
    private readonly Avatar _managerAvatar = new() { Size = new(76), Firm = true };
    private readonly ClubBadge _clubBadge = new() { Size = new(22, 24) };
    private readonly Label _managersName = new() { FontSize = 18, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Small };
    private readonly Label _formation = new() { Colour = Theme.Quiet };
    private readonly Label _thought1 = new() { FontSize = Letter.Lead, LineHeight = 1.4f, Wrap = true };
    private readonly Label _thought2 = new() { FontSize = Letter.Lead, LineHeight = 1.4f, Wrap = true };
    private readonly Pitch _pitchDisplay = new() { Grow = 1, Slant = 0.12f, Margin = new(24, 26, 24, 14) };
    private readonly ScrollList _surplus = new(ScrollDirection.Horizontal)
    {
        Height = 66,
        ListPadding = 6,
        AdditionalItemSpacing = 10,
        EmptyTerm = ScriptTerms.AdviceNobodyElse,
    };
    /// <summary>
    /// Empty until Build has run; after it each array holds eleven tiles.
    /// </summary>
    private PlayerAdvice_Display[] _firstString = [], _reserves = [];
    private Element _report = null!;

    protected override Element Build()
    {
        (_firstString, _reserves) = (MakeEleven(), MakeEleven());
        // No width of their own, so that the reserves follow the columns of their grid.
        foreach (var tile in _reserves)
            tile.Width = null;
        foreach (var tile in _firstString)
            tile.Width = Stage!.IsPortrait ? 124 : PlayerAdvice_Display.TileWidth;
        // Eleven reserves fill three rows in four columns (4, 4, 3) and two rows in six (6, 5),
        // which leaves the wide pitch more height.
        _report = Stage!.IsPortrait
            ? new Column { Grow = 1, Gap = Space.Card, Children = [BuildManagerUpright(), .. BuildSquad(columns: 4), BuildLegendUpright()] }
            : new Row { Grow = 1, Gap = Space.Card, Children = [new Column { Grow = 1, Gap = 10, Children = BuildSquad(columns: 6) }, BuildManagerWide()] };
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [new TitleBar { Title = ScriptTerms.View_Squad_Report, Back = GoToLastPanel }, _report, _noSquad],
        };
    }

    /// <summary>
    /// Each call makes new tiles, so the two arrays share none.
    /// </summary>
    private static PlayerAdvice_Display[] MakeEleven() => [.. Enumerable.Range(0, 11).Select(_ => new PlayerAdvice_Display())];

    private static PushButton TalkButton() => new() { Term = ScriptTerms.AdviceTalk, Icon = Icons.Press, Clicked = OnManagersReport };

    private static Row BuildLegendUpright() => new() { Gap = Space.Page, Justify = Align.Centre, Firm = true, Children = [.. AdviceMark.Legend()] };

    /// <summary>The places of a formation, nudged apart until no tile covers another. An upright pitch has its room from end to end.</summary>
    private Vector2[] SpotsOf(FormationID formation)
    {
        // The room a tile needs, as a share of the pitch's width and height.
        var tile = Stage!.IsPortrait ? new Vector2(0.225f, 0.125f) : new Vector2(0.19f, 0.185f);
        // Limits for a spot: on a wide stage X stays between about 0.063 and 0.937, upright
        // between 0.075 and 0.925.
        var (first, last) = (new Vector2(tile.X / 3, 0.04f), new Vector2(1 - tile.X / 3, 0.96f));
        var spots = Enumerable.Range(0, 11).Select(slot => Pitch.SpotOf(FormationManager.GetPositionOrigin(formation, slot))).ToArray();
        // The number of rounds is fixed, so the loop ends even if the tiles have no room to part.
        // Once nothing overlaps, further rounds change nothing.
        for (var round = 0; round < 40; round++)
        {
            // Every push in a round is measured from these old spots, so the order of the slots
            // does not affect the result.
            var before = spots;
            // Adds up the pushes from all spots, then clamps the sum to the pitch. A spot also
            // meets itself here, but its distance is zero, so the sign and the push are zero too.
            spots = [.. before.Select(spot => Vector2.Clamp(before.Aggregate(spot, (moved, other) => moved + PushFrom(other, spot)), first, last))];
        }

        return spots;

        Vector2 PushFrom(Vector2 other, Vector2 spot)
        {
            // Measured in tiles: 1 means exactly one tile width or height apart. Two tiles cover
            // each other only if both distances are below 1.
            var apart = (spot - other) / tile;
            var overlap = Vector2.One - Vector2.Abs(apart);
            if (overlap.X <= 0 || overlap.Y <= 0)
                return Vector2.Zero;
            // Tiles at the same height can only part sideways. Otherwise an upright pitch pushes
            // up or down, and a wide one takes the axis with the smaller overlap.
            var isSideways = apart.Y == 0 || (!Stage.IsPortrait && overlap.X < overlap.Y);
            // Each of the two moves a third of the overlap, in opposite directions, so a third
            // remains. On a wide stage, two tiles level and 0.095 apart overlap by half; each
            // moves about 0.032, and they end about 0.158 apart.
            return tile / 3 * (isSideways ? new Vector2(Math.Sign(apart.X) * overlap.X, 0) : new Vector2(0, Math.Sign(apart.Y) * overlap.Y));
        }
    }

    /// <summary>
    /// Returns the pitch and the block of reserves as separate elements, so that the pitch grows in
    /// the caller's column while the block stays firm.
    /// </summary>
    private Element[] BuildSquad(int columns) =>
    [
        _pitchDisplay,
        new Column
        {
            Gap = 6,
            Firm = true,
            Children =
            [
                new Caption(ScriptTerms.Reserves),
                new Grid { Columns = columns, Gap = Space.Row, Padding = new(6, 0, 0, 4), Children = _reserves },
                new Column { Children = [new Caption(ScriptTerms.AdviceOthers), _surplus] },
            ],
        },
    ];

    /// <summary>
    /// Places the single avatar and name label, so it should be called once for each Build.
    /// </summary>
    private Row BuildName() => new()
    {
        Gap = 12,
        Align = Align.Centre,
        Children =
        [
            _managerAvatar,
            new Column
            {
                Grow = 1,
                Gap = Space.Tight,
                Children = [_managersName, new Row { Gap = 6, Align = Align.Centre, Children = [_clubBadge, _formation] }],
            },
        ],
    };

    /// <summary>
    /// The empty growing element takes the spare height and holds the talk button at the bottom of
    /// the card.
    /// </summary>
    private Column BuildManagerWide() => new()
    {
        Width = 264,
        Gap = Space.Card,
        Children =
        [
            new Card { Grow = 1, Gap = Space.Card, Children = [BuildName(), _thought1, _thought2, new Element { Grow = 1 }, TalkButton()] },
            new Card { Firm = true, Children = [.. AdviceMark.Legend()] },
        ],
    };

    /// <summary>
    /// Carries no legend; upright, Build sets that below the squad instead.
    /// </summary>
    private Card BuildManagerUpright() => new()
    {
        Firm = true,
        Children =
        [
            new Row
            {
                Gap = Space.Page,
                Children =
                [
                    new Column { Width = 240, Gap = 10, Children = [BuildName(), TalkButton()] },
                    new Column { Grow = 1, Gap = Space.Row, Justify = Align.Centre, Children = [_thought1, _thought2] },
                ],
            },
        ],
    };
}
