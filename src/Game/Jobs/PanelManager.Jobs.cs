namespace Pitchwright.Game;

/// <summary>The screens on the way to another job, and the word about tactics.</summary>
public sealed partial class PanelManager
{
    /// <summary>The contract's length follows from the date, whatever term a letter names.</summary>
    public void StartInterview(Club club, InterviewType jobInterviewType, int termOffered = 0) =>
        Found(Get<InterviewPanel>(), "Interview panel does not exist")?.StartInterview(club, jobInterviewType);

    public void ShowAgentSearch(bool higherRated, bool preferredCountry) =>
        Found(Get<JobsScreen_Panel>(), "Job screen panel does not exist")?.OnAgentMode(higherRated, preferredCountry);

    public void ShowForceTactics(Staff staff) => Open<ForceTacticsPopUp>("Force Tactics popup does not exist", popUp => popUp.SetStaff(staff));
}
