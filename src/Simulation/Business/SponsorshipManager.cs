namespace Pitchwright.Simulation;

/// <summary>Answers for the companies that pay for shirts, boards and names, and finds one that a club doesn't have yet.</summary>
public sealed class SponsorshipManager
{
    public static SponsorshipManager Instance => GameSession.Current.SponsorshipManager;

    public string? GetSponsorName(int sponsor) => Sponsor.Find(sponsor)?.Name;

    public string? GetSponsorAgentName(int sponsor) => Sponsor.Find(sponsor)?.AgentName;

    public int GetSponsorAgentAvatar(int sponsor) => Sponsor.Find(sponsor)?.AgentAvatar ?? 0;

    public string GetSponsorShipTypeString(SponsorshipType type) => type switch
    {
        SponsorshipType.Kit => ScriptLocalization.KitSponsor,
        SponsorshipType.ShirtS => ScriptLocalization.ShirtSponsor,
        SponsorshipType.Partner1 => ScriptLocalization.PrimaryPartner,
        SponsorshipType.Partner2 => ScriptLocalization.SecondaryPartner,
        SponsorshipType.Partner3 => ScriptLocalization.RegionalPartner,
        SponsorshipType.NamingRights => ScriptLocalization.StadiumNamingRights,
        _ => "",
    };

    public string GetPremiumAdTypeString(PremiumAdvertisingType type) => type switch
    {
        PremiumAdvertisingType.ScoreboardPartner => ScriptLocalization.scoreboardPartner,
        PremiumAdvertisingType.DigitalPartner => ScriptLocalization.digitalSponsor,
        _ => "",
    };

    /// <summary>Any sponsor that has no place at this club; -1 when none is left.</summary>
    public int GenerateRandomSponsor(Club club) => GenerateRandomSponsor(GetSponsorsOf(club));

    public int GenerateRandomSponsor(int[] excludeList)
    {
        var free = Enumerable.Range(0, Sponsor.All.Count).Except(excludeList).ToList();
        return free.Count == 0 ? Sponsor.None : Dice.Pick(free);
    }

    /// <summary>The first, second or third free sponsor after that one; the search goes round the list once.</summary>
    public int GetNextRandomSponsor(Club club, int lastSponsor)
    {
        var steps = Dice.Range(1, 4);
        var count = Sponsor.All.Count;
        var first = Sponsor.Find(lastSponsor) is null ? 0 : lastSponsor + 1;
        return Enumerable.Range(first, count).Select(id => id % count).Except(GetSponsorsOf(club)).Take(steps).LastOrDefault(Sponsor.None);
    }

    private static int[] GetSponsorsOf(Club club) => [.. club._financeController.sponsorshipIds, .. club._financeController._stadiumAdvertisingIds];
}
