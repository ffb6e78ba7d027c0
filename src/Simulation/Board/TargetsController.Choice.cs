namespace Pitchwright.Simulation;

/// <summary>How the board chooses its targets: one for the cup, and three out of what the club lacks.</summary>
public sealed partial class TargetsController
{
    public enum CupTarget
    {
        Win = 0,
        SemiFinals = 1,
        QuarterFinals = 2,
        Last16 = 3,
        ThirdRound = 4,
        FirstRound = 5,
    }

    public void SetupSeasonTargets()
    {
        if (MyClub is not { } club)
            return;

        var wishes = Wishes(club).ToList();
        ClearTargets();
        SetNewTarget(SubTargetType.DomesticCup, (int)GetDomesticCupTarget(club));
        while (NumSlotsAvailable() > 0)
        {
            var (type, value) = wishes.Count > 0 ? Dice.Pick(wishes) : (SubTargetType.Max, 0);
            wishes.Remove((type, value));
            SetNewTarget(type, value);
        }
    }

    public int NumSlotsAvailable() => subTargets.Count(type => type == SubTargetType.None);

    /// <summary>Fills the first empty slot; false if there is none.</summary>
    public bool SetNewTarget(SubTargetType targetType, int value)
    {
        var slot = Array.IndexOf(subTargets, SubTargetType.None);
        if (slot >= 0)
            (subTargets[slot], subTargetValues[slot]) = (targetType, value);
        return slot >= 0;
    }

    public void OnHireYouthPlayer()
    {
        for (var slot = 0; slot < maxSlots; slot++)
        {
            if (subTargets[slot] == SubTargetType.PromoteYouth && subTargetValues[slot] > 0)
                subTargetValues[slot]--;
        }
    }

    public void OnLeaveJob() => ClearTargets();

    private static CupTarget GetDomesticCupTarget(Club club) =>
        DataManager.Instance.Clubs.Where(other => other.Country == club.Country).OrderByDescending(other => other.GetClubRating()).ToList().IndexOf(club) switch
        {
            < 4 => CupTarget.Win,
            < 8 => CupTarget.SemiFinals,
            < 16 => CupTarget.QuarterFinals,
            < 32 => CupTarget.Last16,
            < 50 => CupTarget.ThirdRound,
            _ => CupTarget.FirstRound,
        };

    private static IEnumerable<(SubTargetType Type, int Value)> Wishes(Club club)
    {
        var money = club._financeController;
        var rating = club.GetClubRating();
        var canSpend = money.FinancialHealth <= 3;
        if (0.8f * money.GetThreshold() > money.Balance)
            yield return (SubTargetType.MakeProfit, 1);
        if (club.GetStaffRating() < rating - 4)
            yield return (SubTargetType.StaffRating, rating + 1);
        if (club.GetPlaceInLeagueBy(other => other.GetClubRating()) > club.GetExpectedFinishLowerBound())
            yield return (SubTargetType.SquadRating, rating + 5);
        if (club._squadController.GetSquadAverageAge() >= 25)
            yield return (SubTargetType.PromoteYouth, 1);
        for (var facility = SubTargetType.TrainingGround; facility <= SubTargetType.Medical; facility++)
        {
            if (canSpend && club.LagsBehindStadium(FacilityOf(club, facility).Level))
                yield return (facility, FacilityOf(club, facility).Level + 1);
        }
        if (club.GetTicketDemand() > 0.75f * club.GetCapacity(true) && club.GetSeatingTier() < Club.GetMaxSeatingTier())
            yield return (SubTargetType.StadiumCapacity, Club.GetCapacity(club.GetStadiumTier(), club.GetSeatingTier() + 1));
        yield return (SubTargetType.SponsorshipRevenue,
            (int)Utils.RoundToSignificantFigure(rating / 100f * money.GetBaseSponsorshipAmount(SponsorshipType.max, true)));
        if (club.Tier < club.LastTier && club.Tier <= 2 && club.GetStaffMember(StaffType.U23Manager) is null && canSpend)
            yield return (SubTargetType.Under23Side, 1);
        if (money._lastYearsRevenue >= 1)
            yield return (SubTargetType.Revenue, (int)Utils.RoundToIncrement(money._lastYearsRevenue, 5f * Utils.GetIncrement(money._lastYearsRevenue)));
    }
}
