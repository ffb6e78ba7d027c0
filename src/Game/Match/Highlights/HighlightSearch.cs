using static Pitchwright.Game.HighlightsDB;
using Finish = Pitchwright.Game.HighlightsDB.Action;

namespace Pitchwright.Game;

/// <summary>Which clips can stand for an event of a match.</summary>
public readonly record struct HighlightSearch(Outcome Outcome, Finish Action, BuildUp BuildUp, Quality Quality)
{
    private const BuildUp InPlay = BuildUp.Open | BuildUp.Through | BuildUp.LongBall | BuildUp.Tackle;
    private const Finish Close = Finish.Shot | Finish.Header;

    private static readonly HighlightSearch Nothing = new(Outcome.Goal, Finish.None, BuildUp.None, Quality.Any);

    private static readonly Dictionary<MatchEvent, Outcome> Outcomes = new()
    {
        [MatchEvent.Goal] = Outcome.Goal,
        [MatchEvent.SavedShot] = Outcome.Save,
        [MatchEvent.MissedShot] = Outcome.Miss,
    };

    private static readonly Dictionary<MatchEngine.ShotType, (Finish Action, BuildUp BuildUp, Quality Quality)> Masks = new()
    {
        [MatchEngine.ShotType.ShortShot] = (Close, InPlay, Quality.Clean | Quality.OffGK | Quality.Scrappy),
        [MatchEngine.ShotType.LongShot] = (Finish.ShotLong | Finish.Header, InPlay, Quality.Any),
        [MatchEngine.ShotType.Cross] = (Close, BuildUp.Cross, Quality.Any),
        [MatchEngine.ShotType.Corner] = (Close, BuildUp.Corner, Quality.Any),
        [MatchEngine.ShotType.Freekick] = (Finish.ShotLong | Finish.FreeKick, BuildUp.FreeKick, Quality.Any),
        [MatchEngine.ShotType.FreekickCross] = (Finish.Header, BuildUp.FreeKick, Quality.Any),
        [MatchEngine.ShotType.Penalty] = (Finish.Penalty, BuildUp.Penalty, Quality.Any),
        [MatchEngine.ShotType.Rebound] = (Close, BuildUp.Any, Quality.Rebound),
    };

    public static HighlightSearch ForShot(MatchEvent eventType, MatchEngine.ShotType shotType, bool shootout = false)
    {
        if (!Outcomes.TryGetValue(eventType, out var outcome) || !Masks.TryGetValue(shotType, out var masks))
            return Nothing;
        var noFollowUp = shootout && shotType == MatchEngine.ShotType.Penalty && outcome != Outcome.Goal;
        return new(outcome, masks.Action, masks.BuildUp, noFollowUp ? Quality.Clean : masks.Quality);
    }

    public static HighlightSearch ForFoul(MatchEvent eventType) =>
        eventType == MatchEvent.PenaltyGiven ? new(Outcome.PenAwarded, Finish.Any, BuildUp.Any, Quality.Any) : Nothing;

    public List<THDBEntry> In(HighlightsDB index) => index.Search(Outcome, Action, BuildUp, Quality);
}
