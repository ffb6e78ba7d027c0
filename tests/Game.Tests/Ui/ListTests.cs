/*
 * Tests the scrolling lists, the picker, the carousel and the typed view of a list. Most scrolling
 * tests go through Open, which puts a list with a viewport 500 long and rows of 60 on the shared
 * stage, and then compare row numbers with offsets. Line copies the number of the Item it is
 * given, which shows whether a reused row holds the right data. The other tests build their own
 * element and drive it by calls or pointer input.
 */
namespace Pitchwright.Game.Tests;

public class ListTests
{
    private readonly Stage _stage = new();

    [Theory]
    [InlineData(3, 3)]
    [InlineData(12, 12)]
    [InlineData(100, 12)]
    public void A_long_list_makes_only_the_rows_it_needs(int items, int rows)
    {
        var list = Open(ScrollDirection.Vertical, items);
        // At most 10 rows of 60 can touch a viewport of 500, as at offset 59, where rows 0 to 9
        // do. The list stops at 12, however many items it has.
        Assert.Equal(rows, list.Count());
        // The range is the length that does not fit: 100 items give 6000 - 500 = 5500, while 3
        // items fill only 180 and leave 0.
        Assert.Equal(Math.Max(0, items * 60 - 500), list.Range.Y);
    }

    [Theory]
    [InlineData(ScrollDirection.Vertical)]
    [InlineData(ScrollDirection.Horizontal)]
    public void Wherever_a_long_list_is_moved_every_place_shows_its_own_item(ScrollDirection direction)
    {
        var list = Open(direction, 1000);
        // The offsets step across the first row's edge (59, 61), jump far, go back a little
        // (47,000 to 46,970) and touch the very end, 1000 * 60 - 500 = 59,500.
        foreach (var offset in new[] { 0f, 59, 61, 300, 47_000, 46_970, 59_500, 12, 30_001, 0 })
        {
            // One value fills both axes, so the same line moves a vertical and a horizontal list.
            list.Offset = new(offset);
            for (var at = 5f; at < 500; at += 30)
            {
                var point = list.ToStage(direction == ScrollDirection.Vertical ? new(10, at) : new(at, 10));
                // Single also fails when two rows lie over each other or a gap is left at this
                // point.
                var row = _stage.Input.ElementsAt(point).OfType<Line>().Single();
                // At offset 59 and place 5 the sum is 64, so row 1 must be there.
                Assert.Equal((int)((offset + at) / 60), row.Number);
            }
        }
        Assert.Equal(12, list.Count());
    }

    [Fact]
    public void Empty_items_are_left_out_and_new_items_begin_at_the_top()
    {
        var list = Open(ScrollDirection.Vertical, 100);
        list.Offset = new(0, 3000);
        // The two nulls are dropped before rows are made, leaving 2 items, and the old offset of
        // 3000 must go, since two rows cannot be scrolled that far.
        list.SetListData<Item>([new(5), null, new(7), null]);
        Assert.Equal((2, 2, 0), (list.ListData.Count, list.Count(), list.StartIndex));
        Assert.Equal(Vector2.Zero, list.Offset);
        Assert.Equal([5, 7], list.FindAll<Line>(evenInactive: false).Select(row => row.Number));
        list.SetListData<Item>([]);
        Assert.Equal(0, list.Count());
    }

    [Fact]
    public void A_short_list_keeps_its_rows_in_line()
    {
        var list = new ScrollList
        {
            Width = 200,
            Height = 100,
            Place = Place.TopLeft,
            ListPadding = 10,
            AdditionalItemSpacing = 5,
            Items = [Box(), Box(), Box()],
        };
        _stage.Scenes.Open(new Scene { Children = [list] });
        // Padding 10 comes first, then each box adds its 50 and the spacing of 5: 10, 65, 120. The
        // content ends at 120 + 50 + 10 = 180.
        Assert.Equal([10, 65, 120], Places());
        Assert.Equal(180, list.Content!.Size.Y);

        list.RemoveItem(1);
        Assert.Equal([10, 65], Places());
        list.InsertItem(0, Box(20));
        // An index past the end appends when inserting and does nothing when removing. With the
        // 20-high box in front the places are 10, 10 + 25 = 35, 90 and 145.
        list.InsertItem(99, Box());
        list.RemoveItem(99);
        Assert.Equal([10, 35, 90, 145], Places());

        var kept = list.GetItem(0);
        // The elements are only taken out, not destroyed, which is why the kept one can be added
        // again below.
        list.ClearList(destroyItems: false);
        Assert.Equal((0, false), (list.Count(), kept.IsDestroyed));
        list.AddItem(kept);
        Assert.Equal(0, list.IndexOf(kept));

        // Places are measured from the content, not the stage, so scrolling cannot change them.
        IEnumerable<float> Places() =>
            Enumerable.Range(0, list.Count()).Select(i => (list.GetItem(i).ToStage(Vector2.Zero) - list.Content!.ToStage(Vector2.Zero)).Y);
        static Element Box(float height = 50) => new() { Height = height };
    }

    [Fact]
    public void The_bar_and_the_keys_move_a_list()
    {
        var list = Open(ScrollDirection.Vertical, 1000);
        // At x = 198 the pointer is on the bar at the right edge of the 200-wide list. Dragging it
        // 250 of 500 down leads to about the middle; the tolerance leaves room for the length of
        // the grip.
        _stage.Input.PressPointer(list.ToStage(new(198, 5)));
        _stage.Input.MovePointer(list.ToStage(new(198, 130)));
        _stage.Input.MovePointer(list.ToStage(new(198, 255)));
        _stage.Input.ReleasePointer(list.ToStage(new(198, 255)));
        Assert.InRange(list.Position.Y, 0.45, 0.55);

        _stage.Input.Focus = list.Find<Line>();
        _stage.Input.Tap(Key.End);
        Assert.Equal(1, list.Position.Y);
        _stage.Input.Tap(Key.Home);
        // Rows are reused while scrolling, so the focus is set afresh on the row that now stands
        // at the top, number 0.
        _stage.Input.Focus = _stage.Input.ElementsAt(list.ToStage(new(10, 10))).OfType<Line>().Single();
        for (var i = 0; i < 30; i++)
            _stage.Input.Tap(Key.Down);
        Assert.Equal(30, ((Line)_stage.Input.Focus).Number);
        // The list scrolls just far enough to show the focused row whole: row 30 ends at 31 * 60 =
        // 1860, less 500 gives 1360.
        Assert.Equal(31 * 60 - 500, list.Offset.Y);
        _stage.Input.Tap(Key.Up);
        Assert.Equal(29, ((Line)_stage.Input.Focus).Number);
    }

    [Fact]
    public void A_picker_tells_what_was_chosen()
    {
        var chosen = -1;
        var picker = new Picker { Changed = index => chosen = index };
        _stage.Scenes.Open(new Scene { Children = [picker] });
        picker.SetListData([new Item(3), new Item(4), new Item(5)]);
        _stage.Run();
        _stage.Input.Click(picker.FindAll<PickerItem_Text>().ElementAt(1));
        // The callback receives the place in the list, 1, and not the item's own number, 4.
        Assert.Equal((1, 1), (chosen, picker.SelectedIndex));
    }

    /// <summary>
    /// Four elements stand 90 degrees apart, so the turn is at 45: 44 falls back to 0 and 46 goes
    /// on to 90. Halfway, 135 goes on to 180.
    /// </summary>
    [Theory]
    [InlineData(44, 0)]
    [InlineData(46, 90)]
    [InlineData(135, 180)]
    public void A_carousel_comes_to_rest_at_the_nearest_element(float letGoAt, float rest)
    {
        var carousel = new CarouselList { m_speed = 60, m_radius = 200 };
        _stage.Scenes.Open(new Scene { Children = [carousel] });
        for (var i = 0; i < 4; i++)
            carousel.AddItem(new Element { Size = new(50) });
        Assert.Equal([0, 90, 180, 270], Enumerable.Range(0, 4).Select(carousel.AngleOf));

        _stage.Input.PressPointer(new(600, 300));
        _stage.Run();
        // With this speed and radius one pixel to the left turns the carousel by one degree, so
        // letGoAt serves as both distance and angle.
        _stage.Input.MovePointer(new(600 - letGoAt, 300));
        _stage.Run();
        Assert.Equal(letGoAt, carousel.AngleOf(0), 0.1f);
        _stage.Input.ReleasePointer(new(600 - letGoAt, 300));
        _stage.Run(120);
        Assert.Equal(rest, carousel.AngleOf(0));
        // The element in front is the one that has come round to 0: after a turn of 90 it is
        // element 3, which began at 270, and (4 - 1) % 4 = 3.
        Assert.Equal((4 - (int)rest / 90) % 4, Enumerable.Range(0, 4).First(i => carousel.GetItem(i) == carousel.GetFocusedItem()));
    }

    [Fact]
    public void A_list_can_be_seen_as_one_of_another_type()
    {
        List<object?> below = ["a", null];
        var view = below.CastList<object?, string?>();
        // The view keeps no list of its own: adding through it makes the list below 3 long.
        view.Add("b");
        Assert.Equal(["a", null, "b"], view);
        Assert.Equal((3, 2, true), (below.Count, view.IndexOf("b"), view.Contains(null)));
        below[0] = 5;
        // Items are cast when they are read, so a wrong type put in below is noticed only here.
        Assert.Throws<InvalidCastException>(() => view[0]);
    }

    /// <summary>
    /// Opens the scene before the data is set. Rows get a fixed size along the scroll direction
    /// only; across it the size is left null.
    /// </summary>
    private ManagedScrollList Open(ScrollDirection direction, int items)
    {
        var vertical = direction == ScrollDirection.Vertical;
        var list = new ManagedScrollList(() => new Line { Height = vertical ? 60 : null, Width = vertical ? null : 60 }, direction)
        {
            Place = Place.TopLeft,
            Size = vertical ? new(200, 500) : new(500, 200),
        };
        _stage.Scenes.Open(new Scene { Children = [list] });
        list.SetListData(Enumerable.Range(0, items).Select(number => new Item(number)));
        return list;
    }

    private sealed record Item(int Number) : IListData;

    private sealed class Line : ManagedScrollItem
    {
        public int Number { get; private set; }

        /// <summary>
        /// Runs again when a row is reused, so it must replace whatever the row showed before.
        /// </summary>
        public override void UpdateData(IListData data) => Number = ((Item)data).Number;
    }
}
