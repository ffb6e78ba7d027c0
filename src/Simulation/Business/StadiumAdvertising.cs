using static Pitchwright.Simulation.AdvertisingPlace;
using static Pitchwright.Simulation.Mail;
using static Pitchwright.Simulation.StoreManager;

namespace Pitchwright.Simulation;

/// <summary>The places in the user's stadium as they stand today, and the coins that bring offers for the free ones.</summary>
public sealed class StadiumAdvertising(Club club)
{
    private readonly FinanceController _books = club._financeController;

    public IEnumerable<AdvertisingPlace> Billboards => Enumerable.Range(0, FinanceController.Billboards).Select(GetBillboard);

    /// <summary>The scoreboard, the digital board and the ground's name.</summary>
    public IEnumerable<AdvertisingPlace> PremiumPlaces =>
        [GetPremiumBoard(PremiumAdvertisingType.ScoreboardPartner), GetPremiumBoard(PremiumAdvertisingType.DigitalPartner), GetNamingRights()];

    public static int CountTaken(IEnumerable<AdvertisingPlace> places) => places.Count(place => place.State == Status.Taken);

    public static int RevenueOf(IEnumerable<AdvertisingPlace> places) =>
        Utils.ClampMoney(places.Where(place => place.State == Status.Taken).Sum(place => (long)place.Amount));

    public AdvertisingPlace GetBillboard(int slot)
    {
        var sponsor = _books.GetStadiumAdvertiser(slot);
        var state = slot >= _books.GetNumStadiumAdvertisingSlots() ? Status.Locked : StatusOf(sponsor, AreAdvertisingOffersPending());
        return new(state, sponsor, _books.GetStadiumAdvertiserRevenue(slot), GetBasePrice(PurchaseID.StadiumAdvertisingPush));
    }

    public AdvertisingPlace GetPremiumBoard(PremiumAdvertisingType board)
    {
        var sponsor = _books.GetPremiumStadiumAdvertiser(board);
        var price = GetBasePrice(board == PremiumAdvertisingType.DigitalPartner ? PurchaseID.DigitalPartner : PurchaseID.ScoreboardPartner);
        return new(StatusOf(sponsor, ArePremiumAdvertisingOffersPending(board)), sponsor, _books.GetPremiumStadiumAdvertiserRevenue(board), price,
            Utils.ClampMoney((long)_books.GetPremiumSponsorshipAmount(board, false) * FinanceController.WeeksOnOffer));
    }

    public AdvertisingPlace GetNamingRights()
    {
        const SponsorshipType name = SponsorshipType.NamingRights;
        var sponsor = _books.GetSponsor(name);
        return new(StatusOf(sponsor, _books.remainingStadiumNamingRightsOffers > 0), sponsor, _books.GetSponsorshipRevenue(name, true),
            GetBasePrice(PurchaseID.NamingRights), (int)Utils.RoundToSignificantFigure(_books.GetBaseSponsorshipAmount(name, true)),
            sponsor == Sponsor.None ? null : _books.GetSponsorExpiry(name));
    }

    public bool AreAdvertisingOffersPending() => _books.GetRemaingAdvertisingOffers() > 0 || FinanceController.IsBillboardOfferWaiting();

    public bool ArePremiumAdvertisingOffersPending(PremiumAdvertisingType board) =>
        _books.GetRemainingPremiumAdvertisingOffers(board) > 0 || MailManager.Instance.DoesAdvertisingOfferExistForTypeMailExist(board);

    public void OnSelectAdvertising(int slot)
    {
        if (GetBillboard(slot).State == Status.Free)
            BuyPush();
    }

    public void OnSelectPremiumAdvertising(PremiumAdvertisingType board)
    {
        if (board is not (PremiumAdvertisingType.ScoreboardPartner or PremiumAdvertisingType.DigitalPartner) || GetPremiumBoard(board).State != Status.Free
            || !IsPaid(board == PremiumAdvertisingType.DigitalPartner ? PurchaseDigitalPartner() : PurchaseScoreboardPartner()))
            return;

        _books.SetRemainingAdvertisingOffers(board, 1);
        Announce(MailType.ScoreboardOrDigitalPartner, (int)board);
    }

    public void OnSelectNamingRights()
    {
        if (GetNamingRights().State != Status.Free || !IsPaid(PurchaseNamingRights()))
            return;

        _books.remainingStadiumNamingRightsOffers = 1;
        Announce(MailType.StadiumNamingRights);
    }

    /// <summary>Coins for a new series of offers for the billboards, at the price that was named, if one was.</summary>
    internal void BuyPush(int? price = null)
    {
        if (!IsPaid(PurchaseAdvertisingPush(price)))
            return;

        var waiting = _books.GetRemaingAdvertisingOffers();
        var bought = _books.RecalculateRemainingAdvertisingOffers(renewal: true);
        _books.remainingStadiumAdvertisingOffers = waiting + bought;
        User.BoardOffersPaidFor = Math.Min(User.BoardOffersPaidFor, waiting) + bought;
        Announce(MailType.AdvertisingEmailGreat);
    }

    private static Status StatusOf(int sponsor, bool offersPending) => sponsor != Sponsor.None ? Status.Taken : offersPending ? Status.Awaited : Status.Free;

    private static bool IsPaid(bool bought)
    {
        if (!bought)
            Screens.ShowBuyCoinsPanel(notEnoughCoinsError: true);
        return bought;
    }

    private void Announce(MailType type, int value1 = 0)
    {
        var manager = _books.CommercialManager;
        MailManager.Instance.AddMail(type, manager.Name, expiry: 14, action: MailAction.Attention, staff: manager, club: club, value1: value1);
        _books.FinancesUpdated.Raise();
    }
}
