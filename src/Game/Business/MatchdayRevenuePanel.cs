/*
 * Fills the match day page with the figures of the club and its books. Show runs through the
 * demand, the supporters, the ticket price and the takings, and each step only writes into
 * elements that the layout has already made. Gate and merchandise takings appear as a dash until
 * the books have match takings, while commercial income is always shown.
 */
namespace Pitchwright.Game;

/// <summary>What match days bring: how many would come against how many fit in, what they spend, and the price of a ticket.</summary>
public sealed partial class MatchdayRevenuePanel() : FinanceTab(ScreenID.MatchDayIncome)
{
    /// <summary>
    /// Packed once and shared, so the supporters have the same face each time the page is shown.
    /// </summary>
    private static readonly int s_supportersFace = new AvatarSeed(AvatarSeed.Male, AvatarSeed.Young, 6, 2, 21, 1, 4, AvatarSeed.NoAccessory, 0).Pack();

    protected override void Show(Club club, FinanceController books)
    {
        ShowDemand(club);
        ShowSupporters(club);
        _ticketPrice.Text = Money((int)FinanceController.GetActualTicketPrice((QXVUser.GatePriceEnum)User.GatePrice));
        _priceLevel.Term = SetTicketPricePopUp.TermOf(User.GatePrice);
        (_gateReceipts.Text, _merchandise.Text) = books.HasMatchTakings
            ? (Money((int)books.GetGateReceiptsPerGame()), Money((int)books.GetMerchRevenuePerGame()))
            : ("-", "-");
        _commercialRevenue.Text = Money(books.GetWeeklyCommercialIncome());
    }

    private void ShowDemand(Club club)
    {
        // Without visitors there is no named opponent, and the text speaks of an ordinary match
        // instead.
        var (visitors, demand, seats) = ExpectedCrowd.Of(club);
        _groundName.Text = club.GetGroundName();
        _occasion.Text = visitors is null ? ScriptLocalization.MoneyOrdinaryMatch
            : Utils.StringFormat(ScriptLocalization.MoneyNextHomeMatch, visitors.ClubName);
        (_ticketDemand.Text, _capacityText.Text, _shortageSurplus.Text) =
            (NumberText.Whole(demand), NumberText.Whole(seats), NumberText.Whole(Math.Abs(seats - demand)));
        (_shortageTitle.Term, _shortageSurplus.Colour) = demand > seats ? (ScriptTerms.MoneyTurnedAway, Theme.Poor) : (ScriptTerms.MoneyEmptySeats, Theme.Text);
        // The mark stands at the number of seats. With 10,000 seats and a demand of 12,000 the
        // parts are 10,000 and 2,000, and the mark is at five sixths of the bar. With a demand of
        // 8,000 the second part is -2,000, which ShareBar drops, so the rest stays empty.
        _demandBar.Show(seats, seats, (Math.Min(demand, seats), Theme.Good), (demand - seats, Theme.Poor));
    }

    private void ShowSupporters(Club club)
    {
        _kit.SetKit(club);
        _fanbaseEstimate.Text = NumberText.Whole(club.Fanbase);
        _increaseFanbaseBtn.Active = club.CanIncreaseFanbase();
        _fansAvatar.SetFromSeed(s_supportersFace);
        _fansAvatar.SetPlayerClothes(1, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color1));
        var trust = (int)User.FansConfidenceInManager;
        _fansConfidence.Term = UsersRole.Pick(ScriptTerms.MoneyTrustInManager, ScriptTerms.MoneyTrustInYourTeam);
        // The meter takes a share, so a trust of 70 becomes 0.7. Its colour is still the middling
        // one, as good starts above 70.
        _fansConfidence.Show(trust, trust / 100f, MoneyShades.OfConfidence(trust));
        _facilitiesLevel.Show(club.FacilitiesLevel, (float)club.FacilitiesLevel / Club.GetMaxFacilityTier(), Theme.Information);
    }
}
