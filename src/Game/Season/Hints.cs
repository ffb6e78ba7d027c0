namespace Pitchwright.Game;

/// <summary>A hint to read while the days pass.</summary>
public sealed class Hints : TermLabel
{
    private const int Count = 24;

    /// <summary>Dice of its own, so that reading changes nothing in the world.</summary>
    private readonly Rng _dice = new();

    public Hints() => (FontSize, Wrap, TextAlign, MaxWidth) = (Letter.Lead, true, Align.Centre, 620);

    protected override void OnEnabled() =>
        Term = $"Hints{_dice.Pick(Enumerable.Range(1, Count).Where(hint => !UsersRole.IsManager || !IsAboutHiredManager(hint)).ToList())}";

    private static bool IsAboutHiredManager(int hint) => hint is 1 or 2 or 14 or 25;
}
