/*
 * Lets the player step through the ticket price levels and saves the choice only on confirmation.
 * OnShow starts from the user's present level, the stepper moves it through Choose, and
 * OnSetTicketPrice hands the result to the finance controller. Cancel just closes, so the next
 * opening starts from the saved level again.
 */
namespace Pitchwright.Game;

/// <summary>Sets the price of a ticket, in five steps. Nothing changes until it is confirmed.</summary>
public sealed class SetTicketPricePopUp : PopUp
{
    /// <summary>
    /// The distance between two neighbouring levels, not an amount of money. One step up from level
    /// v asks for v + 10.
    /// </summary>
    private const int PriceInterval = 10;
    private const int Lowest = (int)QXVUser.GatePriceEnum.VeryLow;
    private const int Highest = (int)QXVUser.GatePriceEnum.VeryHigh;

    private readonly ClubBadge _clubBadge = new() { Size = new(44, 48) };
    private readonly Label _clubName = new() { Colour = Theme.Quiet };
    private readonly Stepper _stepper = new();
    private readonly TermLabel _level = new() { TextAlign = Align.Centre, Weight = FontWeight.Medium };
    /// <summary>
    /// Holds the level, a value of GatePriceEnum, and not the price in money. Choose works out the
    /// price from it.
    /// </summary>
    private int _currentTicketPrice;

    /// <summary>
    /// Any level without a case of its own, the middle one included, reads as usual.
    /// </summary>
    public static string TermOf(int level) => (QXVUser.GatePriceEnum)level switch
    {
        QXVUser.GatePriceEnum.VeryLow => ScriptTerms.TicketsVeryCheap,
        QXVUser.GatePriceEnum.Low => ScriptTerms.TicketsCheap,
        QXVUser.GatePriceEnum.High => ScriptTerms.TicketsDear,
        QXVUser.GatePriceEnum.VeryHigh => ScriptTerms.TicketsVeryDear,
        _ => ScriptTerms.TicketsUsual,
    };

    protected override void OnShow()
    {
        _clubBadge.SetBadge(MyClub);
        _clubName.Text = MyClub?.ClubName ?? "";
        Choose(User.GatePrice);
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        _stepper.Stepped = step => Choose(_currentTicketPrice + step * PriceInterval);
        return
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children = [_clubBadge, new Column { Grow = 1, Children = [Heading(ScriptTerms.SET_TICKET_PRICING), _clubName] }],
            },
            new TermLabel(ScriptTerms.TicketPriceMessage) { Colour = Theme.Quiet, Wrap = true },
            new Column { Padding = (80, 0), Gap = Space.Tight, Children = [_stepper, _level] },
            Buttons(
                new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss },
                new PushButton { Term = ScriptTerms.TicketPrice, Kind = ButtonKind.Filled, Clicked = OnSetTicketPrice }),
        ];
    }

    private void Choose(int level)
    {
        // A step past either end stays on the end, and so does a saved level outside the range.
        _currentTicketPrice = Math.Clamp(level, Lowest, Highest);
        var price = (int)FinanceController.GetActualTicketPrice((QXVUser.GatePriceEnum)_currentTicketPrice);
        // The two flags say whether there is room to go down and up. At the highest level they are
        // true and false.
        _stepper.Show(Utils.GetFormattedCurrency(price), _currentTicketPrice > Lowest, _currentTicketPrice < Highest);
        (_level.Term, _level.Colour) = (TermOf(_currentTicketPrice), _currentTicketPrice == Highest ? Theme.Bad : Theme.Quiet);
    }

    private void OnSetTicketPrice()
    {
        // Without a club nothing is set, but the popup still closes.
        MyClub?._financeController.SetTicketPrice((QXVUser.GatePriceEnum)_currentTicketPrice);
        Dismiss();
    }
}
