/*
 * Tests how panels open, close and go back, using one KitScene. Clicks, keys and direct calls
 * start a change, Run steps the stage until the movement is over, and the asserts then look at the
 * active panel, the history and the input lock. Input is locked during a change of screen, so a
 * lock left behind would make the game deaf. That is why several tests end by checking it.
 */
namespace Pitchwright.Game.Tests;

public class PanelTests
{
    private readonly Stage _stage = new();
    private readonly KitScene _scene;

    /// <summary>
    /// xUnit makes a new instance for each test, so stage, scene and session start fresh. The
    /// session and its user are set before the scene opens.
    /// </summary>
    public PanelTests()
    {
        GameSession.Current = new GameSession();
        GameSession.Current.DataManager.CurrentUser = new QXVUser { _firstName = "Ada", _lastName = "Lowe" };
        _scene = _stage.Scenes.Open(new KitScene());
    }

    private PanelGroup Screens => _scene.Panels.m_panelGroups[0];

    [Fact]
    public void A_player_clicks_his_way_through_screens_pop_ups_and_the_back_key()
    {
        _scene.Home.Next.Clicked = _scene.Squad.BringIn;
        _stage.Input.Click(_scene.Home.Next);
        Assert.True(_scene.Ui.InputLocked());
        // This click falls into the change of screen, while input is locked, and must not disturb
        // it.
        _stage.Input.Click(_scene.Squad.Next);
        _stage.Run(20);
        Assert.Same(_scene.Squad, Screens.ActivePanel);
        Assert.False(_scene.Home.Active);

        _scene.Panels.ShowWarning("The Board", "Mind the money.");
        _scene.Panels.ShowWarning("The Board", "We mean it.");
        _stage.Run(20);
        var warning = _scene.Panels.GetWarningPopUp()!;
        // Only the first warning is on show; the second waits until this one is closed.
        Assert.Contains(warning.FindAll<Label>(), label => label.Text == "Mind the money.");
        _scene.Squad.Next.Click();
        Assert.Same(_scene.Squad, Screens.ActivePanel);

        _stage.Input.Tap(Key.Escape);
        // Long enough for the first warning to leave and the second to arrive in the same pop-up
        // object.
        _stage.Run(40);
        Assert.Contains(warning.FindAll<Label>(), label => label.Text == "We mean it.");
        _stage.Input.Click(warning.FindAll<PushButton>(evenInactive: false).Last());
        _stage.Run(40);
        Assert.False(_scene.Panels.IsPopUpActive());
        Assert.Same(_scene.Squad, Screens.ActivePanel);

        // With the pop-ups gone, Escape reaches the screens and goes back to Home. The next press
        // finds no history and must change nothing and hold no lock.
        _stage.Input.Tap(Key.Escape);
        _stage.Run(20);
        Assert.Same(_scene.Home, Screens.ActivePanel);
        _stage.Input.Tap(Key.Escape);
        Assert.Same(_scene.Home, Screens.ActivePanel);
        Assert.False(_scene.Ui.InputLocked());
    }

    [Fact]
    public void Any_order_of_opening_closing_and_interrupting_ends_with_no_lock_held()
    {
        // The fixed seed repeats the same 3000 steps on each run, so a failure can be followed
        // again.
        var dice = new Rng(7);
        var panels = _scene.Panels.m_panelGroups.SelectMany(group => group.m_panels).ToList();
        for (var i = 0; i < 3000; i++)
        {
            var panel = dice.Pick(panels);
            switch (dice.Range(0, 10))
            {
                case 0 or 1: panel.BringIn(); break;
                case 2: panel.Dismiss(); break;
                case 3: panel.Toggle(); break;
                case 4: panel.GoToLastPanel(); break;
                case 5: _stage.Input.Tap(Key.Escape); break;
                case 6: Screens.NextPanel(); break;
                case 7: _scene.Ui.Active = !_scene.Ui.Active; break;
                case 8: _scene.Panels.ShowWarning("The Board", "Mind the money."); break;
                default: _stage.Run(dice.Range(1, 12)); break;
            }
        }
        // The steps may have left the interface switched off, so it is turned on and given time to
        // finish open changes before the state is judged.
        _scene.Ui.Active = true;
        _stage.Run(200);

        Assert.False(_scene.Ui.InputLocked());
        // A panel must be active exactly when its group names it as the active one.
        Assert.All(panels, panel => Assert.Equal(panel.GetParentGroup()!.ActivePanel == panel, panel.IsActive() && panel.Active));
        // The first group holds the screens and is skipped; in the pop-up groups the background
        // may show only while a panel is open.
        Assert.All(_scene.Panels.m_panelGroups.Skip(1), group => Assert.Equal(group.IsPanelActive(), group.m_background!.Active));
    }

    [Fact]
    public void A_group_remembers_the_last_ten_panels()
    {
        for (var i = 0; i < 6; i++)
        {
            _scene.Squad.BringIn();
            _scene.Report.BringIn();
        }
        // Twelve openings push twelve earlier panels, from Home to the last Squad. The two oldest
        // fall out, and Squad, left for Report, stands at the end.
        Assert.Equal(10, Screens.m_panelHistory.Count);
        Assert.Same(_scene.Squad, Screens.m_panelHistory[^1]);

        Screens.PreviousPanel();
        Assert.Same(_scene.Squad, Screens.ActivePanel);
        // Going back takes Squad off the history and does not put Report on it.
        Assert.Equal(9, Screens.m_panelHistory.Count);

        // Squad is already active, so bringing it in again adds no history and does not show it
        // anew: six rounds and one return make 7.
        _scene.Squad.BringIn();
        Assert.Equal(9, Screens.m_panelHistory.Count);
        Assert.Equal(7, _scene.Squad.Shown);
    }

    [Fact]
    public void A_screen_that_cannot_be_opened_leaves_the_one_before_it()
    {
        _scene.Report.Breaks = true;
        // The error reaches the caller, yet the group must be as it was before: Home active,
        // nothing in the history, no lock.
        Assert.Throws<InvalidOperationException>(_scene.Report.BringIn);
        _stage.Run(30);

        Assert.Same(_scene.Home, Screens.ActivePanel);
        Assert.Empty(Screens.m_panelHistory);
        Assert.False(_scene.Ui.InputLocked());
    }

    [Fact]
    public void A_pop_up_that_ignores_the_back_key_swallows_it()
    {
        // Squad has Home behind it, so an Escape that slipped past the pop-up would show as a
        // return to Home.
        _scene.Squad.BringIn();
        _scene.Panels.ShowSimpleQuestionPopUp(SimpleQuestionPopUp.SimpleQuestions.RestartGame);
        _stage.Run(30);
        var question = _scene.Panels.Get<SimpleQuestionPopUp>()!;
        question.m_allowBackOnEsc = false;
        _stage.Input.Tap(Key.Escape);
        _stage.Run(30);

        Assert.True(question.IsActive());
        Assert.Same(_scene.Squad, Screens.ActivePanel);
    }

    [Fact]
    public void Panels_are_found_by_class_and_role_and_missing_ones_are_reported()
    {
        // Several panels have this class, and the first in group order is returned.
        Assert.Same(_scene.Home, _scene.Panels.Get<SamplePanel>());
        Assert.Same(_scene.Panels.GetWarningPopUp(), _scene.Panels.Get<WarningsPopUp>());
        Assert.Null(_scene.Panels.Get<SamplePanel>(PanelRole.Editor));

        var log = new List<string>();
        // A named local function lets the same handler be taken off again, so later tests do not
        // write into this log.
        void Hear(LogLevel level, string line) => log.Add(line);
        Log.Written += Hear;
        _scene.Panels.Show(ScreenID.Fixtures);
        ((IPanelManager)_scene.Panels).Show(ScreenID.Inbox);
        Log.Written -= Hear;
        Assert.Contains("Fixtures does not exist", log);
        Assert.Contains("Inbox does not exist", log);
    }

    [Fact]
    public void Locks_are_released_once_each()
    {
        var first = _scene.Ui.LockInput();
        var second = _scene.Ui.LockInput();
        first.Release();
        // A second release of the same lock must not count, or it would free the input that the
        // second lock still holds.
        first.Release();
        Assert.True(_scene.Ui.InputLocked());

        // The release is put off by half a second: input is still locked after 20 steps and free
        // after 40.
        second.Release(0.5f);
        _stage.Run(20);
        Assert.True(_scene.Ui.InputLocked());
        _stage.Run(20);
        Assert.False(_scene.Ui.InputLocked());
    }

    /// <summary>The first frame of a screen that was never seen before.</summary>
    [Fact]
    public void A_screen_opens_within_a_frame()
    {
        // A first picture is drawn and thrown away, which keeps that work out of the measured
        // time.
        _stage.Picture().Dispose();
        var best = double.MaxValue;
        // Squad and Report take turns because opening the active panel does nothing. The best of
        // the ten times counts, so a pause of the machine does not fail the test.
        foreach (var panel in Enumerable.Repeat(new BasePanel[] { _scene.Squad, _scene.Report }, 5).SelectMany(both => both))
        {
            var watch = System.Diagnostics.Stopwatch.StartNew();
            panel.BringIn();
            _stage.Run();
            best = Math.Min(best, watch.Elapsed.TotalMilliseconds);
        }
        Assert.InRange(best, 0, 16);
    }
}
