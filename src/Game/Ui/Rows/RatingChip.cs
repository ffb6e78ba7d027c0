namespace Pitchwright.Game;

/// <summary>A rating on the colour that says how good it is.</summary>
public sealed class RatingChip : Chip
{
    public RatingChip()
    {
        (Width, Height, Corners) = (34, 24, Corner.Small);
        FontSize = Letter.Body;
    }

    /// <summary>Up to 100, rounded down; below 0 it isn't known.</summary>
    public float Rating
    {
        set => Show(value < 0 ? "?" : NumberText.Whole((int)value), value < 0 ? Theme.Faint : Shades.OfRating(value));
    }

    /// <summary>A mark for a match, up to 10.</summary>
    public float MatchRating { set => Show(NumberText.Fixed(value, 1), Shades.OfMatchRating(value)); }
}
