/*
 * Shows the state of one sponsorship type as a row: logo, kind, name, and then either the terms or
 * a button to the offer. The constructor builds the row once for its type, and Show fills it from
 * the books. Show has to run again whenever the deals change, because the card keeps no watch on
 * them itself.
 */
namespace Pitchwright.Game;

/// <summary>One of the club's five deals: whose it is, what it pays and when it ends, or the way to the offer that waits for it.</summary>
public sealed class SponsorDealCard : Card
{
    private readonly SponsorLogo _logo = new();
    /// <summary>
    /// A bordered box in the logo's place. It shares the space with _logo and is active only while
    /// there is no sponsor.
    /// </summary>
    private readonly Element _empty = new() { Corners = Corner.Control, Border = Colour.White.WithAlpha(0.14f) };
    private readonly Caption _kind = new();
    private readonly Label _name = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium, Fit = true, SmallestFontSize = Letter.Small };
    private readonly Label _revenue = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, TextAlign = Align.End };
    private readonly Label _expiry = new() { FontSize = 13, Colour = Theme.Quiet, TextAlign = Align.End };
    /// <summary>
    /// Kept as a field because Show swaps it with _negotiate: exactly one of the two is active.
    /// </summary>
    private readonly Column _terms;
    private readonly PushButton _negotiate = new() { Term = ScriptTerms.MoneySeeOffer, Kind = ButtonKind.Filled, Deliberate = true, Firm = true };

    public SponsorDealCard(SponsorshipType type)
    {
        (Type, Grow, Justify, Padding) = (type, 1, Align.Centre, (18, 10));
        _empty.Children = [new Image { Sprite = Icons.Sponsor, Place = Place.Centre, Size = new(24), Tint = Theme.Faint }];
        _terms = new Column { Firm = true, Children = [_revenue, _expiry] };
        Children =
        [
            new Row
            {
                Gap = 18,
                Align = Align.Centre,
                Children =
                [
                    new Element { Size = new(189, 56), Firm = true, Children = [_empty, _logo] },
                    new Column { Grow = 1, Gap = 2, Children = [_kind, _name] },
                    _terms,
                    _negotiate,
                ],
            },
        ];
    }

    public SponsorshipType Type { get; }

    public void Show(FinanceController books)
    {
        // The two are independent. A club with a sponsor can have a negotiable offer too, and then
        // the sponsor's name stays while the button replaces the terms.
        var (sponsor, offer) = (Sponsor.Find(books.GetSponsor(Type)), books.GetNegotiableSponsorOffer(Type));
        (_logo.Sponsor, _empty.Active) = (books.GetSponsor(Type), sponsor is null);
        _kind.Text = Localization.Capitals(SponsorshipManager.Instance.GetSponsorShipTypeString(Type));
        // IsSponsorOfferWaiting only picks the wording when there is no sponsor. Whether the
        // button appears depends on the offer itself.
        _name.Text = sponsor?.Name ?? (books.IsSponsorOfferWaiting(Type) ? ScriptLocalization.MoneyOfferWaits : ScriptLocalization.MoneyNoSponsor);
        _name.Colour = sponsor is null ? Theme.Quiet : Theme.Text;
        _revenue.Text = Utils.GetFormattedCurrency(sponsor is null ? 0 : books.GetSponsorshipRevenue(Type, true));
        _expiry.Text = sponsor is null ? "" : Utils.StringFormat(ScriptLocalization.MoneyYearlyUntil, DateText.Day(books.GetSponsorExpiry(Type)));
        (_terms.Active, _negotiate.Active) = (offer is null, offer is not null);
        // The handler keeps the offer of this call, so each Show must set it anew. The offer can
        // be null here, but the button is then inactive.
        _negotiate.Clicked = () => PanelManager.Instance.Get<SponsorshipContractPopUp>()?.Negotiate(offer!);
    }
}
