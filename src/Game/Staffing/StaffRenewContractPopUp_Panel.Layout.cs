/*
 * Builds the negotiating table: a header about the client and a room with the agent, his speech
 * and the papers of the offer. Build runs Header and then Room, which calls Bubble and Papers, and
 * Papers calls Sum. On the way they assign the fields that the rest of the class writes to, so
 * those must not be touched before Build has run. Buttons and term cards lead back to OnAccept,
 * OnDecline and Step.
 */
namespace Pitchwright.Game;

public sealed partial class StaffRenewContractPopUp_Panel
{
    private Avatar _clientsFace = null!, _agent = null!;
    private RoleChip _position = null!;
    private RatingChip _rating = null!;
    private Label _title = null!, _role = null!, _earns = null!, _agentsName = null!, _mood = null!, _demands = null!;
    private Label _totalCost = null!, _annualWage = null!, _signingFee = null!, _agentsFee = null!, _year1Cost = null!, _transferFee = null!;
    private SegmentedBar _moodMarks = null!;
    private SpokenText _sentence = null!;
    private Desk _desk = null!;
    private TermCard _wage = null!, _fee = null!, _term = null!;
    private PushButton _back = null!, _accept = null!;

    /// <summary>
    /// Needs a stage, so it can be read only once the panel has one. The builders use it while they
    /// run; a later turn of the screen does not rearrange what they have made.
    /// </summary>
    private bool IsUpright => Stage!.IsPortrait;

    protected override Element Build() => new Column { Background = Theme.Ink, CatchesPointer = true, Children = [Header(), Room()] };

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.2f)],
        Dismiss = [Transition.Fade(1, 0, 0.12f)],
        m_unscaledTime = true,
    };

    /// <summary>
    /// The role label takes the spare width even when its text is empty, which pushes the wage to
    /// the far end.
    /// </summary>
    private Row Header() => new()
    {
        Height = 56,
        Firm = true,
        Padding = (IsUpright ? Space.Page : 32, 0),
        Gap = 12,
        Align = Align.Centre,
        Background = Fill.Across(Colour.Lerp(ClubTheme.Accent, Theme.Ink, 0.5f), Theme.Ink),
        Children =
        [
            _clientsFace = new Avatar { Size = new(40), Firm = true },
            _title = new Label { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body },
            _position = new RoleChip { Firm = true },
            _rating = new RatingChip { Firm = true },
            _role = new Label { Colour = Theme.Quiet, Grow = 1 },
            _earns = new Label { Colour = Theme.Quiet, Firm = true },
        ],
    };

    /// <summary>The agent behind the desk. A click anywhere in the room hurries him.</summary>
    private SilentArea Room()
    {
        // Has to exist before Bubble runs, because the speech takes this avatar as its Speaker and
        // the desk seats the same one.
        _agent = new Avatar { Shoulders = true, Width = null, Height = null };
        return new SilentArea(HurryHim) { Grow = 1, Children = [_desk = new Desk { Sitter = _agent, Speech = Bubble(), Papers = Papers() }] };
    }

    private Column Bubble() => new()
    {
        Gap = 12,
        Children =
        [
            new Row
            {
                // The caption grows, so the mood and its marks are pushed to the far end of the
                // row.
                Gap = 10,
                Align = Align.Centre,
                Children =
                [
                    _agentsName = new Label { FontSize = Letter.Title, Weight = FontWeight.Black },
                    new Caption(ScriptTerms.Agent) { Grow = 1, Colour = Theme.Coins, FontSize = Letter.Body },
                    _mood = new Label { FontSize = Letter.Lead },
                    _moodMarks = new SegmentedBar { Segments = 5, Width = 126 },
                ],
            },
            _sentence = new SpokenText { Speaker = _agent, FontSize = 24, LineHeight = 1.3f, MinHeight = 64 },
            StaffArt.Rule(),
            _demands = new Label { Colour = Theme.Quiet, FontSize = Letter.Lead, Wrap = true },
        ],
    };

    private Column Papers()
    {
        // Line stands for either a Column or a Row, so that gap and children are set once for
        // both. Upright, the three cards share a height of 396; side by side, 146 is enough.
        Line terms = IsUpright ? new Column { Height = 396 } : new Row { Height = 146 };
        terms.Gap = IsUpright ? Space.Row : Space.Card;
        // Each card gets an action to lower and one to raise its term. Both go through Step, which
        // changes the talk and then redraws the figures.
        terms.Children =
        [
            _wage = new TermCard(ScriptTerms.Weekly_Wage, () => Step(talk => talk.DecreaseWage()), () => Step(talk => talk.IncreaseWage())),
            _fee = new TermCard(ScriptTerms.Signing_Fee, () => Step(talk => talk.DecreaseSigningFee()), () => Step(talk => talk.IncreaseSigningFee())),
            _term = new TermCard(ScriptTerms.Contract_Term, () => Step(talk => talk.DecreaseTerm()), () => Step(talk => talk.IncreaseTerm())),
        ];
        return new Column { Gap = terms.Gap, Children = [terms, Sum()] };
    }

    /// <summary>
    /// Makes the total, its parts and the two buttons, then places them to suit the screen's shape.
    /// </summary>
    private Line Sum()
    {
        _totalCost = new Label { FontSize = Letter.Headline, Weight = FontWeight.Black, Colour = Theme.Coins, LineHeight = 1.2f };
        var total = new Column { Firm = true, MinWidth = 170, Children = [new Caption(ScriptTerms.TalkWholeCost), _totalCost] };
        var parts = new Row
        {
            Grow = IsUpright ? 0 : 1,
            Gap = Space.Row,
            Children =
            [
                Part(ScriptTerms.AnnualWageBudget, out _annualWage),
                Part(ScriptTerms.Signing_Fee, out _signingFee),
                Part(ScriptTerms.Agents_Fee, out _agentsFee),
                Part(ScriptTerms.Year_1_Cost, out _year1Cost),
                Part(ScriptTerms.TalkTransferFee, out _transferFee),
            ],
        };
        // The buttons take 132 and 230 of the 370, leaving 8 between them. Justified to the end,
        // the accept button keeps its place at the edge when ShowAnswer hides _back.
        var buttons = new Row
        {
            Size = new(370, 54),
            Firm = true,
            Gap = Space.Row,
            Justify = Align.End,
            Children =
            [
                _back = new PushButton { Kind = ButtonKind.Quiet, Size = new(132, 54), FontSize = Letter.Lead, Clicked = OnDecline },
                _accept = new PushButton
                {
                    Kind = ButtonKind.Filled,
                    Size = new(230, 54),
                    FontSize = 18,
                    Term = ScriptTerms.SubmitOffer,
                    Icon = Icons.Handshake,
                    Clicked = OnAccept,
                },
            ],
        };
        // Upright, the total shares a row with the buttons and takes the spare width; otherwise
        // the parts take it.
        total.Grow = IsUpright ? 1 : 0;
        // Upright, the parts lie above a second row with the total and the buttons. Otherwise all
        // three stand in one row.
        Line sum = IsUpright
            ? new Column { Gap = 12, Children = [parts, new Row { Align = Align.Centre, Children = [total, buttons] }] }
            : new Row { Gap = Space.Page, Align = Align.Centre, Children = [total, parts, buttons] };
        (sum.Padding, sum.Corners, sum.Background, sum.Border) = (new(18, 12, 12, 12), Corner.Card, TermCard.Solid, Colour.White.WithAlpha(0.12f));
        return sum;
    }

    /// <summary>
    /// Hands its label back through the out parameter for ShowCosts to fill. The label's parent is
    /// this column, so hiding the parent removes the heading along with the amount.
    /// </summary>
    private static Column Part(string term, out Label amount) => new()
    {
        Grow = 1,
        Children =
        [
            new TermLabel(term) { FontSize = Letter.Small, Colour = Theme.Quiet, Fit = true, SmallestFontSize = 10 },
            amount = new Label { FontSize = 18, Weight = FontWeight.Medium, Fit = true, SmallestFontSize = Letter.Small },
        ],
    };

    /// <summary>Hears a click without looking like a button.</summary>
    private sealed class SilentArea(Action clicked) : Element
    {
        protected override bool AnswersPointer => true;

        /// <summary>
        /// Acts on the press itself and reports it as handled.
        /// </summary>
        protected override bool OnPress(PointerEvent pointer)
        {
            clicked();
            return true;
        }
    }
}
