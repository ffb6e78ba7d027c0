/*
 * Lays out the pop-up of coaching badges and makes the card for each level. BuildCard places the
 * grid; BadgeCard compares a level with the one the user holds, and ends the card with Offer for a
 * higher level or with Standing for the rest.
 */
namespace Pitchwright.Game;

public sealed partial class UpgradeCoachingBadgePopUp
{
    private readonly Grid _badges = new() { Gap = Space.Row + 2 };

    protected override float CardWidth => Stage!.IsPortrait ? 620 : 1040;

    protected override IReadOnlyList<Element> BuildCard()
    {
        // On a wide screen there is a column for each level up to Highest, so the badges stand in
        // one row.
        _badges.Columns = Stage!.IsPortrait ? 3 : CoachingBadges.Highest;
        return
        [
            new Column
            {
                Gap = Space.Tight,
                Children = [Heading(ScriptTerms.ViewCoachingBadges), new TermLabel(ScriptTerms.BadgesExplained) { Colour = Theme.Quiet, Wrap = true }],
            },
            _badges,
            Buttons(new PushButton { Term = ScriptTerms.NotNow, Kind = ButtonKind.Quiet, Clicked = Dismiss }),
        ];
    }

    /// <summary>
    /// With level 2 held, badge 1 is faded and marked as passed, badge 2 has the green border, and
    /// badge 3 gets a price and a button.
    /// </summary>
    private Card BadgeCard(int level)
    {
        // Read as the card is made, so a card goes on showing the old standing until it is made
        // anew.
        var held = User.GetCoachingLevel();
        return new Card
        {
            Border = level == held ? Theme.Good : Theme.Edge,
            Children =
            [
                new Image { Sprite = RewardArt.Badge(level), Height = 132, Opacity = level < held ? 0.4f : 1 },
                new Label
                {
                    Text = Staff.GetCoachingStringForLevel(level)!,
                    FontSize = Letter.Lead,
                    Weight = FontWeight.Bold,
                    TextAlign = Align.Centre,
                    Fit = true,
                    SmallestFontSize = 11,
                },
                .. level > held ? Offer(level) : [new Element { Grow = 1 }, Standing(level == held)],
            ],
        };
    }

    /// <summary>
    /// Made for each level above the held one, not only for the next.
    /// </summary>
    private Element[] Offer(int level)
    {
        var price = new CoinPrice { Justify = Align.Centre, Height = 30 };
        // Set once: no field keeps this price, unlike the agents' cost array, so a changed price
        // needs a new card.
        price.ShowPrice(CoachingBadges.PriceOf(level));
        return
        [
            new Label
            {
                Text = EffectOf(level),
                Colour = Theme.Good,
                Weight = FontWeight.Medium,
                TextAlign = Align.Centre,
                Fit = true,
                SmallestFontSize = 11,
            },
            price,
            new PushButton { Term = ScriptTerms.BadgeTake, Deliberate = true, Clicked = () => OnDoUpgrade(level) },
        ];
    }

    /// <summary>
    /// Only reached for the held level and those below it, so false means passed.
    /// </summary>
    private static TermLabel Standing(bool isHeld) => new(isHeld ? ScriptTerms.BadgeYours : ScriptTerms.BadgePassed)
    {
        Height = 42,
        Colour = isHeld ? Theme.Good : Theme.Faint,
        Weight = FontWeight.Medium,
        TextAlign = Align.Centre,
    };
}
