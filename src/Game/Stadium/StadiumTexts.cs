/*
 * Turns days, prices, orders and finished jobs into the wording that the stadium's screens share;
 * it holds no state. Weeks rounds up, so 7 days give 1, 8 give 2 and 0 give 0. Result treats the
 * level of a seating job as a tier and turns it into a number of seats for the club's present
 * stadium tier. Its last case serves medical work but also catches any type without a case of its
 * own, so a new type needs one. Refusal likewise gives an empty text for a reason it does not
 * list, and a button would then rest without an explanation.
 */
namespace Pitchwright.Game;

/// <summary>What several screens of the stadium say in the same words.</summary>
internal static class StadiumTexts
{
    /// <summary>A week that is begun counts.</summary>
    public static int Weeks(int days) => (days + 6) / 7;

    /// <summary>
    /// For prices paid in coins; prices in money go through Utils.GetFormattedCurrency instead.
    /// </summary>
    public static string Coins(int coins) => Utils.StringFormat(ScriptLocalization.BuildingCoins, coins);

    /// <summary>
    /// Building draws on the same figure as transfers: the funds shown are what remains of the
    /// transfer budget.
    /// </summary>
    public static string Funds(Club club) =>
        Utils.StringFormat(ScriptLocalization.AvailableFundsAmount, Utils.GetFormattedCurrency(club._financeController.GetRemainingTransferBudget(true)));

    /// <summary>What stands when a job is done.</summary>
    public static string Result(Club club, ConstructionType type, int level) => type switch
    {
        ConstructionType.stadium => Utils.StringFormat(ScriptLocalization.UpgradeStadiumToLevel, level),
        ConstructionType.seating => Utils.StringFormat(ScriptLocalization.UpgradeSeatingCapacity, Club.GetCapacity(club.GetStadiumTier(), level)),
        ConstructionType.facilities => Utils.StringFormat(ScriptLocalization.UpgradeStadiumFacilitiesLevel, level),
        ConstructionType.trainingGround => Utils.StringFormat(ScriptLocalization.UpgradeTrainingGroundLevel, level),
        ConstructionType.academy => Utils.StringFormat(ScriptLocalization.UpgradeAcademyLevel, level),
        ConstructionType.fitness => Utils.StringFormat(ScriptLocalization.UpgradeFitnessLevel, level),
        _ => Utils.StringFormat(ScriptLocalization.UpgradeMedicalLevel, level),
    };

    /// <summary>Why a button rests; empty if nothing is in the way.</summary>
    public static string Refusal(ConstructionOrder order) => order.Refusal switch
    {
        BuildRefusal.AlreadyBuilding => ScriptLocalization.BuildingUnderWay,
        BuildRefusal.FullyUpgraded => ScriptLocalization.FullyUpgraded,
        BuildRefusal.NeedsLargerStadium => Utils.StringFormat(ScriptLocalization.RequiresStadiumLevel, order.Level),
        BuildRefusal.NeedsAcademyFirst => ScriptLocalization.MustUpgradeYouthAcademyFirst,
        BuildRefusal.NeedsTrainingGroundFirst => ScriptLocalization.MustUpgradeTrainingGroundFirst,
        BuildRefusal.NeedsSeatsFirst => ScriptLocalization.BuildingSeatsFirst,
        _ => "",
    };
}
