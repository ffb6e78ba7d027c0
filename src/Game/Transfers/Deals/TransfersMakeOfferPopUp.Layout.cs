/*
 * Builds the screen on which an offer for a player is made: his details in a header, and below it
 * a desk with the other party, his words and the offer on the table. Build calls BuildSpeech and
 * BuildOffer for the two halves of the desk, and each stores its controls in the fields. Names,
 * sums and button texts are left empty here and must be filled before the screen makes sense.
 */
namespace Pitchwright.Game;

public sealed partial class TransfersMakeOfferPopUp
{
    private Row _header = null!;
    private Avatar _playerFace = null!;
    private Label _playerName = null!;
    private RoleChip _position = null!;
    private RatingChip _rating = null!;
    private Desk _desk = null!;
    /// <summary>
    /// Set as the desk's Sitter before BuildSpeech runs, because initialisers are carried out in
    /// written order. BuildSpeech hands it to the SpokenText as Speaker, so putting Speech ahead of
    /// Sitter would pass on null.
    /// </summary>
    private Avatar _avatar = null!;
    private Label _avatarName = null!;
    private Label _avatarClubName = null!;
    private SpokenText _speech = null!;
    private Label _valuation = null!;
    private Caption _whoseOffer = null!;
    private Stepper _offer = null!;
    private Bar _share = null!;
    private Label _availableFunds = null!;
    private PushButton _back = null!;
    private PushButton _accept = null!;

    protected override Element Build() => new Column
    {
        Background = Theme.Ink,
        CatchesPointer = true,
        Children =
        [
            _header = new Row
            {
                Height = 56,
                Padding = (32, 0),
                Gap = 12,
                Align = Align.Centre,
                Children =
                [
                    _playerFace = new Avatar { Size = new(40) },
                    _playerName = new Label { FontSize = Letter.Title, Weight = FontWeight.Bold },
                    _position = new RoleChip(),
                    _rating = new RatingChip(),
                ],
            },
            _desk = new Desk { Grow = 1, Sitter = _avatar = new Avatar { Shoulders = true }, Speech = BuildSpeech(), Papers = BuildOffer() },
        ],
    };

    /// <summary>
    /// The whole block takes clicks, not just the words, and sends them to OnClickThrough. The
    /// SpokenText reports separately through OnSaid.
    /// </summary>
    private ClickArea BuildSpeech() => new()
    {
        Clicked = OnClickThrough,
        Children =
        [
            new Column
            {
                // The speech has a least height of 76, so the line and the valuation under it keep
                // their place while the words need less room than that.
                Gap = Space.Card,
                Children =
                [
                    new Row
                    {
                        // The club's name grows to fill the rest of the row, which keeps it right
                        // beside the speaker's name.
                        Gap = 10,
                        Align = Align.Centre,
                        Children =
                        [
                            _avatarName = new Label { FontSize = Letter.Title, Weight = FontWeight.Black },
                            _avatarClubName = new Label { Colour = Theme.Coins, Weight = FontWeight.Medium, Grow = 1 },
                        ],
                    },
                    _speech = new SpokenText { Speaker = _avatar, FontSize = 26, MinHeight = 76, Finished = OnSaid },
                    new Element { Height = 1, Background = Theme.Edge },
                    _valuation = new Label { FontSize = Letter.Lead, Colour = Theme.Quiet },
                ],
            },
        ],
    };

    private Column BuildOffer()
    {
        // Made ahead of the tree so that the parts it creates for itself, the value and the two
        // step buttons, can be sized before it is placed.
        _offer = new Stepper { Stepped = Step, Height = 64 };
        _offer.Value.FontSize = Letter.Display;
        // One size goes to both step buttons, so they stay alike.
        _offer.Less.Size = _offer.More.Size = new(60, 54);
        return new Column
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Children =
            [
                new Column
                {
                    // The same 640 as the row of answers below, so the edges of the two line up.
                    // Change them together.
                    Width = 640,
                    Padding = (Space.Page, Space.Card),
                    Gap = Space.Row,
                    Corners = Corner.Card,
                    Background = Fill.Down(Colour.Rgb(0x1C2740), Colour.Rgb(0x141C2D)),
                    Border = Colour.White.WithAlpha(0.12f),
                    Children =
                    [
                        _whoseOffer = new Caption { TextAlign = Align.Centre },
                        _offer,
                        _share = new Bar { Height = 8 },
                        _availableFunds = new Label { Colour = Theme.Quiet, FontSize = Letter.Lead, TextAlign = Align.Centre },
                    ],
                },
                new Row
                {
                    Size = new(640, 54),
                    Gap = Space.Card,
                    Children = [_back = Answer(OnBack, ButtonKind.Plain), _accept = Answer(OnAccept, ButtonKind.Filled)],
                },
            ],
        };
    }

    /// <summary>
    /// A width of 0 keeps the length of the text from counting, so Grow alone divides the row. The
    /// filled button gets 2 parts and the other 1, which gives accepting two thirds of the 640 less
    /// the gap. The text is set later, as it isn't passed in.
    /// </summary>
    private static PushButton Answer(Action give, ButtonKind kind) =>
        new() { Clicked = give, Kind = kind, Deliberate = true, Grow = kind == ButtonKind.Filled ? 2 : 1, Width = 0, Height = 54, FontSize = 18 };
}
