/*
 * Fills a home card with at most three mails and puts the count of unread mail in the card's
 * aside. The constructor places one column in the inherited card, and RefreshPanel replaces that
 * column's children with newly built rows, or with a placeholder if no mail has appeared yet. Rows
 * hold no link back to their mail, so a change shows only after the next RefreshPanel.
 */
namespace Pitchwright.Game;

/// <summary>How much mail is unread, and the three that matter most: what holds up the days, then what is unread, then the newest.</summary>
public sealed class InboxSnapshotPanel : HomeTile
{
    private const int MailsShown = 3;

    /// <summary>
    /// Three rows of 32 take 96, which leaves 8 for the two gaps; the minimum stops the card from
    /// shrinking when fewer mails are listed.
    /// </summary>
    private readonly Column _mails = new() { Gap = Space.Tight, MinHeight = 104 };

    public InboxSnapshotPanel() => (Card.Title, Card.Children) = (ScriptTerms.Inbox, [_mails]);

    public void RefreshPanel()
    {
        var unread = MailManager.Instance.GetMail(unreadOnly: true).Count;
        Card.Aside = unread == 0 ? "" : Utils.StringFormat(ScriptLocalization.MailUnread, unread);
        // Tuples compare item by item and true ranks above false, so a read mail that holds the
        // advance still comes before an unread one of today. The ID settles ties within a day.
        var mails = MailManager.Instance.GetMail(unreadOnly: false).Where(mail => mail._appearDate <= Today)
            .OrderByDescending(mail => (mail.HoldsAdvance, mail.IsUnread(), mail._appearDate, mail._mailID)).Take(MailsShown).ToList();
        _mails.Children = mails.Count == 0 ? [Nothing()] : [.. mails.Select(LineOf)];
    }

    private static Column Nothing() => new()
    {
        Grow = 1,
        Gap = Space.Row,
        Align = Align.Centre,
        Justify = Align.Centre,
        Children = [new Image { Sprite = Icons.MailOpen, Size = new(36), Tint = Theme.Faint }, new TermLabel(ScriptTerms.HomeNoMail) { Colour = Theme.Quiet }],
    };

    private static Row LineOf(Mail mail)
    {
        var face = new SenderFace(32);
        face.Show(mail);
        var sender = new Label { Text = mail._sender ?? "", FontSize = 13, LineHeight = 1.2f, Weight = mail.IsUnread() ? FontWeight.Bold : FontWeight.Regular };
        sender.Shortens = true;
        var topic = MailDisplay_Panel.SubjectOrStandIn(mail.GetHeader());
        var subject = new Label { Text = topic, FontSize = Letter.Small, LineHeight = 1.2f, Colour = Theme.Quiet, Shortens = true };
        // A read mail gets the same dot without a colour, so its text stays as wide as that of an
        // unread one.
        Element mark = mail.HoldsAdvance
            ? new TermLabel(mail.NeedTerm) { FontSize = Letter.Small, Weight = FontWeight.Bold, Colour = Theme.Middling, Firm = true }
            : new Element { Size = new(8), Corners = 4, Firm = true, CatchesPointer = false, Background = mail.IsUnread() ? Theme.Information : null };
        return new Row { Height = 32, Gap = 10, Align = Align.Centre, Children = [face, new Column { Grow = 1, Children = [sender, subject] }, mark] };
    }
}
