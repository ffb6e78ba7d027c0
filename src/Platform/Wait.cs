namespace Pitchwright.Platform;

/// <summary>What a routine yields to be resumed later. <c>yield return null</c> waits for the next frame.</summary>
public abstract class Wait
{
    /// <summary>Until everything of this frame is done and drawn.</summary>
    public static Wait EndOfFrame { get; } = new FrameEnd();

    /// <summary>Some seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new Span(seconds, clock => clock.Time);

    /// <summary>Some seconds of real time, also while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => new Span(seconds, clock => clock.RealTime);

    /// <summary>Until the condition holds, asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new Condition(condition);

    /// <summary>Until work on another thread is done; its error ends the routine.</summary>
    public static Wait For(Task task) => new Work(task);

    internal virtual void Begin(Scheduler scheduler)
    {
    }

    internal abstract bool IsOver(Scheduler scheduler);

    /// <summary>Right before the routine goes on; an error thrown here is the routine's.</summary>
    internal virtual void End()
    {
    }

    internal sealed class FrameEnd : Wait
    {
        internal override bool IsOver(Scheduler scheduler) => false;
    }

    private sealed class Span(float seconds, Func<FrameClock, double> time) : Wait
    {
        private double _end;

        internal override void Begin(Scheduler scheduler) => _end = time(scheduler.Clock) + seconds;

        internal override bool IsOver(Scheduler scheduler) => !scheduler.Waits || time(scheduler.Clock) >= _end;
    }

    private sealed class Condition(Func<bool> condition) : Wait
    {
        internal override bool IsOver(Scheduler scheduler) => condition();
    }

    private sealed class Work(Task task) : Wait
    {
        internal override bool IsOver(Scheduler scheduler) => scheduler.HasEnded(task);

        internal override void End() => task.GetAwaiter().GetResult();
    }
}
