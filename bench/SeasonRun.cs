/*
 * Plays a career season by season without a window and prints plain name and value lines about
 * matches, people, money and memory. Each round of Run plays up to 1 July, checks the world, plays
 * the season and calls Report while the results are still there. A handler on DateChanged gathers
 * along the way what could not be read at the end. Last the world is saved to the folder given by
 * --out. The exit code is 2 without that folder, 1 after a fault or a failed save, and 0
 * otherwise.
 */
using System.Diagnostics;
using System.Globalization;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Lives through whole seasons by the game's own days, and says what became of the world.</summary>
internal static class SeasonRun
{
    public static int Run(string[] args)
    {
        var options = new Options(args);
        if (options.GetText("out") is not { } folder)
        {
            Console.Error.WriteLine("Say where the save goes: --out DIR");
            return 2;
        }

        // NoClub stands for an option left out and is turned into null, which gives a career
        // without a club.
        var club = options.Get("club", QXVUser.NoClub);
        var career = new UnseenCareer(folder, (ulong)options.Get("seed", 1), club == QXVUser.NoClub ? null : club);
        var (faults, highestFee, vacancies) = (0, 0, 0);
        // The handler writes to the locals of Run, so the loop below sees its figures. It has to
        // be added before the first day is played.
        DateManager.Instance.DateChanged.Add(() =>
        {
            // The appended figure keeps the highest fee so far, and it gives Max something to work
            // on while the history is empty.
            highestFee = TransferMarket.Instance.GetGlobalTransferHistory().Select(move => move.fee).Append(highestFee).Max();
            // Vacancies are counted on one day of the year only; the figure stands until the
            // season is reported.
            if (Today is { Month: 9, Day: 15 })
                vacancies = CountVacancies();
        });
        for (var season = 0; season < options.Get("seasons", 3); season++)
        {
            var watch = Stopwatch.StartNew();
            career.PlayUntil(new DateTime(Today.Year, 7, 1));
            // Faults are numbered across all seasons and do not stop the run; they only turn the
            // exit code to 1.
            foreach (var fault in WorldChecks.OnFirstOfJuly())
                Console.Error.WriteLine($"fault {++faults} on {Today:yyyy-MM-dd}: {fault}");
            career.PlaySeason();
            Report(watch.Elapsed.TotalSeconds);
            Print("highest_fee", highestFee);
            Print("vacancies_in_september", vacancies);
            // Shifting by 10 divides the summed length by 1024.
            Print("save_kilobytes", WorldWriter.Write(GameSession.Current).Sum(file => file.Content.Length) >> 10);
            // The next season starts from zero, or a record fee would be carried through all later
            // reports.
            highestFee = 0;
        }

        WorldFigures.Print();
        var save = career.Careers.SaveGame();
        // The save has to be finished before its Problem and Slot are read.
        career.Careers.FinishSaving();
        Console.WriteLine(save.Problem ?? "saved " + career.Careers.Store.FolderOf(save.Slot!.Number));
        return save.Problem is null && faults == 0 ? 0 : 1;
    }

    /// <summary>What the season came to; to be asked before the next one is prepared.</summary>
    private static void Report(double seconds)
    {
        // Fixtures not yet played would count as goalless draws in the figures below, so they are
        // dropped first.
        var played = FixtureManager.Instance.AllFixtures.Where(fixture => fixture._played).ToList();
        var competitive = played.Count(fixture => fixture._fixtureType != FixtureType.Friendly);
        var home = played.Count(fixture => fixture.HomeMatchScore > fixture.AwayMatchScore);
        var drawn = played.Count(fixture => fixture.HomeMatchScore == fixture.AwayMatchScore);
        var players = DataManager.Instance.Players;

        // The season has run into the next calendar year by now: with Today in 2021 this prints
        // 2020/2021.
        Console.WriteLine($"season {Today.Year - 1}/{Today.Year}");
        Print("fixtures", played.Count);
        Print("goals_a_match", played.Average(fixture => fixture.HomeMatchScore + fixture.AwayMatchScore));
        // The factor 100.0 comes first to make the division one of doubles; 45 home wins in 100
        // matches give 45, where whole numbers would give 0.
        Print("home_win_percent", 100.0 * home / played.Count);
        Print("draw_percent", 100.0 * drawn / played.Count);
        Print("away_win_percent", 100.0 * (played.Count - home - drawn) / played.Count);
        // The home team's country decides the group. Without a club the key is true for all league
        // matches, and the missing key false yields an empty list.
        var leagues = played.Where(fixture => fixture._fixtureType == FixtureType.League)
            .ToLookup(fixture => MyClub is null || fixture._homeTeam!.Country == MyClub.Country);
        ReportLeagues("played", [.. leagues[true]]);
        ReportLeagues("sketched", [.. leagues[false]]);
        // The cards are summed over all players but divided by the competitive matches alone,
        // leaving friendlies out of the divisor.
        Print("yellows_a_match", (double)players.Sum(player => player._seasonStats._yellowCards) / competitive);
        Print("reds_a_match", (double)players.Sum(player => player._seasonStats._redCards) / competitive);
        ReportPeople();
        WorldFigures.PrintPeople();
        Print("megabytes", GC.GetTotalMemory(forceFullCollection: true) >> 20);
        Print("seconds", seconds);
        foreach (var league in CompetitionManager.Instance.Leagues.Where(league => league._tier == 1))
            Console.WriteLine($"champion {league._compID} {league.GetLeagueTable()[0].ClubName}");
    }

    /// <summary>Abroad, matches are only sketched; without a club, all are played.</summary>
    private static void ReportLeagues(string kind, List<Fixture> matches)
    {
        // Average throws on an empty list, and one of the two groups can be empty.
        if (matches.Count == 0)
            return;
        Print($"{kind}_league_goals", matches.Average(match => match.HomeMatchScore + match.AwayMatchScore));
        Print($"{kind}_league_home_win_percent", 100.0 * matches.Count(match => match.HomeMatchScore > match.AwayMatchScore) / matches.Count);
        Print($"{kind}_league_draw_percent", 100.0 * matches.Count(match => match.HomeMatchScore == match.AwayMatchScore) / matches.Count);
    }

    private static void ReportPeople()
    {
        // Dummy clubs are left out, since their squads and balances would distort the smallest,
        // the largest and the mean.
        var (players, clubs) = (DataManager.Instance.Players, DataManager.Instance.Clubs.Where(club => !club.IsDummy()).ToList());
        Print("players_retired", players.Count(player => player.ClubID == -4));
        Print("free_agents", players.Count(player => player.ClubID == ClubIds.FreeAgents));
        Print("player_records", players.Count);
        Print("smallest_squad", clubs.Min(club => club._squadController.GetPlayerCount()));
        Print("largest_squad", clubs.Max(club => club._squadController.GetPlayerCount()));
        // A caretaker counts as no manager, just like an empty post.
        Print("clubs_without_manager", clubs.Count(club => club._staffController.GetAllStaff()[(int)StaffType.Manager] is null or { IsCaretaker: true }));
        Print("clubs_in_debt", clubs.Count(club => club._financeController.Balance < 0));
        Print("mean_age", clubs.SelectMany(club => club._squadController.GetPlayers()).Average(player => player.GetAge()));
        // Three tiers stand for the whole pyramid. Each needs at least one club in England,
        // because Average throws on none.
        foreach (var tier in new[] { 1, 4, 7 })
            Print($"rating_of_england_{tier}", clubs.Where(club => club.Country == Country.England && club.Tier == tier).Average(club => club.GetClubRating()));
    }

    /// <summary>Posts that nobody holds, of those that every club has.</summary>
    private static int CountVacancies() => DataManager.Instance.Clubs.Where(club => !club.IsDummy())
        .Sum(club => Enumerable.Range(0, (int)StaffType.OverseasScout).Count(role => club._staffController.IsVacant((StaffType)role)));

    /// <summary>
    /// The invariant culture keeps the decimal point the same on every machine. At most three
    /// decimals are written: 2.5 stays 2.5 and 3 stays 3.
    /// </summary>
    internal static void Print(string name, double value) =>
        Console.WriteLine(name + " " + value.ToString("0.###", CultureInfo.InvariantCulture));
}
