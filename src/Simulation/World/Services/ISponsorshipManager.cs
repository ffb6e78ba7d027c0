namespace Pitchwright.Simulation;

/// <summary>The companies that pay for shirts, boards and names.</summary>
public interface ISponsorshipManager
{
    string? GetSponsorName(int sponsor);

    string? GetSponsorAgentName(int sponsor);

    int GetSponsorAgentAvatar(int sponsor);

    string GetSponsorShipTypeString(SponsorshipType type);

    string GetPremiumAdTypeString(PremiumAdvertisingType type);

    /// <summary>Any sponsor that has no deal with this club; -1 when none is left.</summary>
    int GenerateRandomSponsor(Club club);

    /// <summary>Another free sponsor, a little further down the list.</summary>
    int GetNextRandomSponsor(Club club, int lastSponsor);
}

public sealed partial class SilentServices : ISponsorshipManager
{
    string? ISponsorshipManager.GetSponsorName(int sponsor) => null;

    string? ISponsorshipManager.GetSponsorAgentName(int sponsor) => null;

    int ISponsorshipManager.GetSponsorAgentAvatar(int sponsor) => 0;

    string ISponsorshipManager.GetSponsorShipTypeString(SponsorshipType type) => "";

    string ISponsorshipManager.GetPremiumAdTypeString(PremiumAdvertisingType type) => "";

    int ISponsorshipManager.GenerateRandomSponsor(Club club) => -1;

    int ISponsorshipManager.GetNextRandomSponsor(Club club, int lastSponsor) => -1;
}

public static class SponsorshipManager
{
    public static ISponsorshipManager Instance => GameSession.Current.SponsorshipManager;
}
