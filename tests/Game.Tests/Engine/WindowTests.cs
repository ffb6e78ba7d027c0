/*
 * Compares what a hidden window draws with what a plain stage draws, and checks when the stage
 * asks to be drawn and what lies under the pointer. A window and its stage have to know each
 * other, through Device and Connect, before a scene is opened. The last test needs no window: it
 * changes one thing at a time and reads NeedsDrawing.
 */
using SkiaSharp;

namespace Pitchwright.Game.Tests;

/// <summary>Tests that draw through the graphics driver take turns.</summary>
[CollectionDefinition("Graphics", DisableParallelization = true)]
public class GraphicsTests;

[Collection("Graphics")]
public class WindowTests
{
    [Fact]
    public void The_window_shows_what_a_bitmap_shows()
    {
        var plain = new Stage();
        plain.Scenes.Open(new RefusalScene("This folder cannot be written."));
        plain.Run();
        using var expected = plain.Picture();

        using var window = new GameWindow("Test", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        // Both pictures need the same size, as their bytes are compared in pairs.
        stage.Resize(1280, 720);
        stage.Scenes.Open(new RefusalScene("This folder cannot be written."));
        window.Frame(stage, 1 / 60f);
        Assert.False(stage.NeedsDrawing);
        using var shown = stage.Picture();

        // The limit is on the average over all bytes, so slight differences in edges pass while a
        // missing text or background should not.
        Assert.True(Difference(expected, shown) < 1.5, $"The pictures differ by {Difference(expected, shown):0.00} of 255.");
    }

    [Fact]
    public void What_comes_under_a_resting_pointer_lights_up()
    {
        using var window = new GameWindow("Test", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        // 40 buttons of 40 are 1600 high, more than the stage, so the list can scroll.
        var buttons = Enumerable.Range(0, 40).Select(_ => new Button { Height = 40 }).ToArray();
        var list = new ScrollView { Content = new Column { Children = buttons } };
        stage.Scenes.Open(new Scene { Children = [list] });
        stage.Input.MovePointer(new(100, 20));
        Assert.Same(buttons[0], stage.Input.Hovered);

        stage.Input.TurnWheel(new(0, -2));
        window.Frame(stage, 1 / 60f);
        // The pointer rests at 20, and the fourth button covers 120 to 160 of the content, so the
        // wheel has moved the list by 100 to 140. Only the frame came in between, without a
        // pointer movement.
        Assert.Same(buttons[3], stage.Input.Hovered);
    }

    [Fact]
    public void Nothing_is_drawn_while_nothing_changes()
    {
        var stage = new Stage();
        var label = new Label { Text = "3" };
        var hidden = new Label { Text = "1", Active = false };
        stage.Scenes.Open(new Scene { Children = [label, hidden] });
        // A first drawing settles the new scene, or the first check would see its opening as a
        // change.
        Draw(stage);

        Assert.False(ChangedBy(() => label.Text = "3"));
        Assert.False(ChangedBy(() => hidden.Colour = Theme.Bad));
        Assert.True(ChangedBy(() => label.Text = "4"));
        Assert.True(ChangedBy(() => label.Colour = Theme.Bad));
        Assert.True(ChangedBy(() => label.AnchoredPosition = new(1, 0)));
        Assert.True(ChangedBy(() => hidden.Active = true));
        Assert.True(ChangedBy(label.Destroy));

        bool ChangedBy(Action change)
        {
            change();
            stage.Run();
            var changed = stage.NeedsDrawing;
            // Drawn only after the answer is read, so that each change is judged from a clean
            // stage.
            Draw(stage);
            return changed;
        }
    }

    private static void Draw(Stage stage)
    {
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        stage.Draw(surface.Canvas);
    }

    private static double Difference(SKImage one, SKImage other)
    {
        using SKBitmap a = SKBitmap.FromImage(one), b = SKBitmap.FromImage(other);
        return a.Bytes.Zip(b.Bytes, (left, right) => (double)Math.Abs(left - right)).Average();
    }
}
