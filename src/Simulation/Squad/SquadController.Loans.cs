namespace Pitchwright.Simulation;

/// <summary>Players who are borrowed and lent.</summary>
public sealed partial class SquadController
{
    private const int LoanQuota = 3;
    private const int LongInjury = 43;
    private const int NamesInATalk = 3;
    private const int DaysBeforeRecall = 60;

    /// <summary>Borrows a player, for that part of his wage. His own club keeps paying the rest and remembers his wage as his listed value.</summary>
    public void Loan(Player loanee, int wagePortion)
    {
        if (loanee._currentClub is not { } parent)
        {
            Log.Error("Loaning player with no club");
            return;
        }

        if (loanee.IsOnLoan() || parent == _parentClub)
        {
            Log.Error("Loaning player who is not his club's to lend");
            return;
        }

        loanee.LoanOut();
        parent._squadController._loanedOut.Add(loanee);
        Move(loanee, _parentClub);
        loanee.Wage = Player.RoundWage(wagePortion);
        loanee.ResetSeasonStats();

        var today = Today;
        if (_parentClub.IsUsersClub)
        {
            TransferMarket.Instance.AddToTransferHistory(loanee, today, parent, _parentClub, -1);
            SendLoanMail(Mail.MailType.LoanOfferClubAccept, 14, loanee, parent);
            SeasonMarks.Instance.Note(Mail.MailType.LoanOfferClubAccept, loanee._pID);
            ForgetSearchesFor(loanee);
            _parentClub.CheckBudgets(false);
        }

        TransferMarket.Instance.AddToGlobalTransferHistory(loanee, today, parent, _parentClub, -1);
        parent.UpdateClubRating();
        _parentClub.UpdateClubRating();
    }

    /// <summary>Brings one of this club's players home.</summary>
    public void RetrieveLoan(Player loanedPlayer, bool earlyRecall)
    {
        if (!_loanedOut.Contains(loanedPlayer))
        {
            Log.Error("Trying to retrieve a player who isn't out on loan");
            return;
        }

        var borrower = loanedPlayer._currentClub;
        var isInjured = earlyRecall && loanedPlayer.IsInjured();
        if (borrower is { IsUsersClub: true })
        {
            if (isInjured)
                SendLoanMail(Mail.MailType.InjuredLoanBackToAIClub, 7, loanedPlayer, null);
            else
                SendLoanMail(earlyRecall ? Mail.MailType.LoanPlayerClubRecall : Mail.MailType.LoanExpired, 7, loanedPlayer, _parentClub);
            TransferMarket.Instance.AddShortlistedPlayer(loanedPlayer, StaffType.Scout);
        }
        else if (_parentClub.IsUsersClub && isInjured)
        {
            SendLoanMail(Mail.MailType.InjuredLoanBackToOurClub, 7, loanedPlayer, borrower);
        }

        EndLoan(loanedPlayer);
    }

    /// <summary>Brings everybody home at the end of a season.</summary>
    public void RetrieveLoans()
    {
        foreach (var player in _loanedOut.ToList())
        {
            if (player._currentClub is { IsUsersClub: true })
            {
                SendLoanMail(Mail.MailType.LoanExpired, 3, player, _parentClub);
                TransferMarket.Instance.AddShortlistedPlayer(player, StaffType.Scout);
            }

            EndLoan(player);
        }
    }

    /// <summary>After a load: tells the parent clubs of the borrowed players. Without a parent club a player stays for good.</summary>
    public void ReregisterLoans()
    {
        foreach (var player in _allPlayers)
        {
            if (!player.IsOnLoan())
                continue;
            if (DataManager.Instance.GetClub(player.LastClubID) is { } parent && parent != _parentClub)
                parent._squadController._loanedOut.Add(player);
            else
                player.RemoveFromLoan();
        }
    }

    public int GetAvailableLoanCount() => LoanQuota - _allPlayers.Count(player => player.IsOnLoan());

    public bool CanLoan() => GetAvailableLoanCount() > 0;

    public bool IsLoanedOutFromThisClub(Player player) => _loanedOut.Contains(player);

    public List<Player> GetLoanedPlayers() => _loanedOut;

    /// <summary>What this club still pays a week for those who play elsewhere.</summary>
    public int GetLoanedOutWages()
    {
        var wages = 0L;
        foreach (var player in _loanedOut)
            wages += Math.Max(player.ListedValue - player.Wage, 0);
        return Utils.ClampMoney(wages);
    }

    /// <summary>Clubs that run short of players call back whom the user's club has borrowed, though nobody whom they have only just lent.</summary>
    public void CheckForLoanPlayerRecalls()
    {
        foreach (var player in _allPlayers.FindAll(player => player.IsOnLoan()))
        {
            if (DataManager.Instance.GetClub(player.LastClubID)?._squadController is { } parent
                && parent.IsLoanedOutFromThisClub(player)
                && !SeasonMarks.Instance.WasLately(Mail.MailType.LoanOfferClubAccept, DaysBeforeRecall, player._pID)
                && parent.GetAvailablePlayerCount() <= SmallestSquad)
            {
                parent.RetrieveLoan(player, true);
            }
        }
    }

    /// <summary>On the eve of a match the manager calls back the best loanees until the squad is large enough.</summary>
    public void CheckMySquadSizeAndRecallLoanPlayersIfLess18()
    {
        var missing = SmallestSquad - GetAvailablePlayerCount();
        if (_loanedOut.Count == 0 || missing <= 0 || !PlaysTomorrow())
            return;

        var recalled = _loanedOut.OrderByDescending(player => player.GetRoundedOverallRating()).Take(missing).ToList();
        foreach (var player in recalled)
            RetrieveLoan(player, true);
        foreach (var players in recalled.Chunk(NamesInATalk))
        {
            TickerTapeList.Instance.NewMessage(_parentClub._staffController.GetManagersVoice(), TickerTapeEntry.TickerTapePanelType.RetrieveLoan, null,
                ScriptLocalization.ButtonOkay, delay: 0, players[0]._pID, players.ElementAtOrDefault(1)?._pID ?? -1, players.ElementAtOrDefault(2)?._pID ?? -1);
        }
    }

    public void CheckLoanedPlayersForLongInjuries()
    {
        foreach (var player in _loanedOut.FindAll(player => player.IsInjured() && player.GetEstimatedDaysLeftUntilRecovery() >= LongInjury))
            RetrieveLoan(player, true);
    }

    private void EndLoan(Player player)
    {
        var borrower = player._currentClub;
        Move(player, _parentClub);
        player.Wage = player.ListedValue;
        player.RemoveFromLoan();
        _loanedOut.Remove(player);
        UpdateSquadStatuses();
        borrower?.UpdateClubRating();
        _parentClub.UpdateClubRating();
    }

    private static void EndLoanBeforeSale(Player player)
    {
        Log.Warning("A player was sold while out on loan; the loan ends first");
        if (DataManager.Instance.GetClub(player.LastClubID)?._squadController is { } parent && parent.IsLoanedOutFromThisClub(player))
            parent.EndLoan(player);
        else
            player.RemoveFromLoan();
    }

    private bool PlaysTomorrow() => FixtureManager.Instance.GetFixturesForDate(Today.AddDays(1)).Exists(fixture =>
        !fixture._played && fixture.Involves(_parentClub));

    private static void SendLoanMail(Mail.MailType type, int expiry, Player player, Club? club) =>
        MailManager.Instance.AddMail(type, ScriptLocalization.The_Board, expiry, action: MailAction.Attention, player: player, club: club);
}
