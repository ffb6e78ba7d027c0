using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>What a window shows its pictures on.</summary>
internal abstract class WindowCanvas : IDisposable
{
    public virtual GRContext? Graphics => null;

    /// <summary>Draws a whole picture and puts it on the screen.</summary>
    public abstract void Show(int width, int height, Action<SKCanvas> draw);

    public abstract void Dispose();
}
