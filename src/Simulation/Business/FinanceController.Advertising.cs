using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation;

/// <summary>The boards of the stadium, sold for one season at a time, and the offers for them and for the ground's name.</summary>
public sealed partial class FinanceController
{
    /// <summary>The boards along the pitch; the two large ones follow them in the list of places.</summary>
    public const int Billboards = 8;

    /// <summary>An offer may be a week old when it is accepted, and must still pay for one.</summary>
    private const int LeastWeeksOnOffer = 2;

    /// <summary>Nobody asks for a board in the last days of a season.</summary>
    public static bool AreBoardsOnOffer => WeeksLeft >= LeastWeeksOnOffer;

    /// <summary>The weeks for which the next offer for a board would pay: the rest of this season, or else the whole of the next.</summary>
    public static int WeeksOnOffer => AreBoardsOnOffer ? WeeksLeft : WeeksPerYear;

    /// <summary>
    /// Clears the boards, says how the season's offers will be, and books this year's part of the price for the ground's name.
    /// What the user has paid coins for and not had yet is still to come.
    /// </summary>
    public void StartSeasonSponsorship()
    {
        EndLapsedNamingRights();
        foreach (var board in (PremiumAdvertisingType[])[PremiumAdvertisingType.ScoreboardPartner, PremiumAdvertisingType.DigitalPartner])
        {
            if (GetPremiumStadiumAdvertiser(board) != Sponsor.None)
                SetRemainingAdvertisingOffers(board, 0);
        }

        User.BoardOffersPaidFor = IsStadiumAdvertisingSlotAvailable() ? Math.Min(User.BoardOffersPaidFor, remainingStadiumAdvertisingOffers) : 0;
        ClearAllAdvertiseringSlots();
        remainingStadiumAdvertisingOffers = RecalculateRemainingAdvertisingOffers(renewal: false) + User.BoardOffersPaidFor;
        var offersPerBoard = (float)remainingStadiumAdvertisingOffers / GetNumStadiumAdvertisingSlots();
        var outlook =
            offersPerBoard switch { > 2.3f => MailType.AdvertisingEmailGreat, > 1.4f => MailType.AdvertisingEmailGood, _ => MailType.AdvertisingEmailBad };
        MailManager.Instance.AddMail(outlook, CommercialManager.Name, expiry: 7, action: MailAction.Attention, staff: CommercialManager);
        RecieveSponshordhipBonus(GetSponsorshipRevenue(SponsorshipType.NamingRights, true));
    }

    /// <summary>On about one day in nine somebody asks for a free place that is on the market.</summary>
    public void UpdateStadiumAdvertoserEmails()
    {
        if (AreBoardsOnOffer)
            OfferBillboard();
        if (!OfferPremiumBoard(PremiumAdvertisingType.ScoreboardPartner) && !OfferPremiumBoard(PremiumAdvertisingType.DigitalPartner))
            OfferNamingRights();
    }

    public int GetNumStadiumAdvertisingSlots() => Math.Min(_parentClub.GetStadiumTier() + 2, Billboards);

    public int GetStadiumAdvertisingSlotsAvailable() => _stadiumAdvertisingIds.AsSpan(0, GetNumStadiumAdvertisingSlots()).Count(Sponsor.None);

    public bool IsStadiumAdvertisingSlotAvailable() => GetStadiumAdvertisingSlotsAvailable() > 0;

    /// <summary>Gives the first free board away; what it brings for the rest of the season is paid at once.</summary>
    public void UpdateStadiumAdvertiser(int sponsor, int revenue)
    {
        if (Array.IndexOf(_stadiumAdvertisingIds, Sponsor.None) is >= 0 and var slot)
            SellBoard(slot, sponsor, revenue);
    }

    public void UpdatePremiumStadiumAdvertiser(PremiumAdvertisingType type, int sponsor, int revenue) => SellBoard(SlotOf(type), sponsor, revenue);

    public int GetStadiumAdvertiser(int slot) => slot < AdvertisingSlots ? _stadiumAdvertisingIds[slot] : Sponsor.None;

    public int GetStadiumAdvertiserRevenue(int slot) => slot < AdvertisingSlots ? _stadiumAdvertisingRevenue[slot] : 0;

    public int GetPremiumStadiumAdvertiser(PremiumAdvertisingType type) => _stadiumAdvertisingIds[SlotOf(type)];

    public int GetPremiumStadiumAdvertiserRevenue(PremiumAdvertisingType type) => _stadiumAdvertisingRevenue[SlotOf(type)];

    public void ClearAllAdvertiseringSlots()
    {
        Array.Fill(_stadiumAdvertisingIds, Sponsor.None);
        Array.Clear(_stadiumAdvertisingRevenue);
    }

    public int GetRemaingAdvertisingOffers() => remainingStadiumAdvertisingOffers;

    public void UseAdvertisingOffer() => remainingStadiumAdvertisingOffers = Math.Max(0, remainingStadiumAdvertisingOffers - 1);

    public int GetRemainingPremiumAdvertisingOffers(PremiumAdvertisingType type) => type switch
    {
        PremiumAdvertisingType.ScoreboardPartner => remainingStadiumScoreboardPartnerOffers,
        PremiumAdvertisingType.DigitalPartner => remainingStadiumDigitalPartnerOffers,
        _ => 0,
    };

    public void SetRemainingAdvertisingOffers(PremiumAdvertisingType advertisingType, int amount)
    {
        if (advertisingType == PremiumAdvertisingType.ScoreboardPartner)
            remainingStadiumScoreboardPartnerOffers = amount;
        else if (advertisingType == PremiumAdvertisingType.DigitalPartner)
            remainingStadiumDigitalPartnerOffers = amount;
    }

    /// <summary>How many offers for billboards are to come: by the commercial manager's skill at a season's start, by the free boards after a push.</summary>
    public int RecalculateRemainingAdvertisingOffers(bool renewal)
    {
        var boards = GetNumStadiumAdvertisingSlots();
        var offers = renewal ? 4 * GetStadiumAdvertisingSlotsAvailable() : (CommercialManager.Rating - _parentClub.GetClubRating()) * 0.5f + 2 * boards;
        return remainingStadiumAdvertisingOffers = (int)Math.Clamp(offers, boards, 3 * boards);
    }

    internal static bool IsBillboardOfferWaiting() =>
        MailManager.Instance.DoesMailExist(MailType.AdvertisingOffer) || MailManager.Instance.DoesMailExist(MailType.AdvertisingOfferIncrease);

    private static int SlotOf(PremiumAdvertisingType type) => Billboards + (int)type;

    private static bool SomebodyAsksToday() => Dice.Range(0, 100) <= 10;

    private static int DrawAbout(int amount) => (int)Utils.RoundToSignificantFigure(Dice.Range(0.8f, 1.2f) * amount);

    private void SellBoard(int slot, int sponsor, int weekly)
    {
        _stadiumAdvertisingIds[slot] = sponsor;
        _stadiumAdvertisingRevenue[slot] = Utils.ClampMoney((long)weekly * DateManager.Instance.GetWeeksUntilEndOfSeason());
        RecieveSponshordhipBonus(_stadiumAdvertisingRevenue[slot]);
        FinancesUpdated.Raise();
    }

    private void OfferBillboard()
    {
        if (!IsStadiumAdvertisingSlotAvailable() || remainingStadiumAdvertisingOffers <= 0 || IsBillboardOfferWaiting() || !SomebodyAsksToday())
            return;

        var worth = CommercialManager.Rating / 100f * Dice.Range(0.8f, 1.2f) * GetBaseSponsorshipAmount(SponsorshipType.max, false) * 0.05f;
        var weekly = (int)Utils.RoundToSignificantFigure(worth);
        if (SendAdvertisingOffer(MailType.AdvertisingOffer, weekly < 1 ? 10 : weekly))
            UseAdvertisingOffer();
    }

    private bool OfferPremiumBoard(PremiumAdvertisingType board) =>
        AreBoardsOnOffer && GetPremiumStadiumAdvertiser(board) == Sponsor.None && GetRemainingPremiumAdvertisingOffers(board) > 0
        && !MailManager.Instance.DoesMailExist(MailType.PremiumAdvertisingOffer) && SomebodyAsksToday()
        && SendAdvertisingOffer(MailType.PremiumAdvertisingOffer, DrawAbout(GetPremiumSponsorshipAmount(board, false)), (int)board);

    private void OfferNamingRights()
    {
        if (remainingStadiumNamingRightsOffers < 1 || GetSponsor(SponsorshipType.NamingRights) != Sponsor.None
            || MailManager.Instance.DoesMailExist(MailType.NamingRightsOffer) || !SomebodyAsksToday())
            return;

        var expiryYear = Today.Year + (Today.Month > 5 ? 3 : 2);
        SendAdvertisingOffer(MailType.NamingRightsOffer, DrawAbout(GetBaseSponsorshipAmount(SponsorshipType.NamingRights, true)), expiryYear);
    }

    private bool SendAdvertisingOffer(MailType type, int amount, int value3 = 0)
    {
        var sponsor = SponsorshipManager.Instance.GenerateRandomSponsor(_parentClub);
        if (sponsor == Sponsor.None)
            return false;

        MailManager.Instance.AddMail(type, CommercialManager.Name, expiry: 7, action: MailAction.Due, staff: CommercialManager, club: _parentClub,
            value1: sponsor, value2: amount, value3: value3);
        return true;
    }
}
