/*
 * Builds the extras page as a title bar over two groups of rows: cards that sell something, and
 * ways that lead to other screens. Chunk cuts each group into rows to suit the stage's
 * orientation, and Shared evens out the widths within a row. What is kept in a field is what
 * OnShow, ShowWays and ShowAchievements change later; the other cards are made inside Build.
 */
using static Pitchwright.Game.PurchasePopup_Button;

namespace Pitchwright.Game;

public sealed partial class UpgradesPanel
{
    /// <summary>
    /// Held in a field because OnShow hides it for a user who plays as manager.
    /// </summary>
    private readonly PurchasePopup_Button _trip = new(PopupTypes.ManagerAwayTrip);
    private readonly Way investmentButton = new(Icons.Finance, ScriptTerms.ExtrasInvestorsTitle, ScreenID.Investors);
    private readonly Way _agents = new(Icons.Handshake, ScriptTerms.Hire_Agent, ScreenID.Agents);
    private readonly Way _badges = new(Icons.Whistle, ScriptTerms.ViewCoachingBadges, ScreenID.CoachingBadges);
    private readonly Way _achievements = new(Icons.Medal, ScriptTerms.Achievements, ScreenID.Achievements);
    private readonly Way _earn = new(Icons.Coin, ScriptTerms.Earn_Coins, ScreenID.EarnCoins);

    protected override Element Build()
    {
        // Eight cards make four rows of two in portrait and two rows of four otherwise.
        Element[] cards =
        [
            new PurchasePopup_Button(PopupTypes.FitnessCamp),
            new PurchasePopup_Button(PopupTypes.MoraleCamp),
            new PurchasePopup_Button(PopupTypes.LuxuryRetreat),
            new PurchasePopup_Button(PopupTypes.SquadRehab),
            new PurchasePopup_Button(PopupTypes.PRCampaign),
            new PurchasePopup_Button(PopupTypes.FanbaseIncrease),
            new PurchaseButton(StoreManager.PurchaseID.BoostReputation, ScriptTerms.BoostReputationName, ScriptTerms.BoostReputationText,
                ScriptTerms.BoostReputationInfo),
            _trip,
        ];
        // Five ways make one row in landscape; in portrait they split into three and two, and the
        // two share the whole width.
        Element[] ways = [investmentButton, _agents, _badges, _achievements, _earn];
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children =
            [
                new TitleBar { Title = ScriptTerms.ExtrasTitle, Back = GoToLastPanel },
                .. cards.Chunk(Stage!.IsPortrait ? 2 : 4).Select(row => Shared(row, grow: 1)),
                .. ways.Chunk(Stage.IsPortrait ? 3 : 5).Select(row => Shared(row, grow: 0)),
            ],
        };
    }

    /// <summary>A row whose members are all as wide as each other.</summary>
    private static Row Shared(Element[] members, float grow)
    {
        // A width of 0 with equal growth lets the row's space alone decide the width, so a long
        // text can't make one member wider than its neighbours.
        foreach (var member in members)
            (member.Width, member.Grow) = (0, 1);
        return new Row { Gap = Space.Card, Grow = grow, Firm = grow == 0, Children = members };
    }

    /// <summary>Leads to another screen, and says how things stand there.</summary>
    private sealed class Way : ClickArea
    {
        private readonly Label _state = new() { FontSize = Letter.Small, Fit = true, SmallestFontSize = 10 };

        /// <summary>
        /// Clicked is only the starting behaviour: OnShow replaces it on investmentButton, with
        /// null when investors are closed.
        /// </summary>
        public Way(Sprite icon, string term, ScreenID screen)
        {
            (Height, Padding, Background, Clicked) = (56, (12, 0), Theme.Control, () => Screens.Show(screen));
            Children =
            [
                new Row
                {
                    Gap = 10,
                    Align = Align.Centre,
                    Children =
                    [
                        new Image { Sprite = icon, Size = new(24), Tint = Theme.Coins, Firm = true },
                        new Column { Grow = 1, Children = [new TermLabel(term) { Weight = FontWeight.Bold }, _state] },
                    ],
                },
            ];
        }

        /// <summary>
        /// Sets text and colour together, so a state never keeps the colour of the one before it.
        /// </summary>
        public void Explain(string state, Colour colour) => (_state.Text, _state.Colour) = (state, colour);
    }
}
