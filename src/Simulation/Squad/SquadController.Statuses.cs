namespace Pitchwright.Simulation;

/// <summary>Each player's standing in the squad, and how large it should be.</summary>
public sealed partial class SquadController
{
    internal const float PlaysThereWell = 0.93f;
    internal const int ProspectsAreUnder = 23;

    /// <summary>Says of everybody what the club thinks of him: first eleven, second eleven, prospect or surplus.</summary>
    public void UpdateSquadStatuses()
    {
        var formation = _parentClub.GetStaffMember(StaffType.Manager)?.PreferredFormation ?? _matchSquad._formation;
        var pool = new List<Player>(_allPlayers);
        FillEleven(formation, pool, SquadStatus.FirstString);
        FillEleven(formation, pool, SquadStatus.Reserves);
        foreach (var player in pool)
            player.SetSquadStatus(player.GetAge() < ProspectsAreUnder ? SquadStatus.Prospects : SquadStatus.Surplus);
    }

    public int GetDefaultTargetSquadSize() => 31 - _parentClub._financeController.FinancialHealth;

    public int GetTargetSquadSize() => GetDefaultTargetSquadSize() + (HasU23Manager ? 16 : 0);

    /// <summary>Everybody who isn't with the under-23s, best first.</summary>
    public List<Player> GetFirstTeamSquad()
    {
        if (!HasU23Manager)
            return [.. _allPlayers.OrderByDescending(player => player.Overall)];

        if (_allPlayers.Exists(player => player._squadStatus == SquadStatus.None))
            UpdateSquadStatuses();
        var byRating = _allPlayers.OrderByDescending(player => player.Overall).ToLookup(player => player._squadStatus == SquadStatus.Prospects);
        var firstTeam = byRating[false].ToList();
        var lowestRating = (int)(GetClubRating() * 0.85f);
        var promoted = byRating[true].Where(player => player.GetRoundedOverallRating() >= lowestRating);
        firstTeam.AddRange(promoted.Take(Math.Max(0, GetDefaultTargetSquadSize() - firstTeam.Count)));
        return firstTeam;
    }

    /// <summary>The under-23 squad, or none without a manager for it.</summary>
    public List<Player>? GetU23Squad()
    {
        if (!HasU23Manager)
            return null;

        var firstTeam = GetFirstTeamSquad().ToHashSet();
        return _allPlayers.FindAll(player => !firstTeam.Contains(player));
    }

    private bool HasU23Manager => _parentClub.GetStaffMember(StaffType.U23Manager) is not null;

    /// <summary>
    /// Each place goes to the best natural player; one who can play there too takes it if he is clearly better.
    /// The user sees who plays on Saturday, so his club counts on the same men.
    /// </summary>
    private void FillEleven(FormationID formation, List<Player> pool, SquadStatus status)
    {
        if (_parentClub.IsUsersClub)
        {
            foreach (var player in SideSelection.TakeEleven(formation, pool))
                player?.SetSquadStatus(status);
            return;
        }

        var eleven = new Player?[MatchSquad.Size];
        for (var i = 0; i < eleven.Length; i++)
        {
            var position = FormationManager.GetRoleForPos(formation, i);
            if (Best(pool, player => player.Position == position) is { } natural)
            {
                eleven[i] = natural;
                pool.Remove(natural);
            }
        }

        for (var i = eleven.Length - 1; i >= 0; i--)
        {
            var position = FormationManager.GetRoleForPos(formation, i);
            Challenge(eleven[i], position, pool, player => player.GetPositionalEffectiveness(position) > PlaysThereWell)?.SetSquadStatus(status);
        }
    }

    /// <summary>Who has the place after the best of the pool has tried for it; the loser is in the pool afterwards.</summary>
    internal static Player? Challenge(Player? holder, PlayingPosition position, List<Player> pool, Predicate<Player> mayChallenge)
    {
        if (Best(pool, mayChallenge) is not { } challenger || challenger.GetRatingForPosition(position) <= holder?.Overall + 2)
            return holder;

        pool.Remove(challenger);
        if (holder is not null)
            pool.Add(holder);
        return challenger;
    }

    private static Player? Best(List<Player> pool, Predicate<Player> fits)
    {
        Player? best = null;
        foreach (var player in pool)
        {
            if ((best is null || player.Overall > best.Overall) && fits(player))
                best = player;
        }

        return best;
    }
}
