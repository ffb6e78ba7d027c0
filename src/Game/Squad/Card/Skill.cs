namespace Pitchwright.Game;

/// <summary>One of the five skills of a player: what it is called, and how good he is at it.</summary>
public sealed record Skill(string Term, Func<Player, float> Of)
{
    public static IReadOnlyList<Skill> All { get; } =
    [
        new(ScriptTerms.SkillGoalkeeping, player => player.Goalkeeping),
        new(ScriptTerms.Defending, player => player.Defending),
        new(ScriptTerms.Midfield, player => player.Midfielding),
        new(ScriptTerms.SkillAttacking, player => player.Attacking),
        new(ScriptTerms.Finishing, player => player.Finishing),
    ];
}
