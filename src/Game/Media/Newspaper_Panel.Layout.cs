namespace Pitchwright.Game;

public sealed partial class Newspaper_Panel
{
    private Element _sheet = null!;
    private Row _sharing = null!;

    protected override Element Build() => new Element
    {
        Children =
        [
            new Element { Background = Theme.Ink.WithAlpha(0.6f), Scale = new(1.1f) },
            new Column
            {
                Place = Place.Centre,
                Width = Stage!.IsPortrait ? 676 : 1060,
                Gap = 22,
                Children =
                [
                    new Element
                    {
                        Height = Stage.IsPortrait ? 1140 : 612,
                        Children = [PageBelow(-1.4f, Newsprint.Rule), PageBelow(1.1f, Newsprint.Box), _sheet = new Element()],
                    },
                    new Row { Justify = Align.End, Children = [_sharing = Sharing(), Continue()] },
                ],
            },
        ],
    };

    private static Element PageBelow(float degrees, Colour paper) => new() { Rotation = degrees, Background = paper, Corners = 4 };

    private Row Sharing() => new()
    {
        Grow = 1,
        Gap = Space.Card,
        Children =
        [
            new ShareButton { Height = 48, FontSize = Letter.Lead, Message = () => _story?.GetHeadlineText() },
            new TermLabel(ScriptTerms.SHARE_HEADLINE_WITH_FRIENDS) { Colour = Theme.Quiet },
        ],
    };

    private PushButton Continue() =>
        new() { Term = ScriptTerms.Continue, Icon = Icons.Advance, Kind = ButtonKind.Filled, Width = 248, Height = 48, FontSize = 18, Clicked = OnDismiss };
}
