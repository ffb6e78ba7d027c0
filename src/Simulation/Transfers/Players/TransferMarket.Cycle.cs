namespace Pitchwright.Simulation;

/// <summary>The five days that a window goes through again and again: clubs plan, search, rest, search, and sign.</summary>
public sealed partial class TransferMarket
{
    internal const int PlanningDay = 1;
    internal const int FirstMatchingDay = 2;
    internal const int RestDay = 3;
    internal const int SettlementDay = 5;

    private const int FirstLoanAttempt = 6;
    private const int BackupAttempt = 10;
    private const int LastAttempt = 20;

    /// <summary>The day of the cycle that was worked last; 0 before the first.</summary>
    internal int SearchDay { get; private set; }

    /// <summary>Begins a transfer window.</summary>
    public void Reset()
    {
        SearchDay = 0;
        _prevManagerRequests.Clear();
    }

    /// <summary>Ends all searches with the transfer window.</summary>
    public void WipeSearches()
    {
        foreach (var requests in _searchRequests.Values)
            requests.Clear();
        _activeOffers.Clear();
        _IDIter = 0;
        _prevManagerRequests.Clear();
    }

    public void TransferWindowUpdate()
    {
        switch (++SearchDay)
        {
            case PlanningDay:
                foreach (var club in DataManager.Instance.Clubs)
                    club._squadController.TransferWindowUpdate();
                break;
            case RestDay:
                break;
            case SettlementDay:
                ProcessOffers(endOfWindow: false);
                SearchDay = 0;
                break;
            default:
                WorkMatchingDay();
                break;
        }
    }

    /// <summary>Between the windows only the user's scout is at work.</summary>
    public void OutOfTransferWindowUpdate()
    {
        if (++SearchDay == SettlementDay)
            SearchDay = 0;
        else if (SearchDay != PlanningDay)
            UpdateScoutSearches();
    }

    private void WorkMatchingDay()
    {
        using var lap = Clock.Time(MarketWork.Search);
        CountDownManagerRequest();
        UpdateScoutSearches();
        foreach (var pool in CandidatePool.ByPosition(AllPlayers, _transferList))
        {
            var requests = RequestsFor(pool.Position).ToArray();
            for (var i = requests.Length - 1; i >= 0; i--)
            {
                requests[i]._active |= SearchDay == FirstMatchingDay;
                if (requests[i]._active)
                    Match(requests[i], requests[i]._requestee!, pool);
            }
        }
    }

    private void Match(PlayerSearchRequest request, Club club, CandidatePool pool)
    {
        request._searchDuration++;
        if (request._maxPrice < 1)
            return;

        var candidates = pool.FindFor(request, club);
        if (candidates.Count == 0)
            TryOtherWays(request, club, pool);
        else if (club.IsUsersClub)
            AskUserToSign(request, candidates);
        else
            OfferFor(PickForClub(candidates, club), request, club, pool);
    }

    /// <summary>A club prefers its compatriots.</summary>
    private static Player PickForClub(List<Player> candidates, Club club)
    {
        var nationality = Utils.GetNationality(club.Country);
        return Dice.Pick(candidates.FindAll(player => player.Nationality == nationality) is { Count: > 0 } compatriots ? compatriots : candidates);
    }

    private void OfferFor(Player player, PlayerSearchRequest request, Club club, CandidatePool pool)
    {
        if (club.GetClubRating() - 25 > player.Overall)
            Log.Error("Club bidding for low player");

        var owner = player._currentClub;
        MakeOffer(player, new PlayerTransferOffer(club, player.GetWageEstimateForClub(club), request));
        request._active = false;
        if (player._currentClub != owner)
            pool.Remove(player);
    }

    private void AskUserToSign(PlayerSearchRequest request, List<Player> candidates)
    {
        candidates.RemoveAll(player => _prevManagerRequests.Exists(asked => asked.playerID == player._pID));
        if (candidates.Count == 0)
            return;

        SetManagerRequest(Dice.Pick(candidates), request._requestPriority);
        RemoveSearchRequest(request);
    }

    private void TryOtherWays(PlayerSearchRequest request, Club club, CandidatePool pool)
    {
        switch (request._searchDuration)
        {
            case >= FirstLoanAttempt and < BackupAttempt when !club.IsUsersClub && club._squadController.CanLoan():
                TryLoan(request, club, pool);
                break;
            case BackupAttempt:
                SwapToBackupSearch(request);
                break;
            case LastAttempt:
                RemoveSearchRequest(request);
                break;
        }
    }

    private void TryLoan(PlayerSearchRequest request, Club club, CandidatePool pool)
    {
        foreach (var player in pool.FindLoaneesFor(request, club).Where(player => !HasOfferBeenMadeForPlayer(player)))
        {
            var isUsers = player._currentClub is { IsUsersClub: true };
            if ((isUsers && IsKeptFromBorrowers(player)) || LoanTerms.GetShareOffered(player, club) is not { } share)
                continue;

            pool.Remove(player);
            if (isUsers)
            {
                SendLoanEnquiry(player, club, delay: 0, percent: share < player.Wage ? (int)(100L * share / player.Wage) : 100, share);
                return;
            }

            club._squadController.Loan(player, share);
            RemoveSearchRequest(request);
            return;
        }
    }
}
