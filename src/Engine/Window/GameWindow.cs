using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Pitchwright.Engine;

/// <summary>The game's window on the desktop: shows a stage, and brings it what mouse, fingers and keyboard do.</summary>
public sealed unsafe partial class GameWindow : Device, IDisposable
{
    private const int LongSide = 1280;
    private const int ShortSide = 720;

    private const int FramesBetweenSaves = 300;

    private readonly SDL_Window* _window;
    private readonly WindowCanvas _canvas;
    private readonly GCHandle _self;
    private readonly SDL_Cursor* _arrow;
    private readonly SDL_Cursor* _hand;
    private readonly SDL_Cursor* _beam;
    private Stage? _stage;
    private (int Long, int Short) _wished = (LongSide, ShortSide);
    private (int Width, int Height) _given;
    private SDL_Cursor* _cursor;
    private bool _typing;
    private bool _isOpen;
    private volatile bool _isOrderedToQuit;

    /// <param name="hidden">Draws what a window would show, through the same driver, with no display at all.</param>
    public GameWindow(string title, SKImage? icon = null, bool hidden = false)
    {
        SpareMemory.KeepLargeBlocksApart();
        if (hidden)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        SDL_SetAppMetadata(title, null, null);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new MishapException(Mishap.NoDisplay, SDL_GetError() ?? "");
        SDL_EnableScreenSaver();

        var (width, height) = _given = hidden ? (LongSide, ShortSide) : Fitting(SDL_GetPrimaryDisplay(), portrait: false);
        (var window, _canvas) = Open(title, width, height);
        _window = (SDL_Window*)window;
        SDL_SetWindowMinimumSize(_window, 320, 320);
        _arrow = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT);
        _hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        _beam = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT);
        _self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Overhear, GCHandle.ToIntPtr(_self));
        if (icon is not null)
            SetIcon(icon);
        HearLogout();
    }

    public override string Clipboard { get => SDL_GetClipboardText() ?? ""; set => SDL_SetClipboardText(value); }

    public bool IsFullScreen
    {
        get => SDL_GetWindowFlags(_window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set => SDL_SetWindowFullscreen(_window, value);
    }

    /// <summary>Whether the picture comes from the graphics card rather than from the processor alone.</summary>
    public bool HasGraphics => _canvas.Graphics is not null;

    public (int Width, int Height) Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return (width, height);
        }
    }

    private bool IsMinimised => SDL_GetWindowFlags(_window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    public override void OpenLink(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("https" or "http" or "mailto"))
            Log.Warning($"This is no address that can be opened: {address}");
        else if (!SDL_OpenURL(uri.AbsoluteUri))
            Log.Warning($"The address {address} could not be opened: {SDL_GetError()}");
    }

    public override void Turn(Stage stage)
    {
        if (!IsFullScreen)
        {
            if (SDL_GetWindowFlags(_window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
                SDL_RestoreWindow(_window);
            var (width, height) = _given = Fitting(SDL_GetDisplayForWindow(_window), stage.IsPortrait);
            SDL_SetWindowSize(_window, width, height);
            SDL_SetWindowPosition(_window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
        }
        stage.Resize(Pixels.Width, Pixels.Height);
    }

    /// <summary>Plays until the user closes the window or the game quits.</summary>
    public void Run(Stage stage)
    {
        Connect(stage);
        using var sound = new SoundOutput(stage.Sound);
        var last = Stopwatch.GetTimestamp();
        while (!IsQuitting)
        {
            var slept = WaitForWork(stage, last);
            if (_isOrderedToQuit)
            {
                _isOrderedToQuit = false;
                (OrderedToQuit ?? End)();
            }
            var now = Stopwatch.GetTimestamp();
            var seconds = (float)Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;
            Frame(stage, slept ? 1 / 60f : Math.Min(seconds, 0.1f));
        }
    }

    /// <summary>The system wants the program to end. Any thread may say so.</summary>
    public void OrderToQuit() => _isOrderedToQuit = true;

    /// <summary>Fits a stage to the window, before its first frame.</summary>
    public void Connect(Stage stage)
    {
        _stage = stage;
        stage.Graphics = _canvas.Graphics;
        stage.Scenes.Changed += _ => SpareMemory.AfterScene(_canvas.Graphics);
        stage.Resize(Pixels.Width, Pixels.Height);
    }

    /// <summary>Waits until the picture is really drawn, to measure it.</summary>
    public void Finish() => _canvas.Graphics?.Submit(true);

    /// <summary>One frame: the stage steps, and is drawn if anything has changed.</summary>
    public void Frame(Stage stage, float seconds)
    {
        stage.Step(seconds);
        if (stage.NeedsDrawing)
            stage.Input.LookAgain();
        ShowInput(stage);
        if (stage.NeedsDrawing && !IsMinimised)
        {
            if (!_isOpen)
                _isOpen = SDL_ShowWindow(_window);
            _canvas.Show(stage);
        }
        stage.EndFrame();
        if (stage.Clock.Frame % FramesBetweenSaves != 0)
            return;
        stage.Preferences.Save();
        SpareMemory.NowAndThen(_canvas.Graphics);
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Overhear, GCHandle.ToIntPtr(_self));
        _self.Free();
        _canvas.Dispose();
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private static (nint Window, WindowCanvas Canvas) Open(string title, int width, int height)
    {
        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);

        var window = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window != null)
        {
            if (GlCanvas.Create(window) is { } canvas)
                return ((nint)window, canvas);
            SDL_DestroyWindow(window);
        }
        window = SDL_CreateWindow(title, width, height, flags);
        if (window == null)
            throw new MishapException(Mishap.NoWindow, SDL_GetError() ?? "");
        Log.Info("No graphics card answers; the picture is drawn by the processor.");
        return ((nint)window, new BitmapCanvas(window));
    }

    /// <summary>Some systems hold the program while an edge of its window is dragged, and ask for the picture from within.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Overhear(nint self, SDL_Event* message)
    {
        var resizing = message->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && message->window.data1 != 0;
        if (resizing && GCHandle.FromIntPtr(self).Target is GameWindow { _stage: { } stage } window)
        {
            stage.Resize(window.Pixels.Width, window.Pixels.Height);
            window._canvas.Show(stage);
        }
        return true;
    }

    /// <summary>Waits until the next frame is due, or for the user when nothing moves by itself. True after a long sleep.</summary>
    private bool WaitForWork(Stage stage, long last)
    {
        SDL_Event message;
        var busy = stage.IsBusy || stage.NeedsDrawing && !IsMinimised;
        var pause = busy ? 1000 / 60.0 : 250;
        while (!IsQuitting)
        {
            var left = pause - Stopwatch.GetElapsedTime(last).TotalMilliseconds;
            if (left < 1)
                break;
            if (!SDL_WaitEventTimeout(&message, (int)left))
                continue;
            Take(stage, message);
            if (!busy)
                pause = 0;
        }
        while (SDL_PollEvent(&message))
            Take(stage, message);
        return !busy;
    }

    /// <summary>Keeps the size that the user gave the window, so that turning it back and forth does not shrink it.</summary>
    private void Remember()
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        var free = (SDL_GetWindowFlags(_window) & (SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)) == 0;
        if (free && (width, height) != _given)
        {
            var density = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetDisplayForWindow(_window)));
            _wished = ((int)(Math.Max(width, height) / density), (int)(Math.Min(width, height) / density));
        }
    }

    /// <summary>The wished size in this direction, as large as the desktop allows.</summary>
    private (int Width, int Height) Fitting(SDL_DisplayID display, bool portrait)
    {
        var (width, height) = portrait ? (_wished.Short, _wished.Long) : (_wished.Long, _wished.Short);
        var density = Math.Max(1, SDL_GetDisplayContentScale(display));
        (width, height) = ((int)(width * density), (int)(height * density));
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room) || room.w <= 0)
            return (width, height);
        var scale = Math.Min(1, Math.Min((float)room.w / width, (float)room.h / height));
        return ((int)(width * scale), (int)(height * scale));
    }

    private void SetIcon(SKImage icon)
    {
        using var pixels = new SKBitmap(new SKImageInfo(icon.Width, icon.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        icon.ReadPixels(pixels.PeekPixels(), 0, 0);
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }
}
