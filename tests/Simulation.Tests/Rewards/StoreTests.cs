/*
 * Checks what the store sells: the price, the reason for a refusal, the effect and the charge.
 * Most purchases go through MakeCurrencyPurchase, which returns whether the sale was made; WhyNot
 * gives the reason against one, or null. Purchases that need a player, a member of staff or a
 * construction job have methods of their own. Each test starts in a new SmallWorld with 100,000
 * coins and a reputation of 50, and reads the charge from Spent, or from the balance where it sets
 * its own sum.
 */
using static Pitchwright.Simulation.StoreManager;
using static Pitchwright.Simulation.StoreManager.PurchaseID;

namespace Pitchwright.Simulation.Tests;

public sealed class StoreTests
{
    private const int Purse = 100_000;

    private readonly SmallWorld _world = new();

    public StoreTests() => (User._coins, User.reputation) = (Purse, 50);

    /// <summary>
    /// Holds only while the balance started at Purse, so tests that set _coins compare the balance
    /// itself.
    /// </summary>
    private static int Spent => Purse - User.GetCoinBalance();

    private Player First => _world.Mine._squadController.GetPlayers()[0];

    /// <summary>
    /// The camp's price rises in bands that include their upper edge: 350,000 coins still pay
    /// 3,000, and one coin more pays 6,000. With two billionaires this season the third costs
    /// 75,000. An unknown number has a price of 0.
    /// </summary>
    [Theory]
    [InlineData(FitnessCamp, 350_000, 3_000)]
    [InlineData(FitnessCamp, 350_001, 6_000)]
    [InlineData(FitnessCamp, 1_000_000, 18_000)]
    [InlineData(FitnessCamp, 1_000_001, 30_000)]
    [InlineData(BillionaireInvestment, 100_000, 75_000)]
    [InlineData((PurchaseID)33, 100_000, 0)]
    public void Prices_follow_the_balance_and_the_seasons_billionaires(PurchaseID id, int balance, int price)
    {
        (User._coins, User.BillionaireInvestmentsThisSeason) = (balance, 2);
        Assert.Equal(price, GetBasePrice(id));
    }

    /// <summary>
    /// The pairs stand on either side of a price step: 45 and 85 still belong to the cheaper band,
    /// 46 and 86 to the next.
    /// </summary>
    [Theory]
    [InlineData(45, 10_000)]
    [InlineData(46, 20_000)]
    [InlineData(85, 50_000)]
    [InlineData(86, 60_000)]
    public void Training_costs_more_for_better_staff(int rating, int price)
    {
        Assert.True(PurchaseStaffTraining(_world.AddStaff(_world.Mine, StaffType.Coach, rating)));
        Assert.Equal(price, Spent);
    }

    [Fact]
    public void One_coin_short_changes_nothing_and_the_exact_sum_suffices()
    {
        var told = 0;
        // Counts how often a change of balance is announced; a refused purchase must not announce
        // any.
        User.BalanceChanged.Add(() => told++);
        (User._coins, First.Fitness) = (2_999, 50);
        Assert.False(MakeCurrencyPurchase(FitnessCamp));
        Assert.Equal((2_999, 50, 0), (User._coins, First.Fitness, told));

        User._coins = 3_000;
        Assert.True(MakeCurrencyPurchase(FitnessCamp));
        Assert.Equal((0, 90, 1), (User._coins, First.Fitness, told));
    }

    [Fact]
    public void Purchases_do_what_they_say()
    {
        (User.BoardConfidenceInYou, User.FansConfidenceInYou, First.Fitness) = (90, 40, 50);
        // The && stops at the first refusal, so all three must succeed, in this order.
        Assert.True(MakeCurrencyPurchase(PRCampaign) && MakeCurrencyPurchase(LuxuryStay) && MakeCurrencyPurchase(FanbaseIncrease));
        // The campaign lifts the fans from 40 to 60, while the board, at 90, stops at the limit of
        // 100.
        Assert.Equal((100, 60, 60, 80, 525_000), (User.BoardConfidenceInYou, User.FansConfidenceInYou, First.Fitness, First.Morale, _world.Mine.Fanbase));

        var tier = _world.Mine.GetStadiumTier();
        // Expediting needs a job under construction, so the upgrade has to be bought first. Once
        // that job is expedited, a second attempt is refused.
        Assert.True(MakeCurrencyPurchase(LuxuryRetreat) && MakeCurrencyPurchase(StadiumUpgrade) && MakeCurrencyPurchase(StadiumExpedite));
        Assert.Equal((100, 100, tier + 1, true), (First.Fitness, First.Morale, User.constructionJobs.Single()._newLevel, User.constructionJobs[0]._expedited));
        Assert.False(MakeCurrencyPurchase(StadiumExpedite));

        var budget = _world.Mine._financeController.TransferBudget;
        Assert.True(MakeCurrencyPurchase(BillionaireInvestment));
        Assert.True(_world.Mine._financeController.TransferBudget > budget);
        // The seven purchases add up to 69,777 coins, and the next billionaire already costs
        // 50,000 instead of 25,000.
        Assert.Equal((3_000 + 750 + 10_000 + 6_000 + 25_000 + 27 + 25_000, 50_000), (Spent, GetBasePrice(BillionaireInvestment)));
    }

    [Fact]
    public void The_clinic_takes_only_those_below_sixty_and_always_the_present_price()
    {
        // A fitness of 60 is the first value that is too good for the clinic, for one player as
        // for the squad.
        SmallWorld.Injure(First, fitness: 60);
        Assert.False(PurchasePlayerRehab(First) || MakeCurrencyPurchase(SquadRehabilitation));

        First.Fitness = 20;
        // Worked out before the purchase, since the treatment raises the fitness and may change
        // the days left.
        var price = 25 * First.GetEstimatedDaysLeftUntilRecovery() + 1_500;
        // The data handed in claims a price of 1, yet the store looks up its own and charges
        // 7,500.
        Assert.True(PurchasePlayerRehab(First) && MakeCurrencyPurchase(GetPurchaseData(SquadRehabilitation) with { _basePrice = 1 }));
        Assert.Equal((50, price + 7_500), (First.Fitness, Spent));
    }

    [Fact]
    public void Nothing_is_charged_where_there_is_nothing_to_act_on()
    {
        (User.reputation, _world.Mine.Fanbase, User.PlayingInManagerRole) = (_world.Mine.GetClubRating() + 10, 4_500_000, true);
        PurchaseID[] refused = [BoostReputation, FanbaseIncrease, ManagerAwayTrip, StadiumExpedite, SquadRehabilitation];
        // Each of these must give a reason as well as refuse.
        Assert.All(refused, id => Assert.True(WhyNot(id) is not null && !MakeCurrencyPurchase(id)));
        // Most of these need to know whom or what they are for, which the general method can't be
        // told; the last number is no purchase at all.
        Assert.DoesNotContain([PlayerRehab, TrainStaff, SpeedUpScout, PlayerFitnessProgram, NamingRights, (PurchaseID)33], MakeCurrencyPurchase);
        Assert.False(PurchaseExpeditedScoutSearch(PlayingPosition.CF) || PurchaseExpeditedConstruction(null, 10) || PurchasePlayerFitnessProgram(null));
        Assert.Equal(0, Spent);

        GameController.Instance!.BindClub(null);
        // The filter really buys as it goes through the list, which is why Spent is checked before
        // it. Without a club only these four can still be sold.
        Assert.Equal([AgentBribe, RetrainPlayerFirstPos, RetrainPlayerSecondPos, ChooseAnyClubMode],
            Enum.GetValues<PurchaseID>().Where(MakeCurrencyPurchase).ToList());
        Assert.False(MakeCurrencyPurchase(StadiumUpgrade) || PurchaseNamingRights());
    }

    [Fact]
    public void A_bigger_name_is_sold_only_while_a_whole_point_can_come()
    {
        // 99.02 leaves 0.98 up to 100, and the second case leaves 0.98 up to the club's cap, so
        // both are refused, each with its own reason. Exactly one point below the cap is sold.
        var cap = _world.Mine.GetClubRating() + 10;
        (float Reputation, string? WhyNot)[] cases =
            [(99.02f, ScriptTerms.StoreReputationHighest), (cap - 0.98f, ScriptTerms.StoreReputationAtCap), (cap - 1, null)];
        foreach (var (reputation, whyNot) in cases)
        {
            User.reputation = reputation;
            Assert.Equal((whyNot, whyNot is null), (WhyNot(BoostReputation), MakeCurrencyPurchase(BoostReputation)));
        }

        // Only the last case was charged, and it ends exactly at the cap.
        Assert.Equal((cap, 5_000), (User.reputation, Spent));
    }

    /// <summary>
    /// Nothing but the price can stand against the camp here, so its refusal leads to the coins
    /// panel. The rehabilitation has nobody to treat, and a warning says so.
    /// </summary>
    [Theory]
    [InlineData(MoraleCamp, "ShowBuyCoinsPanel")]
    [InlineData(SquadRehabilitation, "ShowWarning")]
    public void A_refusal_says_its_reason_or_shows_the_way_to_more_coins(PurchaseID id, string shown)
    {
        TellRefusal(id);
        Assert.Equal(shown, _world.Services.Calls[^1].Operation);
    }

    /// <summary>
    /// The edges of the gap: the last day before it, its first and last days, and the first day
    /// after it.
    /// </summary>
    [Theory]
    [InlineData(4, 30, true)]
    [InlineData(5, 1, false)]
    [InlineData(6, 8, false)]
    [InlineData(6, 9, true)]
    public void Investors_keep_away_at_the_end_of_a_season(int month, int day, bool areThere)
    {
        _world.Session.DateManager.SetDate(new DateTime(2020, month, day));
        Assert.Equal(areThere, WhyNoInvestors() is null);
    }

    /// <summary>
    /// The manager's thanks come first, but only if the user isn't the manager himself. A campaign
    /// treats nobody, so nobody speaks.
    /// </summary>
    [Theory]
    [InlineData(MoraleCamp, false, "ManagerThanksSupport SquadMoraleCamp")]
    [InlineData(MoraleCamp, true, "SquadMoraleCamp")]
    [InlineData(LuxuryRetreat, true, "StaffSquadLuxuryBreak")]
    [InlineData(FitnessCamp, false, "ManagerThanksSupport SquadRecovery")]
    [InlineData(SquadRehabilitation, true, "SquadRehab")]
    [InlineData(PRCampaign, false, "")]
    public void Those_who_are_there_speak_after_a_treat(PurchaseID id, bool asManager, string said)
    {
        User.PlayingInManagerRole = asManager;
        PurchaseTalk.After(id);
        Assert.Equal(said, string.Join(' ', TickerTapeList.Instance.tickerMessages.Select(entry => entry.panelType)));
    }

    /// <summary>
    /// The price depends on the rating held as well as on the level: level 6 costs 150,000 from 45,
    /// while level 5 costs 70,000 from 65. The rating shown differs from the one held, 47 for 45
    /// and 57 for 65.
    /// </summary>
    [Theory]
    [InlineData(45, 2, 10_000, 47, 52)]
    [InlineData(45, 6, 150_000, 47, 85)]
    [InlineData(65, 5, 70_000, 57, 67)]
    public void A_badge_costs_the_courses_that_lead_to_it_and_brings_the_rating_that_it_names(int held, int level, int price, int before, int after)
    {
        (User.managerialRating, User._coins, User.BoardConfidenceInYou) = (held, price - 1, 40);
        Assert.Equal((price, before, after), (CoachingBadges.PriceOf(level), User.GetRating(), User.GetRatingWithBadge(level)));
        // One coin short, so neither the rating nor the balance may move.
        Assert.False(CoachingBadges.Take(level));
        Assert.Equal((held, price - 1), (User.managerialRating, User._coins));

        User.AddCoins(1, storeBackup: false);
        Assert.True(CoachingBadges.Take(level));
        // The badge now held and the one below it can't be bought again.
        Assert.False(CoachingBadges.Take(level) || CoachingBadges.Take(level - 1));
        // The board's confidence rises by 20, from 40 to 60, however many courses the badge took.
        Assert.Equal((level, after, 60, 0), (User.GetCoachingLevel(), User.GetRating(), User.BoardConfidenceInYou, User._coins));
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.UpgradeCoachingBadge1, TickerTapeList.Instance.tickerMessages.Single().panelType);
    }

    [Fact]
    public void Nobody_pays_for_what_is_as_good_as_it_gets()
    {
        var club = _world.Mine;
        Improve(100, 100, 100);
        PurchaseID[] treats = [FitnessCamp, MoraleCamp, LuxuryRetreat, LuxuryStay, ManagerAwayTrip, PRCampaign];
        Assert.DoesNotContain(treats, MakeCurrencyPurchase);
        Assert.False(PurchasePlayerFitnessProgram(First));
        // The six refusals share three different reasons.
        Assert.Equal((0, 3), (Spent, treats.Select(WhyNot).Distinct().Count()));

        Improve(99, 100, 99);
        // The two luxury treats are still sold, because one player is short of fitness even though
        // morale is full.
        Assert.Equal([MoraleCamp, ManagerAwayTrip], treats.Where(id => WhyNot(id) is not null));
        SmallWorld.Injure(First);
        // The only unfit player is now injured, and he doesn't count for the camp; the others are
        // at 100.
        Assert.Contains(FitnessCamp, treats.Where(id => WhyNot(id) is not null));
        Improve(100, 99, 100);
        // The camp is left out of the comparison, since it has nobody to help here either.
        Assert.Equal([PRCampaign], treats.Where(id => WhyNot(id) is not null && id != FitnessCamp));

        // Sets the whole club to full fitness except the first player, so that he alone decides.
        // Morale goes to players and staff alike, and trust to the fans only, while the board
        // stays at 100.
        void Improve(float fitness, float morale, float trust)
        {
            foreach (var player in club._squadController.GetPlayers())
                (player.Fitness, player.Morale) = (100, morale);
            First.Fitness = fitness;
            foreach (var member in club._staffController.GetAllStaff().OfType<Staff>())
                member.Morale = morale;
            (User.BoardConfidenceInYou, User.FansConfidenceInYou) = (100, trust);
        }
    }
}
