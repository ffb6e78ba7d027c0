namespace Pitchwright.Simulation.Tests;

/// <summary>A load neither costs nor earns anything: the world that comes back is the one that was saved.</summary>
public abstract class WholeSaveTests(bool asManager) : IDisposable
{
    /// <summary>All that may differ, and why. A new field that fails the test belongs into the save, or here with its reason.</summary>
    private static readonly MayDiffer[] s_mayDiffer =
    [
        new("the program's, not the career's",
            ["GameSession.Preferences", "GameSession.Outside", "GameSession.Scheduler", "GameSession.PanelManager", "GameSession.Saves"]),
        new("the dice are not saved", ["GameSession.Rng"]),
        new("set anew by the next advance", ["GameController._pauseAdvance", "GameController._todaysFixture"]),
        new("needed only while a season's fixtures are made", ["FixtureGenerator._occupied"]),
        new("looked up by the saved id or text when first asked for",
            ["Person._dob", "Mail._player", "Mail._staff", "Mail._club", "TickerTapeEntry._player", "TickerTapeEntry._staff", "TickerTapeEntry._club"]),
        new("worked out when first asked for; the squad's then stands until a transfer or the month's end", ["Club._clubRating", "Club._staffRating"]),
        new("a caretaker is drawn anew", ["Person", "Staff"], Of: person => person is Staff { IsCaretaker: true }),
        new("the vacancies are drawn anew", ["JobManager._currentJobs", "JobManager._latestJob"]),
        new("the day's limit of offers begins anew", ["TransferMarket._offersMadeToday"]),
        new("the manager's open request lapses", ["TransferMarket._currentManagerRequest", "TransferMarket._manReqDeadline"]),
        new("a search that has ended is not saved; its offer keeps the limit", ["PlayerTransferOffer._linkedRequest"],
            Of: offer => offer is PlayerTransferOffer { _linkedRequest: { } search } && !search._requestee!._squadController.IsActiveRequest(search)),
        new("a contract's last day is stored as a year or as 30 June", ["Person._contractEndDate"]),
        new("a contract that is over is not read again", ["Person._contractStartDate"], Of: person => person is Person { _currentClub: null }),
        new("the staff's record has no room for the arrow beside his morale", ["Person.MoraleChange"], Of: person => person is Staff),
        new("the last line-up, but for those who played for the user; the next one is picked afresh",
        [
            "SquadController._matchSquad", "SquadController._backupPlayers", "SquadController._lastStartingEleven", "SquadController._lastStartingSubs",
            "Player._squadRef", "Player._statModifier", "Player._fitnessDecrement",
        ]),
        new("a player's last position, and his rating there",
            ["Player._activeRating", "Player._lastActiveIndex", "Player._lastActiveRole", "Player._lastActivePos"]),
        new("a match's figures are read only on its day", ["Fixture._homeStats", "Fixture._awayStats", "Player._lastMatchStats"]),
    ];

    private readonly string _folder = Directory.CreateTempSubdirectory("pitchwright-whole-").FullName;

    public void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void The_loaded_world_is_the_saved_one_on_any_day_of_the_year()
    {
        var career = new UnseenCareer(_folder, club: 43, asManager: asManager);
        List<string> differences = [];
        foreach (var day in (DateTime[])[new(2019, 6, 20), new(2019, 7, 24), new(2020, 1, 15), new(2020, 5, 14), new(2020, 6, 20)])
        {
            career.PlayUntil(day);
            differences.AddRange(StaleStaffRatings());
            LeaveThingsPending(paysForStaff: asManager);
            var saved = GameSession.Current;
            differences.AddRange(StaleStaffRatings());
            var played = WhoPlayedLast();

            career.SaveAndLoad();

            Assert.Equal(played, WhoPlayedLast());
            differences.AddRange(new WorldComparison(s_mayDiffer).Compare(saved, GameSession.Current).Select(line => $"{day:yyyy-MM-dd} {line}"));
        }
        Assert.True(differences.Count == 0, string.Join('\n', differences));
    }

    private static (string Eleven, string Substitutes) WhoPlayedLast()
    {
        var squad = MyClub!._squadController;
        return (NamesOf(squad.GetLastStartingEleven()), NamesOf(squad.GetLastUsedSubs()));

        static string NamesOf(List<Player> players) => string.Join(", ", players.Select(player => player.PlayerName));
    }

    /// <summary>A load would work these out anew.</summary>
    private static IEnumerable<string> StaleStaffRatings() => DataManager.Instance.Clubs
        .Where(club => club.GetStaffRating() != club._staffController.GetStaffRating())
        .Select(club => $"{Today:yyyy-MM-dd} staff rating of club {club.ClubID}");

    /// <summary>Bids, a loan, building work, a search, a course, a worse name and a paid approach, with the mail that they bring.</summary>
    private static void LeaveThingsPending(bool paysForStaff)
    {
        var (club, world) = (MyClub!, DataManager.Instance);
        var others = world.Players.Where(player => player._currentClub is { IsUsersClub: false } && !player.IsOnLoan())
            .Where(player => player.GetRoundedOverallRating() == club.GetClubRating() - 2).Take(3).ToList();
        FeeNegotiation.SendAcceptableOffer(others[0], 10_000, firstBid: true);
        Client.Of(others[0]).LeaveOfferWithMarket(club, wage: 500, term: 3, signingOnFee: 9000, isTooLow: true);
        club._squadController.Loan(others[1], 100);
        TransferMarket.Instance.AddShortlistedPlayer(others[2], StaffType.Scout);
        TransferMarket.Instance.StartScoutSearch(PlayingPosition.CM, default, forLoan: false);

        var coach = world.Staff.First(member => member is { Position: StaffType.Coach, _currentClub.IsUsersClub: false });
        StaffApproach.OfferCompensation(coach, club);
        Client.Of(coach).LeaveOfferWithMarket(club, wage: 50, term: 3, signingOnFee: 9000, isTooLow: false);
        club.GetStaffMember(StaffType.Coach)!.IncreaseStaffRatingAfterTraining();
        User.AdjustReputation(-10, useModifiers: false);
        User.SetPaidToApproachPlayerStaff(0, paysForStaff);
        if (!ConstructionController.Instance.AnyJobExists(club.ClubID))
            ConstructionController.Instance.BeginNewConstructionJob(club, ConstructionType.trainingGround, newLevel: 3, cost: 1000);
    }
}

public sealed class DirectorsWholeSaveTests() : WholeSaveTests(asManager: false);

public sealed class ManagersWholeSaveTests() : WholeSaveTests(asManager: true);
