/*
 * Holds a club's look while it is designed and redraws it after each change. The colours live in
 * the two mixers, style and badge in properties, and the open page of badges in _page. Load and
 * TurnPage only draw; a new style, badge or mixed colour goes through Tell, which draws and then
 * calls Changed.
 */
namespace Pitchwright.Game;

/// <summary>A shirt and a badge, large and live in two colours that can be mixed, with the patterns and, if wanted, the badges to choose from.</summary>
public sealed partial class KitDesigner : Element
{
    private const int Styles = 7;
    private const int BadgesOnAPage = 20;

    /// <summary>
    /// Pages count places in this list and not badge numbers, since the numbers after a gap no
    /// longer match their index.
    /// </summary>
    private static readonly int[] OfferedBadges = [.. Enumerable.Range(0, 200).Where(badge => badge != ClubIds.FreeAgents)];
    /// <summary>
    /// Rounds up, so that a last page that isn't full still counts: 199 badges would give 218 / 20
    /// = 10.
    /// </summary>
    private static readonly int Pages = (OfferedBadges.Length + BadgesOnAPage - 1) / BadgesOnAPage;

    private int _page;

    public bool OffersBadges { get; init; }

    /// <summary>Hears of every change that the user makes.</summary>
    public Action? Changed { get; init; }

    public Colour First => _primary.Colour;

    public Colour Second => _secondary.Colour;

    /// <summary>From 1.</summary>
    public int Style { get; private set; }

    public int Badge { get; private set; }

    public void Load(string clubName, Colour first, Colour second, int style, int badge)
    {
        (_name.Text, _primary.Colour, _secondary.Colour, Style, Badge) = (clubName, first, second, style, badge);
        // Opens the page that holds the badge: index 45 is on page 2, shown as 3. A badge that
        // isn't offered gives -1, which becomes the first page.
        _page = Math.Max(0, Array.IndexOf(OfferedBadges, badge)) / BadgesOnAPage;
        Show();
    }

    public void SetKitStyle(int style)
    {
        Style = style;
        Tell();
    }

    public void SetBadge(int badge)
    {
        Badge = badge;
        Tell();
    }

    private int? BadgeAt(int place) => _page * BadgesOnAPage + place is var index && index < OfferedBadges.Length ? OfferedBadges[index] : null;

    private void TurnPage(int by)
    {
        // Adding Pages keeps the sum from going below zero: back from page 0 of 10 is 9 % 10 = 9,
        // the last.
        _page = (_page + by + Pages) % Pages;
        Show();
    }

    private void Tell()
    {
        Show();
        Changed?.Invoke();
    }

    private void Show()
    {
        var art = AvatarManager.Instance;
        var colour = ClubTheme.Of(First, Second);
        _stand.Background = Fill.Down(Colour.Lerp(colour, Theme.Page, 0.55f), Colour.Lerp(colour, Theme.Ink, 0.9f));
        (_shirt.Sprite, _badge.Sprite) = (art.Kit(Style, First, Second), art.Badge(Badge, First, Second));
        foreach (var (place, (tile, picture)) in _styles.Index())
        {
            picture.Sprite = art.Kit(place + 1, First, Second);
            tile.SetQuietly(place + 1 == Style);
        }
        foreach (var (place, (tile, picture)) in _badges.Index())
        {
            // Places past the end of the last page are hidden. They still get the picture of badge
            // 0, and are never marked, as null equals no badge.
            tile.Active = BadgeAt(place) is not null;
            picture.Sprite = art.Badge(BadgeAt(place) ?? 0, First, Second);
            tile.SetQuietly(BadgeAt(place) == Badge);
        }
        _pageNumber.Text = $"{_page + 1} / {Pages}";
    }
}
