namespace Pitchwright.Game;

public sealed partial class PMPressConference_Panel
{
    private PressRoom _room = null!;
    private ClubBadge _badge = null!;
    private Label resultText = null!;
    private Label _firstMatch = null!;
    private SpokenText _verdict = null!;
    private SpokenText _remark = null!;
    private PushButton _advance = null!;

    protected override Element Build()
    {
        _room = new PressRoom();
        _room.Proceedings =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Firm = true,
                Children =
                [
                    _badge = new ClubBadge { Size = new(60) },
                    new Column
                    {
                        Grow = 1,
                        Children =
                        [
                            new Caption(ScriptTerms.Press_Conference) { Colour = Theme.Coins },
                            resultText = new Label { FontSize = Letter.Title, Weight = FontWeight.Bold, Wrap = true },
                            _firstMatch = new Label { Colour = Theme.Quiet },
                        ],
                    },
                ],
            },
            new Element { Height = 1, Background = Theme.Edge },
            new Column { Grow = 1, Gap = Space.Page, Padding = (0, Space.Row), Children = [_verdict = Paragraph(), _remark = Paragraph()] },
            _advance = new PushButton { Icon = Icons.Advance, Kind = ButtonKind.Filled, Height = 52, FontSize = 18, Clicked = OnAdvance },
        ];
        return _room;
    }

    private SpokenText Paragraph() =>
        new() { FontSize = Letter.Headline, LineHeight = 1.35f, Fit = true, Speaker = _room.Sitter, SecondsForALetter = timeToNextLetter };
}
