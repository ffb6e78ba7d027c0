namespace Pitchwright.Simulation.Tests;

public class FixtureTests
{
    private const string Record = "0300455F31050000000900382F31302F3230313901FFFFFFFF01020100000C0000002200000002";

    [Fact]
    public void A_match_has_a_fixed_record()
    {
        TestWorld.Create();
        var fixture = RecordFile.Read<Fixture>(Convert.FromHexString(Record), "test", DataManager.SAVE_VERSION).Single();

        Assert.Equal(("E_1", 5, new DateTime(2019, 8, 10), 1, -1, true),
            (fixture._compID, fixture._gameID, fixture._matchDate, fixture._round, fixture._replay, fixture._played));
        Assert.Equal((2, 1, 12, 34, FixtureType.League),
            (fixture._homeScore, fixture._awayScore, fixture._homeTeamID, fixture._awayTeamID, fixture._fixtureType));
        Assert.Equal(Record, Convert.ToHexString(RecordFile.Write([fixture])));
    }

    [Theory]
    [InlineData(2, 1, 0, 0, "home", 2, 1)]
    [InlineData(1, 1, 0, 0, "", 1, 1)]
    [InlineData(5, 4, 4, 3, "home", 1, 1)]
    [InlineData(0, 3, 0, 3, "away", 0, 0)]
    public void A_shoot_out_decides_a_match_but_not_its_score(int home, int away, int homePenalties,
        int awayPenalties, string winner, int homeGoals, int awayGoals)
    {
        var session = TestWorld.Create();
        var clubs = new[] { session.FindClub(Country.Italy, 1, 0), session.FindClub(Country.Italy, 1, 1) };
        var fixture = new Fixture
        {
            _homeScore = (byte)home,
            _awayScore = (byte)away,
            _homePenalties = (byte)homePenalties,
            _awayPenalties = (byte)awayPenalties,
        }.SetPairing(clubs[0], clubs[1]);
        Assert.Null(fixture.GetWinner());

        fixture._played = true;
        Assert.Equal(winner switch { "home" => clubs[0], "away" => clubs[1], _ => null }, fixture.GetWinner());
        Assert.Equal(winner switch { "home" => clubs[1], "away" => clubs[0], _ => null }, fixture.GetLoser());
        Assert.Equal((homeGoals, awayGoals), (fixture.HomeMatchScore, fixture.AwayMatchScore));
        Assert.Equal(homePenalties + awayPenalties > 0, fixture.WentToPenalties());
    }

    [Theory]
    [InlineData("I_2", FixtureType.League, 1, 4_463)]
    [InlineData("I_2_P", FixtureType.Playoffs, 1, 12_273)]
    [InlineData("I_2_P", FixtureType.Playoffs, 2, 25_125)]
    [InlineData("I_1C", FixtureType.DomCup, 6, 10_125)]
    public void The_crowd_depends_on_fans_and_occasion(string competition, FixtureType type, int round, int expected)
    {
        var session = TestWorld.CreateSeason();
        var home = session.FindClub(Country.Italy, 2);
        var away = session.FindClub(Country.Italy, 1);
        (home.Fanbase, away.Fanbase, home.StadiumLevel) = (200_000, 100_000, 30);

        var fixture = new Fixture { _compID = competition, _fixtureType = type, _round = (byte)round }.SetPairing(home, away);
        Assert.Equal(expected, fixture.GetAttendance(false));
    }

    [Fact]
    public void Fans_without_tickets_complain_at_the_fourth_sold_out_match()
    {
        var session = TestWorld.CreateSeason(myClub: 110);
        var heard = new Recorder { Keep = true };
        session.ListenWith(heard);
        var club = GameController.GetMyClub()!;
        (club.Fanbase, club.StadiumLevel) = (5_000_000, 1);
        User.FansConfidenceInYou = 60;
        session.DateManager.SetDate(new DateTime(2019, 9, 1));

        var match = session.FixtureManager.GetAllFixturesForClubInCompetition(110, "E_1").Find(f => f._homeTeam == club)!;
        for (var i = 1; i <= 6; i++)
        {
            match.GetAttendance(false);
            match.GetAttendance(true);
            Assert.Equal(i < 4 ? 60 : 50, User.FansConfidenceInYou);
        }

        Assert.Equal(6, session.DataManager.CurrentUser!.GamesTicketWhereDamandExceededAvailability);
        Assert.Single(session.TickerTapeList.tickerMessages);
    }

    [Fact]
    public void Sold_out_stands_are_talked_of_seldom_and_not_held_against_whoever_is_building_or_has_asked_for_seats()
    {
        var session = TestWorld.CreateSeason(myClub: 110);
        session.ListenWith(new Recorder { Keep = true });
        var club = MyClub!;
        var match = session.FixtureManager.GetAllFixturesForClubInCompetition(110, "E_1").Find(fixture => fixture._homeTeam == club)!;
        var seats = new ConstructionJob(club.ClubID, ConstructionType.seating, 100, 2, false);
        (club.Fanbase, club.StadiumLevel, User.FansConfidenceInYou) = (5_000_000, 1, 70);

        Assert.Equal((60, 1), SellOut(new DateTime(2019, 9, 1), matches: 4));
        Assert.Equal((50, 0), SellOut(new DateTime(2019, 10, 20)));
        User.RegisterConstructionJob(seats);
        Assert.Equal((50, 0), SellOut(new DateTime(2020, 1, 10), matches: 8));
        User.constructionJobs.Remove(seats);
        Assert.Equal((50, 0), SellOut(new DateTime(2020, 1, 20), matches: 3));
        Assert.Equal((40, 1), SellOut(new DateTime(2020, 1, 30)));

        DateManager.Instance.SetDate(new DateTime(2020, 4, 1));
        TalkWorld.Begin(club, TickerTapeEntry.TickerTapePanelType.TalkToBoardAvailableFundsQ1).Accept(1);
        Assert.Equal((30, 0), SellOut(new DateTime(2020, 5, 10)));

        (float Trust, int Complaints) SellOut(DateTime day, int matches = 1)
        {
            DateManager.Instance.SetDate(day);
            TickerTapeList.Instance.ClearAllMessages();
            for (var i = 0; i < matches; i++)
                match.GetAttendance(true);
            return (User.FansConfidenceInYou, TickerTapeList.Instance.tickerMessages.Count);
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, 3)]
    [InlineData(1, 1)]
    public void After_a_shoot_out_the_penalties_name_the_winner_whatever_the_leg_ended(int home, int away)
    {
        var world = new SmallWorld();
        var leg = new Fixture { _played = true, _homeScore = (byte)(home + 4), _awayScore = (byte)(away + 3), _homePenalties = 4, _awayPenalties = 3 };
        leg.SetPairing(world.Mine, world.Other);
        Assert.Equal((world.Mine, world.Other), (leg.GetWinner(), leg.GetLoser()));
    }
}
