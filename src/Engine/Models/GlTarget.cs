/*
 * Wraps a framebuffer together with the texture or renderbuffers drawn into. The three factory
 * methods make a readable picture, a multisampled one and a depth-only shadow map; each starts
 * from the private constructor, which leaves the new framebuffer bound so that the attachments
 * land in it. Use must come before drawing, and CopyTo expects its own target to be the one last
 * used.
 */
using Silk.NET.OpenGL;

namespace Pitchwright.Engine;

/// <summary>Something that the graphics card draws into.</summary>
internal sealed unsafe class GlTarget : IDisposable
{
    private readonly GL _gl;
    private readonly List<uint> _buffers = [];

    private GlTarget(GL gl, int width, int height)
    {
        (_gl, Width, Height) = (gl, width, height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame = gl.GenFramebuffer());
    }

    public int Width { get; }

    public int Height { get; }

    public uint Frame { get; }

    /// <summary>
    /// Stays 0 for a sampled target, which has renderbuffers only.
    /// </summary>
    public uint Texture { get; private set; }

    /// <summary>A picture that can be read as a texture.</summary>
    public static GlTarget Picture(GL gl, int width, int height)
    {
        var target = new GlTarget(gl, width, height);
        target.AddTexture(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte);
        // With 0 samples this is ordinary storage, in keeping with the texture beside it.
        target.AddBuffer(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24, 0);
        return target;
    }

    /// <summary>A picture with several samples in each pixel, for smooth edges.</summary>
    public static GlTarget Sampled(GL gl, int width, int height)
    {
        var target = new GlTarget(gl, width, height);
        // Four samples, or fewer where the card allows fewer. Colour and depth must have the same
        // number, or the framebuffer is incomplete.
        var samples = (uint)Math.Min(4, gl.GetInteger((GetPName)GLEnum.MaxSamples));
        target.AddBuffer(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, samples);
        target.AddBuffer(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24, samples);
        return target;
    }

    /// <summary>How far the sunlight gets.</summary>
    public static GlTarget Shadows(GL gl)
    {
        var target = new GlTarget(gl, Daylight.ShadowWidth, Daylight.ShadowHeight);
        target.AddTexture(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent16, PixelFormat.DepthComponent, PixelType.UnsignedShort);
        // The shader's sampler2DShadow needs this mode: a lookup then gives the result of a
        // comparison, not the depth itself. It applies to the texture that AddTexture left bound.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)TextureCompareMode.CompareRefToTexture);
        // There is no colour attachment, so colour drawing and reading are switched off for this
        // framebuffer.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
        return target;
    }

    public void Use()
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        // Completeness is checked here, when all attachments are in place. A size the card refuses
        // is thus reported before anything is drawn.
        if (_gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) is var status and not GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"A buffer of {Width} x {Height} could not be made: {status}");
        _gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    /// <summary>
    /// Only the draw side is bound anew; the read side is still this target from its Use. Both must
    /// have the same size, as merging samples allows no scaling. The other target stays bound for
    /// drawing.
    /// </summary>
    public void CopyTo(GlTarget other)
    {
        _gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, other.Frame);
        _gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    public void Dispose()
    {
        _gl.DeleteFramebuffer(Frame);
        // GL ignores the name 0, so a target without a texture needs no check.
        _gl.DeleteTexture(Texture);
        _buffers.ForEach(_gl.DeleteRenderbuffer);
    }

    private void AddTexture(FramebufferAttachment role, InternalFormat format, PixelFormat parts, PixelType type)
    {
        _gl.BindTexture(TextureTarget.Texture2D, Texture = _gl.GenTexture());
        _gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)Width, (uint)Height, 0, parts, type, null);
        // The default filter expects smaller levels, and there is only level 0. On the shadow map,
        // linear filtering also lets cards blend neighbouring comparisons.
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, role, TextureTarget.Texture2D, Texture, 0);
    }

    private void AddBuffer(FramebufferAttachment role, InternalFormat format, uint samples)
    {
        var buffer = _gl.GenRenderbuffer();
        _buffers.Add(buffer);
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples, format, (uint)Width, (uint)Height);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, role, RenderbufferTarget.Renderbuffer, buffer);
    }
}
