/*
 * Looks up the agent who stands for a play style and keeps the user's standing with each. Styles
 * count from 1 and the tables from 0, so lookups subtract one; the overloads for staff and players
 * go by the person's preferred style. Facts about the agents are fixed here, while confidence
 * lives in an array on User that is changed in place, on a scale from 0 to 100. Below
 * agentLostConfidence an agent counts as lost until the daily rise, a bribe or another change
 * lifts him.
 */
namespace Pitchwright.Simulation;

/// <summary>The four agents of the football world, one for each play style, and a fifth whom one had better not call.</summary>
public static partial class Utils
{
    public const int defaultAgentConfidence = 70;
    public const int agentHappinessThreshold = 50;
    public const int agentDailyIncrease = 15;
    public const int boostOnSuccesfulAgentDeal = 40;
    public const int agentConfidenceDropOnFailedBid = -10;
    /// <summary>
    /// Negative, so it can be added like any other change: from the default 70 it leaves 30, which
    /// is below agentLostConfidence, while a failed bid leaves 60.
    /// </summary>
    public const int agentConfidenceDropOnAwfulBid = -40;
    public const int agentLostConfidence = 40;
    public const int agentIncreaseOnBribe = 50;

    /// <summary>
    /// Must equal the number of rows in s_agents: AgentOf checks only against this count before it
    /// indexes the table.
    /// </summary>
    private const int AgentCount = 4;

    /// <summary>
    /// Order matters: row 0 belongs to the play style with value 1, and the same index finds the
    /// agent's confidence.
    /// </summary>
    private static readonly Agent[] s_agents =
    [
        new("T.Marlowe", 330237168, 10_000, 0.15f, 8),
        new("R.Castell", 512678136, 8_000, 0.10f, 6),
        new("B.Hodgkin", 395183302, 3_000, 0.06f, 3),
        new("L.Ferrand", 465497406, 5_000, 0.08f, 4),
    ];

    private static readonly Agent s_dodgyAgent = new("V.Sharpe", 440914136, 5_000, 0.08f, 4);

    public static string GetAgentName(int agent) => AgentOf(agent).Name;

    public static string GetAgentName(PlayStyle style, bool dodgy = false) => AgentOf(style, dodgy).Name;

    public static string GetAgentName(Staff staff, bool dodgy = false) => AgentOf(staff.PreferredPlaystyle, dodgy).Name;

    public static string GetAgentName(Player player, bool dodgy = false) => AgentOf(player.PreferredPlaystyle, dodgy).Name;

    public static int GetAgentAvatar(int agent) => AgentOf(agent).Face;

    public static int GetAgentAvatar(PlayStyle style, bool dodgy = false) => AgentOf(style, dodgy).Face;

    public static int GetAgentAvatar(Staff staff, bool dodgy = false) => AgentOf(staff.PreferredPlaystyle, dodgy).Face;

    public static int GetAgentAvatar(Player player, bool dodgy = false) => AgentOf(player.PreferredPlaystyle, dodgy).Face;

    /// <summary>What hiring him for oneself costs, in coins.</summary>
    public static int GetAgentCost(int agent) => AgentOf(agent).Cost * User.GetStoreMultiplier();

    /// <summary>His share of the wages that he negotiates.</summary>
    public static float GetAgentFee(int agent) => AgentOf(agent).Fee;

    public static int GetAgentRepBoost(int agent) => AgentOf(agent).ReputationBoost;

    public static int GetRandomAgent() => Dice.Range(0, AgentCount);

    /// <summary>
    /// The cast drops the fraction, so 39.9 reads as 39 and already counts as lost.
    /// </summary>
    public static int GetAgentConfidenceInYou(PlayStyle style) => (int)Confidences[IndexOf(style)];

    public static int GetAgentConfidenceInYou(Player player) => GetAgentConfidenceInYou(player.PreferredPlaystyle);

    public static void SetAgentConfidenceInYou(PlayStyle style, int confidence) =>
        Confidences[IndexOf(style)] = Math.Clamp(confidence, 0, 100);

    public static void SetAgentConfidenceInYou(Staff staff, int confidence) => SetAgentConfidenceInYou(staff.PreferredPlaystyle, confidence);

    public static void SetAgentConfidenceInYou(Player player, int confidence) => SetAgentConfidenceInYou(player.PreferredPlaystyle, confidence);

    public static void AdjustAgentConfidenceInYou(int agent, float change)
    {
        var confidences = Confidences;
        // An index outside the array is ignored. So is a change of NaN or infinity: Clamp lets NaN
        // through, and later sums would then stay NaN.
        if ((uint)agent < (uint)confidences.Length && float.IsFinite(change))
            confidences[agent] = Math.Clamp(confidences[agent] + change, 0, 100);
    }

    public static void AdjustAgentConfidenceInYou(PlayStyle style, float change) => AdjustAgentConfidenceInYou(IndexOf(style), change);

    /// <summary>Whether he no longer negotiates with the user.</summary>
    public static bool HasAgentLostConfidenceInYou(PlayStyle style) => GetAgentConfidenceInYou(style) < agentLostConfidence;

    public static bool HasAgentLostConfidenceInYou(Staff staff) => HasAgentLostConfidenceInYou(staff.PreferredPlaystyle);

    public static bool HasAgentLostConfidenceInYou(Player player) => HasAgentLostConfidenceInYou(player.PreferredPlaystyle);

    public static void BoostAgentConfidenceOnBribe(int agent) => AdjustAgentConfidenceInYou(agent, agentIncreaseOnBribe);

    public static void ResetAllAgentsConfidenceInYou() => Confidences.AsSpan().Fill(defaultAgentConfidence);

    /// <summary>Each day, those who are displeased forget a little.</summary>
    public static void UpdateAllAgentsConfidenceInYou()
    {
        // The rise stops once the threshold is reached: 20 goes to 35, then to 50, and rests
        // there, while 49 still jumps to 64.
        for (var agent = 0; agent < AgentCount; agent++)
        {
            if (Confidences[agent] < agentHappinessThreshold)
                AdjustAgentConfidenceInYou(agent, agentDailyIncrease);
        }
    }

    private static float[] Confidences => User.agentConfidenceInYou;

    /// <summary>
    /// Clamped so that a style out of range still finds a slot: value 0 gives index 0, and a value
    /// above 4 gives index 3.
    /// </summary>
    private static int IndexOf(PlayStyle style) => Math.Clamp((int)style - 1, 0, AgentCount - 1);

    /// <summary>
    /// The cast to uint turns negatives into huge numbers, so one comparison catches both ends;
    /// whatever is out of range gets s_dodgyAgent.
    /// </summary>
    private static Agent AgentOf(int agent) => (uint)agent < AgentCount ? s_agents[agent] : s_dodgyAgent;

    private static Agent AgentOf(PlayStyle style, bool dodgy) => dodgy ? s_dodgyAgent : AgentOf((int)style - 1);

    private sealed record Agent(string Name, int Face, int Cost, float Fee, int ReputationBoost);
}
