/*
 * Draws a small round sign for a piece of advice, with its explanation as a hint. One static table
 * holds icon, colour, name and meaning for each advice; Show looks its entry up there, and Legend
 * walks the same table, so a new entry appears in both.
 */
namespace Pitchwright.Game;

/// <summary>The sign for what the manager would do about a player. It explains itself under the pointer.</summary>
public sealed class AdviceMark : Element
{
    /// <summary>
    /// The icon is a function, so the sprite is fetched when a sign is shown and not when the table
    /// is built.
    /// </summary>
    private static readonly Dictionary<ManagerAdvice, (Func<Sprite> Icon, Colour Colour, string Name, string Meaning)> s_marks = new()
    {
        [ManagerAdvice.Star] = (() => Icons.AdviceStar, Theme.Coins, ScriptTerms.Important_Star_Player, ScriptTerms.AdviceStarExplained),
        [ManagerAdvice.Upgrade] = (() => Icons.AdviceUpgrade, Theme.Poor, ScriptTerms.AdviceUpgrade, ScriptTerms.AdviceUpgradeExplained),
        [ManagerAdvice.OneToWatch] = (() => Icons.AdviceWatch, Theme.Information, ScriptTerms.AdviceWatch, ScriptTerms.AdviceWatchExplained),
        [ManagerAdvice.Sell] = (() => Icons.AdviceSell, Theme.Text, ScriptTerms.Sell_Player, ScriptTerms.AdviceSellExplained),
        [ManagerAdvice.Release] = (() => Icons.AdviceRelease, Theme.Quiet, ScriptTerms.AdviceRelease, ScriptTerms.AdviceReleaseExplained),
    };

    private readonly Image _icon = new() { Place = Place.Centre, Size = new(14), Tint = Theme.Ink, CatchesPointer = false };

    public AdviceMark()
    {
        (Size, Corners, Firm) = (new(20), 10, true);
        Children = [_icon];
    }

    /// <summary>All signs with their names.</summary>
    public static IEnumerable<Element> Legend() => s_marks.Select(entry =>
    {
        // Show must run before the hint is copied to the name beside it. With the default urgency
        // of 0.5 the upgrade sign appears in Theme.Poor.
        var mark = new AdviceMark();
        mark.Show(entry.Key);
        return new Row { Gap = Space.Row, Align = Align.Centre, Children = [mark, new TermLabel(entry.Value.Name) { Colour = Theme.Quiet, Hint = mark.Hint }] };
    });

    /// <summary>The more urgently a better player is wanted, the redder the sign.</summary>
    public void Show(ManagerAdvice advice, float urgency = 0.5f)
    {
        // Advice without an entry hides the sign, and what it showed before stays untouched.
        Active = s_marks.TryGetValue(advice, out var mark);
        if (!Active)
            return;

        (_icon.Sprite, Hint) = (mark.Icon(), Localization.Text(UsersRole.Pick(mark.Meaning, MeaningToManager(advice) ?? mark.Meaning)));
        // Only an upgrade is coloured by urgency. The bounds are exclusive: 0.7 still gives Poor,
        // and 0.15 gives Fair.
        Background = advice != ManagerAdvice.Upgrade ? mark.Colour
            : urgency switch { > 0.7f => Theme.Bad, > 0.4f => Theme.Poor, > 0.15f => Theme.Middling, _ => Theme.Fair };
    }

    /// <summary>
    /// Null means that there is no separate wording, and Show then offers the general meaning for
    /// both roles.
    /// </summary>
    private static string? MeaningToManager(ManagerAdvice advice) => advice switch
    {
        ManagerAdvice.Sell => ScriptTerms.AdviceSellExplainedManager,
        ManagerAdvice.Release => ScriptTerms.AdviceReleaseExplainedManager,
        _ => null,
    };
}
