namespace Pitchwright.Simulation;

/// <summary>The awards at the end of a season.</summary>
public interface ISeasonAwards
{
    void SetAwardsPending();
}

public sealed partial class SilentServices : ISeasonAwards
{
    void ISeasonAwards.SetAwardsPending() => Heard("SetAwardsPending");
}

public static class SeasonAwards
{
    public static ISeasonAwards Instance => GameSession.Current.SeasonAwards;
}
