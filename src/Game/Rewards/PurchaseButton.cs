namespace Pitchwright.Game;

/// <summary>A card that buys with one click and no question. The terms are for a purchase that has no texts of its own.</summary>
public sealed class PurchaseButton(StoreManager.PurchaseID id, string nameTerm, string descriptionTerm, string effectTerm) : PurchaseCard(id)
{
    /// <summary>Long enough for a double click to buy once.</summary>
    private const float SecondsOfRest = 0.5f;

    public void PurchaseProduct()
    {
        if (!StoreManager.MakeCurrencyPurchase(PurchaseID))
        {
            Log.Info("Can't afford");
            StoreManager.TellRefusal(PurchaseID);
            return;
        }
        SoundManager.Get().PlaySoundEffect(SFX.rewardGiven);
        UIManager.Instance.LockInput().Release(SecondsOfRest);
    }

    protected override void Choose() => PurchaseProduct();

    protected override (string Name, string Description, string Effect) TextsOf(StoreManager.CurrencyPurchase purchase) =>
        (Localization.Text(nameTerm), Localization.Text(descriptionTerm), Localization.Text(effectTerm));
}
