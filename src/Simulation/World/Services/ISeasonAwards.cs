namespace Pitchwright.Simulation;

/// <summary>The awards at the end of a season.</summary>
public interface ISeasonAwards
{
    /// <summary>Whether they wait to be presented.</summary>
    bool awardsPending { get; }

    void SetAwardsPending();
}

public sealed partial class SilentServices : ISeasonAwards
{
    bool ISeasonAwards.awardsPending => false;

    void ISeasonAwards.SetAwardsPending() => Heard("SetAwardsPending");
}

public static class SeasonAwards
{
    public static ISeasonAwards Instance => GameSession.Current.SeasonAwards;
}
