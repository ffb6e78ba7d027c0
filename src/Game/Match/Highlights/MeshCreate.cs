using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>Reads the two kinds of mesh files: triangles for the markings, quads of a sprite page for the stadium.</summary>
public static class MeshCreate
{
    private const int VertexBytes = 20;
    private const int QuadBytes = 96;
    private const int MostQuads = ushort.MaxValue / 4;
    private const float QuadUnit = 7.5f;
    private const float TexelsPerUnit = 1.5f;

    public static UprMesh CreateMesh(HighlightFiles files, string fname)
    {
        var mesh = files.Read(fname, ReadTriangles);
        using var line = files.ReadTexture("ZRT/LINE");
        return new(mesh, new(line, TexelsPerUnit));
    }

    public static UprMesh CreateMesh2(HighlightFiles files, string fname, TSpritePage spritePage) =>
        new(files.Read(fname, reader => ReadQuads(reader, spritePage)), new(spritePage.tex, TexelsPerUnit));

    private static SpriteMesh ReadTriangles(BinaryReader reader)
    {
        var vertices = new (SKPoint Place, float Z, SKPoint Uv)[HighlightFiles.Count(reader, reader.ReadInt16(), VertexBytes)];
        for (var i = 0; i < vertices.Length; i++)
            vertices[i] = (new(reader.ReadSingle(), reader.ReadSingle()), reader.ReadSingle(), new(reader.ReadSingle(), reader.ReadSingle()));
        var mesh = new SpriteMesh(vertices.Length, HighlightFiles.Count(reader, reader.ReadInt16(), sizeof(short)) / 3 * 3);
        for (var i = 0; i < vertices.Length; i++)
            (mesh.Vertices[i], _, mesh.Uvs[i]) = vertices[i];
        for (var i = 0; i < mesh.Indices.Length; i++)
            mesh.Indices[i] = (ushort)HighlightFiles.InRange(reader.ReadInt16(), 0, vertices.Length - 1, "vertex");
        return mesh;
    }

    private static SpriteMesh ReadQuads(BinaryReader reader, TSpritePage page)
    {
        var count = HighlightFiles.InRange(HighlightFiles.Count(reader, reader.ReadInt32(), QuadBytes), 0, MostQuads, "count");
        var mesh = new SpriteMesh(count * 4, count * 6);
        for (var quad = 0; quad < count; quad++)
        {
            reader.BaseStream.Position += 8;
            var element = page.GetElement(HighlightFiles.InRange(reader.ReadInt32(), 0, page.iElementCount - 1, "element"));
            for (var corner = 0; corner < 4; corner++)
            {
                var (x, _, y) = (reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
                mesh.Vertices[quad * 4 + corner] = new(x * QuadUnit, y * QuadUnit);
                mesh.Colours[quad * 4 + corner] = new(reader.ReadByte(), reader.ReadByte(), reader.ReadByte(), reader.ReadByte());
                mesh.Uvs[quad * 4 + corner] = new(corner is 0 or 3 ? element.fU0 : element.fU1, corner < 2 ? element.fV0 : element.fV1);
            }
            reader.BaseStream.Position += 20;
            QuadBatch.WriteTriangles(mesh.Indices.AsSpan(quad * 6), quad * 4);
        }
        return mesh;
    }
}
