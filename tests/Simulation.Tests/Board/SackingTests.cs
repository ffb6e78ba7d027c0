namespace Pitchwright.Simulation.Tests;

public class SackingTests
{
    [Theory]
    [InlineData(5, false, true)]
    [InlineData(5, true, true)]
    [InlineData(1, false, false)]
    public void A_favourite_loses_every_match_of_a_season(int boardStyle, bool asManager, bool chairmanRings)
    {
        var session = QuickCareer.Begin();
        var club = DataManager.Instance.Clubs.First(club => club is { Country: Country.England, Tier: 1, ExpectedRank: 1 });
        var manager = club.GetStaffMember(StaffType.Manager);
        GameController.Instance!.SetClub(club, playingInManagerRole: asManager);
        club.BoardStyle = boardStyle;

        foreach (var match in session.FixtureManager.GetAllFixturesForClubInCompetition(club.ClubID, club._currentLeague!._compID))
        {
            LetMoodDriftUntil(match._matchDate);
            new MatchEngine(session).QuickSimFixture(match, forceLoss: true);
            Assert.All(club._squadController.GetPlayers().Select(player => player.Morale)
                .Concat([User.BoardConfidenceInYou, User.BoardConfidenceInManager, User.FansConfidenceInYou, User.FansConfidenceInManager]), value =>
                    Assert.InRange(value, 0, 100));
        }

        Assert.Equal(chairmanRings, User.PendingPhoneCall == (int)PhoneCallPopUp.PhoneCallType.SackedByBoard);
        if (chairmanRings)
            Assert.All([Mail.MailType.BoardConfInManager1, Mail.MailType.BoardConfInManager2],
                warning => Assert.Equal(!asManager, MailManager.Instance.DoesMailExist(warning)));
        if (boardStyle == 5)
            Assert.Equal(asManager, club._staffController.GetEmployee(StaffType.Manager) == manager);
    }

    [Theory]
    [InlineData(17, false)]
    [InlineData(18, true)]
    public void Nobody_goes_or_is_warned_while_a_newcomer_to_the_league_stays_up(int rank, bool goes)
    {
        var session = QuickCareer.Begin();
        var club = DataManager.Instance.Clubs.First(club => club is { Country: Country.England, Tier: 1, ExpectedRank: 20 });
        GameController.Instance!.SetClub(club);
        var match = session.FixtureManager.GetAllFixturesForClubInCompetition(club.ClubID, club._currentLeague!._compID)[0];
        session.Report(match, 1, 1);
        DateManager.Instance.SetDate(new DateTime(2020, 5, 2));
        (club._leagueRank, club.BoardStyle) = (rank, 5);

        MoraleManager.Instance.UpdateBoardConfidenceInYou(-80);
        MoraleManager.Instance.UpdateBoardConfidenceInManager(-80);
        Assert.Equal(goes, MailManager.Instance.DoesMailExist(Mail.MailType.BoardConfInManager1));
        for (var i = 0; i < 20; i++)
        {
            (User.ConfidenceInManagerQuestioned, User.LastBoardActionOnManager, User.BoardConfidenceInManager) = (2, 1, 40);
            MoraleManager.Instance.UpdateMoralePostMatch(match);
        }

        Assert.Equal(goes, User.PendingPhoneCall == (int)PhoneCallPopUp.PhoneCallType.SackedByBoard);
        Assert.Equal(goes, MailManager.Instance.DoesMailExist(Mail.MailType.BoardSacksManager));
    }

    private static void LetMoodDriftUntil(DateTime date)
    {
        while (Today < date)
        {
            if (Today.DayOfWeek == DayOfWeek.Sunday && DateManager.Instance.GetWeek() % 2 == 1)
                MoraleManager.Instance.UpdateMoraleBiWeekly();
            if (Today.AddDays(1).Day == 1 && Today.Month is 11 or 12 or 1 or 5)
                MoraleManager.Instance.UpdateMoraleBoardReview();
            DateManager.Instance.SetDate(Today.AddDays(1));
        }
    }
}
