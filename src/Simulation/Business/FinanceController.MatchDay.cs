namespace Pitchwright.Simulation;

/// <summary>What a match brings in: tickets, merchandise and awards.</summary>
public sealed partial class FinanceController
{
    /// <summary>Until a match is in the books there is no average of a match.</summary>
    public bool HasMatchTakings => GamesCounted > 0;

    private int GamesCounted => _netHomeGateReceiptsCollected + _netAwayGateReceiptsCollected + _netNeutralGateReceiptsCollected;

    public void GrantAwardMoney(int amount) => Add(ref _twCompetitionIncome, amount);

    public static int GetBaseVenueTicketPrice(Club ground) => (int)(ground.Fanbase / 50_000f + 18);

    public static int GetHomeVenueTicketPrice(Club ground) =>
        MyClub is not null && User._club == ground.ClubID
            ? (int)GetActualTicketPrice((QXVUser.GatePriceEnum)User.GatePrice)
            : GetBaseVenueTicketPrice(ground);

    /// <summary>What a ticket of the user's own club costs at that price level.</summary>
    public static float GetActualTicketPrice(QXVUser.GatePriceEnum forGatePrice) =>
        MyClub is { } club ? (int)forGatePrice / 100f * GetBaseVenueTicketPrice(club) : 0;

    public static int GetNeutralVenueTicketPrice(Club _homeTeam, Club _awayTeam) =>
        (int)(((float)_homeTeam.Fanbase + _awayTeam.Fanbase) / 50_000 + 30);

    /// <summary>Books what this club earns from a match: gate, merchandise, and the award of some competitions.</summary>
    public void AddFixtureRevenue(Fixture f)
    {
        if (f is not { _homeTeam: { } home, _awayTeam: { } away })
            return;

        var revenueType = 0;
        if (CompetitionId.IsCupOrPlayoff(f._compID))
        {
            Add(ref _twCompetitionIncome, CompetitionManager.Instance.GetPrematchAward(f));
            revenueType = CompetitionManager.Instance.GetRevenueType(f);
        }

        AddGate(revenueType, home, away, f.GetAttendance(false));
    }

    /// <summary>Books a crowd: for the home club alone (0), for both at the home ground (1) or on neutral ground (2).</summary>
    internal void AddGate(int revenueType, Club home, Club away, int attendance)
    {
        switch (revenueType)
        {
            case 0 when home == _parentClub:
                var price = GetHomeVenueTicketPrice(home);
                Add(ref _twGateIncome, (int)((float)attendance * price * 0.45f));
                Add(ref _twMerchIncome, (int)(attendance * 1.1f * home.FacilitiesLevel * home._staffController.GetCommercialLevel()));
                _homeGateReceiptsCollected++;
                Add(ref _seasonTotalTicketPrice, price);
                break;
            case 1:
                ShareGate(home, attendance, GetHomeVenueTicketPrice(home));
                _awayGateReceiptsCollected++;
                break;
            case 2:
                ShareGate(home, attendance, GetNeutralVenueTicketPrice(home, away));
                _neutralGateReceiptsCollected++;
                break;
        }
    }

    public float GetGateReceiptsPerGame() => PerGame(_netGateIncome);

    public float GetMerchRevenuePerGame() => PerGame(_netMerchIncome);

    public float GetAverageTicketPrice() => PerGame(_netSeasonTotalTicketPrice);

    private void ShareGate(Club home, int attendance, int price)
    {
        Add(ref _twGateIncome, (int)((float)attendance * price * 0.45f) / 2);
        Add(ref _twMerchIncome, (int)(attendance * 0.55 * home.FacilitiesLevel * home._staffController.GetCommercialLevel()));
        Add(ref _seasonTotalTicketPrice, price);
    }

    private float PerGame(int total) => GamesCounted == 0 ? 0 : (float)total / GamesCounted;
}
