/*
 * Shows a trophy and its shadow in a glow of concentric circles. The constructor has Find turn the
 * ID into the country, kind and tier by which AvatarManager fills the two images; when nothing is
 * found, the failure is logged and the images stay empty.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>A trophy in its own light, as large as there is room.</summary>
public sealed class TrophyPicture : Element
{
    private const int PlayerOfTheYear = 3;
    private const int RingsOfLight = 14;

    /// <param name="competitionID">None for the player of the year.</param>
    public TrophyPicture(string? competitionID)
    {
        var (trophy, shadow) = (new Image(), new Image());
        Children = [shadow, trophy];
        if (Find(competitionID) is var (country, isLeague, tier))
            AvatarManager.Instance.SetTrophy(country, isLeague, tier, trophy, shadow);
        else
            Log.Error("Competition not found");
    }

    /// <summary>
    /// Asks for no room of its own, whatever is offered, so its size has to come from the layout
    /// around it.
    /// </summary>
    protected override Vector2 Measure(float width, float height) => Vector2.Zero;

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        // The faint circles overlap and add up: the centre lies under all 14, the rim under one.
        // Radii grow in equal steps to half the shorter side.
        for (var ring = 1; ring <= RingsOfLight; ring++)
            canvas.DrawCircle(width / 2, height / 2, Math.Min(width, height) / 2 * ring / RingsOfLight, Brush.Of(Theme.Coins.WithAlpha(0.025f)));
    }

    /// <summary>
    /// A null ID is a valid question, while a null result means that no competition has this ID.
    /// Country.Max goes with the trophies that belong to no single country.
    /// </summary>
    private static (Country Country, bool IsLeague, int Tier)? Find(string? competitionID) => competitionID switch
    {
        null => (Country.Max, false, PlayerOfTheYear),
        CompetitionId.ChampionsLeague => (Country.Max, false, 1),
        CompetitionId.EuropaLeague => (Country.Max, false, 2),
        _ => CompetitionManager.Instance.FindLeagueOrCup(competitionID) is { } found ? (found._country, found is League, found._tier) : null,
    };
}
