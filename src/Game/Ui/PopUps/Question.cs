namespace Pitchwright.Game;

/// <summary>Something to be answered with yes or no. Escape says no; Enter says yes only where nothing can be lost by it.</summary>
public sealed record Question(string Title, string Text, Action Yes)
{
    public Action? No { get; init; }

    public string YesTerm { get; init; } = ScriptTerms.BtnYes;

    public string NoTerm { get; init; } = ScriptTerms.BtnNo;

    /// <summary>A third answer, which stands between the two.</summary>
    public (string Term, Action Act)? Other { get; init; }

    /// <summary><see cref="ButtonKind.Danger"/> for what can't be taken back.</summary>
    public ButtonKind Kind { get; init; } = ButtonKind.Filled;

    public bool IsHarmless { get; init; }
}
