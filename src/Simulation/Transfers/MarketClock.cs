using System.Diagnostics;

namespace Pitchwright.Simulation;

/// <summary>The kinds of a market's work.</summary>
internal enum MarketWork
{
    Search,
    Settlement,
    Chores,
}

/// <summary>Tells a measurement when a market has finished a piece of its work, and how long that took.</summary>
internal sealed class MarketClock
{
    public Action<MarketWork, TimeSpan>? Done { get; set; }

    public Lap Time(MarketWork work) => new(this, work, Stopwatch.GetTimestamp());

    public readonly struct Lap(MarketClock clock, MarketWork work, long start) : IDisposable
    {
        public void Dispose() => clock.Done?.Invoke(work, Stopwatch.GetElapsedTime(start));
    }
}
