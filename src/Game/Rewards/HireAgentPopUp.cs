namespace Pitchwright.Game;

/// <summary>The four agents who would work for the user, with what each asks and what he adds to a name.</summary>
public sealed partial class HireAgentPopUp : PopUp
{
    private const int Agents = 4;

    public void OnAgentSelected(int agent)
    {
        if (StoreManager.HireAgent(agent))
            Dismiss();
        else
            PanelManager.Instance.ShowBuyCoinsPanel(notEnoughCoinsError: true);
    }

    protected override void OnShow()
    {
        _agents.Children = [.. Enumerable.Range(0, Agents).Select(AgentCard)];
        Listen(User.BalanceChanged, ShowCosts);
        ShowCosts();
    }

    private void ShowCosts()
    {
        for (var agent = 0; agent < Agents; agent++)
            cost[agent].ShowPrice(Utils.GetAgentCost(agent));
    }
}
