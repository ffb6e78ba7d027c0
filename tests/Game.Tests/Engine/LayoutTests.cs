namespace Pitchwright.Game.Tests;

public class LayoutTests
{
    private readonly Stage _stage = new();

    [Fact]
    public void What_grows_shares_the_room_that_the_others_leave()
    {
        var row = Show(new Row
        {
            Size = new(400, 50),
            Gap = 10,
            Padding = (20, 5),
            Children =
            [
                Box(60),
                new Element { Grow = 1 },
                new Element { Grow = 3 },
                Box(60),
                new Element { Free = true, Place = Place.TopRight, Size = new(8, 8) },
            ],
        });
        Assert.Equal(["20,5 60x40", "90,5 52.5x40", "152.5,5 157.5x40", "320,5 60x40", "372,5 8x8"], row.Children.Select(Area));
    }

    [Theory]
    [InlineData(Align.Start, "0,0", "0,20")]
    [InlineData(Align.Centre, "0,30", "0,50")]
    [InlineData(Align.End, "0,60", "0,80")]
    [InlineData(Align.Fill, "0,0", "0,80")]
    public void Justify_places_the_children_along_the_line(Align justify, string first, string second)
    {
        var column = Show(new Column { Size = new(100, 100), Justify = justify, Children = [new Element { Height = 20 }, new Element { Height = 20 }] });
        Assert.Equal([first, second], column.Children.Select(child => Area(child).Split(' ')[0]));
    }

    [Fact]
    public void A_text_that_is_too_long_gives_way_in_a_row()
    {
        var row = Show(new Row { Size = new(200, 20), Children = [new Label { Text = new string('m', 60) }, Box(50)] });
        Assert.Equal(["0,0 150x20", "150,0 50x20"], row.Children.Select(Area));
    }

    [Fact]
    public void A_column_is_as_high_as_its_wrapped_text()
    {
        var text = new Label { Text = "one two three four five six seven eight nine ten", Wrap = true };
        var column = Show(new Column { Place = Place.TopLeft, Width = 100, Children = [text] });
        Assert.Equal(100, column.Size.X);
        Assert.Equal(text.Size.Y, column.Size.Y);
        Assert.True(column.Size.Y > 3 * 18);
    }

    [Fact]
    public void Anchors_offsets_and_pivots_mean_what_they_say()
    {
        var child = new Element
        {
            AnchorMin = new(0, 1),
            AnchorMax = new(1, 1),
            Pivot = new(0.5f, 1),
            SizeDelta = new(-20, 30),
            AnchoredPosition = new(0, -40),
        };
        Show(new Element { Size = new(200, 100), Children = [child] });

        Assert.Equal("10,40 180x30", Area(child));
        Assert.Equal((new(10, -70), new Vector2(-10, -40)), (child.OffsetMin, child.OffsetMax));
        Assert.Equal(new Vector2(0, 10), child.LocalPosition);

        child.LocalPosition = new(5, 0);
        Assert.Equal(new Vector2(5, -50), child.AnchoredPosition);
        child.OffsetMin = new(0, -100);
        Assert.Equal("0,50 195x50", Area(child));
    }

    [Fact]
    public void Moving_a_child_of_a_row_leaves_its_neighbours_alone()
    {
        var row = Show(new Row { Size = new(100, 10), Children = [Box(10), Box(10)] });
        row.Children[0].AnchoredPosition = new(500, 3);
        Assert.Equal(["500,-3 10x10", "10,0 10x10"], row.Children.Select(Area));
    }

    [Fact]
    public void A_grid_takes_as_many_columns_as_fit()
    {
        var grid = Show(new Grid
        {
            Size = new(100, 100),
            CellWidth = 30,
            CellHeight = 20,
            Gap = 5,
            Children = [.. Enumerable.Range(0, 4).Select(_ => new Element())],
        });
        Assert.Equal("0,25 30x20", Area(grid.Children[3]));
    }

    [Theory]
    [InlineData(1280, 720, false, 1280, 720)]
    [InlineData(1920, 1080, false, 1280, 720)]
    [InlineData(1600, 600, false, 1920, 720)]
    [InlineData(1024, 768, false, 1280, 960)]
    [InlineData(400, 900, false, 1280, 960)]
    [InlineData(720, 1280, true, 720, 1280)]
    [InlineData(1920, 1080, true, 960, 1280)]
    public void The_stage_keeps_its_measures_in_every_window(int width, int height, bool portrait, float across, float down)
    {
        _stage.Turn(portrait);
        _stage.Resize(width, height);
        Assert.Equal(across, _stage.Size.X, 0.01f);
        Assert.Equal(down, _stage.Size.Y, 0.01f);
        Assert.Equal(0, Vector2.Distance(new Vector2(width, height) / 2, _stage.ToPixel(_stage.Size / 2)), 0.01f);
    }

    private static Element Box(float width) => new() { Width = width };

    private static string Area(Element element)
    {
        var size = element.Size;
        var corner = element.ToStage(Vector2.Zero) - element.Parent!.ToStage(Vector2.Zero);
        return FormattableString.Invariant($"{corner.X:0.#},{corner.Y:0.#} {size.X:0.#}x{size.Y:0.#}");
    }

    private T Show<T>(T element) where T : Element
    {
        _stage.Scenes.Open(new Scene { Children = [element] });
        return element;
    }
}
