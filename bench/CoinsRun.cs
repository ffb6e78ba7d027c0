using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>What a season in one job pays. With every reward claimed and nothing bought, the balance must grow by exactly their sum.</summary>
internal static class CoinsRun
{
    public static int Run(string[] args)
    {
        var options = new Options(args);
        var folder = Directory.CreateTempSubdirectory("pitchwright-bench-").FullName;
        var career = new UnseenCareer(folder, (ulong)options.Get("seed", 1), options.Get("club", 43));
        var before = User.GetCoinBalance();
        List<(Reward.RewardType Type, int Coins)> claimed = [];
        career.AtStop = ClaimAll;
        career.PlaySeason();
        ClaimAll();
        career.Careers.FinishSaving();
        Directory.Delete(folder, recursive: true);

        foreach (var kind in claimed.GroupBy(reward => reward.Type))
            Console.WriteLine($"{kind.Key}: {kind.Count()} for {kind.Sum(reward => reward.Coins)} coins");
        var (sum, growth) = (claimed.Sum(reward => reward.Coins), User.GetCoinBalance() - before);
        Console.WriteLine($"rewards {sum}, the balance grew by {growth}");
        return sum == growth ? 0 : 1;

        void ClaimAll()
        {
            UnseenCareer.DropWhatWaits();
            while (RewardsList.Instance.GetNextEntry() is { } reward)
            {
                claimed.Add((reward.rewardtype, Reward.GetRewardAmount(reward.rewardtype)));
                RewardsList.Instance.Claim(reward);
            }
        }
    }
}
