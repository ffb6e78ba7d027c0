/*
 * Lays out the seating card: present seats and demand, the stepper with what the chosen seats
 * would bring, the display of running work, a line for refusals and two buttons. Nearly all
 * elements are made without values; UpdateStatus and UpdateText in the other half of the class
 * fill them and decide which are active.
 */
namespace Pitchwright.Game;

public sealed partial class SeatingWindow
{
    /// <summary>
    /// One segment for each seating tier, so that tiers can be passed to SetProgress as they are.
    /// </summary>
    private readonly SegmentedBar _progressBar = new() { Segments = Club.GetMaxSeatingTier(), Grow = 1 };
    private readonly AmountRow _currentCapacityText = new();
    private readonly AmountRow _ticketDemandTxt = new();
    private readonly AmountRow _newCapacityText = new();
    private readonly AmountRow _capacityMeanwhile = new();
    private readonly AmountRow _costText = new();
    private readonly AmountRow _durationText = new();
    private readonly Label _refusal = new() { Colour = Theme.Middling, Wrap = true };
    /// <summary>
    /// The elements from here on are made in Build and are null before it, so UpdateStatus may only
    /// run afterwards.
    /// </summary>
    private BuildingCard _card = null!;
    private Column _regularDisplay = null!;
    /// <summary>
    /// A column of its own, so that the stepper and its figures can vanish when the seating is full
    /// while the present capacity above stays.
    /// </summary>
    private Column _moreSeats = null!;
    private Stepper _stepper = null!;
    private ConstructionDisplay _constructionDisplay = null!;
    private PushButton _upgradeButton = null!;
    private PushButton _devStadiumBtn = null!;

    /// <summary>
    /// The regular column is active only while no job runs on stadium or seating; the construction
    /// display gets that job.
    /// </summary>
    protected override Element Build() => _card = new BuildingCard(
        Icons.Stadium,
        _regularDisplay = new Column
        {
            Gap = Space.Row + 2,
            Children =
            [
                new Column { Children = [_currentCapacityText, _ticketDemandTxt] },
                new Row { Gap = Space.Card, Align = Align.Centre, Children = [new TermLabel(ScriptTerms.Seating) { Colour = Theme.Quiet }, _progressBar] },
                _moreSeats = new Column
                {
                    Gap = Space.Row,
                    Children =
                    [
                        _stepper = new Stepper { Stepped = Step },
                        new Column { Children = [_newCapacityText, _costText, _durationText, _capacityMeanwhile] },
                    ],
                },
            ],
        },
        _constructionDisplay = new ConstructionDisplay(Owner),
        _refusal,
        Buttons());

    private Line Buttons()
    {
        // In portrait the buttons lie side by side and share the width. Otherwise they are
        // stacked, and a grow of 0 keeps them from stretching downwards. The cast gives both cases
        // the common type Line.
        var (line, grow) = Stage!.IsPortrait ? (new Row(), 1) : ((Line)new Column(), 0);
        line.Gap = Space.Row;
        // The upgrade button gets no term here because its wording depends on whether the chosen
        // order is allowed.
        line.Children =
        [
            _upgradeButton = new PushButton { Grow = grow, Kind = ButtonKind.Filled, Clicked = UpgradePressed },
            _devStadiumBtn = new PushButton { Term = ScriptTerms.Develop_New_Stadium, Grow = grow, Clicked = PanelManager.Open<StadiumUpgrade_Popup> },
        ];
        return line;
    }
}
