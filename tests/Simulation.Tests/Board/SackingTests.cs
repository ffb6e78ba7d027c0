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
