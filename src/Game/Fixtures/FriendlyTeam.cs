/*
 * Fills a clickable tile from one FriendlyOffer: the badge on the left, and the club's name, its
 * country and league, and the price beside it. It is all set in the constructor, so a changed
 * offer needs a new tile.
 */
namespace Pitchwright.Game;

/// <summary>One opponent for the friendly, on its own colour, with its price.</summary>
public sealed class FriendlyTeam : ClickArea
{
    public FriendlyTeam(FriendlyOffer offer)
    {
        var club = offer.Club;
        var badge = new ClubBadge { Size = new(76, 84) };
        badge.SetBadge(club);
        var cost = new CoinPrice();
        // Filled even for a free offer, but placed on the tile only when the price is above zero;
        // otherwise the word for free stands there.
        cost.ShowPrice(offer.Price);
        (Padding, Corners, Border) = ((Space.Page, 6), Corner.Card, Theme.Edge);
        Background = Fill.Slanted(ClubTheme.Of(club).WithAlpha(0.7f), Theme.Page);
        // A club without a current league gets an empty label beside its flag.
        var words = new Column
        {
            Grow = 1,
            Gap = 4,
            Children =
            [
                new Label { Text = club.ClubName, FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body },
                new Row
                {
                    Gap = Space.Row,
                    Align = Align.Centre,
                    Children = [CountryDropDown.Flag(club.Country), new Label { Text = club._currentLeague?.Name() ?? "", Grow = 1 }],
                },
                offer.Price > 0 ? cost : new TermLabel(ScriptTerms.FriendlyFree) { FontSize = Letter.Lead, Weight = FontWeight.Bold, Colour = Theme.Good },
            ],
        };
        Children = [new Row { Gap = Space.Page, Align = Align.Centre, Children = [badge, words] }];
    }
}
