/*
 * Builds the two sides of a phone call: the ringing phone with the caller's face, name and two
 * keys, and the talk card with the offer at its side. The fields are assigned in the middle of
 * building the tree, so none of the elements can be used before Build has run. Whether _phone is
 * active also decides if the panel has a default button.
 */
namespace Pitchwright.Game;

public sealed partial class PhoneCall_Panel
{
    private static readonly Colour Green = Colour.Rgb(0x1F9D62);

    /// <summary>
    /// Null until Build; Phone and OfferOnTheTable assign these fields inside their initialisers.
    /// An element taken out of the tree would leave its field null without a warning from the
    /// compiler.
    /// </summary>
    private Element _phone = null!;
    private Floodlights _lights = null!;
    private Avatar _face = null!;
    private TermLabel _status = null!;
    private Label _name = null!;
    /// <summary>
    /// Starts as an empty row beside the company's name, a holder for whatever emblem fits the
    /// caller.
    /// </summary>
    private Element _emblem = null!;
    private Label _company = null!;
    private Row _keys = null!;
    /// <summary>
    /// Kept apart from the hang-up key because it is the default button while the phone is active.
    /// With the phone inactive there is none.
    /// </summary>
    private IconButton _answer = null!;
    private TalkCard _card = null!;
    private Label _subject = null!;
    private Label _sum = null!;
    private Label _period = null!;

    /// <summary>Picking up decides nothing yet.</summary>
    protected internal override Button? DefaultButton => _phone.Active ? _answer : null;

    /// <summary>
    /// Phone and card are made together and share one parent. The aside is built here too, so
    /// _subject, _sum and _period exist from the start, before any call is answered.
    /// </summary>
    protected override Element Build() => new Element
    {
        Children =
        [
            _phone = Phone(),
            _card = new TalkCard { Aside = OfferOnTheTable(), Corner = [new Image { Sprite = Icons.Phone, Size = new(26), Tint = Theme.Good }] },
        ],
    };

    /// <summary>
    /// The scale enlarges the phone as a whole, so the sizes inside stay in its own units: on an
    /// upright stage 380 by 620 appears as 513 by 837. The stage is asked once, while building, so
    /// it has to be there by then.
    /// </summary>
    private Column Phone() => new()
    {
        Place = Place.Centre,
        Size = new(380, 620),
        Scale = new(Stage!.IsPortrait ? 1.35f : 1),
        Background = Theme.Page,
        Border = Theme.Control,
        BorderWidth = 6,
        Corners = 40,
        Padding = 6,
        Children =
        [
            new Column
            {
                // Corners of 34 are the outer 40 less the 6 of padding, so both curves run side by
                // side. Clipping keeps the picture of the caller inside them.
                Grow = 1,
                Corners = 34,
                Clips = true,
                Children =
                [
                    new Element
                    {
                        // The picture keeps its height and the details below take the rest. Its
                        // children go from back to front: lights, face, status. The face is 280
                        // high and stands on the lower edge, which leaves 60 of the 340 free above
                        // it.
                        Height = 340,
                        Firm = true,
                        Children =
                        [
                            _lights = new Floodlights { View = Floodlights.Mast, Dim = 0.25f },
                            _face = new Avatar { Shoulders = true, Place = Place.BottomCentre, Size = new(263, 280) },
                            new Pill
                            {
                                Place = Place.TopCentre,
                                AnchoredPosition = new(0, -16),
                                Background = Theme.Ink.WithAlpha(0.75f),
                                Children =
                                [
                                    new Image { Sprite = Icons.Phone, Size = new(16), Tint = Theme.Good },
                                    _status = new TermLabel { Weight = FontWeight.Medium },
                                ],
                            },
                        ],
                    },
                    new Column
                    {
                        Grow = 1,
                        Padding = Space.Page,
                        Gap = Space.Row,
                        Children =
                        [
                            _name = new Label { FontSize = Letter.Headline, Weight = FontWeight.Bold, TextAlign = Align.Centre, Fit = true },
                            new Row
                            {
                                Gap = Space.Row,
                                Justify = Align.Centre,
                                Align = Align.Centre,
                                Children =
                                [
                                    _emblem = new Row { Firm = true },
                                    _company = new Label { FontSize = Letter.Title, Colour = Theme.Quiet, Fit = true },
                                ],
                            },
                            new Element { Grow = 1 },
                            _keys = new Row
                            {
                                Children =
                                [
                                    Key(new IconButton { Icon = Icons.HangUp, Background = Theme.Danger, Clicked = OnHangUp }, ScriptTerms.CallHangUp),
                                    Key(_answer = new IconButton { Icon = Icons.Phone, Background = Green, Clicked = OnAnswer }, ScriptTerms.CallAnswer),
                                ],
                            },
                        ],
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// Relies on the icon being the button's first child and would throw if there were none.
    /// Corners of 38 on a size of 76 make the key round.
    /// </summary>
    private static Column Key(IconButton button, string term)
    {
        (button.Size, button.Corners, button.Children[0].Size) = (new(76), 38, new(34));
        // A width of 0 with Grow gives both keys an equal half of the row, however long their
        // terms are.
        return new Column { Grow = 1, Width = 0, Gap = Space.Row, Align = Align.Centre, Children = [button, new TermLabel(term) { Colour = Theme.Quiet }] };
    }

    /// <summary>
    /// The width is fixed, so long contents have to give way: the subject wraps onto more lines,
    /// and the sum is fitted to the width by its font size.
    /// </summary>
    private Column OfferOnTheTable() => new()
    {
        Width = 220,
        Firm = true,
        Padding = Space.Card,
        Gap = Space.Tight,
        Justify = Align.Centre,
        Background = Theme.Ink.WithAlpha(0.5f),
        Corners = Corner.Card,
        Children =
        [
            _subject = new Label { Colour = Theme.Quiet, TextAlign = Align.Centre, Wrap = true },
            _sum = new Label { FontSize = Letter.Display, Weight = FontWeight.Bold, Colour = Theme.Good, TextAlign = Align.Centre, Fit = true },
            _period = new Label { FontSize = Letter.Lead, TextAlign = Align.Centre },
        ],
    };
}
