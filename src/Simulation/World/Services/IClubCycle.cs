namespace Pitchwright.Simulation;

/// <summary>What a club does by itself as the year goes by, and what its people tell the user.</summary>
public interface IClubCycle
{
    void CheckDailyMessage(Club club);

    void CheckForBiWeeklyFeedbackMessages(Club club, bool inTransferWindow);

    void CheckForMonthlyMessages(Club club);

    void CheckTrainingFocus(Club club, Fixture? nextFixture);

    void CheckForPostMatchMessages(Club club, int result, int matchMinutes, int meddlingCost);
}

public sealed partial class SilentServices : IClubCycle
{
    void IClubCycle.CheckDailyMessage(Club club) => Heard("CheckDailyMessage", club);

    void IClubCycle.CheckForBiWeeklyFeedbackMessages(Club club, bool inTransferWindow) => Heard("CheckForBiWeeklyFeedbackMessages", club, inTransferWindow);

    void IClubCycle.CheckForMonthlyMessages(Club club) => Heard("CheckForMonthlyMessages", club);

    void IClubCycle.CheckTrainingFocus(Club club, Fixture? nextFixture) => Heard("CheckTrainingFocus", club, nextFixture);

    void IClubCycle.CheckForPostMatchMessages(Club club, int result, int matchMinutes, int meddlingCost) => Heard("CheckForPostMatchMessages", club, result, matchMinutes, meddlingCost);
}
