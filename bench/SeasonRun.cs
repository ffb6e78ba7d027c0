using System.Diagnostics;
using System.Globalization;

namespace Pitchwright.Bench;

/// <summary>Plays the football of whole seasons, day by day, and nothing of what else happens in a day.</summary>
internal sealed class SeasonRun(GameSession session)
{
    private readonly MatchEngine _engine = new(session);

    public static int Run(string[] args)
    {
        var options = new Options(args);
        if (options.GetText("out") is not { } folder)
        {
            Console.Error.WriteLine("Say where the save goes: --out DIR");
            return 2;
        }

        Directory.CreateDirectory(folder);
        var scheduler = new Scheduler { Waits = false };
        var seed = (ulong)options.Get("seed", 1);
        var careers = new Careers(new SaveStore(Path.GetFullPath(folder)), new Preferences(), scheduler)
        {
            NewSession = preferences => new GameSession(preferences, new Rng(seed)),
        };
        if (Begin(careers, scheduler, options.Get("club", QXVUser.NoClub)) is not { } session)
            return 1;

        var run = new SeasonRun(session);
        for (var season = 0; season < options.Get("seasons", 3); season++)
        {
            var watch = Stopwatch.StartNew();
            if (season > 0)
                run.PrepareNextSeason();
            run.PlaySeason();
            run.Report(watch.Elapsed.TotalSeconds);
        }

        var save = careers.SaveGame();
        careers.FinishSaving();
        Console.WriteLine(save.Problem ?? "saved " + careers.Store.FolderOf(save.Slot!.Number));
        return save.Problem is null ? 0 : 1;
    }

    private static GameSession? Begin(Careers careers, Scheduler scheduler, int clubID)
    {
        var load = careers.NewGame();
        scheduler.Run(WaitFor(load));
        if (load.Session is not { } session)
        {
            Console.Error.WriteLine(load.Notice);
            return null;
        }

        var user = session.DataManager.CurrentUser!;
        user.BeginCareer("Ada", "Quill", Country.England, "English");
        if (session.DataManager.GetClub(clubID) is { } club)
            user._club = club.ClubID;
        GameController.Create(session);
        return session;
    }

    private static IEnumerator<object?> WaitFor(CareerLoad load)
    {
        yield return load.Done;
    }

    /// <summary>Plays up to 7 June, when the next season can be prepared.</summary>
    private void PlaySeason()
    {
        do
            PlayDay();
        while (Today is not { Month: DateManager.startMonth, Day: DateManager.startDay });
        session.CompetitionManager.UpdateClubRanks();
    }

    private void PrepareNextSeason()
    {
        session.FixtureManager.GenerateFixtures(firstSeason: false);
        session.CompetitionManager.ChampsLeague.Initialise();
        foreach (var club in session.DataManager.Clubs)
            club.ResetSeasonStats();
        foreach (var player in session.DataManager.Players)
            player.NewSeason();
    }

    /// <summary>What the season came to; to be asked before the next one is prepared.</summary>
    private void Report(double seconds)
    {
        var played = session.FixtureManager.AllFixtures.Where(fixture => fixture._played).ToList();
        var competitive = played.Count(fixture => fixture._fixtureType != FixtureType.Friendly);
        var home = played.Count(fixture => fixture.HomeMatchScore > fixture.AwayMatchScore);
        var drawn = played.Count(fixture => fixture.HomeMatchScore == fixture.AwayMatchScore);
        var players = session.DataManager.Players;

        Console.WriteLine($"season {Today.Year - 1}/{Today.Year}");
        Print("fixtures", played.Count);
        Print("goals_a_match", played.Average(fixture => fixture.HomeMatchScore + fixture.AwayMatchScore));
        Print("home_win_percent", 100.0 * home / played.Count);
        Print("draw_percent", 100.0 * drawn / played.Count);
        Print("away_win_percent", 100.0 * (played.Count - home - drawn) / played.Count);
        Print("yellows_a_match", (double)players.Sum(player => player._seasonStats._yellowCards) / competitive);
        Print("reds_a_match", (double)players.Sum(player => player._seasonStats._redCards) / competitive);
        Print("seconds", seconds);
        foreach (var league in session.CompetitionManager.Leagues.Where(league => league._tier == 1))
            Console.WriteLine($"champion {league._compID} {league.GetLeagueTable()[0].ClubName}");
    }

    private static void Print(string name, double value) =>
        Console.WriteLine(name + " " + value.ToString("0.###", CultureInfo.InvariantCulture));

    private void PlayDay()
    {
        if (Today is not { Month: 6, Day: < 24 })
        {
            foreach (var fixture in ToPlay(Today.AddDays(1)))
            {
                RestIfTired(fixture._homeTeam!);
                RestIfTired(fixture._awayTeam!);
            }

            foreach (var fixture in ToPlay(Today))
                _engine.QuickSimFixture(fixture, forceLoss: false);
        }

        foreach (var player in session.DataManager.Players)
        {
            if (player.IsInjured())
                player.UpdateRecovery();
        }

        session.DateManager.AdvanceDate();
    }

    private IEnumerable<Fixture> ToPlay(DateTime date) =>
        session.FixtureManager.GetFixturesForDate(date).Where(fixture => fixture is { _played: false, _homeTeam: not null, _awayTeam: not null });

    private void RestIfTired(Club club)
    {
        if (club != session.GameController?._myClub && club._squadController.GetSquadFitness() < (club.GetTier() == 1 ? 90 : 80))
            club._squadController.SendPlayersToFitnessCamp();
    }
}
