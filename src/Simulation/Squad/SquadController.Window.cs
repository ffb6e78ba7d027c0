namespace Pitchwright.Simulation;

/// <summary>What the squad does about the transfer windows.</summary>
public sealed partial class SquadController
{
    private const int ClearsOutFrom = 20;

    /// <summary>Plans the squad anew: who plays, who is for sale, and which one player to look for.</summary>
    public void TransferWindowUpdate()
    {
        var elevens = new PlannedElevens(_parentClub);
        // These are hard to please. What the user is told of his players must agree with the squad report.
        if (_parentClub.IsUsersClub)
            UpdateSquadStatuses();
        var sale = new SurplusSale(_parentClub, elevens);
        sale.Run();
        foreach (var player in _allPlayers)
            player.UpdateValue();

        if (_activeSearch is not null || (_parentClub.IsUsersClub && TransferMarket.Instance.IsManagerReqActive()))
            return;
        _activeSearch = new PlannedSearch(_parentClub, elevens, sale).Choose();
        if (_activeSearch is not null)
            TransferMarket.Instance.AddSearchRequest(_activeSearch);
    }

    /// <summary>How good a new player should be. The best clubs, where they lack somebody, take the best there is.</summary>
    public int GetTargetTransferRating(bool premBooster)
    {
        var clubRating = _parentClub.GetClubRating();
        var target = Math.Max((clubRating + _parentClub.GetStaffMember(StaffType.Manager)!.Rating) / 2 + 4, clubRating - 3);
        return premBooster && target > 80 ? target + 15 : target;
    }

    /// <summary>Nobody lists the players of a user who manages the team himself.</summary>
    public bool CanTransferListPlayer(Player player) => player._currentClub is not { IsUsersClub: true } || !User.PlayingInManagerRole;

    /// <summary>A new window frees those who came in the last one. The user's players stay on the list on which he has put them.</summary>
    public void BeginTransferWindow()
    {
        foreach (var player in _allPlayers.Where(player => !_parentClub.IsUsersClub || !player.IsTransferListed()))
            player.ResetPlayerTransferState();
    }

    public void ResetTransferStates()
    {
        foreach (var player in _allPlayers)
            player.ResetPlayerTransferState();
    }

    /// <summary>The positions that the under-23s lack for two elevens; none if they need nobody.</summary>
    public List<PlayingPosition>? GetU23Requirements()
    {
        if (_parentClub.GetStaffMember(StaffType.U23Manager) is not { } manager || _allPlayers.Count >= GetTargetSquadSize())
            return null;

        var pool = _allPlayers.FindAll(player => player._squadStatus is not (SquadStatus.FirstString or SquadStatus.Reserves) && player.GetAge() < 24);
        return FindGaps(manager.PreferredFormation, pool) ?? FindGaps(manager.PreferredFormation, pool);
    }

    /// <summary>In December a club that runs itself pays off those for whom it has no use.</summary>
    public void ForceReleaseSurplus()
    {
        UpdateSquadStatuses();
        if (_parentClub.IsUsersClub || _allPlayers.Count < ClearsOutFrom)
            return;

        PayOff(player => player._squadStatus == SquadStatus.Surplus && player.Overall < _parentClub.GetClubRating() - 1, ClearsOutFrom);
        var target = GetTargetSquadSize();
        if (_allPlayers.Count > target)
        {
            PayOff(player => player._squadStatus == SquadStatus.Reserves && player.Overall < _parentClub.GetClubRating() - 3
                && player._seasonStats._matchesPlayed < 10, target);
        }
    }

    /// <summary>Takes one eleven out of the pool; answers with its empty places if that fails.</summary>
    private static List<PlayingPosition>? FindGaps(FormationID formation, List<Player> pool)
    {
        var gaps = new List<PlayingPosition>();
        foreach (var position in PlannedElevens.GetPositions(formation))
        {
            if (PlannedElevens.TakeBest(pool, player => player.Position == position) is null)
                gaps.Add(position);
        }

        if (gaps.Count > 0 && pool.Count == 0)
            return gaps;
        for (var i = gaps.Count - 1; i >= 0 && pool.Count > 0; i--)
        {
            var position = gaps[i];
            if (Best(pool, player => player.GetPositionalEffectiveness(position) > PlaysThereWell) is not { } standIn)
                return gaps;
            pool.Remove(standIn);
            gaps.RemoveAt(i);
        }

        return null;
    }

    private void PayOff(Predicate<Player> isUnwanted, int untilFewerThan)
    {
        foreach (var player in _allPlayers.ToList())
        {
            if (_allPlayers.Count < untilFewerThan)
                return;
            if (!player.IsOnLoan() && player.GetContractExpiryYear() <= Today.Year + 1 && isUnwanted(player))
                ReleasePlayer(player, true, null, 0);
        }
    }
}
