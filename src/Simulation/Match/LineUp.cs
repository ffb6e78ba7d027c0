namespace Pitchwright.Simulation;

/// <summary>A side while the user works on it. Its places are numbered: the eleven, then the bench, then whoever is left out.</summary>
public abstract class LineUp(MatchSquad squad)
{
    public const int BenchSize = 7;
    public const int Places = MatchSquad.Size + BenchSize;

    public MatchSquad Squad => squad;

    public FormationID Formation { get; set; }

    public Mentality Mentality { get; set; }

    public DefensiveTactic Tactic { get; set; }

    protected Player?[] Picked { get; } = new Player?[Places];

    protected bool AreTacticsChanged => (Formation, Mentality, Tactic) != Played;

    private (FormationID, Mentality, DefensiveTactic) Played => (squad.GetFormation(true), squad.GetMentality(true), squad.GetDefensiveTactic(true));

    public static SelectionState StateOf(int place) =>
        place < MatchSquad.Size ? SelectionState.StartingEleven : place < Places ? SelectionState.Substitute : SelectionState.Unpicked;

    public virtual Player? At(int place) => Picked[place];

    public abstract bool CanMove(int from, int to);

    public abstract void Move(int from, int to);

    protected void ReadTactics() => (Formation, Mentality, Tactic) = Played;

    /// <summary>Sets the game plan aside, which would bend them again: all three are played as they are shown.</summary>
    protected void WriteTactics(bool preMatch)
    {
        squad.SetFormationAndUpdateGamePlan(Formation, preMatch);
        (squad._mentality, squad._defenseTactic) = (Mentality, Tactic);
    }

    protected void ReadPlayers()
    {
        squad._activePlayers.CopyTo(Picked, 0);
        for (var seat = 0; seat < BenchSize; seat++)
            Picked[MatchSquad.Size + seat] = squad._reserves.ElementAtOrDefault(seat);
    }

    protected void WritePlayers()
    {
        Array.Copy(Picked, squad._activePlayers, MatchSquad.Size);
        squad._reserves.Clear();
        squad._reserves.AddRange(Picked.Skip(MatchSquad.Size).OfType<Player>());
    }
}
