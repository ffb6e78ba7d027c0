/*
 * Builds the board screen once, from elements kept in fields so that Refresh can fill them later
 * without building anew. The same cards go into one of two arrangements, chosen by whether the
 * stage is portrait. Build has to run before Refresh, which writes to elements that only Build
 * creates.
 */
namespace Pitchwright.Game;

public sealed partial class BoardOfDirectorsPanel
{
    private readonly TitleBar _title = new() { Title = ScriptTerms.Board_of_Directors };
    private readonly MoraleLabel _mood = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium };
    private readonly FactRow _style = new(ScriptTerms.Management_Style);
    private readonly FactRow _playingStyle = new(ScriptTerms.Playing_Style);
    private readonly FactRow _reputation = new(ScriptTerms.BoardClubsName);
    /// <summary>
    /// The first two meters get their terms again in each Refresh, because the wording depends on
    /// the user's role.
    /// </summary>
    private readonly MeterRow _confidenceYou = new(ScriptTerms.BoardTrustInYou, 130);
    private readonly MeterRow _confidenceManager = new(ScriptTerms.BoardTrustInManager, 130);
    private readonly MeterRow _confidenceFinance = new(ScriptTerms.BoardTrustInFinances, 130);
    private readonly Column _targets = new() { Grow = 1, Gap = Space.Row };
    private readonly MoneyLabel _bankBalance = new() { FontSize = Letter.Headline, Weight = FontWeight.Bold };
    /// <summary>
    /// Stays empty until ShowMoney puts its rows in.
    /// </summary>
    private readonly Column _figures = new() { Grow = 1, Justify = Align.Fill };
    private readonly Label _transferFeeText = new() { Colour = Theme.Quiet, Wrap = true, Firm = true };
    /// <summary>
    /// Null until Build has run, as is _page; nothing may touch either before that.
    /// </summary>
    private FloodlitBust _chairman = null!;
    private Line _page = null!;

    protected override Element Build()
    {
        _title.Back = GoToLastPanel;
        _chairman = new FloodlitBust { Grow = 1, Below = [_mood] };
        // Reads Stage, so the panel must already be on one; the width is fixed here and does not
        // follow a later turn of the screen.
        var board = new Column
        {
            Width = Stage!.IsPortrait ? 350 : 310,
            Gap = Space.Card,
            Children = [_chairman, new Card { Firm = true, Gap = 2, Children = [_style, _playingStyle, _reputation] }],
        };
        var trust = new Card { Title = ScriptTerms.Board_Confidence, Firm = true, Children = [_confidenceYou, _confidenceManager, _confidenceFinance] };
        var targets = new Card { Title = ScriptTerms.Targets_And_Expectations, Grow = 1, Children = [_targets] };
        var money = new Card { Title = ScriptTerms.Bank_Balance, Grow = 1, Children = [_bankBalance, _figures, _transferFeeText] };
        Element[] buttons =
        [
            new PushButton { Term = ScriptTerms.Change_Philosophy, Icon = Icons.Tactics, Height = 48, Clicked = BoardRoom.ChangePhilosophy },
            new PushButton { Term = ScriptTerms.MeetTheBoard, Icon = Icons.Handshake, Kind = ButtonKind.Filled, Height = 48, Clicked = BoardRoom.MeetTheBoard },
        ];
        // Portrait puts the board beside the money, with trust, targets and a two-column grid of
        // buttons below. Otherwise there are three columns, and the buttons are spread into the
        // last one under the money.
        _page = Stage.IsPortrait
            ? new Column
            {
                Children =
                [
                    new Row { Height = 450, Gap = Space.Card, Children = [board, money] },
                    trust,
                    targets,
                    new Grid { Columns = 2, Gap = Space.Card, Firm = true, Children = buttons },
                ],
            }
            : new Row
            {
                Children =
                [
                    board,
                    new Column { Grow = 1, Gap = Space.Card, Children = [trust, targets] },
                    new Column { Width = 280, Gap = Space.Card, Children = [money, .. buttons] },
                ],
            };
        (_page.Grow, _page.Gap) = (1, Space.Card);
        // The title bar stays outside _page, so it remains, with its way back, when Refresh hides
        // the page for want of a club.
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, _page] };
    }

    private static Element Rule() => new() { Height = 1, Background = Theme.Edge };

    /// <summary>
    /// Only amounts below zero turn red; zero keeps the plain text colour.
    /// </summary>
    private static FactRow Sum(string term, long amount) => new(term, MoneyLabel.Short(amount)) { ValueColour = amount < 0 ? Theme.Bad : Theme.Text };
}
