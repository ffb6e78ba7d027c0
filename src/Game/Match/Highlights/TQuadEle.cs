namespace Pitchwright.Game;

/// <summary>One thing in a batch: layers of four vertices each, which are drawn one over the other.</summary>
public sealed class TQuadEle(int firstVertex, int layers)
{
    /// <summary>Its first vertex in the batch.</summary>
    public int pV { get; } = firstVertex;

    /// <summary>How many of its layers are drawn, at most as many as it was made with.</summary>
    public int iLayers { get; set; } = layers;

    /// <summary>Lower keys are drawn first.</summary>
    public int iSort { get; set; }
}
