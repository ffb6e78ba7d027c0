using static Pitchwright.Simulation.AchievementList;
using static Pitchwright.Simulation.AchievementManager;

namespace Pitchwright.Game;

/// <summary>The row of one achievement: what it takes, what it pays, and the button that claims it.</summary>
public sealed class AchievementEntry : ManagedScrollItem
{
    private readonly Image icon = new() { Size = new(30, 40), Firm = true };
    private readonly Label howToObtain = new() { FontSize = Letter.Lead, Grow = 1, Wrap = true, MaxLines = 2 };
    private readonly Label standardRewardText = new() { Weight = FontWeight.Bold, Firm = true };
    private readonly CoinPrice coinRewardText = new();
    private readonly PushButton rewardButton;
    private Achievement achievement;

    public AchievementEntry(Action<Achievement> claim)
    {
        (Height, Corners, Padding) = (56, Corner.Control, new(Space.Card, 0, Space.Page, 0));
        rewardButton = new PushButton
        {
            Term = ScriptTerms.RewardClaim,
            Kind = ButtonKind.Filled,
            Height = 38,
            Width = 100,
            Firm = true,
            Clicked = () => claim(achievement),
        };
        Children = [new Row { Gap = Space.Card, Align = Align.Centre, Children = [icon, howToObtain, standardRewardText, coinRewardText, rewardButton] }];
    }

    /// <summary>How points of the managerial rating are written.</summary>
    public static string Tactical(float points) => Utils.StringFormat(ScriptLocalization.RewardTactical, points);

    public override void UpdateData(IListData data)
    {
        (achievement, var standing) = (Item)data;
        var (type, amount) = (Instance.GetAchievementRewardType(achievement), Instance.GetAchievementRewardAmount(achievement));
        var isClaimed = standing == Standing.Claimed;
        (icon.Sprite, icon.Tint) = (RewardArt.Medal, standing == Standing.Open ? Theme.Faint.WithAlpha(0.45f) : Colour.White);
        howToObtain.Text = standing == Standing.ToClaim ? Instance.GetAchievementWonString(achievement) : Instance.GetAchievementObtainString(achievement);
        standardRewardText.Active = isClaimed || type == AchievementRewardType.Tactical;
        (standardRewardText.Text, standardRewardText.Colour) = isClaimed
            ? (ScriptLocalization.AchievementCompleted, Theme.Good)
            : (Tactical(amount), Theme.Information);
        (coinRewardText.Active, coinRewardText.Amount) = (!isClaimed && type == AchievementRewardType.Coins, (int)amount);
        rewardButton.Active = standing == Standing.ToClaim;
        Background = standing switch
        {
            Standing.ToClaim => Theme.Coins.WithAlpha(0.14f),
            Standing.Claimed => Theme.Good.WithAlpha(0.12f),
            _ => Theme.Card,
        };
    }

    public sealed record Item(Achievement Achievement, Standing Standing) : IListData;
}
