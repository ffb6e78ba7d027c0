namespace Pitchwright.Simulation;

/// <summary>The user's bids for players, and the few offers that he can make in a day.</summary>
public sealed partial class TransferMarket
{
    public const int maxDailyOffers = 4;

    /// <summary>After this many bids in a window a club no longer listens.</summary>
    public const int MaxBids = 3;

    /// <summary>A bid that nothing has come of ends after this many days.</summary>
    internal const int DaysOfABid = 4;

    private const int DaysToMissOneMan = 30;

    private OrderedDictionary<int, PlayerBidDetails> _openPlayerBids = [];
    private int _offersMadeToday;

    public void PlayerTransferBidMade(Player player, int fee, bool accepted, bool newBid)
    {
        var bid = GetOrAddBid(player);
        if (newBid || bid.numBids == 0)
            bid.numBids++;
        bid.state = accepted ? PlayerBidState.feeAccepted : PlayerBidState.none;
        bid.timeStamp = Today;
        if (accepted || !IsUsersOfferWaiting(player._pID))
            bid.fee = fee;
    }

    public void StopPlayerTransferBidsThisWindow(Player player) => BidFor(player)?.numBids = MaxBids;

    public void PlayerWagesProposed(Player player, bool rejectedOutright)
    {
        var bid = GetOrAddBid(player);
        if (bid.state == PlayerBidState.none)
        {
            bid.timeStamp = Today;
            bid.numBids++;
            if (!IsUsersOfferWaiting(player._pID))
                bid.fee = 0;
            if (rejectedOutright)
                return;
        }

        bid.state = PlayerBidState.wagesProposed;
    }

    public int GetNumPlayerBids(Player player) => BidFor(player)?.numBids ?? 0;

    public bool HasHadBidAccepted(Player player) => IsPlayerBidOpen(player, out _);

    public int GetLastPlayerBidAmount(Player player) => BidFor(player)?.fee ?? 0;

    public bool IsPlayerBidOpen(Player player, out PlayerBidState state) => (state = BidFor(player)?.state ?? PlayerBidState.none) != PlayerBidState.none;

    /// <summary>Closes the bid; its count and its fee stay.</summary>
    public void ClearPlayerBid(Player player)
    {
        if (BidFor(player) is not { } bid)
            return;

        bid.state = PlayerBidState.none;
        if (player._currentClub is not { IsUsersClub: true })
            LetManagerComplain(player, delay: 1);
    }

    /// <summary>When a window opens or closes only the talks with free agents go on, and a fee that is still to be paid is kept.</summary>
    public void ClearPlayerBids()
    {
        foreach (var (id, bid) in _openPlayerBids.ToArray())
        {
            if (IsUsersOfferWaiting(id))
                continue;
            if (bid.state == PlayerBidState.none)
                _openPlayerBids.Remove(id);
            else
                EndBid(id);
        }
    }

    public void UpdatePlayerBids()
    {
        foreach (var (id, bid) in _openPlayerBids.ToArray())
        {
            if (bid.state == PlayerBidState.none || (Today - bid.timeStamp).Days < DaysOfABid || _activeOffers.ContainsKey(id))
                continue;
            EndBid(id);
        }
    }

    public void ResetDailyOffers() => _offersMadeToday = 0;

    public void PlayerOrStaffOfferMade() => _offersMadeToday++;

    public bool HasReachedMaxDailyOffers() => _offersMadeToday >= maxDailyOffers;

    /// <summary>Whether the user can do nothing more today but let the day pass.</summary>
    public bool NeedToAdvanceNow()
    {
        if (!HasReachedMaxDailyOffers() || MailManager.Instance.GetMail(unreadOnly: false).Any(mail => mail.HoldsAdvance))
            return false;

        return Today.Month is 6 or 7 || MyClub is not { } club || !FixtureManager.Instance.GetFixturesForDate(Today)
            .Exists(fixture => fixture is { _played: false, _homeTeam: not null, _awayTeam: not null } && fixture.Involves(club));
    }

    private PlayerBidDetails? BidFor(Player player) => _openPlayerBids.GetValueOrDefault(player._pID);

    private PlayerBidDetails GetOrAddBid(Player player) => BidFor(player) ?? (_openPlayerBids[player._pID] = new PlayerBidDetails());

    private bool IsUsersOfferWaiting(int playerID) => _activeOffers.TryGetValue(playerID, out var list) && list.offers.Exists(offer => offer.IsUsersOwn);

    /// <summary>It has led him to the user's club, or has failed. Talks with a free agent go on.</summary>
    private void EndBid(int playerID)
    {
        var player = DataManager.Instance.GetPlayer(playerID);
        if (player?._currentClub is { IsUsersClub: true })
            _openPlayerBids.Remove(playerID);
        else if (player?._currentClub is not null)
            FailBid(player);
    }

    private void FailBid(Player player)
    {
        SendBoardMail(Mail.MailType.YourTransferFailed, player, MailAction.Information);
        MailManager.Instance.ClearMailForPlayer(Mail.MailType.ContractOfferInterested, player);
        _openPlayerBids.Remove(player._pID);
        LetManagerComplain(player, delay: 0);
    }

    /// <summary>More often than not he minds when somebody whom he asked for doesn't come.</summary>
    private void LetManagerComplain(Player player, int delay)
    {
        if (MyClub is not { } club || User.PlayingInManagerRole || Dice.Range(0, 100) < 41 || !WasPlayerRecentManagerRequest(player._pID, out var priority))
            return;

        var type = priority is TransferPrio.FirstString or TransferPrio.FirstStringUpgrade
            ? TickerTapeEntry.TickerTapePanelType.ManagerUnhappyNoSigning
            : TickerTapeEntry.TickerTapePanelType.ManagerDisapointedNoSigning;
        MissSigning(club.GetStaffMember(StaffType.Manager), type, player, delay);
    }

    /// <summary>A bid may fail and the manager's letter run out soon after, but he says it once.</summary>
    internal static void MissSigning(Staff? manager, TickerTapeEntry.TickerTapePanelType type, Player player, int delay)
    {
        if (SeasonMarks.Instance.TakeTurn(type, DaysToMissOneMan, player))
            TickerTapeList.Instance.NewMessage(manager, type, null, ScriptLocalization.ButtonOkay, delay, param1: player._pID);
    }
}
