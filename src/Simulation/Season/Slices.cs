using System.Collections;
using System.Diagnostics;

namespace Pitchwright.Simulation;

/// <summary>Spreads work on the whole world over frames, so that the screen keeps moving. What is done, and in which order, stays the same.</summary>
internal static class Slices
{
    private static readonly TimeSpan s_length = TimeSpan.FromMilliseconds(12);

    public static IEnumerator<object?> EachClub(Action<Club> work) => Each(DataManager.Instance.Clubs, work);

    /// <summary>Lets a frame pass wherever a piece of the work ends and the frame has had its share: many short pieces are a long one, too.</summary>
    public static IEnumerator<object?> Paced(IEnumerator work)
    {
        var isRepeatable = GameSession.Current.Scheduler.IsRepeatable;
        var pieces = new Stack<IEnumerator>([work]);
        var start = Stopwatch.GetTimestamp();
        try
        {
            while (pieces.TryPeek(out var piece))
            {
                if (!piece.MoveNext())
                {
                    pieces.Pop();
                    (piece as IDisposable)?.Dispose();
                }
                else if (piece.Current is IEnumerator inner)
                {
                    pieces.Push(inner);
                }
                else
                {
                    yield return piece.Current;
                    start = Stopwatch.GetTimestamp();
                }

                if (isRepeatable || Stopwatch.GetElapsedTime(start) < s_length)
                    continue;
                yield return null;
                start = Stopwatch.GetTimestamp();
            }
        }
        finally
        {
            while (pieces.TryPop(out var piece))
                (piece as IDisposable)?.Dispose();
        }
    }

    /// <summary>A slice ends by the clock; where frames must not depend on one, halfway through the work.</summary>
    public static IEnumerator<object?> Each<T>(IReadOnlyList<T> items, Action<T> work)
    {
        var isRepeatable = GameSession.Current.Scheduler.IsRepeatable;
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < items.Count; i++)
        {
            work(items[i]);
            if (isRepeatable ? i != items.Count / 2 : Stopwatch.GetElapsedTime(start) < s_length)
                continue;
            yield return null;
            start = Stopwatch.GetTimestamp();
        }
    }
}
