namespace Pitchwright.Game;

/// <summary>The badge or the logo of those for whom somebody speaks.</summary>
internal static class Emblem
{
    public static Element Of(Club club, float height)
    {
        var badge = new ClubBadge { Size = new(height) };
        badge.SetBadge(club);
        return badge;
    }

    public static Element Of(Caller caller, float height) =>
        caller.Club is { } club ? Of(club, height) : new SponsorLogo { Sponsor = caller.Sponsor ?? -1, Size = new(3.375f * height, height) };
}
