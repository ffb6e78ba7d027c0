namespace Pitchwright.Game;

/// <summary>The stage on which a reward is presented: the prize on a podium under the floodlights, a few large words and one button.</summary>
public abstract partial class RewardStage : BasePanel
{
    public override Attention Holds => Attention.Reward;

    protected Reward showReward { get; private set; } = new();

    public void ShowReward(Reward reward)
    {
        showReward = reward;
        BringIn();
    }

    public abstract void OnClaimReward();

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (IsActive())
            Stage!.Input.Focus = Claim;
    }

    /// <summary>There is no way out but the claim.</summary>
    protected internal override bool OnBackKey()
    {
        OnClaimReward();
        return true;
    }

    protected override void OnShow()
    {
        _floodlights.SetClub(MyClub);
        _podium.Sprite = RewardArt.Podium;
        _clubBadge.Active = MyClub is not null;
        _clubBadge.SetBadge(MyClub);
        Balance.Amount = User.GetCoinBalance();
    }

    /// <summary>The picture stands on the podium, as high as asked; below it come the large words, then the smaller ones.</summary>
    protected void Present(Sprite? picture, float height, string headline, string line)
    {
        (_prize.Sprite, _headline.Text, _line.Text) = (picture, headline, line);
        _prize.Size = new(picture is null ? 0 : height * picture.Width / picture.Height, height);
    }
}
