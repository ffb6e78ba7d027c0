namespace Pitchwright.Simulation.Tests;

/// <summary>Watches a career from day to day: on which days its figures moved, and on which each mail and conversation first appeared.</summary>
internal sealed class SeasonDiary
{
    private readonly Dictionary<string, List<DateTime>> _days = [];
    private readonly Dictionary<string, double> _last = [];
    private readonly HashSet<object> _known = new(ReferenceEqualityComparer.Instance);
    private readonly (string Name, Func<double> Read)[] _figures;

    public SeasonDiary((string Name, Func<double> Read)[] figures)
    {
        _figures = figures;
        foreach (var (name, read) in figures)
            _last[name] = read();
        DateManager.Instance.DateChanged.Add(() => Look(Today.AddDays(-1)));
    }

    /// <summary>The days on which a figure rose, or with "-" before its name fell; or those of all mails or conversations whose kind begins so.</summary>
    public IReadOnlyList<DateTime> this[string name] => [.. _days.Where(noted => Matches(noted.Key, name)).SelectMany(noted => noted.Value)];

    /// <summary>To be called before what waits is thrown away.</summary>
    public void ReadPost() => ReadPost(Today);

    private bool Matches(string noted, string name) =>
        _last.ContainsKey(name.TrimStart('-')) ? noted == name : noted.StartsWith(name, StringComparison.Ordinal);

    private void Look(DateTime worked)
    {
        foreach (var (name, read) in _figures)
        {
            var now = read();
            if (now != _last[name])
                Note(now > _last[name] ? name : "-" + name, worked);
            _last[name] = now;
        }
        ReadPost(worked);
    }

    private void ReadPost(DateTime day)
    {
        foreach (var mail in MailManager.Instance.AllMail.Where(_known.Add))
            Note($"mail {mail._mailType} of {(mail.GetPlayer() is null ? "staff" : "a player")}", day);
        foreach (var talk in TickerTapeList.Instance.tickerMessages.Where(_known.Add))
            Note($"talk {talk.panelType}", day);
        foreach (var reward in RewardsList.Instance.Rewards.Where(_known.Add))
            Note($"reward {reward.rewardtype}", day);
    }

    private void Note(string name, DateTime day)
    {
        if (!_days.TryGetValue(name, out var days))
            _days[name] = days = [];
        days.Add(day);
    }
}
