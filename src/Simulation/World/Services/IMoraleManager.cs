namespace Pitchwright.Simulation;

/// <summary>How results, hirings and losses change the mood of squad, staff, board and fans of the player's club.</summary>
public interface IMoraleManager
{
    void UpdateBoardConfidenceInManager(float change);

    void UpdateFansConfidenceInManager(float change);

    void UpdateBoardConfidenceInYou(float change);

    void UpdateFansConfidenceInYou(float change);

    void UpdateConfidenceImmediatlyAfterPromotion();

    void UpdateConfidenceImmediatlyAfterWinningCompetition(bool isLeague, int tier, string competitionID);

    void UpdateMoralePostMatch(Fixture fixture);

    void IncreaseMoraleAfterInvestment(FinanceController.InvestmentType type);

    void UpdateMoraleAfterHiringPlayer(Player player);

    void UpdateMoraleAfterLosingPlayer(Player player);

    void UpdatePlayerMoraleAfterRefusedTransferOrContract(Player player);

    void UpdatePlayerMoraleAfterGettingNewContract(Player player);

    void UpdateStaffMoraleAfterGettingNewContract(Staff staff);

    void UpdateStaffMoraleAfterRefusedTransferOrContract(Staff staff);

    void UpdateStaffMoraleAfterTrainingComplete(Staff staff);

    void UpdateMoraleAfterLosingStaff(Staff lostStaff, bool firedByBoard);

    void UpdateMoraleAfterHiringStaff(Staff gainedStaff);

    void UpdateMoraleAfterSackingManager(bool firedByBoard, int oldManagerRating, bool severance);

    void UpdateMoraleAfterHiringManager();

    void UpdateBoardConfidenceInFinances(float change);

    void AdjustSTaffMorale(Staff staffMember, float moraleChange);

    void AdjustStaffMoraleByPercentage(Club club, StaffType staffType, float percentage);

    void AdjustAllStaffMoraleByPercentage(Club club, float percentage);

    void AdjustPlayersMorale(Player player, float amount);

    void AdjustAllPlayersMoraleByPrecentage(Club club, float percentage);

    void ResetAllPlayersMorale(Club club);

    void UpdateMoraleAfterBonusRequest(float moraleAdjustment);

    void AdjustMoraleAfterForcingPlayStyle(Staff staff);

    void AdjustMoraleAfterForcingTactics(Staff staff);

    void IncreaseMoraleAfterBadgeUpgrade();

    void OnAcceptPlayerFine(Player player, int defaultMoraleLoss);

    void OnRejectPlayerFine(Player player, int defaultMoraleLoss);

    void OnPlayerManagerBustUp(Player player, int defaultMoraleLoss);

    void SendStaffAndPlayersOnMoraleCamp();

    void SendManagerAway();

    void UpdateMoraleBiWeekly();

    void UpdateMoraleBoardReview();

    void SeasonPlayerMoraleChecks();

    void UpdateMoraleAfterSeasonFinish();
}

public sealed partial class SilentServices : IMoraleManager
{
    void IMoraleManager.UpdateBoardConfidenceInManager(float change) => Heard("UpdateBoardConfidenceInManager", change);

    void IMoraleManager.UpdateFansConfidenceInManager(float change) => Heard("UpdateFansConfidenceInManager", change);

    void IMoraleManager.UpdateBoardConfidenceInYou(float change) => Heard("UpdateBoardConfidenceInYou", change);

    void IMoraleManager.UpdateFansConfidenceInYou(float change) => Heard("UpdateFansConfidenceInYou", change);

    void IMoraleManager.UpdateConfidenceImmediatlyAfterPromotion() => Heard("UpdateConfidenceImmediatlyAfterPromotion");

    void IMoraleManager.UpdateConfidenceImmediatlyAfterWinningCompetition(bool isLeague, int tier, string competitionID) => Heard("UpdateConfidenceImmediatlyAfterWinningCompetition", isLeague, tier, competitionID);

    void IMoraleManager.UpdateMoralePostMatch(Fixture fixture) => Heard("UpdateMoralePostMatch", fixture);

    void IMoraleManager.IncreaseMoraleAfterInvestment(FinanceController.InvestmentType type) => Heard("IncreaseMoraleAfterInvestment", type);

    void IMoraleManager.UpdateMoraleAfterHiringPlayer(Player player) => Heard("UpdateMoraleAfterHiringPlayer", player);

    void IMoraleManager.UpdateMoraleAfterLosingPlayer(Player player) => Heard("UpdateMoraleAfterLosingPlayer", player);

    void IMoraleManager.UpdatePlayerMoraleAfterRefusedTransferOrContract(Player player) => Heard("UpdatePlayerMoraleAfterRefusedTransferOrContract", player);

    void IMoraleManager.UpdatePlayerMoraleAfterGettingNewContract(Player player) => Heard("UpdatePlayerMoraleAfterGettingNewContract", player);

    void IMoraleManager.UpdateStaffMoraleAfterGettingNewContract(Staff staff) => Heard("UpdateStaffMoraleAfterGettingNewContract", staff);

    void IMoraleManager.UpdateStaffMoraleAfterRefusedTransferOrContract(Staff staff) => Heard("UpdateStaffMoraleAfterRefusedTransferOrContract", staff);

    void IMoraleManager.UpdateStaffMoraleAfterTrainingComplete(Staff staff) => Heard("UpdateStaffMoraleAfterTrainingComplete", staff);

    void IMoraleManager.UpdateMoraleAfterLosingStaff(Staff lostStaff, bool firedByBoard) => Heard("UpdateMoraleAfterLosingStaff", lostStaff, firedByBoard);

    void IMoraleManager.UpdateMoraleAfterHiringStaff(Staff gainedStaff) => Heard("UpdateMoraleAfterHiringStaff", gainedStaff);

    void IMoraleManager.UpdateMoraleAfterSackingManager(bool firedByBoard, int oldManagerRating, bool severance) => Heard("UpdateMoraleAfterSackingManager", firedByBoard, oldManagerRating, severance);

    void IMoraleManager.UpdateMoraleAfterHiringManager() => Heard("UpdateMoraleAfterHiringManager");

    void IMoraleManager.UpdateBoardConfidenceInFinances(float change) => Heard("UpdateBoardConfidenceInFinances", change);

    void IMoraleManager.AdjustSTaffMorale(Staff staffMember, float moraleChange) => Heard("AdjustSTaffMorale", staffMember, moraleChange);

    void IMoraleManager.AdjustStaffMoraleByPercentage(Club club, StaffType staffType, float percentage) => Heard("AdjustStaffMoraleByPercentage", club, staffType, percentage);

    void IMoraleManager.AdjustAllStaffMoraleByPercentage(Club club, float percentage) => Heard("AdjustAllStaffMoraleByPercentage", club, percentage);

    void IMoraleManager.AdjustPlayersMorale(Player player, float amount) => Heard("AdjustPlayersMorale", player, amount);

    void IMoraleManager.AdjustAllPlayersMoraleByPrecentage(Club club, float percentage) => Heard("AdjustAllPlayersMoraleByPrecentage", club, percentage);

    void IMoraleManager.ResetAllPlayersMorale(Club club) => Heard("ResetAllPlayersMorale", club);

    void IMoraleManager.UpdateMoraleAfterBonusRequest(float moraleAdjustment) => Heard("UpdateMoraleAfterBonusRequest", moraleAdjustment);

    void IMoraleManager.AdjustMoraleAfterForcingPlayStyle(Staff staff) => Heard("AdjustMoraleAfterForcingPlayStyle", staff);

    void IMoraleManager.AdjustMoraleAfterForcingTactics(Staff staff) => Heard("AdjustMoraleAfterForcingTactics", staff);

    void IMoraleManager.IncreaseMoraleAfterBadgeUpgrade() => Heard("IncreaseMoraleAfterBadgeUpgrade");

    void IMoraleManager.OnAcceptPlayerFine(Player player, int defaultMoraleLoss) => Heard("OnAcceptPlayerFine", player, defaultMoraleLoss);

    void IMoraleManager.OnRejectPlayerFine(Player player, int defaultMoraleLoss) => Heard("OnRejectPlayerFine", player, defaultMoraleLoss);

    void IMoraleManager.OnPlayerManagerBustUp(Player player, int defaultMoraleLoss) => Heard("OnPlayerManagerBustUp", player, defaultMoraleLoss);

    void IMoraleManager.SendStaffAndPlayersOnMoraleCamp() => Heard("SendStaffAndPlayersOnMoraleCamp");

    void IMoraleManager.SendManagerAway() => Heard("SendManagerAway");

    void IMoraleManager.UpdateMoraleBiWeekly() => Heard("UpdateMoraleBiWeekly");

    void IMoraleManager.UpdateMoraleBoardReview() => Heard("UpdateMoraleBoardReview");

    void IMoraleManager.SeasonPlayerMoraleChecks() => Heard("SeasonPlayerMoraleChecks");

    void IMoraleManager.UpdateMoraleAfterSeasonFinish() => Heard("UpdateMoraleAfterSeasonFinish");
}

public static class MoraleManager
{
    public static IMoraleManager Instance => GameSession.Current.MoraleManager;
}
