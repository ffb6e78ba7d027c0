using static Pitchwright.Simulation.MatchEngine;

namespace Pitchwright.Game;

/// <summary>Shows events of a match as clips. Each callback runs once: at the clip's end, or at once where the answer is that none has started.</summary>
public interface IHighlights
{
    bool ShowShotHighlight(
        Action completionCallback, ZRTData.ETeam attackingTeam, MatchEvent eventType, ShotType shotType,
        Player? keyPlayer1, Player? keyPlayer2 = null, bool shootout = false);

    bool ShowFoulHighlight(Action completionCallback, ZRTData.ETeam attackingTeam, MatchEvent eventType, Player? fouler, Player? foulee);
}
