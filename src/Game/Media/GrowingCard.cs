namespace Pitchwright.Game;

/// <summary>A card that has its place from the start, and grows into it when its turn comes.</summary>
public abstract class GrowingCard : Element
{
    private const float lerpTime = 0.2f;

    private float scale;
    private bool lerpStarted;

    protected GrowingCard() => Scale = Vector2.Zero;

    /// <summary>Lets the cards among an element's children come, one after the other.</summary>
    public static IEnumerator OneByOne(Element holder)
    {
        foreach (var card in holder.Children.OfType<GrowingCard>().Where(card => !card.CanAdvance()).ToList())
        {
            card.StartLerp();
            yield return Wait.Until(card.CanAdvance);
        }
    }

    public virtual void StartLerp() => lerpStarted = true;

    public bool CanAdvance() => scale >= 1;

    protected override void OnFrame()
    {
        if (!lerpStarted || CanAdvance())
            return;
        scale = Math.Min(scale + Stage!.Clock.Delta / lerpTime, 1);
        Scale = new(scale);
    }
}
