using System.Collections;

namespace Pitchwright.Platform;

/// <summary>Runs routines frame by frame: with a window in its rhythm, without one as fast as they go.</summary>
public sealed class Scheduler
{
    private readonly List<Routine> _routines = [];

    /// <summary>An error that no waiting routine took over.</summary>
    public event Action<Exception>? Failed;

    public FrameClock Clock { get; } = new();

    /// <summary>Whether seconds are really waited for; a world without a window skips them.</summary>
    public bool Waits { get; init; } = true;

    /// <summary>Whether the same input gives the same frames however busy the machine is: none passes while another thread is waited for.</summary>
    public bool IsRepeatable { get; set; }

    public bool IsIdle => _routines.Count == 0;

    /// <summary>Starts a routine at once; it runs up to its first wait within this call.</summary>
    public Routine Start(IEnumerator steps, object? owner = null)
    {
        var routine = new Routine(this, steps, owner);
        _routines.Add(routine);
        routine.Resume();
        return routine;
    }

    /// <summary>Whether work on another thread is over, well or badly. Where frames must not depend on it, this waits until it is.</summary>
    public bool HasEnded(Task task)
    {
        if ((IsRepeatable || !Waits) && !task.IsCompleted)
            ((IAsyncResult)task).AsyncWaitHandle.WaitOne();
        return task.IsCompleted;
    }

    public void StopAll(object owner)
    {
        if (_routines.Count == 0)
            return;
        foreach (var routine in _routines.Where(routine => ReferenceEquals(routine.Owner, owner)).ToArray())
            routine.Stop();
    }

    /// <summary>Runs a routine, and whatever it starts and waits for, to its end within this call.</summary>
    public void Run(IEnumerator steps)
    {
        var routine = Start(steps);
        while (!routine.IsDone)
            Step(1 / 60f);
        if (routine.Error is { } error)
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(error);
    }

    /// <summary>A whole frame of a world without a window.</summary>
    public void Step(float seconds)
    {
        Clock.Advance(seconds);
        Resume();
        EndFrame();
    }

    /// <summary>Resumes all routines whose wait is over.</summary>
    public void Resume() => ResumeWhere(routine => routine.IsReady);

    /// <summary>Resumes the routines that wait for the end of the frame.</summary>
    public void EndFrame() => ResumeWhere(routine => routine is { IsDone: false, WaitsForFrameEnd: true });

    internal void Ended(Routine routine)
    {
        _routines.Remove(routine);
        var waiting = _routines.Where(other => other.WaitsFor == routine).ToArray();
        foreach (var other in waiting)
        {
            if (routine.Error is { } error)
                other.Fail(error);
            else
                other.Resume();
        }
        if (routine.Error is { } unheard && waiting.Length == 0 && !routine.IsHeard)
        {
            Log.Error(unheard);
            Failed?.Invoke(unheard);
        }
    }

    private void ResumeWhere(Func<Routine, bool> due)
    {
        if (_routines.Count == 0)
            return;
        foreach (var routine in _routines.ToArray())
        {
            if (due(routine))
                routine.Resume();
        }
    }
}
