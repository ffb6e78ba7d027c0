/*
 * Opens the pop-ups for buying and for rewards, and handles pictures of the screen. A picture is
 * taken by a coroutine, and the answer to a share comes back through ShowShared; both use
 * _shareNotice, the line on show from the last share.
 */
using SkiaSharp;

namespace Pitchwright.Game;

public sealed partial class PanelManager
{
    private ShareNotice? _shareNotice;

    /// <summary>Asks whether to buy an extra or an investment.</summary>
    public void OfferPurchase(StoreManager.PurchaseID id) => Open<PurchasePopup>("Purchase popup does not exist", popUp => popUp.SetPurchaseType(id));

    public void OfferScoutSpeedUp(PlayingPosition position) =>
        Open<ScoutSpeedupPurchase_Popup>("Scout speed-up popup does not exist", popUp => popUp.SetSearch(position));

    public void ShowBuyCoinsPanel(bool notEnoughCoinsError) =>
        Found(Get<PurchaseCoinsPopUp>(), "Purchase Coins Panel does not exist")?.ShowPurchaseCoins(notEnoughCoinsError);

    public void ShowReward(Reward reward)
    {
        // Honours have a stage of their own; other rewards go to the stage that pays coins.
        RewardStage? stage = reward.IsHonour() ? Get<BadgeAchievementRewardPopUp>() : Get<RewardsPopUp>();
        stage?.ShowReward(reward);
    }

    public void CaptureScreen(Action<byte[]> done) => Start(Capture(done));

    public void ShowShared(ServiceAnswer answer)
    {
        // The old line goes even if the new answer has no message.
        _shareNotice?.Destroy();
        if (answer.Message.Length == 0)
            return;
        if (answer.Succeeded)
            Add(_shareNotice = new ShareNotice(answer.Message));
        else
            ShowWarning(ScriptLocalization.SharedNot, answer.Message);
    }

    /// <summary>The line about the last picture doesn't belong into the next.</summary>
    private IEnumerator Capture(Action<byte[]> done)
    {
        _shareNotice?.Active = false;
        // The frame has to be drawn to its end first, or the picture would still have the notice
        // in it.
        yield return Wait.EndOfFrame;
        using var picture = Stage!.Picture();
        using var pixels = picture.PeekPixels();
        using var file = pixels.WithAlphaType(SKAlphaType.Opaque).Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 2))
            ?? throw new InvalidOperationException("The screen could not be made into a picture.");
        // ToArray copies the bytes, so they outlive the picture and the file disposed of here.
        done(file.ToArray());
    }
}
