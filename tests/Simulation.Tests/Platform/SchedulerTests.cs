/*
 * Checks the scheduler that runs routines written as enumerators, which yield what they wait for:
 * a frame, a time, another routine or a task. Most tests start routines on the shared _scheduler,
 * move it on by hand with Step, and compare the words collected in _said, whose order shows what
 * ran when. Start runs a routine at once up to its first yield. A scheduler with Waits set to
 * false is driven by Run instead, which returns when the routine is over.
 */
using System.Collections;

namespace Pitchwright.Simulation.Tests;

public class SchedulerTests
{
    private readonly Scheduler _scheduler = new();
    private readonly List<string> _said = [];

    [Fact]
    public void A_routine_waits_for_frames_seconds_and_others()
    {
        _scheduler.Start(Outer());
        Assert.Equal(["outer begins", "inner begins"], _said);

        // The first step only ends the wait for a frame, so the second begins at 0.25 and is due
        // at 1.25. Four steps reach 1.0, and the fifth ends Inner and, in the same step, the Outer
        // that waits for it.
        for (var i = 0; i < 4; i++)
            _scheduler.Step(0.25f);
        Assert.Equal(2, _said.Count);

        _scheduler.Step(0.25f);
        Assert.Equal(["outer begins", "inner begins", "inner ends", "outer ends"], _said);

        IEnumerator Outer()
        {
            _said.Add("outer begins");
            yield return _scheduler.Start(Inner());
            _said.Add("outer ends");
        }

        IEnumerator Inner()
        {
            _said.Add("inner begins");
            yield return null;
            yield return Wait.Seconds(1);
            _said.Add("inner ends");
        }
    }

    [Fact]
    public void Game_time_stands_still_while_real_time_goes_on()
    {
        // With a scale of 0 the game's clock gains nothing from ten steps, while the real one
        // gains a full second.
        _scheduler.Clock.Scale = 0;
        _scheduler.Start(Say(Wait.Seconds(0.1f), "game"));
        _scheduler.Start(Say(Wait.RealSeconds(0.1f), "real"));
        for (var i = 0; i < 10; i++)
            _scheduler.Step(0.1f);
        Assert.Equal(["real"], _said);
    }

    [Fact]
    public void The_end_of_a_frame_comes_after_its_routines()
    {
        _scheduler.Start(Say(Wait.EndOfFrame, "end"));
        // The frame is taken apart here, so that the test can look between its stages. The second
        // routine starts after the clock has advanced, so its one-frame wait must outlast this
        // frame's Resume.
        _scheduler.Clock.Advance(0.1f);
        _scheduler.Start(Say(null, "next frame"));
        _scheduler.Resume();
        Assert.Empty(_said);
        _scheduler.EndFrame();
        Assert.Equal(["end"], _said);
        _scheduler.Step(0.1f);
        Assert.Equal(["end", "next frame"], _said);
    }

    [Fact]
    public void Without_a_window_nothing_waits()
    {
        var world = new Scheduler { Waits = false };
        world.Run(Year());
        Assert.Equal(365, _said.Count);
        // The waits add up to 1,825 seconds, yet the clock must show less than a minute.
        Assert.True(world.Clock.Time < 60);

        IEnumerator Year()
        {
            for (var day = 0; day < 365; day++)
            {
                yield return Wait.Seconds(5);
                _said.Add("day");
            }
        }
    }

    [Fact]
    public void An_error_reaches_the_routine_that_waits_and_no_one_else()
    {
        var unheard = new List<Exception>();
        _scheduler.Failed += unheard.Add;
        var broken = _scheduler.Start(Break());
        // Waiting for the routine itself takes over its error, so the word is never said. Waiting
        // for Settled only asks that it be over, however it ended.
        var waiting = _scheduler.Start(Say(broken, "never"));
        var careful = _scheduler.Start(Say(broken.Settled, "settled"));
        _scheduler.Step(0.1f);
        _scheduler.Step(0.1f);

        Assert.IsType<InvalidDataException>(broken.Error);
        Assert.Same(broken.Error, waiting.Error);
        Assert.Null(careful.Error);
        Assert.Equal(["settled"], _said);
        // Two routines end with the same error, but Failed reports it once.
        Assert.Single(unheard);

        IEnumerator Break()
        {
            yield return null;
            throw new InvalidDataException("torn");
        }
    }

    [Fact]
    public void Stopping_an_owner_ends_his_routines_and_runs_their_last_words()
    {
        _scheduler.Start(LastWords(), "mine");
        _scheduler.Start(Say(null, "other"), "other's");
        // Stopping runs the finally block at once, before the next step, which is why "finally"
        // comes ahead of "other".
        _scheduler.StopAll("mine");
        _scheduler.Step(0.1f);
        Assert.Equal(["finally", "other"], _said);
        Assert.True(_scheduler.IsIdle);

        IEnumerator LastWords()
        {
            try
            {
                yield return null;
                _said.Add("never");
            }
            finally
            {
                _said.Add("finally");
            }
        }
    }

    [Fact]
    public void Work_on_another_thread_is_waited_for_and_its_error_passed_on()
    {
        var world = new Scheduler { Waits = false };
        world.Run(Say(Wait.For(Task.Delay(20)), "done"));
        Assert.Equal(["done"], _said);
        // An error thrown on the other thread passes through the waiting routine and comes out of
        // Run with its own type.
        Assert.Throws<InvalidDataException>(() => world.Run(Say(Wait.For(Task.Run(() => throw new InvalidDataException())), "never")));
    }

    /// <summary>
    /// Waits for whatever is given, then records the word; null means one frame.
    /// </summary>
    private IEnumerator Say(object? after, string word)
    {
        yield return after;
        _said.Add(word);
    }
}
