/*
 * Builds the sponsors page: the shirt with its badge and sponsor on one side and the deal cards on
 * the other, or one above the other when upright. The elements are fields because Show fills them
 * again at each refresh, while BuildPage only arranges them.
 */
namespace Pitchwright.Game;

public sealed partial class CommercialSponsorshipPanel
{
    /// <summary>
    /// The badge and the shirt sponsor are offset in fixed units within a square of this side, so a
    /// new size needs new offsets for both.
    /// </summary>
    private const float ShirtSide = 390;

    private readonly KitColorer _kit = new() { Size = new(ShirtSide) };
    private readonly ClubBadge _badge = new() { Place = Place.TopCentre, Size = new(36, 40), AnchoredPosition = new(52, -92) };
    private readonly SponsorLogo _shirtSponsor = new() { Place = Place.TopCentre, Size = new(162, 48), AnchoredPosition = new(0, -158) };
    private readonly Label _sponsorshipRevenue = Large(Letter.Title), _mainSponsorsRevenue = Large(Letter.Title), _adRevenue = Large(Letter.Title);

    /// <summary>
    /// Show walks this same array to fill the cards and to add up the deals. A type left out here
    /// would have its money counted as advertising.
    /// </summary>
    private readonly SponsorDealCard[] _deals =
        [new(SponsorshipType.ShirtS), new(SponsorshipType.Kit), new(SponsorshipType.Partner1), new(SponsorshipType.Partner2), new(SponsorshipType.Partner3)];

    protected override Element BuildPage() => Flow(BuildShirt(), new Column { Grow = 1, Gap = 10, Children = _deals });

    private Column BuildShirt() => new()
    {
        Width = IsUpright ? null : 500,
        Height = IsUpright ? 500 : null,
        Clips = true,
        Corners = Corner.Card,
        Background = Card.Surface,
        Children =
        [
            new Element
            {
                // The picture takes the room that the firm row of sums below leaves.
                Grow = 1,
                Clips = true,
                Children =
                [
                    new Floodlights { Dim = 0.45f },
                    new Element { Place = Place.Centre, Size = new(ShirtSide), Children = [_kit, _badge, _shirtSponsor] },
                ],
            },
            new Row
            {
                Padding = (Space.Page, Space.Card),
                Gap = Space.Row,
                Firm = true,
                Children =
                [
                    ShareBar.Key(ScriptTerms.Annual_Sponsorship, null, _mainSponsorsRevenue),
                    ShareBar.Key(ScriptTerms.Stadium_Advertising, null, _adRevenue),
                    ShareBar.Key(ScriptTerms.TOTAL, null, _sponsorshipRevenue),
                ],
            },
        ],
    };
}
