namespace Pitchwright.Game;

public sealed partial class FrontPage
{
    protected override Element Build() => new Column
    {
        Padding = new(28, 18, 28, 22),
        Gap = Space.Card,
        Corners = 4,
        Background = Fill.Down(Newsprint.Paper, Newsprint.Yellowed),
        Children = [new Masthead(Stage!.IsPortrait), Stage.IsPortrait ? Upright() : Broad()],
    };

    private Element Broad() => layout switch
    {
        PageLayout.Splash => Across(
            Down(Headline(166), Across(Photo(), Wide(306, Down(SubHeading(), RedQuote())))),
            Rule(),
            Wide(226, Down(new PrintedTable(38), Interview()))),
        PageLayout.Poster => Across(
            Wide(380, Photo()),
            Down(HeadlineOn(Newsprint.Ink, 196), Across(Down(SubHeading(), PaleQuote()), Wide(232, new PrintedTable(42))))),
        _ => Down(
            HeadlineOn(Newsprint.Red, 122),
            Across(Wide(290, Down(SubHeading(), PaleQuote())), Photo(), Wide(250, new PrintedTable(54)))),
    };

    private Column Upright() => layout switch
    {
        PageLayout.Splash => Down(
            Headline(200),
            Across(Photo(), Wide(190, Interview())),
            High(76, SubHeading()),
            High(268, Across(RedQuote(), Wide(270, new PrintedTable(40))))),
        PageLayout.Poster => Down(
            Photo(),
            HeadlineOn(Newsprint.Ink, 190),
            High(76, SubHeading()),
            High(256, Across(Wide(270, new PrintedTable(38)), PaleQuote()))),
        _ => Down(
            HeadlineOn(Newsprint.Red, 220),
            High(76, SubHeading()),
            Across(Photo(), Wide(240, Down(new PrintedTable(36), Interview()))),
            High(176, PaleQuote())),
    };
}
