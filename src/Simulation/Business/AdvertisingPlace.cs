namespace Pitchwright.Simulation;

/// <summary>One place in the stadium that can be sold: who has it and for how much, or what it costs in coins to look for somebody.</summary>
public sealed record AdvertisingPlace(AdvertisingPlace.Status State, int SponsorID, int Amount, int Price, int PotentialIncome = 0, DateTime? Expiry = null)
{
    public enum Status
    {
        Taken,
        Free,

        /// <summary>Free, with offers on their way.</summary>
        Awaited,

        /// <summary>The stadium is too small for it.</summary>
        Locked,
    }
}
