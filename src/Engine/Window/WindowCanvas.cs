using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>What a window shows its pictures on.</summary>
internal abstract class WindowCanvas : IDisposable
{
    public virtual GRContext? Graphics => null;

    /// <summary>Draws what has changed on the stage, and puts the picture on the screen.</summary>
    public abstract void Show(Stage stage);

    public abstract void Dispose();
}
