using System.Globalization;

namespace Pitchwright.Simulation;

/// <summary>Whom he belongs to and for how long, whether he can be had, and how content he is.</summary>
public sealed partial class Player
{
    private const int OffTheMarket = 0;
    private const int Listed = 1;
    private const int Blocked = 2;
    private const int Lent = 3;
    private const int LentAndBlocked = 4;
    private const int MonthsOfANewContract = 6;

    /// <summary>What nobody needs to read about a player who has left his club.</summary>
    private static readonly Mail.MailType[] s_mailsAboutOwnPlayers =
    [
        Mail.MailType.LoanEnquiryPlayer, Mail.MailType.TransferOfferReceived1, Mail.MailType.TransferOfferReceived2,
        Mail.MailType.TransferOfferReceived3, Mail.MailType.OfferWithNoFee, Mail.MailType.PlayerSuspended,
        Mail.MailType.PlayerSuspendedManyYellows, Mail.MailType.ScoutPlayerRecommend, Mail.MailType.AgentPlayerOffer,
        Mail.MailType.TransferOfferWithdrawn,
    ];

    /// <summary>The club that his contract is with: while he is on loan the one that lent him out.</summary>
    public Club? ContractClub => IsOnLoan() ? DataManager.Instance.GetClub(LastClubID) ?? _currentClub : _currentClub;

    /// <summary>So soon after a signature nobody asks for another.</summary>
    public bool HasSignedLately => _contractStartDate.AddMonths(MonthsOfANewContract) > Today;

    /// <summary>The wage of his contract, whatever a borrowing club pays him.</summary>
    public int ContractWage
    {
        get => IsOnLoan() ? ListedValue : Wage;
        internal set
        {
            if (IsOnLoan())
                ListedValue = (int)Utils.RoundToSignificantFigure(value);
            else
                Wage = value;
        }
    }

    /// <summary>Moves him to a club, or to the free agents.</summary>
    public void SetClub(Club? club)
    {
        if (ClubID == ClubIds.AcademyYouth)
            YouthManager.Instance.RemoveYouth(this);

        if (club is not null)
        {
            if (ClubID != ClubIds.FreeAgents && ClubID != club.ClubID)
                LastClubID = ClubID;
            ClubID = club.ClubID;
        }
        else
        {
            // Whoever signs a boy later didn't bring him up.
            LastClubID = ClubID == ClubIds.AcademyYouth ? ClubIds.FreeAgents : ClubID;
            ClubID = ClubIds.FreeAgents;
            Morale = Dice.Range(40, 61);
            Wage = 0;
        }
        _currentClub = club;
    }

    /// <summary>Takes the dates of the contract from its stored texts.</summary>
    public void InitialiseContract()
    {
        _ = StoredDate.TryParse(ContractStart, out _contractStartDate);
        _ = StoredDate.TryParse(ContractEnd, out _contractEndDate);
    }

    public void SetContract(DateTime start, DateTime end)
    {
        SetContractStart(start);
        SetContractEnd(end);
    }

    /// <summary>Adds years to his contract; his club pays his agent and him for it.</summary>
    public void ExtendContract(int years, int withAlternateSigningOnFee)
    {
        SetContractStart(Today);
        SetContractEnd(_contractEndDate.AddYears(years));
        ContractClub?._financeController.PayForContract(ContractWage, years, withAlternateSigningOnFee, false);
    }

    public string GetContractExpiryYearString() =>
        _currentClub is null ? "-" : _contractEndDate.Year.ToString(CultureInfo.InvariantCulture);

    public int GetRemainingContractWeeks() => GetRemainingContractDays() / 7;

    /// <summary>How many days before the end of his contract he makes up his mind.</summary>
    public int GetDaysToContractDeadline()
    {
        if (_currentClub is null)
            return 0;
        if (ContractClub is { IsUsersClub: true } club && !GetWontRenewContract() && GetRoundedOverallRating() < club.GetClubRating())
            return 0;
        return GetRoundedOverallRating() + 15 + GetAge();
    }

    public void SetWontRenewContract() => _wontRenew = true;

    public bool GetWontRenewContract() => _wontRenew || _retiring;

    /// <summary>
    /// Whether it is settled that he goes when his contract ends. At the user's club nobody decides that who hasn't asked him for a new one: the user may
    /// have come too late for it, or the player may only now have grown into the team.
    /// </summary>
    public bool IsLeaving => GetWontRenewContract()
        || (GetRemainingContractDays() < GetDaysToContractDeadline()
            && (ContractClub is not { IsUsersClub: true } || SeasonMarks.Instance.PlayerContracts.HasAsked(_pID)));

    public string GetContractStatusString()
    {
        if (_currentClub is null)
            return ScriptLocalization.FreeAgent;
        if (IsOnLoan())
            return ScriptLocalization.OnLoan;
        if (IsTransferListed())
            return ScriptLocalization.Transferlisted;
        if (_retiring)
            return ScriptLocalization.Retiring;
        if (IsLeaving)
            return ScriptLocalization.Won_tRenew;
        return GetRemainingContractMonths() > 11 ? ScriptLocalization.Undercontract : ScriptLocalization.ContractExp;
    }

    /// <summary>Puts him on the market, unless he is blocked, on loan or there already.</summary>
    public void TransferListPlayer(int askingPrice)
    {
        if (TransferState > OffTheMarket)
            return;
        ListedValue = askingPrice;
        TransferState = Listed;
        TransferMarket.Instance.ListPlayer(this);
    }

    public void Unlist()
    {
        TransferState = OffTheMarket;
        TransferMarket.Instance.UnlistPlayer(this);
    }

    public void BlockTransfers()
    {
        UnlistIfListed();
        TransferState = IsOnLoan() ? LentAndBlocked : Blocked;
    }

    public void LoanOut()
    {
        UnlistIfListed();
        ListedValue = Wage;
        TransferState = TransferState == Blocked ? LentAndBlocked : Lent;
    }

    public void RemoveFromLoan()
    {
        if (IsOnLoan())
            TransferState = TransferState == LentAndBlocked ? Blocked : OffTheMarket;
    }

    public void ResetPlayerTransferState()
    {
        UnlistIfListed();
        TransferState = IsOnLoan() ? Lent : OffTheMarket;
    }

    public void ClearTransferState() => TransferState = OffTheMarket;

    public void UpdateValue()
    {
        if (!IsTransferListed() && !IsOnLoan())
            ListedValue = GetMinTransferFee(listed: false);
    }

    public void ClearValue() => ListedValue = 0;

    public bool IsTransferListed() => TransferState == Listed;

    public bool IsOnLoan() => TransferState is Lent or LentAndBlocked;

    public bool IsTransferLocked() => TransferState is Blocked or LentAndBlocked || _retiring;

    public bool IsPoachable() => TransferState == OffTheMarket && !_retiring;

    public bool IsPlayerLoanable() =>
        _currentClub is not null && IsTransferListed() && (GetRemainingContractDays() < 366 || GetAge() <= 20);

    public bool IsPlayerLoanableByClub(Club? interestedClub, bool includeUnlistedProspects)
    {
        if (!GameController.IsTransferWindowOpen())
            return false;
        var unlistedProspect = includeUnlistedProspects && !IsTransferListed() && _squadStatus == SquadStatus.Prospects;
        var onOffer = unlistedProspect ? _currentClub is not null && !IsOnLoan() : IsPlayerLoanable();
        return onOffer && CanPlayerBePersuadedToJoinClub(interestedClub);
    }

    /// <summary>A change of mood in everyday life; it can make him refuse a new contract, or think again.</summary>
    public void AdjustMorale(float change)
    {
        ChangeMorale(change);
        if (_wontRenew)
        {
            if (change > 0 && Morale > 61 && GetRemainingContractDays() >= GetDaysToContractDeadline())
                _wontRenew = false;
        }
        else if (Morale < 20 && _squadStatus != SquadStatus.Prospects && !HasSignedLately)
        {
            if (!IsOnLoan() && !_retiring)
                TickerTapeList.Instance.SpeakForAll(this, TickerTapeEntry.TickerTapePanelType.PlayerVeryUnhappy);
            _wontRenew = true;
        }
    }

    /// <summary>Ends his career. His club takes him out of its squad itself.</summary>
    public void Retire()
    {
        MailManager.Instance.ClearMailForPlayer(Mail.MailType.LoanPlayerAgreed, this);
        ClearMails();
        _retiring = false;
        _currentClub = null;
        ClubID = ClubIds.JustRetired;
        DataManager.Instance.PlayerRetired(this);
        TransferMarket.Instance.PlayerRetired(this);
    }

    /// <summary>Once a year an old free agent may give up.</summary>
    public void FreeAgentRetirementCheck()
    {
        if (ThinksOfRetiring())
            Retire();
    }

    /// <summary>A roll of the dice from 33 on; a goalkeeper lasts longer.</summary>
    internal bool ThinksOfRetiring(int eagerness = 1)
    {
        var yearsOver = GetAge() - 32;
        return yearsOver > 0 && Dice.Range(0, 100) < eagerness * (Position == PlayingPosition.GK ? 8 : 15) * yearsOver;
    }

    internal void ClearMails()
    {
        foreach (var type in s_mailsAboutOwnPlayers)
            MailManager.Instance.ClearMailForPlayer(type, this);
    }

    private void SetContractEnd(DateTime end)
    {
        _contractEndDate = end;
        ContractEnd = string.Create(CultureInfo.InvariantCulture, $"06/30/{end.Year:0000}");
        _wontRenew = false;
    }

    private void UnlistIfListed()
    {
        if (IsTransferListed())
            Unlist();
    }

    private void ChangeMorale(float change)
    {
        if (!float.IsFinite(change))
            return;
        MoraleChange = change;
        Morale = Math.Clamp(Morale + change, 0, 100);
    }
}
