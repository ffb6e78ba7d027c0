namespace Pitchwright.Game;

public sealed partial class PMResults_Panel
{
    private PushButton _continueButton = null!;

    protected override Element Build()
    {
        var banner = new MatchBanner { Grow = 1 };
        banner.Show(fixture, MatchFacts.Occasion(fixture));
        _continueButton = new PushButton { Term = ScriptTerms.Continue, Kind = ButtonKind.Filled, Active = false, Clicked = ContinuePressed };
        return new Column
        {
            Padding = (Space.Page, Space.Card),
            Gap = 12,
            Children = [new TitleBar { Title = ScriptTerms.RESULTS }, banner, new MatchButtons(_continueButton) { Height = 50 }],
        };
    }
}
