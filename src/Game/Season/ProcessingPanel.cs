/*
 * Lists the stages with a mark and a name each, on a card that starts hidden. Each
 * ProcessingStageChanged leads to StageUpdated, which reveals the card and recolours every row
 * from the stage's number alone.
 */
namespace Pitchwright.Game;

/// <summary>The stages of the new season's preparation, ticked off as they are done. It is seen from the first of them until the calendar goes.</summary>
public sealed class ProcessingPanel : Element
{
    private static readonly string[] s_stages =
        [ScriptTerms.Preparing_Fixtures, ScriptTerms.Initialising_Budgets, ScriptTerms.Resolving_Contracts,
            ScriptTerms.Updating_Rosters, ScriptTerms.Cleaning_Up];

    private readonly Card _card =
        new() { Title = ScriptTerms.CalendarNewSeason, Width = 300, Padding = Space.Page, Background = Colour.Rgb(0x19253B), Active = false };
    private readonly List<(Image Mark, TermLabel Name)> _rows =
    [
        .. s_stages.Select(stage => (new Image { Size = new(18) }, new TermLabel(stage) { FontSize = Letter.Lead })),
    ];

    /// <summary>
    /// At stage 2, rows 0 and 1 are ticked, row 2 is bright with a clock, and rows 3 and 4 are
    /// faint. A stage of 5 ticks them all.
    /// </summary>
    public void StageUpdated(int stage)
    {
        _card.Active = true;
        foreach (var (number, (mark, name)) in _rows.Index())
        {
            mark.Sprite = number < stage ? Icons.Check : Icons.Clock;
            mark.Tint = number < stage ? Theme.Good : number == stage ? Theme.Text : Theme.Faint;
            name.Colour = number <= stage ? Theme.Text : Theme.Faint;
        }
    }

    protected override Element Build()
    {
        _card.Children = [.. _rows.Select(row => new Row { Gap = Space.Card, Align = Align.Centre, Children = [row.Mark, row.Name] })];
        return _card;
    }

    protected override void OnEnabled()
    {
        // Hidden again on each enabling, so a card left from an earlier season doesn't show.
        _card.Active = false;
        Listen(GameController.Instance?.ProcessingStageChanged, () => StageUpdated(GameController.Instance!.ProcessingStage));
    }
}
