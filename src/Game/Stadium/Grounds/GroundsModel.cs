namespace Pitchwright.Game;

/// <summary>A club's grounds in their town, one version of each area. Only what changes is built again.</summary>
public sealed class GroundsModel
{
    private static readonly Bounds s_town =
        new(new(-Daylight.WorldRadius, 0, -Daylight.WorldRadius), new(Daylight.WorldRadius, Town.Height, Daylight.WorldRadius));

    private readonly Livery _livery;
    private readonly StadiumArea[] _areas;

    public GroundsModel(Livery livery, Func<FocusTarget, AreaLook> lookOf)
    {
        _livery = livery;
        _areas = [.. Areas.All.Select(area => new StadiumArea(lookOf(area), livery))];
    }

    public IReadOnlyList<Mesh> Meshes => [.. _areas.SelectMany(area => area.Meshes), Town.Mesh];

    public IReadOnlyList<Bounds> Obstacles => [.. _areas.Select(area => area.Bounds), s_town];

    public StadiumArea this[FocusTarget area] => _areas[(int)area];

    /// <summary>False if the area looked like that already.</summary>
    public bool Show(AreaLook look)
    {
        if (this[look.Area].Look == look)
            return false;
        _areas[(int)look.Area] = new(look, _livery);
        return true;
    }

    /// <summary>The first view of an area, for a picture that stands still.</summary>
    public Camera ViewOf(FocusTarget area)
    {
        var camera = new OrbitCamera { Obstacles = Obstacles };
        camera.GlideTo(this[area].CameraFocus, this[area].CameraSettings);
        camera.Arrive();
        return new(camera.Eye, camera.Target, Camera.Whole);
    }
}
