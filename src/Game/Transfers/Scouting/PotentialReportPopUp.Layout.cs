namespace Pitchwright.Game;

public sealed partial class PotentialReportPopUp
{
    private PlayerInQuestion _who = null!;
    private Row _offer = null!;
    private CoinPrice _coinCost = null!;
    private PotentialReport _report = null!;
    private PushButton _leave = null!;
    private PushButton _buy = null!;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.PotentialReport),
        _who = new PlayerInQuestion(),
        _offer = new Row
        {
            Gap = Space.Page,
            Align = Align.Centre,
            Children = [new TermLabel(ScriptTerms.PotentialReportOffer) { Grow = 1, Wrap = true, FontSize = Letter.Lead }, _coinCost = new CoinPrice()],
        },
        _report = new PotentialReport(),
        Buttons(
            _leave = new PushButton { Clicked = Dismiss },
            _buy = new PushButton { Term = ScriptTerms.BuyTheReport, Icon = Icons.Scout, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAccept }),
    ];
}
