namespace Pitchwright.Simulation;

/// <summary>Who played, how well, and what it did to him.</summary>
public sealed partial class SquadController
{
    private const int TenMinutes = 600;
    private const int FarWorse = 2;

    private static readonly (int YellowCards, int Matches)[] s_bans = [(5, 1), (10, 2), (15, 3)];

    public List<Player> GetLastStartingEleven() => _lastStartingEleven;

    public List<Player> GetLastStartingSubs() => _lastStartingSubs;

    public List<Player> GetLastUsedSubs() => _lastStartingSubs.FindAll(HasPlayed);

    /// <summary>The eleven, then those who came on.</summary>
    public IEnumerable<Player> LastPlayed => _lastStartingEleven.Concat(GetLastUsedSubs());

    public bool WasPlayerInLastStartingEleven(Player player) => _lastStartingEleven.Contains(player);

    public bool WasPlayerOnLastSubsBench(Player player) => _lastStartingSubs.Contains(player);

    public bool PlayedLastMatch(Player player) => LastPlayed.Contains(player);

    /// <summary>Remembers who starts and who sits on the bench, and opens their records of the match.</summary>
    public void StoreMatchLineup()
    {
        _lastStartingEleven.Clear();
        _lastStartingEleven.AddRange(_matchSquad._activePlayers.OfType<Player>());
        _lastStartingSubs.Clear();
        _lastStartingSubs.AddRange(_matchSquad._reserves);
        foreach (var player in _lastStartingEleven)
        {
            player.ClearLastMatchStats();
            player._lastMatchStats._startTime = 0;
        }

        foreach (var player in _lastStartingSubs)
            player.ClearLastMatchStats();
    }

    /// <summary>A save knows who played, but not in which minute a substitute came on.</summary>
    internal void RestoreMatchLineup(IEnumerable<Player> eleven, IEnumerable<Player> usedSubs)
    {
        _lastStartingEleven.Clear();
        _lastStartingEleven.AddRange(eleven);
        _lastStartingSubs.Clear();
        _lastStartingSubs.AddRange(usedSubs);
        foreach (var player in _lastStartingSubs)
            player._lastMatchStats._startTime = 1;
    }

    /// <summary>Settles the squad after a match that lasted so many seconds.</summary>
    public void PostMatchUpdate(bool friendlyMatch, int matchDuration)
    {
        if (friendlyMatch)
            EndBansOfFriendly();
        else
            CountMatch();
        UpdateSharpness(matchDuration);
        if (!friendlyMatch)
            UpdateSeasonStatsAndBans();
    }

    /// <summary>What the game of the young sides gives and costs those who play in the user's.</summary>
    public void TrainU23Players()
    {
        if (!_parentClub.IsUsersClub)
            return;

        foreach (var player in _parentClub.GetAllPlayersInU23Match())
        {
            player.UpdateMatchModifiers();
            player.AdjustMatchSharpness(10);
            player.DecrementFitness(player.Position == PlayingPosition.GK ? Dice.Range(10, 20) : Dice.Range(90, 110));
        }
    }

    public float GetPlayerMatchPoints(Player player) => player._matchRating[0] / 100f;

    public int GetPlayerExtraMatchPoints(Player player) => player._lastMatchStats._assists + 2 * player._lastMatchStats._goals;

    /// <summary>The best of those who played, by rating, then by goals and assists.</summary>
    public float GetLastMatchStarPlayer(out Player? bestPlayer)
    {
        bestPlayer = null;
        var (points, extra) = (-1f, 0);
        foreach (var player in LastPlayed)
        {
            var (playersPoints, playersExtra) = (GetPlayerMatchPoints(player), GetPlayerExtraMatchPoints(player));
            if (playersPoints > points || (playersPoints == points && playersExtra > extra))
                (bestPlayer, points, extra) = (player, playersPoints, playersExtra);
        }

        return points;
    }

    /// <summary>The weakest of those who started.</summary>
    public float GetLastMatchWorstPlayer(out Player? worstPlayer)
    {
        worstPlayer = _lastStartingEleven.MinBy(GetPlayerMatchPoints);
        return worstPlayer is null ? -1 : GetPlayerMatchPoints(worstPlayer);
    }

    /// <summary>Whom people talk about after a win: of those about as good as the best, whoever scored most. Two goals make up for any mark.</summary>
    public Player? GetLastMatchHero()
    {
        var best = GetLastMatchStarPlayer(out _);
        return LastPlayed.Where(player => GetPlayerMatchPoints(player) >= best - 1 || player._lastMatchStats._goals > 1)
            .MaxBy(player => (player._lastMatchStats._goals, GetPlayerMatchPoints(player)));
    }

    /// <summary>Who is blamed for a defeat. Every goal spoils the keeper's mark, so he has to be far worse than the others.</summary>
    public Player? GetLastMatchCulprit() =>
        _lastStartingEleven.MinBy(player => GetPlayerMatchPoints(player) + (player.Position == PlayingPosition.GK ? FarWorse : 0));

    private static bool HasPlayed(Player player) => player._lastMatchStats._startTime >= 0;

    private void CountMatch()
    {
        foreach (var player in _allPlayers)
        {
            player.UpdateAvailabilityStat();
            if (player.IsSuspended())
                player.DecrementSuspension();
        }

        GetLastMatchStarPlayer(out var star);
        star?.IncrementStarPlayerStat();
    }

    /// <summary>Whoever is sent off in a friendly misses the rest of it and no more.</summary>
    private void EndBansOfFriendly()
    {
        foreach (var player in _lastStartingEleven.Concat(_lastStartingSubs).Where(player => player._lastMatchStats._redCards > 0 && player.IsSuspended()))
            player.DecrementSuspension();
    }

    private void UpdateSharpness(int matchDuration)
    {
        foreach (var player in _allPlayers)
            player.AdjustMatchSharpness(GetSharpnessGain(player, matchDuration));
    }

    /// <summary>Who wasn't picked still carries the record of an earlier match, which must not count again.</summary>
    private int GetSharpnessGain(Player player, int matchDuration)
    {
        var wasPicked = WasPlayerInLastStartingEleven(player) || WasPlayerOnLastSubsBench(player);
        if (!wasPicked || !HasPlayed(player))
            return -4;

        var (start, end) = (player._lastMatchStats._startTime, player._lastMatchStats._endTime);
        return Math.Clamp(((start < end ? end : matchDuration) - start) / TenMinutes, 0, 10);
    }

    private void UpdateSeasonStatsAndBans()
    {
        foreach (var player in _lastStartingEleven.Concat(_lastStartingSubs).Where(HasPlayed))
        {
            player.UpdateSeasonStats();
            if (player._lastMatchStats._yellowCards == 0)
                continue;

            foreach (var (yellowCards, matches) in s_bans)
            {
                if (player._seasonStats._yellowCards == yellowCards)
                    player.SuspendPlayer(matches, false, yellowCards);
            }
        }
    }
}
