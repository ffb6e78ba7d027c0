namespace Pitchwright.Simulation;

/// <summary>Who says something to the user: a member of staff, a player, a club's board or an agent. The first three stand for themselves.</summary>
public readonly record struct Speaker
{
    public Staff? Staff { get; private init; }

    public Player? Player { get; private init; }

    public Club? Board { get; private init; }

    public int? Agent { get; private init; }

    public static Speaker OfAgent(int agent) => new() { Agent = agent };

    public static implicit operator Speaker(Staff? staff) => new() { Staff = staff };

    public static implicit operator Speaker(Player player) => new() { Player = player };

    public static implicit operator Speaker(Club club) => new() { Board = club };
}
