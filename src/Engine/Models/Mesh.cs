namespace Pitchwright.Engine;

/// <summary>A finished part of a model, in metres with y upwards. It never changes, so whoever draws it may keep it.</summary>
public sealed class Mesh
{
    private readonly int[] _starts;

    internal Mesh(Vertex[] vertices, List<int>[] layers, Poster? poster, Bounds bounds)
    {
        (Vertices, Poster, Bounds) = (vertices, poster, bounds);
        Indices = [.. layers.SelectMany(layer => layer)];
        _starts = new int[layers.Length + 1];
        for (var i = 0; i < layers.Length; i++)
            _starts[i + 1] = _starts[i] + layers[i].Count;
    }

    /// <summary>Only what is solid casts a shadow; what is clear is drawn last.</summary>
    internal enum Layer { Solid, Ground, Poster, Clear }

    public Bounds Bounds { get; }

    public int Triangles => Indices.Length / 3;

    internal Vertex[] Vertices { get; }

    internal int[] Indices { get; }

    internal Poster? Poster { get; }

    internal (int Start, int Count) RangeOf(Layer layer) => (_starts[(int)layer], _starts[(int)layer + 1] - _starts[(int)layer]);
}
