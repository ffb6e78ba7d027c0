namespace Pitchwright.Game;

/// <summary>The club that would like to borrow a player.</summary>
public sealed class ClubMailCard : MailCard
{
    public ClubMailCard(Club club)
    {
        var badge = new ClubBadge { Size = new(76, 60), Firm = true };
        badge.SetBadge(club);
        Clicked = () => PanelManager.Instance.ShowSquad(club);
        Show(Head(badge, club.GetClubRating(), NameLabel(club.ClubName), Note(club.GetGroundName())));
    }
}
