/*
 * Draws a scene full of different controls on a stage that has no window, and checks that a real
 * picture comes out. The test opens the nested scene, runs the stage so that the scene is built
 * and laid out, and then takes the picture twice: once in memory for the checks and once as a file
 * for a person to look at. The checks are coarse on purpose of the content, so the sampler can
 * gain controls without new expected values.
 */
using SkiaSharp;

namespace Pitchwright.Game.Tests;

public class PictureTests
{
    [Fact]
    public void A_scene_becomes_a_picture_without_a_window()
    {
        var stage = new Stage();
        stage.Scenes.Open(new Sampler());
        // The scene has to be opened and run before the picture is taken, since the picture shows
        // the stage as it stands.
        stage.Run(3);

        using var picture = stage.Picture();
        // The file name is fixed, so the temporary folder holds the picture of the latest run
        // under a name that is easy to find.
        stage.SavePicture(Path.Combine(Path.GetTempPath(), "pitchwright-sampler.png"));

        // The image is copied into a bitmap because its pixels can be read one by one there.
        using var pixels = SKBitmap.FromImage(picture);
        Assert.Equal((1280, 720), (pixels.Width, pixels.Height));
        // An empty stage would give a single colour and plain boxes a handful. More than 200 needs
        // gradients, translucent tints or the soft edges of letters.
        Assert.True(pixels.Pixels.Distinct().Count() > 200);
    }

    private sealed class Sampler : Scene
    {
        /// <summary>
        /// The content is chosen to strain the layout. The scroll view holds 60 rows of 28, so 1680
        /// in height against a picture of 720, and has to cut them off. The grid puts seven images
        /// into four columns, which leaves its second row one short, and their tints run from an
        /// alpha of 1/8 to 7/8. The last column pins labels to eight places and turns one image by
        /// 30 degrees.
        /// </summary>
        protected override Element Build() => new Row
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                new Column
                {
                    // This column and the scroll view grow by 2 and 1 while the last element has a
                    // fixed width of 200, so the row must handle both kinds. The wrapped label
                    // below mixes Latin, Cyrillic and Chinese letters, which one font may not
                    // cover alone.
                    Grow = 2,
                    Gap = Space.Row,
                    Padding = Space.Card,
                    Background = Theme.Card,
                    Border = Theme.Edge,
                    Corners = Corner.Card,
                    Children =
                    [
                        new Label { Text = "Saltmarsh Town", FontSize = Letter.Headline, Weight = FontWeight.Bold },
                        new Label
                        {
                            Text = "A long explanation that has to be wrapped because it is much longer than the card is wide, "
                                + "with Кириллица and Türkçe 中文 in it.",
                            Colour = Theme.Quiet,
                            Wrap = true,
                        },
                        new Label { Runs = [new("Balance "), new("+£182K", Theme.Good, FontWeight.Bold), new(" this week")] },
                        new Row
                        {
                            Gap = Space.Row,
                            Children =
                            [
                                new Button
                                {
                                    // One button grows and its neighbour is 120 wide and disabled,
                                    // so both states are drawn side by side.
                                    Background = Theme.Accent,
                                    Height = 44,
                                    Grow = 1,
                                    Children = [new Label { Text = "Advance", TextAlign = Align.Centre, Weight = FontWeight.Bold }],
                                },
                                new Button
                                {
                                    Background = Theme.Control,
                                    Enabled = false,
                                    Width = 120,
                                    Children = [new Label { Text = "Not now", TextAlign = Align.Centre }],
                                },
                            ],
                        },
                        new Toggle { IsOn = true, Children = [new Label { Text = "Music" }] },
                        new Toggle { Children = [new Label { Text = "Sounds" }] },
                        new Dropdown { Options = ["English", "Deutsch", "Français"], Value = 1 },
                        new InputField { Placeholder = "Your name" },
                        new InputField { Text = "Marta Lindqvist" },
                        new Slider { Value = 0.6f },
                        new Bar { Value = 0.7f },
                        Segments(),
                        new Grid
                        {
                            Columns = 4,
                            Gap = 6,
                            CellHeight = 40,
                            Children = [.. Enumerable.Range(1, 7).Select(i => new Image { Tint = Theme.Information.WithAlpha(i / 8f), Corners = 6 })],
                        },
                    ],
                },
                new ScrollView
                {
                    Grow = 1,
                    Background = Fill.Slanted(Theme.Accent, Theme.Ink),
                    Corners = Corner.Card,
                    Content = new Column
                    {
                        Padding = Space.Card,
                        Children =
                        [
                            .. Enumerable.Range(1, 60).Select(i => new Row
                            {
                                Height = 28,
                                Children =
                                [
                                    new Label { Text = $"{i}", Width = 30, Colour = Theme.Quiet },
                                    new Label { Text = "A club with quite a long name indeed", Grow = 1 },
                                    new Label { Text = $"{90 - i}", Width = 30, TextAlign = Align.End },
                                ],
                            }),
                        ],
                    },
                },
                new Element
                {
                    Width = 200,
                    Background = Theme.Page,
                    Children =
                    [
                        .. new[]
                        {
                            Place.TopLeft, Place.TopCentre, Place.TopRight, Place.CentreLeft,
                            Place.Centre, Place.CentreRight, Place.BottomLeft, Place.BottomRight,
                        }
                            .Select(place => new Label { Place = place, Text = "abc" }),
                        new Image { Place = Place.Centre, AnchoredPosition = new(0, 60), Size = new(40, 40), Tint = Theme.Coins, Rotation = 30 },
                    ],
                },
            ],
        };

        /// <summary>
        /// Progress is set by a method call, which an object initializer cannot hold, so this bar
        /// is made outside the tree in Build.
        /// </summary>
        private static SegmentedBar Segments()
        {
            var bar = new SegmentedBar { Segments = 6 };
            bar.SetProgress(2, 4);
            return bar;
        }
    }
}
