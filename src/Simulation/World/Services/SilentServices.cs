namespace Pitchwright.Simulation;

/// <summary>
/// Stands in for the services of a career where nobody listens: headless seasons and tests. It changes nothing, answers
/// every question with "no" and, when <see cref="Keep"/> is set, remembers what it was asked.
/// </summary>
public sealed class SilentServices :
    IMailManager,
    ITickerTapeList,
    IPanelManager,
    IRewardsList,
    IAchievementManager,
    IMoraleManager,
    IJobManager,
    ITransferMarket,
    IStaffTransferMarket,
    IYouthManager,
    ISponsorshipManager,
    IConstructionController,
    ISeasonAwards,
    IClubMessages,
    ISaves
{
    public static readonly SilentServices Instance = new();

    private readonly List<ServiceCall> _calls = [];

    public bool Keep { get; init; }

    public IReadOnlyList<ServiceCall> Calls => _calls;

    /// <summary>The calls of one operation, in their order.</summary>
    public IEnumerable<ServiceCall> CallsOf(string operation) => _calls.Where(c => c.Operation == operation);

    void IMailManager.AddMail(Mail.MailType type, string sender, int mailExpiry, int mailDelay, int requiresAction, Player? player, Staff? staff, Club? club, int value1, string fixedString, int value2, int value3, int value4, int value5) => Heard("AddMail", type, sender, mailExpiry, mailDelay, requiresAction, player, staff, club, value1, fixedString, value2, value3, value4, value5);

    bool IMailManager.DoesMailExist(Mail.MailType type) => Heard("DoesMailExist", type);

    void IMailManager.ClearMailForPlayer(Mail.MailType mailType, Player player) => Heard("ClearMailForPlayer", mailType, player);

    void IMailManager.ClearMailForStaff(Mail.MailType mailType, Staff staff) => Heard("ClearMailForStaff", mailType, staff);

    void IMailManager.ClearMailForRole(Mail.MailType mailType, StaffType staffRole) => Heard("ClearMailForRole", mailType, staffRole);

    void IMailManager.ClearNullPlayerEmails() => Heard("ClearNullPlayerEmails");

    void ITickerTapeList.NewMessage(Staff? speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText, int delay, int param1, int param2, int param3, bool showInstQuit) => Heard("NewMessage", speaker, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, showInstQuit);

    void ITickerTapeList.NewMessage(Player speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText, int delay, int param1, int param2, int param3, bool showInstQuit) => Heard("NewMessage", speaker, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, showInstQuit);

    void ITickerTapeList.NewMessage(Club speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText, int delay, int param1, int param2, int param3, bool showInstQuit) => Heard("NewMessage", speaker, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, showInstQuit);

    void ITickerTapeList.NewMessage(int agent, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText, int delay, int param1, int param2, int param3, bool showInstQuit) => Heard("NewMessage", agent, panelType, backBtnText, advanceBtnText, delay, param1, param2, param3, showInstQuit);

    void ITickerTapeList.RemoveEntriesOfType(TickerTapeEntry.TickerTapePanelType panelType, int param1, int param2, int param3) => Heard("RemoveEntriesOfType", panelType, param1, param2, param3);

    void ITickerTapeList.RemoveEntriesFromPlayer(Player player) => Heard("RemoveEntriesFromPlayer", player);

    void ITickerTapeList.RemoveEntriesFromStaff(Staff oldStaff) => Heard("RemoveEntriesFromStaff", oldStaff);

    bool ITickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType panelType) => Heard("IsTickerTapePending", panelType);

    bool ITickerTapeList.IsStaffTrainingInProgress(Staff staff) => Heard("IsStaffTrainingInProgress", staff);

    void IPanelManager.ShowWarning(string title, string message, int avatar, bool isPlayer, bool offerTierUpgrade) => Heard("ShowWarning", title, message, avatar, isPlayer, offerTierUpgrade);

    void IPanelManager.StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff? staffCaller, Player? playerArg) => Heard("StartPhoneCall", callType, staffCaller, playerArg);

    void IPanelManager.PlaySound(int sfx) => Heard("PlaySound", sfx);

    void IPanelManager.Show(string panel) => Heard("Show", panel);

    void IPanelManager.DoNotifiedSave() => Heard("DoNotifiedSave");

    void IPanelManager.ShowRatingPrompt() => Heard("ShowRatingPrompt");

    void IPanelManager.ShowPurchaseCoins(bool notEnoughCoinsError) => Heard("ShowPurchaseCoins", notEnoughCoinsError);

    void IPanelManager.LoadScene(SceneID scene) => Heard("LoadScene", scene);

    void IRewardsList.NewReward(Reward.RewardType type, int delay) => Heard("NewReward", type, delay);

    void IRewardsList.NewReward(Reward.RewardType type, int extraRewardInfo, string? extraRewardInfoString, int delay) => Heard("NewReward", type, extraRewardInfo, extraRewardInfoString, delay);

    void IAchievementManager.UnlockAchievement(AchievementManager.Achievement achievement) => Heard("UnlockAchievement", achievement);

    void IAchievementManager.PostToLeaderboard(int reputation) => Heard("PostToLeaderboard", reputation);

    void IAchievementManager.CheckForCompletedAchievementsOnFirstPlay() => Heard("CheckForCompletedAchievementsOnFirstPlay");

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

    void IJobManager.ClearJobs() => Heard("ClearJobs");

    void IJobManager.GenerateVacancies() => Heard("GenerateVacancies");

    void ITransferMarket.ListPlayer(Player player) => Heard("ListPlayer", player);

    void ITransferMarket.UnlistPlayer(Player player) => Heard("UnlistPlayer", player);

    void ITransferMarket.AddToTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee) => Heard("AddToTransferHistory", player, date, from, to, fee);

    void ITransferMarket.AddToGlobalTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee) => Heard("AddToGlobalTransferHistory", player, date, from, to, fee);

    bool ITransferMarket.IsShortlisted(Player player) => Heard("IsShortlisted", player);

    void ITransferMarket.AddShortlistedPlayer(Player player, StaffType foundBy) => Heard("AddShortlistedPlayer", player, foundBy);

    void ITransferMarket.RemoveShortlistedPlayer(Player player) => Heard("RemoveShortlistedPlayer", player);

    void ITransferMarket.AddSearchRequest(PlayerSearchRequest request) => Heard("AddSearchRequest", request);

    void ITransferMarket.RemoveSearchRequest(PlayerSearchRequest request) => Heard("RemoveSearchRequest", request);

    bool ITransferMarket.WasPlayerRecentManagerRequest(int playerID, out TransferPrio priority)
    {
        priority = default;
        return Heard("WasPlayerRecentManagerRequest", playerID);
    }

    bool ITransferMarket.IsManagerReqActive() => Heard("IsManagerReqActive");

    bool ITransferMarket.FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard) => Heard("FindImmediateBuyersForPlayer", player, valuation, sellByBoard);

    bool ITransferMarket.HasOfferBeenMadeForPlayer(Player player) => Heard("HasOfferBeenMadeForPlayer", player);

    void ITransferMarket.ClearPlayerBid(Player player) => Heard("ClearPlayerBid", player);

    bool IStaffTransferMarket.DoesRequestExistForClub(Club club, StaffType role) => Heard("DoesRequestExistForClub", club, role);

    void IStaffTransferMarket.RemoveSearchRequest(Club club, StaffType role) => Heard("RemoveSearchRequest", club, role);

    void IStaffTransferMarket.AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int term) => Heard("AddToGlobalTransferHistory", transferStaff, transferDate, transferFrom, transferTo, term);

    void IStaffTransferMarket.SetUpStaffApplicants(StaffType staffType) => Heard("SetUpStaffApplicants", staffType);

    bool IStaffTransferMarket.HasOfferBeenMadeForStaffMember(Staff staffMember) => Heard("HasOfferBeenMadeForStaffMember", staffMember);

    void IStaffTransferMarket.ClearPlayerBid(Staff staff) => Heard("ClearPlayerBid", staff);

    void IYouthManager.Load() => Heard("Load");

    void IYouthManager.RemoveYouth(Player player) => Heard("RemoveYouth", player);

    string? ISponsorshipManager.GetSponsorName(int sponsor) => null;

    int ISponsorshipManager.SponsorCount => 0;

    bool IConstructionController.JobExists(int clubID, ConstructionType type) => Heard("JobExists", clubID, type);

    void ISeasonAwards.SetAwardsPending() => Heard("SetAwardsPending");

    void IClubMessages.CheckForPostMatchMessages(Club club, int result, int matchMinutes, int meddlingCost) => Heard("CheckForPostMatchMessages", club, result, matchMinutes, meddlingCost);

    IReadOnlyList<Player> IClubMessages.GetAllPlayersInU23Match(Club club) => [];

    SaveRequest ISaves.SaveGame()
    {
        Heard("SaveGame");
        return SaveRequest.Refused;
    }

    void ISaves.Restart(bool backUpRep) => Heard("Restart", backUpRep);

    private bool Heard(string operation, params ReadOnlySpan<object?> arguments)
    {
        if (Keep)
            _calls.Add(new ServiceCall(operation, arguments.ToArray()));
        return false;
    }
}

/// <summary>One thing that the rules asked of a service.</summary>
public sealed record ServiceCall(string Operation, object?[] Arguments);
