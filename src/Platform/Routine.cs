using System.Collections;

namespace Pitchwright.Platform;

/// <summary>Work that goes on over several frames. Another routine can yield it to wait for its end.</summary>
public sealed class Routine
{
    private readonly Scheduler _scheduler;
    private readonly Stack<IEnumerator> _steps = new();
    private Wait? _wait;
    private long _frame;

    internal Routine(Scheduler scheduler, IEnumerator steps, object? owner)
    {
        _scheduler = scheduler;
        Owner = owner;
        _steps.Push(steps);
    }

    public object? Owner { get; }

    public bool IsDone { get; private set; }

    /// <summary>What ended the routine early, if anything did.</summary>
    public Exception? Error { get; private set; }

    /// <summary>Waits for the end as well, but an error stays with this routine: look at <see cref="Error"/>.</summary>
    public Wait Settled
    {
        get
        {
            IsHeard = true;
            return Wait.Until(() => IsDone);
        }
    }

    internal bool IsHeard { get; private set; }

    internal Routine? WaitsFor { get; private set; }

    internal bool WaitsForFrameEnd => _wait is Wait.FrameEnd;

    internal bool IsReady => !IsDone && WaitsFor is null && _frame < _scheduler.Clock.Frame && (_wait is null || _wait.IsOver(_scheduler));

    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = true;
        DisposeSteps();
        _scheduler.Ended(this);
    }

    internal void Fail(Exception error)
    {
        if (IsDone)
            return;
        Error = error;
        Stop();
    }

    internal void Resume()
    {
        var wait = _wait;
        WaitsFor = null;
        _wait = null;
        try
        {
            wait?.End();
            while (!IsDone && !Advance())
            {
            }
        }
        catch (Exception error)
        {
            Fail(error);
        }
    }

    /// <summary>One step; true when the routine has to wait, or has ended.</summary>
    private bool Advance()
    {
        var steps = _steps.Peek();
        if (!steps.MoveNext())
        {
            if (IsDone)
                return true;
            (_steps.Pop() as IDisposable)?.Dispose();
            if (_steps.Count > 0)
                return false;
            Stop();
            return true;
        }

        _frame = _scheduler.Clock.Frame;
        switch (steps.Current)
        {
            case null:
                return true;
            case Wait wait:
                _wait = wait;
                wait.Begin(_scheduler);
                return true;
            case Routine { IsDone: true, Error: { } error }:
                throw error;
            case Routine { IsDone: true }:
                return false;
            case Routine other:
                WaitsFor = other;
                return true;
            case IEnumerator inner:
                _steps.Push(inner);
                return false;
            default:
                throw new InvalidOperationException($"A routine cannot wait for a {steps.Current.GetType().Name}.");
        }
    }

    private void DisposeSteps()
    {
        while (_steps.TryPop(out var steps))
        {
            try
            {
                (steps as IDisposable)?.Dispose();
            }
            catch (NotSupportedException)
            {
                // A routine that stops itself from within is still running: it ends at its next yield.
            }
        }
    }
}
