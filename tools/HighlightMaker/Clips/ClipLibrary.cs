/*
 * Makes the clips that the table Orders asks for, where each row pairs moves and endings with a
 * number of clips. Write fills the rows in parallel: Fill gets one playable take after another
 * from FirstGood, has a ClipFile write it and keeps its index entry. After that, Write groups the
 * entries by outcome and writes the index. Each row has its own dice and its own outlines; what
 * the rows share is the package, whose Write they call from several threads.
 */
using System.Globalization;
using System.Text;
using static Pitchwright.Game.HighlightsDB;
using static Pitchwright.HighlightMaker.Ending;

namespace Pitchwright.HighlightMaker;

/// <summary>Plays takes until every kind of chance has its clips, and writes them with their index.</summary>
internal static class ClipLibrary
{
    /// <summary>After so many bad takes, a clip is tried with the next move and ending.</summary>
    private const int Patience = 60;

    /// <summary>
    /// Repeated entries are weights: clip n begins with entry n modulo the length, so Goal comes up
    /// 5 times in 7. The lengths 7 and 11 share no factor with the numbers of moves (12, 8, 6, 5, 3
    /// and 1), so a move meets a different ending each time round.
    /// </summary>
    private static readonly Ending[] Goals = [Goal, Goal, InOffKeeper, Goal, Goal, InOffPost, Goal];
    private static readonly Ending[] Saves = [Caught, Parried, Caught, TippedOver, Caught, Parried, PushedWide];
    private static readonly Ending[] Misses = [Wide, Over, Wide, Wide, Over, Woodwork, Wide, Over, Wide, Wide, Over];

    private static readonly (Move[] Moves, Ending[] Endings, int Count)[] Orders =
    [
        (Moves.Short, Goals, 48), (Moves.Short, Saves, 36), (Moves.Short, Misses, 60),
        (Moves.Long, Goals, 16), (Moves.Long, Saves, 24), (Moves.Long, Misses, 64),
        (Moves.Crosses, Goals, 18), (Moves.Crosses, Saves, 12), (Moves.Crosses, Misses, 18),
        (Moves.Corners, Goals, 12), (Moves.Corners, Saves, 12), (Moves.Corners, Misses, 15),
        (Moves.FreeKicks, Goals, 18), (Moves.FreeKicks, Saves, 24), (Moves.FreeKicks, Misses, 45),
        (Moves.Penalties, [Goal], 12), (Moves.Penalties, [Caught, Parried, PushedWide], 12), (Moves.Penalties, [Wide, Over, Woodwork], 12),
        (Moves.Rebounds, [Goal], 12), (Moves.Rebounds, Saves, 12), (Moves.Rebounds, Misses, 12),
        (Moves.Fouls, [Foul], 12),
    ];

    /// <returns>A line for each clip: what it shows, and what was wrong with the takes before it.</returns>
    public static string Write(Package package)
    {
        var made = new List<(Outcome Outcome, THDBEntry Entry, string Story)>[Orders.Length];
        // Each row fills its own slot, so the index keeps the order of the rows whichever thread
        // ends first.
        Parallel.For(0, Orders.Length, order => made[order] = Fill(order, package));
        var clips = made.SelectMany(list => list).ToLookup(clip => clip.Outcome);
        package.Write(IndexPath, writer =>
        {
            for (var outcome = Outcome.Goal; outcome < Outcome.Count; outcome++)
            {
                // An outcome without clips still gets its count, 0, because a lookup answers an
                // unknown key with an empty sequence.
                writer.Write(clips[outcome].Count());
                foreach (var (_, entry, _) in clips[outcome])
                    writer.Write([.. Encoding.ASCII.GetBytes(entry.sName), entry.iAction, entry.iBuildUp, entry.iQuality]);
            }
        });
        return string.Concat(made.SelectMany(list => list).Select(clip => $"{clip.Entry.sName} {clip.Story}\n"));
    }

    private static List<(Outcome, THDBEntry, string)> Fill(int order, Package package)
    {
        var (moves, endings, count) = Orders[order];
        // The seed depends on the row alone, not on the threads. One draw more or less in a take
        // changes all that is drawn after it in the same row.
        var dice = new Rng((ulong)(1872 + order));
        var (clips, kept) = (new List<(Outcome, THDBEntry, string)>(), new List<Vector3[]>());
        while (clips.Count < count)
        {
            var (faults, n) = (new List<string>(), clips.Count);
            // The ending changes with every turn, the move with every second one: clip 10 of 12
            // moves and 7 endings has at turn 3 move (10 + 1) % 12 = 11 and ending (10 + 3) % 7 =
            // 6.
            var take = FirstGood(turn => new(moves[(n + turn / 2) % moves.Length], endings[(n + turn) % endings.Length], dice), kept, faults);
            // A goal from row 3 with 7 clips before it is called G0307. Two digits are enough for
            // 22 rows of at most 64 clips.
            var entry = EntryOf(take, string.Create(CultureInfo.InvariantCulture, $"{take.Outcome.ToString()[0]}{order:00}{clips.Count:00}"));
            package.Write(Folder + entry.sName, new ClipFile(take, isMirrored: dice.Sign() < 0).Write);
            var thrownAway = string.Join(", ", faults.CountBy(fault => fault).Select(each => $"{each.Value} {each.Key}"));
            clips.Add((take.Outcome, entry, $"{take.Move.Name}: {take.Ending}; {thrownAway}"));
        }
        return clips;
    }

    private static Take FirstGood(Func<int, Take> begin, List<Vector3[]> kept, List<string> faults)
    {
        for (var attempt = 0; attempt < 30 * Patience; attempt++)
        {
            var take = begin(attempt / Patience);
            // Outline reads Decided and the ball after it, so it is taken only when Play has found
            // no fault.
            if ((take.Play() ?? (kept.Exists(other => IsNearCopy(Outline(take), other)) ? "near-copy" : null)) is { } fault)
            {
                faults.Add(fault);
                continue;
            }
            kept.Add(Outline(take));
            return take;
        }
        throw new InvalidOperationException($"No take of {begin(0).Move.Name} is any good: {string.Join(", ", faults.CountBy(fault => fault))}.");
    }

    /// <summary>What the eye keeps of a clip: where the ball came from, was hit, arrived and ended, and where the keeper went.</summary>
    private static Vector3[] Outline(Take take) =>
    [
        take.Ball[Math.Max(0, take.Last.Frame - Take.Rate)], take.Last.Ball, take.Ball[take.Decided], take.Ball[take.Decided + Take.Rate / 2],
        take.Keeper.Path[take.End].At(0),
    ];

    /// <summary>
    /// The five distances are added up: 0.3 yards apart at each point makes 1.5, a copy, but 0.5 at
    /// each makes 2.5.
    /// </summary>
    private static bool IsNearCopy(Vector3[] outline, Vector3[] other) => outline.Zip(other, Vector3.Distance).Sum() < 2;

    private static THDBEntry EntryOf(Take take, string name)
    {
        var quality = take.Ending == InOffKeeper && take.Move.Quality != Quality.Rebound ? Quality.OffGK : take.Move.Quality;
        // The index holds the number of the flag's bit, not the flag: a value of 4 is written as
        // 2. Quality is written as it is.
        return new(name, (byte)BitOperations.Log2((uint)take.Move.Finish), (byte)BitOperations.Log2((uint)take.Move.BuildUp), (byte)quality);
    }
}
