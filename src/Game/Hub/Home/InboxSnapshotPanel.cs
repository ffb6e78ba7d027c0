namespace Pitchwright.Game;

/// <summary>How much mail is unread, and whether one holds up the days.</summary>
public sealed class InboxSnapshotPanel : HomeTile
{
    private readonly Image _icon = new() { Size = new(30), Place = Place.Centre };
    private readonly Element _disc = new() { Size = new(60), Corners = 30 };
    private readonly Label _mailCount = new() { FontSize = 34, LineHeight = 1.15f, Weight = FontWeight.Bold };
    private readonly TermLabel _state = new() { Wrap = true };

    public InboxSnapshotPanel()
    {
        _disc.Children = [_icon];
        Card.Title = ScriptTerms.Inbox;
        Card.Children =
            [new Row { Grow = 1, Gap = Space.Card, Align = Align.Centre, Children = [_disc, new Column { Grow = 1, Children = [_mailCount, _state] }] }];
    }

    public void RefreshPanel()
    {
        var unread = MailManager.Instance.GetMail(unreadOnly: true).Count;
        var waits = MailManager.Instance.GetMailThatHoldsAdvance() is not null;
        _mailCount.Text = $"{unread}";
        (_icon.Sprite, _disc.Background) = unread > 0 ? (Icons.Inbox, ClubTheme.Accent) : (Icons.MailOpen, Theme.Control);
        (_state.Term, _state.Colour) = waits ? (ScriptTerms.HomeMailWaits, Theme.Middling) : (ScriptTerms.JobsUnreadMail, Theme.Quiet);
    }
}
