/*
 * Plays seasons and follows the market for staff through two hooks: Hired counts who takes which
 * post, and the market clock calls AfterWork after a piece of work. AfterWork passes the times to
 * _times and has CheckBooks compare offers, requests and withheld money after a settlement.
 * PlaySeason reports on 1 October and again at the end of the season. Once the seasons are over,
 * Run times the list of available staff and CheckSave tries a save and a load. Any call of Fault
 * makes the exit code 1.
 */
using System.Diagnostics;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Lives through seasons and says on each 1 October how the clubs have filled their posts; checks the books after every settlement.</summary>
internal sealed class StaffMarketBench
{
    /// <summary>
    /// Hires of the current season, indexed by StaffType and cleared when the next one begins.
    /// </summary>
    private readonly int[] _hires = new int[(int)StaffType.Max];
    private readonly MarketTimes _times = new();
    /// <summary>
    /// The save with the longest transfer history measured this season; its Entries is the mark
    /// that a later one has to beat.
    /// </summary>
    private (int Entries, double Milliseconds, int Letters) _longestSave;
    private int _faults;

    /// <summary>
    /// Looked up on each use, because a load begins another session and a kept reference could
    /// still point to the old market.
    /// </summary>
    private static StaffTransferMarket Market => StaffTransferMarket.Instance;

    private static IEnumerable<Club> Clubs => DataManager.Instance.Clubs.Where(club => club.ClubID != ClubIds.FreeAgents);

    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = Directory.CreateTempSubdirectory("pitchwright-staff-");
        var club = options.Get("club", QXVUser.NoClub);
        var career = new UnseenCareer(folder.FullName, (ulong)options.Get("seed", 1), club == QXVUser.NoClub ? null : club);
        var bench = new StaffMarketBench();
        // Both hooks are set before the first day is played, so that no hire or settlement goes by
        // unseen.
        Market.Hired += staff => bench._hires[(int)staff.Position]++;
        Market.Clock.Done = bench.AfterWork;
        for (var season = 0; season < options.Get("seasons", 5); season++)
            bench.PlaySeason(career);

        var filter = new StaffFilter { _interested = MyClub is not null };
        var watch = Stopwatch.StartNew();
        // Taking the count on the same line keeps the sorting and the filtering inside the
        // measured time.
        var rows = filter.Sort(Market.GetAvailableStaff(filter)).Count;
        Console.WriteLine($"list_ms {watch.Elapsed.TotalMilliseconds:0.0} rows {rows}");
        bench.CheckSave(career);
        // Saving has to be over before its folder is deleted.
        career.Careers.FinishSaving();
        folder.Delete(recursive: true);
        return bench._faults == 0 ? 0 : 1;
    }

    private void PlaySeason(UnseenCareer career)
    {
        var year = Today.Year;
        Array.Clear(_hires);
        _times.BeginSeason();
        _longestSave = default;
        career.PlayUntil(new DateTime(year, 10, 1));
        Console.WriteLine($"{year}-10-01 {_times.Report()}");
        Console.WriteLine($"  longest history {_longestSave.Entries} moves, {_longestSave.Letters / 1024} KB, written in {_longestSave.Milliseconds:0.0} ms");
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
            Report(role);
        CheckPosts();

        career.PlaySeason();
        Console.WriteLine($"season {year}/{year + 1} hires {_hires.Sum()} market_s {_times.TotalSeconds:0.00} after October {_times.Report()}");
        // Index pairs each count with its position in the array, which is the number of the role.
        // A post that nobody took in a whole season is a fault.
        foreach (var (role, _) in _hires.Index().Where(hires => hires.Item == 0))
            Fault($"no {(StaffType)role} was hired");
    }

    /// <summary>Begins another session, so it comes last.</summary>
    private void CheckSave(UnseenCareer career)
    {
        career.PlayUntil(new DateTime(Today.Year, 7, 5));
        // The save is worth testing only with offers open, so days are played until there is one.
        while (Market.ActiveOffers.Count == 0)
            career.PlayUntil(Today.AddDays(1));
        var (before, offers) = (Market.Save(), Market.ActiveOffers.Count);
        career.SaveAndLoad();
        // Both texts are written by Save, so any difference means that something was lost or
        // changed on the way through the file.
        if (Market.Save() != before)
            Fault("the market is not the same after a load");

        var hires = 0;
        // Subscribed after the load, this counts on the market now in use, and only the hires of
        // the one call below.
        Market.Hired += _ => hires++;
        Market.ProcessOffers();
        CheckBooks();
        Console.WriteLine($"saved and loaded on {Today:yyyy-MM-dd}: {hires} hired of {offers} with offers");
    }

    private void Report(StaffType role) => Console.WriteLine($"  {role,-18} hires {_hires[(int)role],4}"
        + $" caretakers {Clubs.Count(club => club.GetStaffMember(role) is { IsCaretaker: true }),4}"
        + $" free_agents {DataManager.Instance.GetStaffList(role).Count(staff => staff.ClubID == ClubIds.FreeAgents),4}");

    private void AfterWork(MarketWork work, TimeSpan time)
    {
        _times.Add(work, time);
        // The other kinds of work are timed but not checked: the books have to balance only once a
        // settlement is through.
        if (work != MarketWork.Settlement)
            return;

        CheckBooks();
        // The pattern "is var" always matches and only names the count. Since a history must be
        // longer than the last one measured, the costly Save is not repeated for an equal one.
        if (Today.Month == 7 && Market.GetGlobalStaffTransferHistory().Count is var entries && entries > _longestSave.Entries)
        {
            var watch = Stopwatch.StartNew();
            var letters = Market.Save().Length;
            _longestSave = (entries, watch.Elapsed.TotalMilliseconds, letters);
        }
    }

    /// <summary>Only an approach that the user has yet to answer may hold money and a search.</summary>
    private void CheckBooks()
    {
        // These are the approaches still open: offers to staff whose present club is the user's.
        var waiting = Market.ActiveOffers.Values.Where(list => list.offeree._currentClub is { IsUsersClub: true }).SelectMany(list => list.offers).ToList();
        foreach (var request in Market.SearchRequests.Where(request => request._stage == TransferStage.OfferMade))
        {
            if (!waiting.Exists(offer => offer._linkedRequest == request))
                Fault($"{request._requestee.ClubName} still waits for a {request._type}");
        }

        // A club with no waiting offer gets an empty group and so a sum of 0. One with waiting
        // offers of 300 and 500 must withhold exactly 800.
        var fees = waiting.ToLookup(offer => offer._club, offer => offer._feeAmount);
        foreach (var club in Clubs.Where(club => club._financeController._witheldTransfer != fees[club].Sum()))
            Fault($"{club.ClubName} withholds {club._financeController._witheldTransfer}");
    }

    private void CheckPosts()
    {
        // OfType drops empty posts, and negative IDs are left out of the comparison.
        var holders = Clubs.SelectMany(club => club._staffController.GetAllStaff().OfType<Staff>()).Where(staff => staff.StaffID >= 0);
        foreach (var twice in holders.GroupBy(staff => staff).Where(posts => posts.Count() > 1))
            Fault($"{twice.Key.Name} holds two posts");
    }

    private void Fault(string what) => Console.Error.WriteLine($"fault {++_faults} on {Today:yyyy-MM-dd}: {what}");
}
