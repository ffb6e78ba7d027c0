using static Pitchwright.Simulation.ConstructionType;
using MailType = Pitchwright.Simulation.Mail.MailType;

namespace Pitchwright.Simulation.Tests;

public class ConstructionTests
{
    private readonly SmallWorld _world = new();

    private static ConstructionController Jobs => ConstructionController.Instance;

    private Club Mine => _world.Mine;

    [Theory]
    [InlineData(stadium, 3, 2, 1, 336)]
    [InlineData(seating, 3, 2, 2, 119)]
    [InlineData(seating, 5, 6, 4, 763)]
    [InlineData(facilities, 3, 1, 1, 180)]
    [InlineData(fitness, 2, 1, 1, 80)]
    [InlineData(max, 2, 1, 1, 0)]
    public void Jobs_take_their_days(ConstructionType type, int level, int tier, int steps, int days) =>
        Assert.Equal(days, ConstructionController.GetDefaultJobDuration(type, level, tier, steps));

    [Theory]
    [InlineData(stadium, 336, 100, 59, 59)]
    [InlineData(facilities, 180, 170, 3, 4)]
    public void Expedited_work_goes_faster(ConstructionType type, short length, short passed, int shown, int needed)
    {
        var job = new ConstructionJob(1, type, length, 3, expedited: true) { _daysPassed = passed };
        Assert.Equal(shown, job.GetRemainingJobDuration());
        Assert.Equal(needed, Enumerable.Range(1, 400).First(_ => job.Advance()));
    }

    [Theory]
    [InlineData(facilities, 6, 2, 2, 2, 3, BuildRefusal.NeedsLargerStadium)]
    [InlineData(facilities, 11, 2, 2, 2, 3, BuildRefusal.None)]
    [InlineData(facilities, 35, 6, 2, 2, 7, BuildRefusal.FullyUpgraded)]
    [InlineData(trainingGround, 1, 1, 3, 2, 4, BuildRefusal.NeedsAcademyFirst)]
    [InlineData(trainingGround, 1, 1, 2, 4, 3, BuildRefusal.None)]
    [InlineData(academy, 1, 1, 3, 3, 4, BuildRefusal.NeedsTrainingGroundFirst)]
    [InlineData(academy, 1, 1, 3, 1, 3, BuildRefusal.OutOfReach)]
    [InlineData(stadium, 1, 1, 1, 1, 6, BuildRefusal.None)]
    [InlineData(stadium, 25, 1, 1, 1, 7, BuildRefusal.OutOfReach)]
    [InlineData(stadium, 26, 1, 1, 1, 7, BuildRefusal.None)]
    [InlineData(seating, 12, 1, 1, 1, 2, BuildRefusal.OutOfReach)]
    [InlineData(seating, 15, 1, 1, 1, 6, BuildRefusal.FullyUpgraded)]
    public void One_rule_says_what_may_be_built(ConstructionType type, int ground, int shops, int training, int youth, int level, BuildRefusal refusal)
    {
        (Mine.StadiumLevel, Mine.FacilitiesLevel, Mine.TrainingLevel, Mine.YouthLevel) = (ground, shops, training, youth);
        Assert.Equal(refusal, Jobs.WhyNot(Mine, type, level));
    }

    [Fact]
    public void Seats_are_paid_once_close_a_fifth_of_the_ground_and_are_announced_twice()
    {
        Mine._financeController.TransferBudget = 10_000_000;
        var order = new ConstructionOrder(Mine, seating, 5);
        var job = order.BuyWithMoney()!;
        Assert.Null(order.BuyWithMoney());
        Assert.Equal((5_500_000, 266), (order.Funds, (int)job._jobLength));
        var mail = Assert.Single(MailManager.Instance.AllMail);
        Assert.Equal((MailType.UpgradeSeatingConfirmed, 23_000, 4_500_000, 12_400), (mail._mailType, mail._value1, mail._value2, mail._value3));
        Assert.True(User.upgradesThisSeason[(int)seating]);
        Assert.Contains(AchievementManager.Achievement.UpgradeSeating, Honours.Unlocked);

        Work(265);
        Assert.Equal(2, Mine.GetSeatingTier());
        Work(1);
        Assert.Equal(23_000, Mine.GetCapacity(true));
        Assert.Equal(23_000, MailManager.Instance.AllMail.Single(sent => sent._mailType == MailType.UpgradeSeatingCompleted)._value1);
    }

    [Theory]
    [InlineData(400_000, 11, academy, 3, 40_000)]
    [InlineData(400_000, 6, stadium, 4, 100_000)]
    [InlineData(400_000, 26, stadium, 7, 100_000)]
    public void Coins_buy_what_money_would(int coins, int ground, ConstructionType type, int level, int price)
    {
        (Mine.StadiumLevel, Mine.TrainingLevel) = (ground, 3);
        var order = new ConstructionOrder(Mine, type, level);
        Assert.Null(order.BuyWithMoney());
        Assert.Null(order.BuyWithCoins());
        User.AddCoins(coins, storeBackup: false);
        Assert.NotNull(order.BuyWithCoins());
        Assert.Null(order.BuyWithCoins());
        Assert.Equal(coins - price, User.GetCoinBalance());
        Assert.Equal(type == stadium, _world.Mails.Contains(MailType.StadiumUpgradeNewContract));
    }

    [Theory]
    [InlineData(seating, stadium, BuildRefusal.NeedsSeatsFirst)]
    [InlineData(stadium, seating, BuildRefusal.AlreadyBuilding)]
    [InlineData(academy, stadium, BuildRefusal.None)]
    public void Seats_and_a_new_stadium_are_not_built_at_once(ConstructionType running, ConstructionType wanted, BuildRefusal refusal)
    {
        User.AddCoins(200_000, storeBackup: false);
        Jobs.BeginNewConstructionJob(Mine, running, 4, cost: 0);
        Assert.Equal(refusal, ConstructionOrder.Next(Mine, wanted).Refusal);
        if (refusal != BuildRefusal.None)
            Assert.Equal(ScriptTerms.BuildingUnderWay, StoreManager.WhyNot(StoreManager.PurchaseID.StadiumUpgrade));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_new_stadium_lengthens_an_ordinary_contract(bool anyClub, int years)
    {
        (User.playingAnyClubMode, User.contractExpiry) = (anyClub, Today.Year + 1);
        Mine._financeController.TransferBudget = 100_000_000;
        Assert.NotNull(ConstructionOrder.Next(Mine, stadium).BuyWithMoney());
        Assert.Equal(Today.Year + 1 + years, User.contractExpiry);
    }

    [Fact]
    public void The_store_asks_the_rule_before_it_takes_coins()
    {
        User.AddCoins(200_000, storeBackup: false);
        Mine.StadiumLevel = 35;
        Assert.False(StoreManager.MakeCurrencyPurchase(StoreManager.PurchaseID.StadiumUpgrade));
        Mine.StadiumLevel = 1;
        Assert.True(StoreManager.MakeCurrencyPurchase(StoreManager.PurchaseID.StadiumUpgrade));
        var left = User.GetCoinBalance();
        Assert.False(StoreManager.MakeCurrencyPurchase(StoreManager.PurchaseID.StadiumUpgrade));
        Assert.Equal(left, User.GetCoinBalance());
    }

    [Theory]
    [InlineData(fitness, 5, 250)]
    [InlineData(academy, 5, 500)]
    [InlineData(stadium, 300, 8_000)]
    public void Speed_costs_by_the_days_left(ConstructionType type, short days, int coins) =>
        Assert.Equal(coins, ConstructionOrder.ExpediteCost(new(1, type, days, 2, expedited: false)));

    [Fact]
    public void Jobs_end_last_first_and_silently_at_other_clubs()
    {
        Mine._squadController.GetPlayers()[0]._squadStatus = SquadStatus.FirstString;
        User.constructionJobs =
            [new(1, trainingGround, 1, 3, false), new(1, medical, 1, 2, false), new(2, academy, 1, 3, false), new(999, fitness, 1, 2, false)];
        Work(1);
        Assert.Empty(User.constructionJobs);
        Assert.Equal((3, 2, 3), (Mine.TrainingLevel, Mine.MedicalLevel, _world.Other.YouthLevel));
        Assert.Equal([MailType.UpgradeMedicalCompleted, MailType.UpgradeTrainingGCompleted], _world.Mails);
        Assert.True(TickerTapeList.Instance.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.PlayerLikeTrainingGround));
        Assert.Equal((int)Newspaper.NewsPaperHeadline.NewTrainingGroundOpen, User.PendingNewsPaperHeadline);
    }

    [Fact]
    public void A_job_that_ends_while_the_user_has_no_club_is_lost()
    {
        Jobs.BeginNewConstructionJob(Mine, trainingGround, 3, cost: 0);
        GameController.Instance!.BindClub(null);
        Work(180);
        Assert.Equal((0, 2), (User.constructionJobs.Count, Mine.TrainingLevel));
    }

    [Fact]
    public void Every_club_of_the_first_world_can_reach_every_top_level_and_none_beyond()
    {
        var session = GameSession.Current = new GameSession(rng: new Rng(1));
        FirstWorld.Load(session, FirstWorld.Folder);
        session.DataManager.CurrentUser = new QXVUser { _club = QXVUser.NoClub, currentAgent = -1, playingAnyClubMode = true };
        GameController.Create(session);
        var types = Enum.GetValues<ConstructionType>()[..^1];
        foreach (var club in session.DataManager.Clubs.Where(club => club.ClubID != ClubIds.FreeAgents))
        {
            Assert.InRange(club.TrainingLevel - club.YouthLevel, 0, 1);
            club.Initialise(false);
            GameController.Instance!.BindClub(club);
            for (var round = 0; types.Any(type => Buy(ConstructionOrder.Next(club, type))); round++)
            {
                Assert.True(round <= types.Sum(Club.GetMaxLevel), $"Work at {club.ClubName} raises no level.");
                User.constructionJobs.ForEach(job => job._daysPassed = job._jobLength);
                Work(1);
                MailManager.Instance.ClearMail();
                TickerTapeList.Instance.ClearAllMessages();
            }
            Assert.Equal(types.Select(Club.GetMaxLevel), types.Select(club.GetLevel));
        }

        static bool Buy(ConstructionOrder order)
        {
            order.Club._financeController.TransferBudget += Math.Max(0, order.Cost - order.Funds) * (order.IsAllowed ? 1 : 0);
            User.AddCoins(Math.Max(0, 100_000 - User.GetCoinBalance()), storeBackup: false);
            return (order.BuyWithMoney() ?? order.BuyWithCoins()) is not null;
        }
    }

    private static void Work(int days)
    {
        for (var day = 0; day < days; day++)
            Jobs.UpdateConstruction();
    }
}
