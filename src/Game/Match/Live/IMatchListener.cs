using static Pitchwright.Simulation.MatchEngine;

namespace Pitchwright.Game;

/// <summary>Somebody who follows a watched match. He answers only what concerns him.</summary>
public interface IMatchListener
{
    bool IsListening { get; }

    void MatchUpdated() { }

    void KickOff() { }

    void CornerGiven(int team) { }

    void CornerTaken(Player cornerTaker) { }

    void CrossMade(Player crosser) { }

    void ShotMade(Player striker, bool onTarget, ShotType shotType) { }

    void KeeperSave(Player goalKeeper, bool parry) { }

    void GoalScored(Player scorer, ShotType shotType) { }

    /// <summary>The card is 0 for none, 1 for yellow, 2 for red and 3 for a second yellow.</summary>
    void FoulEvent(bool isPenalty, int card, Player fouler, Player victim) { }

    void SubMade(Player playerOn, Player playerOff) { }

    void GamePlanChanged(Club club, GamePlan gamePlan, bool areTied) { }

    /// <summary>A line-up or a formation may be another by now.</summary>
    void ChangesMade() { }

    void QuietMoment(int matchTicks) { }

    void EndOfHalf(int half) { }

    void PenaltyShootout() { }

    void SkipMatch() { }

    void MatchEnded() { }
}
