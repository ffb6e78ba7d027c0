/*
 * Keeps the career choice up to date and handles leaving the game from it. OnShow subscribes to
 * the user's badge and balance and then fills everything once through OnBadgeChanged, which ends
 * in ShowPrice. Both the back key and the quit button lead to AskToQuit.
 */
namespace Pitchwright.Game;

/// <summary>The three ways to a first club: a vacancy, any club for coins, or one of the user's own.</summary>
public sealed partial class CareerOptionsPanel : BasePanel
{
    private static JobsScreen_Panel Jobs => PanelManager.Instance.Get<JobsScreen_Panel>()!;

    public void OnBadgeChanged()
    {
        _you.Show(User._avatar, $"{User._firstName} {User._lastName}", User.GetCoachingLevelString());
        _playerRating.Rating = User.GetRating();
        ShowPrice();
    }

    protected internal override bool OnBackKey()
    {
        AskToQuit();
        return true;
    }

    protected override void OnShow()
    {
        Listen(User.BadgeChanged, OnBadgeChanged);
        Listen(User.BalanceChanged, ShowPrice);
        OnBadgeChanged();
    }

    private static int AnyClubPrice => StoreManager.GetBasePrice(StoreManager.PurchaseID.ChooseAnyClubMode);

    /// <summary>
    /// Once the mode is bought the button invites the user to pick a club and has no icon; before
    /// that it shows the price with a coin.
    /// </summary>
    private void ShowPrice() => (_anyClubBtn.Text, _anyClubBtn.Icon) = User.AnyClubModePurchased
        ? (ScriptLocalization.NewCareerPickClub, null)
        : (Utils.StringFormat(ScriptLocalization.UnlockForCoins, AnyClubPrice), Icons.Coin);

    /// <summary>
    /// Only asks: the game quits when the question calls OnDoQuit.
    /// </summary>
    private void AskToQuit() => PanelManager.Instance.Ask(new Question(ScriptLocalization.QuitWarning, ScriptLocalization.NewCareerNotSaved, OnDoQuit));

    private void OnDoQuit()
    {
        Log.Info("Quit App");
        Stage!.Device.Quit();
    }
}
