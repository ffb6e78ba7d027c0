namespace Pitchwright.Game;

/// <summary>The colours that say how good something is, or which part of the team somebody belongs to.</summary>
public static class Shades
{
    private static readonly (float From, Colour Colour)[] Ratings =
        [(80, Theme.Good), (70, Theme.Fair), (60, Theme.Middling), (50, Theme.Poor), (float.NegativeInfinity, Theme.Bad)];

    private static readonly (float From, Colour Colour)[] Marks =
        [(8, Theme.Good), (7, Theme.Fair), (6, Theme.Middling), (5, Theme.Poor), (float.NegativeInfinity, Theme.Bad)];

    /// <summary>A player's, a staff member's or a club's rating.</summary>
    public static Colour OfRating(float rating) => At(Ratings, rating);

    /// <summary>A mark for a match, up to 10.</summary>
    public static Colour OfMatchRating(float mark) => At(Marks, MathF.Round(mark * 10) / 10);

    /// <summary>Fitness, confidence and whatever else is full at 100.</summary>
    public static Colour OfCondition(float percent) => OfRating(percent);

    public static Colour OfMorale(float morale) => Utils.GetMoraleState(morale) switch
    {
        Utils.MoraleState.VeryHappy => Theme.Good,
        Utils.MoraleState.Happy => Theme.Fair,
        Utils.MoraleState.Okay => Theme.Middling,
        Utils.MoraleState.Unhappy => Theme.Poor,
        _ => Theme.Bad,
    };

    public static Colour OfRole(PlayerRole role) => role switch
    {
        PlayerRole.GoalKeeper => Theme.Middling,
        PlayerRole.Defender => Theme.Information,
        PlayerRole.Midfielder => Theme.Good,
        PlayerRole.Forward => Theme.Bad,
        _ => Theme.Faint,
    };

    private static Colour At((float From, Colour Colour)[] steps, float value) => steps.First(step => !(value < step.From)).Colour;
}
