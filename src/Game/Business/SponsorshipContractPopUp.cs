/*
 * Haggles with a sponsor over wage and term in a pop-up. Negotiate makes the talk that the other
 * methods read, so it must run before OnShow. Step applies one change to the talk and then redraws
 * both terms, and OnAccept puts them to the sponsor.
 */
namespace Pitchwright.Game;

/// <summary>Lets the user name his own sum and term to a sponsor who has made an offer.</summary>
public sealed partial class SponsorshipContractPopUp : PopUp
{
    private SponsorTalk _talk = null!;

    public void Negotiate(Mail offer)
    {
        _talk = new SponsorTalk(offer);
        BringIn();
    }

    protected override void OnShow()
    {
        var sponsors = SponsorshipManager.Instance;
        _agent.SetFromSeed(sponsors.GetSponsorAgentAvatar(_talk.SponsorID));
        _logo.Sponsor = _talk.SponsorID;
        (_titleText.Text, _memberName.Text) = (sponsors.GetSponsorShipTypeString(_talk.Type), sponsors.GetSponsorName(_talk.SponsorID) ?? "");
        _theirOffer.Text = Utils.StringFormat(ScriptLocalization.MoneyTheirOffer, Yearly(_talk.StartingWage));
        ShowTerms();
    }

    /// <summary>
    /// The 52L makes the product a long, since a weekly wage above some 41 million would overflow
    /// an int; 1,000 a week shows as 52,000.
    /// </summary>
    private static string Yearly(int weekly) => Utils.GetFormattedCurrency(Utils.ClampMoney(52L * weekly));

    private void ShowTerms()
    {
        _wageOffer.Show(Yearly(_talk.GetActualWageOffer()), _talk.CanAskLess, _talk.CanAskMore);
        var years = Utils.StringFormat(ScriptLocalization.TalkYears, _talk.Term);
        _termOffer.Show(years, _talk.Term > SponsorTalk.ShortestTerm,
            _talk.Term < SponsorTalk.LongestTerm);
    }

    private void Step(Action change)
    {
        change();
        ShowTerms();
    }

    private void OnAccept()
    {
        // Kept until after Dismiss, so that the warning opens once this pop-up has been told to
        // go.
        var wasPut = _talk.ProcessOffer();
        Dismiss();
        if (!wasPut)
            Screens.ShowWarning(_titleText.Text, ScriptLocalization.MoneyOfferGone);
    }
}
