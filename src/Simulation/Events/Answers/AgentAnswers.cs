using static Pitchwright.Simulation.TickerTapeEntry.TickerTapePanelType;

namespace Pitchwright.Simulation;

/// <summary>The answers to the user's agent, who looks for his next job.</summary>
internal static class AgentAnswers
{
    private static Speaker OurAgent => User.currentAgent == -1 ? default : Speaker.OfAgent(User.currentAgent);

    public static void Part(Answer _) => User.SetAgent(-1);

    public static void BeginSearch(Answer _) => Answer.Queue(OurAgent, AgentJobSearchIntro);

    public static void ChooseLevel(Answer answer) => Answer.Queue(OurAgent, AgentCountryRequest, param1: answer.Button == 0 ? 1 : 0);

    public static void ChooseCountry(Answer answer)
    {
        var (level, staysAtHome) = (answer.Entry.param1, answer.Button == 0);
        if (MyClub is null)
        {
            answer.Referral = new Referral.JobSearch(HigherRated: level == 1, staysAtHome);
            return;
        }

        MailManager.Instance.AddMail(Mail.MailType.AgentJobFind, Utils.GetAgentName(User.currentAgent), expiry: 14, delay: 1, action: MailAction.Attention,
            value1: level, value2: staysAtHome ? 1 : 0);
        Answer.Queue(OurAgent, AgentConfirm, param1: 0);
    }
}
