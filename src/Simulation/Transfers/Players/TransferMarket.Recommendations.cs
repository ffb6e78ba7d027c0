namespace Pitchwright.Simulation;

/// <summary>The players whom the user's staff suggest without being asked.</summary>
public sealed partial class TransferMarket
{
    /// <summary>Then the under-23s' manager asks for nobody until a window opens or closes.</summary>
    private const int U23RequestsInVain = 2;

    public void RecommendOverseasPlayer()
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.OverseasScout) is not { } scout)
            return;
        var day = DateManager.Instance.dayIndex;
        if (day < 1 || day % Math.Max(10, club.GetClubRating() - scout.Rating + 25) != 0)
            return;

        var target = GetRatingToAimAt(club, scout);
        var budget = club._financeController.GetRemainingTransferBudget(excludeWitheld: true);
        var find = PickForThinPlace(club, player => player.Overall > GetFloorBelow(target, 7) && player.Overall < target
            && player._currentClub is { } owner && owner.Country != club.Country && IsWorthBuying(player, club, budget) && !IsShortlisted(player));
        if (find is null)
            return;

        MailManager.Instance.AddMail(Mail.MailType.ScoutPlayerRecommend, scout.Name, expiry: 7, action: MailAction.Attention, player: find);
        AddShortlistedPlayer(find, StaffType.OverseasScout);
    }

    public void FindU23PlayerToRecommend(bool inTransferWindow)
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.U23Manager) is not { } manager)
            return;
        if (_prevManagerRequests.Count(IsUnheeded) >= U23RequestsInVain || club._squadController.GetU23Requirements() is not { Count: > 0 } needs)
            return;

        var target = GetRatingToAimAt(club, manager);
        var budget = club._financeController.GetRemainingTransferBudget(excludeWitheld: true);
        var find = PickPlayer(player => player.Potential > GetFloorBelow(target, 7) && player.Potential <= target && needs.Contains(player.Position)
            && (player._currentClub is null || (inTransferWindow && player._currentClub != club)) && !player.IsOnLoan() && player.GetAge() <= 23
            && IsWithinReach(player, club) && !WasU23ManagerRequest(player._pID) && !IsReleasedYouth(player)
            && player.GetGenericPlayerValuation() < budget && player.IsPlayerAttractedToClub(club));
        if (find is null)
            return;

        var type = IsDomestic(find, club) ? Mail.MailType.U23ManagerSigningReq : Mail.MailType.U23ManagerSigningReqSS;
        MailManager.Instance.AddMail(type, manager.Name, expiry: 7, action: MailAction.Attention, player: find);
        _prevManagerRequests.Add(new SearchRequest(find._pID, TransferPrio.U23Squad));

        bool IsUnheeded(SearchRequest request) =>
            request.priority == TransferPrio.U23Squad && DataManager.Instance.GetPlayer(request.playerID)?.ContractClub != club;
    }

    /// <summary>The scout points to a boy whose contract is running out.</summary>
    public void FindYouthPlayerToRecommend()
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.Scout) is not { } scout)
            return;

        var budget = club._financeController.GetRemainingTransferBudget(excludeWitheld: true);
        var find = PickPlayer(player => player.GetRoundedOverallRating() <= scout.Rating && player._currentClub is { IsUsersClub: false }
            && player.GetAge() <= 17 && player.GetRemainingContractDays() <= 364 && !player.IsOnLoan() && player.GetGenericPlayerValuation() < budget);
        if (find is not null)
            MailManager.Instance.AddMail(Mail.MailType.ScoutYouthPlayerRecommend2, scout.Name, expiry: 7, action: MailAction.Due, player: find);
    }

    /// <summary>The top of what somebody who looks for the club has an eye for. For the best clubs it is open.</summary>
    private static int GetRatingToAimAt(Club club, Staff finder)
    {
        var rating = club.GetClubRating();
        var target = Math.Clamp((rating + finder.Rating + club.GetStaffMember(StaffType.Manager)!.Rating) / 3 + 6, rating - 3, rating + 5);
        return target > 80 ? target + 15 : target;
    }

    private static int GetFloorBelow(int target, int range) => Math.Min(target - range, 80);

    private static bool IsWorthBuying(Player player, Club club, int maxPrice) =>
        player.IsPoachable() && player.ListedValue < maxPrice && CanBeTakenBy(player, club)
        && player.ListedValue < player.GetBaseValueToClub(club) && player.IsPlayerAttractedToClub(MyClub);

    /// <summary>Everybody at the club knows him, and has let him go.</summary>
    private static bool IsReleasedYouth(Player player) => (player.ClubID, player.LastClubID) == (ClubIds.FreeAgents, ClubIds.FreeAgents);

    /// <summary>Only a club with an overseas scout looks abroad.</summary>
    private static bool IsWithinReach(Player player, Club club) => club.GetStaffMember(StaffType.OverseasScout) is not null || IsDomestic(player, club);

    private static bool IsDomestic(Player player, Club club) =>
        player._currentClub is { } owner ? owner.Country == club.Country : player.Nationality == Utils.GetNationality(club.Country);

    /// <summary>Any one of those who fit, among the players of the clubs and the free agents.</summary>
    private static Player? PickPlayer(Func<Player, bool> fits) => FindAll(fits) is { Count: > 0 } candidates ? Dice.Pick(candidates) : null;

    /// <summary>One of those who fit, for the place in the manager's formation in which the squad is thinnest, and each time for another.</summary>
    private Player? PickForThinPlace(Club club, Func<Player, bool> fits)
    {
        var places = PlannedElevens.GetPositions(club.GetStaffMember(StaffType.Manager)!.PreferredFormation);
        var found = GetShortlistedPlayers().FindAll(player => GetShortlistedBy(player) == StaffType.OverseasScout);
        return FindAll(fits).GroupBy(player => player.Position).MinBy(group => RankOf(group.Key)) is { } candidates ? Dice.Pick(candidates.ToList()) : null;

        (bool IsUnused, int Found, float Cover) RankOf(PlayingPosition position)
        {
            var needed = places.Count(place => place == position);
            return (needed == 0, CountOf(position, found), CountOf(position, club._squadController.GetPlayers()) / Math.Max(1f, needed));
        }
    }

    private static int CountOf(PlayingPosition position, IEnumerable<Player> players) => players.Count(player => player.Position == position);

    private static List<Player> FindAll(Func<Player, bool> fits) => [.. AllPlayers.Where(player => player.ClubID > 0 && fits(player))];
}
