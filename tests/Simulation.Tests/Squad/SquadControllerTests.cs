namespace Pitchwright.Simulation.Tests;

public class SquadControllerTests
{
    private readonly SmallWorld _world = new();

    private SquadController Squad => _world.Mine._squadController;

    [Fact]
    public void Who_is_both_injured_and_suspended_is_missing_once()
    {
        SmallWorld.Injure(Squad.GetPlayers()[0]);
        foreach (var player in Squad.GetPlayers().Take(2))
            player.SuspendPlayer(3, true, 0);
        var squad = new SquadSummary(_world.Mine, SquadSummary.SquadList.All);
        Assert.Equal((20, 1, 2, false), (squad.Available, squad.Injured, squad.Suspended, squad.IsShortOfPlayers));
        SmallWorld.Injure(Squad.GetPlayers()[2]);
        Assert.True(squad.IsShortOfPlayers);
    }

    [Fact]
    public void A_squad_is_listed_best_first_with_those_on_loan_at_its_end_and_is_as_deep_as_its_reserves()
    {
        var (players, lent) = (Squad.GetPlayers(), Squad.GetPlayers()[0]);
        var best = players[^1];
        best.Overall = 70;
        foreach (var (index, player) in players.Index())
            player.SetSquadStatus(index < 11 ? SquadStatus.Reserves : SquadStatus.FirstString);
        _world.Other._squadController.Loan(lent, 0);

        var squad = new SquadSummary(_world.Mine, SquadSummary.SquadList.All);
        Assert.Equal((best, lent, 22, 25, 1), (squad.Rows[0], squad.Rows[^1], squad.Total, squad.AverageAge, squad.LoanedOut));
        Assert.Equal(0, new SquadSummary(_world.Mine, SquadSummary.SquadList.U23).LoanedOut);
        Assert.Same(best, SquadSummary.GetSection(_world.Mine, best.GetRole())[0]);
        Assert.False(squad.LacksDepth);
        foreach (var player in players.Where(player => player._squadStatus == SquadStatus.Reserves))
            player.Overall = 45;
        Assert.True(new SquadSummary(_world.Mine, SquadSummary.SquadList.All).LacksDepth);
    }

    [Fact]
    public void TheBestFifteenRateAClub()
    {
        Assert.Equal(60, Squad.GetClubRating());

        foreach (var player in Squad.GetPlayers().Take(15))
            player.Overall = 90;
        Assert.Equal(90, Squad.GetClubRating());
        _world.Other._squadController.GetClubRating();
        Assert.Single(Honours.Unlocked);
    }

    [Fact]
    public void AnEmptySquadHasNoFigures()
    {
        var empty = _world.AddClub(3, 0);
        empty.Initialise(false);
        var squad = empty._squadController;

        Assert.Equal((0, 0, 0f), (squad.GetClubRating(), squad.GetSquadAverageAge(), squad.GetSquadMorale()));
        Assert.Null(squad.GetCaptain());
    }

    [Theory]
    [InlineData(PlayStyle.LongBall, PlayStyle.Possession)]
    [InlineData(PlayStyle.Direct, PlayStyle.Direct)]
    public void OfTwoEqualStylesTheManagersCounts(PlayStyle managers, PlayStyle squads)
    {
        _world.Mine.GetStaffMember(StaffType.Manager)!.prefferedPlayStyle = managers;
        foreach (var player in Squad.GetPlayers().Take(11))
            player.PreferredPlaystyle = PlayStyle.Possession;

        Assert.Equal(squads, Squad.GetSquadsPrefferedPlayStyle());
    }

    [Fact]
    public void CampsHelpTheFit()
    {
        var (tired, injured) = (Squad.GetPlayers()[0], Squad.GetPlayers()[1]);
        tired.Fitness = 40;
        SmallWorld.Injure(injured);

        Squad.SendPlayersToFitnessCamp();
        Assert.Equal((72, 20), (tired.Fitness, injured.Fitness));

        Squad.BoostSquadFitnessByAmount(10);
        Assert.Equal((82, 20), (tired.Fitness, injured.Fitness));
    }

    [Fact]
    public void StatusesNameTwoElevensAndTheRest()
    {
        var prospect = _world.AddTo(_world.Mine, PlayingPosition.CF, 40, 22);
        var surplus = _world.AddTo(_world.Mine, PlayingPosition.CF, 40, 23);

        Squad.UpdateSquadStatuses();

        Assert.Equal(11, Squad.GetFirstStringPlayers().Count);
        Assert.Equal(11 + 1, Squad.GetSurplusAndReservePlayers().Count);
        Assert.Equal((SquadStatus.Prospects, SquadStatus.Surplus), (prospect._squadStatus, surplus._squadStatus));
    }

    [Theory]
    [InlineData(64, SquadStatus.FirstString)]
    [InlineData(60, SquadStatus.Surplus)]
    public void AMuchBetterManTakesAnothersPlace(float rating, SquadStatus status)
    {
        var winger = _world.AddTo(_world.Mine, PlayingPosition.WF, rating, 30);

        Squad.UpdateSquadStatuses();

        Assert.Equal(status, winger._squadStatus);
        Assert.Equal(11, Squad.GetFirstStringPlayers().Count);
    }

    [Fact]
    public void AU23ManagerDividesTheSquad()
    {
        Assert.Equal(28, Squad.GetTargetSquadSize());
        Assert.Null(Squad.GetU23Squad());

        var club = _world.AddClub(3, 22);
        _world.AddStaff(club, StaffType.U23Manager, 60);
        club.Initialise(false);
        var talents = Enumerable.Range(0, 8).Select(i => _world.AddTo(club, PlayingPosition.CF, 45 + i, 18)).ToList();
        club._squadController.UpdateSquadStatuses();

        Assert.Equal(44, club._squadController.GetTargetSquadSize());
        Assert.Equal(22 + 2, club._squadController.GetFirstTeamSquad().Count);
        Assert.Equal(talents.Take(6), club._squadController.GetU23Squad());
    }

    [Fact]
    public void TopPlayersStandOut()
    {
        var ratings = new[] { 80, 79, 78, 81 };
        var stars = ratings.Select(rating => _world.AddTo(_world.Other, PlayingPosition.CM, rating, 32)).ToList();
        _world.AddTo(_world.Other, PlayingPosition.CM, 90, 33);

        Assert.Equal([79, 80, 81], _world.Other._squadController.GetTopPlayers().Select(player => player.GetRoundedOverallRating()).Order());
    }

    [Fact]
    public void AnOldSquadThinksOfItsEnd()
    {
        var old = Enumerable.Range(0, 40).Select(_ => _world.AddTo(_world.Mine, PlayingPosition.CB, 60, 39)).ToList();
        foreach (var player in old)
            player.SetContract(new DateTime(2019, 6, 7), new DateTime(2020, 6, 1));

        Squad.DetermineRetirees();

        Assert.All(old, player => Assert.True(player._retiring));
        Assert.DoesNotContain(Squad.GetPlayers(), player => player._retiring && player.GetAge() <= 32);
        Assert.Equal(40, _world.Mails.Count(mail => mail == Mail.MailType.PersonRetiring));
    }

    [Fact]
    public void AFoundersSquadComesFromTheFreeAgents()
    {
        foreach (var position in Enum.GetValues<PlayingPosition>().Where(position => position < PlayingPosition.None))
        {
            for (var i = 0; i < 10; i++)
                _world.AddPlayer(ClubIds.FreeAgents, position, 50 + i);
        }

        _world.Other._squadController.RandomizeRoster(50, 58);

        var squad = _world.Other._squadController.GetPlayers();
        Assert.InRange(squad.Count, 11, 13);
        Assert.Equal((1, 4),
            (squad.Count(player => player.GetRole() == PlayerRole.GoalKeeper), squad.Count(player => player.GetRole() == PlayerRole.Defender)));
        Assert.All(squad, player => Assert.InRange(player.Overall, 50, 58));
    }
}
