namespace Pitchwright.Simulation;

/// <summary>Sentences of which one will be said.</summary>
internal sealed class TextPool
{
    private readonly List<string> _texts = [];

    public IReadOnlyList<string> Texts => _texts;

    public TextPool Add(string term, params object?[] arguments)
    {
        _texts.Add(Utils.StringFormat(Localization.Text(term), arguments));
        return this;
    }

    /// <summary>The terms that end in the numbers from first to last.</summary>
    public TextPool AddRange(string stem, int first, int last, params object?[] arguments)
    {
        for (var number = first; number <= last; number++)
            Add(stem + number, arguments);
        return this;
    }

    public string Draw() => Dice.Pick(_texts);
}
