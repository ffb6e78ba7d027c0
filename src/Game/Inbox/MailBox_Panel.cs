/*
 * Runs the inbox: which mail is open, what the list holds and which side is visible. The open mail
 * is kept only by the reader, and OpenMail asks it. Rows, the back button, the back key and
 * decisions all go through Open, which hands the mail to the reader and then calls Refresh to
 * bring the rest into line.
 */
namespace Pitchwright.Game;

/// <summary>The inbox: its mails, the newest first, and the reader beside them or, upright, in their place.</summary>
public sealed partial class MailBox_Panel : BasePanel
{
    /// <summary>
    /// Used once: OnShow takes it and clears it, so a later showing returns to the mail left open.
    /// </summary>
    private Mail? _mailOnLoad;

    public Mail? OpenMail => _mailDisplay.GetMail();

    /// <summary>Enter puts news away, where there is nothing else to do.</summary>
    protected internal override Button? DefaultButton => base.DefaultButton ?? _mailDisplay.HarmlessButton;

    /// <summary>Comes in with that mail open.</summary>
    public void BringInWith(Mail mail)
    {
        // Must be set before OnShow or BringIn, since OnShow reads it.
        _mailOnLoad = mail;
        if (GetParentGroup()?.ActivePanel == this)
            OnShow();
        else
            BringIn();
    }

    protected override void OnShow()
    {
        Listen(MailManager.Instance.MailBoxUpdated, Refresh);
        var wanted = _mailOnLoad ?? OpenMail;
        _mailOnLoad = null;
        Open(wanted is not null && IsInInbox(wanted) ? wanted : null);
    }

    protected internal override void OnReturnHome()
    {
        if (OpenMail is not null)
            Open(null);
    }

    protected internal override bool OnBackKey()
    {
        if (!Stage!.IsPortrait || OpenMail is null)
            return base.OnBackKey();

        Open(null);
        return true;
    }

    private static bool IsInInbox(Mail mail) => MailManager.Instance.GetMail(false).Contains(mail);

    private void Open(Mail? mail)
    {
        _mailDisplay.SetMail(mail);
        Refresh();
        // Looks up the row after Refresh has filled the list. A mail dated after today has no row,
        // and a list without height cannot scroll yet.
        if (mail is not null && _mailList.ListData.ToList().IndexOf(mail) is >= 0 and var row && _mailList.Size.Y > 0)
            _mailList.Reveal(row);
    }

    private static Mail? NextWaitingAfter(Mail? decided) => MailManager.Instance.GetMail(false).FirstOrDefault(mail => mail.HoldsAdvance && mail != decided);

    private void OnDecided(Mail decided) => Open(NextWaitingAfter(decided));

    private void Refresh()
    {
        if (OpenMail is { } open && !IsInInbox(open))
            _mailDisplay.SetMail(null);
        _mailDisplay.Refresh();
        // Has to follow the reader's own Refresh, which writes the left button's term that this
        // may replace.
        _mailDisplay.IsNextWaiting = NextWaitingAfter(OpenMail) is not null;
        PopulateList();

        var unread = MailManager.Instance.GetMail(true).Count;
        _titleBar.Subtitle = unread == 0 ? "" : Utils.StringFormat(ScriptLocalization.MailUnread, unread);
        _list.Active = !Stage!.IsPortrait || OpenMail is null;
        _reader.Active = !Stage.IsPortrait || OpenMail is not null;
        _nothingOpen.Active = OpenMail is null;
    }

    private void PopulateList()
    {
        // Restored after the new data is set, so a refresh does not move the list under the user.
        var offset = _mailList.Offset;
        // Reversing puts the later date first and, within a day, the higher ID: 9 stands above 7.
        _mailList.SetListData(MailManager.Instance.GetMail(false).Where(mail => mail._appearDate <= Today)
            .OrderBy(mail => mail._appearDate).ThenBy(mail => mail._mailID).Reverse());
        _mailList.Offset = offset;
        _noMail.Active = _mailList.ListData.Count == 0;
        _chooseMail.Active = !_noMail.Active;
    }
}
