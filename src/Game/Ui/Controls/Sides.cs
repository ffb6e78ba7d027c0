namespace Pitchwright.Game;

/// <summary>
/// A screen's main part with smaller ones beside it. On an upright screen they lie below it, two in a row,
/// and what controls the main part lies above.
/// </summary>
public sealed class Sides : Element
{
    public required Element Main { get; init; }

    /// <summary>What chooses the contents of the main part: tabs, a search.</summary>
    public Element? Controls { get; init; }

    public IReadOnlyList<Element> Aside { get; init; } = [];

    public float AsideWidth { get; init; } = 264;

    protected override Element Build()
    {
        Main.Grow = 1;
        IReadOnlyList<Element> controls = Controls is null ? [] : [Controls];
        return Stage!.IsPortrait
            ? new Column { Gap = Space.Card, Children = [.. controls, Main, .. Aside.Chunk(2).Select(Pair)] }
            : new Row { Gap = Space.Card, Children = [Main, new Column { Width = AsideWidth, Gap = Space.Card, Children = [.. controls, .. Aside] }] };
    }

    private static Row Pair(Element[] parts)
    {
        foreach (var part in parts)
        {
            part.Grow = 1;
            part.AlignSelf ??= part.Height is null ? null : Align.Start;
        }
        return new Row { Gap = Space.Card, Children = parts };
    }
}
