namespace Pitchwright.Game;

/// <summary>One rake of rows, in metres from the front edge of the stands and from the ground.</summary>
/// <param name="Below">Where the deck in front of it ends; the wall between the two holds the boxes.</param>
internal readonly record struct Deck(int Rows, float Rise, float Start = 0, float Floor = 1.2f, float Below = 0)
{
    public const float Tread = 1.35f;

    public float End => Start + Rows * Tread;

    public float Top => Floor + Rows * Rise;

    /// <summary>The deck behind and above this one.</summary>
    public Deck Next(int rows, float rise) => new(rows, rise, End, Top + 3.8f, Top);
}
