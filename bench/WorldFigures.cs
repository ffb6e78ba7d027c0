using System.Globalization;

namespace Pitchwright.Bench;

/// <summary>Who plays where and how the leagues go: what a world can lose over the years without anybody noticing.</summary>
internal static class WorldFigures
{
    /// <summary>Looks into the newest save of a folder.</summary>
    public static int Run(string[] args)
    {
        var scheduler = new Scheduler { Waits = false };
        var careers = new Careers(new SaveStore(Path.GetFullPath(new Options(args).GetText("save") ?? ".")), new Preferences(), scheduler);
        if (careers.Latest is not { } slot)
        {
            Console.Error.WriteLine("Say where the save is: --save DIR");
            return 2;
        }

        for (var load = careers.LoadGame(slot); !load.IsDone;)
            scheduler.Step(1 / 60f);
        Print();
        return 0;
    }

    public static void Print()
    {
        Console.WriteLine("league home_nationals_percent rating goals_a_match draw_percent home_win_percent");
        foreach (var league in CompetitionManager.Instance.Leagues)
            Print(league);
        var squads = DataManager.Instance.Players.Where(player => ClubIds.IsRealClub(player.ClubID));
        Console.WriteLine("players_by_nation " + string.Join(", ", squads.CountBy(player => player.Nationality)
            .OrderByDescending(nation => nation.Value).Select(nation => $"{nation.Key} {nation.Value}")));
    }

    private static void Print(League league)
    {
        var nationality = Utils.GetNationality(league._country);
        var players = league.GetLeaguePlayers();
        var matches = FixtureManager.Instance.GetAllFixturesForCompetition(league._compID).FindAll(match => match._played);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{league._compID} {Percent(players, player => player.Nationality == nationality)} "
            + $"{league.GetLeagueTable().Average(club => club.GetClubRating()):0.0} "
            + $"{matches.Select(match => match.HomeMatchScore + match.AwayMatchScore).DefaultIfEmpty().Average():0.00} "
            + $"{Percent(matches, match => match.HomeMatchScore == match.AwayMatchScore)} "
            + $"{Percent(matches, match => match.HomeMatchScore > match.AwayMatchScore)}"));
    }

    private static int Percent<T>(List<T> all, Predicate<T> isCounted) => 100 * all.FindAll(isCounted).Count / Math.Max(1, all.Count);
}
