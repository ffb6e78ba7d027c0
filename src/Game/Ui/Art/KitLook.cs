namespace Pitchwright.Game;

/// <summary>A kit as a face wears it: 0 is no club's, any other number the club's kit style plus one.</summary>
public readonly record struct KitLook(int Id, Colour First, Colour Second)
{
    /// <summary>The kit of nobody in particular.</summary>
    public KitLook(int id)
        : this(id, Colour.Grey, Colour.White)
    {
    }
}
