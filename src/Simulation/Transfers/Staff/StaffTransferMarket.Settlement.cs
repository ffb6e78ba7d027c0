namespace Pitchwright.Simulation;

/// <summary>Offers for staff, and the day on which the best one wins. A fee is withheld here, and released here, once.</summary>
public sealed partial class StaffTransferMarket
{
    private const int TermOfAHire = 2;
    private const int FirstDayOfTheTable = 150;
    private const int DaysBetweenApproaches = 60;
    private const int DaysBetweenApproachesForOneMan = 90;

    private static readonly Mail.MailType[] s_approachMails =
        [Mail.MailType.StaffApproachRequest, Mail.MailType.StaffApproachStaffRequest, Mail.MailType.StaffWantsBetterDeal];

    public bool HasOfferBeenMadeForStaffMember(Staff staffMember) => _activeOffers.ContainsKey(staffMember.StaffID);

    /// <summary>Whether the user's club waits for the answer of somebody in that role.</summary>
    public bool OpenOffersForStaffInThisRole(StaffType role) =>
        _activeOffers.Values.Any(list => list.offeree.Position == role && list.offers.Exists(offer => offer._club.IsUsersClub));

    /// <summary>
    /// Files an offer and withholds its fee; that of the user's own is the compensation that he has agreed. The user isn't asked for his people again and
    /// again: an offer without a letter is lost at the next settlement.
    /// </summary>
    public void MakeOffer(Staff offeree, StaffTransferOffer offer)
    {
        if (offer.IsUsersOwn)
            offer._feeAmount = offeree._currentClub is null ? 0 : GetLastPlayerBidAmount(offeree);
        offer._offeree = StaffCopy.Of(offeree);
        offer._club._financeController.WitholdTransferFunds(offer._feeAmount);

        var isFirst = _activeOffers.TryAdd(offeree.StaffID, new StaffOfferList { offeree = offeree });
        _activeOffers[offeree.StaffID].offers.Add(offer);
        if (isFirst && offeree._currentClub is { IsUsersClub: true } && MayAskUserFor(offeree))
        {
            MailManager.Instance.AddMail(Mail.MailType.StaffApproachRequest, offer._club.ClubName, expiry: 14, action: MailAction.Attention,
                staff: offeree, club: offer._club, value1: offer._feeAmount, value2: offer._wageAmount);
        }
    }

    public void WithdrawUsersOffer(Staff offeree)
    {
        if (!_activeOffers.TryGetValue(offeree.StaffID, out var list))
            return;

        list.offers.FindAll(offer => offer.IsUsersOwn).ForEach(Release);
        list.offers.RemoveAll(offer => offer.IsUsersOwn);
        if (list.offers.Count == 0)
            _activeOffers.Remove(offeree.StaffID);
    }

    public void ProcessOffers()
    {
        using var lap = Clock.Time(MarketWork.Settlement);
        foreach (var (id, list) in _activeOffers.ToArray())
        {
            if (list.offeree._currentClub is { IsUsersClub: true })
                SettleApproach(list);
            else
                Settle(list);
            if (list.offers.Count == 0)
                _activeOffers.Remove(id);
        }
    }

    public void InformMyClubIfNeeded(Club? joinedClub, bool anyBidsFromOurClub, Staff staff)
    {
        var hasWon = joinedClub is { IsUsersClub: true };
        if (!hasWon && !anyBidsFromOurClub)
            return;

        MailManager.Instance.AddMail(hasWon ? Mail.MailType.ContractOfferAccepted : Mail.MailType.ContractRejectedOutBid,
            Utils.GetAgentName(staff), expiry: 14, action: MailAction.Attention, staff: staff);
        if (!hasWon)
            ClearPlayerBid(staff);
    }

    /// <summary>How much he likes an offer; he takes none below 1.</summary>
    internal static int GetScore(Staff staff, StaffTransferOffer offer)
    {
        var minimum = staff.GetMinimumWage();
        if (minimum > offer._wageAmount)
            return 0;
        if (staff.ClubID == ClubIds.FreeAgents)
            return (int)MathF.Floor((offer._wageAmount / minimum - 1) * 10) + 1 + Math.Max(1, 2 * (6 - offer._club.GetTier(applyLowerLimit: true)));
        if (staff._currentClub is not { } present)
        {
            Log.Error("Null Club");
            return 0;
        }

        if (!IsAgreedWith(present, offer) && offer._feeAmount < GetCompensationFloor(staff, present))
            return 0;
        var raise = staff.Wage == 0 ? 0 : (int)MathF.Floor(((float)offer._wageAmount / staff.Wage - 1) * 20);
        return raise + offer._club.GetClubRating() - present.GetClubRating() + GetStepUp(present, offer._club);
    }

    /// <summary>The first offer for one of the user's staff waits for as long as one of its mails does; all others are lost.</summary>
    private static void SettleApproach(StaffOfferList list)
    {
        var waiting = s_approachMails.Any(type => MailManager.Instance.DoesMailForStaffExist(type, list.offeree)) ? 1 : 0;
        foreach (var offer in list.offers.Skip(waiting))
        {
            Release(offer);
            SearchAgain(offer, list.offeree);
        }

        list.offers.RemoveRange(waiting, list.offers.Count - waiting);
    }

    private static bool MayAskUserFor(Staff member)
    {
        const Mail.MailType letter = Mail.MailType.StaffApproachRequest;
        var marks = SeasonMarks.Instance;
        if (marks.WasLately(letter, DaysBetweenApproachesForOneMan, member.StaffID) || !marks.TakeTurn(letter, DaysBetweenApproaches))
            return false;

        marks.Note(letter, member.StaffID);
        return true;
    }

    private void Settle(StaffOfferList list)
    {
        var staff = list.offeree;
        var valid = list.offers.FindAll(offer => !offer.IsVoid);
        var winner = FindWinner(list, valid);
        list.offers.ForEach(Release);
        list.offers.Clear();
        foreach (var offer in valid.Where(offer => offer != winner))
            SearchAgain(offer, staff);

        winner?._club._staffController.Hire(staff, winner._wageAmount, staff._currentClub is null ? 0 : winner._feeAmount,
            winner._term > 0 ? winner._term : TermOfAHire, winner._signingOnFee);
        if (winner?._linkedRequest is { } request)
            RemoveSearchRequest(request);
        InformMyClubIfNeeded(winner?._club, valid.Exists(offer => offer._club.IsUsersClub), staff);

        // What the user has agreed with his old club doesn't bind the new one.
        if (winner is { _club.IsUsersClub: false } && HasHadBidAccepted(staff))
            Expire(staff);
    }

    /// <summary>Somebody who has joined one of the bidders meanwhile, or taken up another role, is no longer to be had.</summary>
    private static StaffTransferOffer? FindWinner(StaffOfferList list, List<StaffTransferOffer> valid)
    {
        var staff = list.offeree;
        if (list.offers.Exists(offer => offer._club == staff._currentClub))
            return null;

        var (winner, score) = valid.Where(offer => (offer._linkedRequest?._type ?? staff.Position) == staff.Position)
            .Select(offer => (Offer: offer, Score: GetScore(staff, offer))).DefaultIfEmpty().MaxBy(scored => scored.Score);
        return score > 0 ? winner : null;
    }

    /// <summary>The user's offer is filed only once the man's club has accepted its compensation.</summary>
    private static bool IsAgreedWith(Club present, StaffTransferOffer offer) => offer.IsUsersOwn && offer._offeree?.ClubID == present.ClubID;

    private static long GetCompensationFloor(Staff staff, Club present) =>
        (staff.GetRemainingContract() + 10) * (long)((1 + 0.1f * (staff.Rating - present.GetClubRating())) * staff.Wage) / 2;

    /// <summary>How much higher the other club stands: by its league, else by what is expected of it, or later in the season by the table.</summary>
    private static int GetStepUp(Club present, Club other)
    {
        var tiers = present.GetTier(applyLowerLimit: true) - other.GetTier(applyLowerLimit: true);
        if (tiers != 0)
            return 4 * tiers;

        var places = DateManager.Instance.dayIndex < FirstDayOfTheTable ? present.ExpectedRank - other.ExpectedRank : present._leagueRank - other._leagueRank;
        return (int)MathF.Round(0.25f * places);
    }

    private static void Release(StaffTransferOffer offer) => offer._club._financeController.ReleaseWitheldTransferFunds(offer._feeAmount);

    private static void SearchAgain(StaffTransferOffer lost, Staff staff)
    {
        if (lost.IsVoid || lost._linkedRequest is not { } request)
            return;

        request._rejectees.Add(staff.StaffID);
        (request._stage, request._searchDuration, request._active) = (TransferStage.Searching, 0, true);
    }
}
