/*
 * Turns a look, that is an area with its level and seating, into finished meshes, bounds and
 * camera settings. The constructor does the building: the stadium comes from a StadiumDesign, any
 * other area from its builder in s_builders, and a site is added when work is going on. The camera
 * properties are worked out from Look and Bounds at each read.
 */
namespace Pitchwright.Game;

/// <summary>One version of one area, built: its meshes, the room that it takes, and how the camera looks at it.</summary>
public sealed class StadiumArea
{
    /// <summary>In the order of <see cref="FocusTarget"/>, after the stadium.</summary>
    private static readonly Action<MeshBuilder, int, Livery>[] s_builders =
        [ShoppingArea.Build, AcademyArea.Build, TrainingArea.Build, FitnessArea.Build, MedicalArea.Build];

    /// <summary>For each tier: the higher the stands, the steeper the look at the pitch.</summary>
    private static readonly float[] s_stadiumPitches = [18, 20, 23, 26, 28, 32, 33];

    public StadiumArea(AreaLook look, Livery livery)
    {
        Look = look;
        var design = look.Area == FocusTarget.Stadium ? StadiumDesign.Of(look.Level) : null;
        var building = design?.Build(look.Seating, livery) ?? BuildFacility(look, livery);
        // A stadium's bounds follow from its design and not from its mesh, so the steps of seating
        // leave them alone.
        Bounds = design?.Bounds ?? building.Bounds;
        Meshes = design is null ? [building, Garden.Round(building.Bounds, Plots.All[(int)look.Area])] : [building];

        var works = new MeshBuilder();
        if (look.UnderWork)
            works.Site(Bounds);
        // Only a design that grows has sites for its steps; SiteOf throws for others. With 2 steps
        // built and 4 ordered, the works cover steps 3 and 4.
        if (design is { Grows: true } && look.SeatingUnderWork > look.Seating)
            design.SeatingWorks(works, look.Seating + 1, Math.Min(look.SeatingUnderWork, Club.GetMaxSeatingTier()));
        // With no work the builder is empty, and meshes and bounds stay as they are.
        if (works.Finish() is not { Triangles: > 0 } site)
            return;
        Meshes = [site, .. Meshes];
        Bounds = new(Vector3.Min(Bounds.Min, site.Bounds.Min), Vector3.Max(Bounds.Max, site.Bounds.Max));
    }

    public AreaLook Look { get; }

    public IReadOnlyList<Mesh> Meshes { get; }

    public Bounds Bounds { get; }

    public Vector3 CameraFocus => Bounds.Centre with { Y = Bounds.Max.Y * (Look.Area == FocusTarget.Stadium ? 0.1f : 0.22f) };

    public CameraSettings CameraSettings
    {
        get
        {
            var isStadium = Look.Area == FocusTarget.Stadium;
            // Half the diagonal of the footprint, scaled, or 1.9 times the height if that is more,
            // so that a tall, narrow area still fits. For the stadium the factor runs from 0.912
            // at level 1 to 0.984 at level 7.
            var radius = Math.Max((Bounds.Size with { Y = 0 }).Length() / 2 * (isStadium ? 0.9f + Look.Level * 0.012f : 1.04f), Bounds.Max.Y * 1.9f);
            var distance = Math.Max(52, radius / Camera.Spread);
            return new()
            {
                defaultDistance = distance,
                minDistance = Math.Max(45, distance * 0.45f),
                maxDistance = Math.Max(260, distance * 1.5f),
                defaultYAngle = isStadium ? s_stadiumPitches[Look.Level - 1] : 23,
                defaultXAngle = Plots.All[(int)Look.Area].X < 0 ? -24 : isStadium ? 26 : 24,
                yMinLimit = 7,
            };
        }
    }

    private static Mesh BuildFacility(AreaLook look, Livery livery)
    {
        var (mesh, plot) = (new MeshBuilder(), Plots.All[(int)look.Area]);
        // The builder works round 0, 0; this moves its shapes to the plot until the block ends.
        using (mesh.At(plot.X, plot.Y))
            s_builders[(int)look.Area - 1](mesh, look.Level, livery);
        return mesh.Finish();
    }
}
