/*
 * Runs the advance and shows it day by day. Once the panel is in, it starts the controller's
 * advance and the Follow routine, which slides the band until _shown has caught up with Today and
 * the controller has stopped, then dismisses the panel. A click, Space, Enter or the back key asks
 * for a halt.
 */
namespace Pitchwright.Game;

/// <summary>A band of days that glides over the hub. It starts the advance, sets its pace, and goes when no days pass any more.</summary>
public sealed partial class CalendarDisplay : BasePanel
{
    private const float DayLength = 0.25f;
    private const float PauseBeforeClosing = 0.3f;

    private DateTime _shown;

    public override Attention Holds => Attention.Calendar;

    public override SFX EntranceSound => SFX.panelswish;

    private static GameController Controller => GameController.Instance!;

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        // Advance comes first, since Follow closes the panel if it finds nothing advancing and no
        // day left to show.
        Controller.Advance();
        Start(Follow());
    }

    protected override void OnShow()
    {
        StopRoutines();
        _howToStop.Term = ScriptTerms.CalendarHowToStop;
        ShowDay(Today);
    }

    protected override void OnFrame()
    {
        var input = Stage!.Input;
        if (input.PointerPressed || input.IsPressed(Key.Space) || input.IsPressed(Key.Enter))
            Halt();
    }

    protected internal override bool OnBackKey()
    {
        Halt();
        return true;
    }

    private void Halt()
    {
        Controller.HaltAdvance();
        // The text changes only if the controller has taken up the request.
        if (Controller._haltAdvancement)
            _howToStop.Term = ScriptTerms.CalendarStopping;
    }

    private IEnumerator Follow()
    {
        while (Controller._advancing || _shown < Today)
            yield return _shown < Today ? Slide() : null;
        yield return Wait.RealSeconds(PauseBeforeClosing);
        Dismiss();
    }

    private IEnumerator Slide()
    {
        for (var time = Stage!.Clock.RealDelta; time <= DayLength; time += Stage.Clock.RealDelta)
        {
            var share = time / DayLength;
            // Eases in and out: a quarter of the time gives a share of about 0.16, half gives 0.5.
            PlaceEntries(share * share * (3 - 2 * share));
            yield return null;
        }
        // The new day is in place before the controller may go on, so each slide sets the pace.
        ShowDay(_shown.AddDays(1));
        Controller.ResumeAdvance();
    }

    private void ShowDay(DateTime date)
    {
        _shown = date;
        _monthText.Text = DateText.Month(date);
        for (var i = 0; i < _entries.Count; i++)
            _entries[i].SetDate(date.AddDays(i - 1));
        PlaceEntries(0);
    }
}
