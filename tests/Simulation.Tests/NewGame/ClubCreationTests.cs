/*
 * Founds clubs with ClubCreationData and checks what the rest of the game makes of them. A career
 * has to be running first; then Create puts the new club in the place of its Predecessor, and
 * UserCreation.TakeFirstJob puts the user in charge. The tests go on to read the league, books,
 * staff, badge and headline, or play a match, through the shared instances.
 */
namespace Pitchwright.Simulation.Tests;

public class ClubCreationTests
{
    public static TheoryData<Country> Countries => [.. ClubCreationData.Countries];

    [Theory]
    [MemberData(nameof(Countries))]
    public void A_founded_club_keeps_its_place_starts_within_its_budgets_and_can_play(Country country)
    {
        var session = QuickCareer.Begin();
        var plan = new ClubCreationData { country = country, clubName = "Quill Rovers", groundName = "The Inkwell", selectedBadge = 3 };
        // Read before Create, while the predecessor still holds its place in the league and its
        // fixtures.
        var (league, fixtures) = (plan.Predecessor!._currentLeague!, session.FixtureManager.GetAllFixturesForClub(plan.Predecessor));

        var club = plan.Create()!;
        UserCreation.TakeFirstJob(club, customClub: true);

        Assert.Equal((league, 3, true), (club._currentLeague, club.Badge, club.GetStaffMember(StaffType.Manager)!.IsCaretaker));
        // What is left would be fixtures that the predecessor had and the new club did not take
        // over.
        Assert.Empty(fixtures.Except(session.FixtureManager.GetAllFixturesForClub(club)));
        Assert.InRange(club._financeController.GetRemainingTransferBudget(true), 0, int.MaxValue);
        Assert.InRange(club._financeController.GetRemainingWageBudget(true), 0, int.MaxValue);
        Assert.InRange(club._squadController.GetPlayerCount(), 11, 13);
        var first = session.FixtureManager.GetNextFixtureForClubInCompetition(club, league._compID)!;
        // The squad of 11 to 13 has to be enough for a real match, and the result has to reach the
        // table as one game played.
        new MatchEngine(session).QuickSimFixture(first, forceLoss: false);
        Assert.Equal(1, club.GetLeagueInfo().played);
    }

    [Fact]
    public void A_founded_club_keeps_its_badge_when_the_founder_has_left()
    {
        using var folder = new TempFolder();
        var career = new UnseenCareer(folder.Path);
        // The id is kept rather than the club, because the club is looked up again after each
        // load.
        var id = new ClubCreationData { clubName = "Quill Rovers", selectedBadge = 3 }.Create()!.ClubID;
        UserCreation.TakeFirstJob(DataManager.Instance.GetClub(id)!, customClub: true);
        career.SaveAndLoad();

        GameController.Instance!.SetClub(DataManager.Instance.GetClub(43));
        career.SaveAndLoad();
        GameController.Instance!.SetClub(null);

        // The founder moved to club 43 between the two saves, so this catches his badge travelling
        // with him as well as the founded club losing it.
        Assert.Equal((3, 43), (DataManager.Instance.GetClub(id)!.Badge, DataManager.Instance.GetClub(43)!.Badge));
    }

    [Theory]
    [InlineData(Country.England)]
    [InlineData(Country.Portugal)]
    public void Yesterdays_club_has_no_past_and_its_founder_no_contract_that_ends(Country country)
    {
        QuickCareer.Begin();
        var club = new ClubCreationData { country = country, clubName = "Quill Rovers", groundName = "The Inkwell" }.Create()!;
        UserCreation.TakeFirstJob(club, customClub: true);

        var staff = club._staffController.GetEmployees();
        // Assert.All passes on an empty list, so without this a club with no staff would go
        // unnoticed.
        Assert.NotEmpty(staff);
        Assert.All(staff, member => Assert.Equal(Today, member.ContractStartDate()));
        Assert.Equal("A CLUB IS BORN", Newspaper.OpenHeadline().GetHeadlineText());
        User.AddCoins(200_000, storeBackup: false);
        Assert.True(CoachingBadges.Take(User.GetCoachingLevel() + 1));
        Assert.False(TickerTapeList.Instance.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.UpgradeCoachingBadge1));
    }

    [Fact]
    public void Half_the_countries_would_take_a_beginner_and_one_without_a_league_has_no_club_to_take_over()
    {
        QuickCareer.Begin();
        User.ChoosingFirstJob = true;
        Assert.Equal(7, ClubCreationData.Countries.Count(UserCreation.HasJobForBeginner));
        // A refused creation must leave no trace: badge 3 was chosen, yet the user's badge stays
        // 0.
        Assert.Null(new ClubCreationData { country = Country.Wales, selectedBadge = 3 }.Create());
        Assert.Equal(0, User._clubBadge);
    }

    /// <summary>
    /// With 1,000 left the hiring uses up exactly that; with a debt of 5,000 a manager still comes,
    /// and the debt does not grow.
    /// </summary>
    [Theory]
    [InlineData(1000, 0)]
    [InlineData(-5000, -5000)]
    public void Whom_the_board_hires_for_a_founder_takes_no_more_than_the_budget_holds(int funds, int left)
    {
        QuickCareer.Begin();
        var club = new ClubCreationData { country = Country.Spain, clubName = "Quill Rovers", groundName = "The Inkwell" }.Create()!;
        UserCreation.TakeFirstJob(club, customClub: true);
        var books = club._financeController;
        // Shifts the budget by the gap, so that what remains is exactly the wanted sum: with 300
        // remaining and 1,000 wanted it adds 700.
        books.TransferBudget += funds - books.GetRemainingTransferBudget(true);
        // A hiring takes several rounds of staff actions and market searches; fifty must be enough
        // to replace the caretaker.
        for (var pass = 0; pass < 50; pass++)
        {
            club._staffController.ProcessStaffActions(true);
            StaffTransferMarket.Instance.ProcessSearchesForMyClub();
        }

        Assert.False(club.GetStaffMember(StaffType.Manager)!.IsCaretaker);
        Assert.Equal(left, books.GetRemainingTransferBudget(true));
    }
}
