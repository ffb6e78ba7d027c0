namespace Pitchwright.Game;

public sealed partial class EarnCoins_Panel
{
    private readonly CoinPrice TwitterShareReward = new();
    private readonly Grid _bonuses = new() { Columns = 2, CellHeight = 34, Gap = 6 };
    private readonly TermLabel _noOffers = new(ScriptTerms.EarnNoOffers) { Colour = Theme.Quiet, Wrap = true };
    private readonly TermLabel _achievements = new(ScriptTerms.EarnAchievements) { Colour = Theme.Quiet, Wrap = true };
    private Element TwitterShareButton = null!;
    private Element FBShareButton = null!;
    private Element _like = null!;
    private Element _video = null!;

    protected override float CardWidth => 680;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Row
        {
            Gap = Space.Card,
            Align = Align.Centre,
            Children =
            [
                new Image { Sprite = RewardArt.Coins, Size = new(66, 56) },
                new TermLabel(ScriptTerms.Earn_Coins) { FontSize = Letter.Headline, Weight = FontWeight.Bold, Grow = 1 },
                new CoinsPill(),
            ],
        },
        new Card
        {
            Gap = Space.Card,
            Children =
            [
                TwitterShareButton = new TopicRow(Icons.Share, ScriptTerms.Share_Game, new TermLabel(ScriptTerms.EarnPostText),
                    TwitterShareReward, new PushButton { Term = ScriptTerms.EarnCopy, Kind = ButtonKind.Quiet, Firm = true, Clicked = TwitterShare }),
                FBShareButton = new TopicRow(Icons.Social, ScriptTerms.EarnLink, new TermLabel(ScriptTerms.EarnLinkText),
                    new PushButton { Term = ScriptTerms.EarnCopy, Kind = ButtonKind.Quiet, Firm = true, Clicked = FBShare }),
                _like = new TopicRow(Icons.Heart, ScriptTerms.EarnLike, new TermLabel(ScriptTerms.EarnLikeText),
                    new PushButton { Term = ScriptTerms.EarnVisit, Kind = ButtonKind.Quiet, Firm = true, Clicked = FBLike }),
                _video = new TopicRow(Icons.Play, ScriptTerms.EarnVideo, new TermLabel(ScriptTerms.EarnVideoText), new AdButton()) { Active = false },
                _noOffers,
            ],
        },
        new Column
        {
            Gap = Space.Row,
            Children = [new Caption(ScriptTerms.EarnByPlay), _bonuses, _achievements],
        },
        Buttons(new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, MinWidth = 120, Clicked = Dismiss }),
    ];

    private static Row Bonus(string term, int? coins) => new()
    {
        Padding = (12, 0),
        Gap = Space.Row,
        Align = Align.Centre,
        Background = Theme.Card,
        Corners = Corner.Small,
        Children =
        [
            new TermLabel(term) { Grow = 1, Fit = true, SmallestFontSize = 11 },
            coins is { } amount
                ? new CoinPrice { Amount = amount, FontSize = Letter.Body }
                : new TermLabel(ScriptTerms.EarnByContract) { Colour = Theme.Quiet },
        ],
    };
}
