/*
 * Walks each SVG tree and writes it as a flat run of steps, then saves all runs behind one index.
 * A part is the viewBox numbers followed by steps, each led by a byte: 1 sets the layer, 2 fills,
 * 3 strokes, 4 clips, 5 transforms, 6 closes the latest clip or transform, 0 ends the part. Style
 * is worked out on the way down, so every painted shape carries its final values. Add must be
 * called for all drawings before Save, which writes what has been gathered so far.
 */
using System.Globalization;
using System.Text;
using System.Xml.Linq;

namespace Pitchwright.ArtMaker;

/// <summary>Turns SVG drawings into the compact pack that the game reads.</summary>
internal sealed class Packer
{
    private const int Mark = 0x31415750;

    /// <summary>
    /// Ordinal order keeps the pack's layout the same whatever the order of Add calls or the
    /// machine's culture.
    /// </summary>
    private readonly SortedDictionary<string, byte[]> _parts = new(StringComparer.Ordinal);

    public int Count => _parts.Count;

    public void Add(string name, string svg)
    {
        var root = XDocument.Parse(svg).Root!;
        // Gathered from the whole tree first, so a clip may be defined after the element that uses
        // it. Each clipPath needs its own id, as ToDictionary throws on a repeat.
        var clips = root.Descendants().Where(e => e.Name.LocalName == "clipPath").ToDictionary(e => (string)e.Attribute("id")!);
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes, Encoding.UTF8);
        // No count is written, so a reader has to rely on the viewBox holding four numbers.
        foreach (var number in Numbers((string?)root.Attribute("viewBox") ?? "0 0 24 24"))
        {
            to.Write(number);
        }

        try
        {
            Children(root, new Style().With(root), clips, to);
        }
        catch (Exception fault) when (fault is FormatException or InvalidOperationException)
        {
            // Adds the drawing's name, which the parse errors from deeper down don't know.
            throw new InvalidDataException($"The drawing {name} can't be read: {fault.Message}", fault);
        }

        // The index holds starts but no lengths, so this byte is what marks the end of the part.
        to.Write((byte)0);
        to.Flush();
        // A later drawing with the same name replaces the earlier one.
        _parts[name] = bytes.ToArray();
    }

    public void Save(string file)
    {
        // Offsets count from the start of the pack, so the head's own length must be known first.
        // The first pass only measures it; since each offset takes four bytes whatever its value,
        // the second pass has the same length. With a single part named kits/0 the head is 4 + 4 +
        // 7 + 4 = 19 bytes, and that part starts at 19.
        using var head = new MemoryStream();
        var start = WriteHead(head, 0);
        head.SetLength(0);
        WriteHead(head, start);
        // GetFullPath gives a bare file name a folder too, where GetDirectoryName alone would
        // return an empty string.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var to = File.Create(file);
        head.WriteTo(to);
        foreach (var part in _parts.Values)
        {
            to.Write(part);
        }
    }

    private int WriteHead(MemoryStream head, int start)
    {
        // Left open, because Save goes on using the stream after this writer is disposed.
        using var to = new BinaryWriter(head, Encoding.UTF8, true);
        to.Write(Mark);
        to.Write(_parts.Count);
        // Must run in the same order as the parts are written in Save, or the offsets would point
        // at the wrong drawings.
        foreach (var (name, part) in _parts)
        {
            to.Write(name);
            to.Write(start);
            start += part.Length;
        }

        to.Flush();
        return (int)head.Length;
    }

    private static void Children(XElement parent, Style style, Dictionary<string, XElement> clips, BinaryWriter to)
    {
        foreach (var element in parent.Elements())
        {
            Write(element, style.With(element), clips, to);
        }
    }

    private static void Write(XElement element, Style style, Dictionary<string, XElement> clips, BinaryWriter to)
    {
        // Counts the clips and transforms opened here, so that each gets its closing 6 after the
        // children are written.
        var opened = 0;
        if ((string?)element.Attribute("data-layer") is { } layer)
        {
            to.Write((byte)1);
            to.Write(byte.Parse(layer, CultureInfo.InvariantCulture));
        }

        if ((string?)element.Attribute("transform") is { } transform)
        {
            to.Write((byte)5);
            foreach (var number in Matrix(transform))
            {
                to.Write(number);
            }

            opened++;
        }

        if ((string?)element.Attribute("clip-path") is { } clip)
        {
            // Cuts url(#a) down to a. Single throws unless the clipPath holds exactly one shape.
            // The clip is written after the element's own transform, so it is moved along with the
            // element.
            var shape = clips[clip["url(#".Length..^1]].Elements().Single();
            to.Write((byte)4);
            WritePath(ShapeData(shape)!, (string?)shape.Attribute("clip-rule") == "evenodd", to);
            opened++;
        }

        switch (element.Name.LocalName)
        {
            case "g":
                Children(element, style, clips, to);
                break;
            case "defs" or "title" or "desc" or "clipPath":
                break;
            default:
                var data = ShapeData(element) ?? throw new FormatException($"<{element.Name.LocalName}> isn't known here.");
                // Fill goes before stroke, so the stroke lies on top.
                Paint(2, style.Fill, style.Tint, style, data, to);
                Paint(3, style.Stroke, style.StrokeTint, style, data, to);
                break;
        }

        while (opened-- > 0)
        {
            to.Write((byte)6);
        }

        if (element.Attribute("data-layer") != null)
        {
            to.Write((byte)1);
            to.Write((byte)0);
        }
    }

    private static void Paint(byte kind, string? colour, Tint tint, Style style, string data, BinaryWriter to)
    {
        if (colour is null or "none")
        {
            return;
        }

        to.Write(kind);
        to.Write((byte)tint);
        to.Write(Colour(colour));
        to.Write(style.Alpha);
        to.Write(style.Width);
        WritePath(data, style.EvenOdd, to);
    }

    private static void WritePath(string data, bool evenOdd, BinaryWriter to)
    {
        to.Write(evenOdd);
        to.Write(data);
    }

    /// <summary>
    /// Short colours double each digit, so #abc becomes #aabbcc and then 0xFFAABBCC. The top byte
    /// is always full, as opacity travels separately in Alpha.
    /// </summary>
    private static uint Colour(string text) => text switch
    {
        "white" => 0xFFFFFFFF,
        "black" or "currentColor" => 0xFF000000,
        ['#', var r, var g, var b] => Colour($"#{r}{r}{g}{g}{b}{b}"),
        _ => 0xFF000000 | uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture),
    };

    private static string? ShapeData(XElement e)
    {
        // A missing attribute counts as 0, as in SVG.
        float N(string name) => float.Parse((string?)e.Attribute(name) ?? "0", CultureInfo.InvariantCulture);
        switch (e.Name.LocalName)
        {
            case "path":
                return (string?)e.Attribute("d");
            case "line":
                return FormattableString.Invariant($"M{N("x1")} {N("y1")}L{N("x2")} {N("y2")}");
            case "polyline":
                // Further pairs after an M are read as lines in path data, so the points need no
                // L.
                return "M" + (string?)e.Attribute("points");
            case "polygon":
                return "M" + (string?)e.Attribute("points") + "Z";
            case "circle":
                return Oval(N("cx"), N("cy"), N("r"), N("r"));
            case "ellipse":
                return Oval(N("cx"), N("cy"), N("rx"), N("ry"));
            case "rect":
                var (x, y, w, h, r) = (N("x"), N("y"), N("width"), N("height"), N("rx"));
                // The rounded form takes rx for both radii and starts after the first corner: 10
                // by 6 with radius 2 has straight runs of 6, 2, -6 and -2.
                return r <= 0
                    ? FormattableString.Invariant($"M{x} {y}h{w}v{h}h{-w}Z")
                    : string.Create(CultureInfo.InvariantCulture,
                        $"M{x + r} {y}h{w - 2 * r}a{r} {r} 0 0 1 {r} {r}v{h - 2 * r}a{r} {r} 0 0 1 {-r} {r}"
                        + $"h{2 * r - w}a{r} {r} 0 0 1 {-r} {-r}v{2 * r - h}a{r} {r} 0 0 1 {r} {-r}Z");
            default:
                return null;
        }
    }

    /// <summary>
    /// Two half arcs, since a single arc that ends where it starts draws nothing.
    /// </summary>
    private static string Oval(float x, float y, float rx, float ry) =>
        FormattableString.Invariant($"M{x - rx} {y}a{rx} {ry} 0 1 1 {2 * rx} 0a{rx} {ry} 0 1 1 {-2 * rx} 0Z");

    private static float[] Numbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture))];

    private static float[] Matrix(string transform)
    {
        var result = System.Numerics.Matrix3x2.Identity;
        foreach (var step in transform.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('(');
            var n = Numbers(step[(open + 1)..]);
            var next = step[..open].Trim() switch
            {
                "translate" => System.Numerics.Matrix3x2.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => System.Numerics.Matrix3x2.CreateScale(n[0], n.Length > 1 ? n[1] : n[0]),
                "rotate" => System.Numerics.Matrix3x2.CreateRotation(n[0] * MathF.PI / 180, n.Length > 1 ? new(n[1], n[2]) : default),
                "matrix" => new System.Numerics.Matrix3x2(n[0], n[1], n[2], n[3], n[4], n[5]),
                var other => throw new FormatException($"The transform {other} isn't known here."),
            };
            // The step written last acts on the point first. With translate(10 0) scale(2), x = 1
            // becomes 2 and then 12.
            result = next * result;
        }

        return [result.M11, result.M12, result.M21, result.M22, result.M31, result.M32];
    }

    private sealed record Style
    {
        public string? Fill { get; init; } = "#000000";

        public string? Stroke { get; init; }

        public Tint Tint { get; init; }

        public Tint StrokeTint { get; init; }

        public float Alpha { get; init; } = 1;

        public float Width { get; init; } = 1;

        public bool EvenOdd { get; init; }

        /// <summary>
        /// Returns a new style for the element, leaving its parent's and siblings' untouched. A
        /// fill or stroke without a class drops the inherited tint, so a plain colour inside a
        /// tinted group stays plain; a class alone tints both. Opacity multiplies, so 0.5 within
        /// 0.5 gives 0.25, while the other values replace what was inherited.
        /// </summary>
        public Style With(XElement e)
        {
            var tint = Enum.TryParse<Tint>((string?)e.Attribute("class"), out var named) ? named : Tint.None;
            var fill = (string?)e.Attribute("fill");
            var stroke = (string?)e.Attribute("stroke");
            return this with
            {
                Fill = fill ?? Fill,
                Tint = fill != null || tint != Tint.None ? tint : Tint,
                Stroke = stroke ?? Stroke,
                StrokeTint = stroke != null || tint != Tint.None ? tint : StrokeTint,
                Alpha = Alpha * float.Parse((string?)e.Attribute("opacity") ?? "1", CultureInfo.InvariantCulture),
                Width = float.Parse((string?)e.Attribute("stroke-width") ?? Width.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture),
                EvenOdd = (string?)e.Attribute("fill-rule") is { } rule ? rule == "evenodd" : EvenOdd,
            };
        }
    }
}
