namespace Pitchwright.Simulation;

/// <summary>The one player whom a club looks for in a window: for a gap if it has one, else for its weakest place.</summary>
internal sealed class PlannedSearch(Club club, PlannedElevens elevens, SurplusSale sale)
{
    private const int LargestSquadThatUpgrades = 29;
    private const int WeeksOfWagesMoved = 55;
    private const float BeyondAnyTarget = 100;

    private readonly SquadController _squad = club._squadController;
    private readonly FinanceController _finances = club._financeController;

    /// <summary>What the club may spend, as it stands before any of it is moved to the wages.</summary>
    private readonly int _budget = club._financeController.GetRemainingTransferBudget(true);

    public PlayerSearchRequest? Choose() => elevens.GetMissingPositions().FindAll(position => !HasUserBeenAsked(position)) is [_, ..] missing
        ? ChooseForGap(missing)
        : ChooseUpgrade();

    private PlayerSearchRequest? ChooseForGap(List<PlayingPosition> missing)
    {
        return ForGaps(CountGaps(elevens.First), TransferPrio.FirstString, PlannedElevens.IsEarlyInWindow || club.IsUsersClub ? 3 : 10)
            ?? ForGaps(CountGaps(elevens.Reserves), TransferPrio.Reserve, 10);

        int CountGaps(Player?[] eleven) => elevens.Positions.Zip(eleven).Count(place => place.Second is null && missing.Contains(place.First));

        PlayerSearchRequest? ForGaps(int gaps, TransferPrio priority, int belowClub) => gaps == 1 || (gaps > 1 && missing.Count > 1)
            ? new(club, missing[0], missing[gaps == 1 ? 0 : 1], priority, club.GetClubRating() - belowClub, _squad.GetTargetTransferRating(true), _budget)
            : null;
    }

    private PlayerSearchRequest? ChooseUpgrade()
    {
        if (_squad.GetPlayerCount() > LargestSquadThatUpgrades || !FindWageRoom() || sale.ProjectedSize >= _squad.GetTargetSquadSize())
            return null;

        var clubRating = club.GetClubRating();
        var target = _squad.GetTargetTransferRating(false);
        var first = FindWeakest(elevens.First);
        var reserve = FindWeakest(elevens.Reserves);
        if (clubRating - (int)reserve.Rating < 2 * (clubRating - (int)first.Rating) && target > first.Rating)
            return Replace(first, TransferPrio.FirstStringUpgrade);
        return target > reserve.Rating ? Replace(reserve, TransferPrio.ReserveUpgrade) : null;

        PlayerSearchRequest Replace((PlayingPosition Position, float Rating) weakest, TransferPrio priority) =>
            new(club, weakest.Position, weakest.Position, priority, Math.Max((int)weakest.Rating + 1, target - 8), target, _budget);
    }

    /// <summary>Whether one more wage can be paid. At the edges of January a club moves transfer money over for it.</summary>
    private bool FindWageRoom()
    {
        var shortfall = _finances.GetAverageWage() - sale.WageRoom;
        if (club.IsUsersClub || shortfall <= 0)
            return true;
        if (Today is not { Month: 1, Day: 1 or >= 25 } || _budget <= shortfall * WeeksOfWagesMoved)
            return false;

        _finances.TransferToWageBudget((int)(shortfall * WeeksOfWagesMoved), false);
        return true;
    }

    /// <summary>An empty place is found here only where the user has been asked to fill it already.</summary>
    private (PlayingPosition Position, float Rating) FindWeakest(Player?[] eleven) =>
        elevens.Positions.Zip(eleven, (position, player) => (position, rating: HasUserBeenAsked(position) ? BeyondAnyTarget : player!.Overall))
            .MinBy(place => place.rating);

    /// <summary>Once in a window he hears of each position: whoever needs a second name can send out his scout.</summary>
    private bool HasUserBeenAsked(PlayingPosition position) => club.IsUsersClub && TransferMarket.Instance.HasManagerAskedFor(position);
}
