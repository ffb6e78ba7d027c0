namespace Pitchwright.Game;

/// <summary>One question of a form and its answers.</summary>
public abstract class Choice : Column
{
    private readonly IReadOnlyList<string> _terms;

    /// <param name="terms">A range of numbers is no term, and stands as it is.</param>
    private protected Choice(string caption, IReadOnlyList<string> terms)
    {
        (Gap, _terms) = (Space.Tight, terms);
        Children = [new TermLabel(caption) { FontSize = Letter.Small, Colour = Theme.Quiet }, List];
    }

    public Dropdown List { get; } = new();

    protected override void OnEnabled() => List.Options = [.. _terms.Select(term => term.Any(char.IsLetter) ? Localization.Text(term) : term)];
}

/// <summary>A question whose answers stand for values.</summary>
public sealed class Choice<T>(string caption, IReadOnlyList<(string Term, T Value)> options) : Choice(caption, [.. options.Select(option => option.Term)])
{
    public T Value => options[List.Value].Value;
}
