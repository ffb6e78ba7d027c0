using static System.DayOfWeek;

namespace Pitchwright.Simulation;

/// <summary>League matches: who meets whom in which round, and the days that are left for the rounds.</summary>
public sealed partial class FixtureGenerator
{
    /// <summary>Weeks of a league season, by tier; lower tiers end as the last one does.</summary>
    private static readonly int[] s_seasonWeeks = [45, 44, 44, 44, 43];

    /// <summary>
    /// Rounds in which every club meets every other, once at home and once away in each cycle of two. With an odd number of
    /// clubs, the number after the last club means a weekend off.
    /// </summary>
    public static (int Home, int Away)[][] GenerateMatchSeeds(int teams, int timesToPlayEachother)
    {
        var places = teams + teams % 2;
        var cycle = places - 1;
        var rounds = new (int Home, int Away)[cycle * timesToPlayEachother][];
        for (var round = 0; round < rounds.Length; round++)
        {
            if (round >= cycle)
            {
                rounds[round] = Array.ConvertAll(rounds[round - cycle], pair => (pair.Away, pair.Home));
                continue;
            }

            var isOdd = round % 2 == 1;
            var turn = isOdd ? places / 2 + round / 2 : round / 2;
            var pairs = new (int, int)[places / 2];
            pairs[0] = isOdd ? (cycle, turn % cycle) : (turn % cycle, cycle);
            for (var i = 1; i < pairs.Length; i++)
                pairs[i] = ((turn + i) % cycle, (cycle + turn - i) % cycle);
            rounds[round] = pairs;
        }

        return rounds;
    }

    private IEnumerable<Fixture> GenerateFixturesForLeague(League league)
    {
        var clubs = league.GetLeagueTable();
        Dice.Shuffle(clubs);
        var rounds = GenerateMatchSeeds(clubs.Count, league.Meetings);
        var dates = KeepChristmasFree(GetLeagueDates(league, rounds.Length));
        for (var round = 0; round < rounds.Length; round++)
        {
            var date = dates[round];
            var onTwoDays = round < rounds.Length - 1 && date.DayOfWeek != Thursday && !dates.Contains(date.AddDays(2))
                && !IsCupThursday(date.AddDays(2)) && date is not { Month: 12, Day: >= 23 and <= 26 };
            for (var i = 0; i < rounds[round].Length; i++)
            {
                var (home, away) = rounds[round][i];
                if (home < clubs.Count && away < clubs.Count)
                {
                    var day = onTwoDays && i % 2 == 0 ? date.AddDays(1) : date;
                    yield return NewFixture(league._compID, FixtureType.League, day, round + 1).SetPairing(clubs[home], clubs[away]);
                }
            }
        }

        foreach (var target in league.GetPlayoffDates())
            yield return NewFixture(league._playoffID, FixtureType.Playoffs, GetDateBesideTopCup(target, [league._compID]), target.round);
    }

    /// <summary>A cup winner plays on these days whatever his league, and needs the day before them off.</summary>
    private static bool IsCupThursday(DateTime date) => s_secondCup.Append(s_superCups).Any(target => GetGameDateFromTargetDate(target) == date);

    /// <summary>A round of 24 or 25 December is played on the 26th, or else on the 23rd, if none is a day apart from it.</summary>
    private static List<DateTime> KeepChristmasFree(List<DateTime> dates) => dates.ConvertAll(date =>
    {
        if (date is not { Month: 12, Day: 24 or 25 })
            return date;
        DateTime[] days = [new(date.Year, 12, 26), new(date.Year, 12, 23)];
        return days.Where(day => !dates.Exists(other => other != date && Math.Abs((other - day).Days) < 2)).Append(date).First();
    });

    /// <summary>
    /// The free Saturdays from early August on, evenly up to the season's end. A league that needs more days takes
    /// midweeks too, well apart as long as possible.
    /// </summary>
    private List<DateTime> GetLeagueDates(League league, int count)
    {
        var start = dayOne.AddDays(32);
        while (start.DayOfWeek != Saturday)
            start = start.AddDays(1);

        var end = weekOne.AddDays(7 * s_seasonWeeks[Math.Min(league._tier, s_seasonWeeks.Length) - 1]);
        var saturdays = EveryWeeks(start, 1).Where(IsFree).ToList();
        if (saturdays.Count > count)
            return [.. Enumerable.Range(0, count).Select(round => saturdays[(int)Math.Round(round * (saturdays.Count - 1.0) / (count - 1))])];

        var tuesday = start.AddDays(3);
        var dates = saturdays
            .Concat(EveryWeeks(tuesday.AddDays(21), 2)
                .Concat(EveryWeeks(tuesday, 2))
                .Append(tuesday.AddDays(7))
                .Concat(EveryWeeks(tuesday.AddDays(2), 1))
                .Where(IsFree))
            .Take(count)
            .Order()
            .ToList();
        return dates.Count == count
            ? dates
            : throw new InvalidOperationException($"{league._compID} has only {dates.Count} days for {count} rounds");

        bool IsFree(DateTime date) => !IsDateOccupied(date, league._compID);

        IEnumerable<DateTime> EveryWeeks(DateTime first, int weeks)
        {
            for (var date = first; date < end; date = date.AddDays(7 * weeks))
                yield return date;
        }
    }
}
