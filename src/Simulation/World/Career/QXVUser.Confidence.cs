/*
 * Holds the trust values of the career and the ticket price, and guards how they change. The float
 * confidences that have an Adjust method are kept from 0 to 100 by it, while the whole-number ones
 * are plain fields. Changes of the board's confidence in the user go through
 * SetBoardConfidenceInYou, which also notes the size of the step. ResetConfidenceForNewJob puts
 * the values back to their start.
 */
namespace Pitchwright.Simulation;

/// <summary>How much board, fans and manager trust the user, from 0 to 100.</summary>
public sealed partial class QXVUser
{
    /// <summary>
    /// The range is kept by the methods below; a direct assignment bypasses it.
    /// </summary>
    public float FansConfidenceInYou;
    public float FansConfidenceInManager;
    public float BoardConfidenceInYou;
    public float BoardConfidenceInFinances;
    public float BoardConfidenceInManager;
    public float BoardMorale;

    /// <summary>The last change of <see cref="BoardConfidenceInYou"/>, which is what the chairman's mood shows.</summary>
    public float BoardMoraleChange;

    public int BoardConfidenceInStaff;
    public int ManagerConfidenceInYou;
    public int ManagerConfidenceInSquad;
    public int ManagerConfidenceInStaff;
    public int ManagerConfidenceInTransfers;
    public int ManagerConfidenceInTrainingFacilities;

    private int _gatePrice;

    /// <summary>The ticket price of home games in percent of the usual one.</summary>
    public int GatePrice
    {
        // 0 means not set yet: the first read stores Medium and returns it, so this getter can
        // change the user.
        get => _gatePrice == 0 ? _gatePrice = (int)GatePriceEnum.Medium : _gatePrice;
        set => _gatePrice = value;
    }

    public void AdjustFansConfidenceInYou(float confidenceChange) => Adjust(ref FansConfidenceInYou, confidenceChange);

    public void AdjustFansConfidenceInManager(float confidenceChange) => Adjust(ref FansConfidenceInManager, confidenceChange);

    /// <summary>
    /// Takes the setter's way instead of Adjust, or BoardMoraleChange would miss the step.
    /// </summary>
    public void AdjustBoardConfidenceInYou(float confidenceChange) => SetBoardConfidenceInYou(BoardConfidenceInYou + confidenceChange);

    public void SetBoardConfidenceInYou(float confidence)
    {
        var changed = Math.Clamp(confidence, 0, 100);
        // The change is measured after clamping: 95 plus 10 gives 100 and a change of 5. The right
        // side is worked out before either field is assigned, so it still sees the old confidence.
        // An equal value or NaN leaves the last change standing.
        if (!float.IsNaN(changed) && changed != BoardConfidenceInYou)
            (BoardMoraleChange, BoardConfidenceInYou) = (changed - BoardConfidenceInYou, changed);
    }

    public void AdjustBoardConfidenceInFinances(float confidenceChange) => Adjust(ref BoardConfidenceInFinances, confidenceChange);

    public void AdjustBoardConfidenceInManager(float confidenceChange) => Adjust(ref BoardConfidenceInManager, confidenceChange);

    public void ResetConfidenceForNewJob()
    {
        FansConfidenceInYou = FansConfidenceInManager = 75;
        BoardConfidenceInYou = BoardConfidenceInFinances = BoardConfidenceInManager = BoardMorale = 75;
        // The fields are set directly above, so the jump to 75 doesn't show as a change of mood.
        BoardMoraleChange = 0;
        BoardConfidenceInStaff = ManagerConfidenceInYou = ManagerConfidenceInTransfers = 75;
        ManagerConfidenceInSquad = ManagerConfidenceInStaff = ManagerConfidenceInTrainingFacilities = 0;
        GatePrice = (int)GatePriceEnum.Medium;
    }

    private static void Adjust(ref float value, float change)
    {
        // 98 plus 5 ends at 100, and 3 minus 10 at 0. Math.Clamp lets NaN through, hence the test
        // that keeps the old value.
        var changed = Math.Clamp(value + change, 0, 100);
        if (!float.IsNaN(changed))
            value = changed;
    }
}
