/*
 * Shows four sums side by side, each in a box with its amount above its name, for the user's own
 * contract or for an offer.
 */
namespace Pitchwright.Game;

/// <summary>What a contract pays the user, in coins: the wage and the three bonuses.</summary>
public sealed class PayFigures : Row
{
    /// <summary>
    /// The sums are written into the labels here and not kept, so a change in pay calls for a new
    /// instance.
    /// </summary>
    public PayFigures(int monthWage, int winBonus, int drawBonus, int hitTargetBonus)
    {
        (Gap, Firm) = (Space.Row, true);
        Children =
        [
            Sum(ScriptTerms.PayMonthly, monthWage),
            Sum(ScriptTerms.WinBonus, winBonus),
            Sum(ScriptTerms.DrawBonus, drawBonus),
            Sum(ScriptTerms.HitTargets, hitTargetBonus),
        ];
    }

    /// <summary>
    /// Takes the sums from an offer in the order the constructor expects; all four are plain
    /// integers, so a swap would go unnoticed by the compiler.
    /// </summary>
    public static PayFigures Of(JobOffer offer) => new(offer.MonthlyWage, offer.WinBonus, offer.DrawBonus, offer.HitTargetBonus);

    /// <summary>
    /// Each box grows equally, and text too wide for its share shrinks to a smallest size.
    /// </summary>
    private static Column Sum(string term, int coins) => new()
    {
        Grow = 1,
        Padding = (Space.Row + 2, Space.Row),
        Corners = Corner.Control,
        Background = Theme.Ink.WithAlpha(0.4f),
        Children =
        [
            new Row
            {
                Gap = 6,
                Align = Align.Centre,
                Children =
                [
                    new Image { Sprite = Icons.Coin, Size = new(16), Tint = Theme.Coins },
                    new Label { Text = Utils.GetFormattedCoins(coins), FontSize = 18, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Small },
                ],
            },
            new TermLabel(term) { FontSize = Letter.Small, Colour = Theme.Quiet, Fit = true, SmallestFontSize = 10 },
        ],
    };
}
