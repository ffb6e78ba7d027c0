/*
 * Builds the academy screen as two alternatives under one title bar: the content, with the boys in
 * the main part and the head and level beside them, and a line for a user without a club. Build
 * assigns the fields while it makes the tree, and Refresh later fills them and activates just one
 * alternative.
 */
namespace Pitchwright.Game;

public sealed partial class AcademyManager_Panel
{
    private readonly StaffDataCard _head = StaffDataCard.Portrait(StaffType.AcademyManager);
    private TitleBar _title = null!;
    private Element _content = null!, _noClub = null!;
    private Card _level = null!;
    private SegmentedBar _levelBar = null!;
    private AcademyList _youths = null!;

    protected override Element Build()
    {
        (_head.Height, _head.Firm) = (390, true);
        // Both alternatives are made here whether or not there is a club, so nothing in this tree
        // may read one. The bar's number of segments comes from a static call for that reason.
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                _title = new TitleBar { Title = ScriptTerms.Academy, Back = GoToLastPanel },
                _content = new Sides
                {
                    Grow = 1,
                    AsideWidth = 320,
                    Main = _youths = new AcademyList(),
                    Aside =
                    [
                        _head,
                        _level = new Card
                        {
                            Grow = 1,
                            Gap = Space.Card,
                            Children =
                            [
                                _levelBar = new SegmentedBar { Segments = Club.GetMaxFacilityTier() },
                                new TermLabel(ScriptTerms.AcademyExplained) { Wrap = true, Colour = Theme.Quiet },
                            ],
                        },
                    ],
                },
                _noClub = new TermLabel(ScriptTerms.StaffNeedsClub) { Grow = 1, TextAlign = Align.Centre, Colour = Theme.Quiet, FontSize = Letter.Lead },
            ],
        };
    }
}
