namespace Pitchwright.Simulation;

/// <summary>The club's searches for the roles that nobody holds.</summary>
public sealed partial class StaffController
{
    private const int DaysAlreadySearchedForUser = 3;

    private readonly List<StaffSearchRequest> _currentSearches = [];

    public void ProcessStaffActions(bool myClub)
    {
        if (myClub)
            ProcessSearchRequestsForMyClub();
        else
            ProcessSearchRequests(false);
    }

    /// <summary>A day of a club that runs itself: it looks for whom it lacks, and makes an offer to the best who applied.</summary>
    public void ProcessSearchRequests(bool myClub)
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (IsVacant(role) && WantsA(role) && !IsSearchingFor(role))
                OpenSearch(role, 0);
        }

        for (var i = _currentSearches.Count - 1; i >= 0; i--)
        {
            if (_currentSearches[i] is { _active: false, _stage: TransferStage.ApplicantsFound, _applicants.Count: > 0 } request)
                new StaffSelection(_parentClub, request).Decide();
        }
    }

    /// <summary>The user chooses for himself: his club only keeps a search open for each vacancy.</summary>
    public void ProcessSearchRequestsForMyClub()
    {
        for (var role = StaffType.Manager; (int)role < RolesWithCaretaker; role++)
        {
            var request = StaffTransferMarket.Instance.DoesRequestExistForClub(_parentClub, role);
            if (!IsVacant(role))
            {
                if (request is not null)
                    Withdraw(request);
            }
            else if (request is null)
            {
                OpenSearch(role, DaysAlreadySearchedForUser);
            }
            else if (!request._active)
            {
                (request._stage, request._active) = (TransferStage.Searching, true);
            }
        }

        StaffTransferMarket.Instance.ProcessSearchesForMyClub();
    }

    /// <summary>Takes back a search that the market has read from a save, unless there is one for that role.</summary>
    public bool AddSearchRequest(StaffSearchRequest request)
    {
        if (IsSearchingFor(request._type))
            return false;
        _currentSearches.Add(request);
        return true;
    }

    public void ClearSearchRequests(bool removeFromMarket)
    {
        if (removeFromMarket)
            _currentSearches.ToList().ForEach(Withdraw);
        _currentSearches.Clear();
    }

    private bool WantsA(StaffType role) => role switch
    {
        StaffType.OverseasScout => _parentClub.GetTier() <= 5 && _parentClub.GetFinancialTier() <= (_parentClub.GetTier() <= 2 ? 3 : 2),
        StaffType.U23Manager => _parentClub.GetTier() <= 2 || _parentClub.GetFinancialTier() <= 2,
        _ => true,
    };

    private bool IsSearchingFor(StaffType role)
    {
        foreach (var request in _currentSearches)
        {
            if (request._type == role)
                return true;
        }

        return false;
    }

    private void OpenSearch(StaffType role, int daysSearched)
    {
        var request = new StaffSearchRequest(_parentClub, role) { _searchDuration = daysSearched };
        StaffTransferMarket.Instance.AddSearchRequest(request);
        _currentSearches.Add(request);
    }

    private void CloseSearch(StaffType role) => _currentSearches.FindAll(request => request._type == role).ForEach(Withdraw);

    private void Withdraw(StaffSearchRequest request)
    {
        (request._stage, request._active) = (TransferStage.AwaitingDeletion, false);
        request._rejectees.Clear();
        _currentSearches.Remove(request);
        StaffTransferMarket.Instance.RemoveSearchRequest(request);
    }
}
