/*
 * Sums up one area for the overview cards. It is given the order for the next level and works back
 * from it to the present one, while the caller supplies the texts that differ between areas.
 */
namespace Pitchwright.Game;

/// <summary>An area's level in words and as a bar, what is thought of it, and the price of the next one.</summary>
public sealed class LevelSummary : Column
{
    private readonly Label _level = new() { Weight = FontWeight.Bold, Grow = 1, Fit = true, SmallestFontSize = 11 };
    private readonly SegmentedBar _bar = new() { Segments = Club.GetMaxFacilityTier(), Width = 110, Height = 8, Firm = true };
    private readonly Label _rating = new() { Colour = Theme.Quiet, Wrap = true, MinHeight = 22 };
    private readonly AmountRow _price = new();

    public LevelSummary()
    {
        Firm = true;
        Children = [new Row { Gap = Space.Row, Align = Align.Centre, MinHeight = 25, Children = [_level, _bar] }, _rating, _price];
    }

    public void Show(ConstructionOrder next, string levelFormat, string rating, string priceFormat)
    {
        // The order names the level to be built, so an order for level 4 means that the area
        // stands at 3.
        var level = next.Level - 1;
        _level.Text = Utils.StringFormat(levelFormat, level);
        // The bar has as many segments as there are facility tiers, so a higher level just fills
        // it.
        _bar.SetProgress(Math.Min(level, _bar.Segments), 0);
        _rating.Text = rating;
        // At the highest level of this type there is nothing to buy, and null is passed in place
        // of a price.
        _price.Show(priceFormat, level < Club.GetMaxLevel(next.Type) ? Utils.GetFormattedCurrency(next.Cost) : null);
    }
}
