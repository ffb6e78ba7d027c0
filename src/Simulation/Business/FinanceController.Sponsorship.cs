namespace Pitchwright.Simulation;

/// <summary>The deals with sponsors, and what a club of this size can ask for.</summary>
public sealed partial class FinanceController
{
    private static readonly float[] s_sponsorshipShares = [0.2f, 0.3f, 0.12f, 0.1f, 0.08f, 0f, 1f];
    private static readonly float[] s_premiumShares = [0.05f, 0.03f, 1f];

    /// <summary>The sponsor of that deal, or -1.</summary>
    public int GetSponsor(SponsorshipType type) => sponsorshipIds[(int)type];

    /// <summary>The last day of a deal; a free place has none to ask for.</summary>
    public DateTime GetSponsorExpiry(SponsorshipType type) => new(sponsorshipExpiryYears[(int)type], 6, 30);

    /// <summary>What the agreed deals pay in a week, or in this season with a part of the stadium's name and the boards.</summary>
    public int GetSponsorshipRevenue(SponsorshipType type, bool annual)
    {
        long revenue = type switch
        {
            SponsorshipType.max => sponsorshipRevenueWeekly.Take((int)SponsorshipType.NamingRights).Sum(amount => (long)amount),
            SponsorshipType.NamingRights => 0,
            _ => sponsorshipRevenueWeekly[(int)type],
        };
        if (!annual)
            return Utils.ClampMoney(revenue);

        if (revenue > 0)
            revenue *= WeeksPerYear;
        if (type is SponsorshipType.NamingRights or SponsorshipType.max)
            revenue += GetNamingRightsInstalment();
        if (type == SponsorshipType.max)
            revenue += _stadiumAdvertisingRevenue.Sum(amount => (long)amount);
        return Utils.ClampMoney(revenue);
    }

    /// <summary>What a club of this size can ask for that deal.</summary>
    public int GetBaseSponsorshipAmount(SponsorshipType type, bool annual)
    {
        if (type == SponsorshipType.NamingRights)
            return GetPremiumSponsorshipAmount(PremiumAdvertisingType.max, annual);

        float fans = _parentClub.Fanbase;
        var tier = _parentClub.GetFinancialTier();
        var weekly = (int)(fans / 50 + fans / tier / ((tier - 0.5f) * 5) / tier * (_parentClub.GetStadiumTier() * 0.5f));
        if (!_parentClub.IsUsersClub)
            weekly = (int)(weekly * _parentClub._staffController.GetCommercialLevel());
        return RoundSponsorship((annual ? (float)weekly * WeeksPerYear : weekly) * s_sponsorshipShares[(int)type]);
    }

    public int GetPremiumSponsorshipAmount(PremiumAdvertisingType type, bool annual)
    {
        var yearly = 2f * ((float)_parentClub.Fanbase + 200_000) * (8.5f - _parentClub.GetTier(false)) * (_parentClub.GetStadiumTier() * 0.5f);
        return RoundSponsorship((annual ? yearly : yearly / WeeksPerYear) * s_premiumShares[(int)type]);
    }

    /// <summary>A deal above this pleases the board.</summary>
    public int GetBoardSponsorshipExpectations(SponsorshipType type, bool annual) => RoundSponsorship(GetBaseSponsorshipAmount(type, annual) * 1.2f);

    /// <summary>What sponsors think a week is worth: up to a quarter more or less, as the commercial manager is better or worse than his club.</summary>
    public int GetBaseAmountForNewContract(SponsorshipType type) =>
        (int)((Math.Clamp((CommercialManager.Rating - _parentClub.GetClubRating()) * 2, -25, 25) + 100) / 100f * GetBaseSponsorshipAmount(type, false));

    /// <summary>From here on an offer counts as good, whoever brings it.</summary>
    public float GetBoardExpectations(SponsorshipType type) => GetBaseSponsorshipAmount(type, false) * 1.15f;

    public void RecieveSponshordhipBonus(int amount) => Add(ref _twSponsorshipIncome, amount);

    public int RoundSponsorship(float sponsorship)
    {
        var step = sponsorship < 200 ? 10 : sponsorship < 1000 ? 50 : 100;
        return (int)(MathF.Round(sponsorship / step) * step);
    }

    /// <summary>Writes a deal into its place; a sponsor of -1 leaves it free. Large deals of the user's career are news, and an achievement.</summary>
    public void UpdateSponsorship(SponsorshipType type, int sponsor, int expiryYear, int revenue)
    {
        WriteDeal(type, sponsor, expiryYear, revenue);
        if (sponsor != -1 && type != SponsorshipType.NamingRights)
            CheckForSponsorshipAchievements(Utils.ClampMoney((long)revenue * WeeksPerYear));
    }

    public void CheckForSponsorshipAchievements(int yearlyRevenue)
    {
        var achievements = AchievementManager.Instance;
        if (yearlyRevenue >= 10_000_000)
            achievements.UnlockAchievement(AchievementManager.Achievement.Sign10MillSponsorshipDeal);
        if (yearlyRevenue > 99_999_999)
            achievements.UnlockAchievement(AchievementManager.Achievement.Sign100MillSponsorshipDeal);
    }

    /// <summary>A club that the user takes over comes with new sponsors, whose deals end in different years. The stadium keeps its name.</summary>
    public void SetSponsorsForNewManager()
    {
        EndLapsedNamingRights();
        var session = GameSession.Current;
        var year = session.DateManager.gameDate.Year;
        var next = session.DateManager.gameDate.Month > 5 ? year + 1 : year;
        int[] expiryYears = [next, next, next, year + 1, next + 1];
        session.Rng.Shuffle(expiryYears);
        for (var type = SponsorshipType.Kit; type < SponsorshipType.NamingRights; type++)
            WriteDeal(type, session.SponsorshipManager.GenerateRandomSponsor(_parentClub), expiryYears[(int)type],
                GetBaseSponsorshipAmount(type, false));
    }

    private void WriteDeal(SponsorshipType type, int sponsor, int expiryYear, int revenue)
    {
        sponsorshipIds[(int)type] = sponsor;
        sponsorshipExpiryYears[(int)type] = expiryYear;
        sponsorshipRevenueWeekly[(int)type] = revenue;
        FinancesUpdated.Raise();
        if (sponsor == -1 || type is SponsorshipType.Partner1 or SponsorshipType.Partner2 or SponsorshipType.Partner3)
            return;

        var value = type == SponsorshipType.NamingRights ? revenue : Utils.ClampMoney((long)revenue * WeeksPerYear);
        if (value > GetBaseSponsorshipAmount(type, true))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.MajorSponorshipDeal, (int)type, null, value);
    }

    /// <summary>Nobody looks after the deals of a club while the user is elsewhere.</summary>
    private void EndLapsedNamingRights()
    {
        const SponsorshipType name = SponsorshipType.NamingRights;
        if (GetSponsor(name) != Sponsor.None && sponsorshipExpiryYears[(int)name] > 0 && GetSponsorExpiry(name) <= Today)
            EndDeal(name);
    }

    /// <summary>This season's third of the price for the stadium's name, while the deal runs.</summary>
    private int GetNamingRightsInstalment()
    {
        const int slot = (int)SponsorshipType.NamingRights;
        var isRunning = sponsorshipIds[slot] != -1 && sponsorshipExpiryYears[slot] - DateManager.Instance.GetEndOfSeasonDate().Year <= 2;
        return isRunning ? sponsorshipRevenueWeekly[slot] / 3 : 0;
    }
}
