namespace Pitchwright.Engine;

/// <summary>Puts a mesh together from flat faces. A face is told which way it looks, so the order of its corners needs no thought.</summary>
public sealed partial class MeshBuilder
{
    /// <summary>How far apart things lie on the ground, to be told apart from any distance.</summary>
    private const float LayerHeight = 0.03f;

    private readonly List<Vertex> _vertices = [];
    private readonly List<int>[] _layers = [[], [], [], []];
    private Matrix4x4 _place = Matrix4x4.Identity;
    private Vector3 _min = new(float.MaxValue);
    private Vector3 _max = new(float.MinValue);
    private Poster? _poster;

    /// <summary>Until the result is disposed of, everything is built round this point and turned by so many degrees.</summary>
    public Placement At(float x, float z, float turn = 0, float y = 0)
    {
        var placement = new Placement(this, _place);
        _place = Matrix4x4.CreateRotationY(float.DegreesToRadians(turn)) * Matrix4x4.CreateTranslation(x, y, z) * _place;
        return placement;
    }

    /// <summary>A convex face, seen from the side that <paramref name="facing"/> points to.</summary>
    public void Face(Material material, Vector3 facing, params ReadOnlySpan<Vector3> corners) =>
        Add(material.Colour.A < 1 ? Mesh.Layer.Clear : Mesh.Layer.Solid, material, facing, corners);

    /// <summary>A face without thickness, seen from both sides.</summary>
    public void Sheet(Material material, params ReadOnlySpan<Vector3> corners)
    {
        var normal = NormalOf(corners);
        Face(material, normal, corners);
        Face(material, -normal, corners);
    }

    /// <summary>A convex shape that lies on the ground, over those of lower layers.</summary>
    public void Flat(Material material, int layer, params ReadOnlySpan<Vector2> corners)
    {
        Span<Vector3> points = stackalloc Vector3[corners.Length];
        for (var i = 0; i < corners.Length; i++)
            points[i] = new(corners[i].X, layer * LayerHeight, corners[i].Y);
        Add(Mesh.Layer.Ground, material, Vector3.UnitY, points);
    }

    /// <summary>Hangs the mesh's one poster upright, looking along z, with the middle of its lower edge at a point.</summary>
    public void Hang(Poster poster, Vector3 foot, float width)
    {
        _poster = poster;
        var first = _vertices.Count;
        foreach (var (across, down) in (ReadOnlySpan<(int, int)>)[(0, 1), (1, 1), (1, 0), (0, 0)])
        {
            var point = Vector3.Transform(foot + new Vector3((across - 0.5f) * width, (1 - down) * width * poster.Height / poster.Width, 0), _place);
            var place = Vertex.Pack(new(across, down, 0, 1));
            _vertices.Add(new(point, point, place, place));
        }
        _layers[(int)Mesh.Layer.Poster].AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }

    public Mesh Finish()
    {
        // What was laid last lies on top; drawn first, it spares the painting of what it covers.
        var ground = _layers[(int)Mesh.Layer.Ground];
        List<int>[] layers = [.. _layers];
        layers[(int)Mesh.Layer.Ground] = [.. ground.Chunk(3).Reverse().SelectMany(triangle => triangle)];
        return new([.. _vertices], layers, _poster, _vertices.Count > 0 ? new(_min, _max) : default);
    }

    private static Vector3 NormalOf(ReadOnlySpan<Vector3> corners)
    {
        var sum = Vector3.Zero;
        for (var i = 2; i < corners.Length; i++)
            sum += Vector3.Cross(corners[i - 1] - corners[0], corners[i] - corners[0]);
        return sum;
    }

    private void Add(Mesh.Layer layer, Material material, Vector3 facing, ReadOnlySpan<Vector3> corners)
    {
        var normal = NormalOf(corners);
        if (normal.LengthSquared() < 1e-10f)
            return;
        var backwards = Vector3.Dot(normal, facing) < 0;
        normal = Vector3.Normalize(Vector3.TransformNormal(backwards ? -normal : normal, _place));

        var first = _vertices.Count;
        for (var i = 0; i < corners.Length; i++)
        {
            var point = Vector3.Transform(corners[backwards ? corners.Length - 1 - i : i], _place);
            (_min, _max) = (Vector3.Min(_min, point), Vector3.Max(_max, point));
            _vertices.Add(Daylight.Light(point, normal, material));
        }
        for (var i = 2; i < corners.Length; i++)
            _layers[(int)layer].AddRange([first, first + i - 1, first + i]);
    }

    /// <summary>Takes the builder back to where it built before.</summary>
    public readonly struct Placement(MeshBuilder builder, Matrix4x4 before) : IDisposable
    {
        public void Dispose() => builder._place = before;
    }
}
