/*
 * Collects the user's choices for a new club and, in Create, writes them over an existing one. The
 * chosen country selects both the club to replace, the lowest rated in a bottom league, and the
 * row of starting values. Create then resets levels and finances, rebuilds stadium and squad, and
 * dismisses the leading staff before the staff rating is updated.
 */
namespace Pitchwright.Simulation;

/// <summary>A club of the user's own making. It takes the place of the weakest club of its country, but not before <see cref="Create"/>.</summary>
public sealed class ClubCreationData
{
    /// <summary>
    /// One row for each country, since Create takes the first match; the row order is also the
    /// order of Countries.
    /// </summary>
    private static readonly Start[] s_starts =
    [
        new(Country.England, 50_000, 1, 2, 1, 51, 56),
        new(Country.France, 150_000, 2, 1, 2, 52, 60),
        new(Country.Germany, 150_000, 1, 3, 1, 52, 60),
        new(Country.Italy, 150_000, 1, 3, 1, 52, 60),
        new(Country.Spain, 150_000, 1, 3, 1, 52, 60),
        new(Country.Portugal, 75_000, 1, 1, 1, 64, 69),
        new(Country.Netherlands, 200_000, 1, 1, 1, 64, 69),
        new(Country.Turkey, 150_000, 1, 1, 1, 64, 69),
        new(Country.Russia, 150_000, 1, 1, 1, 60, 66),
        new(Country.Scotland, 50_000, 1, 1, 1, 60, 65),
        new(Country.Brazil, 100_000, 1, 1, 1, 64, 69),
        new(Country.Argentina, 200_000, 1, 1, 1, 64, 69),
        new(Country.Mexico, 100_000, 1, 1, 1, 64, 69),
        new(Country.US, 400_000, 1, 1, 1, 64, 69),
    ];

    public Country country = Country.England;
    public string clubName = "";
    public string groundName = "";
    public Colour kitColor1 = new(1, 0, 0);
    public Colour kitColor2 = new(1, 1, 1);
    public int kitStyle = 1;
    public int selectedBadge;

    /// <summary>Where a club can be founded.</summary>
    public static IReadOnlyList<Country> Countries { get; } = [.. s_starts.Select(start => start.Country)];

    /// <summary>The club whose place it would take; none if the country has no league.</summary>
    public Club? Predecessor =>
        DataManager.Instance.Clubs.Where(club => club.Country == country && club._currentLeague is { _bottomLeague: true }).MinBy(club => club.GetClubRating());

    /// <summary>Takes the club over. Where there is none to take, nothing changes.</summary>
    public Club? Create()
    {
        // Both lookups come before the first write, so a country without a club or a row leaves
        // the world untouched.
        if (Predecessor is not { } club || Array.Find(s_starts, start => start.Country == country) is not { } start)
            return null;

        // The badge is stored on the user, while name, ground and kit go to the club.
        User._clubBadge = selectedBadge;
        (club.ClubName, club.Ground, club.KitStyle) = (clubName, groundName, kitStyle);
        (club.Color1, club.Color2) = (Utils.ColorToHex(kitColor1), Utils.ColorToHex(kitColor2));
        club.MedicalLevel = club.FacilitiesLevel = club.TrainingLevel = club.YouthLevel = club.FitnessLevel = 1;
        club.Fanbase = start.Fans;
        club._financeController.ClearBalance();
        club._financeController.CalculateBudgets();
        club.SetStadiumTier(start.StadiumTier, start.Seating);
        // Must follow the reset to 1 above, which would otherwise undo the 2 that France starts
        // with.
        club.FacilitiesLevel = start.Facilities;
        club._squadController.RandomizeRoster(start.WeakestPlayer, start.BestPlayer);
        foreach (var role in new[] { StaffType.Manager, StaffType.AssistantManager, StaffType.Coach })
            club._staffController.Fire(club.GetStaffMember(role), severance: false, retiring: false, firedByBoard: false);
        // Runs after the dismissals, so contracts restart today only for those then employed; the
        // expiry dates are passed on as they were.
        foreach (var member in club._staffController.GetEmployees())
            member.SetContract(Today, member.GetContractExpiry());
        club._financeController.WaiveFeesOverBudget(fundsBefore: 0);
        club.UpdateStaffRating();
        return club;
    }

    /// <summary>
    /// The numbers in s_starts are positional, so a swap would compile unnoticed. Spain reads as
    /// 150,000 fans, tier 1, seating 3, facilities 1 and players from 52 to 60.
    /// </summary>
    private sealed record Start(Country Country, int Fans, int StadiumTier, int Seating, int Facilities, int WeakestPlayer, int BestPlayer);
}
