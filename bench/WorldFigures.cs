/*
 * Prints figures on the players, staff and leagues of the world that is loaded, read through the
 * shared Instance of each manager. Run loads the newest save of a folder first and then calls
 * PrintPeople and Print; other code can call either one once a world is loaded. The figures are
 * not judged: Run returns 2 when there is no save, and otherwise 0.
 */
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

        // Loading goes on only while the scheduler is stepped, so the loop drives it by sixtieths
        // of a second until it is done; the printing needs the finished world.
        for (var load = careers.LoadGame(slot); !load.IsDone;)
            scheduler.Step(1 / 60f);
        PrintPeople();
        Print();
        return 0;
    }

    /// <summary>Who the best are, what they earn, whom the clubs employ, and whether new faces still fit their nations.</summary>
    public static void PrintPeople()
    {
        var squads = DataManager.Instance.Players.Where(player => ClubIds.IsRealClub(player.ClubID)).OrderByDescending(player => player.Overall).ToList();
        foreach (var best in new[] { 60, 1000 })
            SeasonRun.Print($"keepers_among_best_{best}", squads.Take(best).Count(player => player.GetRole() == PlayerRole.GoalKeeper));
        SeasonRun.Print("highest_wage", squads.Max(player => player.Wage));
        // A lookup answers a missing key with an empty sequence, so a world without managers gives
        // 0 percent and no exception.
        var staff = DataManager.Instance.Clubs.SelectMany(club => club._staffController.GetEmployees())
            .ToLookup(member => member.Position == StaffType.Manager);
        SeasonRun.Print("managers_at_home_percent", Percent([.. staff[true]], IsAtHome));
        SeasonRun.Print("other_staff_at_home_percent", Percent([.. staff[false]], IsAtHome));
        SeasonRun.Print("poles_of_the_two_lightest_skins_percent",
            Percent(squads.FindAll(player => player.Nationality == "Polish"), player => GetSkin(player) < 2));
        SeasonRun.Print("nigerians_of_the_two_darkest_percent",
            Percent(squads.FindAll(player => player.Nationality == "Nigerian"), player => GetSkin(player) > 6));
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
        // Only played matches count, or those still to come would enter the goals and draws.
        var matches = FixtureManager.Instance.GetAllFixturesForCompetition(league._compID).FindAll(match => match._played);
        // The invariant culture keeps the decimal point whatever the machine's language, and the
        // columns follow the heading that Print writes. A league without a played match shows 0.00
        // goals, thanks to DefaultIfEmpty.
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{league._compID} {Percent(players, player => player.Nationality == nationality)} "
            + $"{league.GetLeagueTable().Average(club => club.GetClubRating()):0.0} "
            + $"{matches.Select(match => match.HomeMatchScore + match.AwayMatchScore).DefaultIfEmpty().Average():0.00} "
            + $"{Percent(matches, match => match.HomeMatchScore == match.AwayMatchScore)} "
            + $"{Percent(matches, match => match.HomeMatchScore > match.AwayMatchScore)}"));
    }

    /// <summary>
    /// Needs a member with a club; PrintPeople passes only people whom a club employs.
    /// </summary>
    private static bool IsAtHome(Staff member) => member.Nationality == Utils.GetNationality(member._currentClub!.Country);

    private static int GetSkin(Player player) => AvatarSeed.Unpack(player._avatarID).SkinColor;

    /// <summary>
    /// Rounds down, so 2 of 3 gives 66, and an empty list gives 0 because the divisor is at least
    /// 1.
    /// </summary>
    private static int Percent<T>(List<T> all, Predicate<T> isCounted) => 100 * all.FindAll(isCounted).Count / Math.Max(1, all.Count);
}
