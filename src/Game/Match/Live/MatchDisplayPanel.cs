namespace Pitchwright.Game;

/// <summary>One view of the running match. It follows the match also while it is hidden.</summary>
public abstract class MatchDisplayPanel : Element, IMatchListener
{
    public bool IsListening { get; private set; }

    protected MatchEngine engine { get; private set; } = null!;

    protected MatchSquad homeTeam => engine.GetTeam(0);

    protected MatchSquad awayTeam => engine.GetTeam(1);

    /// <summary>From 0 at the home side's goal line to 1 at the visitors'.</summary>
    protected float BallPosition => engine.GetBallPos(teamRelative: false).y / (float)PitchCoord.LastRow;

    public void SetEngine(MatchEngine matchEngine) => engine = matchEngine;

    public MatchEngine GetEngine() => engine;

    public virtual void PanelBringIn() => IsListening = true;

    public void PanelDismiss() => IsListening = false;

    protected static string NameOf(MatchSquad squad) => squad._activePlayers.OfType<Player>().FirstOrDefault()?._currentClub?.ClubName ?? "";

    protected bool IsHome(Player player) => player._squadRef == homeTeam;
}
