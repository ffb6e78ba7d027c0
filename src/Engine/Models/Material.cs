namespace Pitchwright.Engine;

/// <summary>What a face of a model is made of. A colour that is not solid lets the light through; one that glows needs none.</summary>
public readonly record struct Material(Colour Colour, bool Glows = false)
{
    public static implicit operator Material(Colour colour) => new(colour);

    /// <summary>The same, darker below 1 and lighter above.</summary>
    public Material Times(float light) => this with { Colour = new(Colour.R * light, Colour.G * light, Colour.B * light, Colour.A) };
}
