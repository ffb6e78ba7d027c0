namespace Pitchwright.Simulation;

/// <summary>What a club does by itself as the year goes by, and what its people tell the user.</summary>
public interface IClubCycle
{
    void DailyUpdate(Club club, DayOfWeek day);

    void WeeklyUpdate(Club club);

    void MonthlyUpdate(Club club);

    void AwardFinalTvMoney(Club club);

    void FinalWeeklyUpdate(Club club);

    void EndOfYearUpdate(Club club);

    void StartOfSeasonContractsUpdate(Club club);

    void StartOfSeasonUpdate(Club club);

    void SendTVMoneyEmail(Club club);

    void TransferWindowOpenCheckSquad(Club club);

    void FindLoanTargetsForProspects(Club club);

    void SetupNewClubMessage(Club club, bool switchedFromAnotherClub, int term);

    void SetupNewBoard(Club club);

    /// <summary>Prepares a club for a manager who comes with an investor.</summary>
    void SetUpNewJobWithFunding(Club club);

    void CheckDailyMessage(Club club);

    void CheckForBiWeeklyFeedbackMessages(Club club, bool inTransferWindow);

    void CheckForMonthlyMessages(Club club);

    void CheckTrainingFocus(Club club, Fixture? nextFixture);

    void CheckForPostMatchMessages(Club club, int result, int matchMinutes, int meddlingCost);

    /// <summary>Everybody who takes part in the club's match of the under-23s.</summary>
    IReadOnlyList<Player> GetAllPlayersInU23Match(Club club);
}

public sealed partial class SilentServices : IClubCycle
{
    void IClubCycle.DailyUpdate(Club club, DayOfWeek day) => Heard("DailyUpdate", club, day);

    void IClubCycle.WeeklyUpdate(Club club) => Heard("WeeklyUpdate", club);

    void IClubCycle.MonthlyUpdate(Club club) => Heard("MonthlyUpdate", club);

    void IClubCycle.AwardFinalTvMoney(Club club) => Heard("AwardFinalTvMoney", club);

    void IClubCycle.FinalWeeklyUpdate(Club club) => Heard("FinalWeeklyUpdate", club);

    void IClubCycle.EndOfYearUpdate(Club club) => Heard("EndOfYearUpdate", club);

    void IClubCycle.StartOfSeasonContractsUpdate(Club club) => Heard("StartOfSeasonContractsUpdate", club);

    void IClubCycle.StartOfSeasonUpdate(Club club) => Heard("StartOfSeasonUpdate", club);

    void IClubCycle.SendTVMoneyEmail(Club club) => Heard("SendTVMoneyEmail", club);

    void IClubCycle.TransferWindowOpenCheckSquad(Club club) => Heard("TransferWindowOpenCheckSquad", club);

    void IClubCycle.FindLoanTargetsForProspects(Club club) => Heard("FindLoanTargetsForProspects", club);

    void IClubCycle.SetupNewClubMessage(Club club, bool switchedFromAnotherClub, int term) => Heard("SetupNewClubMessage", club, switchedFromAnotherClub, term);

    void IClubCycle.SetupNewBoard(Club club) => Heard("SetupNewBoard", club);

    void IClubCycle.SetUpNewJobWithFunding(Club club) => Heard("SetUpNewJobWithFunding", club);

    void IClubCycle.CheckDailyMessage(Club club) => Heard("CheckDailyMessage", club);

    void IClubCycle.CheckForBiWeeklyFeedbackMessages(Club club, bool inTransferWindow) => Heard("CheckForBiWeeklyFeedbackMessages", club, inTransferWindow);

    void IClubCycle.CheckForMonthlyMessages(Club club) => Heard("CheckForMonthlyMessages", club);

    void IClubCycle.CheckTrainingFocus(Club club, Fixture? nextFixture) => Heard("CheckTrainingFocus", club, nextFixture);

    void IClubCycle.CheckForPostMatchMessages(Club club, int result, int matchMinutes, int meddlingCost) => Heard("CheckForPostMatchMessages", club, result, matchMinutes, meddlingCost);

    IReadOnlyList<Player> IClubCycle.GetAllPlayersInU23Match(Club club) => [];
}
