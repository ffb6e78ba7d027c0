/*
 * Builds the inbox page: a title bar above a row that holds the list and the reader. Both are
 * always created, and Refresh in the other half of the class decides which are visible.
 */
namespace Pitchwright.Game;

public sealed partial class MailBox_Panel
{
    private readonly TitleBar _titleBar = new() { Title = ScriptTerms.Inbox };
    private readonly MailDisplay_Panel _mailDisplay = new();
    private readonly TermLabel _chooseMail = new(ScriptTerms.MailChoose) { Colour = Theme.Quiet, FontSize = Letter.Lead };
    private readonly TermLabel _noMail = new(ScriptTerms.MailNone) { Colour = Theme.Quiet, TextAlign = Align.Centre, Wrap = true, Padding = Space.Page };
    /// <summary>
    /// Set by Build; Open and Refresh use these elements, so neither may run before it.
    /// </summary>
    private ManagedScrollList _mailList = null!;
    private Element _list = null!, _reader = null!, _nothingOpen = null!;

    protected override Element Build()
    {
        _mailDisplay.Decided = OnDecided;
        // The orientation is read here once for the layout: upright, the reader gets a back button
        // that closes the mail and so brings the list back.
        if (Stage!.IsPortrait)
            _mailDisplay.TakeWholePage(back: () => Open(null));
        // The comparison runs when a row gets its data, so it sees the mail open at that time.
        _mailList = new ManagedScrollList(() => new EmailEntry(Open, mail => mail == OpenMail)) { AdditionalItemSpacing = 2 };
        _list = new Element { Padding = 6, Children = [_mailList, _noMail] };
        _nothingOpen = new Column
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Justify = Align.Centre,
            Children = [new Image { Sprite = Icons.MailOpen, Size = new(64), Tint = Theme.Faint }, _chooseMail],
        };
        // The two share one space: the reader is active only with a mail, the hint only without
        // one.
        _reader = new Element { Grow = 1, Children = [_nothingOpen, _mailDisplay] };
        (_list.Width, _list.Grow) = Stage.IsPortrait ? ((float?)null, 1) : (400, 0);
        foreach (var part in (Element[])[_list, _reader])
            (part.Background, part.Border, part.Corners) = (Card.Surface, Theme.Edge, Corner.Card);

        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [_titleBar, new Row { Grow = 1, Gap = Space.Card, Children = [_list, _reader] }],
        };
    }
}
