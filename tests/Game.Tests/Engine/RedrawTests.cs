/*
 * Moves and scales a label over a gallery, redrawing only the changed area each time, and compares
 * the result with one complete drawing at the end. Leftovers of old positions would show as
 * differences.
 */
using SkiaSharp;

namespace Pitchwright.Game.Tests;

public class RedrawTests
{
    [Fact]
    public void Drawing_only_what_has_changed_gives_the_whole_picture()
    {
        SampleWorld.Open();
        var stage = new Stage();
        stage.Scenes.Open(new Gallery());
        var label = new Label { Text = "On its way", Place = Place.BottomLeft, FontSize = Letter.Headline };
        stage.Overlay.Add(label);
        stage.Run(2);
        using var kept = new SKBitmap(1280, 720);
        using var canvas = new SKCanvas(kept);
        stage.Draw(canvas);

        foreach (var step in Enumerable.Range(1, 5))
        {
            (label.AnchoredPosition, label.Scale) = (new(step * 90, step * 40), new(step % 2 + 1));
            // A width below the full 1280 proves that only a part is redrawn.
            Assert.InRange(stage.ChangedPixels!.Value.Width, 100, 600);
            stage.DrawChanges(canvas);
        }

        using var whole = new SKBitmap(1280, 720);
        using var fresh = new SKCanvas(whole);
        stage.Draw(fresh);
        // Counts colour bytes, not pixels, and forgives small differences at soft edges.
        Assert.InRange(kept.Bytes.Zip(whole.Bytes, (a, b) => Math.Abs(a - b)).Count(apart => apart > 24), 0, 40);
    }
}
