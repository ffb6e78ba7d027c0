using System.Globalization;

namespace Pitchwright.Bench;

/// <summary>How long one market's work has taken since it was last reported.</summary>
internal sealed class MarketTimes
{
    private readonly List<(MarketWork Work, double Milliseconds)> _laps = [];

    public double TotalSeconds { get; private set; }

    public void Add(MarketWork work, TimeSpan time)
    {
        _laps.Add((work, time.TotalMilliseconds));
        TotalSeconds += time.TotalSeconds;
    }

    public void BeginSeason() => TotalSeconds = 0;

    public string Report()
    {
        var report = $"{Describe(MarketWork.Search)} {Describe(MarketWork.Settlement)}";
        _laps.Clear();
        return report;
    }

    private string Describe(MarketWork work)
    {
        var times = _laps.Where(lap => lap.Work == work).Select(lap => lap.Milliseconds).DefaultIfEmpty().ToList();
        return string.Create(CultureInfo.InvariantCulture, $"{work.ToString().ToLowerInvariant()}_ms mean {times.Average():0.0} max {times.Max():0.0}");
    }
}
