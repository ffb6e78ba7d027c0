using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>
/// Shows a model through a camera that the user turns by dragging and brings nearer with wheel, fingers or keys.
/// Without a graphics card, or after it has failed, it shows still pictures of the camera's first views.
/// </summary>
public sealed class ModelView : Element
{
    private const float DegreesAcross = 180;
    private const float ZoomStep = 0.1f;
    private const float KeyDegrees = 9;

    private readonly OrbitCamera _camera;
    private IReadOnlyList<Mesh> _model = [];
    private GlRenderer? _gl;
    private FlatRenderer? _flat;
    private bool _glFailed;
    private bool _isHeld;
    private bool _isFollowing;
    private SKImage? _picture;
    private Shot _shown;

    public ModelView(OrbitCamera camera)
    {
        _camera = camera;
        camera.Stirred += Follow;
    }

    public IReadOnlyList<Mesh> Model
    {
        get => _model;
        set
        {
            _model = value;
            Follow();
            Redraw();
        }
    }

    /// <summary>What other elements cover at the edges; the camera's target stands in the middle of the rest.</summary>
    public Edges Covered { get; init; }

    public bool CanTurn => Stage?.Graphics is not null && !_glFailed;

    protected override bool AnswersPointer => true;

    /// <summary>The arrows turn, plus and minus zoom. True if it was one of them.</summary>
    public bool Steer(Key key)
    {
        var (yaw, pitch, notches) = key switch
        {
            Key.Left => (1, 0, 0),
            Key.Right => (-1, 0, 0),
            Key.Up => (0, 1, 0),
            Key.Down => (0, -1, 0),
            Key.Plus => (0, 0, 1),
            Key.Minus => (0, 0, -1),
            _ => (0, 0, 0),
        };
        if (!CanTurn || (yaw, pitch, notches) == (0, 0, 0))
            return false;
        _camera.Turn(yaw * KeyDegrees, pitch * KeyDegrees / 2);
        return OnWheel(new(0, notches));
    }

    /// <summary>It watches from the press on, since the first finger of a pinch may never move.</summary>
    protected internal override bool OnPress(PointerEvent pointer)
    {
        _isHeld = CanTurn;
        Follow();
        return false;
    }

    protected internal override bool OnDragStart(PointerEvent pointer) => CanTurn;

    protected internal override void OnDrag(PointerEvent pointer)
    {
        if (Stage!.Input.Fingers.Count < 2)
            _camera.Turn(-pointer.Delta.X / Size.X * DegreesAcross, pointer.Delta.Y / Size.X * DegreesAcross);
    }

    protected internal override bool OnWheel(Vector2 notches)
    {
        if (CanTurn)
            _camera.Zoom(MathF.Pow(1 - ZoomStep, notches.Y));
        return CanTurn;
    }

    protected override void OnEnabled()
    {
        (_isFollowing, _isHeld) = (false, false);
        Follow();
    }

    protected override void OnDestroyed()
    {
        _gl?.Dispose();
        _picture?.Dispose();
        (_gl, _flat, _picture) = (null, null, null);
    }

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        if (!CanTurn)
            _camera.Arrive();
        var window = new SKRect(Covered.Left / width, Covered.Top / height, 1 - Covered.Right / width, 1 - Covered.Bottom / height);
        var (across, down) = ((int)MathF.Round(width * Stage!.PixelScale), (int)MathF.Round(height * Stage.PixelScale));
        var shot = new Shot(_model, new(_camera.Eye, _camera.Target, window), Math.Max(1, across), Math.Max(1, down), CanTurn && _isFollowing);
        if (_picture is null || shot != _shown)
        {
            _picture?.Dispose();
            (_picture, _shown) = (Take(shot), shot);
        }
        canvas.DrawImage(_picture, new SKRect(0, 0, width, height), SKSamplingOptions.Default);
    }

    private SKImage Take(Shot shot)
    {
        if (CanTurn)
        {
            try
            {
                return (_gl ??= new(Stage!.Graphics!)).Draw(shot.Model, shot.Camera, shot.Width, shot.Height, shot.Moving);
            }
            catch (Exception error) when (error is not OutOfMemoryException)
            {
                Log.Warning("The graphics card cannot draw the model, so flat pictures are shown: " + error.Message);
                _glFailed = true;
            }
        }
        return (_flat ??= new()).Draw(shot.Model, shot.Camera, shot.Width, shot.Height);
    }

    private void Follow()
    {
        if (_isFollowing || !IsLive)
            return;
        _isFollowing = true;
        Start(FollowCamera());
    }

    /// <summary>Runs only while something moves, so that a camera at rest lets the stage sleep. Its last picture is the fine one.</summary>
    private IEnumerator FollowCamera()
    {
        yield return null;
        do
        {
            _isHeld &= Stage!.Input.PointerHeld;
            Pinch();
            if (!CanTurn)
                _camera.Arrive();
            _camera.Advance(Stage.Clock.Delta);
            if (_camera.Eye != _shown.Camera.Eye)
                Redraw();
            yield return null;
        }
        while (_camera.IsMoving || _isHeld);
        _isFollowing = false;
        Redraw();
    }

    private void Pinch()
    {
        if (!_isHeld || Stage!.Input.Fingers is not [var one, var other])
            return;
        var before = Vector2.Distance(one.Position - one.Delta, other.Position - other.Delta);
        _camera.Zoom(Math.Max(1, before) / Math.Max(1, Vector2.Distance(one.Position, other.Position)));
    }

    private readonly record struct Shot(IReadOnlyList<Mesh> Model, Camera Camera, int Width, int Height, bool Moving);
}
