/*
 * Checks the list of rewards waiting for the user: their order, when one is shown, what a claim
 * pays and what a save keeps. NewReward adds to the list of the running session, which SmallWorld
 * sets up, and Claim takes an entry out and returns the coins it paid.
 */
using static Pitchwright.Simulation.Reward.RewardType;

namespace Pitchwright.Simulation.Tests;

public sealed class RewardsListTests
{
    private readonly SmallWorld _world = new();

    private static RewardsList List => RewardsList.Instance;

    [Fact]
    public void The_last_raised_comes_first_unless_it_has_a_delay()
    {
        // Promotion straight after relegation also unlocks BounceBack, with no further call.
        User.RelegatedLastSeason = true;
        List.NewReward(WinLeague, 0);
        List.NewReward(Daily, 3);
        List.NewReward(MonthlyWage, 1);
        List.NewReward(Promotion, 0);
        // Promotion goes ahead of WinLeague because neither has a delay. Daily and MonthlyWage go
        // to the end as they were raised, although 3 is longer than 1.
        Assert.Equal([Promotion, WinLeague, Daily, MonthlyWage], Honours.Waiting);
        Assert.Equal([AchievementManager.Achievement.BounceBack], Honours.Unlocked);
    }

    /// <summary>
    /// The reward is shown at once only while nothing else has the user's attention, but it waits
    /// in the list in all four cases.
    /// </summary>
    [Theory]
    [InlineData(Attention.Nobody, 1)]
    [InlineData(Attention.Calendar, 0)]
    [InlineData(Attention.Reward, 0)]
    [InlineData(Attention.Elsewhere, 0)]
    public void A_reward_stays_until_it_is_claimed_and_pays_the_present_contract_once(Attention attention, int shown)
    {
        _world.Services.Attention = attention;
        List.NewReward(MatchDraw, -1);
        Assert.Equal(shown, _world.Services.CallsOf("ShowReward").Count());

        var reward = List.GetNextEntry()!;
        // The contract changes after the reward was raised, and the claim goes by the new one. A
        // second claim of the same reward returns 0.
        User.winBonus = 7;
        Assert.Equal((1, 0), (List.Claim(reward), List.Claim(reward)));
        Assert.Equal((1, false), (User.GetCoinBalance(), List.IsPendingReward()));
    }

    [Fact]
    public void A_save_keeps_the_order_drops_unknown_kinds_and_refuses_nonsense()
    {
        List.NewReward(Trophy, 5, "E_1", 0);
        // No kind has this number, so loading leaves the entry out and keeps its neighbours.
        List.NewReward((Reward.RewardType)77, 0);
        List.NewReward(MonthlyWage, 0);
        var loaded = new RewardsList();
        loaded.Load(List.Save());

        Assert.Equal([(MonthlyWage, 0, null), (Trophy, 5, "E_1")],
            loaded.Rewards.Select(reward => (reward.rewardtype, reward.extraRewardInfo, reward.extraRewardInfoString)));
        Assert.ThrowsAny<Exception>(() => loaded.Load("{\"rewards\": [{"));
    }
}
