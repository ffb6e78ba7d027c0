namespace Pitchwright.Game;

/// <summary>A club's badge in the club's colours.</summary>
public sealed class ClubBadge : Image
{
    public ClubBadge()
    {
        (Width, Height) = (24, 24);
        Sprite = AvatarManager.Instance.NoBadge();
    }

    /// <summary>The badge of a club; a plain one for none.</summary>
    public void SetBadge(Club? club)
    {
        if (club is null)
            Sprite = AvatarManager.Instance.NoBadge();
        else
            SetBadge(club.Badge, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));
    }

    public void SetBadge(int index, Colour color1, Colour color2) => Sprite = AvatarManager.Instance.Badge(index, color1, color2);
}
