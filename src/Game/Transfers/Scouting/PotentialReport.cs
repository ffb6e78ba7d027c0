/*
 * Sums up a player's potential in one verdict and a meter for each skill in Skill.All, which
 * SetPlayer fills together.
 */
namespace Pitchwright.Game;

/// <summary>What a player's five skills may grow to, and how far that would take him.</summary>
public sealed class PotentialReport : Card
{
    private readonly MeterRow[] _meters = [.. Skill.All.Select(skill => new MeterRow(skill.Term) { Grow = 1 })];
    private readonly Label _thoughts = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium, Wrap = true };

    public PotentialReport()
    {
        Title = ScriptTerms.POTENTIAL;
        Children = [_thoughts, .. _meters];
    }

    public void SetPlayer(Player player)
    {
        // Zip pairs by position, which works because the meters were made from Skill.All in the
        // same order.
        foreach (var (meter, skill) in _meters.Zip(Skill.All))
            meter.Percent = ScoutVerdict.Project(player, skill.Of(player));
        (_thoughts.Text, _thoughts.Colour) = (ScoutVerdict.OnPotential(player), Shades.OfRating(player.Potential));
    }
}
