namespace Pitchwright.Game.Tests;

public class ControlTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _said = [];

    [Fact]
    public void Fingers_are_told_apart()
    {
        _stage.Input.MoveFinger(7, new(100, 100));
        _stage.Input.MoveFinger(9, new(300, 100));
        _stage.Run();
        _stage.Input.MoveFinger(9, new(310, 100));
        _stage.Input.MoveFinger(9, new(330, 100));
        Assert.Equal([new(7, new(100, 100), Vector2.Zero), new(9, new(330, 100), new(30, 0))], _stage.Input.Fingers);
        _stage.Input.LiftFinger(7);
        _stage.Run();
        Assert.Equal([new(9, new(330, 100), Vector2.Zero)], _stage.Input.Fingers);
    }

    [Fact]
    public void A_click_reaches_what_lies_on_top_and_may_be_clicked()
    {
        var below = Button("below");
        var above = Button("above");
        var group = new Element { Children = [above] };
        Show(new Element { Children = [below, group, new Label { Text = "beside the point" }] });

        _stage.Input.Click(below);
        group.Interactable = false;
        _stage.Input.Click(below);
        group.Active = false;
        _stage.Input.Click(below);
        Assert.Equal(["above", "below"], _said);
    }

    [Fact]
    public void Everything_under_a_point_is_found_topmost_first()
    {
        var row = new Row { Name = "row", Children = [new Element { Name = "left", Grow = 1 }, new Element { Name = "right", Grow = 1 }] };
        Show(new Element { Name = "page", Children = [row, new Element { Name = "cover", Tag = "pitch" }] });
        Assert.Equal(["cover", "right", "row", "page"], _stage.Input.ElementsAt(new(1000, 300)).Select(element => element.Name).Take(4));
    }

    [Fact]
    public void The_pointer_rests_on_what_needs_explaining()
    {
        HintBox.Watch(_stage);
        var cut = new Label { Text = "A name that is too long for its place", Width = 90, Height = 20, Place = Place.BottomRight };
        var sign = new Element { Place = Place.TopLeft, Size = new(50), Hint = "All of it", Children = [new Element { Background = Theme.Card }] };
        Show(new Element { Children = [cut, sign] });

        Assert.Equal([cut.Text, "All of it", null], new Vector2[] { new(1270, 710), new(20, 20), new(600, 300) }.Select(Read));
        _stage.Input.PressPointer(new(600, 300));
        _stage.Run();
        Assert.Null(_stage.Overlay.Find<Label>(evenInactive: false));

        string? Read(Vector2 point)
        {
            _stage.Input.MovePointer(point);
            _stage.Run(20);
            Assert.Null(_stage.Overlay.Find<Label>(evenInactive: false));
            _stage.Run(20);
            var box = _stage.Overlay.Find<HintBox>(evenInactive: false);
            if (box is not null)
                Assert.InRange(box.ToStage(box.Size).X, 0, 1280);
            return box?.Find<Label>()!.Text;
        }
    }

    [Fact]
    public void A_press_that_becomes_a_drag_scrolls_and_clicks_nothing()
    {
        var moves = 0;
        var view = new ScrollView
        {
            Size = new(200, 300),
            Moved = _ => moves++,
            Content = new Column { Children = [.. Enumerable.Range(0, 50).Select(i => Button($"row {i}", 30))] },
        };
        Show(view);
        Assert.Equal(1200, view.Range.Y);

        var middle = view.ToStage(view.Size / 2);
        _stage.Input.PressPointer(middle);
        _stage.Input.MovePointer(middle - new Vector2(0, 50));
        _stage.Input.MovePointer(middle - new Vector2(0, 100));
        _stage.Input.ReleasePointer(middle - new Vector2(0, 100));
        Assert.Equal(100, view.Offset.Y);
        Assert.Equal(100, view.Content!.AnchoredPosition.Y);
        Assert.Empty(_said);

        _stage.Input.TurnWheel(new(0, -1000));
        Assert.Equal(new Vector2(0, 1), view.Position);
        _stage.Input.Click(view);
        Assert.Equal(["row 45"], _said);
        Assert.Equal(3, moves);

        view.Reveal(view.Content.Children[2]);
        Assert.Equal(60, view.Offset.Y);
    }

    [Fact]
    public void Keys_move_the_focus_and_press_buttons()
    {
        Show(new Row { Children = [Button("one", 50), new Element { Interactable = false, Children = [Button("dead")] }, Button("two", 50)] });
        _stage.Input.Tap(Key.Tab);
        _stage.Input.Tap(Key.Tab);
        _stage.Input.Tap(Key.Enter);
        _stage.Input.PressKey(new KeyEvent(Key.Tab, Shift: true));
        _stage.Input.Tap(Key.Space);
        Assert.Equal(["two", "one"], _said);

        Assert.True(_stage.Input.IsReleased(Key.Space));
        _stage.Run();
        Assert.False(_stage.Input.IsReleased(Key.Space));
    }

    [Fact]
    public void A_field_takes_text_selection_and_clipboard()
    {
        var field = new InputField { Width = 200, MaxLength = 8, Accepts = letter => letter != '<', Changed = text => _said.Add(text) };
        Show(field);
        _stage.Input.Click(field);
        _stage.Input.Type("Zo<ë 😀");
        Assert.Equal("Zoë 😀", field.Text);
        _stage.Input.Tap(Key.Backspace);
        _stage.Input.Tap(Key.Home);
        _stage.Input.PressKey(new KeyEvent(Key.Right, Shift: true));
        _stage.Input.PressKey(new KeyEvent(Key.X, Control: true));
        Assert.Equal(("Z", "oë "), (_stage.Device.Clipboard, field.Text));
        _stage.Device.Clipboard = "a long name\nindeed";
        _stage.Input.PressKey(new KeyEvent(Key.V, Control: true));
        Assert.Equal("a lonoë ", field.Text);
        Assert.Equal(["Zoë 😀", "Zoë ", "oë ", "a lonoë "], _said);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        var group = new ToggleGroup();
        var toggles = Enumerable.Range(0, 3).Select(i => new Toggle { Group = group, IsOn = i == 0, Changed = on => _said.Add($"{i} {on}") }).ToArray();
        Show(new Column { Children = toggles });
        _stage.Input.Click(toggles[2]);
        _stage.Input.Click(toggles[2]);
        Assert.Same(toggles[2], group.On);
        Assert.Equal(["0 False", "2 True"], _said);
    }

    [Fact]
    public void A_dropdown_opens_its_list_and_takes_a_choice()
    {
        var dropdown = new Dropdown { Place = Place.BottomLeft, Width = 200, Options = ["4-4-2", "4-3-3", "3-5-2"], Changed = value => _said.Add($"{value}") };
        Show(dropdown);
        _stage.Input.Click(dropdown);
        _stage.Run();
        Assert.True(dropdown.IsOpen);
        _stage.Input.Click(_stage.Overlay.FindAll<Label>().Single(label => label.Text == "3-5-2"));
        Assert.False(dropdown.IsOpen);
        Assert.Equal((2, "2"), (dropdown.Value, Assert.Single(_said)));

        dropdown.Open();
        _stage.Run();
        _stage.Input.Tap(Key.Escape);
        _stage.Run();
        Assert.False(dropdown.IsOpen);
    }

    [Fact]
    public void A_slider_follows_the_pointer_in_whole_steps()
    {
        var slider = new Slider { Width = 218, Max = 10, WholeNumbers = true, Changed = value => _said.Add($"{value}") };
        Show(slider);
        var left = slider.ToStage(new(9, 14));
        _stage.Input.PressPointer(left + new Vector2(43, 0));
        _stage.Input.MovePointer(left + new Vector2(57, 0));
        _stage.Input.MovePointer(left + new Vector2(900, 0));
        _stage.Input.ReleasePointer(left);
        Assert.Equal(["2", "3", "10", "0"], _said);
    }

    [Fact]
    public void A_segmented_bar_keeps_its_colours_when_asked_too_much()
    {
        var bar = new SegmentedBar { Segments = 6 };
        bar.SetProgress(2, 4);
        bar.SetProgress(7, 2);
        Assert.Equal(
            [bar.ActiveColour, bar.ActiveColour, bar.PotentialColour, bar.PotentialColour, bar.InactiveColour, bar.InactiveColour],
            Enumerable.Range(0, 6).Select(bar.ColourOf));
    }

    [Fact]
    public void A_sound_has_an_end_that_can_be_seen()
    {
        var second = new AudioClip(new float[Sound.Rate]);
        var (once, loop, steady) = (new AudioSource { Clip = second }, new AudioSource { Clip = second, Loop = true },
            new AudioSource { Clip = second, Pitch = 0.5f, IgnoresPause = true });
        Show(new Element { Children = [once, loop, steady] });
        once.Play(delay: 0.5f);
        loop.Play();
        steady.Play();
        _stage.Run(84);
        Assert.True(once.IsPlaying);
        _stage.Sound.Paused = true;
        _stage.Run(60);
        Assert.Equal((true, true, false), (once.IsPlaying, loop.IsPlaying, steady.IsPlaying));
        _stage.Sound.Paused = false;
        _stage.Run(8);
        Assert.Equal((false, true), (once.IsPlaying, loop.IsPlaying));
        loop.Active = false;
        Assert.False(loop.IsPlaying);
    }

    private void Show(Element element)
    {
        _stage.Scenes.Open(new Scene { Children = [element] });
        _stage.Run();
    }

    private Button Button(string name, float? height = null) => new() { Name = name, Height = height, Clicked = () => _said.Add(name) };
}
