namespace Pitchwright.Simulation.Tests;

/// <summary>
/// A career on the first world without a window, by the real day routine. Where the advance stops, what waits is dropped
/// unanswered and the user's match is played unseen.
/// </summary>
internal sealed class UnseenCareer
{
    private readonly Scheduler _scheduler = new() { Waits = false };

    /// <param name="folder">Where its saves go.</param>
    public UnseenCareer(string folder, ulong seed = 1, int? club = null, bool asManager = false)
    {
        Directory.CreateDirectory(folder);
        Careers = new Careers(new SaveStore(Path.GetFullPath(folder)), new Preferences(), _scheduler)
        {
            NewSession = preferences => new GameSession(preferences, new Rng(seed++)),
        };
        Await(Careers.NewGame());
        QuickCareer.BeginIn(club);
        if (asManager)
            Controller.ToggleManagerRole();
        AtStop = DropWhatWaits;
    }

    public Careers Careers { get; }

    /// <summary>What is done with mails, conversations and rewards each time the advance has stopped.</summary>
    public Action AtStop { get; set; }

    private static GameController Controller => GameController.Instance!;

    public static void DropWhatWaits()
    {
        while (MailManager.Instance.GetMailThatHoldsAdvance() is { } mail)
            MailManager.Instance.DestroyMail(mail);
        TickerTapeList.Instance.ClearAllMessages();
        User.PendingNewsPaperHeadline = User.PendingPhoneCall = 0;
    }

    /// <summary>Plays until that day is about to begin. The season's last days pass in one go, so it stops at none of them.</summary>
    public void PlayUntil(DateTime date)
    {
        while (Today < date)
        {
            AtStop();
            if (Controller is { _matchDay: true, _todaysFixture: { _played: false } match })
                new MatchEngine(GameSession.Current).QuickSimFixture(match, forceLoss: false);
            else
                PassDays(date);
        }
    }

    /// <summary>Plays to the next 7 June: the season is over, and the next one not yet prepared.</summary>
    public void PlaySeason() => PlayUntil(new DateTime(DateManager.GetSeasonStartYear(Today) + 1, DateManager.startMonth, DateManager.startDay));

    public void SaveAndLoad()
    {
        var save = Careers.SaveGame();
        Careers.FinishSaving();
        Await(Careers.LoadGame(save.Slot ?? throw new InvalidOperationException(save.Problem)));
    }

    private void PassDays(DateTime until)
    {
        var dateChanged = DateManager.Instance.DateChanged;
        dateChanged.Add(HaltAtEnd);
        if (!Controller._advancing)
            _scheduler.Start(Controller.AdvancementProcess());
        while (Controller._advancing)
            _scheduler.Step(1 / 60f);
        dateChanged.Remove(HaltAtEnd);
        if (Controller.Failure is { } failure)
            throw new InvalidOperationException($"The day {Today:yyyy-MM-dd} could not be worked out.", failure);

        void HaltAtEnd()
        {
            if (Today >= until)
                Controller.HaltAdvance();
        }
    }

    private void Await(CareerLoad load)
    {
        while (!load.IsDone)
            _scheduler.Step(1 / 60f);
        if (load.Session is null || load.Notice is not null)
            throw new InvalidOperationException(load.Notice);
    }
}
