/*
 * Pays a reward in coins and shows the balance rising. The first OnClaimReward pays and starts
 * CountUp, which ends by dismissing the stage; _isPaid makes a later press skip the counting
 * instead of paying again, and OnShow resets it for the next reward.
 */
namespace Pitchwright.Game;

/// <summary>Presents a sum of coins. The claim pays it, the balance counts up, and the stage clears; a second press clears it at once.</summary>
public sealed class RewardsPopUp : RewardStage
{
    private const float SecondsOfCounting = 0.45f;
    private const float SecondsOfRest = 0.15f;

    private bool _isPaid;

    public string GetRewardTitle() => Reward.GetRewardTitle(showReward.rewardtype);

    public int GetRewardAmount() => Reward.GetRewardAmount(showReward.rewardtype);

    public override void OnClaimReward()
    {
        if (_isPaid)
        {
            // Ends CountUp, which would otherwise go on to dismiss the stage a second time.
            StopRoutines();
            Dismiss();
            return;
        }
        _isPaid = true;
        // Read before the claim, which changes the balance.
        var before = User.GetCoinBalance();
        RewardsList.Instance.Claim(showReward);
        Start(CountUp(before, User.GetCoinBalance()));
    }

    protected override void OnShow()
    {
        base.OnShow();
        (_isPaid, Claim.Term) = (false, ScriptTerms.RewardClaim);
        Present(RewardArt.Coins, 256, "+" + Utils.GetFormattedCoins(GetRewardAmount()), GetRewardTitle());
    }

    private IEnumerator CountUp(int from, int to)
    {
        for (var time = 0f; time < SecondsOfCounting; time += Stage!.Clock.RealDelta)
        {
            Balance.Amount = from + (int)((to - from) * time / SecondsOfCounting);
            yield return null;
        }
        // The loop stops short of the full sum: from 100 to 400, it shows about 250 halfway, and
        // the last step is cut to a whole number.
        Balance.Amount = to;
        yield return Wait.RealSeconds(SecondsOfRest);
        Dismiss();
    }
}
