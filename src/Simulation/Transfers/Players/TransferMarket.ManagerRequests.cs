namespace Pitchwright.Simulation;

/// <summary>The market never bids for the user: whom his club's search finds, his manager asks him to sign.</summary>
public sealed partial class TransferMarket
{
    private const int MatchingDaysOfARequest = 5;

    private static readonly Mail.MailType[] s_requestMailsByPriority =
    [
        Mail.MailType.ManagerSigningReq1stString, Mail.MailType.ManagerSigningReqReserve,
        Mail.MailType.ManagerSigningReq1stStringUpgrade, Mail.MailType.ManagerSigningReqReserveUpgrade,
    ];

    private List<SearchRequest> _prevManagerRequests = [];
    private SearchRequest? _currentManagerRequest;
    private int _manReqDeadline;

    public bool IsManagerReqActive() => _currentManagerRequest is not null;

    public void SetManagerRequest(Player target, TransferPrio status)
    {
        _currentManagerRequest = new SearchRequest(target._pID, status);
        _prevManagerRequests.Add(_currentManagerRequest);
        _manReqDeadline = MatchingDaysOfARequest;
        if (MyClub?.GetStaffMember(User.PlayingInManagerRole ? StaffType.Scout : StaffType.Manager) is not { } speaker
            || speaker is { IsCaretaker: true, Position: StaffType.Scout })
            return;

        if (status != TransferPrio.U23Squad)
            MailManager.Instance.AddMail(s_requestMailsByPriority[(int)status], speaker.Name, expiry: 5, action: MailAction.Attention, player: target);
        AddShortlistedPlayer(target, speaker.Position);
    }

    public void ClearManagerRequest(bool adjustMorale)
    {
        if (adjustMorale && MyClub is { } club)
        {
            var hasCome = club._squadController.GetPlayers().Any(player => player._pID == _currentManagerRequest?.playerID);
            club.GetStaffMember(StaffType.Manager)?.AdjustMorale(hasCome ? 0.25f : -0.25f);
        }

        (_currentManagerRequest, _manReqDeadline) = (null, 0);
    }

    /// <summary>Whether he is asked for now, or was in one of the last two requests.</summary>
    public bool WasPlayerRecentManagerRequest(int playerID, out TransferPrio priority)
    {
        var found = _prevManagerRequests.Where(request => request.priority != TransferPrio.U23Squad).TakeLast(2).Append(_currentManagerRequest)
            .LastOrDefault(request => request?.playerID == playerID);
        priority = found?.priority ?? TransferPrio.FirstString;
        return found is not null;
    }

    /// <summary>In this window.</summary>
    public bool HasManagerAskedFor(PlayingPosition position) => _prevManagerRequests.Exists(request =>
        request.priority != TransferPrio.U23Squad && DataManager.Instance.GetPlayer(request.playerID)?.Position == position);

    public bool WasU23ManagerRequest(int playerID) => _prevManagerRequests.Contains(new SearchRequest(playerID, TransferPrio.U23Squad));

    private void CountDownManagerRequest()
    {
        if (IsManagerReqActive() && _manReqDeadline > 0 && --_manReqDeadline == 0)
            ClearManagerRequest(adjustMorale: true);
    }
}
