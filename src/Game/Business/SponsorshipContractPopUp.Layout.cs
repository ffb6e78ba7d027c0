/*
 * Lays out the talk with a sponsor's agent: who is speaking, what they offer, and two steppers for
 * the yearly sum and the term. The steppers change nothing themselves but pass a method of _talk
 * to Step, and OnAccept answers the button that puts the demand forward.
 */
namespace Pitchwright.Game;

public sealed partial class SponsorshipContractPopUp
{
    private readonly Avatar _agent = new() { Size = new(64), Firm = true };
    private readonly SponsorLogo _logo = new() { Size = new(189, 56), Firm = true };
    private readonly Label _titleText = new() { FontSize = Letter.Title, Weight = FontWeight.Bold };
    private readonly Label _memberName = new() { Colour = Theme.Quiet };
    private readonly Label _theirOffer = new() { Colour = Theme.Quiet, Wrap = true };
    private readonly Stepper _wageOffer = new() { Width = 340 }, _termOffer = new() { Width = 340 };

    protected override float CardWidth => 580;

    protected override IReadOnlyList<Element> BuildCard()
    {
        // _talk is read at each step and not when the card is built, so the handlers work on
        // whichever talk is current.
        _wageOffer.Stepped = step => Step(step > 0 ? _talk.IncreaseWage : _talk.DecreaseWage);
        _termOffer.Stepped = step => Step(step > 0 ? _talk.IncreaseTerm : _talk.DecreaseTerm);
        return
        [
            new Row { Gap = Space.Card, Align = Align.Centre, Children = [_agent, new Column { Grow = 1, Children = [_titleText, _memberName] }, _logo] },
            _theirOffer,
            Demand(ScriptTerms.MoneyAYear, _wageOffer),
            Demand(ScriptTerms.MoneyTerm, _termOffer),
            Buttons(
                new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss },
                new PushButton { Term = ScriptTerms.MoneyPutItToThem, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAccept }),
        ];
    }

    /// <summary>
    /// The growing label pushes the stepper to the end of the row. As both steppers are 340 wide,
    /// they line up.
    /// </summary>
    private static Row Demand(string term, Stepper stepper) =>
        new() { Align = Align.Centre, Children = [new TermLabel(term) { Grow = 1, FontSize = Letter.Lead }, stepper] };
}
