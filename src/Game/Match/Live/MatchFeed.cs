namespace Pitchwright.Game;

/// <summary>Passes on what happens in a match, in the listeners' order. An error of one of them never breaks off the engine's tick.</summary>
public sealed class MatchFeed
{
    public MatchFeed(MatchEngine engine)
    {
        engine.MatchUpdated_Event += () => Tell(listener => listener.MatchUpdated());
        engine.Kickoff_Event += () => Tell(listener => listener.KickOff());
        engine.CornerGiven_Event += team => Tell(listener => listener.CornerGiven(team));
        engine.CornerTaken_Event += taker => Tell(listener => listener.CornerTaken(taker));
        engine.Cross_Event += crosser => Tell(listener => listener.CrossMade(crosser));
        engine.ShotMade_Event += (striker, onTarget, type) => Tell(listener => listener.ShotMade(striker, onTarget, type));
        engine.KeeperSave_Event += (keeper, parry) => Tell(listener => listener.KeeperSave(keeper, parry));
        engine.GoalScored_Event += (scorer, type) => Tell(listener => listener.GoalScored(scorer, type));
        engine.FoulEvent += (isPenalty, card, fouler, victim) => Tell(listener => listener.FoulEvent(isPenalty, card, fouler, victim));
        engine.SubstitutionEvent += (on, off) => Tell(listener => listener.SubMade(on, off));
        engine.GamePlan_Event += (club, plan, areTied) => Tell(listener => listener.GamePlanChanged(club, plan, areTied));
        engine.onFormationChange += () => Tell(listener => listener.ChangesMade());
        engine.QuietCommentaryEvent += (_, _, ticks) => Tell(listener => listener.QuietMoment(ticks));
        engine.EndOfHalf_Event += half => Tell(listener => listener.EndOfHalf(half));
        engine.PenaltyShootout_Event += () => Tell(listener => listener.PenaltyShootout());
        engine.SkipMatch_Event += () => Tell(listener => listener.SkipMatch());
        engine.MatchEnded_Event += () => Tell(listener => listener.MatchEnded());
    }

    public List<IMatchListener> Listeners { get; } = [];

    /// <summary>How many errors have been logged.</summary>
    public int Failures { get; private set; }

    public void Tell(Action<IMatchListener> news)
    {
        foreach (var listener in Listeners)
        {
            try
            {
                if (listener.IsListening)
                    news(listener);
            }
            catch (Exception error)
            {
                Failures++;
                Log.Error(error);
            }
        }
    }
}
