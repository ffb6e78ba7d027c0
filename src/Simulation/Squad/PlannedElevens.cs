namespace Pitchwright.Simulation;

/// <summary>The first and second eleven with which a club plans a transfer window. Making it gives the picked players their statuses.</summary>
internal sealed class PlannedElevens
{
    private readonly List<Player> _pool;

    public PlannedElevens(Club club)
    {
        _pool = [.. club._squadController.GetPlayers()];
        Positions = GetPositions(club.GetStaffMember(StaffType.Manager)!.PreferredFormation);
        var floor = IsEarlyInWindow ? club.GetClubRating() - 3 : float.MinValue;
        First = Pick(SquadStatus.FirstString, IsFirstChoice, IsFirstChoice);
        Reserves = Pick(SquadStatus.Reserves,
            (player, position) => player.Position == position,
            (player, position) => player.GetPositionalEffectiveness(position) > SquadController.PlaysThereWell);

        bool IsFirstChoice(Player player, PlayingPosition position) => player.Position == position && player.Overall >= floor;
    }

    /// <summary>While there is time, a club is harder to please.</summary>
    public static bool IsEarlyInWindow => Today.Day <= 9 && Today.Month != 8;

    /// <summary>The position of each place in the manager's formation.</summary>
    public PlayingPosition[] Positions { get; }

    public Player?[] First { get; }

    public Player?[] Reserves { get; }

    /// <summary>Those who are in neither eleven.</summary>
    public IReadOnlyList<Player> Leftovers => _pool;

    public int FirstGaps => First.Count(player => player is null);

    public int ReserveGaps => Reserves.Count(player => player is null);

    /// <summary>The positions with empty places; the one that lacks the greatest part of its players comes first.</summary>
    public List<PlayingPosition> GetMissingPositions() =>
    [
        .. Enumerable.Range(0, Positions.Length)
            .GroupBy(place => Positions[place], place => (First[place] is null ? 1 : 0) + (Reserves[place] is null ? 1 : 0))
            .Where(gaps => gaps.Sum() > 0)
            .OrderByDescending(gaps => gaps.Average())
            .Select(gaps => gaps.Key),
    ];

    public static PlayingPosition[] GetPositions(FormationID formation) =>
        [.. Enumerable.Range(0, MatchSquad.Size).Select(place => FormationManager.GetRoleForPos(formation, place))];

    /// <summary>Takes the best who fits out of the pool; of two who are within a hundredth, the first.</summary>
    public static Player? TakeBest(List<Player> pool, Predicate<Player> fits)
    {
        Player? best = null;
        foreach (var player in pool)
        {
            if (fits(player) && (best is null || Utils.ToBigInt(player.Overall) > Utils.ToBigInt(best.Overall)))
                best = player;
        }

        if (best is not null)
            pool.Remove(best);
        return best;
    }

    private Player?[] Pick(SquadStatus status, Func<Player, PlayingPosition, bool> mayHold, Func<Player, PlayingPosition, bool> mayChallenge)
    {
        var eleven = Array.ConvertAll(Positions, position => TakeBest(_pool, player => mayHold(player, position)));
        for (var place = eleven.Length - 1; place >= 0; place--)
        {
            var position = Positions[place];
            eleven[place] = SquadController.Challenge(eleven[place], position, _pool, player => mayChallenge(player, position));
            eleven[place]?.SetSquadStatus(status);
        }

        return eleven;
    }
}
