/*
 * Keeps the stadium as one number, StadiumLevel, from which both its tier and its seating tier are
 * worked out, five seating tiers to each stadium tier. The setters turn the pair back into a level
 * and can only raise it. Capacity, upgrade costs and the ratings of the other buildings build on
 * that number, while ticket demand comes from the fanbase and from form or, at the user's club,
 * from price and confidence.
 */
namespace Pitchwright.Simulation;

/// <summary>The club's ground and buildings: their levels, what the next one costs, and how many fans want a ticket.</summary>
public sealed partial class Club
{
    private const int SeatingTiers = 5;
    private const int StadiumTiers = 7;
    private const int FacilityTiers = 6;

    /// <summary>
    /// One row for each stadium tier, one column for each seating tier, read at level - 1. Level 13
    /// is tier 3 with seating tier 3 and holds 18,000. The numbers never fall from one level to the
    /// next, so a higher level never costs seats.
    /// </summary>
    private static readonly int[] s_capacities =
    [
        1_000, 2_000, 3_000, 4_000, 5_000,
        6_000, 7_500, 9_000, 10_500, 12_000,
        13_000, 15_500, 18_000, 20_500, 23_000,
        24_000, 27_500, 31_000, 34_500, 38_000,
        39_000, 43_500, 48_000, 52_500, 57_000,
        58_000, 68_000, 78_000, 88_000, 98_000,
        120_000, 120_000, 120_000, 120_000, 120_000,
    ];

    /// <summary>
    /// Demand falls as the price rises. The price levels are those of the user's GatePrice.
    /// </summary>
    private static readonly (int PriceLevel, float Desire)[] s_fanDesire =
        [(80, 0.028f), (90, 0.025f), (100, 0.0225f), (110, 0.02f), (120, 0.017f)];

    public static int GetMaxStadiumTier() => StadiumTiers;

    public static int GetMaxSeatingTier() => SeatingTiers;

    public static int GetMaxFacilityTier() => FacilityTiers;

    public int GetStadiumTier() => StadiumIndex() + 1;

    public int GetSeatingTier() => (LimitStadiumLevel() - 1) % SeatingTiers + 1;

    /// <summary>Moves the club into a new stadium; it never gets a smaller one. Each tier gained brings 5 percent more fans.</summary>
    public void SetStadiumTier(int newTier, int seatingLevel)
    {
        // The gain is counted before the level is raised, since afterwards it would be 0. The
        // growth compounds: two tiers bring about 10.25 percent. With no tier gained the loop
        // doesn't run.
        var tiersGained = newTier - GetStadiumTier();
        for (var tier = 0; tier < tiersGained; tier++)
            AdjustFanbaseByPercentage(1.05f);
        // The top tier has the same capacity at each seating tier, so it is entered with its
        // seating complete.
        RaiseStadiumLevel(LevelOf(newTier, newTier == StadiumTiers ? SeatingTiers : seatingLevel));
    }

    public void SetSeatingTier(int seatingLevel) => RaiseStadiumLevel(LevelOf(GetStadiumTier(), seatingLevel));

    /// <summary>
    /// Levels 31 and up belong to the top tier, which has nothing above it.
    /// </summary>
    public bool CanUpgradeStadium() => LimitStadiumLevel() <= 30;

    /// <summary>The seats of a stadium level.</summary>
    public static int GetCapacity(int level)
    {
        if (level is >= 1 and <= maxStadiumLevel)
            return s_capacities[level - 1];

        // A level outside the table is logged and counts as no seats instead of throwing.
        Log.Error("Invalid stadium level");
        return 0;
    }

    public static int GetCapacity(int stadiumTier, int seatingTier) => GetCapacity(LevelOf(stadiumTier, seatingTier));

    /// <summary>The club's seats; if <paramref name="duringConstruction"/> is asked for, without those that are closed for building.</summary>
    public int GetCapacity(bool duringConstruction)
    {
        // The construction jobs are searched only when the caller asks for it.
        var isBuilding = duringConstruction && ConstructionController.Instance.JobExists(ClubID, ConstructionType.seating);
        return isBuilding ? GetCapacityDuringSeatingWork() : GetCapacity(LimitStadiumLevel());
    }

    /// <summary>A fifth of the ground is closed while seats are added.</summary>
    public int GetCapacityDuringSeatingWork() => GetCapacity(LimitStadiumLevel()) / 5 * 4;

    public bool CanUpgradeSeating(out int extraSeats, out int cost)
    {
        // Both results are 0 whenever the answer is no.
        extraSeats = cost = 0;
        if (GetSeatingTier() == SeatingTiers || !CanUpgradeStadium())
            return false;

        GetSeatingUpgradeDetails(GetSeatingTier() + 1, out extraSeats, out cost);
        return true;
    }

    public void GetSeatingUpgradeDetails(int toSeatingTier, out int extraSeats, out int cost)
    {
        // From level 13 to seating tier 4 this is 20,500 - 18,000 = 2,500 seats. A lower tier than
        // the present one gives a negative number.
        extraSeats = toSeatingTier == GetSeatingTier() ? 0 : GetCapacity(GetStadiumTier(), toSeatingTier) - GetCapacity(false);
        cost = GetSeatingUpgradeCost(toSeatingTier);
    }

    /// <summary>
    /// Each step costs the fanbase times the stadium tier: 500,000 fans in tier 4 pay 2,000,000 a
    /// step before rounding. The cast comes first so that the product can't overflow an int.
    /// </summary>
    public int GetSeatingUpgradeCost(int toSeatingTier) =>
        Cost((float)Fanbase * GetStadiumTier() * Math.Abs(toSeatingTier - GetSeatingTier()));

    /// <summary>
    /// The price grows with the fourth power of the tier: tier 2 gives 4^4 * 20,000 = 5,120,000
    /// before rounding, tier 3 already 25,920,000. The top tier is priced at 0.
    /// </summary>
    public int GetNewStadiumCost(int newTier) =>
        newTier == StadiumTiers ? 0 : Cost(Utils.RoundToIncrement(MathF.Pow(2 * newTier, 4) * 20_000, 1_000_000));

    public int GetFacilitiesUpgradeCost() => Cost((float)FacilitiesLevel * GetCapacity(false) * 60);

    public int GetTrainingGroundUpgradeCost() => Cost(TrainingLevel * 0.8f * Fanbase);

    public int GetAcademyUpgradeCost() => Cost(YouthLevel * 0.9f * Fanbase);

    public int GetFitnessUpgradeCost() => Cost(FitnessLevel * 0.9f * Fanbase);

    public int GetMedicalUpgradeCost() => Cost(MedicalLevel * 0.9f * Fanbase);

    /// <summary>Whether something that the club lacks can be built with what is left for transfers.</summary>
    public bool CanAffordUpgrade()
    {
        var budget = _financeController.GetRemainingTransferBudget(true);
        var stadium = StadiumIndex();
        // The stadium index is the tier less one, so a training ground or facilities qualify only
        // while their level is below the stadium's tier. The academy is measured against the
        // training ground instead. A cost equal to the budget is too much.
        return stadium >= TrainingLevel && TrainingLevel < FacilityTiers && GetTrainingGroundUpgradeCost() < budget
            || YouthLevel < TrainingLevel && GetAcademyUpgradeCost() < budget
            || stadium >= FacilitiesLevel && FacilitiesLevel < FacilityTiers && GetFacilitiesUpgradeCost() < budget
            || GetSeatingTier() < SeatingTiers && GetSeatingUpgradeCost(GetSeatingTier() + 1) < budget;
    }

    /// <summary>The share of the fanbase that wants to see a home game.</summary>
    public float FanDesire
    {
        get
        {
            // At the user's club, price and confidence decide, and the season's results don't
            // enter directly.
            if (HasUser && User._club == ClubID)
                return GetFanDesireForPlayerClub(User.GatePrice);

            // Ten wins, five draws and eight defeats give 1 + 0.005 + 0.04 - 0.04 = 1.005. The
            // clamp keeps a long season from moving demand by more than -15 or +5 percent.
            var form = 1 + 0.001f * _seasonStats.drawn + 0.004f * _seasonStats.won - 0.005f * _seasonStats.lost;
            return 0.0225f * Math.Clamp(form, 0.85f, 1.05f);
        }
    }

    public float GetFanDesireForPlayerClub(int priceLevel)
    {
        // This is the rate of level 100, kept when the price level isn't in the table.
        var desire = 0.0225f;
        foreach (var row in s_fanDesire)
        {
            if (row.PriceLevel == priceLevel)
                desire = row.Desire;
        }
        // Confidence of 40 leaves the rate as it is, 60 adds a tenth, and 0 or no user takes a
        // fifth off.
        return desire * (0.8f + 0.005f * (HasUser ? User.FansConfidenceInManager : 0));
    }

    /// <summary>
    /// Demand isn't capped at the ground's capacity; callers must do that.
    /// </summary>
    public int GetTicketDemand() => (int)(FanDesire * Fanbase);

    public int GetTicketDemand(int priceLevel) => (int)(GetFanDesireForPlayerClub(priceLevel) * Fanbase);

    /// <summary>The price level at which most fans want a ticket.</summary>
    public int GetOptimalTicketPrice()
    {
        var (best, mostFans) = (80, 0);
        foreach (var (priceLevel, _) in s_fanDesire)
        {
            // Heads are compared, not income. A tie keeps the cheaper level, and 80 stands if
            // nobody wants a ticket.
            var fans = GetTicketDemand(priceLevel);
            if (fans > mostFans)
                (best, mostFans) = (priceLevel, fans);
        }
        return best;
    }

    /// <summary>
    /// Facilities of level 4 under a commercial manager rated 80 bring 8 a head; without one they
    /// bring nothing.
    /// </summary>
    public float GetMatchdayRevenuePerHead(int facilitiesLevel) =>
        facilitiesLevel * 2.5f * (GetStaffMember(StaffType.CommercialManager)?.Rating ?? 0) / 100;

    public float GetMatchdayRevenuePerHead() => GetMatchdayRevenuePerHead(FacilitiesLevel);

    /// <summary>How full it is when all who want a ticket come.</summary>
    public string GetStadiumRatingString(bool includePrefix)
    {
        // Seats closed for building still count here. Demand of 9,000 for 12,000 seats reads as
        // 75.
        var rating = Utils.StringFormat(ScriptLocalization.StadiumFull, (int)MathF.Min(100, 100f * GetTicketDemand() / GetCapacity(false)));
        return includePrefix ? Utils.StringFormat(ScriptLocalization.ClubsStadiumRatedAs, rating) : rating;
    }

    public string GetStadiumFacilitiesRatingString(bool includePrefix) =>
        FacilityRating(FacilitiesLevel, includePrefix ? ScriptLocalization.FacilitiesAtStadiumRatedAs : null);

    public string GetTrainingGroundRatingString(bool includePrefix) =>
        FacilityRating(TrainingLevel, includePrefix ? ScriptLocalization.ClubsTrainingGroundRatedAs : null);

    public string GetAcademyRatingString(bool includePrefix) =>
        FacilityRating(YouthLevel, includePrefix ? ScriptLocalization.ClubsAcademyFacilitiesRatedAs : null);

    public string GetFitnessFacilitiesRatingString(bool includePrefix) =>
        FacilityRating(FitnessLevel, includePrefix ? ScriptLocalization.ClubsAcademyFacilitiesRatedAs : null);

    public string GetMedicalFacilitiesRatingString(bool includePrefix) =>
        FacilityRating(MedicalLevel, includePrefix ? ScriptLocalization.ClubsAcademyFacilitiesRatedAs : null);

    /// <summary>The ground's name, or that of the company that bought the right to name it.</summary>
    public string GetGroundName()
    {
        // Only the user's club can show a sponsor's name; without a sponsor found, the ground
        // keeps its own.
        if (!IsUsersClub || Sponsor.Find(_financeController.GetSponsor(SponsorshipType.NamingRights)) is not { } sponsor)
            return Ground;

        return Utils.StringFormat(ScriptLocalization.SponsorStadiumName, sponsor.Name);
    }

    /// <summary>
    /// The reverse of GetStadiumTier and GetSeatingTier: tier 3 with seating tier 3 is 2 * 5 + 3 =
    /// 13. A seating tier above 5 would spill into the next stadium tier.
    /// </summary>
    private static int LevelOf(int stadiumTier, int seatingTier) => (stadiumTier - 1) * SeatingTiers + seatingTier;

    private static int Cost(float amount) => (int)Utils.RoundToSignificantFigure(amount);

    /// <summary>
    /// The capped level is written back, so even the getters that call this can change
    /// StadiumLevel.
    /// </summary>
    private int LimitStadiumLevel() => StadiumLevel = Math.Min(StadiumLevel, maxStadiumLevel);

    private int StadiumIndex() => (LimitStadiumLevel() - 1) / SeatingTiers;

    /// <summary>
    /// A level below the present one is ignored, which is why neither setter can shrink the ground.
    /// </summary>
    private void RaiseStadiumLevel(int level) => StadiumLevel = Math.Max(LimitStadiumLevel(), Math.Min(level, maxStadiumLevel));

    private string FacilityRating(int level, string? sentence)
    {
        // A building is adequate when its level is at least the stadium's tier: in tier 3, level 3
        // is enough and level 2 isn't.
        var rating = level > StadiumIndex() ? ScriptLocalization.Adequate : ScriptLocalization.Inadequate;
        return sentence is null ? rating : Utils.StringFormat(sentence, rating);
    }
}
