/*
 * Lays out a title bar, main card, tabs and two side cards on a wide and a tall stage, then
 * compares their places on it. One set of asserts serves both shapes, since the stage's
 * proportions decide which arrangement is expected.
 */
namespace Pitchwright.Game.Tests;

public class ScreenPartTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(720, 1280)]
    public void A_screen_has_room_for_everything_in_both_arrangements(int width, int height)
    {
        SampleWorld.Open();
        var stage = new Stage(width, height);
        var (main, tabs, first, second) = (new Card(), new Tabs { Terms = ["A", "B"] }, new Card { Height = 90 }, new Card { Title = "Fixtures", Height = 90 });
        var (title, pill) = (new TitleBar { TitleText = "A name as long as the longest that may be", Subtitle = "And there is more to say about it" },
            new Pill { Width = 150 });
        title.Aside = [pill];
        stage.Scenes.Open(
            new Scene { Children = [new Column { Children = [title, new Sides { Grow = 1, Main = main, Controls = tabs, Aside = [first, second] }] }] });
        stage.Run();

        // The right end of the pill must meet the stage's edge, so the long title has to give way
        // instead of pushing it out.
        Assert.Equal(width, pill.ToStage(pill.Size).X);
        var places = new Element[] { main, tabs, first, second }.Select(part => part.ToStage(Vector2.Zero)).ToArray();
        // On a wide stage the tabs stand to the right of the main card; on a tall one they stand
        // above it, with the two side cards below it on one line.
        Assert.Equal(width > height, main.Size.X < width && places[1].X > places[0].X);
        Assert.Equal(width < height, places[1].Y < places[0].Y && places[2].Y > places[0].Y && places[2].Y == places[3].Y);
        // Checks the lower edge of the last card, which would be the first to fall off the stage.
        Assert.InRange(second.ToStage(second.Size).Y, 0, height);
    }
}
