namespace Pitchwright.Simulation;

/// <summary>One place of the squad report: who has it, if anybody, and how badly it needs a better player, from 0 to 1.</summary>
public sealed record PlayerAdvice(Player? Player, PlayingPosition ActivePos, float UpgradePriority, ManagerAdvice Advice)
{
    private const float PriorityOfHole = 2;

    public static PlayerAdvice Hole(PlayingPosition position) => new(null, position, PriorityOfHole, ManagerAdvice.None);

    /// <summary>Whoever could be bettered is marked so; of the others, those far above their club are stars.</summary>
    public static PlayerAdvice Of(Player player, PlayingPosition activePos = PlayingPosition.None, float prio = 0, ManagerAdvice advice = ManagerAdvice.None)
    {
        if (prio > 0)
            advice = ManagerAdvice.Upgrade;
        else if (advice == ManagerAdvice.None && player.Overall > player._currentClub?.GetClubRating() + 4)
            advice = ManagerAdvice.Star;
        return new(player, activePos, prio, advice);
    }
}
