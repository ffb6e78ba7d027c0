namespace Pitchwright.Simulation;

/// <summary>What going up or down does to a club.</summary>
public sealed partial class Club
{
    private static readonly StaffType[] s_seniorStaff = [StaffType.Manager, StaffType.AssistantManager, StaffType.Coach];

    /// <summary>Moves the club up into <paramref name="newTier"/>.</summary>
    public void Promote(int newTier)
    {
        _lastSeasonRank = 50;
        if (Tier == 1)
        {
            Log.Error("cannot promote already in top tier");
            return;
        }

        Tier = newTier;
        if (IsUsersClub)
            User.CountPromotion(this);
        AdjustFanbase(GetFansWonByPromotion());
        _financeController.SetSupplementaryPayment(0);
        if (CompetitionManager.Instance.GetLeague(Country, newTier) is { } league)
            ExpectedRank = league.GetTeamCount() + 1 - league.GetRelegationCount(automaticOnly: true);
        AdjustStaffRatingsAfterPromotion();
    }

    /// <summary>Moves the club down: one tier, two, or out of the leagues.</summary>
    public void Relegate(bool twoLeagueRelegation)
    {
        Tier = GetTierAfterRelegation(twoLeagueRelegation);
        if (Tier == 2)
            _financeController.SetSupplementaryPayment((int)Utils.RoundToSignificantFigure(_financeController._tvMoney * 0.6f));

        _lastSeasonRank = 0;
        if (IsUsersClub)
            User.CountRelegation(this);

        AdjustFanbase(-GetFansLostByRelegation());
        ExpectedRank = 1;
        AdjustStaffRatingsAfterRelegation();
    }

    /// <summary>Where a relegation from its present league would take the club.</summary>
    public int GetTierAfterRelegation(bool twoLeagueRelegation) =>
        _currentLeague is { _bottomLeague: true }
            ? CompetitionManager.Instance.GetLeagueCountForCountry(Country) + 1
            : Tier + (twoLeagueRelegation ? 2 : 1);

    public void AdjustStaffRatingsAfterPromotion()
    {
        foreach (var staff in GetSeniorStaff())
            staff.Rating = Math.Min(staff.Rating + 2, 95);
        UpdateStaffRating();
    }

    public void AdjustStaffRatingsAfterRelegation()
    {
        foreach (var staff in GetSeniorStaff())
            staff.Rating = Math.Max(staff.Rating - 2, 45);
        UpdateStaffRating();
    }

    private IEnumerable<Staff> GetSeniorStaff() => s_seniorStaff.Select(GetStaffMember).OfType<Staff>();

    private int GetFansWonByPromotion()
    {
        var tenth = Fanbase / 10;
        if (!IsUsersClub)
            return tenth;

        return Tier switch
        {
            1 => GetFansWonInTopTier(tenth),
            2 => 5 * tenth,
            3 or 4 => 4 * tenth,
            5 => 3 * tenth,
            _ => 0,
        };
    }

    /// <summary>A small club that comes up to the top is discovered by the whole country.</summary>
    private int GetFansWonInTopTier(int tenth)
    {
        if (CompetitionManager.Instance.GetLeague(Country, 1) is not { } league)
            return tenth;

        var average = (int)(league.GetLeagueTable().Sum(c => (long)c.Fanbase) / league.GetTeamCount());
        return Fanbase < average ? Math.Min(average - Fanbase, 8 * tenth) : tenth;
    }

    private int GetFansLostByRelegation()
    {
        var tenth = Fanbase / 10;
        if (!IsUsersClub)
            return tenth;

        return Tier switch
        {
            2 => 4 * tenth,
            3 or 4 or 5 => 3 * tenth,
            _ => 0,
        };
    }
}
