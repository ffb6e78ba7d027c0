/*
 * Builds the match day page: a large demand picture above three takings, with the ticket and
 * supporters cards beside them. The labels, meters and bar are fields because they are laid out
 * here once without values, and Show writes the club's figures into them later. BuildPage puts the
 * cards together from the smaller Build methods and chooses the shape of the side group by whether
 * the page is upright.
 */
namespace Pitchwright.Game;

public sealed partial class MatchdayRevenuePanel
{
    private readonly Label _groundName = new() { FontSize = Letter.Title, Weight = FontWeight.Bold };
    private readonly Label _occasion = new() { Colour = Theme.Quiet, Wrap = true };
    private readonly Label _ticketDemand = Large(36), _capacityText = Large(36), _shortageSurplus = Large(36);
    /// <summary>
    /// Has no term yet, since ShowDemand names it after the case it finds: people turned away or
    /// empty seats.
    /// </summary>
    private readonly Caption _shortageTitle = new();
    private readonly ShareBar _demandBar = new() { Height = 34 };
    private readonly Label _gateReceipts = Large(24), _merchandise = Large(24), _commercialRevenue = Large(24);
    private readonly Label _ticketPrice = Large(Letter.Display);
    private readonly TermLabel _priceLevel = new() { Colour = Theme.Quiet, FontSize = Letter.Lead };
    private readonly KitColorer _kit = new() { Size = new(56) };
    private readonly Avatar _fansAvatar = new() { Size = new(60), Firm = true };
    private readonly Label _fanbaseEstimate = Large(26);
    private readonly MeterRow _fansConfidence = new(ScriptTerms.MoneyTrustInManager, nameWidth: 140);
    private readonly MeterRow _facilitiesLevel = new(ScriptTerms.MoneyFacilities, nameWidth: 140);

    private readonly PushButton _increaseFanbaseBtn = new()
    {
        Term = ScriptTerms.Increase_Fanbase,
        Icon = Icons.Fans,
        Clicked = () => PanelManager.Instance.OfferPurchase(StoreManager.PurchaseID.FanbaseIncrease),
    };

    protected override Element BuildPage()
    {
        // Growing the estimate takes up the free width of its row in BuildSupporters, which keeps
        // the kit at the far end from the avatar.
        _fanbaseEstimate.Grow = 1;
        var takings = new Grid
        {
            Columns = 3,
            Gap = Space.Card,
            Firm = true,
            Children =
            [
                Taking(ScriptTerms.Average_Gate_Receipts_Per_Game, _gateReceipts),
                Taking(ScriptTerms.Average_Merchandise_Revenue_Per_Game, _merchandise),
                Taking(ScriptTerms.Average_Weekly_Commercial_Revenue, _commercialRevenue),
            ],
        };
        // The ticket and supporters cards stand side by side in a row 290 high when the page is
        // upright, and one above the other in a column 330 wide when it is not. Both kinds are a
        // Line, so the gap and the children are set once for either.
        Line aside = IsUpright ? new Row { Height = 290 } : new Column { Width = 330 };
        (aside.Gap, aside.Children) = (Space.Card, [BuildTicket(), BuildSupporters()]);
        return Flow(new Column { Grow = 1, Gap = Space.Card, Children = [BuildDemand(), takings] }, aside);
    }

    private static Card Taking(string term, Label sum) => new() { Title = term, Padding = (Space.Card, 18), Gap = 0, Children = [sum] };

    /// <summary>
    /// All three columns grow by the same amount, so the free width is shared evenly between
    /// demand, capacity and the shortage or surplus.
    /// </summary>
    private static Column Crowd(Caption title, Label number) => new() { Grow = 1, Children = [title, number] };

    /// <summary>
    /// The column of figures lies at the bottom, over the floodlights. Its background darkens from
    /// 70% to 92% ink, so that the text stays readable on the picture.
    /// </summary>
    private Element BuildDemand() => new()
    {
        Grow = 1,
        Clips = true,
        Corners = Corner.Card,
        Children =
        [
            new Floodlights(),
            new Column
            {
                Place = Place.Bottom,
                Padding = Space.Page,
                Gap = Space.Row,
                Background = Fill.Down(Theme.Ink.WithAlpha(0.7f), Theme.Ink.WithAlpha(0.92f)),
                Children =
                [
                    new Column { Padding = (0, Space.Tight), Children = [_groundName, _occasion] },
                    new Row
                    {
                        Children =
                        [
                            Crowd(new(ScriptTerms.Matchday_Ticket_Demand), _ticketDemand), Crowd(new(ScriptTerms.Capcity), _capacityText),
                            Crowd(_shortageTitle, _shortageSurplus),
                        ],
                    },
                    _demandBar,
                ],
            },
        ],
    };

    /// <summary>
    /// Grow is 2.1 against the 3 of the supporters card in a column. Upright it becomes 2.1 + 0.9 =
    /// 3, so that the two cards get equal shares of the row.
    /// </summary>
    private Card BuildTicket() => new()
    {
        Title = ScriptTerms.SET_TICKET_PRICE,
        Grow = 2.1f + (IsUpright ? 0.9f : 0),
        Padding = Space.Page,
        Children =
        [
            new Row
            {
                Grow = 1,
                Gap = Space.Card,
                Align = Align.Centre,
                Children =
                    [new Image { Sprite = Icons.Ticket, Size = new(64), Tint = Theme.Quiet }, new Column { Grow = 1, Children = [_ticketPrice, _priceLevel] }],
            },
            new PushButton { Term = ScriptTerms.Change_Ticket_Prices, Kind = ButtonKind.Filled, Clicked = PanelManager.Open<SetTicketPricePopUp> },
        ],
    };

    private Card BuildSupporters() => new()
    {
        Title = ScriptTerms.Club_Fanbase,
        Grow = 3,
        Padding = Space.Page,
        Children =
        [
            new Row { Grow = 1, Gap = 10, Align = Align.Centre, Children = [_fansAvatar, _fanbaseEstimate, _kit] },
            _fansConfidence,
            _facilitiesLevel,
            _increaseFanbaseBtn,
        ],
    };
}
