namespace Pitchwright.Game;

/// <summary>Says how many coins the user has, or that they don't suffice, and leads to the ways of earning more.</summary>
public sealed partial class PurchaseCoinsPopUp : PopUp
{
    private bool notEnoughCoins;

    public void ShowPurchaseCoins(bool notEnoughCoinsError)
    {
        notEnoughCoins = notEnoughCoinsError;
        BringIn();
    }

    public override void Dismiss(bool calledByManager)
    {
        base.Dismiss(calledByManager);
        notEnoughCoins = false;
    }

    protected override void OnShow()
    {
        titleText.Term = notEnoughCoins ? ScriptTerms.NOTENOUGHCOINS : ScriptTerms.YourCoins;
        _balance.Text = Utils.StringFormat(ScriptLocalization.CoinsYouHave, User.GetCoinBalance());
    }
}
