/*
 * Collects a sign for each state that applies to a player and draws them in a row, in the order of
 * the checks in Show. The same list gives the width and the hint.
 */
using SkiaSharp;

namespace Pitchwright.Game;

/// <summary>What keeps a player from the pitch or may take him from the club, as small signs: injured, banned, for sale, on loan.</summary>
public sealed class PlayerMarks : Element
{
    private const float Side = 16;
    private const float Step = Side + 2;

    private readonly List<(Sprite Sign, Colour Colour, string Term)> _marks = [];

    public override string? Hint => _marks.Count == 0 ? null : Prose.List(_marks.Select(mark => Localization.Text(mark.Term)));

    public void Show(Player player)
    {
        _marks.Clear();
        if (player.IsInjured())
            _marks.Add((Icons.Injury, Theme.Bad, ScriptTerms.InjuredList));
        if (player.IsSuspended())
            _marks.Add((Icons.Card, Theme.Bad, ScriptTerms.Suspended));
        if (player.IsTransferListed())
            _marks.Add((Icons.Transfers, Theme.Middling, ScriptTerms.ForSale));
        if (player.IsOnLoan())
            _marks.Add((Icons.Handshake, Theme.Information, ScriptTerms.OnLoan));
        // Measure takes the width from the number of marks, so the layout has to be renewed once
        // the list is refilled.
        Relayout();
    }

    /// <summary>
    /// Each mark takes 18, its 16 and a gap of 2: three marks need 54, and none need no width.
    /// </summary>
    protected override Vector2 Measure(float width, float height) => new(_marks.Count * Step, Side);

    protected override void Draw(SKCanvas canvas, float width, float height)
    {
        for (var i = 0; i < _marks.Count; i++)
            _marks[i].Sign.Draw(canvas, SKRect.Create(i * Step, (height - Side) / 2, Side, Side), _marks[i].Colour);
    }
}
