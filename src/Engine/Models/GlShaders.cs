/*
 * Holds the shader sources and makes programs of them when they are first needed. Each public Use
 * method picks a vertex and a fragment source; the private one compiles and links the pair, keeps
 * the program under its two texts, makes it current and returns it, so that the caller can set its
 * uniforms. Samplers keep their default, texture unit 0.
 */
using Silk.NET.OpenGL;

namespace Pitchwright.Engine;

/// <summary>The small programs with which the graphics card draws a model.</summary>
internal sealed class GlShaders(GL gl) : IDisposable
{
    /// <summary>
    /// The locations must match the attributes that GlMesh sets up.
    /// </summary>
    private const string Corner = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 probe;
        layout(location = 2) in vec4 lit;
        layout(location = 3) in vec4 shaded;
        uniform mat4 view;

        """;

    /// <summary>
    /// The shadow lookup uses the probe, not the position. Halving and adding 0.5 takes clip space
    /// to texture space: -1 becomes 0, and 1 stays 1. Nothing divides by w, so the sun's view must
    /// leave it at 1.
    /// </summary>
    private const string FaceCorner = Corner + """
        uniform mat4 sun;
        out vec4 inSun;
        out vec3 inShade;
        out vec3 fromSun;
        void main()
        {
            gl_Position = view * vec4(position, 1.0);
            fromSun = (sun * vec4(probe, 1.0)).xyz * 0.5 + 0.5;
            inSun = lit;
            inShade = shaded.rgb;
        }
        """;

    /// <summary>
    /// Each lookup compares depths and gives the share of sunlight, 0 to 1. FINE averages four,
    /// each 0.6 of a texel off along both axes, which softens the shadow's edge: three lit and one
    /// dark give 0.75.
    /// </summary>
    private const string FacePixel = """
        uniform sampler2DShadow shadows;
        in vec4 inSun;
        in vec3 inShade;
        in vec3 fromSun;
        out vec4 colour;
        void main()
        {
        #ifdef FINE
            vec3 across = vec3(0.6 / float(textureSize(shadows, 0).x), 0.0, 0.0);
            vec3 down = vec3(0.0, 0.6 / float(textureSize(shadows, 0).y), 0.0);
            float light = 0.25 * (texture(shadows, fromSun + across + down) + texture(shadows, fromSun + across - down)
                + texture(shadows, fromSun - across + down) + texture(shadows, fromSun - across - down));
        #else
            float light = texture(shadows, fromSun);
        #endif
            colour = vec4(mix(inShade, inSun.rgb, light), inSun.a);
        }
        """;

    /// <summary>
    /// A poster's vertices carry their place in the picture where others carry the lit colour.
    /// </summary>
    private const string PlainCorner = Corner + """
        out vec2 place;
        void main() { gl_Position = view * vec4(position, 1.0); place = lit.xy; }
        """;

    private const string PosterPixel = """
        uniform sampler2D poster;
        in vec2 place;
        out vec4 colour;
        void main() { colour = vec4(texture(poster, place).rgb, 1.0); }
        """;

    /// <summary>
    /// No vertex data is read: corners 0 and 1 lie on the horizon, 2 and 3 on the picture's top
    /// edge. A horizon above the top, say 1.3, puts all four at one height, and nothing is drawn.
    /// </summary>
    private const string SkyCorner = """
        uniform vec2 band;
        out float height;
        void main()
        {
            float y = gl_VertexID < 2 ? band.x : max(band.x, 1.0);
            gl_Position = vec4(float(gl_VertexID % 2) * 2.0 - 1.0, y, 0.9999999, 1.0);
            height = (y - band.x) / band.y;
        }
        """;

    /// <summary>
    /// The colour is pure haze at height 0 and about 86% sky at height 1.
    /// </summary>
    private const string SkyPixel = """
        uniform vec3 haze;
        uniform vec3 sky;
        in float height;
        out vec4 colour;
        void main() { colour = vec4(mix(haze, sky, 1.0 - exp(-2.0 * height)), 1.0); }
        """;

    private readonly Dictionary<(string, string), uint> _programs = [];

    public uint UseFaces(bool fine) => Use(FaceCorner, fine ? "#define FINE\n" + FacePixel : FacePixel);

    public uint UseDepth() => Use(PlainCorner, "void main() { }");

    public uint UsePosters() => Use(PlainCorner, PosterPixel);

    public uint UseSky() => Use(SkyCorner, SkyPixel);

    public void Dispose()
    {
        foreach (var program in _programs.Values)
            gl.DeleteProgram(program);
    }

    private uint Use(string corner, string pixel)
    {
        if (!_programs.TryGetValue((corner, pixel), out var program))
        {
            _programs[(corner, pixel)] = program = gl.CreateProgram();
            Attach(program, ShaderType.VertexShader, corner);
            Attach(program, ShaderType.FragmentShader, pixel);
            gl.LinkProgram(program);
            if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
                throw new InvalidOperationException("A shader could not be linked: " + gl.GetProgramInfoLog(program));
        }
        gl.UseProgram(program);
        return program;
    }

    private void Attach(uint program, ShaderType type, string source)
    {
        var shader = gl.CreateShader(type);
        // The version must come before all else, even the FINE define, so it is added here.
        gl.ShaderSource(shader, "#version 330 core\n" + source);
        gl.CompileShader(shader);
        gl.AttachShader(program, shader);
        // An attached shader is only marked for deletion and lives as long as its program, so its
        // status can still be read below.
        gl.DeleteShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException("A shader could not be compiled: " + gl.GetShaderInfoLog(shader));
    }
}
