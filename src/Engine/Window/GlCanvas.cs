using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Pitchwright.Engine;

/// <summary>Draws through the graphics card, or the system's stand-in for one.</summary>
internal sealed unsafe class GlCanvas : WindowCanvas
{
    private const uint Rgba8 = 0x8058;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRContext _graphics;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;
    private SKSurface? _kept;
    private bool _isKeptStale = true;

    private GlCanvas(SDL_Window* window, SDL_GLContextState* context, GRContext graphics)
    {
        _window = window;
        _context = context;
        _graphics = graphics;
    }

    public override GRContext Graphics => _graphics;

    /// <summary>Nothing on a system without GL, or with one that is too old.</summary>
    public static GlCanvas? Create(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;
        SDL_GL_SetSwapInterval(1);

        // A look-up through GLX answers for names that only EGL has with a stub that crashes when it is called.
        var egl = SDL_EGL_GetCurrentDisplay() != 0;
        var gl = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) && !egl ? 0 : SDL_GL_GetProcAddress(name));
        if (gl is not null && GRContext.CreateGl(gl) is { } graphics)
        {
            graphics.SetResourceCacheLimit(96 << 20);
            return new GlCanvas(window, context, graphics);
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    /// <summary>While most of the picture changes it goes straight to the window; small changes are drawn onto a kept copy of it.</summary>
    public override void Show(Stage stage)
    {
        var (width, height) = stage.Pixels;
        if (_target is null || _target.Width != width || _target.Height != height)
            Fit(width, height);
        if (stage.ChangedPixels is null)
        {
            _isKeptStale = true;
            stage.Draw(_surface!.Canvas);
        }
        else
        {
            ShowKept(stage);
        }
        _graphics.Flush();
        SDL_GL_SwapWindow(_window);
    }

    public override void Dispose()
    {
        _kept?.Dispose();
        _surface?.Dispose();
        _target?.Dispose();
        _graphics.Dispose();
        SDL_GL_DestroyContext(_context);
    }

    private void ShowKept(Stage stage)
    {
        _kept ??= SKSurface.Create(_graphics, budgeted: false, new SKImageInfo(_target!.Width, _target.Height, SKColorType.Rgba8888),
            0, GRSurfaceOrigin.BottomLeft);
        if (_isKeptStale)
            stage.MarkDrawing();
        _isKeptStale = false;
        stage.DrawChanges(_kept.Canvas);
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        _surface!.Canvas.DrawSurface(_kept, 0, 0, copy);
    }

    private void Fit(int width, int height)
    {
        _kept?.Dispose();
        _surface?.Dispose();
        _target?.Dispose();
        (_kept, _isKeptStale) = (null, true);
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        _surface = SKSurface.Create(_graphics, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new MishapException(Mishap.NoPicture);
    }
}
