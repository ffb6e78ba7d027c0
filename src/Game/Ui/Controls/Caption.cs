namespace Pitchwright.Game;

/// <summary>The small capitals above a card or a column. Give it a term, or a text of its own.</summary>
public sealed class Caption : TermLabel
{
    public Caption()
    {
        Capitals = true;
        FontSize = Letter.Small;
        Weight = FontWeight.Medium;
        Colour = Theme.Quiet;
    }

    public Caption(string term) : this() => Term = term;
}
