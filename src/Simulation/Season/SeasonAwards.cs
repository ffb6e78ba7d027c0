namespace Pitchwright.Simulation;

/// <summary>The awards at the end of a season.</summary>
public sealed partial class SeasonAwards
{
    public static SeasonAwards Instance => GameSession.Current.SeasonAwards;

    /// <summary>Whether they wait to be presented.</summary>
    public bool awardsPending { get; set; }

    public void SetAwardsPending() => awardsPending = true;

    /// <summary>The ceremony begins, and is held only once.</summary>
    public List<Page> Present()
    {
        awardsPending = false;
        return GetPages();
    }
}
