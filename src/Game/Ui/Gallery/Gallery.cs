/*
 * Supplies the sample page with its contents, taken from the running session's clubs, players,
 * staff and fixtures and mixed with fixed texts and marks. The factories set up an element and
 * then call its Show or Set method to fill it, and the layout half places the results. Numbered
 * pictures are computed from their number alone or with the club list, so they come out alike on
 * each build.
 */
namespace Pitchwright.Game;

/// <summary>Everything that screens are made of, on one page. It shows the world of the running session.</summary>
public sealed partial class Gallery : Scene
{
    private static DataManager World => DataManager.Instance;

    /// <summary>
    /// Takes the first match in list order that is unplayed and involves the user's club, and
    /// throws when there is none left.
    /// </summary>
    private static Fixture NextMatch => FixtureManager.Instance.AllFixtures.First(fixture => !fixture._played && fixture.Involves(MyClub));

    private static Table<Player> Squad() => new(SquadColumns.Overview) { Grow = 1, Items = World.Players, Selected = World.Players[3], Clicked = _ => { } };

    /// <summary>
    /// Places count from 0 here, so the entry gets place + 1 and the first two clubs fall in the
    /// promotion zone. The last argument cycles through -1, 0 and 1 to show each case.
    /// </summary>
    private static Table<LeagueEntry> League() => new(StandingColumns.All)
    {
        Grow = 1,
        RowHeight = 31,
        Items =
        [
            .. World.Clubs.OrderBy(club => club.GetCurrentRank()).Select((club, place) =>
                new LeagueEntry(club, club.GetLeagueInfo(), place + 1, place < 2 ? TableZone.Promotion : TableZone.None, place % 3 - 1)),
        ],
        Marked = entry => entry.Club == MyClub,
    };

    private static FixtureList Fixtures()
    {
        var list = new FixtureList { Grow = 1 };
        list.Show([.. FixtureManager.Instance.AllFixtures.Skip(8)]);
        return list;
    }

    /// <summary>
    /// Needs a club of the user's and a match still to play. The empty growing element pushes the
    /// label to the far end.
    /// </summary>
    private static MatchBanner Banner(float share)
    {
        var form = new FormMarks();
        form.Show(MyClub!, 9);
        var banner = new MatchBanner
        {
            Grow = share,
            Below = [form, new Element { Grow = 1 }, new Label { Text = "Breakwater Park · 21,400", Colour = Theme.Quiet }],
        };
        banner.Show(NextMatch, "Next match · Round 5");
        return banner;
    }

    private static PersonLine Person(Player player, float mark)
    {
        var line = new PersonLine { Aside = [new RatingChip { MatchRating = mark }] };
        line.Show(player, "1 goal, 1 assist");
        return line;
    }

    private static PersonLine Writer(Staff staff, string subject, string date)
    {
        var line = new PersonLine { Aside = [new Label { Text = date, FontSize = Letter.Small, Colour = Theme.Quiet }], Clicked = () => { } };
        line.Show(staff, subject);
        return line;
    }

    /// <summary>
    /// Multiplies and wraps the number so that neighbours differ in many parts. Number 5 gives
    /// gender 1, age 0, face 3, skin 2, hair 55, facial hair 7, hair colour 6, accessory 7 and
    /// clothes 5.
    /// </summary>
    private static Avatar Face(int number, float size)
    {
        var face = new Avatar { Size = new(size) };
        face.SetFromSeed(new AvatarSeed(
            number % 3 == 2 ? 1 : 0, number / 2 % 2, number * 7 % 16, number * 4 % 9, number * 11 % 60,
                number * 3 % 8, 2 + number * 5 % 7, 7, number % 8).Pack());
        return face;
    }

    private static ClubBadge Badge(int number, float size)
    {
        var badge = new ClubBadge { Size = new(size) };
        // Wraps round, so there may be more badges than clubs, but at least one club must exist.
        var club = World.Clubs[number % World.Clubs.Count];
        badge.SetBadge(number * 9 + 1, Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2));
        return badge;
    }

    private static KitColorer Kit(Club club, float size)
    {
        var kit = new KitColorer { Size = new(size) };
        kit.SetKit(club);
        return kit;
    }

    /// <summary>
    /// Two trophies for each country, with the flag true and then false: numbers 0 and 1 use
    /// country 8, 2 and 3 country 9.
    /// </summary>
    private static IEnumerable<Image> Trophies(int count) => Enumerable.Range(0, count).Select(number =>
        new Image { Size = new(46), Sprite = AvatarManager.Instance.GetTrophy((Country)(8 + number / 2), number % 2 == 0, 1) });

    private static IEnumerable<Image> Flags(int count) => Enumerable.Range(0, count).Select(number =>
        new Image { Size = new(30, 20), Sprite = AvatarManager.Instance.GetCountryBadge(8 + number) });

    /// <summary>
    /// There are 17 icons, just enough for the wide page; a larger count would still give 17.
    /// </summary>
    private static IEnumerable<Image> SomeIcons(int count) =>
        new[]
        {
            Icons.Home, Icons.Inbox, Icons.Squad, Icons.Transfers, Icons.League, Icons.Stadium, Icons.Finance, Icons.Tactics, Icons.Whistle,
            Icons.Phone, Icons.Injury, Icons.Contract, Icons.Scout, Icons.Captain, Icons.Medal, Icons.Training, Icons.Star,
        }
            .Take(count).Select(icon => new Image { Sprite = icon, Size = new(22), Tint = Theme.Quiet });
}
