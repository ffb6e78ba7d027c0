/*
 * Renders meshes with OpenGL in the context that Skia draws with, and gives the result back as a
 * Skia image. Draw flushes Skia, sets the GL state, uploads meshes and redraws the shadows if the
 * model has changed, fits the targets to the size, then draws posters, faces, sky and clear faces
 * in that order. The state is handed back even after a failure. The context must be current when a
 * renderer is made, used or disposed of.
 */
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Pitchwright.Engine;

/// <summary>Draws a model through the graphics card, into a texture that is then placed like any picture. It throws where the card refuses.</summary>
public sealed unsafe class GlRenderer : IDisposable
{
    private static readonly string[] SoftwareDrivers = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"];

    private readonly GRContext _graphics;
    private readonly GL _gl = GL.GetApi(name => SDL3.SDL_GL_GetProcAddress(name));
    private readonly GlShaders _shaders;
    /// <summary>
    /// Has one entry for each distinct mesh in _model. Load keeps the two in step, and DrawLayer
    /// relies on it.
    /// </summary>
    private readonly Dictionary<Mesh, GlMesh> _meshes = [];
    private readonly bool _isSoftware;
    private IReadOnlyList<Mesh> _model = [];
    private GlTarget? _shadows;
    private GlTarget? _picture;
    private GlTarget? _sampled;

    public GlRenderer(GRContext graphics)
    {
        _graphics = graphics;
        _shaders = new(_gl);
        var driver = _gl.GetStringS(StringName.Renderer) ?? "";
        _isSoftware = SoftwareDrivers.Any(name => driver.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>The picture shows the renderer's own texture, and so is good until the next one.</summary>
    /// <param name="moving">Another picture follows at once: a driver without a card behind it then leaves the edges as they fall.</param>
    public SKImage Draw(IReadOnlyList<Mesh> model, Camera camera, int width, int height, bool moving = false)
    {
        // Skia's waiting commands must reach GL before its state and target are changed.
        _graphics.Flush();
        try
        {
            TakeOver();
            // Meshes are compared by reference and in order, so one built anew counts as new even
            // if its contents are equal.
            if (!model.SequenceEqual(_model))
                Load(model);
            Fit(width, height);
            var fine = !(moving && _isSoftware);
            // A quick picture is drawn straight into the texture. A fine one is drawn with several
            // samples a pixel, and CopyTo then merges them into that texture.
            var target = fine ? _sampled ??= GlTarget.Sampled(_gl, width, height) : _picture!;
            target.Use();
            DrawModel(camera, (float)width / height, fine);
            if (fine)
                target.CopyTo(_picture!);
            if (_gl.GetError() is var error and not GLEnum.NoError)
                throw new InvalidOperationException($"The graphics card reports {error}.");
        }
        finally
        {
            HandBack();
        }
        using var texture = new GRBackendTexture(width, height, false, new GRGlTextureInfo((uint)GLEnum.Texture2D, _picture!.Texture, (uint)GLEnum.Rgba8));
        // GL keeps the bottom row first, hence the origin.
        return SKImage.FromTexture(_graphics, texture, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888, SKAlphaType.Opaque)
            ?? throw new InvalidOperationException("The picture of the model cannot be placed.");
    }

    public void Dispose()
    {
        // A window that has closed has taken everything with it.
        if (_graphics.Handle == 0)
            return;
        _graphics.Flush();
        // _gl stands last because the others delete their objects through it.
        IDisposable?[] owned = [_shadows, _picture, _sampled, _shaders, .. _meshes.Values, _gl];
        foreach (var thing in owned)
            thing?.Dispose();
        _graphics.ResetContext();
    }

    /// <summary>Undoes whatever the drawing library may have left switched on.</summary>
    private void TakeOver()
    {
        _gl.GetError();
        foreach (var feature in (ReadOnlySpan<EnableCap>)[EnableCap.ScissorTest, EnableCap.StencilTest, EnableCap.Blend, EnableCap.FramebufferSrgb])
            _gl.Disable(feature);
        foreach (var feature in (ReadOnlySpan<EnableCap>)[EnableCap.DepthTest, EnableCap.CullFace, EnableCap.Multisample])
            _gl.Enable(feature);
        _gl.FrontFace(FrontFaceDirection.Ccw);
        _gl.ColorMask(true, true, true, true);
        _gl.DepthMask(true);
        _gl.ActiveTexture(TextureUnit.Texture0);
        _gl.BindSampler(0, 0);
        // With an unpack buffer bound, the pointer to a poster's pixels would be taken as an
        // offset into it, and a leftover row length would skew the rows.
        _gl.BindBuffer(BufferTargetARB.PixelUnpackBuffer, 0);
        _gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }

    private void HandBack()
    {
        _gl.BindVertexArray(0);
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _graphics.ResetContext();
    }

    private void Load(IReadOnlyList<Mesh> model)
    {
        // Going from meshes a, b to b, c frees a, uploads c and leaves b where it is.
        foreach (var gone in _model.Except(model))
        {
            _meshes[gone].Dispose();
            _meshes.Remove(gone);
        }
        foreach (var come in model.Except(_model))
            _meshes[come] = new(_gl, come);
        // This must come before the shadows are drawn, as DrawLayer goes through _model.
        _model = [.. model];

        (_shadows ??= GlTarget.Shadows(_gl)).Use();
        // The clear comes before the scissor is switched on, which would keep it from the rim.
        _gl.Clear(ClearBufferMask.DepthBufferBit);

        // The rim stays empty: all that lies beyond the shadows' reach reads it, and so stands in the sun.
        _gl.Enable(EnableCap.ScissorTest);
        _gl.Scissor(2, 2, Daylight.ShadowWidth - 4, Daylight.ShadowHeight - 4);
        Set(_shaders.UseDepth(), "view", Daylight.SunView);
        DrawLayer(Mesh.Layer.Solid);
        _gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>
    /// A new size drops both targets, and with them the texture behind the last image. The sampled
    /// one is made again when a fine picture next needs it.
    /// </summary>
    private void Fit(int width, int height)
    {
        if (_picture?.Width == width && _picture.Height == height)
            return;
        _picture?.Dispose();
        _sampled?.Dispose();
        (_picture, _sampled) = (GlTarget.Picture(_gl, width, height), null);
    }

    private void DrawModel(Camera camera, float aspect, bool fine)
    {
        var view = camera.Projection(aspect);
        _gl.ClearColor(Daylight.Haze.X, Daylight.Haze.Y, Daylight.Haze.Z, 1);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);

        Set(_shaders.UsePosters(), "view", view);
        DrawLayer(Mesh.Layer.Poster);

        var faces = _shaders.UseFaces(fine);
        Set(faces, "view", view);
        Set(faces, "sun", Daylight.SunView);
        // The posters use the same texture unit, so this comes after them. It still holds for the
        // clear faces, as nothing in between binds another texture.
        _gl.BindTexture(TextureTarget.Texture2D, _shadows!.Texture);
        DrawLayer(Mesh.Layer.Solid);
        DrawLayer(Mesh.Layer.Ground);

        var sky = _shaders.UseSky();
        // Clip space is 2 units high, so a height given as a share of the picture is doubled.
        _gl.Uniform2(_gl.GetUniformLocation(sky, "band"), camera.Horizon(aspect), 2 * Daylight.SkyHeight);
        _gl.Uniform3(_gl.GetUniformLocation(sky, "haze"), Daylight.Haze);
        _gl.Uniform3(_gl.GetUniformLocation(sky, "sky"), Daylight.Sky);
        // Coming after the solid faces, the sky fills only the pixels where nothing nearer is
        // stored.
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        _gl.DepthFunc(DepthFunction.Less);

        _gl.UseProgram(faces);
        _gl.Enable(EnableCap.Blend);
        _gl.BlendEquation(BlendEquationModeEXT.FuncAdd);
        // A face with alpha 0.25 gives a quarter of the colour and what lies behind gives the
        // rest. The picture's own alpha is kept as it was.
        _gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.Zero, BlendingFactor.One);
        // Clear faces are tested against the depth but do not write it, so one cannot hide
        // another.
        _gl.DepthMask(false);
        DrawLayer(Mesh.Layer.Clear);
        _gl.DepthMask(true);
    }

    private void DrawLayer(Mesh.Layer layer)
    {
        foreach (var mesh in _model)
            _meshes[mesh].Draw(layer);
    }

    /// <summary>
    /// The program must be the current one, which the Use methods see to. Numerics stores rows and
    /// GL reads columns, so the matrix arrives transposed, just as the shaders' matrix-times-vector
    /// order needs.
    /// </summary>
    private void Set(uint program, string name, Matrix4x4 matrix) => _gl.UniformMatrix4(_gl.GetUniformLocation(program, name), 1, false, (float*)&matrix);
}
