namespace Pitchwright.Simulation;

/// <summary>Players who come for good, and those who go.</summary>
public sealed partial class SquadController
{
    private const int BigSigningFee = 20_000_000;
    private const int DaysBetweenOthersSignings = 14;

    private static readonly (int Above, AchievementManager.Achievement Achievement)[] s_saleAchievements =
    [
        (9_999_999, AchievementManager.Achievement.SellPlayerFor10Mil),
        (19_999_999, AchievementManager.Achievement.SellPlayerFor20Mil),
        (39_999_999, AchievementManager.Achievement.SellPlayerFor40Mil),
    ];

    private static readonly (int Above, AchievementManager.Achievement Achievement)[] s_purchaseAchievements =
    [
        (999_999, AchievementManager.Achievement.SignPlayer1Mil),
        (9_999_999, AchievementManager.Achievement.SignPlayer10Mil),
        (29_999_999, AchievementManager.Achievement.SignPlayer30Mil),
        (49_999_999, AchievementManager.Achievement.SignPlayer50Mil),
    ];

    private static readonly (int Above, AchievementManager.Achievement Achievement)[] s_signingAchievements =
    [
        (49, AchievementManager.Achievement.Sign50Players),
        (99, AchievementManager.Achievement.Sign100Players),
    ];

    /// <summary>Signs a player, from another club, from none or from the academy. A term of -1 lets his age decide.</summary>
    public void Hire(Player hiree, int wage, int fee, int term, int withAlternateSigningOnFee, bool isNewBoy = false)
    {
        if (hiree.IsOnLoan())
            EndLoanBeforeSale(hiree);

        var seller = hiree._currentClub;
        var isYouth = isNewBoy || hiree.ClubID == ClubIds.AcademyYouth;
        if (seller is not null)
        {
            if (seller.IsUsersClub)
                RecordSale(hiree, fee);
            _parentClub._financeController.PayTransferFee(seller, fee, false);
            seller._squadController.ReleasePlayer(hiree, false, _parentClub, fee);
        }

        hiree.BlockTransfers();
        Move(hiree, _parentClub);
        hiree.Wage = wage;
        hiree.ResetSeasonStats();
        if (term == -1)
            term = DrawTerm(hiree.GetAge());
        var today = Today;
        hiree.SetContract(today, new DateTime(today.Year + term, 7, 1));
        _parentClub._financeController.PayForContract(wage, term, withAlternateSigningOnFee, seller is not null && !isYouth);

        if (TakesFrontPage(fee))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.BigSigning, hiree._pID, null, fee);
        if (_parentClub.IsUsersClub)
        {
            WelcomeToMyClub(hiree, seller, fee, isYouth);
        }
        else
        {
            hiree.SetSquadStatus(SquadStatus.FirstString);
            hiree.Morale = Dice.Range(75f, 95f);
        }

        hiree.UpdateValue();
        TransferMarket.Instance.AddToGlobalTransferHistory(hiree, today, seller, _parentClub, fee);
        _parentClub.UpdateClubRating();
    }

    /// <summary>Lets a player of the squad go, to another club or into freedom, where the older ones may end their careers.</summary>
    public void ReleasePlayer(Player? firee, bool severance, Club? movingToClub, int feePaid)
    {
        if (firee is null || !_allPlayers.Contains(firee))
            return;

        if (severance)
            _parentClub._financeController.PaySeverance(GetDefaultSeverence(firee));
        firee.ClearMails();
        if (firee.IsTransferListed())
            firee.Unlist();
        firee.ClearValue();
        firee.Wage = 0;
        if (firee.IsOnLoan())
            DataManager.Instance.GetClub(firee.LastClubID)?._squadController._loanedOut.Remove(firee);
        Move(firee, movingToClub);
        if (movingToClub is null && EndsCareer(firee))
            firee.Retire();
        firee.SetSquadStatus(SquadStatus.None);
        firee.SetRetiring(false);
        _parentClub.UpdateClubRating();
        if (_parentClub.IsUsersClub)
            RecordDeparture(firee, movingToClub, feePaid);
        firee.ClearTransferState();
    }

    /// <summary>What it costs to end his contract today.</summary>
    public int GetDefaultSeverence(Player player) =>
        (int)Utils.RoundSeverence(Math.Max(player.Morale / 100, 0.25f) * ((float)player.GetRemainingContractWeeks() * (player.Wage / 2)));

    /// <summary>
    /// The one way from squad to squad: the player's club and the lists of both clubs change together.
    /// At the user's club, whoever comes or goes changes what the others are to it.
    /// </summary>
    private static void Move(Player player, Club? to)
    {
        var from = player._currentClub;
        from?._squadController._allPlayers.Remove(player);
        player.SetClub(to);
        to?._squadController._allPlayers.Add(player);
        TransferMarket.Instance.PlayerMoved(player);
        if (from is { IsUsersClub: true } || to is { IsUsersClub: true })
            MyClub!._squadController.UpdateSquadStatuses();
    }

    private static int DrawTerm(int age) => age switch
    {
        > 32 => 1,
        <= 21 => Dice.Range(2, 5),
        _ => Dice.Range(2, 4),
    };

    private static void RecordSale(Player player, int fee)
    {
        if (HasUser)
            User.playerSales = Utils.ClampMoney((long)User.playerSales + fee);
        if (player._squadStatus == SquadStatus.FirstString && fee >= (int)(player.GetGenericPlayerValuation() * 1.2f))
            MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.SoldFirstStringPlayer, player._pID);
        AchievementManager.Instance.UnlockPassed(s_saleAchievements, fee);
    }

    private void RecordDeparture(Player player, Club? movingTo, int fee)
    {
        MoraleManager.Instance.UpdateMoraleAfterLosingPlayer(player);
        TransferMarket.Instance.AddToTransferHistory(player, Today, _parentClub, movingTo, fee);
        TickerTapeList.Instance.RemoveEntriesFromPlayer(player);
        if (movingTo is not null && player.GetRoundedOverallRating() > _parentClub.GetClubRating() + 1)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.PlayerSold, player._pID);
        _parentClub.CheckBudgets(false);
    }

    private bool EndsCareer(Player player) =>
        (_parentClub.IsUsersClub && player._retiring) || player.ThinksOfRetiring(eagerness: 2);

    /// <summary>A summer of other clubs' signings would fill the paper.</summary>
    private bool TakesFrontPage(int fee)
    {
        if (fee <= BigSigningFee || _parentClub.Country != MyClub?.Country || Newspaper.IsAnyWaiting)
            return false;
        if (_parentClub.IsUsersClub)
            return true;

        var marks = SeasonMarks.Instance;
        if ((Today - marks.OthersSigningPrinted).Days < DaysBetweenOthersSignings)
            return false;

        marks.OthersSigningPrinted = Today;
        return true;
    }

    private void WelcomeToMyClub(Player player, Club? seller, int fee, bool isYouth)
    {
        if (HasUser)
        {
            User.PlayersSigned++;
            User.playerPurchases = Utils.ClampMoney((long)User.playerPurchases + fee);
            AchievementManager.Instance.UnlockPassed(s_signingAchievements, User.PlayersSigned);
        }

        AchievementManager.Instance.UnlockPassed(s_purchaseAchievements, fee);
        MoraleManager.Instance.UpdateMoraleAfterHiringPlayer(player);
        if (GetSigningHeadline(player, isYouth) is { } headline)
            Newspaper.SetPendingNewspaper(headline, player._pID);
        if (!isYouth)
            LetStaffReact(player);
        TransferMarket.Instance.AddToTransferHistory(player, Today, seller, _parentClub, fee, isYouth);
        ForgetSearchesFor(player);
        ExciteFans(player);
        _parentClub.CheckBudgets(false);
    }

    private Newspaper.NewsPaperHeadline? GetSigningHeadline(Player player, bool isYouth)
    {
        if (isYouth)
            return player.LastClubID == ClubIds.AcademyYouth && !YouthManager.IsNew(player) ? Newspaper.NewsPaperHeadline.YouthPlayerPromoted : null;

        var difference = player.GetRoundedOverallRating() - _parentClub.GetClubRating();
        return difference > 1 ? Newspaper.NewsPaperHeadline.NewSigningFans1
            : difference < -2 ? Newspaper.NewsPaperHeadline.NewSigningFans3
            : null;
    }

    private void LetStaffReact(Player player)
    {
        var userManages = HasUser && User.PlayingInManagerRole;
        if (_parentClub.GetStaffMember(userManages ? StaffType.AssistantManager : StaffType.Manager) is not { } judge)
            return;

        if (!userManages && TransferMarket.Instance.WasPlayerRecentManagerRequest(player._pID, out _))
            Say(judge, TickerTapeEntry.TickerTapePanelType.ManagerHappyPlayerSigned, 1, player._pID);
        else if (player.GetRoundedOverallRating() >= judge.Rating + 3)
            Say(judge, TickerTapeEntry.TickerTapePanelType.ManagerLikesNewSigning, 1, player._pID);
    }

    private static void Say(Staff? speaker, TickerTapeEntry.TickerTapePanelType type, int delay, int param1, int param2 = -1)
    {
        if (speaker is not null)
            TickerTapeList.Instance.NewMessage(speaker, type, null, ScriptLocalization.ButtonOkay, delay, param1, param2);
    }

    /// <summary>Whom the club has found, it need not look for any more.</summary>
    private void ForgetSearchesFor(Player player)
    {
        TransferMarket.Instance.RemoveShortlistedPlayer(player);
        if (_activeSearch is not { } search)
            return;

        if (player.Position == search._position)
        {
            TransferMarket.Instance.RemoveSearchRequest(search);
            _activeSearch = null;
        }
        else if (player.Position == search._backupPosition)
        {
            search._backupPosition = search._position;
        }
    }

    private void ExciteFans(Player player)
    {
        var difference = player.GetActiveRating() - _parentClub.GetClubRating();
        if (difference > 4)
            _parentClub.AdjustFanbaseByPercentage(1 + difference * 0.0015f);
        else if (difference < -4 && player.GetAge() > 21)
            _parentClub.AdjustFanbaseByPercentage(1 + difference * 0.001f);
    }
}
