namespace Pitchwright.Game;

/// <summary>A picture in the paper: somebody from the chest up, as large as its frame allows.</summary>
public sealed class Photograph : Element
{
    public Photograph(Portrait? face, Element behind)
    {
        var bust = new Avatar { Shoulders = true, Width = null, Height = null, AnchorMin = new(-0.12f, -0.02f), AnchorMax = new(1.12f, 0.97f) };
        (Grow, Clips) = (1, true);
        Children = [behind, bust.Showing(face)];
    }

    protected override Vector2 Measure(float width, float height) => Vector2.Zero;
}
