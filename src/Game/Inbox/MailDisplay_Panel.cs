using System.Text.RegularExpressions;

namespace Pitchwright.Game;

/// <summary>The reader: one mail as a letter, with its buttons in sight. Only they decide anything.</summary>
public sealed partial class MailDisplay_Panel : Column
{
    /// <summary>The second half of a double click must not answer the mail that the first has brought up: by a decision, a row or the advance.</summary>
    private const float SecondsBeforeAnswer = 0.4f;

    private Mail? _mail;
    private MailLetter? _letter;
    private double _answersFrom;

    /// <summary>Hears of a mail that has been answered, deleted or put away.</summary>
    public Action<Mail>? Decided { get; set; }

    /// <summary>The one button of a mail that only wants to be put away.</summary>
    public Button? HarmlessButton => _letter is { Right: null, Left: { IsQuiet: true, Ending: MailEnding.Keep } } ? _leftButton : null;

    /// <summary>Whether another mail waits, which comes up when this one is put away.</summary>
    public bool IsNextWaiting
    {
        set => _leftButton.Term = value && _letter?.Left == MailButton.BackToInbox ? ScriptTerms.NextLetter : _letter?.Left.Term ?? "";
    }

    public static string SubjectOrStandIn(string subject) => subject.Length > 0 ? subject : ScriptLocalization.MailNoSubject;

    public Mail? GetMail() => _mail;

    public void SetMail(Mail? mail)
    {
        (_mail, _letter, Active) = (mail, null, mail is not null);
        _page.Offset = default;
        mail?.Open();
        Refresh();
    }

    /// <summary>Shows the mail anew if it reads otherwise than it did: its player may have left meanwhile.</summary>
    public void Refresh()
    {
        if (_mail is not { } mail || mail.GetLetter() is var letter && letter == _letter)
            return;

        _letter = letter;
        ShowHead(mail, letter);
        _recipientText.Text = Utils.StringFormat(ScriptLocalization.Dear, User._firstName);
        _body.Runs = WithBoldSums(letter.Body);
        _signoffText.Text = mail.GetSendersRole() is { } role ? $"{mail._sender}\n{role}" : mail._sender ?? "";
        _recipientText.Active = !letter.IsOver;
        _signoffText.Active = !letter.IsOver && !letter.Body.TrimEnd().EndsWith("\n" + mail._sender, StringComparison.Ordinal);
        _cards.Children = [.. CardsOf(mail, letter)];
        SetButtons(letter);
    }

    protected override void OnEnabled() => PauseAnswers();

    private static List<TextRun> WithBoldSums(string text) =>
    [
        .. Regex.Split(text, $"({NumberText.MoneyPattern})")
            .Select((piece, i) => new TextRun(piece, Weight: i % 2 == 1 ? FontWeight.Bold : null)),
    ];

    private static IEnumerable<Element> CardsOf(Mail mail, MailLetter letter) => letter.Layout switch
    {
        MailLayout.Player => [CardOfPlayer(mail)],
        MailLayout.PlayerAndClub => [CardOfPlayer(mail), new ClubMailCard(mail.GetClub()!)],
        MailLayout.Comparison => [CardOfPlayer(mail), .. Comparison(mail.GetComparedPlayers())],
        MailLayout.Staff => [new StaffMailDataCard(mail.GetStaff()!)],
        MailLayout.Sponsor => [new SponsorMailDataCard(letter.SponsorID)],
        MailLayout.StaffList => mail.GetListedStaff().Select(member => new StaffBtn(member)),
        _ => [],
    };

    private static PlayerDataCard CardOfPlayer(Mail mail) =>
        new(mail.GetPlayer()!, GetFeePaid(mail)) { Clicked = mail.LeadsToPlayer() ? () => Screens.ShowPlayer(mail.GetPlayer()!) : null };

    private static int? GetFeePaid(Mail mail) => mail._mailType switch
    {
        Mail.MailType.TransferCompleted or Mail.MailType.YourTransferCompleted => mail._value1,
        Mail.MailType.PlayerSoldByBoard => FeeNegotiation.RoundTransferFee(mail._value1),
        _ => null,
    };

    private void ShowHead(Mail mail, MailLetter letter)
    {
        _face.Show(mail);
        _headerText.Text = SubjectOrStandIn(letter.Subject);
        _senderText.Text = Utils.StringFormat(ScriptLocalization.MailFromTo, mail._sender ?? "", $"{User._firstName} {User._lastName}");
        _dateText.Text = DateText.Long(mail._appearDate);
        var other = mail.GetClub() == MyClub ? null : mail.GetClub();
        (_club.Active, _club.Hint) = (other is not null, other?.ClubName);
        _club.Clicked = other is null ? null : () => PanelManager.Instance.ShowSquad(other);
        _badge.SetBadge(other);
    }

    private void SetButtons(MailLetter letter)
    {
        _squadReportBtn.Active = letter.OffersSquadReport;
        (_leftButton.Term, _leftButton.Kind) = (letter.Left.Term, letter.Left.IsQuiet ? ButtonKind.Quiet : ButtonKind.Plain);
        (_rightButton.Active, _rightButton.Term) = (letter.Right is not null, letter.Right?.Term ?? "");
        _rightButton.Deliberate = !letter.Left.IsQuiet || letter.Right?.Ending == MailEnding.Delete;
    }

    private void Press(Func<Mail, MailEnding> decide)
    {
        if (_mail is not { } mail || Stage!.Clock.RealTime < _answersFrom || decide(mail) == MailEnding.Stay)
            return;

        PauseAnswers();
        Decided?.Invoke(mail);
    }

    private void PauseAnswers() => _answersFrom = Stage!.Clock.RealTime + SecondsBeforeAnswer;
}
