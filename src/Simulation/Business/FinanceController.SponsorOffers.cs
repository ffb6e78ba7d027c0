using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation;

/// <summary>How deals end and new ones come about: renewals on 23 June, the end on 30 June, offers until one is signed.</summary>
public sealed partial class FinanceController
{
    private const int RenewalNoticeDays = 7;
    private const int DaysBetweenPraises = 7;

    /// <summary>There always is one, if only a caretaker.</summary>
    public Staff CommercialManager =>
        _parentClub.GetStaffMember(StaffType.CommercialManager) ?? throw new InvalidOperationException("The club has no commercial manager.");

    public void CheckSponsorshipRenewals()
    {
        for (var type = SponsorshipType.Kit; type < SponsorshipType.max; type++)
        {
            if (GetSponsor(type) != Sponsor.None)
                CheckRunningDeal(type);
            else if (type != SponsorshipType.NamingRights && Today is { Month: 7, Day: 3 } && !IsSponsorOfferWaiting(type))
                GenerateNewSponsorshipOffers(type);
        }
    }

    /// <summary>Starts a series of offers; a better commercial manager finds more of them.</summary>
    public void GenerateNewSponsorshipOffers(SponsorshipType type)
    {
        var least = CommercialManager.Rating switch { > 84 => 5, > 69 => 4, > 54 => 3, _ => 2 };
        var numOffers = Dice.Range(least, least + 3);
        CreateSponsorOffer(type, SponsorshipManager.Instance.GenerateRandomSponsor(_parentClub), numOffers, finalOffer: false, mailDelay: 0);
    }

    /// <summary>Sends the user an offer. The final one is signed for him, at the plain price and for a year, and he hears of it at once.</summary>
    public void CreateSponsorOffer(SponsorshipType type, int startSponsor, int numOffers, bool finalOffer, int mailDelay)
    {
        if (!_parentClub.IsUsersClub || startSponsor == Sponsor.None)
            return;

        var plain = GetBaseAmountForNewContract(type);
        var offer = RoundSponsorship(plain + Dice.Range(0f, 0.3f) * plain);
        if (finalOffer)
        {
            UpdateSponsorship(type, startSponsor, Today.Year + 1, RoundSponsorship(plain));
            Send(MailType.SponsorOfferFinal, MailAction.Attention, RoundSponsorship(plain), years: 1, toCome: 0);
        }
        else
        {
            Send(offer >= plain * 1.15f ? MailType.SponsorOfferGood : MailType.SponsorOfferNotGood, MailAction.Due, offer, Dice.Range(1, 3), numOffers);
        }

        void Send(MailType mailType, int action, int weekly, int years, int toCome) =>
            MailManager.Instance.AddMail(mailType, CommercialManager.Name, expiry: 2, delay: finalOffer ? 0 : mailDelay, action: action, club: _parentClub,
                value1: (int)type, value2: startSponsor, value3: weekly, value4: years, value5: toCome);
    }

    /// <summary>The delivered offer for that place over which the user may still haggle.</summary>
    public Mail? GetNegotiableSponsorOffer(SponsorshipType type) => MailManager.Instance.GetMail(false).LastOrDefault(mail =>
        mail._mailType is MailType.SponsorOfferGood or MailType.SponsorOfferNotGood && mail._value1 == (int)type && Sponsor.Find(mail._value2) is not null);

    /// <summary>Whether an offer for that place lies in the inbox or is on its way.</summary>
    public bool IsSponsorOfferWaiting(SponsorshipType type) => MailManager.Instance.AllMail.Any(mail =>
        mail._mailType is MailType.SponsorOfferGood or MailType.SponsorOfferNotGood or MailType.SponsorOfferYesOrNo && mail._value1 == (int)type);

    /// <summary>The board writes when a deal brings more than it had hoped for, but not for each of several at once.</summary>
    internal void TellBoardOfDeal(SponsorshipType type, int sponsor, int weekly)
    {
        if (weekly > GetBoardSponsorshipExpectations(type, false) && SeasonMarks.Instance.TakeTurn(MailType.BoardLikesSponsorDeal, DaysBetweenPraises))
        {
            MailManager.Instance.AddMail(MailType.BoardLikesSponsorDeal, ScriptLocalization.The_Board, expiry: 7, delay: 1, club: _parentClub,
                value1: (int)type, value2: sponsor);
        }
    }

    private void CheckRunningDeal(SponsorshipType type)
    {
        if (sponsorshipExpiryYears[(int)type] < 1)
            return;

        var (daysLeft, sponsor) = ((GetSponsorExpiry(type) - Today).Days, GetSponsor(type));
        if (daysLeft == 0)
            EndDeal(type);
        if (type == SponsorshipType.NamingRights)
            return;

        if (daysLeft == 0)
        {
            GenerateNewSponsorshipOffers(type);
            if (!IsSponsorOfferWaiting(type))
                SendSponsorNews(MailType.SponsorshipExpired, type, sponsor);
        }
        else if (daysLeft == RenewalNoticeDays)
        {
            OfferRenewal(type);
        }
    }

    private void EndDeal(SponsorshipType type)
    {
        UpdateSponsorship(type, Sponsor.None, Today.Year, 0);
        if (type == SponsorshipType.NamingRights)
            remainingStadiumNamingRightsOffers = 0;
    }

    private void OfferRenewal(SponsorshipType type)
    {
        var placesBehind = GetPlacesBehind();
        if (placesBehind > 6)
        {
            SendSponsorNews(MailType.SponsorNoRenewal, type, GetSponsor(type));
            return;
        }

        var weekly = RoundSponsorship(GetSponsorshipRevenue(type, false) * (placesBehind > 0 ? 0.8f : 1.1f));
        MailManager.Instance.AddMail(MailType.SponsorRenewal, CommercialManager.Name, expiry: 2, action: MailAction.Due, club: _parentClub,
            value1: (int)type, value2: weekly, value3: Dice.Range(1, 3));
    }

    /// <summary>After a change of league, the old place says nothing about what is expected in the new one: who went down was a little behind.</summary>
    private int GetPlacesBehind() => _parentClub.HasChangedTier
        ? Math.Sign(_parentClub.Tier - _parentClub.LastTier)
        : _parentClub._leagueRank - _parentClub.ExpectedRank;

    private void SendSponsorNews(MailType news, SponsorshipType type, int sponsor) =>
        MailManager.Instance.AddMail(news, CommercialManager.Name, expiry: 7, action: MailAction.Attention, club: _parentClub, value1: (int)type,
            value2: sponsor);
}
