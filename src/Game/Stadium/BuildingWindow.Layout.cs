namespace Pitchwright.Game;

public abstract partial class BuildingWindow
{
    private readonly SegmentedBar _progressBar = new() { Segments = Club.GetMaxFacilityTier() };
    private readonly AmountRow _costText = new();
    private readonly AmountRow _durationText = new();
    private readonly Label _refusal = new() { Colour = Theme.Middling, Wrap = true, Padding = (0, Space.Tight) };
    private BuildingCard _card = null!;
    private Column _regularDisplay = null!;
    private ConstructionDisplay _constructionDisplay = null!;
    private PushButton _previewButton = null!;
    private PushButton _upgradeButton = null!;

    /// <summary>What the area tells beside price and time.</summary>
    protected virtual IEnumerable<Element> OwnRows => [];

    protected override Element Build() => _card = new BuildingCard(
        icon,
        _progressBar,
        _regularDisplay = new Column
        {
            Gap = Space.Card,
            Children =
            [
                new Column { Children = [.. OwnRows, _costText, _durationText, _refusal] },
                new Grid
                {
                    Columns = 2,
                    Gap = Space.Row,
                    Children =
                    [
                        _previewButton = new PushButton { Padding = (Space.Row, 0), Clicked = PreviewPressed },
                        _upgradeButton = new PushButton { Term = ScriptTerms.Upgrade, Kind = ButtonKind.Filled, Clicked = UpgradePressed },
                    ],
                },
            ],
        },
        _constructionDisplay = new ConstructionDisplay(Owner));
}
