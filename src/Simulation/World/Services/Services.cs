namespace Pitchwright.Simulation;

/// <summary>The player's inbox, as the rules of the world write to it.</summary>
public interface IMailManager
{
    /// <summary>Sends a message; <paramref name="requiresAction"/> is -2 for information, -1 for attention, 0 for due now, else the days left.</summary>
    void AddMail(Mail.MailType type, string sender, int mailExpiry, int mailDelay, int requiresAction, Player? player = null, Staff? staff = null,
        Club? club = null, int value1 = -1, string fixedString = "", int value2 = -1, int value3 = -1, int value4 = -1, int value5 = -1);

    bool DoesMailExist(Mail.MailType type);

    void ClearMailForPlayer(Mail.MailType mailType, Player player);

    void ClearMailForStaff(Mail.MailType mailType, Staff staff);

    void ClearMailForRole(Mail.MailType mailType, StaffType staffRole);

    /// <summary>Removes messages about players who are gone or have no club.</summary>
    void ClearNullPlayerEmails();
}

/// <summary>The queue of people who have something to say to the player.</summary>
public interface ITickerTapeList
{
    void NewMessage(Staff? speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText,
        int delay, int param1 = -1, int param2 = -1, int param3 = -1, bool showInstQuit = false);

    void NewMessage(Player speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText,
        int delay, int param1 = -1, int param2 = -1, int param3 = -1, bool showInstQuit = false);

    void NewMessage(Club speaker, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText,
        int delay, int param1 = -1, int param2 = -1, int param3 = -1, bool showInstQuit = false);

    void NewMessage(int agent, TickerTapeEntry.TickerTapePanelType panelType, string? backBtnText, string? advanceBtnText,
        int delay, int param1 = -1, int param2 = -1, int param3 = -1, bool showInstQuit = false);

    /// <summary>Removes what matches; -1 matches any value.</summary>
    void RemoveEntriesOfType(TickerTapeEntry.TickerTapePanelType panelType, int param1 = -1, int param2 = -1, int param3 = -1);

    void RemoveEntriesFromPlayer(Player player);

    void RemoveEntriesFromStaff(Staff oldStaff);

    bool IsTickerTapePending(TickerTapeEntry.TickerTapePanelType panelType);

    bool IsStaffTrainingInProgress(Staff staff);
}

/// <summary>The way from the world to the player's screen.</summary>
public interface IPanelManager
{
    void ShowWarning(string title, string message, int avatar = -1, bool isPlayer = false, bool offerTierUpgrade = false);

    void StartPhoneCall(PhoneCallPopUp.PhoneCallType callType, Staff? staffCaller = null, Player? playerArg = null);

    /// <summary>Plays one of the game's effects by its number.</summary>
    void PlaySound(int sfx);

    /// <summary>Opens a screen by its name.</summary>
    void Show(string panel);

    /// <summary>Saves the game and tells the player so.</summary>
    void DoNotifiedSave();

    /// <summary>Says that the coins don't suffice and shows how to earn more.</summary>
    void ShowPurchaseCoins(bool notEnoughCoinsError);

    /// <summary>Asks the player at a happy moment what he thinks of the game.</summary>
    void ShowRatingPrompt();

    /// <summary>Goes to another scene by way of the loading scene.</summary>
    void LoadScene(SceneID scene);
}

/// <summary>The scenes of the game by number.</summary>
public enum SceneID
{
    Startup = 0,
    UserCreation = 1,
    Loading = 2,
    Hub = 3,
    Unemployment = 4,
    MatchDay = 5,
    PostMatch = 6,
    Stadium = 7,
    PostLogin = 8,
}

/// <summary>Coins and honours that wait to be presented.</summary>
public interface IRewardsList
{
    void NewReward(Reward.RewardType type, int delay);

    void NewReward(Reward.RewardType type, int extraRewardInfo, string? extraRewardInfoString, int delay);
}

/// <summary>The achievements and the leaderboard of the career.</summary>
public interface IAchievementManager
{
    void UnlockAchievement(AchievementManager.Achievement achievement);

    /// <summary>Unlocks every step that a number has passed.</summary>
    void UnlockPassed((int Above, AchievementManager.Achievement Achievement)[] steps, int reached)
    {
        foreach (var (above, achievement) in steps)
        {
            if (reached > above)
                UnlockAchievement(achievement);
        }
    }

    void PostToLeaderboard(int reputation);

    void CheckForCompletedAchievementsOnFirstPlay();
}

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
}

/// <summary>The vacancies that the player can apply for.</summary>
public interface IJobManager
{
    void ClearJobs();

    void GenerateVacancies();
}

/// <summary>The market of players.</summary>
public interface ITransferMarket
{
    void ListPlayer(Player player);

    void UnlistPlayer(Player player);

    void AddToTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee);

    void AddToGlobalTransferHistory(Player player, DateTime date, Club? from, Club? to, int fee);

    bool IsShortlisted(Player player);

    void AddShortlistedPlayer(Player player, StaffType foundBy);

    void RemoveShortlistedPlayer(Player player);

    void AddSearchRequest(PlayerSearchRequest request);

    void RemoveSearchRequest(PlayerSearchRequest request);

    bool WasPlayerRecentManagerRequest(int playerID, out TransferPrio priority);

    bool IsManagerReqActive();

    bool FindImmediateBuyersForPlayer(Player player, int valuation, bool sellByBoard);

    bool HasOfferBeenMadeForPlayer(Player player);

    void ClearPlayerBid(Player player);
}

/// <summary>The market of staff.</summary>
public interface IStaffTransferMarket
{
    /// <summary>Whether that club already looks for somebody in that role.</summary>
    bool DoesRequestExistForClub(Club club, StaffType role);

    /// <summary>Ends the club's search for that role, if it has one.</summary>
    void RemoveSearchRequest(Club club, StaffType role);

    void AddToGlobalTransferHistory(Staff transferStaff, DateTime transferDate, Club? transferFrom, Club? transferTo, int term);

    void SetUpStaffApplicants(StaffType staffType);

    bool HasOfferBeenMadeForStaffMember(Staff staffMember);

    void ClearPlayerBid(Staff staff);
}

/// <summary>The youths of the player's own academy.</summary>
public interface IYouthManager
{
    /// <summary>Takes in the youths of the loaded world.</summary>
    void Load();

    void RemoveYouth(Player player);
}

/// <summary>The companies that pay for shirts, boards and names.</summary>
public interface ISponsorshipManager
{
    string? GetSponsorName(int sponsor);

    /// <summary>How many sponsors there are; their ids run from 0.</summary>
    int SponsorCount { get; }
}

/// <summary>The building work of all clubs.</summary>
public interface IConstructionController
{
    bool JobExists(int clubID, ConstructionType type);
}

/// <summary>The awards at the end of a season.</summary>
public interface ISeasonAwards
{
    void SetAwardsPending();
}

/// <summary>What follows a match of the player's club: prompts of staff, board and fans.</summary>
public interface IClubMessages
{
    void CheckForPostMatchMessages(Club club, int result, int matchMinutes, int meddlingCost);

    /// <summary>Everybody who takes part in the club's match of the under-23s.</summary>
    IReadOnlyList<Player> GetAllPlayersInU23Match(Club club);
}

/// <summary>The career on the disk.</summary>
public interface ISaves
{
    /// <summary>Saves the running game, at once or as soon as the day is over. Nobody has to wait for it; the player is told if it fails.</summary>
    SaveRequest SaveGame();

    /// <summary>Removes the career, so that a new one begins; the player's good name is kept if asked.</summary>
    void Restart(bool backUpRep);
}
