namespace Pitchwright.Engine;

/// <summary>A camera that is turned round a point and brought nearer, glides from one point to the next, and keeps clear of what stands about.</summary>
public class OrbitCamera
{
    public const float GlideSeconds = 1;

    private const float Dampening = 12;
    private const float Clearance = Camera.Near * 2;

    private Orbit _now;
    private Orbit _desired;
    private Orbit _glideStart;
    private float _glided;

    /// <summary>It has somewhere to go, and wants to be advanced.</summary>
    public event Action? Stirred;

    public CameraSettings Settings { get; private set; } = new();

    /// <summary>What the camera rises over.</summary>
    public IReadOnlyList<Bounds> Obstacles { get; set; } = [];

    /// <summary>While it glides, it takes no orders to turn or zoom.</summary>
    public bool IsGliding { get; private set; }

    public bool IsMoving => IsGliding || _now != _desired;

    public Vector3 Target => _now.Target;

    public float Yaw => _now.Yaw;

    public float Pitch => _now.Pitch;

    public float Distance => _now.Distance;

    public Vector3 Eye => EyeOf(_now);

    public static float ClampAngle(float angle, float min, float max) =>
        Math.Clamp(angle < -360 ? angle + 360 : angle > 360 ? angle - 360 : angle, min, max);

    /// <summary>Sets off for the first view of a point, from wherever it is.</summary>
    public void GlideTo(Vector3 target, CameraSettings settings)
    {
        Settings = settings;
        _desired = new(target, settings.defaultXAngle, settings.defaultYAngle, settings.defaultDistance);
        _glideStart = _now = _now with { Yaw = _desired.Yaw + MathF.IEEERemainder(_now.Yaw - _desired.Yaw, 360) };
        (IsGliding, _glided) = (_now != _desired, 0);
        Stirred?.Invoke();
    }

    /// <summary>Is at once where it was going.</summary>
    public void Arrive() => (_now, IsGliding) = (_desired, false);

    public void Turn(float yaw, float pitch) => Aim(_desired with
    {
        Yaw = _desired.Yaw + yaw,
        Pitch = ClampAngle(_desired.Pitch + pitch, Settings.yMinLimit, Settings.yMaxLimit),
    });

    /// <summary>Multiplies the distance.</summary>
    public void Zoom(float factor) => Aim(_desired with { Distance = Math.Clamp(_desired.Distance * factor, Settings.minDistance, Settings.maxDistance) });

    public void Advance(float seconds)
    {
        if (IsGliding)
        {
            _glided += seconds / GlideSeconds;
            _now = Orbit.Between(_glideStart, _desired, _glided * _glided * (3 - 2 * _glided));
            if (_glided >= 1)
                Arrive();
            return;
        }
        _now = Orbit.Between(_now, _desired, 1 - MathF.Exp(-seconds * Dampening));
        if (Math.Abs(_now.Yaw - _desired.Yaw) + Math.Abs(_now.Pitch - _desired.Pitch) < 0.05f && Math.Abs(_now.Distance / _desired.Distance - 1) < 0.001f)
            Arrive();
    }

    private void Aim(Orbit orbit)
    {
        if (IsGliding)
            return;
        _desired = orbit;
        Stirred?.Invoke();
    }

    private Vector3 EyeOf(Orbit orbit)
    {
        var (yaw, pitch) = (float.DegreesToRadians(orbit.Yaw), float.DegreesToRadians(orbit.Pitch));
        var eye = orbit.Target + new Vector3(MathF.Sin(yaw) * MathF.Cos(pitch), MathF.Sin(pitch), MathF.Cos(yaw) * MathF.Cos(pitch)) * orbit.Distance;

        // A slope leads up to every roof, so that the camera rises in good time and never jumps.
        var floor = Clearance;
        foreach (var box in Obstacles)
            floor = Math.Max(floor, box.Max.Y + Clearance - Math.Max(0, box.DistanceOnGround(eye) - Clearance));
        return eye with { Y = Math.Max(eye.Y, floor) };
    }

    private readonly record struct Orbit(Vector3 Target, float Yaw, float Pitch, float Distance)
    {
        public static Orbit Between(Orbit from, Orbit to, float share) => new(
            Vector3.Lerp(from.Target, to.Target, share),
            float.Lerp(from.Yaw, to.Yaw, share),
            float.Lerp(from.Pitch, to.Pitch, share),
            float.Lerp(from.Distance, to.Distance, share));
    }
}
