namespace Pitchwright.Simulation;

/// <summary>Where an answer takes the player.</summary>
public abstract record Destination
{
    public sealed record Screen(ScreenID ID) : Destination;

    public sealed record Stadium : Destination;

    public sealed record PlayerCard(Player Player) : Destination;

    public sealed record StaffCard(Staff Staff) : Destination;

    /// <summary>The tactics that he would like a manager to play.</summary>
    public sealed record Tactics(Staff Manager) : Destination;

    /// <summary>The vacancies that his agent finds.</summary>
    public sealed record JobSearch(bool HigherRated, bool PreferredCountry) : Destination;

    /// <summary>The ways to earn coins.</summary>
    public sealed record Coins : Destination;

    public sealed record WebPage(string Link) : Destination;
}
