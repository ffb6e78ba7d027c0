namespace Pitchwright.Game;

/// <summary>The colours that say how the club's money stands.</summary>
public static class MoneyShades
{
    public static Colour OfHealth(FinanceController books) =>
        books.GetApparentHealth() switch { 1 => Theme.Good, 2 => Theme.Fair, 3 => Theme.Middling, 4 => Theme.Poor, _ => Theme.Bad };

    /// <summary>A gain or a loss.</summary>
    public static Colour OfResult(long amount) => amount switch { > 0 => Theme.Good, < 0 => Theme.Bad, _ => Theme.Text };

    /// <summary>What is left of something: only a debt stands out.</summary>
    public static Colour OfRest(long amount) => amount < 0 ? Theme.Bad : Theme.Text;

    public static Colour OfConfidence(int confidence) => confidence switch { > 70 => Theme.Good, > 45 => Theme.Middling, _ => Theme.Bad };
}
