/*
 * Plays a career through a number of seasons and prints a line for each transfer window and
 * season, with figures on the moves and the time they took. The market calls Note for its moves
 * and hands its timings to _times; PlayWindow empties the list at the start of a window and sums
 * it up at the end. Faults go to the error stream and are counted, and a single one makes Run
 * return 1. TimeLists measures the player lists once, in the world that the seasons have left.
 */
using System.Diagnostics;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Lives through seasons and says of each window who moved, for how much, and how long the market took.</summary>
internal sealed class TransfersBench
{
    private readonly List<(Player Player, Club? From, Club To, int Fee)> _moves = [];
    private readonly MarketTimes _times = new();
    private int _faults;

    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = Directory.CreateTempSubdirectory("pitchwright-transfers-");
        var club = options.Get("club", QXVUser.NoClub);
        var career = new UnseenCareer(folder.FullName, (ulong)options.Get("seed", 1), club == QXVUser.NoClub ? null : club);
        var bench = new TransfersBench();
        // Both hooks must be in place before the first season, or its moves and times would be
        // missing.
        TransferMarket.Instance.Moved += bench.Note;
        TransferMarket.Instance.Clock.Done = bench._times.Add;
        for (var season = 0; season < options.Get("seasons", 10); season++)
            bench.PlaySeason(career);

        TimeLists();
        career.Careers.FinishSaving();
        folder.Delete(recursive: true);
        return bench._faults == 0 ? 0 : 1;
    }

    /// <summary>Not the renewals, and not the boys who come up from an academy.</summary>
    private void Note(Player player, Club? from, Club to, int fee)
    {
        // A renewal also comes in with the same club on both sides; what marks a purchase is a
        // player with no time in the job and a transfer lock.
        if (from == to && player.GetTimeInJob() == 0 && player.IsTransferLocked())
            Fault($"{to.ClubName} has bought {player.PlayerName} from itself");
        // A player who comes from no club counts only if he has had one before or is over 19, so a
        // newcomer of 19 is left out.
        if (from != to && (from is not null || player.LastClubID > 0 || player.GetAge() > 19))
            _moves.Add((player, from, to, fee));
    }

    private void PlaySeason(UnseenCareer career)
    {
        var year = Today.Year;
        _times.BeginSeason();
        var kinds = PlayWindow(career, new DateTime(year, 7, 1), new DateTime(year, 9, 1));
        kinds.UnionWith(PlayWindow(career, new DateTime(year + 1, 1, 1), new DateTime(year + 1, 2, 1)));
        // Math.Sign gives 1 for a fee, 0 for a free move and -1 for a loan, so both windows
        // together must yield all three.
        if (kinds.Count < 3)
            Fault("not every kind of move was made");

        career.PlaySeason();
        var tiers = DataManager.Instance.Clubs.Where(club => club.Country == Country.England && !club.IsDummy()).GroupBy(club => club.Tier)
            .OrderBy(tier => tier.Key);
        Console.WriteLine($"season {year}/{year + 1} market_s {_times.TotalSeconds:0.00} england "
            + string.Join(" ", tiers.Select(tier => $"{tier.Average(club => club.GetClubRating()):0.0}")));
    }

    /// <summary>Answers with the kinds of moves that were made, by the sign of their fee.</summary>
    private HashSet<int> PlayWindow(UnseenCareer career, DateTime first, DateTime afterLast)
    {
        career.PlayUntil(first);
        // Drops the moves made before the window opened, which would otherwise count for this one.
        _moves.Clear();
        career.PlayUntil(afterLast);

        var squads = DataManager.Instance.Clubs.Where(club => club.ClubID != ClubIds.FreeAgents)
            .Select(club => club._squadController.GetPlayerCount()).ToList();
        Console.WriteLine($"window {first:yyyy-MM} paid {_moves.Count(move => move.Fee > 0)} free {_moves.Count(move => move.Fee == 0)}"
            + $" loans {_moves.Count(move => move.Fee < 0)} highest_fee {_moves.Max(move => move.Fee)} squads {squads.Min()}-{squads.Max()}"
            + $" free_agents {DataManager.Instance.Players.Count(player => player.ClubID == ClubIds.FreeAgents)} {_times.Report()}");
        if (squads.Min() < MatchSquad.Size)
            Fault("a club can't field eleven");
        // Loans and free moves don't count, so a player may come on loan and be bought later in
        // the same window.
        foreach (var twice in _moves.Where(move => move.Fee > 0).GroupBy(move => move.Player).Where(moves => moves.Count() > 1))
            Fault($"{twice.Key.PlayerName} was bought twice");
        return [.. _moves.Select(move => Math.Sign(move.Fee))];
    }

    private static void TimeLists()
    {
        var filter = new PlayerFilter { _interested = MyClub is not null };
        Time("filter_ms", () => filter.Sort(TransferMarket.Instance.GetAvailablePlayers(filter)));
        Time("name_search_ms", () => TransferMarket.Instance.FindPlayersByName("a"));
    }

    private static void Time(string name, Func<List<Player>> find)
    {
        var watch = Stopwatch.StartNew();
        var rows = find().Count;
        Console.WriteLine($"{name} {watch.Elapsed.TotalMilliseconds:0.0} rows {rows}");
    }

    private void Fault(string what) => Console.Error.WriteLine($"fault {++_faults} on {Today:yyyy-MM-dd}: {what}");
}
