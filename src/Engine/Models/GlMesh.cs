/*
 * Copies one mesh into graphics memory and draws it a layer at a time. The constructor does all
 * the uploading; Draw only binds what is there and picks a range of the one index buffer. The
 * caller chooses the program and the render state, and the GL context must be current for every
 * call.
 */
using Silk.NET.OpenGL;

namespace Pitchwright.Engine;

/// <summary>A mesh in the memory of the graphics card.</summary>
internal sealed unsafe class GlMesh : IDisposable
{
    private readonly GL _gl;
    private readonly Mesh _mesh;
    private readonly uint _array;
    private readonly uint _vertices;
    private readonly uint _indices;
    private readonly uint _poster;

    public GlMesh(GL gl, Mesh mesh)
    {
        (_gl, _mesh) = (gl, mesh);
        gl.BindVertexArray(_array = gl.GenVertexArray());
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices = gl.GenBuffer());
        gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices, BufferUsageARB.StaticDraw);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices = gl.GenBuffer());
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Indices, BufferUsageARB.StaticDraw);
        // Locations 0 and 1 are three floats at bytes 0 and 12; 2 and 3 are four bytes at 24 and
        // 28, read as 0 to 1. The shaders declare the same locations.
        for (uint i = 0; i < 2; i++)
        {
            gl.EnableVertexAttribArray(i);
            gl.VertexAttribPointer(i, 3, VertexAttribPointerType.Float, false, Vertex.Bytes, (void*)(12 * i));
            gl.EnableVertexAttribArray(2 + i);
            gl.VertexAttribPointer(2 + i, 4, VertexAttribPointerType.UnsignedByte, true, Vertex.Bytes, (void*)(24 + 4 * i));
        }
        if (mesh.Poster is not { } poster)
            return;
        gl.BindTexture(TextureTarget.Texture2D, _poster = gl.GenTexture());
        gl.TexImage2D<uint>(
            TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)poster.Width, (uint)poster.Height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, poster.Pixels);
        // The default filter reads the smaller levels, so the texture is incomplete without them.
        gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    public void Draw(Mesh.Layer layer)
    {
        var (start, count) = _mesh.RangeOf(layer);
        if (count == 0)
            return;
        // Other layers leave the bound texture alone, as their program reads the shadows from it.
        if (layer == Mesh.Layer.Poster)
            _gl.BindTexture(TextureTarget.Texture2D, _poster);
        _gl.BindVertexArray(_array);
        // The offset counts bytes: a start of 6 becomes 24.
        _gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(start * sizeof(int)));
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(_array);
        _gl.DeleteBuffer(_vertices);
        _gl.DeleteBuffer(_indices);
        // Without a poster this is 0, which GL ignores.
        _gl.DeleteTexture(_poster);
    }
}
