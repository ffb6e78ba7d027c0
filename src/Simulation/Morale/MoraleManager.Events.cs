using static Pitchwright.Simulation.MoraleTuning;

namespace Pitchwright.Simulation;

/// <summary>What the people of the user's club feel when something happens to it.</summary>
public sealed partial class MoraleManager
{
    public void UpdateMoralePostMatch(Fixture _activeFixture)
    {
        if (MyClub is not { } club || !_activeFixture.Involves(club) || _activeFixture.GetOpponent(club) is not { } opponent)
            return;

        var outcome = TwoLegTie.GetMeaning(_activeFixture.GetWinner() == club ? 1 : _activeFixture.GetLoser() == club ? -1 : 0, _activeFixture, club);
        var lost = outcome < 0;
        var gap = Math.Clamp(opponent.GetClubRating() / 10f - club.GetClubRating() / 10f, -0.5f, 0.5f);
        var result = gap + (lost ? loseMoraleChange : outcome > 0 ? winMoraleChange : drawMoraleChange);
        var conceded = _activeFixture._homeTeam == club ? _activeFixture.AwayMatchScore : _activeFixture.HomeMatchScore;

        MoveStaff(club, _ => result);
        MovePlayers(club, Part);
        UpdateFansConfidenceInYou(result);
        UpdateFansConfidenceInManager(result);
        UpdateBoardConfidenceInManager(result);
        UpdateBoardConfidenceInYou(result * 0.4f);
        DecideOnManager(club);
        PostMoraleUpdateChecks();

        float Part(Player player)
        {
            var cleanSheet = conceded == 0 ? cleanSheetMoraleChange : 0;
            if (club._squadController.WasPlayerInLastStartingEleven(player))
                return cleanSheet + inTeamMoraleChange + result + Cards(player);
            if (club._squadController.WasPlayerOnLastSubsBench(player))
                return cleanSheet + onBenchMoraleChange + result + Cards(player);
            return notInSquadMoraleChange * (player._squadStatus == SquadStatus.Prospects ? lossMultiplierWhenNotInSquad : 1)
                + result * (lost ? lossMultiplierWhenNotInSquad : 1);
        }

        static float Cards(Player player) =>
            yellowCardMoraleChange * player._lastMatchStats._yellowCards + redCardMoraleChange * player._lastMatchStats._redCards;
    }

    /// <summary>Whoever sent him away, the club feels the same.</summary>
    public void UpdateMoraleAfterLosingStaff(Staff lostStaff, bool firedByBoard) => FeelMove(club => club.GetClubRating() - lostStaff.Rating);

    public void UpdateMoraleAfterHiringStaff(Staff gainedStaff, Staff? predecessor) => FeelMove(club => GetGain(club, gainedStaff, predecessor));

    public void UpdateMoraleAfterLosingPlayer(Player lostPlayer) => FeelMove(club => club.GetClubRating() - lostPlayer.Overall);

    public void UpdateMoraleAfterHiringPlayer(Player hiredPlayer)
    {
        if (MyClub is not { } club)
            return;

        if (hiredPlayer.GetAge() > 21)
            SpreadMove(club, hiredPlayer.Overall - club.GetClubRating());
        hiredPlayer.MoraleChange = 0;
        hiredPlayer.Morale = FreshMorale();
        PostMoraleUpdateChecks();
    }

    /// <summary>How he compares with his predecessor moves everybody but himself.</summary>
    public void UpdateMoraleAfterHiringManager(Staff? predecessor)
    {
        if (MyClub is not { } club || ManagerOf(club) is not { } manager)
            return;

        var change = Math.Clamp(GetGain(club, manager, predecessor) * 4, -30, 30);
        manager.Morale = FreshMorale();
        MoveOtherStaff(club, manager, _ => change);
        MovePlayers(club, _ => change);
        User.ConfidenceInManagerQuestioned = 0;
        User.ManagerHiredMidSeason = Week > 4;
        UpdateFansConfidenceInManager(change);
        UpdateBoardConfidenceInManager(change);
        UpdateFansConfidenceInYou(change);
        PostMoraleUpdateChecks();
    }

    /// <summary>The manager has gone and somebody minds his place: the user is judged for it, and all others begin afresh.</summary>
    public void UpdateMoraleAfterSackingManager(bool firedByBoard, int oldManagerRating, bool severance)
    {
        // The loss of one who only stood aside wipes out nothing that the user has done with the team.
        if (MyClub is not { } club || User.PlayingInManagerRole)
            return;

        if (!severance)
            UpdateBoardConfidenceInYou(-5);
        else if (DateManager.Instance.dayIndex <= 90)
            UpdateBoardConfidenceInYou(club.GetClubRating() - oldManagerRating);
        else
        {
            UpdateBoardConfidenceInYou(Math.Clamp(50 - User.BoardConfidenceInManager, -25, firedByBoard ? 0 : 25));
            UpdateFansConfidenceInYou(45 - User.FansConfidenceInManager);
        }

        User.FansConfidenceInManager = User.BoardConfidenceInManager = 70;
        var manager = ManagerOf(club);
        manager?.Morale = FreshMorale();
        MoveOtherStaff(club, manager, member => (70 - member.Morale) * 0.5f);
        MovePlayers(club, player => (70 - player.Morale) * 0.5f);
        PostMoraleUpdateChecks();
    }

    /// <summary>Everybody gains or loses that share of his own morale.</summary>
    public void UpdateMoraleAfterBonusRequest(float moraleAdjustment)
    {
        if (MyClub is not { } club)
            return;

        MoveStaff(club, member => member.Morale * moraleAdjustment);
        MovePlayers(club, player => player.Morale * moraleAdjustment);
    }

    public void UpdateStaffMoraleAfterRefusedTransferOrContract(Staff staff) => Move(staff, -30);

    public void UpdateStaffMoraleAfterGettingNewContract(Staff staff)
    {
        Move(staff, 30);
        if (staff.Position != StaffType.Manager || User.PlayingInManagerRole)
            return;

        UpdateFansConfidenceInManager(15);
        UpdateBoardConfidenceInManager(15);
    }

    public void UpdateStaffMoraleAfterTrainingComplete(Staff staff)
    {
        if (staff.Position == StaffType.Manager && !User.PlayingInManagerRole)
            UpdateBoardConfidenceInManager(10);
    }

    public void UpdatePlayerMoraleAfterRefusedTransferOrContract(Player player) => AdjustPlayersMorale(player, -30);

    public void UpdatePlayerMoraleAfterGettingNewContract(Player player) => AdjustPlayersMorale(player, 30);

    public void AdjustMoraleAfterForcingPlayStyle(Staff staff) => Move(staff, staff.Morale * -0.25f);

    public void AdjustMoraleAfterForcingTactics(Staff staff) => Move(staff, staff.Morale * -0.1f);

    public void IncreaseMoraleAfterInvestment(FinanceController.InvestmentType type)
    {
        var change = type switch
        {
            FinanceController.InvestmentType.Billionaire => 30,
            FinanceController.InvestmentType.Global or FinanceController.InvestmentType.Local => 20,
            FinanceController.InvestmentType.Supporters or FinanceController.InvestmentType.Celebrity => 20,
            _ => 0,
        };
        if (change == 0)
            return;

        UpdateBoardConfidenceInYou(change);
        UpdateFansConfidenceInYou(change);
    }

    public void IncreaseMoraleAfterBadgeUpgrade() => UpdateBoardConfidenceInYou(20);

    public void OnAcceptPlayerFine(Player player, int defaultMoraleLoss)
    {
        if (Quarrel(player, forManager: 10, forPlayer: defaultMoraleLoss))
            UpdateBoardConfidenceInYou(5);
    }

    public void OnRejectPlayerFine(Player player, int defaultMoraleLoss)
    {
        if (Quarrel(player, forManager: -30, forPlayer: defaultMoraleLoss / 2))
            UpdateBoardConfidenceInYou(-5);
    }

    public void OnPlayerManagerBustUp(Player player, int defaultMoraleLoss) => Quarrel(player, forManager: -15, forPlayer: defaultMoraleLoss);

    public void SendStaffAndPlayersOnMoraleCamp()
    {
        if (MyClub is not { } club)
            return;

        MoveStaff(club, _ => 50);
        MovePlayers(club, _ => 40);
    }

    public void SendManagerAway()
    {
        if (ManagerOf(MyClub) is { } manager)
            UpdateManagersMorale(manager, GetLiftOfTrip(manager));
    }

    /// <summary>How the manager would feel after some days away; none without a manager.</summary>
    public string? GetManagerMoraleStringAfterSendManagerAway() =>
        ManagerOf(MyClub) is { } manager ? Utils.GetMoraleString(GetNewMoraleAfterMoraleChange(manager, GetLiftOfTrip(manager))) : null;

    private static float GetLiftOfTrip(Staff manager) => Math.Max(manager.Morale * 0.5f, RestedMorale - manager.Morale);

    /// <summary>At a founded club, which is better than anybody who would come, nobody minds one who beats the caretaker.</summary>
    private static int GetGain(Club club, Staff newcomer, Staff? predecessor)
    {
        var gain = newcomer.Rating - club.GetClubRating();
        var isStepUp = predecessor is null || (predecessor.IsCaretaker && newcomer.Rating > predecessor.Rating);
        return club.IsCustomClub() && isStepUp ? Math.Max(gain, 0) : gain;
    }

    private static void Move(Staff staff, float change) => UpdateStaffMorale(staff, ManagerOf(staff.GetClub()), change);

    /// <summary>Somebody came or went, and left the club so many points of rating better off.</summary>
    private void FeelMove(Func<Club, float> gain)
    {
        if (MyClub is not { } club)
            return;

        SpreadMove(club, gain(club));
        PostMoraleUpdateChecks();
    }

    private void SpreadMove(Club club, float gain)
    {
        var change = gain * 0.5f;
        Spread(club, change);
        UpdateFansConfidenceInYou(change);
        UpdateBoardConfidenceInYou(change);
        UpdateBoardConfidenceInManager(change);
    }

    /// <summary>False without a club, where nobody quarrels.</summary>
    private bool Quarrel(Player player, int forManager, int forPlayer)
    {
        if (MyClub is not { } club)
            return false;

        AdjustStaffMoraleByPercentage(club, StaffType.Manager, forManager);
        AdjustPlayersMorale(player, forPlayer);
        return true;
    }
}
