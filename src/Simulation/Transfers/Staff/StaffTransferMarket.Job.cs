namespace Pitchwright.Simulation;

/// <summary>What ends on the market when the user leaves a club or takes one over.</summary>
public sealed partial class StaffTransferMarket
{
    internal void ForgetJob() => _openPlayerBids.Clear();

    /// <summary>The same as for players; the money behind each offer is free again, and who has made it to the club's staff looks for others.</summary>
    internal void EndOffersOf(Club club)
    {
        foreach (var (id, list) in _activeOffers.ToArray())
        {
            foreach (var offer in list.offers.FindAll(offer => offer._club == club || list.offeree._currentClub == club))
            {
                Release(offer);
                SearchAgain(offer, list.offeree);
                list.offers.Remove(offer);
            }
            if (list.offers.Count == 0)
                _activeOffers.Remove(id);
        }
    }
}
