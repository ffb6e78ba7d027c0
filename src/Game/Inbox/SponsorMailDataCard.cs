namespace Pitchwright.Game;

/// <summary>The company that a mail is about, and who speaks for it.</summary>
public sealed class SponsorMailDataCard : MailCard
{
    public SponsorMailDataCard(int sponsor)
    {
        var sponsors = SponsorshipManager.Instance;
        var avatar = new Avatar { Size = new(64), Firm = true };
        avatar.SetFromSeed(sponsors.GetSponsorAgentAvatar(sponsor));
        var head = Head(avatar, null, NameLabel(sponsors.GetSponsorAgentName(sponsor) ?? ""), Note(sponsors.GetSponsorName(sponsor) ?? ""));
        head.Add(new SponsorLogo { Sponsor = sponsor, Size = new(297, 88), Firm = true });
        Padding = Space.Page;
        Show(head);
    }
}
