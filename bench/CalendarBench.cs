using System.Diagnostics;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>How long it takes to make a season, to ask for a club's or a day's matches, and to take in a league result.</summary>
internal static class CalendarBench
{
    public static int Run(string[] args)
    {
        var session = TestWorld.CreateSeason();
        var store = session.FixtureManager;
        Measure("A season's fixtures", 20, 1, () => store.GenerateFixtures(firstSeason: true));
        session.CompetitionManager.ChampsLeague.Initialise();

        var clubs = session.DataManager.Clubs;
        Measure("Matches of a club", 100, clubs.Count, () =>
        {
            foreach (var club in clubs)
                store.GetAllFixturesForClub(club);
        });
        Measure("Next match of a club", 100, clubs.Count, () =>
        {
            foreach (var club in clubs)
                store.GetNextFixtureForClub(club);
        });
        Measure("Matches of a day", 100, 365, () =>
        {
            for (var day = 0; day < 365; day++)
                store.GetFixturesForDate(session.DateManager.gameDate.AddDays(day));
        });

        var dice = new DiceSeason(session);
        var results = store.AllFixtures.Where(f => f._fixtureType == FixtureType.League).ToList();
        Measure("A league result", 1, results.Count, () => results.ForEach(dice.Play));
        return 0;
    }

    private static void Measure(string what, int times, int items, Action work)
    {
        if (times > 1)
            work();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < times; i++)
            work();
        Console.WriteLine($"{what,-24}{watch.Elapsed.TotalMicroseconds / times / items,12:0.00} µs");
    }
}
