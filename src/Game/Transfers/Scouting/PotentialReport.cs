namespace Pitchwright.Game;

/// <summary>What a player's five skills may grow to, and how far that would take him.</summary>
public sealed class PotentialReport : Card
{
    private static readonly (string Term, Func<Player, float> Now)[] s_skills =
    [
        (ScriptTerms.SkillGoalkeeping, player => player.Goalkeeping),
        (ScriptTerms.Defending, player => player.Defending),
        (ScriptTerms.Midfield, player => player.Midfielding),
        (ScriptTerms.SkillAttacking, player => player.Attacking),
        (ScriptTerms.Finishing, player => player.Finishing),
    ];

    private readonly MeterRow[] _meters = [.. s_skills.Select(skill => new MeterRow(skill.Term) { Grow = 1 })];
    private readonly Label _thoughts = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium, Wrap = true };

    public PotentialReport()
    {
        Title = ScriptTerms.POTENTIAL;
        Children = [_thoughts, .. _meters];
    }

    public void SetPlayer(Player player)
    {
        foreach (var (meter, skill) in _meters.Zip(s_skills))
            meter.Percent = ScoutVerdict.Project(player, skill.Now(player));
        (_thoughts.Text, _thoughts.Colour) = (ScoutVerdict.OnPotential(player), Shades.OfRating(player.Potential));
    }
}
