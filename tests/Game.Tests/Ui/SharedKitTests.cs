namespace Pitchwright.Game.Tests;

public class SharedKitTests
{
    private readonly Stage _stage = new();

    [Fact]
    public void A_held_stepper_repeats_until_it_is_let_go_or_reaches_its_end()
    {
        var value = 0;
        var stepper = new Stepper { Place = Place.Centre, Width = 300 };
        stepper.Stepped = step => stepper.Show($"{value += step}", canRaise: value < 30);
        Show(stepper);

        _stage.Input.Click(stepper.More);
        _stage.Run(60);
        Assert.Equal(1, value);

        _stage.Input.PressPointer(stepper.More.ToStage(new(10)));
        _stage.Run(600);
        Assert.Equal(30, value);
    }

    [Theory]
    [InlineData(false, true, 1)]
    [InlineData(true, true, 0)]
    [InlineData(true, false, 0)]
    [InlineData(false, false, 1)]
    public void Enter_presses_the_filled_button_unless_it_must_be_meant(bool deliberate, bool clickedBefore, int presses)
    {
        var (pressed, other) = (0, 0);
        var plain = new PushButton { Clicked = () => other++ };
        Show(new Column { Children = [plain, new PushButton { Kind = ButtonKind.Filled, Deliberate = deliberate, Clicked = () => pressed++ }] });
        if (clickedBefore)
            _stage.Input.Click(plain);
        _stage.Input.Tap(Key.Enter);
        Assert.Equal((presses, clickedBefore ? 1 : 0), (pressed, other));
    }

    [Theory]
    [InlineData(Key.Enter, "")]
    [InlineData(Key.Escape, "no")]
    public void A_question_is_not_answered_with_yes_by_a_key(Key key, string expected)
    {
        var answer = "";
        Show(new Element());
        PanelManager.Instance.Ask(new("Sell him?", "", () => answer += "yes") { No = () => answer += "no" });
        _stage.Run(30);
        _stage.Input.Tap(key);
        Assert.Equal(expected, answer);
    }

    [Fact]
    public void People_change_places_on_a_pitch_by_mouse_and_by_keys()
    {
        SampleWorld.Open();
        var pitch = new Pitch { Place = Place.Right, Width = 800 };
        var markers = Enumerable.Range(0, 11).Select(Marker).ToList();
        for (var place = 0; place < 11; place++)
            pitch.Put(markers[place], Pitch.SpotOf(FormationManager.GetPositionOrigin(FormationID._442, place)));
        var drops = new List<(int, int)>();
        var board = new DragBoard { Children = [new Floodlights { Place = Place.Left, Width = 470, View = Floodlights.Mast }, pitch] };
        (board.Accepts, board.Dropped) = ((_, target) => target != markers[9], (from, to) => drops.Add((markers.IndexOf(from), markers.IndexOf(to))));
        Show(board);

        Drag(markers[1], markers[9]);
        Drag(markers[1], markers[5]);
        _stage.Input.FocusByKey(markers[0]);
        foreach (var key in new[] { Key.Enter, Key.Up, Key.Escape, Key.Down, Key.Enter, Key.Up })
            _stage.Input.Tap(key);
        var aimedAt = markers.FindIndex(marker => marker.IsAimedAt);
        if (Environment.GetEnvironmentVariable("PICTURES") is { Length: > 0 } folder)
            _stage.SavePicture(Path.Combine(folder, "pitch.png"));
        _stage.Input.Tap(Key.Enter);
        Assert.Equal([(1, 5), (0, aimedAt)], drops);
        Assert.Empty(_stage.Overlay.Children);

        static DragItem Marker(int number)
        {
            var face = new Avatar { Shoulders = true, Size = new(80, 85) };
            face.SetPlayer(DataManager.Instance.Players[number]);
            return new DragItem { Children = [face] };
        }
    }

    [Fact]
    public void A_screen_stops_listening_when_it_is_switched_off()
    {
        SampleWorld.Open();
        var date = new GameDate_Display();
        Show(date);
        DateManager.Instance.SetDate(new DateTime(2020, 3, 2));
        date.Active = false;
        DateManager.Instance.SetDate(new DateTime(2020, 3, 3));
        Assert.Equal("Mon 2 Mar 2020", date.Text);
    }

    private void Drag(Element from, Element to)
    {
        _stage.Input.PressPointer(from.ToStage(from.Size / 2));
        _stage.Input.MovePointer(to.ToStage(to.Size / 2));
        _stage.Input.ReleasePointer(to.ToStage(to.Size / 2));
    }

    private void Show(Element content)
    {
        _stage.Scenes.Open(new OneScreen(new Holder(content) { m_startActive = true }));
        _stage.Run(2);
    }

    private sealed class Holder(Element content) : BasePanel
    {
        protected override Element Build() => content;
    }

    private sealed class OneScreen(BasePanel screen) : PanelScene
    {
        protected override IEnumerable<PanelGroup> MakeGroups() => [new("Main") { m_panels = [screen] }, .. SharedPopUps.Groups()];
    }
}
