/*
 * Makes a purchase card for one of the pop-up types. PurchaseOf turns the type into a PurchaseID
 * for the base class, which draws the card and calls Choose on a click; nothing is bought here,
 * since Choose only opens the PurchasePopup.
 */
using static Pitchwright.Simulation.StoreManager;

namespace Pitchwright.Game;

/// <summary>The card of an extra or an investment; a click asks whether to buy it.</summary>
public sealed class PurchasePopup_Button(PurchasePopup_Button.PopupTypes type) : PurchaseCard(PurchaseOf(type))
{
    public enum PopupTypes
    {
        FitnessCamp,
        MoraleCamp,
        LuxuryRetreat,
        SquadRehab,
        PRCampaign,
        FanbaseIncrease,
        BillionaireInvestment,
        LocalInvestment,
        GlobalInvestment,
        SupportersInvestment,
        CelebrityInvestment,
        ManagerAwayTrip,
        MultiMillionaireInvestment,
    }

    public void BringInPopup() => PanelManager.Instance.OfferPurchase(PurchaseID);

    protected override void Choose() => BringInPopup();

    protected override (string Name, string Description, string Effect) TextsOf(CurrencyPurchase purchase)
    {
        if (GetInvestmentPreview(PurchaseID) is not var (funds, wageCap, _))
            return (purchase._name, purchase._description, purchase._info);
        var money = Utils.StringFormat(ScriptLocalization.BoostsAvailableFundsAmount, Utils.GetFormattedCurrency(funds));
        // An investment that leaves the wage cap alone, with wageCap 0, shows the funds only.
        return (purchase._name, purchase._description, wageCap > 0 ? $"{money} · {Utils.StringFormat(ScriptLocalization.Wage_Cap_Boost, wageCap)}" : money);
    }

    /// <summary>
    /// Goes by name: FitnessCamp gives PurchaseID.FitnessCamp. The two names that are spelt
    /// differently there need their own cases, or Enum.Parse would throw as the card is made.
    /// Renaming a member of either enum can break this.
    /// </summary>
    private static PurchaseID PurchaseOf(PopupTypes type) => type switch
    {
        PopupTypes.SquadRehab => PurchaseID.SquadRehabilitation,
        PopupTypes.MultiMillionaireInvestment => PurchaseID.MultiMillionareInvestment,
        _ => Enum.Parse<PurchaseID>(type.ToString()),
    };
}
