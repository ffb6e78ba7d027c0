using System.Diagnostics;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Times what all clubs do about contracts, and checks over seasons that the world keeps its people in order.</summary>
internal static class ContractsBench
{
    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = Directory.CreateTempSubdirectory("pitchwright-contracts-");
        var career = new UnseenCareer(folder.FullName, (ulong)options.Get("seed", 1));
        var faults = 0;
        for (var season = 0; season < options.Get("seasons", 10); season++)
        {
            career.PlayUntil(new DateTime(Today.Year, 7, 1));
            foreach (var fault in WorldChecks.OnFirstOfJuly().Concat(FindStrayPeople()))
                Console.Error.WriteLine($"fault {++faults} in {Today.Year}: {fault}");

            var managers = GetManagers();
            career.PlaySeason();
            var changed = GetManagers().Where(now => managers[now.Key] is { } before && now.Value != before).ToList();
            var replaced = changed.Count(now => now.Value is not null);
            Console.WriteLine($"{Today.Year - 1}/{Today.Year}: {changed.Count} managers left, {replaced} were replaced");
            faults += replaced == 0 ? 1 : 0;
        }

        MeasureTimes(career);
        career.Careers.FinishSaving();
        folder.Delete(recursive: true);
        return faults == 0 ? 0 : 1;
    }

    private static Dictionary<Club, Staff?> GetManagers() => DataManager.Instance.Clubs
        .ToDictionary(club => club, club => club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false } manager ? manager : null);

    private static IEnumerable<string> FindStrayPeople()
    {
        var world = DataManager.Instance;
        foreach (var member in world.Staff.Where(member => member.ClubID is > 0 and not ClubIds.FreeAgents))
        {
            if (world.GetClub(member.ClubID)?._staffController.Employs(member) != true)
                yield return $"{member.Name} holds no role at club {member.ClubID}";
        }

        foreach (var youth in world.GetPlayersOfClub(ClubIds.AcademyYouth).Except(YouthManager.Instance.GetYouths()))
            yield return $"{youth.PlayerName} has no place in the academy";
    }

    /// <summary>Calls the clubs outside the day's order, so it comes last.</summary>
    private static void MeasureTimes(UnseenCareer career)
    {
        career.PlayUntil(new DateTime(Today.Year, 6, 30));
        Time("staff_actions_ms", 20, club => club._staffController.ProcessStaffActions(false));
        Time("june_30_ms", 1, club =>
        {
            club.StartOfSeasonContractsUpdate();
            club._squadController.ResolveRemainingContracts();
        });
        Time("window_plan_ms", 3, club => club._squadController.TransferWindowUpdate());
    }

    private static void Time(string name, int runs, Action<Club> work)
    {
        var best = Enumerable.Range(0, runs).Min(_ =>
        {
            var watch = Stopwatch.StartNew();
            foreach (var club in DataManager.Instance.Clubs)
                work(club);
            return watch.Elapsed.TotalMilliseconds;
        });
        Console.WriteLine(FormattableString.Invariant($"{name} {best:0.##}"));
    }
}
