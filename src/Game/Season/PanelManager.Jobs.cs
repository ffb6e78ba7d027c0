namespace Pitchwright.Game;

/// <summary>The screens on the way to another job.</summary>
public sealed partial class PanelManager
{
    public void StartInterview(Club club, InterviewType jobInterviewType, int termOffered = 0) => Log.Error("Interview panel does not exist");

    public void ShowAgentSearch(bool higherRated, bool preferredCountry) => Log.Error("Job screen panel does not exist");
}
