using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Pitchwright.Engine;

/// <summary>Draws with the processor alone, where the system has no GL.</summary>
internal sealed unsafe class BitmapCanvas(SDL_Window* window) : WindowCanvas
{
    private readonly SDL_Window* _window = window;
    private SKBitmap? _picture;

    public override void Show(Stage stage)
    {
        var (width, height) = stage.Pixels;
        if (_picture is null || _picture.Width != width || _picture.Height != height)
        {
            _picture?.Dispose();
            _picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
            stage.MarkDrawing();
        }
        using (var canvas = new SKCanvas(_picture))
            stage.DrawChanges(canvas);

        var surface = SDL_GetWindowSurface(_window);
        if (surface == null || surface->pixels == 0)
            return;
        SDL_ConvertPixels(
            Math.Min(width, surface->w),
            Math.Min(height, surface->h),
            SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
            _picture.GetPixels(),
            _picture.RowBytes,
            surface->format,
            surface->pixels,
            surface->pitch);
        SDL_UpdateWindowSurface(_window);
    }

    public override void Dispose() => _picture?.Dispose();
}
