namespace Pitchwright.Game;

/// <summary>Where a roof begins and ends, measured like a <see cref="Deck"/>.</summary>
/// <param name="Foot">The height of the wall that it stands on.</param>
internal readonly record struct Roof(float Front, float FrontY, float Back, float BackY, float Foot)
{
    /// <summary>The roof that covers so many metres of a stand, counted from its last row.</summary>
    public static Roof Over(Deck deck, float cover) => new(deck.End - cover, deck.Top + 4.4f + cover * 0.09f, deck.End, deck.Top + 4.4f, deck.Top + 1.1f);
}
