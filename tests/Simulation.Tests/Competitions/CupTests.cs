using Headline = Pitchwright.Simulation.Newspaper.NewsPaperHeadline;

namespace Pitchwright.Simulation.Tests;

public class CupTests
{
    [Fact]
    public void A_drawn_tie_is_repeated_at_the_other_ground_before_the_next_round_is_drawn()
    {
        var session = TestWorld.CreateSeason();
        var cup = session.CompetitionManager.Cups[0];
        var round = session.GetRound(cup._compID, 1);
        foreach (var match in round.Skip(1))
            session.Report(match, 1, 0);
        session.Report(round[0], 1, 1);

        var replay = session.GetRound(cup._compID, 1)[^1];
        Assert.Equal((round[0]._gameID, round[0]._awayTeam, round[0]._matchDate.AddDays(3)), (replay._replay, replay._homeTeam, replay._matchDate));
        Assert.Equal(1, cup.GetMatchesRemaining(cup._rounds[0]));
        Assert.All(session.GetRound(cup._compID, 2), f => Assert.Null(f._homeTeam));
        Assert.True(session.CompetitionManager.GoToExtraTime(replay));

        session.Report(replay, 1, 1, 2, 4);
        var clubs = session.GetRound(cup._compID, 2).SelectMany(f => new[] { f._homeTeam!, f._awayTeam! }).ToHashSet();
        Assert.Equal(16, clubs.Count);
        Assert.Contains(round[0]._homeTeam!, clubs);
        Assert.DoesNotContain(round[0]._awayTeam!, clubs);
    }

    [Fact]
    public void The_board_announces_a_replay()
    {
        var session = TestWorld.CreateSeason();
        session.ListenWith(new Recorder { Keep = true });
        var drawn = session.GetRound("S_1C", 1)[0];
        session.GameController!.BindClub(drawn._awayTeam!);
        session.Report(drawn, 2, 2);

        var letter = session.MailManager.AllMail.Single().GetLetter();
        Assert.Equal("Re: Copa Del Rey", letter.Subject);
        Assert.StartsWith($"Nobody won, so we do it again. In the Copa Del Rey we play at home against {drawn._homeTeam!.ClubName}.", letter.Body);
    }

    [Fact]
    public void A_draw_that_failed_is_made_later()
    {
        var session = TestWorld.CreateSeason();
        var newcomers = session.CompetitionManager.GetLeague(Country.Argentina, 1)!.GetLeagueTable();
        foreach (var match in session.GetRound("A_1C", 1).Concat(session.GetRound("A_1C", 2).SkipLast(1)))
            session.Report(match, 1, 0);

        newcomers.ForEach(c => c.Tier = 9);
        Assert.Throws<InvalidDataException>(() => session.Report(session.GetRound("A_1C", 2)[^1], 1, 0));
        session.CompetitionManager.MakeOutstandingDraws();
        Assert.All(session.GetRound("A_1C", 3), f => Assert.Null(f._homeTeam));

        newcomers.ForEach(c => c.Tier = 1);
        session.CompetitionManager.MakeOutstandingDraws();
        var drawn = session.GetRound("A_1C", 3).Select(f => f._homeTeam).ToList();
        Assert.DoesNotContain(null, drawn);
        session.CompetitionManager.MakeOutstandingDraws();
        Assert.Equal(drawn, session.GetRound("A_1C", 3).Select(f => f._homeTeam));
    }

    [Theory]
    [InlineData("E_1C", 1, 18_000, 0)]
    [InlineData("E_1C", 8, 360_000, 0)]
    [InlineData("E_1C", 9, 900_000, 450_000)]
    [InlineData("E_1C", 10, 1_800_000, 900_000)]
    [InlineData("E_C2", 1, 5_000, 0)]
    [InlineData("E_C2", 6, 25_000, 0)]
    [InlineData("E_C3", 6, 50_000, 25_000)]
    [InlineData("E_C4", 1, 1_000, 0)]
    [InlineData("E_C4", 8, 25_000, 12_500)]
    public void Later_rounds_pay_more(string id, int round, int winnersPrize, int losersPrize)
    {
        var session = TestWorld.CreateSeason();
        var (winner, loser) = (session.FindClub(Country.England, 1), session.FindClub(Country.England, 2));
        var match = new Fixture { _compID = id, _round = (byte)round, _fixtureType = FixtureType.DomCup };
        ((CupData)session.CompetitionManager.GetCompetition(id)).GiveResultAward(match, winner, loser);
        Assert.Equal((winnersPrize, losersPrize), (winner._financeController._twCompetitionIncome, loser._financeController._twCompetitionIncome));
    }

    [Theory]
    [InlineData("E_1C", 3, 1, 30, 20, "BoardDelightedCupWin", Headline.None)]
    [InlineData("E_1C", 10, 1, 20, 20, "", Headline.TeamWinsCups)]
    [InlineData("E_1C", 3, 0, 20, 20, "", Headline.GoodCupResult)]
    [InlineData("E_1C", 3, -1, 10, 21, "BoardDisapointedCupExit", Headline.TeamLosesCupGameToLowRankedTeam)]
    [InlineData("E_1C", 9, -1, 20, 20, "", Headline.TeamLosesInSemiFinalOfAnyCup)]
    [InlineData("E_1C", 10, -1, 20, 20, "", Headline.CupFinalLoss)]
    [InlineData("E_C2", 6, -1, 20, 20, "", Headline.None)]
    public void Board_and_papers_react_to_a_cup_match(string id, int round, int result, int ourRank, int opponentRank, string boardsMessage, Headline headline)
    {
        var session = TestWorld.CreateSeason();
        var heard = new Recorder { Keep = true };
        session.ListenWith(heard);
        var (club, opponent) = (session.FindClub(Country.England, 2), session.FindClub(Country.England, 1));
        session.GameController!.BindClub(club);
        var match = new Fixture { _compID = id, _round = (byte)round, _fixtureType = FixtureType.DomCup }.SetPairing(club, opponent);

        session.CompetitionManager.CheckForCompetitionMessages(result, match, ourRank, opponent, opponentRank);
        Assert.Equal(boardsMessage, string.Concat(session.TickerTapeList.tickerMessages.Select(entry => entry.panelType)));
        Assert.Equal((int)headline, session.DataManager.CurrentUser!.PendingNewsPaperHeadline);
    }

    [Theory]
    [InlineData(0, 3, 1, 0, "", Headline.TeamLosesInSemiFinalOfAnyCup)]
    [InlineData(3, 0, 0, 1, "BoardDelightedCupWin", Headline.None)]
    [InlineData(1, 0, 0, 0, "BoardDelightedCupWin", Headline.None)]
    public void After_a_second_leg_the_tie_counts(byte scoredBefore, byte concededBefore, byte scored, byte conceded, string boardsMessage, Headline headline)
    {
        var session = TestWorld.CreateSeason();
        session.ListenWith(new Recorder { Keep = true });
        var (club, opponent) = (session.FindClub(Country.England, 2), session.FindClub(Country.England, 1));
        session.GameController!.BindClub(club);
        var (first, second) = (session.GetRound("E_C2", 6)[0], session.GetRound("E_C2", 6)[2]);
        second.SetSecondLegOf(first.SetPairing(opponent, club));
        (first._played, first._homeScore, first._awayScore) = (true, concededBefore, scoredBefore);
        (second._played, second._homeScore, second._awayScore) = (true, scored, conceded);

        session.CompetitionManager.CheckForCompetitionMessages(Math.Sign(scored - conceded), second, 30, opponent, 20);
        Assert.Equal(boardsMessage, string.Concat(session.TickerTapeList.tickerMessages.Select(entry => entry.panelType)));
        Assert.Equal((int)headline, session.DataManager.CurrentUser!.PendingNewsPaperHeadline);
    }

    [Fact]
    public void The_players_club_hears_of_its_draws_and_wins_its_cup()
    {
        var session = TestWorld.CreateSeason();
        var heard = new Recorder { Keep = true };
        session.ListenWith(heard);
        var club = session.FindClub(Country.Portugal, 1);
        session.GameController!.BindClub(club);
        var fans = club.Fanbase;
        var reputation = session.DataManager.CurrentUser!.reputation;

        for (var round = 1; round <= 5; round++)
        {
            foreach (var match in session.GetRound("P_1C", round))
                session.Report(match, match._awayTeam == club ? 0 : 1, match._awayTeam == club ? 1 : 0);
        }

        Assert.Equal(["CupDraw", "CupDraw", "CupDraw", "CupDrawFinal"], session.MailManager.AllMail.Select(mail => mail._mailType.ToString()));
        Assert.Contains(AchievementManager.Achievement.WinPC1, Honours.Unlocked);
        Assert.Equal("P_1C", session.DataManager.CurrentUser.trophiesWon.Single().competitionID);
        Assert.True(club.Fanbase >= fans + 100_000 && session.DataManager.CurrentUser.reputation > reputation);
        Assert.Equal(club, session.CompetitionManager.GetCompetitionWinner("P_1C"));
    }
}
