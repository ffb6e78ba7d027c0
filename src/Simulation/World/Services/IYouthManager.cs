namespace Pitchwright.Simulation;

/// <summary>The youths of the player's own academy.</summary>
public interface IYouthManager
{
    /// <summary>Takes in the youths of the loaded world.</summary>
    void Load();

    void RemoveYouth(Player player);

    /// <summary>Finds a boy for a free place, or for any place if <paramref name="overwrite"/> says so.</summary>
    void GenerateNewYouth(bool overwrite);

    void ReleaseAllYouth();
}

public sealed partial class SilentServices : IYouthManager
{
    void IYouthManager.Load() => Heard("Load");

    void IYouthManager.RemoveYouth(Player player) => Heard("RemoveYouth", player);

    void IYouthManager.GenerateNewYouth(bool overwrite) => Heard("GenerateNewYouth", overwrite);

    void IYouthManager.ReleaseAllYouth() => Heard("ReleaseAllYouth");
}

public static class YouthManager
{
    public static IYouthManager Instance => GameSession.Current.YouthManager;
}
