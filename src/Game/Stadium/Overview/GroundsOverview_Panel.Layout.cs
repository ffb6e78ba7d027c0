/*
 * Builds the overview page: the snapshot row on top and three picture cards below it, arranged by
 * the stage's orientation. UpdateStatus in the other half of the class then fills the same four
 * elements.
 */
namespace Pitchwright.Game;

public sealed partial class GroundsOverview_Panel
{
    private readonly FacilitiesSnapshot _snapshot = new();
    /// <summary>
    /// The three cards are null until Build has run, so UpdateStatus must not come before it.
    /// </summary>
    private StadiumDisplay _stadium = null!;
    private StadiumFacilities_Panel _facilities = null!;
    private TrainingGroundYouth_Panel _trainingAndYouth = null!;

    protected override Element Build()
    {
        // One painter serves all the cards, so their pictures share one model of the grounds.
        var painter = new GroundsPainter(Club);
        _stadium = new(Owner, painter) { Grow = 1.25f };
        _facilities = new(Owner, painter) { Grow = 1 };
        _trainingAndYouth = new(painter) { Grow = 1 };
        Element cards = Stage!.IsPortrait
            ? new Column { Gap = Space.Card, Children = [_stadium, SideBySide(_facilities, _trainingAndYouth)] }
            : new Row { Gap = Space.Card, Children = [_stadium, _facilities, _trainingAndYouth] };
        // An equal width for all three lets the Grow values, 1.25 to 1 to 1, decide how the rest
        // of the row is shared.
        if (!Stage.IsPortrait)
            _stadium.Width = _facilities.Width = _trainingAndYouth.Width = 300;
        cards.Grow = 1;
        return new Column
        {
            Padding = new(Space.Page, Stadium_Panel.TitleHeight + Space.Card, Space.Page, Stadium_Panel.TabsHeight + Space.Tight),
            Gap = Space.Card,
            Children = [_snapshot, cards],
        };
    }

    private static Grid SideBySide(params Element[] cards) => new() { Columns = 2, Gap = Space.Card, CellHeight = 540, Children = cards };
}
