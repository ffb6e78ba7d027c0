using static Pitchwright.Simulation.Mail;

namespace Pitchwright.Simulation;

/// <summary>The user's answer to a sponsor's offer: up to twice the sum, for one to three years. The sponsor takes it or repeats his own.</summary>
public sealed class SponsorTalk(Mail offer)
{
    public const int ShortestTerm = 1;
    public const int LongestTerm = 3;

    private int _wage = offer._value3;

    public SponsorshipType Type => (SponsorshipType)offer._value1;

    public int SponsorID => offer._value2;

    public int StartingWage => offer._value3;

    public int Term { get; private set; } = offer._value4;

    public bool CanAskMore => Step > 0 && _wage < 2 * StartingWage;

    public bool CanAskLess => _wage > StartingWage;

    private int Step => StartingWage / 10;

    public static int RoundWage(float wage) => (int)MathF.Round(wage / 10) * 10;

    public int GetActualWageOffer() => _wage == StartingWage ? StartingWage : RoundWage(_wage);

    public void IncreaseWage() => _wage = Math.Min(_wage + Step, 2 * StartingWage);

    public void DecreaseWage() => _wage = Math.Max(_wage - Step, StartingWage);

    public void IncreaseTerm() => Term = Math.Min(Term + 1, LongestTerm);

    public void DecreaseTerm() => Term = Math.Max(Term - 1, ShortestTerm);

    /// <summary>Puts it to the sponsor, whose answer comes by mail tomorrow. False when the offer has gone meanwhile.</summary>
    public bool ProcessOffer()
    {
        var inbox = MailManager.Instance;
        if (MyClub is not { _financeController: var books } club || !inbox.GetMail(false).Contains(offer))
            return false;

        var (asked, sender) = (GetActualWageOffer(), books.CommercialManager.Name);
        if (asked <= StartingWage || books.GetBaseAmountForNewContract(Type) * 1.2f >= asked)
        {
            books.UpdateSponsorship(Type, SponsorID, Today.Year + Term, asked);
            inbox.AddMail(MailType.SponsorOfferAgreed, sender, expiry: 7, delay: 1, action: MailAction.Attention, club: club,
                value1: (int)Type, value2: SponsorID, value3: asked, value4: Term);
            books.TellBoardOfDeal(Type, SponsorID, asked);
        }
        else
        {
            inbox.AddMail(MailType.SponsorOfferYesOrNo, sender, expiry: 2, delay: 1, action: MailAction.Due, club: club,
                value1: (int)Type, value2: SponsorID, value3: StartingWage, value4: offer._value4, value5: offer._value5);
        }

        inbox.DestroyMail(offer);
        return true;
    }
}
