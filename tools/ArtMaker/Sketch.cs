/*
 * Builds one SVG drawing as text. Drawing calls append elements to one buffer in the order they
 * are made, so later shapes cover earlier ones, while clip shapes gather in a second buffer that
 * ends up in the defs. Clip, Layer and Move open a group that holds whatever follows until the
 * matching End. Svg closes what is still open and joins the parts; the calls before it return the
 * sketch itself, so they can be chained.
 */
using System.Globalization;
using System.Text;

namespace Pitchwright.ArtMaker;

/// <summary>Writes one drawing as SVG, stroke by stroke.</summary>
internal sealed class Sketch(double x, double y, double width, double height)
{
    private readonly StringBuilder _body = new();
    private readonly StringBuilder _clips = new();
    /// <summary>
    /// Closing tags of the groups still open, innermost on top; End throws when there is none left.
    /// </summary>
    private readonly Stack<string> _open = new();
    private int _clipCount;

    public Sketch Fill(string d, Tint tint, double alpha = 1) => Paint(d, $"class=\"{tint}\" fill=\"{Sample(tint)}\"", alpha);

    public Sketch Fill(string d, string colour, double alpha = 1) => Paint(d, $"fill=\"{colour}\"", alpha);

    /// <summary>
    /// Even-odd filling leaves an area open where the path covers it twice, so an inner outline
    /// cuts a hole in an outer one.
    /// </summary>
    public Sketch Hole(string d, Tint tint, double alpha = 1) => Paint(d, $"class=\"{tint}\" fill=\"{Sample(tint)}\" fill-rule=\"evenodd\"", alpha);

    public Sketch Hole(string d, string colour) => Paint(d, $"fill=\"{colour}\" fill-rule=\"evenodd\"", 1);

    /// <summary>A piece of another drawing.</summary>
    public Sketch Raw(string svg)
    {
        _body.Append(svg);
        return this;
    }

    public Sketch Stroke(string d, Tint tint, double width, double alpha = 1) =>
        Paint(d, $"class=\"{tint}\" fill=\"none\" stroke=\"{Sample(tint)}\" stroke-width=\"{N(width)}\" "
            + "stroke-linecap=\"round\" stroke-linejoin=\"round\"", alpha);

    public Sketch Stroke(string d, string colour, double width, double alpha = 1) =>
        Paint(d, $"fill=\"none\" stroke=\"{colour}\" stroke-width=\"{N(width)}\" stroke-linecap=\"round\" stroke-linejoin=\"round\"", alpha);

    public Sketch Clip(string d)
    {
        // Ids run c0, c1, c2 and are unique within one sketch only.
        var id = $"c{_clipCount++}";
        _clips.Append(CultureInfo.InvariantCulture, $"<clipPath id=\"{id}\"><path d=\"{d}\"/></clipPath>");
        return Open($"clip-path=\"url(#{id})\"");
    }

    public Sketch Layer(int layer) => Open($"data-layer=\"{layer}\"");

    public Sketch Move(string transform) => Open($"transform=\"{transform}\"");

    public Sketch End()
    {
        _body.Append(_open.Pop());
        return this;
    }

    public string Svg()
    {
        // Closing the groups changes the sketch, so whatever is drawn after this call lies outside
        // them.
        while (_open.Count > 0)
        {
            End();
        }

        return $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"{N(x)} {N(y)} {N(width)} {N(height)}\"><defs>{_clips}</defs>{_body}</svg>";
    }

    /// <summary>
    /// Keeps one decimal, with a point in any culture: 3.04 becomes 3 and 45.08 becomes 45.1.
    /// </summary>
    public static string N(double value) => Math.Round(value, 1).ToString("0.#", CultureInfo.InvariantCulture);

    private Sketch Open(string attribute)
    {
        _body.Append(CultureInfo.InvariantCulture, $"<g {attribute}>");
        _open.Push("</g>");
        return this;
    }

    private Sketch Paint(string d, string look, double alpha)
    {
        // Opacity is left out from 1 upwards and otherwise goes through N, so 0.13 is written as
        // 0.1.
        _body.Append(CultureInfo.InvariantCulture, $"<path {look}{(alpha < 1 ? $" opacity=\"{N(alpha)}\"" : "")} d=\"{d}\"/>");
        return this;
    }

    private static string Sample(Tint tint) => tint switch
    {
        Tint.Skin => "#EABB84",
        Tint.SkinShade => "#D79E68",
        Tint.SkinDeep => "#A86F45",
        Tint.SkinLight => "#F6D3A6",
        Tint.Blush => "#E58F6C",
        Tint.Lip => "#C4735C",
        Tint.LipLight => "#D98A72",
        Tint.Line => "#3B2418",
        Tint.Iris => "#5B7A8C",
        Tint.Hair => "#583010",
        Tint.HairShade => "#3D200A",
        Tint.HairLight => "#7A4A20",
        Tint.Brow => "#472810",
        Tint.First => "#22804F",
        Tint.FirstShade => "#19633C",
        Tint.FirstLight => "#3C9F6B",
        Tint.Second => "#F2D25C",
        Tint.SecondShade => "#CFAE3A",
        Tint.SecondLight => "#FBE48C",
        Tint.InkSoft => "#9DB0CA",
        _ => "#FFFFFF",
    };
}
