/*
 * Holds the elements of the player's card and arranges them for portrait or for a wide screen.
 * Build sets the handlers, puts the three reports under their tabs in one column, and hands that
 * column to Upright or Wide. The elements live in fields, so a refresh changes their contents
 * without building again.
 */
namespace Pitchwright.Game;

public sealed partial class PlayerInfo_Panel
{
    private const float SideWidth = 320;
    /// <summary>
    /// The width that Upright reckons with when it gives the season's figures their share.
    /// </summary>
    private const float UprightWidth = 720;

    private readonly TitleBar _title = new();
    private readonly PlayerPortrait _portrait = new() { Width = SideWidth };
    private readonly AbilityCard _ability = new() { Grow = 1 };
    private readonly FormCard _form = new() { Firm = true };
    private readonly PlayerStatsDisplay _statsDisplay = new() { Firm = true };
    private readonly ContractCard _contract = new() { Firm = true };
    /// <summary>
    /// The positions matter: ShowReport takes 1 to mean the potential, and any other value leaves
    /// room for the opinion or the scout's report.
    /// </summary>
    private readonly Tabs _reportTabs = new() { Terms = [ScriptTerms.CardOpinion, ScriptTerms.POTENTIAL], Firm = true };
    private readonly OpinionCard _opinion = new() { Grow = 1 };
    private readonly ScoutReport _scoutReport = new() { Grow = 1, Gap = Space.Tight };
    private readonly PotentialReport _potentialReport = new() { Grow = 1, Gap = 4 };

    /// <summary>The first is the one thing to do about him.</summary>
    private readonly PushButton[] _buttons =
    [
        new() { Kind = ButtonKind.Filled, Deliberate = true, Height = 46, FontSize = Letter.Lead },
        .. Enumerable.Range(0, 5).Select(_ => new PushButton { Grow = 1, Height = 46, Padding = (Space.Row, 0) }),
    ];

    protected override Element Build()
    {
        (_title.Back, _reportTabs.Changed) = (GoToLastPanel, _ => ShowReport());
        var report = new Column { Grow = 1, Gap = Space.Row, Children = [_reportTabs, _opinion, _scoutReport, _potentialReport] };
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, .. Stage!.IsPortrait ? Upright(report) : Wide(report)] };
    }

    /// <summary>
    /// Three columns, with 320 at either side and the rest in the middle. The main button is as
    /// wide as the portrait above it.
    /// </summary>
    private Element[] Wide(Element report)
    {
        _buttons[0].Width = SideWidth;
        return
        [
            new Row
            {
                // The slice further down is a new array of the same buttons, so what UpdateButtons
                // changes is seen here.
                Grow = 1,
                Gap = Space.Card,
                Children =
                [
                    _portrait,
                    new Column { Grow = 1, Gap = Space.Card, Children = [_ability, _statsDisplay, _contract] },
                    new Column { Width = SideWidth, Gap = Space.Card, Children = [_form, report] },
                ],
            },
            new Row { Firm = true, Gap = Space.Card, Children = [_buttons[0], new Row { Grow = 1, Gap = Space.Row, Children = _buttons[1..] }] },
        ];
    }

    /// <summary>
    /// The figures get 720 less the page's padding on both sides, the portrait's 320 and one gap.
    /// That leaves 320 for the report, which so lines up with the portrait above it.
    /// </summary>
    private Element[] Upright(Element report)
    {
        // A youth has no figures of the season, and then the report takes their room.
        (_buttons[0].Grow, _statsDisplay.Width, _statsDisplay.Gap) = (1, UprightWidth - 2 * Space.Page - SideWidth - Space.Card, 30);
        // The six buttons stand in two rows of three, with the main one first in the upper row.
        return
        [
            new Row { Grow = 1, Gap = Space.Card, Children = [_portrait, new Column { Grow = 1, Gap = Space.Card, Children = [_ability, _form] }] },
            new Row { Height = 270, Gap = Space.Card, Children = [report, _statsDisplay] },
            _contract,
            new Column
            {
                Firm = true,
                Gap = Space.Row,
                Children = [new Row { Gap = Space.Row, Children = _buttons[..3] }, new Row { Gap = Space.Row, Children = _buttons[3..] }],
            },
        ];
    }
}
