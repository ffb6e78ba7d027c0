/*
 * Lays out the loan pop-up and keeps the controls that SetPlayer fills. The two buttons end it:
 * one dismisses, the other runs OnAgreeClick.
 */
namespace Pitchwright.Game;

public sealed partial class LoanAgreement_Popup
{
    private PlayerInQuestion _who = null!;
    private ClubBadge _badge = null!;
    private Label _body = null!;
    /// <summary>
    /// Takes the wage demand and the borrower's remaining wage budget together, and its budget line
    /// turns to the warning colour when the demand is the larger.
    /// </summary>
    private SumInQuestion _sum = null!;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.Loan_Agreement),
        _who = new PlayerInQuestion(),
        new Row
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Children = [_badge = new ClubBadge { Size = new(52), Firm = true }, _body = new Label { Grow = 1, Wrap = true, FontSize = Letter.Lead }],
        },
        _sum = new SumInQuestion(ScriptTerms.Wage_Contribution_Required),
        Buttons(
            new PushButton { Term = ScriptTerms.No_Thanks, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.AGREE, Icon = Icons.Handshake, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAgreeClick }),
    ];
}
