namespace Pitchwright.Game;

public sealed partial class MatchDisplayPanel_Pitch
{
    private readonly ChevronRow[] _rows = [new(home: true) { Opacity = 0 }, new(home: false) { Opacity = 0 }];
    private readonly DisplayArrow[] _arrows = [new(), new()];
    private readonly Chip[] _thirds = [Third(), Third(), Third()];
    private readonly PitchNotice _cardDisplay = new();
    private readonly PitchNotice _subDisplay = new();
    private readonly TermLabel _kickoffDisplay = new(ScriptTerms.Kick_Off)
    {
        Place = Place.Centre,
        Padding = (28, 12),
        Corners = Corner.Card,
        Background = Theme.Ink.WithAlpha(0.9f),
        Capitals = true,
        FontSize = Letter.Headline,
        Weight = FontWeight.Black,
        Active = false,
    };

    protected override Element Build() => new()
    {
        Children =
        [
            new MatchGround(),
            .. _rows,
            .. _arrows,
            new Row
            {
                Place = Place.Bottom,
                Height = 28,
                AnchoredPosition = new(0, 24),
                Children = [.. _thirds.Select(share => new Element { Grow = 1, Children = [share] })],
            },
            new Row { Place = Place.TopCentre, AnchoredPosition = new(0, -24), Gap = Space.Row, Children = [_cardDisplay, _subDisplay] },
            _kickoffDisplay,
        ],
    };

    private static Chip Third() =>
        new() { Size = new(64, 28), Corners = 14, FontSize = Letter.Lead, Colour = Theme.Text, Background = Theme.Ink.WithAlpha(0.6f) };
}
