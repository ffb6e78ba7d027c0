/*
 * Composes a competition's badge from a tinted ground and an emblem laid over it. SetCompetition
 * asks GetEmblem for the emblem's number, and GetTints for colours if that emblem stands on a
 * ground. It sets both images afresh on each call, so one badge can be reused for other ids.
 */
namespace Pitchwright.Game;

/// <summary>The badge of a competition, drawn from its id alone.</summary>
public sealed class CompetitionBadge : Element
{
    /// <summary>
    /// This and the main cup's number are sprite numbers for GetCompetitionBadge, and also mark the
    /// emblems that are drawn on a coloured ground.
    /// </summary>
    private const int LeagueEmblem = 0;
    private const int MainCupEmblem = 1;

    /// <summary>By what an id begins with.</summary>
    private static readonly (string Start, Colour Ground, Colour Emblem)[] s_countries =
    [
        ("A", Colour.Rgb(0x7BA8D1), Colour.White),
        ("B", Colour.Rgb(0x008F3C), Colour.Rgb(0xEEC84C)),
        ("E", Colour.Rgb(0xE60031), Colour.White),
        ("F", Colour.Rgb(0x446482), Colour.White),
        ("G", Colour.Rgb(0xE60031), Colour.White),
        ("I", Colour.Rgb(0x54A45B), Colour.Rgb(0xDA5650)),
        ("M", Colour.Rgb(0x229D45), Colour.White),
        ("N", Colour.Rgb(0xFE652B), Colour.White),
        ("P", Colour.Rgb(0xBD0026), Colour.Rgb(0x219A43)),
        ("R", Colour.Rgb(0xE60031), Colour.Rgb(0x312EED)),
        ("SC", Colour.Rgb(0x01009A), Colour.White),
        ("S_", Colour.Rgb(0xFFFF48), Colour.Rgb(0xCC2C2B)),
        ("T", Colour.Rgb(0xE60031), Colour.White),
        ("U", Colour.Rgb(0x00005A), Colour.White),
    ];

    private readonly Image _badgeBackground = new();
    private readonly Image _badgeForeground = new();

    public CompetitionBadge()
    {
        Size = new(24);
        Children = [_badgeBackground, _badgeForeground];
    }

    /// <summary>
    /// The size given here replaces the 24 set by the constructor, because the initialiser runs
    /// after it.
    /// </summary>
    public static CompetitionBadge Of(string competitionID, float size = 24)
    {
        var badge = new CompetitionBadge { Size = new(size) };
        badge.SetCompetition(competitionID);
        return badge;
    }

    /// <summary>An id without a badge, such as a super cup's, leaves it empty.</summary>
    public void SetCompetition(string id)
    {
        // Null means that the id has no badge; both images are then cleared and made inactive.
        var emblem = GetEmblem(id);
        // A null emblem fails this test too. Emblems with other numbers, such as 5 and 6, are
        // shown without a ground and with a white tint.
        var hasGround = emblem is LeagueEmblem or MainCupEmblem;
        var (ground, tint) = hasGround ? GetTints(id) : (Colour.White, Colour.White);
        (_badgeBackground.Sprite, _badgeBackground.Tint) = (hasGround ? AvatarManager.Instance.GetCompetitionGround() : null, ground);
        (_badgeForeground.Sprite, _badgeForeground.Tint) = (emblem is { } number ? AvatarManager.Instance.GetCompetitionBadge(number) : null, tint);
        (_badgeBackground.Active, _badgeForeground.Active) = (hasGround, emblem is not null);
    }

    /// <summary>
    /// The two continental cups are matched by id first. Friendlies, leagues and playoffs share one
    /// emblem; for the rest the cup's tier serves as the number, so tier 1 gives the main cup's
    /// emblem, and a null tier gives none.
    /// </summary>
    private static int? GetEmblem(string id) => id switch
    {
        CompetitionId.ChampionsLeague => 5,
        CompetitionId.EuropaLeague => 6,
        _ when CompetitionId.IsFriendly(id) || CompetitionId.KindOf(id) is CompetitionKind.League or CompetitionKind.Playoff => LeagueEmblem,
        _ => CompetitionId.DomesticCupTier(id),
    };

    /// <summary>
    /// Takes the first row whose start matches, by ordinal comparison. An id that begins with "SC"
    /// gets that row, while one with "SP" matches none and falls back to the control colour with a
    /// white emblem. The friendly id is tested beforehand, so its letters play no part.
    /// </summary>
    private static (Colour Ground, Colour Emblem) GetTints(string id) => id == CompetitionId.Friendly
        ? (Colour.White, Colour.Rgb(0xFF0000))
        : s_countries.Where(row => id.StartsWith(row.Start, StringComparison.Ordinal)).Select(row => (row.Ground, row.Emblem))
            .FirstOrDefault((Theme.Control, Colour.White));
}
