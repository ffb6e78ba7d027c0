/*
 * Shows one mail as a row of the inbox list and opens it on a click. The layout is built once in
 * the constructor, while UpdateData sets everything that depends on the mail, so the same row can
 * be handed another one. Whether the row is lit is asked of the owner through a callback, and only
 * during UpdateData, so the owner must pass the data again after another mail is opened.
 */
namespace Pitchwright.Game;

/// <summary>A row of the inbox: a dot while unread, the face, sender and subject, the day, and whether it waits for an answer.</summary>
public sealed class EmailEntry : ManagedScrollItem
{
    private readonly Func<Mail, bool> _isOpen;
    private readonly Element _dot = new() { Size = new(8), Corners = 4, Firm = true, CatchesPointer = false };
    private readonly SenderFace _face = new(44);
    private readonly Label _senderText = new() { Grow = 1, FontSize = 15, Shortens = true };
    private readonly Label _headerText = new() { Grow = 1, FontSize = 13, Shortens = true };
    private readonly Label _dateText = new() { FontSize = Letter.Small, Firm = true };
    private readonly TermLabel _answer = new(ScriptTerms.MailAnswer)
    {
        FontSize = Letter.Small,
        Weight = FontWeight.Bold,
        Colour = Theme.Middling,
        Firm = true,
    };
    /// <summary>
    /// Null until the first UpdateData, which has to come before any click.
    /// </summary>
    private Mail? _mail;

    public EmailEntry(Action<Mail> open, Func<Mail, bool> isOpen)
    {
        (Height, Corners, Padding, _isOpen) = (64, Corner.Control, new(10, 0, 12, 0), isOpen);
        // Reads the field at the moment of the click, so the row opens the mail it shows now and
        // not an earlier one.
        Clicked = () => open(_mail!);
        Children =
        [
            new Row
            {
                Gap = 11,
                Align = Align.Centre,
                Children =
                [
                    _dot,
                    _face,
                    new Column
                    {
                        Grow = 1,
                        Gap = 1,
                        Children =
                            [new Row { Gap = Space.Row, Children = [_senderText, _dateText] }, new Row { Gap = Space.Row, Children = [_headerText, _answer] }],
                    },
                ],
            },
        ];
    }

    public Mail? GetMail() => _mail;

    public override void UpdateData(IListData data)
    {
        // Any list data other than a Mail makes this cast throw.
        var mail = _mail = (Mail)data;
        _face.Show(mail);
        (_senderText.Text, _headerText.Text, _dateText.Text) =
            (mail._sender ?? "", MailDisplay_Panel.SubjectOrStandIn(mail.GetHeader()), DayOf(mail._appearDate));
        _senderText.Weight = mail.IsUnread() ? FontWeight.Bold : FontWeight.Regular;
        // Without a colour the dot still takes its 8 units, which keeps faces aligned between read
        // and unread rows.
        _dot.Background = mail.IsUnread() ? Theme.Information : null;
        (_answer.Active, _answer.Term) = (mail.NeedsAnswer, mail.NeedTerm);
        Background = _isOpen(mail) ? ClubTheme.Lit : null;
        _headerText.Colour = _dateText.Colour = _isOpen(mail) ? Theme.Text : Theme.Quiet;
    }

    /// <summary>
    /// Days drops the part of a day: 36 hours give 1 and read as yesterday, while 48 hours give 2
    /// and are written as a date.
    /// </summary>
    private static string DayOf(DateTime date) =>
        (Today - date).Days switch { 0 => ScriptLocalization.MailToday, 1 => ScriptLocalization.MailYesterday, _ => DateText.Brief(date) };
}
