namespace Pitchwright.Simulation;

/// <summary>Starting, pacing and stopping the passing of days.</summary>
public sealed partial class GameController
{
    private const float PauseBeforeFirstDay = 0.3f;
    private const float PauseBetweenDays = 0.1f;

    private bool _pauseAdvance;

    public Signal AdvanceStarted { get; } = new();

    public Signal AdvanceFinished { get; } = new();

    /// <summary>Whether days are passing.</summary>
    public bool _advancing { get; private set; }

    /// <summary>Whether a day is just being worked out: the world is halfway between two days, and no save is taken.</summary>
    public bool IsDayAtWork { get; internal set; }

    /// <summary>Asks the advance to stop at the end of the day.</summary>
    public bool _haltAdvancement { get; private set; }

    /// <summary>The day has stopped at the user's match, which is yet to be played.</summary>
    public bool _matchDay { get; private set; }

    public Fixture? _todaysFixture { get; internal set; }

    /// <summary>What broke off a day. The world is then half worked out, and is neither played on nor saved.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>From the way into the user's match to its final whistle.</summary>
    public bool IsInMatch => _todaysFixture is { _played: false } && ForcedLoss.Names(_todaysFixture);

    public NextStep NextStep =>
        _myClub is { _currentLeague: null } ? NextStep.LeaveClub
        : MailManager.Instance.GetMailThatHoldsAdvance() is not null ? NextStep.ReadMail
        : _matchDay ? NextStep.PlayMatch
        : NextStep.Advance;

    public bool IsAdvancing() => _advancing;

    /// <summary>Lets days pass, or goes to today's match. Nothing happens while a mail waits for the user.</summary>
    public void Advance()
    {
        if (_advancing || Failure is not null || MailManager.Instance.GetMailThatHoldsAdvance() is not null)
            return;
        if (!_matchDay)
        {
            _session.Scheduler.Start(AdvancementProcess());
            return;
        }
        _matchDay = false;
        Screens.LoadScene(SceneID.MatchDay);
    }

    /// <summary>One day after another, until something needs the user.</summary>
    public IEnumerator<object?> AdvancementProcess()
    {
        StartAdvance();
        var days = _session.Scheduler.Start(PassDays());
        yield return days.Settled;
        Failure = days.Error;
        IsDayAtWork = false;
        StopAdvance();
        if (Failure is null)
            yield break;
        Log.Error($"The day {StoredDate.Write(Today)} could not be worked out: {Failure}");
        Screens.LoadScene(SceneID.Startup);
    }

    /// <summary>Moves the date on, and waits until the calendar, if one is shown, has followed.</summary>
    public IEnumerator<object?> AdvanceDate()
    {
        _pauseAdvance = true;
        DateManager.Instance.AdvanceDate();
        while (_pauseAdvance && Screens.Attention.HasFlag(Attention.Calendar))
            yield return null;
        yield return Wait.Seconds(PauseBetweenDays);
    }

    public void ResumeAdvance() => _pauseAdvance = false;

    public void StartAdvance()
    {
        _advancing = true;
        AdvanceStarted.Raise();
    }

    public void StopAdvance()
    {
        (_haltAdvancement, _advancing) = (false, false);
        AdvanceFinished.Raise();
    }

    /// <summary>Something needs the user: no further day passes after this one. Without an advance nothing happens.</summary>
    public void HaltAdvance() => _haltAdvancement |= _advancing;

    private IEnumerator<object?> PassDays()
    {
        yield return Wait.Seconds(PauseBeforeFirstDay);
        do
        {
            (IsDayAtWork, _saveAtEndOfDay, _matchDay) = (true, false, false);
            yield return Slices.Paced(WorkOutDay(Today));
            IsDayAtWork = false;
            if (_saveAtEndOfDay)
            {
                yield return null;
                SaveWithNotice();
            }

            // A save that waits gets its turn here.
            yield return null;
        }
        while (!_haltAdvancement);
    }

    private void SaveWithNotice()
    {
        ForcedLoss.Clear();
        Screens.TellOfSave(_session.Saves.SaveGame());
    }
}
