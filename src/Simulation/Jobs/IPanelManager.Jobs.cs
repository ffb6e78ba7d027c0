namespace Pitchwright.Simulation;

/// <summary>What a mail or an agent asks of the screens on the way to another job, and a conversation about tactics.</summary>
public partial interface IPanelManager
{
    void StartInterview(Club club, InterviewType jobInterviewType, int termOffered = 0);

    /// <summary>Opens the jobs with what the agent has found.</summary>
    void ShowAgentSearch(bool higherRated, bool preferredCountry);

    /// <summary>Lets the user tell somebody how to play.</summary>
    void ShowForceTactics(Staff staff);
}

public sealed partial class Recorder
{
    void IPanelManager.StartInterview(Club club, InterviewType jobInterviewType, int termOffered) =>
        Heard("StartInterview", club, jobInterviewType, termOffered);

    void IPanelManager.ShowAgentSearch(bool higherRated, bool preferredCountry) => Heard("ShowAgentSearch", higherRated, preferredCountry);

    void IPanelManager.ShowForceTactics(Staff staff) => Heard("ShowForceTactics", staff);
}
