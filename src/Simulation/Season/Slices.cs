using System.Diagnostics;

namespace Pitchwright.Simulation;

/// <summary>Spreads work on the whole world over frames, so that the screen keeps moving. What is done, and in which order, stays the same.</summary>
internal static class Slices
{
    private static readonly TimeSpan s_length = TimeSpan.FromMilliseconds(12);

    public static IEnumerator<object?> EachClub(Action<Club> work) => Each(DataManager.Instance.Clubs, work);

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
