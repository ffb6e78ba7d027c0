/*
 * Lays out the agents' pop-up and makes one card for each agent. BuildCard sets the frame and
 * places the grid without cards; OnShow then fills the grid through AgentCard and calls ShowCosts,
 * which writes the prices into the cost array that AgentCard has filled.
 */
namespace Pitchwright.Game;

public sealed partial class HireAgentPopUp
{
    private readonly Grid _agents = new() { Gap = Space.Card };
    /// <summary>
    /// Indexed by agent. The entries are null until AgentCard has run for each of them, so
    /// ShowCosts may only follow the building of the cards.
    /// </summary>
    private readonly CoinPrice[] cost = new CoinPrice[Agents];

    protected override float CardWidth => Stage!.IsPortrait ? 540 : 900;

    protected override IReadOnlyList<Element> BuildCard()
    {
        _agents.Columns = Stage!.IsPortrait ? 2 : Agents;
        return
        [
            new Column
            {
                Gap = Space.Tight,
                Children = [Heading(ScriptTerms.Hire_Agent), new TermLabel(ScriptTerms.AgentsExplained) { Colour = Theme.Quiet, Wrap = true }],
            },
            _agents,
            Buttons(new PushButton { Term = ScriptTerms.NotNow, Kind = ButtonKind.Quiet, Clicked = Dismiss }),
        ];
    }

    private Card AgentCard(int agent)
    {
        // Read once as the card is made. OnShow makes new cards, which is how a hire moves the
        // green border and the disabled button to another agent.
        var isHired = agent == User.currentAgent;
        var face = new Avatar { Size = new(132), AlignSelf = Align.Centre };
        face.SetFromSeed(Utils.GetAgentAvatar(agent));
        return new Card
        {
            Border = isHired ? Theme.Good : Theme.Edge,
            Children =
            [
                face,
                new Label { Text = Utils.GetAgentName(agent), FontSize = Letter.Title, Weight = FontWeight.Bold, TextAlign = Align.Centre },
                new Label
                {
                    Text = Utils.StringFormat(ScriptLocalization.RepBoost, Utils.GetAgentRepBoost(agent)),
                    Colour = Theme.Good,
                    Weight = FontWeight.Medium,
                    TextAlign = Align.Centre,
                },
                cost[agent] = new CoinPrice { Justify = Align.Centre, Height = 30 },
                new PushButton
                {
                    Term = isHired ? ScriptTerms.AgentIsYours : ScriptTerms.AgentHire,
                    Enabled = !isHired,
                    Deliberate = true,
                    Clicked = () => OnAgentSelected(agent),
                },
            ],
        };
    }
}
