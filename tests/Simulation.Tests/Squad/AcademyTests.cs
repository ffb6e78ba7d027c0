/*
 * Checks the youth academy, the retraining of players for other positions and the paid
 * rehabilitation, each on a fresh SmallWorld. The academy is reached through YouthManager.Instance
 * at each use, while retraining and rehabilitation are paid from the coins of the world's user.
 * Most tests set a player's or club's figures, make one purchase or let the academy work, and then
 * compare positions, ratings, coins or squads.
 */
namespace Pitchwright.Simulation.Tests;

public class AcademyTests
{
    private readonly SmallWorld _world = new();

    private static YouthManager Academy => YouthManager.Instance;

    /// <summary>
    /// Places count from zero, so 3 is the fourth. For the same rating of 60 and the same club its
    /// band is 59 to 68, against 51 to 63 for the first place.
    /// </summary>
    [Theory]
    [InlineData(3, 59, 68)]
    [InlineData(0, 51, 63)]
    public void TheFourthPlaceHoldsATalent(int place, int low, int high)
    {
        // SmallWorld gives its clubs youth level 2; the expected bands belong to level 3.
        _world.Mine.YouthLevel = 3;
        Assert.Equal((low, high), YouthManager.GetPotentialBand(place, 60, _world.Mine));
    }

    [Fact]
    public void ASignedBoyFreesHisPlaceForTheNext()
    {
        // One call more than there are places: the eleventh must neither add a boy nor announce
        // one, so both counts stay at 10.
        for (var i = 0; i < 11; i++)
            Academy.GenerateNewYouth();
        Assert.Equal((10, 10), (Academy.GetYouths().Count, StaffWorld.Said.Count));

        // Hiring leaves a null at index 2 instead of moving the others up, and the next boy must
        // fill that gap.
        var signed = Academy._youthPlayers[2]!;
        _world.Mine._squadController.Hire(signed, 200, 0, 1, -1);
        Assert.Null(Academy._youthPlayers[2]);
        Academy.GenerateNewYouth();
        Assert.DoesNotContain(null, Academy._youthPlayers);

        // Compared as sets, because only who is there after the reset and the loading matters, not
        // in which place.
        var boys = Academy.GetYouths().ToHashSet();
        Academy.HardReset();
        Academy.Load();
        Assert.Equal(boys, Academy.GetYouths().ToHashSet());

        // Day 59 is still too early for a release. The single day added below makes it 60, and
        // then all of them go.
        DateManager.Instance.SetDate(Today.AddDays(59));
        Academy.ReleaseAllYouth();
        Assert.Equal(boys, Academy.GetYouths().ToHashSet());

        DateManager.Instance.SetDate(Today.AddDays(1));
        Academy.ReleaseAllYouth();
        Assert.Empty(Academy.GetYouths());
        Assert.All(boys, boy => Assert.Equal(ClubIds.FreeAgents, boy.ClubID));
        // All ten releases share one letter, whose body must name each boy.
        var letter = Assert.Single(MailManager.Instance.AllMail, mail => mail._mailType == Mail.MailType.YouthPlayerReleased);
        Assert.All(boys, boy => Assert.Contains(boy.PlayerName, letter.GetLetter().Body));
    }

    [Fact]
    public void NoBoyHasTheNameOfSomebodyAtTheClub()
    {
        Academy.GenerateNewYouth();
        var name = Academy.GetYouths()[0].PlayerName;

        // The same seed would draw the same first boy again. His name now belongs to a squad
        // player of the new world, which Academy reaches from here on, so the generator has to
        // choose another.
        var sameAgain = new SmallWorld();
        sameAgain.Mine._squadController.GetPlayers()[0].PlayerName = name;
        Academy.GenerateNewYouth();
        Assert.NotEqual(name, Academy.GetYouths()[0].PlayerName);
    }

    /// <summary>
    /// The first two rows differ only in midfielding: raising it from 55 to 69 turns the last
    /// position on offer from FB to CDM.
    /// </summary>
    [Theory]
    [InlineData(PlayingPosition.CB, 70, 55, 40, PlayingPosition.FB)]
    [InlineData(PlayingPosition.CB, 70, 69, 40, PlayingPosition.CDM)]
    [InlineData(PlayingPosition.WF, 40, 55, 75, PlayingPosition.CF)]
    public void HisCardShowsTheRatingWithWhichThePositionWasSold(PlayingPosition from, int defending, int midfielding, int attacking, PlayingPosition to)
    {
        var player = _world.AddTo(_world.Mine, from, 72);
        (player.Defending, player.Midfielding, player.Attacking, player.Finishing, player.Potential) = (defending, midfielding, attacking, attacking - 7, 82);
        var option = PlayerRetraining.GetPotentialPositions(player)[^1];
        Assert.Equal(to, option.Position);

        player.SwitchPosition(to);

        Assert.Equal((to, option.Rating), (player.Position, player.GetRoundedOverallRating()));
        // Potential keeps its proportion to the rating, both measured above 2: 82 and 72 give
        // 80/70. If the new rating were 65, the potential would have to be 63 × 80/70 + 2 = 74.
        Assert.Equal(80f / 70, (player.Potential - 2) / (player.Overall - 2), 0.001f);
    }

    [Fact]
    public void AGoalkeeperIsSoldNoOtherPosition()
    {
        var keeper = _world.AddTo(_world.Mine, PlayingPosition.GK, 70);
        (keeper.Defending, keeper.Midfielding, keeper.Attacking, keeper.Finishing) = (27, 20, 12, 10);

        Assert.Empty(PlayerRetraining.GetPotentialPositions(keeper));
        Assert.NotNull(new PlayerActions(keeper).WhyNotRetrain);
    }

    [Theory]
    [InlineData(PlayingPosition.CB, 12_000)]
    [InlineData(PlayingPosition.FB, 15_000)]
    public void AGoalkeeperWhoIsLearningOneStopsAndItsCoinsComeBack(PlayingPosition position, int price)
    {
        var keeper = _world.AddTo(_world.Mine, PlayingPosition.GK, 83);
        // Read before the timer is entered directly, without Buy. No price has been paid here, so
        // the returned coins show as a gain of exactly the price.
        var (rating, coins) = (keeper.GetRoundedOverallRating(), _world.User.GetCoinBalance());
        _world.User.AddRetrainingTimer(keeper._pID, 1, position);

        // The second update guards against a second refund: the balance may rise by the price once
        // only.
        _world.User.UpdateRetraining();
        _world.User.UpdateRetraining();

        Assert.Equal((PlayingPosition.GK, rating, coins + price), (keeper.Position, keeper.GetRoundedOverallRating(), _world.User.GetCoinBalance()));
        Assert.False(_world.User.IsPlayerRetraining(keeper._pID));
    }

    [Fact]
    public void ACentreBackCanLearnAnotherLaneForCoins()
    {
        var player = _world.AddTo(_world.Mine, PlayingPosition.CB, 70);
        (player.Defending, player.Midfielding, player.Attacking, player.Finishing) = (70, 55, 40, 40);
        var option = Assert.Single(PlayerRetraining.GetPotentialPositions(player));
        Assert.Equal((PlayingPosition.FB, 15_000), (option.Position, option.Price));

        // One coin below the price of 15,000 must already be refused.
        _world.User.OverrideCoinBalance(14_999);
        Assert.False(PlayerRetraining.Buy(player, option));
        _world.User.OverrideCoinBalance(30_000);
        var left = 30_000 - option.Price;
        Assert.True(PlayerRetraining.Buy(player, option));
        // Refused although 15,000 coins are left, which would pay for it again; the reason is the
        // retraining that already runs.
        Assert.False(PlayerRetraining.Buy(player, option));

        Assert.Equal((90, left), (_world.User.GetPlayerRetrainingTimer(player._pID)!.countdown, _world.User.GetCoinBalance()));
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(60, false)]
    public void TheClinicTakesOnlyThoseWhomItCanHelp(float fitness, bool helps)
    {
        var player = _world.Mine._squadController.GetPlayers()[0];
        SmallWorld.Injure(player, fitness);
        // Both rows start with the same coins, so only the fitness decides: at 10 he is treated,
        // paid for and announced, at 60 none of the three happens.
        _world.User.OverrideCoinBalance(20_000);

        Assert.Equal(helps, Rehabilitation.Buy(player));

        Assert.Equal(helps, _world.User.GetCoinBalance() < 20_000);
        Assert.Equal(helps, StaffWorld.Said.Contains(TickerTapeEntry.TickerTapePanelType.PlayerReturnsRehab));
    }
}
