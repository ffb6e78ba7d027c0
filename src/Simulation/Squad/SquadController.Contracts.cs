namespace Pitchwright.Simulation;

/// <summary>Contracts that come to an end.</summary>
public sealed partial class SquadController
{
    private const int UsualRenewal = 2;

    /// <summary>Whoever would be next within these days is named in the same letter.</summary>
    private const int DaysToLookAhead = 14;

    private const int DaysOfAdvice = 200;

    /// <summary>Whom the first pass of 30 June has released, for the letter after the second.</summary>
    private readonly List<string> _gone = [];

    /// <summary>The day's warnings about the user's players.</summary>
    public void CheckForAndWarnAboutEndingContracts()
    {
        var manager = _parentClub.GetStaffMember(StaffType.Manager)!;
        var reporter = _parentClub._staffController.GetPlannersVoice();
        var worthKeeping = (manager.Rating + GetClubRating()) * 0.5f;
        SeasonMarks.Instance.PlayerContracts.Check(GetOwnPlayers(), player => player._pID, GetContractMark,
            (player, mark) => Warn(player, mark, reporter, worthKeeping));
    }

    /// <summary>Some of the older players decide that their last season has come; the user's own say so.</summary>
    public void DetermineRetirees()
    {
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (!player.IsOnLoan() && !player._retiring && player.ThinksOfRetiring())
                player.SetRetiring(true);
        }

        if (!_parentClub.IsUsersClub)
            return;

        foreach (var player in _allPlayers.Where(player => player._retiring && player.GetRemainingContractMonths() <= 12 && !EndsThisYear(player)))
            MailFromAgent(Mail.MailType.PersonRetiring, player, 7, MailAction.Attention);
    }

    /// <summary>In February a club that runs itself renews those it wants; the smaller its squad would be, the less it picks.</summary>
    public void RenegotiateContracts()
    {
        UpdateSquadStatuses();
        if (_parentClub.IsUsersClub)
            return;

        var staying = _allPlayers.Count;
        foreach (var player in GetEnding(_allPlayers).Where(player => !player.IsOnLoan() && !player._retiring))
        {
            if (staying > SmallestSquad && player._squadStatus == SquadStatus.None)
                continue;
            if (!TryRenew(player, staying <= SmallestSquad ? UsualRenewal : GetYearsWorth(player, youngUpTo: 21, surplusYears: 1)))
                staying--;
        }

        RenewLoanedOut(staying);
    }

    /// <summary>The best players are bound a year early. At the user's club he is asked to do it.</summary>
    public void ExtendTopPlayerDeals()
    {
        foreach (var player in GetTopPlayers().Where(player => player.GetContractExpiryYear() == Today.Year + 1 && !player._retiring))
        {
            if (_parentClub.IsUsersClub)
            {
                if (!player.GetWontRenewContract() && !player.HasSignedLately)
                    MailManager.Instance.AddMail(Mail.MailType.ManagerKeyPlayerDealRequest, _parentClub._staffController.GetPlannersVoice().Name,
                        expiry: 14, action: MailAction.Attention, player: player);
                continue;
            }

            // Otherwise a star would grow dearer with every deal, whatever he is worth.
            var raised = Math.Min((int)(player.ContractWage * Dice.Pick(topPlayerWageIncreases)), player.GetWageEstimateForClub(_parentClub));
            player.ContractWage = Math.Max(player.ContractWage, raised);
            player.ExtendContract(player.GetAge() < 31 ? 2 : 1, -1);
            TransferMarket.Instance.AddToGlobalTransferHistory(player, Today, _parentClub, _parentClub, player.ContractWage);
        }
    }

    public void SeeIfAnyPlayersWantToSignForLife()
    {
        foreach (var player in _allPlayers.Where(player => !player.IsOnLoan() && !player.GetWontRenewContract()))
        {
            if (player.GetAge() is >= 29 and <= 30 && player._squadStatus == SquadStatus.FirstString
                && player.GetRoundedOverallRating() > _parentClub.GetClubRating()
                && player.GetRemainingContractMonths() is >= 2 and <= 24 && player.GetTimeInJob() > 90 && Dice.Range(0, 100) > 50)
                MailFromAgent(Mail.MailType.PlayerWantsToEndCareerWithClub, player, 7, MailAction.Attention);
        }
    }

    public void FinalPlayerContractsExpiringReminder()
    {
        if (_parentClub.IsUsersClub)
            SendNames(Mail.MailType.BoardContractsExpiring, [.. GetEnding(_allPlayers).Where(player => !player._retiring).Select(player => player.PlayerName)]);
    }

    /// <summary>The first pass of 30 June: last renewals, wages for a new tier, and the farewell of those who go for certain.</summary>
    public void ResolveContracts()
    {
        UpdateSquadStatuses();
        _gone.Clear();
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (!EndsThisYear(player))
            {
                PayForNewTier(player);
                continue;
            }

            if (!_parentClub.IsUsersClub && !player._retiring)
                TryRenew(player, GetYearsWorth(player, youngUpTo: 20, surplusYears: UsualRenewal));
            if (!EndsThisYear(player) || WaitsToTheLast(player))
                continue;

            _gone.Add(player.PlayerName);
            ReleasePlayer(player, false, null, 0);
        }
    }

    /// <summary>The second pass of 30 June: whoever has no contract now leaves.</summary>
    public void ResolveRemainingContracts()
    {
        var leavers = GetEnding(_allPlayers);
        _gone.AddRange(leavers.Select(player => player.PlayerName));
        foreach (var player in leavers)
            ReleasePlayer(player, false, null, 0);
        if (_parentClub.IsUsersClub)
            SendNames(Mail.MailType.ContractExpired, _gone);
    }

    /// <summary>What promotion or relegation does to a running wage; none if the club has stayed where it was.</summary>
    internal static float? GetWageFactorForNewTier(Club club, Person person)
    {
        var tier = club.GetTier();
        if (Today.Year <= DateManager.startYear || tier == club.LastTier)
            return null;
        if (tier > club.LastTier)
            return club.LastTier == 1 ? WageAdjustmentOnRelegationFromTier1 : WageAdjustmentOnRelegation;
        return person.GetTimeInJob() <= 60 ? 1 : tier == 1 ? WageAdjustmentOnPromotionToTier1 : WageAdjustmentOnPromotion;
    }

    /// <summary>A letter of the board that lists people, if there are any.</summary>
    internal static void SendNames(Mail.MailType type, List<string> names)
    {
        if (names.Count > 0)
            MailManager.Instance.AddMail(type, ScriptLocalization.The_Board, expiry: 7, action: MailAction.Attention, fixedString: Prose.List(names));
    }

    /// <summary>Who talks to the end asks two weeks before it.</summary>
    private static ContractMark GetContractMark(Player player, int daysLeft) => (player.GetDaysToContractDeadline(), daysLeft) switch
    {
        ( >= 1 and var deadline, _) => ContractWatch.GetMark(daysLeft - deadline),
        (_, <= 14) => ContractMark.Wish,
        (_, <= 35) => ContractMark.Advice,
        _ => ContractMark.None,
    };

    private bool Warn(Player player, ContractMark mark, Staff reporter, float worthKeeping)
    {
        switch (mark)
        {
            case ContractMark.TooLate when !player.GetWontRenewContract() && SeasonMarks.Instance.PlayerContracts.HasAsked(player._pID):
                MailFromAgent(Mail.MailType.PlayerUnhappyNoDeal, player, 7, MailAction.Information);
                player.SetWontRenewContract();
                MoraleManager.Instance.UpdatePlayerMoraleAfterRefusedTransferOrContract(player);
                return true;
            case ContractMark.Wish when !player.IsPlayerAttractedToNewContract() || player.GetWontRenewContract():
                MailFromAgent(Mail.MailType.PlayeDoesntWantDeal, player, 14, MailAction.Attention);
                player.SetWontRenewContract();
                return true;
            // Reserves who talk to the end wait to be asked, or half a squad would write the same letter in June.
            case ContractMark.Wish when player.GetDaysToContractDeadline() > 0 || player._squadStatus == SquadStatus.FirstString:
                MailFromAgent(Mail.MailType.PlayerWantsDeal, player, 14, MailAction.Attention);
                return true;
            case ContractMark.Advice when IsWorthKeeping(player, worthKeeping):
                AskToKeep(player, reporter, worthKeeping);
                return true;
            default:
                return false;
        }
    }

    private static bool IsWorthKeeping(Player player, float worthKeeping) =>
        !player.GetWontRenewContract() && player._squadStatus != SquadStatus.Surplus
        && (player._squadStatus == SquadStatus.FirstString || player.GetRoundedOverallRating() >= worthKeeping - 1);

    /// <summary>One letter for him and for all whose turn comes soon after, so that they don't come one by one.</summary>
    private void AskToKeep(Player player, Staff reporter, float worthKeeping)
    {
        if (WasNamed(player))
            return;

        var others = GetOwnPlayers().Where(other => other != player && IsWorthKeeping(other, worthKeeping) && !WasNamed(other) && IsNextToCome(other)).ToList();
        MailManager.Instance.AddMail(Mail.MailType.ManagerNewPlayerDealRequest, reporter.Name, expiry: 14, action: MailAction.Information,
            player: player, value1: 1 + others.Count, fixedString: Prose.List(others.ConvertAll(other => other.PlayerName)));
        foreach (var named in others.Prepend(player))
            SeasonMarks.Instance.Note(Mail.MailType.ManagerNewPlayerDealRequest, named._pID);

        static bool WasNamed(Player player) => SeasonMarks.Instance.WasLately(Mail.MailType.ManagerNewPlayerDealRequest, DaysOfAdvice, player._pID);

        static bool IsNextToCome(Player player)
        {
            var daysLeft = player.GetRemainingContractDays();
            return GetContractMark(player, daysLeft) <= ContractMark.Advice && GetContractMark(player, daysLeft - DaysToLookAhead) >= ContractMark.Advice;
        }
    }

    /// <summary>Those whose contracts are with this club, wherever they play, and go on.</summary>
    private IEnumerable<Player> GetOwnPlayers() =>
        _allPlayers.Concat(_loanedOut).Where(player => !player._retiring && (!player.IsOnLoan() || IsLoanedOutFromThisClub(player)));

    private static bool EndsThisYear(Player player) => player.GetContractExpiryYear() <= Today.Year;

    /// <summary>The latest to join come first.</summary>
    private static List<Player> GetEnding(List<Player> players)
    {
        var ending = players.FindAll(EndsThisYear);
        ending.Reverse();
        return ending;
    }

    private static void MailFromAgent(Mail.MailType type, Player player, int expiry, int action) =>
        MailManager.Instance.AddMail(type, Utils.GetAgentName(player), expiry: expiry, action: action, player: player);

    /// <summary>A club with enough players decides about one of those it has lent out, and leaves the rest for the summer.</summary>
    private void RenewLoanedOut(int staying)
    {
        var clubRating = _parentClub.GetClubRating();
        foreach (var player in GetEnding(_loanedOut).Where(player => !player._retiring))
        {
            if (staying > SmallestSquad)
            {
                var isYoung = player.GetAge() < 21;
                if (isYoung ? player.Potential > clubRating - 2 : player.Overall > clubRating)
                    TryRenew(player, isYoung ? UsualRenewal : 1);
                return;
            }

            if (!TryRenew(player, UsualRenewal))
                staying--;
        }
    }

    /// <summary>For how many more years the club wants him; 0 if it doesn't.</summary>
    private int GetYearsWorth(Player player, int youngUpTo, int surplusYears)
    {
        var clubRating = _parentClub.GetClubRating();
        return player._squadStatus switch
        {
            SquadStatus.FirstString when player.GetAge() <= youngUpTo => player.Potential > clubRating - 2 ? 3 : 0,
            SquadStatus.FirstString when player.Overall > clubRating - 5 => UsualRenewal,
            SquadStatus.Reserves when player.Overall > clubRating - 3 => UsualRenewal,
            SquadStatus.Prospects when player.Potential > clubRating - 2 => UsualRenewal,
            SquadStatus.Surplus when player.Overall > clubRating => surplusYears,
            _ => 0,
        };
    }

    /// <summary>He signs if the club would pay him more than the least he works for.</summary>
    private bool TryRenew(Player player, int years)
    {
        if (years == 0)
            return false;
        var wage = player.GetWageEstimateForClub(_parentClub);
        if (player.GetMinimumWage() >= wage)
            return false;

        player.ContractWage = wage;
        player.ExtendContract(years, -1);
        return true;
    }

    private void PayForNewTier(Player player)
    {
        if (GetWageFactorForNewTier(_parentClub, player) is { } factor)
            player.ContractWage = (int)Utils.RoundToSignificantFigure(Math.Max(player.ContractWage * factor, player.GetWageEstimateForClub(_parentClub)));
    }

    private bool WaitsToTheLast(Player player) =>
        _parentClub.IsUsersClub && !player.GetWontRenewContract() && player.GetRoundedOverallRating() < _parentClub.GetClubRating();
}
