/*
 * Builds the page of a staff member in two blocks: the person with his contract and actions, and
 * his work with the role buttons below. The fields are filled by the nested initialisers as Build
 * runs, so the methods that show a member need the tree to exist first. Nothing here depends on
 * who is shown except WorkOf, which Refresh calls to fill the work column when the member or his
 * role changes.
 */
namespace Pitchwright.Game;

public sealed partial class MyStaffDataCard
{
    private TitleBar _title = null!;
    private StaffDataCard _portrait = null!;
    private Card _contract = null!;
    private FactRow _age = null!, _nationality = null!, _until = null!;
    private Label _wage = null!, _joined = null!, _qualification = null!;
    private MeterRow _morale = null!;
    private Image _emblem = null!;
    private PersonLine _agent = null!;
    private PushButton _renew = null!, _train = null!, _terminate = null!;
    /// <summary>
    /// Empty until RoleButtons has run. Its order must stay that of s_roleActions, because
    /// ShowActions pairs the two by position.
    /// </summary>
    private PushButton[] _roleButtons = [];
    private Column _work = null!;
    private Row _roleRow = null!;

    /// <summary>
    /// Chooses the arrangement from the stage's orientation at the time of the call, so Stage must
    /// already be set.
    /// </summary>
    protected override Element Build()
    {
        var person = new Column { Gap = Space.Card, Firm = true, Children = [Person(), Actions()] };
        // The inner column is kept in _work so that its children can be replaced for another role
        // while the role buttons below it stay the same.
        var work = new Column { Grow = 1, Gap = Space.Card, Children = [_work = new Column { Grow = 1, Gap = Space.Card }, RoleButtons()] };
        // Upright, the person's block lies above the work, 520 high with its width left open.
        // Otherwise the two stand side by side, and the person's block is 590 wide with its height
        // left open.
        Line sides = Stage!.IsPortrait ? new Column() : new Row();
        (sides.Grow, sides.Gap, sides.Children) = (1, Space.Card, [person, work]);
        (person.Width, person.Height) = Stage.IsPortrait ? (null, 520) : ((float?)590, (float?)null);
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title = new TitleBar { Back = GoToLastPanel }, sides] };
    }

    /// <summary>
    /// Puts the portrait beside a column of two cards, qualifications above contract. The portrait
    /// takes the width that the column leaves: the column is 320 wide when upright and 256
    /// otherwise.
    /// </summary>
    private Row Person()
    {
        // The role given here is only a start, since the page serves every role; ShowPerson hands
        // the portrait the real member at each refresh.
        _portrait = StaffDataCard.Portrait(StaffType.Manager);
        _portrait.Grow = 1;
        return new Row
        {
            Grow = 1,
            Gap = Space.Card,
            Children =
            [
                _portrait,
                new Column
                {
                    Width = Stage!.IsPortrait ? 320 : 256,
                    Gap = Space.Card,
                    Children =
                    [
                        new Card
                        {
                            Title = ScriptTerms.Qualifications,
                            Grow = 1,
                            Children =
                            [
                                new Row
                                {
                                    Grow = 1,
                                    Gap = 12,
                                    Align = Align.Centre,
                                    Children =
                                    [
                                        _emblem = new Image { Size = new(Stage.IsPortrait ? 44 : 64), Firm = true },
                                        _qualification = new Label { Grow = 1, Wrap = true, FontSize = 18, Weight = FontWeight.Bold },
                                    ],
                                },
                                _age = new FactRow(ScriptTerms.Age),
                                _nationality = new FactRow(ScriptTerms.Nationality),
                                _morale = new MeterRow(ScriptTerms.ColumnMorale, nameWidth: 70),
                            ],
                        },
                        _contract = new Card
                        {
                            Title = ScriptTerms.CONTRACT,
                            Grow = 1,
                            Children =
                            [
                                _wage = new Label
                                {
                                    FontSize = Stage.IsPortrait ? Letter.Title : 24,
                                    Weight = FontWeight.Bold,
                                    Fit = true,
                                    SmallestFontSize = Letter.Body,
                                },
                                _until = new FactRow(ScriptTerms.ContractRunsUntil),
                                _joined = new Label { Colour = Theme.Quiet, MinHeight = 24 },
                                new Element { Grow = 1 },
                                StaffArt.Rule(),
                                _agent = new PersonLine { Padding = 0 },
                            ],
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// The three buttons are made once and act on whoever staffMember is when they are clicked, so
    /// they need no new handlers for another member. ShowActions enables them and changes the
    /// training button's term and hint.
    /// </summary>
    private Row Actions() => new()
    {
        Gap = Space.Row,
        Firm = true,
        Children =
        [
            _renew = new PushButton
            {
                Term = ScriptTerms.New_Contract,
                Icon = Icons.Contract,
                Kind = ButtonKind.Filled,
                Deliberate = true,
                Grow = 1,
                Clicked = OnClickRenewContract,
            },
            _train = new PushButton { Term = ScriptTerms.Train_Staff, Icon = Icons.Medal, Grow = 1, Clicked = OnClickTraining },
            _terminate = new PushButton
            {
                Term = ScriptTerms.Terminate_Contract,
                Icon = Icons.Exit,
                Kind = ButtonKind.Quiet,
                Grow = 1,
                Clicked = OnClickTerminateContract,
            },
        ],
    };

    /// <summary>
    /// Makes one button for each entry of s_roleActions, for whatever role, and lets ShowActions
    /// hide those that do not fit. Each handler passes this page to the action, which reads the
    /// member only when clicked.
    /// </summary>
    private Row RoleButtons()
    {
        _roleButtons = [.. s_roleActions.Select(action =>
            new PushButton { Term = action.Term, Icon = Icons.Of(action.Icon), Grow = 1, Clicked = () => action.Act(this) })];
        return _roleRow = new Row { Gap = Space.Row, Firm = true, Children = _roleButtons };
    }

    /// <summary>
    /// Makes new elements at each call, so it should be called only when the work has to be
    /// rebuilt. A block gets its data only if it is an IStaffWork, itself or somewhere within, as
    /// Refresh searches the column for that type. Roles without a case of their own, such as Coach,
    /// get the tactical card with the pitch.
    /// </summary>
    private static Element[] WorkOf(StaffType role) => role switch
    {
        StaffType.Physiotherapist => [new StaffDataCardInjuredPlayers()],
        StaffType.AcademyManager => [StaffDataCardTactical.Brief(), new AcademyList()],
        StaffType.Scout or StaffType.OverseasScout => [new ScoutPanel { Grow = 1 }],
        StaffType.CommercialManager => [new StaffDataCardCommercial()],
        StaffType.SportsScientist => [new SportsScientistPanel()],
        StaffType.U23Manager => [StaffDataCardTactical.Brief(), new U23ManagerPanel()],
        _ => [StaffDataCardTactical.WithPitch()],
    };
}
