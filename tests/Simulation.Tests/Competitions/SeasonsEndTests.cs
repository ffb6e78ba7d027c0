namespace Pitchwright.Simulation.Tests;

/// <summary>Titles, promotions and relegations count once, for whoever had the club when they were decided.</summary>
public class SeasonsEndTests
{
    private readonly GameSession _session = QuickCareer.Begin();
    private readonly DiceSeason _season;
    private readonly List<Club> _table;

    public SeasonsEndTests()
    {
        _season = new DiceSeason(_session);
        _season.PlayUntil(FixtureManager.Instance.GetAllFixturesForCompetition("E_2")[^1]._matchDate.AddDays(1));
        _table = CompetitionManager.Instance.GetLeague(Country.England, 2)!.GetLeagueTable();
    }

    private static (int Titles, int Promotions, int Relegations) Counted => (User._leagueTitles, User._promotions, User._relegations);

    [Theory]
    [InlineData(1, 1, 1, 0)]
    [InlineData(2, 0, 1, 0)]
    [InlineData(10, 0, 0, 0)]
    [InlineData(24, 0, 0, 1)]
    public void They_go_with_him_and_those_of_his_next_club_are_not_his(int place, int titles, int promotions, int relegations)
    {
        Lead(place);
        User.reputation = 60;

        GameController.Instance!.SetClub(null);
        GameController.Instance.SetClub(_table[place == 24 ? 0 : 23]);
        var reputation = User.reputation;
        Assert.Equal(titles + promotions - relegations, Math.Clamp(MathF.Round((reputation - 60) / 1.7f), -1, 2));

        Turn();
        Assert.Equal((titles, promotions, relegations, reputation), (User._leagueTitles, User._promotions, User._relegations, User.reputation));
        Assert.False(User.RelegatedLastSeason);
        Assert.Equal(titles, User.trophiesWon.Count);
    }

    [Fact]
    public void Who_stays_has_them_at_the_turn()
    {
        Lead(1);
        Turn();
        Assert.Equal((1, 1, 0), Counted);

        GameController.Instance!.SetClub(null);
        Assert.Equal((1, 1, 0), Counted);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Who_comes_for_the_play_offs_wins_them(bool comesInTime, int promotions)
    {
        var final = FixtureManager.Instance.GetAllFixturesForCompetition("E_2_P")[^1];
        _season.PlayUntil(final._matchDate.AddDays(1));
        GameController.Instance!.BindClub(final.GetWinner());
        if (comesInTime)
            User.AddResultToRecords(1, leagueGame: false);
        Turn();
        Assert.Equal((0, promotions, 0), Counted);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_place_and_the_books_speak_for_him_only_if_he_had_a_part_in_them(bool hadPart)
    {
        GameController.Instance!.BindClub(_table[9]);
        if (hadPart)
            User.AddResultToRecords(1, leagueGame: true);
        (User.reputation, _table[9].ExpectedRank, _table[9]._financeController.Balance) = (60, 20, 2_000_000_000);
        _table[9]._financeController._netTransferFeesIncome = 20_000_000;
        _table[9].FinalWeeklyUpdate();
        Assert.Equal(hadPart, User.reputation > 60);
        Assert.Equal(hadPart, Honours.Unlocked.Contains(AchievementManager.Achievement.Generate10MillTransferProfit));
    }

    [Fact]
    public void Nobody_is_offered_a_club_that_leaves_the_leagues()
    {
        _season.PlayUntil(new DateTime(2020, 6, 7));
        var last = CompetitionManager.Instance.Leagues.Where(league => league._bottomLeague && league._automaticRelegation > 0)
            .Select(league => league.GetLeagueTable()[^1]).ToList();
        Assert.NotEmpty(last);
        foreach (var club in last)
        {
            User._prefCountry = club.Country;
            JobManager.Instance.ClearJobs();
            Assert.DoesNotContain(club, JobManager.Instance.Vacancies);
            Assert.False(new JobOffer(club, AnyClub: true).Take());
        }
        Assert.True(new JobOffer(last[0]._currentLeague!.GetLeagueTable()[0], AnyClub: true).Take());
    }

    private void Lead(int place)
    {
        GameController.Instance!.BindClub(_table[place - 1]);
        User.AddResultToRecords(1, leagueGame: true);
    }

    private void Turn()
    {
        _season.PlayUntil(new DateTime(2020, 6, 7));
        FixtureManager.Instance.GenerateFixtures(firstSeason: false);
    }
}
