/*
 * Draws one advertising place according to its state. The constructor without arguments builds the
 * small board, and the one with a term runs it first and then enlarges and frames the result. Show
 * can be called again with another place, because it sets every part that depends on the state,
 * including those a previous state had switched on. HeadlineOf and NoteOf supply the two lines of
 * text below the board.
 */
using static Pitchwright.Simulation.AdvertisingPlace;

namespace Pitchwright.Game;

/// <summary>
/// One place for advertising: white with its logo when taken, green with its price when free, amber while offers are awaited, grey when locked.
/// </summary>
public sealed class StadiumAdvertisingTile : ClickArea
{
    private readonly Element _board = new() { Corners = 5, BorderWidth = 2, Padding = 7, Firm = true };
    private readonly SponsorLogo _adLogo = new() { Place = Place.Fill };
    private readonly Image _sign = new() { Size = new(22) };
    private readonly CoinPrice _cost = new();
    private readonly Label _incomeAmount = new() { Weight = FontWeight.Bold, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 10 };
    private readonly Label _note = new() { FontSize = Letter.Small, TextAlign = Align.Centre, Fit = true, SmallestFontSize = 10 };
    /// <summary>
    /// Set only by the constructor with a term; it makes NoteOf name the potential income.
    /// </summary>
    private readonly bool _isPremium;

    /// <summary>A board along the pitch.</summary>
    public StadiumAdvertisingTile()
    {
        _board.Height = 56;
        // The logo fills the board and shares it with the sign and price, so Show must keep just
        // one of the two visible.
        _board.Children = [_adLogo, new Row { Gap = 6, Align = Align.Centre, Justify = Align.Centre, Children = [_sign, _cost] }];
        Children = [new Column { Children = [_board, new Column { Padding = new(0, 5, 0, 4), Children = [_incomeAmount, _note] }] }];
    }

    /// <summary>One of the large places, in a frame with its name.</summary>
    public StadiumAdvertisingTile(string term)
        : this()
    {
        (_isPremium, Width, Padding, Corners) = (true, 290, new(12, 10, 12, 4), Corner.Card);
        (Background, Border, _board.Height, _board.Padding) = (Theme.Ink.WithAlpha(0.88f), Colour.White.WithAlpha(0.16f), 96, 14);
        (_incomeAmount.FontSize, _cost.FontSize, _sign.Size) = (18, 22, new(30));
        // Children[0] is the column made by the chained constructor; inserting at 0 puts the name
        // above the board.
        Children[0].Insert(0, new Caption(term) { TextAlign = Align.Centre, Padding = new(0, 0, 0, Space.Row) });
    }

    public void Show(AdvertisingPlace place)
    {
        var state = place.State;
        // Any state but the three named is drawn as locked, here and in the sign below.
        var shade = state switch { Status.Taken => Theme.Text, Status.Free => Theme.Good, Status.Awaited => Theme.Middling, _ => Theme.Faint };
        // A taken place gets a solid light ground for its logo; the others get the page colour
        // moved a fifth of the way to their shade.
        _board.Background = state == Status.Taken ? Theme.Text : Colour.Lerp(Theme.Page, shade, 0.2f);
        _board.Border = state == Status.Locked ? null : shade;
        // Reset to Sponsor.None for other states, or a tile shown again would keep the old logo
        // behind its sign.
        _adLogo.Sponsor = state == Status.Taken ? place.SponsorID : Sponsor.None;
        (_sign.Active, _sign.Tint) = (state != Status.Taken, shade);
        _sign.Sprite = state switch { Status.Free => Icons.Plus, Status.Awaited => Icons.Clock, _ => Icons.Lock };
        _cost.Active = state == Status.Free;
        // The price is set in every state, but seen only while the line above leaves it active.
        _cost.ShowPrice(place.Price);
        (_incomeAmount.Text, _incomeAmount.Colour) = (HeadlineOf(place), state == Status.Locked ? Theme.Quiet : Theme.Text);
        (_note.Text, _note.Colour) = (NoteOf(place), _isPremium || state == Status.Locked ? Theme.Quiet : Theme.Text);
    }

    /// <summary>
    /// Free and awaited places share the last case, since neither has a sponsor who pays yet.
    /// </summary>
    private static string HeadlineOf(AdvertisingPlace place) => place.State switch
    {
        Status.Taken => Utils.GetFormattedCurrency(place.Amount),
        Status.Locked => ScriptLocalization.NotApplicable,
        _ => ScriptLocalization.MoneyPlaceFree,
    };

    /// <summary>
    /// The order of the cases matters. An end date wins over the state, so a taken place with an
    /// expiry shows the date and one without it shows that the deal is for the season. Small tiles
    /// get a short note where premium ones add or show the potential income.
    /// </summary>
    private string NoteOf(AdvertisingPlace place) => place switch
    {
        { Expiry: { } end } => Utils.StringFormat(ScriptLocalization.MoneyYearlyUntil, DateText.Day(end)),
        { State: Status.Taken } => ScriptLocalization.MoneyForTheSeason,
        { State: Status.Locked } => ScriptLocalization.StadiumUpgradeRequired,
        { State: Status.Awaited } when !_isPremium => ScriptLocalization.MoneyOffersComing,
        { State: Status.Awaited } => $"{ScriptLocalization.MoneyOffersComing} · {PotentialOf(place)}",
        _ => _isPremium ? PotentialOf(place) : ScriptLocalization.MoneyFindAdvertisers,
    };

    private static string PotentialOf(AdvertisingPlace place) =>
        Utils.StringFormat(ScriptLocalization.PotentialIncome, Utils.GetFormattedCurrency(place.PotentialIncome));
}
