/*
 * Lays out the compensation offer and creates the three fields that SetStaffMember writes to, so
 * BuildCard must have run before anybody is set.
 */
namespace Pitchwright.Game;

public sealed partial class StaffAgreeCompensationPopUp
{
    private PersonLine _who = null!;
    private ClubBadge _badge = null!;
    private SumInQuestion _sum = null!;

    /// <summary>
    /// No_Thanks closes without an offer; SUBMIT_OFFER runs OnAccept, which makes it for the pair
    /// that was set last.
    /// </summary>
    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Heading(ScriptTerms.Staff_Compensation_Offer),
        new Card { Padding = 6, Children = [_who = new PersonLine { Aside = [_badge = new ClubBadge { Size = new(40) }] }] },
        new TermLabel(ScriptTerms.StaffUnderContractDiscussedCompensation) { Wrap = true, FontSize = Letter.Lead },
        _sum = new SumInQuestion(ScriptTerms.Compensation_Offer),
        Buttons(
            new PushButton { Term = ScriptTerms.No_Thanks, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            new PushButton { Term = ScriptTerms.SUBMIT_OFFER, Icon = Icons.Handshake, Kind = ButtonKind.Filled, Deliberate = true, Clicked = OnAccept }),
    ];
}
