namespace Pitchwright.Simulation;

/// <summary>Puts the right players on the cells of a formation, and seven more on the bench.</summary>
internal static class SideSelection
{
    private const int BenchSize = 7;
    private const int Free = 0;

    /// <summary>Who is worth less than this part of himself in a place only helps out there.</summary>
    private const float HelpsOutBelow = 0.8f;

    /// <summary>Fills the side; whoever is left out stays in <paramref name="candidates"/>. Without a trained keeper anybody may stand in goal.</summary>
    public static void Select(MatchSquad side, List<Player> candidates, bool hasKeeper, bool restPlayers)
    {
        Array.Clear(side._activePlayers);
        side._reserves.Clear();
        SelectKeeper(side, candidates, hasKeeper, restPlayers);
        SelectOutfield(side, candidates, restPlayers);
        SelectBench(side._reserves, candidates);
    }

    /// <summary>
    /// Takes out of the pool whom the manager would pick if everybody were fit. A place stays empty if there is nobody who could hold it for long.
    /// </summary>
    public static Player?[] TakeEleven(FormationID formation, List<Player> pool)
    {
        var eleven = new Player?[MatchSquad.Size];
        eleven[0] = TakeBest(pool, player => player.Position == PlayingPosition.GK ? Hundredths(player.Goalkeeping) : null);
        var slotOf = AssignOutfield(formation, pool, Rate);
        FillGaps(slotOf, (candidate, slot) => Rate(pool[candidate], FormationManager.GetPositionOrigin(formation, slot)));
        for (var i = slotOf.Length - 1; i >= 0; i--)
        {
            if (slotOf[i] == Free)
                continue;
            eleven[slotOf[i]] = pool[i];
            pool.RemoveAt(i);
        }

        return eleven;

        static int Rate(Player player, PitchCoord cell) => OnlyHelpsOut(player, cell) ? 0 : player.GetSelectionRatingWhenFit(cell);
    }

    /// <summary>Where nobody is left who fits a place, somebody comes over from another one that can be filled again.</summary>
    private static void FillGaps(int[] slotOf, Func<int, int, int> rate)
    {
        for (var gap = 1; gap < MatchSquad.Size; gap++)
        {
            var holder = Array.IndexOf(slotOf, gap);
            if (holder >= 0 && rate(holder, gap) > 0)
                continue;
            if (holder >= 0)
                slotOf[holder] = Free;

            var (mover, follower, gain) = (-1, -1, 0);
            for (var i = 0; i < slotOf.Length; i++)
            {
                if (slotOf[i] == Free || rate(i, gap) == 0)
                    continue;
                for (var free = 0; free < slotOf.Length; free++)
                {
                    var total = slotOf[free] == Free && rate(free, slotOf[i]) > 0 ? rate(free, slotOf[i]) + rate(i, gap) - rate(i, slotOf[i]) : 0;
                    if (total > gain)
                        (mover, follower, gain) = (i, free, total);
                }
            }

            if (mover >= 0)
                (slotOf[follower], slotOf[mover]) = (slotOf[mover], gap);
        }
    }

    private static bool OnlyHelpsOut(Player player, PitchCoord cell) =>
        player.Position != FormationManager.GetPosForPitchCoord(cell) && player.GetRatingForLocation(cell) < HelpsOutBelow * player.Overall;

    private static void SelectKeeper(MatchSquad side, List<Player> candidates, bool hasKeeper, bool restPlayers)
    {
        var keeper = TakeBest(candidates, player =>
        {
            if (hasKeeper && player.Position != PlayingPosition.GK)
                return null;
            var skill = Hundredths(player.GetGoalkeeping(true));
            return restPlayers ? skill + (int)player.Fitness - player.matchSharpness : skill;
        });
        Place(side, 0, keeper, FormationManager.GetPositionOrigin(FormationID._343, 0));
    }

    private static void SelectOutfield(MatchSquad side, List<Player> candidates, bool restPlayers)
    {
        var formation = side.GetFormation(true);
        var slotOf = AssignOutfield(formation, candidates, (player, cell) => player.GetSelectionRating(cell, restPlayers));
        for (var i = slotOf.Length - 1; i >= 0; i--)
        {
            if (slotOf[i] == Free)
                continue;
            Place(side, slotOf[i], candidates[i], FormationManager.GetPositionOrigin(formation, slotOf[i]));
            candidates.RemoveAt(i);
        }

        if (side._activePlayers.AsSpan(1).Contains(null))
            Log.Error("No valid player");
    }

    /// <summary>
    /// Slot by slot the best player for the cell. If he has a place already, he moves only when the side gains more from him
    /// here than there; the best of the free ones takes the other place. Answers with the slot of each candidate.
    /// </summary>
    private static int[] AssignOutfield(FormationID formation, List<Player> candidates, Func<Player, PitchCoord, int> rate)
    {
        var scores = new int[MatchSquad.Size][];
        var slotOf = new int[candidates.Count];
        for (var slot = 1; slot < MatchSquad.Size && slotOf.Length > 0; slot++)
        {
            var cell = FormationManager.GetPositionOrigin(formation, slot);
            var here = scores[slot] = new int[candidates.Count];
            for (var i = 0; i < here.Length; i++)
                here[i] = rate(candidates[i], cell);

            var best = BestOf(here, slotOf, freeOnly: false);
            var oldSlot = slotOf[best];
            if (oldSlot == Free)
            {
                slotOf[best] = slot;
                continue;
            }

            var there = scores[oldSlot];
            var freeHere = BestOf(here, slotOf, freeOnly: true);
            var freeThere = BestOf(there, slotOf, freeOnly: true);
            if (freeHere < 0)
            {
                if (here[best] > there[best])
                    slotOf[best] = slot;
            }
            else if ((long)here[freeHere] + there[best] > (long)there[freeThere] + here[best])
            {
                slotOf[freeHere] = slot;
            }
            else
            {
                slotOf[best] = slot;
                slotOf[freeThere] = oldSlot;
            }
        }

        return slotOf;
    }

    private static void SelectBench(List<Player> bench, List<Player> candidates)
    {
        Add(TakeBest(candidates, player => Hundredths(player.GetGoalkeeping(true))));
        for (var i = 0; i < 2; i++)
            Add(TakeBest(candidates, player => player.GetRole() == PlayerRole.Defender ? Hundredths(player.GetDefense(true)) : null));
        for (var i = 0; i < 2; i++)
            Add(TakeBest(candidates, player => player.GetRole() == PlayerRole.Midfielder ? Hundredths(player.GetPossession(true)) : null));
        Add(TakeBest(candidates, player =>
            player.GetRole() == PlayerRole.Forward ? Hundredths(player.GetAttacking(true) + player.GetFinishing(true)) : null));
        while (bench.Count < BenchSize && candidates.Count > 0)
            Add(TakeBest(candidates, player => Hundredths(player.Overall)));
        if (bench.Count <= 2)
            Log.Error("Lack of subs");

        void Add(Player? player)
        {
            if (player is not null)
                bench.Add(player);
        }
    }

    private static void Place(MatchSquad side, int slot, Player? player, PitchCoord cell)
    {
        side._activePlayers[slot] = player;
        player?.SetActivePosition(slot, cell);
    }

    /// <summary>Removes and returns the first of those with the highest score; a player without a score is passed over.</summary>
    private static Player? TakeBest(List<Player> candidates, Func<Player, int?> score)
    {
        var (best, highest) = (-1, int.MinValue);
        for (var i = 0; i < candidates.Count; i++)
        {
            if (score(candidates[i]) is { } value && (value > highest || best < 0))
                (best, highest) = (i, value);
        }

        if (best < 0)
            return null;
        var player = candidates[best];
        candidates.RemoveAt(best);
        return player;
    }

    private static int BestOf(int[] scores, int[] slotOf, bool freeOnly)
    {
        var best = -1;
        for (var i = 0; i < scores.Length; i++)
        {
            if ((!freeOnly || slotOf[i] == Free) && (best < 0 || scores[i] > scores[best]))
                best = i;
        }

        return best;
    }

    private static int Hundredths(float value) => (int)(value * 100);
}
