/*
 * Plays one season with the user as manager and checks who says what to him. At each stop of the
 * career the hook in Run opens the mail, the paper and the talks, watches the day's match and then
 * removes what would hold up the days. All of these hand their texts to Note, which judges and
 * prints each pair of speaker and text once and counts the faults. After the season
 * HaveTheRareCalls provokes two more calls, and Run returns 1 if there was any fault.
 */
using System.Text.RegularExpressions;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>
/// A season with the user as his own manager. It lists every text that he was shown, with its speaker, and marks those that he says to himself
/// and those in which anybody but the press speaks of him as of somebody else.
/// </summary>
internal static class VoicesRun
{
    private const string Press = "the press";

    private static readonly HashSet<string> s_heard = [];
    private static int s_faults;

    private static Staff You => User.GetYourselfAsManager();

    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        var career = new UnseenCareer(folder, (ulong)options.Get("seed", 1), options.Get("club", 43), asManager: true);
        career.AtStop = () =>
        {
            ReadMail();
            ReadPaper();
            Listen();
            if (GameController.Instance is { _matchDay: true, _todaysFixture: { _played: false } match })
                Watch(match, MyClub!);
            (User.BoardConfidenceInYou, User.contractExpiry, User.PendingPhoneCall) = (100, Today.Year + 2, 0);
            // Destroying the mail is what lets the loop end and the days go on. ReadMail has
            // already taken the unread letters, so nothing is lost unheard but what came in since.
            while (MailManager.Instance.GetMailThatHoldsAdvance() is { } mail)
                MailManager.Instance.DestroyMail(mail);
        };
        career.PlaySeason();
        // Without a club there is no sponsor to haggle with and no board to sack him, so the calls
        // are left out.
        if (MyClub is { } club)
            HaveTheRareCalls(club);
        career.Careers.FinishSaving();
        Directory.Delete(folder, recursive: true);
        Console.WriteLine($"texts {s_heard.Count}; faults {s_faults}");
        return s_faults == 0 ? 0 : 1;
    }

    private static void ReadMail()
    {
        // Asks for the unread mail afresh in each round, so letters that come in meanwhile are
        // read too; the round destroys its own letter and so gets on.
        while (MailManager.Instance.GetMail(true) is [var mail, ..])
        {
            var letter = mail.Open();
            Note($"mail {mail._mailType}", mail._sender ?? "", $"{letter.Subject}: {letter.Body}");
            if (mail._mailType == Mail.MailType.LoanEnquiryPlayer)
                DealDecisions.DiscussLoan(mail);
            TakeCall();
            MailManager.Instance.DestroyMail(mail);
        }
    }

    /// <summary>A first season brings neither a new sponsor nor the sack.</summary>
    private static void HaveTheRareCalls(Club club)
    {
        club._financeController.GenerateNewSponsorshipOffers(SponsorshipType.Kit);
        MoneyDecisions.Haggle(club._financeController.GetNegotiableSponsorOffer(SponsorshipType.Kit)!);
        TakeCall();
        Screens.StartPhoneCall(PhoneCallPopUp.PhoneCallType.SackedByBoard);
        TakeCall();
    }

    /// <summary>He says no as long as he can, so that the caller says all that he has to say.</summary>
    private static void TakeCall()
    {
        if (TickerTapeList.Instance.CallOnTheLine is not { } call)
            return;

        call.OnAnswer();
        Hear();
        // Each answer may bring a new line, so Hear follows each one. When he can no longer
        // disagree he agrees, which moves the call towards its decision.
        while (!call.IsDecided)
        {
            if (call.CanDisagree)
                call.OnDisagree();
            else
                call.OnAgree();
            Hear();
        }
        call.End();

        void Hear() => Note($"call {call.GetType().Name}", call.Caller.Name, call.Line);
    }

    private static void ReadPaper()
    {
        if (!Newspaper.IsPendingNewsPaperHeadline())
            return;
        var story = Newspaper.OpenHeadline();
        Note($"paper {story.Kind}", Press, $"{story.GetHeadlineText()} / {story.GetSubHeadingText()} / {story.GetQuoteText()}");
        Newspaper.OnDismissHeadline(story);
    }

    /// <summary>He agrees to whatever binds him to nothing, so that the replies are heard too.</summary>
    private static void Listen()
    {
        // Stays with one talk until it is over, then asks Begin for the next; null means that
        // there is none left.
        for (var talk = Conversation.Begin(); talk is not null; talk = talk.IsOver ? Conversation.Begin() : talk)
        {
            var speaker = talk.Entry.Speaker;
            // Tries staff, player and board in turn, and calls whoever is left an agent.
            Note($"talk {talk.Entry.panelType}", NameOf(speaker.Staff) ?? speaker.Player?.PlayerName ?? (speaker.Board is null ? "agent" : "board"), talk.Text);
            if (talk.Stakes == default)
                talk.Accept();
            else
                talk.Quit();
        }
    }

    private static void Watch(Fixture match, Club club)
    {
        var sheet = new TeamSheet(match, club);
        Note("sheet", NameOf(club._staffController.GetManagersVoice())!, sheet.ManagersSpeech);
        Note("sheet", NameOf(club.GetStaffMember(StaffType.Scout))!, sheet.ScoutsSpeech);
        if (MatchDayPrePressConference.ChooseQuestion(match, club) is { } question)
            Note($"question {question.Kind}", Press, question.GetQuestionText());

        var engine = new MatchEngine();
        // The handler has to be in place before the match is run, or the words at half-time go
        // unheard.
        engine.EndOfHalf_Event += _ => HalfTimeWord.AllFor(match, engine, club).ForEach(word => Note("half-time", NameOf(word.Sender)!, word.Text));
        engine.PrepFixture(match);
        engine.StartMatch();
        engine.SkipToEnd();
        foreach (var post in new MatchPosts(match, club).Write())
            Note("post", post.Handle == MatchPosts.PressHandle ? Press : post.Handle, post.Text);
        if (PostMatchSpeech.IsHeldAfter(match))
            FacePress(match);
        foreach (var area in Enum.GetValues<ClubHealth.HintType>().SkipLast(1))
            Note("tip", "board", ClubHealth.GetHealthText(area, ClubHealth.GetHealth(area)));
    }

    /// <summary>Here he does speak, but to the press.</summary>
    private static void FacePress(Fixture match)
    {
        foreach (var speech in new[] { PostMatchSpeech.Give(match, home: true), PostMatchSpeech.Give(match, home: false) })
        {
            // Were he noted under his own name, Note would count each answer as a fault, since the
            // speaker would begin with You.Name.
            var speaker = speech.Manager is { IsUser: true } ? "he, to the press" : NameOf(speech.Manager)!;
            Note("verdict", speaker, speech.Verdict);
            Note("remark", speaker, speech.Remark);
        }
    }

    private static string? NameOf(Staff? member) => member is null ? null : $"{member.Name} ({member.Position})";

    private static void Note(string where, string speaker, string text)
    {
        // The same text from two speakers is judged twice, since the speaker decides whether it is
        // a fault.
        if (!s_heard.Add(speaker + text))
            return;
        // "Our manager is tired" from the board is a fault, but "the manager of the month" is not,
        // because the pattern refuses a following "of the". The press may speak of him either way.
        var ofSomebodyElse = speaker != Press && Regex.IsMatch(text, @"\b(the|our|your) (manager|gaffer)\b(?! of the)", RegexOptions.IgnoreCase);
        var isFault = speaker.StartsWith(You.Name, StringComparison.Ordinal) || ofSomebodyElse;
        s_faults += isFault ? 1 : 0;
        Console.WriteLine($"{(isFault ? "!!" : "")}\t{Today:yyyy-MM-dd}\t{where}\t{speaker}\t{text.ReplaceLineEndings(" ")}");
    }
}
