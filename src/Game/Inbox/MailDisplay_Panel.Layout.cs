/*
 * Lays out the reader: a head, a thin rule, the scrolling letter and a row of buttons. The
 * elements are made once and stay; Refresh in the other half of the class fills them for each
 * mail. Head and buttons stand outside the scroll view, so they remain in sight however long the
 * letter is.
 */
namespace Pitchwright.Game;

public sealed partial class MailDisplay_Panel
{
    /// <summary>
    /// Inactive until TakeWholePage gives it something to do.
    /// </summary>
    private readonly IconButton _back = new() { Icon = Icons.Back, Active = false, Firm = true };
    private readonly SenderFace _face = new(64);
    private readonly Label _headerText = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, Wrap = true, MaxLines = 2 };
    private readonly Label _senderText = new() { Colour = Theme.Quiet };
    private readonly Label _dateText = new() { Colour = Theme.Faint, FontSize = Letter.Small };
    private readonly ClubBadge _badge = new() { Size = new(52, 56) };
    /// <summary>
    /// Wraps the badge to make it clickable; ShowHead hides it when the mail has no club or the
    /// user's own.
    /// </summary>
    private readonly ClickArea _club = new() { Padding = 4, Firm = true };
    private readonly Label _recipientText = new() { FontSize = Letter.Lead };
    private readonly Label _body = new() { FontSize = Letter.Lead, LineHeight = 1.5f, Wrap = true };
    private readonly Label _signoffText = new() { Colour = Theme.Quiet };
    /// <summary>
    /// Emptied and refilled whenever the letter changes, so no card should be kept elsewhere.
    /// </summary>
    private readonly Column _cards = new() { Gap = Space.Row, Padding = new(0, Space.Tight, 0, 0) };
    private readonly ScrollView _page = new() { Grow = 1 };
    private readonly PushButton _squadReportBtn = new() { Term = ScriptTerms.View_Squad_Report, Icon = Icons.Pitch, Kind = ButtonKind.Quiet };
    private readonly PushButton _leftButton = new() { MinWidth = 130 };
    private readonly PushButton _rightButton = new() { MinWidth = 150, Kind = ButtonKind.Filled };

    /// <summary>
    /// Starts inactive, and SetMail turns it on with the first mail.
    /// </summary>
    public MailDisplay_Panel()
    {
        (Padding, Gap, Active) = (new(24, 16, 24, 16), 12, false);
        _club.Children = [_badge];
        _page.Content = new Column { Gap = Space.Row, Children = [_recipientText, _body, _signoffText, _cards] };
        _squadReportBtn.Clicked = () => Screens.Show(ScreenID.SquadReport);
        // Both buttons go through Press, which hands over the mail open at that moment. It drops
        // presses that come within 0.4 seconds of the reader appearing or of the last decision,
        // and reports to Decided unless the mail answers with Stay.
        _leftButton.Clicked = () => Press(mail => mail.OnBack());
        _rightButton.Clicked = () => Press(mail => mail.OnAccept());
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Firm = true,
                Children = [_back, _face, new Column { Grow = 1, Gap = 1, Children = [_headerText, _senderText, _dateText] }, _club],
            },
            new Element { Height = 1, Firm = true, Background = Theme.Edge },
            _page,
            new Row { Gap = 12, Firm = true, Children = [_squadReportBtn, new Element { Grow = 1 }, _leftButton, _rightButton] },
        ];
    }

    /// <summary>In the list's place it has a way back, and room for a larger hand.</summary>
    public void TakeWholePage(Action back)
    {
        (_back.Clicked, _back.Active) = (back, true);
        (_headerText.FontSize, _recipientText.FontSize, _body.FontSize, _signoffText.FontSize) = (24, 22, 22, 18);
        (Gap, _cards.Gap, _cards.Padding) = (28, Space.Card, new(0, Space.Page, 0, 0));
    }

    /// <summary>
    /// With no players of our own only the other caption is seen, above an empty grid. Five go in a
    /// row, so seven take two.
    /// </summary>
    private static IEnumerable<Element> Comparison(IReadOnlyList<Player> own) =>
    [
        new Caption(own.Count > 0 ? ScriptTerms.MailOurPlayersThere : ScriptTerms.MailNobodyThere) { Padding = new(0, 6, 0, 0) },
        new Grid { Columns = 5, Gap = Space.Row, Children = [.. own.Select(player => new SquadComparerEntry(player))] },
    ];
}
