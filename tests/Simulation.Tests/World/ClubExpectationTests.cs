/*
 * Checks how a club's board turns league positions into expectations and back, and what follows
 * from results: a title, a manager's complaint, recent form and the terms of a first contract.
 * xUnit builds a new instance for a test case, so the world made in the field isn't carried from
 * one case to the next. The tests push a club through results or fixtures, then read back its
 * ranks, messages or money.
 */
namespace Pitchwright.Simulation.Tests;

public class ClubExpectationTests
{
    private readonly CareerWorld _world = new CareerWorld().Begin().WithLeagues();

    private Club Club => _world.Club;

    [Theory]
    [InlineData(ExpectedFinish.Win, 1, 1)]
    [InlineData(ExpectedFinish.TopFour, 1, 4)]
    [InlineData(ExpectedFinish.QualifyEuropa, 1, 6)]
    [InlineData(ExpectedFinish.MidTable, 1, 12)]
    [InlineData(ExpectedFinish.LowerMid, 1, 16)]
    [InlineData(ExpectedFinish.AvoidRelegation, 1, 17)]
    [InlineData(ExpectedFinish.Promotion, 2, 2)]
    [InlineData(ExpectedFinish.Playoffs, 2, 6)]
    [InlineData(ExpectedFinish.UpperMid, 2, 10)]
    [InlineData(ExpectedFinish.MidTable, 2, 14)]
    [InlineData(ExpectedFinish.LowerMid, 2, 20)]
    [InlineData(ExpectedFinish.AvoidRelegation, 2, 21)]
    [InlineData(ExpectedFinish.MidTable, 8, 9)]
    public void An_expectation_reaches_down_to_a_position(ExpectedFinish finish, int tier, int position)
    {
        // The position is the last one that still satisfies the finish, so it should map back to
        // the same finish: in tier 1, TopFour reaches down to 4 and 4 reads as TopFour. Tier 8 is
        // the exception, where MidTable reaches to 9 but 9 reads as UpperMid.
        Assert.Equal(position, Club.GetExpectedFinishLowerBound(finish, tier, Country.England));
        Assert.Equal(tier == 8 ? ExpectedFinish.UpperMid : finish, Club.GetExpectedFinish(position, tier, Country.England));
    }

    [Theory]
    [InlineData(1, 1, 1, 4)]
    [InlineData(1, 4, 1, 7)]
    [InlineData(1, 7, 4, 12)]
    [InlineData(1, 12, 7, 16)]
    [InlineData(1, 16, 12, 16)]
    [InlineData(1, 20, 16, 16)]
    [InlineData(2, 2, 1, 6)]
    [InlineData(2, 6, 2, 10)]
    [InlineData(2, 10, 6, 14)]
    [InlineData(2, 14, 10, 20)]
    [InlineData(9, 3, 1, 1)]
    public void The_board_moves_its_expectation_step_by_step(int tier, int expected, int higher, int lower)
    {
        // From 7 in tier 1 the board steps up to 4 or down to 12. The ends hold: 1 can't go
        // higher, and both 16 and 20 give 16 as the lower step.
        var club = new Club { Country = Country.England, Tier = tier, ExpectedRank = expected };

        Assert.Equal((higher, lower), (club.GetNextHighestExpectedRank(), club.GetNextLowestExpectedRank()));
    }

    [Theory]
    [InlineData(Country.England, 38)]
    [InlineData(Country.Scotland, 44)]
    public void A_league_is_won_when_its_last_match_is_played(Country country, int matches)
    {
        var club = _world.Session.DataManager.Clubs.First(other => other.Country == country && other.Tier == 1);
        club.SetCurrentRank(1);
        // Stops one match short, because first place doesn't win the league before the last match;
        // for Scotland that is 43 of 44.
        for (var match = 1; match < matches; match++)
            club.AddLeagueResult(1, 0);

        Assert.False(club.HasWonLeague());
        club.AddLeagueResult(1, 0);
        Assert.True(club.HasWonLeague());
        club.SetCurrentRank(2);
        Assert.False(club.HasWonLeague());
    }

    [Theory]
    [InlineData(false, 15, 1)]
    [InlineData(false, 4, 0)]
    [InlineData(true, 15, 0)]
    public void Halfway_through_a_season_the_manager_says_that_too_much_is_asked(bool userManages, int rank, int complaints)
    {
        (Club.ExpectedRank, _world.User.PlayingInManagerRole) = (1, userManages);
        Club.SetCurrentRank(rank);
        Club.GetStaffMember(StaffType.Manager)!.Rating = 90;

        // Twenty defeats bring one complaint at most, not one for each result in the second half
        // of the season.
        for (var match = 1; match <= 20; match++)
            Club.AddLeagueResult(0, 1);

        Assert.Equal(complaints, _world.Conversations.Count(what => what == TickerTapeEntry.TickerTapePanelType.ManagerTargetsToHard));
    }

    [Fact]
    public void Form_is_told_newest_first()
    {
        var rival = _world.Session.DataManager.Clubs.First(club => club != Club && club.Country == Country.England && club.Tier == 1);
        Play(1, Club, rival, 2, 0);
        Play(2, rival, Club, 1, 1);
        Play(3, rival, Club, 3, 1);

        Assert.Equal($"{ScriptLocalization.LostShort}   {ScriptLocalization.DrawnShort}   {ScriptLocalization.WonShort}", Club.GetMatchHistory(5));
        // A loss, a draw and a win make 0 + 1 + 3 = 4 points. Asking for four games when three
        // were played gives -1, not a partial sum.
        Assert.Equal((4, 1, -1),
            (Club.GetPointsEarnedInLastXGames(3, leagueOnly: true), Club.GetPointsEarnedInLastXGames(2, leagueOnly: false),
                Club.GetPointsEarnedInLastXGames(4, false)));
    }

    [Fact]
    public void A_first_contract_grows_with_the_job()
    {
        Club.ExpectedRank = 1;
        Club.Tier = 1;

        Assert.Equal(1, Club.GetPlaceInLeagueBy(other => other == Club ? 70 : 60));
        Assert.Equal(100, Club.GetWinBonusCalc());
        Assert.InRange(Club.GetMonthlyWageCalc(), 800, 2_000);
        Assert.Equal(Club.GetJobDifficulty() / 20 * 200 + 500, Club.GetHitTargetBonusCalc());
    }

    /// <summary>
    /// The day is both the game id and the date, so calls need different days, and a later day is
    /// newer form.
    /// </summary>
    private static void Play(int day, Club home, Club away, byte homeScore, byte awayScore) =>
        FixtureManager.Instance.AddFixture(new Fixture
        {
            _compID = "E_1",
            _gameID = day,
            _matchDate = new DateTime(2019, 9, day),
            _played = true,
            _homeScore = homeScore,
            _awayScore = awayScore,
        }.SetPairing(home, away));
}
