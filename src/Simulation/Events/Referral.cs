namespace Pitchwright.Simulation;

/// <summary>Where an answer takes the user.</summary>
public abstract record Referral
{
    public sealed record Screen(ScreenID ID) : Referral;

    public sealed record Stadium : Referral;

    /// <summary>The form that sends the scout.</summary>
    public sealed record ScoutSearch : Referral;

    public sealed record PlayerCard(Player Player) : Referral;

    public sealed record StaffCard(Staff Staff) : Referral;

    /// <summary>The tactics that he would like a manager to play.</summary>
    public sealed record Tactics(Staff Manager) : Referral;

    /// <summary>The vacancies that his agent finds.</summary>
    public sealed record JobSearch(bool HigherRated, bool PreferredCountry) : Referral;

    /// <summary>The ways to earn coins.</summary>
    public sealed record Coins : Referral;

    public sealed record WebPage(string Link) : Referral;
}
