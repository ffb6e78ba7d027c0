namespace Pitchwright.World;

/// <summary>A club on its way into the world: how good its squad shall be, and where its people come from.</summary>
public sealed record ClubPlan(Club Club, CountryList Country, float Rating, int HomePlayers)
{
    /// <summary>The nationality of the next to join; the higher <paramref name="loyalty"/>, the more come from home.</summary>
    public string DrawNationality(Rng rng, int loyalty = 0) =>
        rng.Range(0, 100) < HomePlayers + loyalty ? Utils.GetNationality(Country.Country) : Country.DrawForeigner(rng);
}
