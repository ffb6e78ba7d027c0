namespace Pitchwright.Simulation;

/// <summary>The day on which the best offer for each player wins.</summary>
public sealed partial class TransferMarket
{
    /// <summary>Offers for the user's players are his to answer: they stay until the window closes.</summary>
    public void ProcessOffers(bool endOfWindow)
    {
        using var lap = Clock.Time(MarketWork.Settlement);
        foreach (var list in _activeOffers.Values.ToArray())
        {
            if (list.offeree._currentClub is not { IsUsersClub: true } && _activeOffers.Remove(list.offeree._pID))
                Settle(list);
        }

        ClearActiveOffers(endOfWindow);
    }

    public void ClearActiveOffers(bool endOfWindow)
    {
        foreach (var (id, list) in _activeOffers.ToArray())
        {
            if (endOfWindow || list.offeree._currentClub is not { IsUsersClub: true })
                _activeOffers.Remove(id);
        }

        if (!endOfWindow)
            return;
        foreach (var club in DataManager.Instance.Clubs)
            club._squadController.ResetTransferStates();
    }

    public void InformMyClubIfNeeded(Club? signedBy, bool anyBidsFromOurClub, Player player)
    {
        var hasWon = signedBy is { IsUsersClub: true };
        if (!hasWon && !anyBidsFromOurClub)
            return;

        MailManager.Instance.AddMail(hasWon ? Mail.MailType.ContractOfferAccepted : Mail.MailType.ContractRejectedOutBid,
            Utils.GetAgentName(player), expiry: 7, action: MailAction.Attention, player: player);
        if (!hasWon)
            ClearPlayerBid(player);
    }

    private void Settle(PlayerOfferList list)
    {
        var player = list.offeree;
        if (player.IsOnLoan())
            return;

        var anyBidsFromOurClub = list.offers.Exists(offer => offer._club.IsUsersClub);
        if (FindWinner(player, list.offers) is not var (winner, fee))
        {
            InformMyClubIfNeeded(null, anyBidsFromOurClub, player);
            return;
        }

        if (winner.IsUsersOwn && player._currentClub is not null)
            fee = GetLastPlayerBidAmount(player);

        // The loser hears first: to him the move itself would be a second piece of bad news.
        if (!winner._club.IsUsersClub)
            InformMyClubIfNeeded(winner._club, anyBidsFromOurClub, player);
        winner._club._squadController.Hire(player, winner._wageAmount, fee, winner._term > 0 ? winner._term : -1, winner._signingOnFee);
        if (winner._linkedRequest is { } request && winner._club._squadController.IsActiveRequest(request))
            RemoveSearchRequest(request);
        if (winner._club.IsUsersClub)
            InformMyClubIfNeeded(winner._club, anyBidsFromOurClub, player);
    }

    /// <summary>Somebody whom no club holds back goes where he earns most; any other where his club does.</summary>
    private (PlayerTransferOffer Offer, int Fee)? FindWinner(Player player, List<PlayerTransferOffer> offers)
    {
        var others = offers.Where(offer => offer._club != player._currentClub);
        var richest = others.MaxBy(offer => offer._wageAmount);
        if (player._currentClub is null || player.IsTransferListed())
        {
            var askingPrice = player._currentClub is null ? 0 : player.ListedValue;
            return richest is { _wageAmount: > 0 } ? (richest, askingPrice) : null;
        }

        var minimum = player.GetMinTransferFee(listed: false);
        var highest = others.Where(offer => !offer._isTooLow || offer == richest)
            .Select(offer => (Offer: offer, Fee: GetCompetingFee(player, offer, minimum))).DefaultIfEmpty().MaxBy(bid => bid.Fee);
        return highest.Fee > 0 ? highest : null;
    }

    /// <summary>No club sells to a rival for less than it has accepted from the user.</summary>
    private int GetCompetingFee(Player player, PlayerTransferOffer offer, int minimum) =>
        Math.Max(GetFee(player, offer, minimum), offer.IsUsersOwn ? GetLastPlayerBidAmount(player) : 0);

    /// <summary>The least that his club asks, and a tenth of what he is worth to the buyer; 0 if the buyer doesn't go that far.</summary>
    private static int GetFee(Player player, PlayerTransferOffer offer, int minimum)
    {
        var limit = offer._linkedRequest?._maxPrice ?? offer._maxPrice ?? int.MaxValue;
        var value = player.GetBaseValueToClub(offer._club);
        if (minimum <= 0 || minimum > limit || minimum >= value)
            return 0;
        return Round(Math.Min((int)(((float)value / minimum / 10 + 1) * minimum), limit));
    }
}
