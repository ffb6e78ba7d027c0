namespace Pitchwright.Simulation.Tests;

public class MatchRecordTests
{
    private const int FullMatch = 5400;

    private readonly SmallWorld _world = new();
    private readonly SquadController _squad;

    public MatchRecordTests()
    {
        _squad = _world.Mine._squadController;
        _squad.AutoSelectSquad();
        _squad.StoreMatchLineup();
        foreach (var player in _squad.GetPlayers())
            player.AdjustMatchSharpness(50 - player.matchSharpness);
    }

    private List<Player> Eleven => _squad.GetLastStartingEleven();

    private List<Player> Bench => _squad.GetLastStartingSubs();

    [Fact]
    public void PlayingKeepsPlayersSharp()
    {
        Eleven[3]._lastMatchStats._endTime = 3540;
        Bench[0]._lastMatchStats._startTime = FullMatch - 300;

        _squad.PostMatchUpdate(true, FullMatch);

        Assert.Equal([59, 55, 50, 46], new[] { Eleven[0], Eleven[3], Bench[0], Bench[1] }.Select(player => player.matchSharpness));
        Assert.Equal(0, Eleven[0]._seasonStats._matchesPlayed);
    }

    [Fact]
    public void WhoIsLeftOutLosesSharpnessHoweverOftenHePlayedBefore()
    {
        var hurt = Eleven[4];
        SmallWorld.Injure(hurt);
        _squad.AutoSelectSquad();
        _squad.StoreMatchLineup();

        _squad.PostMatchUpdate(false, FullMatch);

        Assert.Equal(46, hurt.matchSharpness);
    }

    [Theory]
    [InlineData(4, 1, 1)]
    [InlineData(9, 1, 2)]
    [InlineData(14, 1, 3)]
    [InlineData(10, 0, 0)]
    [InlineData(5, 1, 0)]
    public void ManyYellowCardsBanAPlayer(ushort before, byte now, int matches)
    {
        Eleven[5]._seasonStats._yellowCards = before;
        Eleven[5]._lastMatchStats._yellowCards = now;

        _squad.PostMatchUpdate(false, FullMatch);

        Assert.Equal(matches, Eleven[5].GetBanDuration());
    }

    [Fact]
    public void BansRunOutInMatchesThatCount()
    {
        var banned = _squad.GetBackupPlayers()[0];
        banned.SuspendPlayer(1, false, 0);

        _squad.PostMatchUpdate(true, FullMatch);
        Assert.True(banned.IsSuspended());

        _squad.PostMatchUpdate(false, FullMatch);
        Assert.False(banned.IsSuspended());
    }

    [Fact]
    public void TheStarHasTheBestMarkThenTheMostGoals()
    {
        foreach (var player in (Player[])[Eleven[2], Eleven[6], Eleven[8], Bench[0]])
            player.ForceSetMatchRating(750);
        Bench[1].ForceSetMatchRating(900);
        Eleven[6]._lastMatchStats._goals = 1;
        Eleven[8]._lastMatchStats._assists = 2;
        Eleven[9].ForceSetMatchRating(400);

        Assert.Equal(7.5f, _squad.GetLastMatchStarPlayer(out var star));
        Assert.Same(Eleven[6], star);
        Assert.Equal(4f, _squad.GetLastMatchWorstPlayer(out var worst));
        Assert.Same(Eleven[9], worst);
    }

    [Theory]
    [InlineData(850, 1, 0, true)]
    [InlineData(840, 1, 0, false)]
    [InlineData(650, 2, 0, true)]
    [InlineData(900, 1, 1, false)]
    public void PeopleTalkAboutWhoScoredUnlessOthersWereFarBetter(int mark, byte goals, byte goalsOfTheBest, bool isHero)
    {
        Eleven[2].ForceSetMatchRating(950);
        Eleven[2]._lastMatchStats._goals = goalsOfTheBest;
        Eleven[1].ForceSetMatchRating(mark);
        Eleven[1]._lastMatchStats._goals = goals;
        Assert.Same(isHero ? Eleven[1] : Eleven[2], _squad.GetLastMatchHero());
    }

    [Theory]
    [InlineData(310, true)]
    [InlineData(290, false)]
    public void AKeeperIsToBlameOnlyIfHeWasFarWorseThanTheOthers(int mark, bool isAnother)
    {
        var keeper = Eleven.First(player => player.Position == PlayingPosition.GK);
        var other = Eleven.First(player => player != keeper);
        keeper.ForceSetMatchRating(mark);
        other.ForceSetMatchRating(500);
        Assert.Same(isAnother ? other : keeper, _squad.GetLastMatchCulprit());
    }

    [Fact]
    public void WithoutAMatchNobodyShone()
    {
        Assert.Equal(-1, _world.Other._squadController.GetLastMatchStarPlayer(out var star));
        Assert.Null(star);
        Assert.Equal(-1, _world.Other._squadController.GetLastMatchWorstPlayer(out _));
        Assert.Null(_world.Other._squadController.GetLastMatchHero());
        Assert.Null(_world.Other._squadController.GetLastMatchCulprit());
    }
}
