using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Draws a page of everything to nowhere while the splash is shown, so that code and shaders are compiled before the first table opens.</summary>
public static class WarmUp
{
    public static Routine Start(Stage stage) => stage.Scheduler.Start(Run(stage));

    private static IEnumerator Run(Stage stage)
    {
        var recording = Task.Factory.StartNew(RecordGallery, TaskCreationOptions.LongRunning);
        yield return Wait.For(recording);
        using var picture = recording.Result;
        if (stage.Graphics is not { } graphics)
            yield break;
        using var surface = SKSurface.Create(graphics, budgeted: false, new SKImageInfo(1280, 720, SKColorType.Rgba8888), 0, GRSurfaceOrigin.BottomLeft);
        surface.Canvas.DrawPicture(picture);
        surface.Flush();
    }

    /// <summary>On a thread of its own, which has its own stage and its own made-up world.</summary>
    private static SKPicture RecordGallery()
    {
        AvatarManager.UnpackFaces();
        SampleWorld.Open();
        var stage = new Stage();
        stage.Scenes.Open(new Gallery());
        stage.Run(2);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(1280, 720));
        stage.Draw(canvas);
        stage.Root.Opacity = 0.5f;
        stage.Draw(canvas);
        return recorder.EndRecording();
    }
}
