/*
 * Shows what a course would do for one member of staff and what it costs, then hands the purchase
 * to StaffActions. SetStaffType must be called before the pop-up is shown, since both the texts
 * and the price come from that member. His position decides the course, and the course decides
 * title, body and badge. PurchasePressed closes the pop-up and starts the purchase.
 */
namespace Pitchwright.Game;

/// <summary>Sells a course to one of the user's staff.</summary>
public sealed class StaffTrainingPopUp : PersonPopUp
{
    private readonly TermLabel _body = new() { Wrap = true, FontSize = Letter.Lead };
    private readonly Image _badge = new() { Size = new(88), Firm = true };
    private readonly Label _courseName = new() { FontSize = 22, Weight = FontWeight.Bold, Wrap = true };
    private readonly CoinPrice _cost = new() { FontSize = 22 };
    /// <summary>
    /// The same member is used for the price shown and for the purchase, so he mustn't be swapped
    /// while the pop-up is open.
    /// </summary>
    private Staff _staffMember = null!;

    public void SetStaffType(Staff staff) => _staffMember = staff;

    public void PurchasePressed()
    {
        // Without this test a press on a pop-up that is no longer open would buy the course again.
        if (!IsOpen)
            return;
        Dismiss();
        StaffActions.BuyCourse(_staffMember);
    }

    protected override void OnShow()
    {
        // Position picks the course. Physio and Commercial have texts of their own, and any other
        // course falls to the coaching texts, so a new kind of course needs its own arm if those
        // don't suit it.
        var course = StaffActions.GetCourse(_staffMember.Position);
        (Title.Term, _body.Term) = course switch
        {
            StaffActions.Course.Physio => (ScriptTerms.INCREASE_PHYSIO_LEVEL, ScriptTerms.EnrolPhysio),
            StaffActions.Course.Commercial => (ScriptTerms.INCREASE_COMMERCIAL_LEVEL, ScriptTerms.EnrolCommercialManager),
            _ => (ScriptTerms.INCREASE_COACHING_LEVEL, ScriptTerms.EnrolStaff),
        };
        Face.SetStaff(_staffMember);
        Subtitle.Text = _staffMember.Name;
        (_badge.Sprite, _courseName.Text) = (StaffArt.BadgeOf(course), _staffMember.GetCourseResult());
        // The price is asked for at each showing, so it follows the member's present state.
        _cost.ShowPrice(StoreManager.GetStaffTrainingPrice(_staffMember));
    }

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        Head(),
        _body,
        new Card
        {
            Children =
            [
                new Row
                {
                    Gap = Space.Page,
                    Align = Align.Centre,
                    Children =
                    [
                        _badge,
                        new Column
                        {
                            Grow = 1,
                            Children =
                            [
                                new Caption(ScriptTerms.CourseLeadsTo),
                                _courseName,
                                new TermLabel(ScriptTerms.CourseFacts) { Colour = Theme.Quiet, Wrap = true },
                            ],
                        },
                    ],
                },
            ],
        },
        PriceAndButtons(_cost, CancelButton(), BuyButton(ScriptTerms.CourseEnrol, PurchasePressed)),
    ];
}
