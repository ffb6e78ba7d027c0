namespace Pitchwright.Game;

/// <summary>The picture of a purchase on a plate of its own shade.</summary>
public sealed class PurchasePicture : Element
{
    private readonly Image _picture = new() { Place = Place.Fill };

    public PurchasePicture()
    {
        (Corners, Padding) = (Corner.Control, 6);
        Children = [_picture];
    }

    public void Show(StoreManager.PurchaseID id)
    {
        var shade = Colour.Rgb(id switch
        {
            StoreManager.PurchaseID.FitnessCamp or StoreManager.PurchaseID.SquadRehabilitation => 0x1F5560,
            StoreManager.PurchaseID.MoraleCamp or StoreManager.PurchaseID.CelebrityInvestment or StoreManager.PurchaseID.BoostReputation => 0x41397A,
            StoreManager.PurchaseID.PRCampaign or StoreManager.PurchaseID.FanbaseIncrease or StoreManager.PurchaseID.SupportersInvestment => 0x5C3A5A,
            _ => 0x27507F,
        });
        (Background, _picture.Sprite) = (Fill.Down(shade, Colour.Lerp(shade, Theme.Page, 0.55f)), RewardArt.Purchase(id));
    }

    /// <summary>The picture takes the room that there is, and asks for none.</summary>
    protected override Vector2 Measure(float width, float height) => Vector2.Zero;
}
