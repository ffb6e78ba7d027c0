/*
 * Fills the shirt, the deal cards and the three sums from the books at each refresh.
 */
namespace Pitchwright.Game;

/// <summary>The club's shirt with the name on it, and its five deals with sponsors.</summary>
public sealed partial class CommercialSponsorshipPanel() : FinanceTab(ScreenID.Sponsors)
{
    protected override void Show(Club club, FinanceController books)
    {
        _kit.SetKit(club);
        _badge.SetBadge(club);
        _shirtSponsor.Sponsor = books.GetSponsor(SponsorshipType.ShirtS);
        foreach (var card in _deals)
            card.Show(books);

        // Advertising is what remains of the whole after the deals: 10 million less 7 million
        // shows 3 million. Adding as long keeps the sum from overflowing.
        var (all, deals) = (books.GetSponsorshipRevenue(SponsorshipType.max, true), _deals.Sum(card => (long)books.GetSponsorshipRevenue(card.Type, true)));
        (_sponsorshipRevenue.Text, _mainSponsorsRevenue.Text, _adRevenue.Text) = (Money(all), Money(deals), Money(all - deals));
    }
}
