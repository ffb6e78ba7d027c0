/*
 * Checks how text is measured, cut, shrunk and broken into lines. Tests of labels put them into a
 * scene through Show and read the measures from the label, while tests of line breaking build a
 * Paragraph directly and need no stage. The expected numbers are letter counts, line counts or
 * widths measured in the test itself.
 */
namespace Pitchwright.Game.Tests;

public class TextTests
{
    private readonly Stage _stage = new();

    [Fact]
    public void A_text_that_does_not_fit_says_how_many_letters_do()
    {
        var label = Show(new Label { Text = "Rovers beat Albion", Width = 80, Height = 20 });
        Assert.True(label.NeededWidth > 100);
        Assert.InRange(label.LettersThatFit, 6, 12);
        label.Width = 300;
        // All 18 characters, spaces included. The new width counts at once, without opening the
        // scene again.
        Assert.Equal(18, label.LettersThatFit);
    }

    [Theory]
    [InlineData(118, 20, false, 1)]
    [InlineData(80, 40, false, 2)]
    [InlineData(80, 20, true, 1)]
    [InlineData(30, 80, true, 1)]
    public void A_caption_steps_down_then_wraps_and_breaks_no_word(float width, float height, bool isCut, int lines)
    {
        var label = Show(new Label { Text = "Rovers beat Albion", Width = width - 4, Height = height });
        // Makes sure that the text is too wide at its full size in each case, so that the label
        // has to do something about it.
        Assert.True(label.NeededWidth > label.Size.X);
        // The cast rounds down, so an area from 24 to just under 36 high counts as two lines.
        Assert.Equal((isCut, lines), (label.IsCut, (int)(label.TextArea.Height / 12)));
    }

    [Fact]
    public void A_row_gives_a_word_the_room_that_its_neighbour_can_spare_by_growing_higher()
    {
        Label[] texts = [new() { Text = "Expected", Grow = 1 }, new() { Text = "A finish in the upper half" }];
        var row = new Row { Width = 170, Place = Place.TopLeft, Children = texts };
        _stage.Scenes.Open(new Scene { Children = [row] });
        Assert.DoesNotContain(row.FindAll<Label>(), label => label.IsCut);
        // A height of at least 24 shows that the row grew for a second line, and 40 keeps it from
        // growing further.
        Assert.InRange(row.Size.Y, 24, 40);
    }

    [Fact]
    public void Text_is_never_read_as_markup()
    {
        var plain = Show(new Label { Text = "<b>Rovers</b>", Place = Place.TopLeft });
        // The tags count as letters: 3 + 6 + 4 = 13.
        Assert.Equal(13, plain.LettersThatFit);
    }

    [Fact]
    public void Transparent_letters_keep_their_place()
    {
        var whole = Show(new Label { Text = "Good evening", Place = Place.TopLeft });
        var half = Show(new Label { Runs = [new("Good "), new("evening", Colour.Clear)], Place = Place.TopLeft });
        Assert.Equal("Good evening", half.Text);
        Assert.Equal(whole.NeededWidth, half.NeededWidth, 0.01f);
    }

    /// <summary>
    /// A limit of 0 means no limit, as the first two cases show. An empty line counts, but a line
    /// break at the very end adds none, so the fourth case has three lines.
    /// </summary>
    [Theory]
    [InlineData("one two three", 60, 0, 2)]
    [InlineData("one two three", 60, 1, 1)]
    [InlineData("one\ntwo", 600, 0, 2)]
    [InlineData("one\n\ntwo\n", 600, 0, 3)]
    [InlineData("unbreakablewordofmanyletters", 60, 0, 4)]
    [InlineData("", 60, 0, 0)]
    public void Text_breaks_into_lines(string text, float width, int most, int lines) =>
        Assert.Equal(lines, new Paragraph([new TextRun(text)], new TextStyle(14, FontWeight.Regular, Wrap: true, most), width).Lines);

    [Theory]
    [InlineData("我们赢了比赛", "我们赢了比", "赛")]
    [InlineData("我们赢了。", "我们赢", "了。")]
    [InlineData("我们在（主", "我们在", "（主")]
    [InlineData("转会费25万", "转会费", "25万")]
    [InlineData("우리 선수들이", "우리", "선수들이")]
    [InlineData("owed -£500", "owed", "-£500")]
    [InlineData("left-back", "left-", "back")]
    [InlineData("开球，新面孔", "开球，", "新面孔", true)]
    [InlineData("签下Cole领军", "签下Cole", "领军", true)]
    public void A_line_ends_where_its_script_allows(string text, string first, string second, bool isHeadline = false)
    {
        var style = new TextStyle(14, FontWeight.Regular, Wrap: true, WholeWords: isHeadline);
        // The room is the width of the text without its last character, so the whole cannot fit on
        // one line and must break somewhere.
        var room = new Paragraph([new TextRun(text[..^1])], style).Width;
        var paragraph = new Paragraph([new TextRun(text)], style, room);
        Assert.Equal(0, paragraph.PlaceOf(first.Length - 1).Y);
        // The second part is counted from the end, because a space at the break belongs to neither
        // part, as in "owed -£500".
        Assert.Equal(new(0, paragraph.LineHeight), paragraph.PlaceOf(text.Length - second.Length));
    }

    [Fact]
    public void A_fitting_text_shrinks_until_it_has_room()
    {
        var label = Show(new Label { Text = "Harrowgate Vale", FontSize = 28, Fit = true, Width = 120, Height = 40 });
        Assert.Equal(15, label.LettersThatFit);
    }

    private Label Show(Label label)
    {
        _stage.Scenes.Open(new Scene { Children = [label] });
        return label;
    }
}
