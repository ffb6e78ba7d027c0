namespace Pitchwright.Simulation;

/// <summary>Saving: the game stands still only while the world is copied, and goes on while the copy is written.</summary>
public sealed partial class Careers
{
    private SaveRequest? _waiting;
    private RunningSave? _running;
    private DateTime _failedAt;
    private DateTime? _viewedDay;

    /// <summary>
    /// Whether leaving the running career should save it: not before its first job, not after a day that broke off, and not
    /// while an earlier save is only looked at, which would so become the newest.
    /// </summary>
    public bool IsWorthSaving => IsUnderWay && !IsOnlyViewed;

    /// <summary>Whether the running career is an earlier save or a copy on its first day, which only the user's word may make the newest.</summary>
    public bool IsOnlyViewed => IsUnderWay && IsEarlier;

    /// <summary>Whether a save is being written or waits for its turn.</summary>
    public bool IsSaving => _running is not null || _waiting is not null;

    /// <summary>Whether a save has failed so lately that the user can't have read of it yet.</summary>
    public bool HasJustFailed => DateTime.UtcNow - _failedAt < TimeSpan.FromSeconds(2);

    /// <summary>Lets a thread of its own practise, so that the first save of a run is as quick as all others.</summary>
    public static Thread Rehearse()
    {
        var thread = new Thread(Practise) { IsBackground = true, Priority = ThreadPriority.BelowNormal };
        thread.Start();
        return thread;

        static void Practise()
        {
            try
            {
                WorldWriter.Rehearse();
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }

    /// <summary>
    /// Saves the running career: at once, or as soon as the present day is worked out and the save before is written.
    /// If it fails the user is told, and the last good save stays. One that is only viewed is left alone until <see cref="TakeUp"/>.
    /// </summary>
    public SaveRequest SaveGame()
    {
        if (IsOnlyViewed)
            return SaveRequest.Refused;
        if (_waiting is { } waiting)
            return waiting;

        var request = _waiting = new SaveRequest();
        scheduler.Start(Serve(request));
        return request;
    }

    /// <summary>Waits, without letting a frame pass, until everything that was to be saved is saved.</summary>
    public void FinishSaving()
    {
        WaitForRunning();
        if (_waiting is null || MustWait)
            return;
        Begin();
        WaitForRunning();
    }

    public void TakeUp() => _viewedDay = null;

    /// <summary>Until a day passes, or the user takes it up, a career that was not loaded as the newest counts as only looked at.</summary>
    private bool IsEarlier => Session is { } session && session.DateManager.gameDate == _viewedDay;

    private bool IsUnderWay => Session is { GameController.Failure: null, DataManager.CurrentUser.ChoosingFirstJob: false };

    private bool MustWait => _running is not null || IsLoading || Session?.GameController is { IsDayAtWork: true };

    private IEnumerator<object?> Serve(SaveRequest request)
    {
        while (_waiting == request && MustWait)
            yield return null;
        if (_waiting == request)
            Begin();
        if (_running is { } running && running.Request == request)
        {
            yield return Wait.Until(() => scheduler.HasEnded(running.Task));
            End(running);
        }
    }

    private void Begin()
    {
        var request = _waiting!;
        _waiting = null;
        if (Session is not { GameController.Failure: null, DataManager.CurrentUser: { } user } session)
        {
            request.Fail(ScriptLocalization.NothingToSave);
            return;
        }

        var lastSaveDate = user.lastSaveDate;
        _failedAt = default;
        try
        {
            user.lastSaveDate = DateText.Long(session.DateManager.gameDate);
            var career = SaveManifest.Of(session);
            var files = WorldWriter.Write(session);
            var writing = Task.Run(() => store.Write(career, files));
            _running = new RunningSave(request, writing, session, lastSaveDate);
        }
        catch (Exception error)
        {
            Fail(request, error, session, lastSaveDate);
        }
    }

    private void WaitForRunning()
    {
        if (_running is not { } running)
            return;
        ((IAsyncResult)running.Task).AsyncWaitHandle.WaitOne();
        End(running);
    }

    private void End(RunningSave running)
    {
        if (_running != running)
            return;
        _running = null;
        if (running.Task.Exception is { } error)
        {
            Fail(running.Request, error.GetBaseException(), running.Session, running.LastSaveDate);
            return;
        }

        var slot = running.Task.Result;
        preferences.Set(Stored.LastSave, slot.Number);
        preferences.Set(Stored.SaveVersion[slot.Number], DataManager.SAVE_VERSION);
        preferences.Set(Stored.SavedClub, slot.Manifest!.Club);
        preferences.Set(Stored.SavedDate, slot.GameDate is { } date ? DateText.Short(date) : "");
        CarriedOver.Forget(preferences);
        preferences.Save();
        running.Request.Succeed(slot);
    }

    private void Fail(SaveRequest request, Exception error, GameSession session, string lastSaveDate)
    {
        Log.Error($"Game save failed due to: {error}");
        _failedAt = DateTime.UtcNow;
        session.DataManager.CurrentUser!.lastSaveDate = lastSaveDate;
        request.Fail(DiskErrors.IsFull(error) ? ScriptLocalization.DiskFull : Utils.StringFormat(ScriptLocalization.SaveFailed, error.Message));
        if (Warn is null)
            session.PanelManager.ShowWarning(ScriptLocalization.GameNotSaved, request.Problem!);
        else
            Warn(ScriptLocalization.GameNotSaved, request.Problem!);
    }

    private sealed record RunningSave(SaveRequest Request, Task<SaveSlot> Task, GameSession Session, string LastSaveDate);
}
