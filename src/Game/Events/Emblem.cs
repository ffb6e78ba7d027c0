namespace Pitchwright.Game;

/// <summary>The badge or the logo of those for whom somebody speaks.</summary>
internal static class Emblem
{
    public static Element Of(Club club)
    {
        var badge = new ClubBadge { Width = null, Height = null };
        badge.SetBadge(club);
        return badge;
    }

    public static Element Of(Caller caller) => caller.Club is { } club ? Of(club) : new Image { Sprite = Icons.Sponsor };
}
