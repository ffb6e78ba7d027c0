/*
 * Builds the screen on which a new career is chosen: a title, three cards and a line about the
 * user at the bottom. Each card comes from Way, which joins a picture, two texts and a button, and
 * the pictures come from Badges or Shirts by way of Fan. The elements in fields are the ones whose
 * content changes later: OnBadgeChanged fills _you and _playerRating, and ShowPrice labels
 * _anyClubBtn.
 */
namespace Pitchwright.Game;

public sealed partial class CareerOptionsPanel
{
    private readonly RatingChip _playerRating = new();
    private readonly PersonLine _you = new() { Padding = 0 };
    /// <summary>
    /// The lambda looks Jobs up when the button is clicked and not while this panel is being
    /// constructed.
    /// </summary>
    private readonly PushButton _anyClubBtn = new() { Clicked = () => Jobs.OnChooseAnyClub() };

    protected override Element Build()
    {
        _you.Aside = [_playerRating];
        // The cards stand below each other in portrait and side by side otherwise; Way turns the
        // inside of each card the opposite way.
        Line ways = Stage!.IsPortrait ? new Column() : new Row();
        (ways.Grow, ways.Gap) = (1, Space.Card);
        ways.Children =
        [
            Way(ScriptTerms.NewCareerVacancy, ScriptTerms.Take_on_the_role_as_a_Director_at_a_real_club_and_, Theme.Accent,
                Badges(JobManager.Instance.Vacancies),
                new PushButton { Term = ScriptTerms.View_Jobs, Kind = ButtonKind.Filled, Clicked = () => Jobs.OnCarrerMode() }),
            Way(ScriptTerms.Chooseanyclub, ScriptTerms.Chooseanyclubtext, Colour.Rgb(0x9A6B17),
                Badges(DataManager.Instance.Clubs.OrderByDescending(club => club.GetClubRating())), _anyClubBtn),
            Way(ScriptTerms.NewCareerOwnClub, ScriptTerms.Build_your_own_club_from_scratch_and_work_your_way, Colour.Rgb(0x2C5FA8), Shirts(),
                new PushButton { Term = ScriptTerms.Create_a_Club, Clicked = PanelManager.Open<ClubCreation_Panel> }),
        ];
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [new TitleBar { Title = ScriptTerms.Choose_Your_Game_Mode }, ways, Standing()],
        };
    }

    /// <summary>
    /// Takes the first three clubs, so the caller's order decides who stands in the middle: for the
    /// choice of any club, the one with the highest rating. Fewer clubs give fewer badges, and none
    /// gives a plain coloured field.
    /// </summary>
    private static Element Badges(IEnumerable<Club> clubs) => Fan([.. clubs.Take(3).Select(club =>
    {
        var badge = new ClubBadge();
        badge.SetBadge(club);
        return badge;
    })]);

    private static Element Shirts() => Fan([.. new[] { (2, Theme.Bad), (4, Theme.Middling), (6, Theme.Good) }.Select(kit =>
        new Image { Sprite = AvatarManager.Instance.Kit(kit.Item1, kit.Item2, Theme.Text) })]);

    /// <summary>The first picture large and in front, the others to its sides.</summary>
    private static Element Fan(List<Image> pictures)
    {
        // Number 0 is 160 large in the middle, number 1 is 108 large and 104 to the left, and the
        // rest are 104 to the right. A fourth picture would lie on top of the third, so callers
        // pass three at most.
        foreach (var (number, picture) in pictures.Index())
            (picture.Place, picture.Size, picture.AnchoredPosition) =
                (Place.Centre, new(number == 0 ? 160 : 108), new(number switch { 0 => 0, 1 => -104, _ => 104 }, 0));
        // Later children are drawn over earlier ones, so the list is turned round to bring the
        // first picture to the front. Enumerable.Reverse is written out because the list's own
        // Reverse works in place and returns nothing.
        return new Element { Children = [.. Enumerable.Reverse(pictures)] };
    }

    /// <summary>
    /// Sizes and colours the picture and button it is given instead of making copies, so each call
    /// needs its own.
    /// </summary>
    private Line Way(string title, string explanation, Colour colour, Element picture, PushButton button)
    {
        (button.Height, button.FontSize) = (52, Letter.Lead);
        (picture.Grow, picture.Corners, picture.Background) = (1, Corner.Control, Fill.Slanted(colour, Colour.Lerp(colour, Theme.Page, 0.8f)));
        // In portrait the words lie beside the picture and share the width with it. Otherwise they
        // stand below it and take only the height they need, and the picture gets the rest.
        var words = new Column
        {
            Grow = Stage!.IsPortrait ? 1 : 0,
            Gap = Space.Row,
            Justify = Align.Centre,
            Children =
            [
                new TermLabel(title) { FontSize = Letter.Headline, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Title },
                new TermLabel(explanation) { FontSize = Letter.Lead, Colour = Theme.Quiet, Wrap = true, Height = 76, VerticalAlign = Align.Start },
                button,
            ],
        };
        Line way = Stage.IsPortrait ? new Row() : new Column();
        (way.Grow, way.Padding, way.Gap, way.Children) = (1, Space.Card, Space.Page, [picture, words]);
        (way.Corners, way.Background, way.Border) = (Corner.Card, Card.Surface, Theme.Edge);
        return way;
    }

    private Row Standing() => new()
    {
        Gap = Space.Card,
        Align = Align.Centre,
        Firm = true,
        Children =
        [
            _you,
            new Element { Grow = 1 },
            new PushButton { Term = ScriptTerms.Upgrade_Badge, Icon = Icons.Medal, Firm = true, Clicked = () => Screens.Show(ScreenID.CoachingBadges) },
            new PushButton { Term = ScriptTerms.Quit_Game, Kind = ButtonKind.Quiet, Firm = true, Clicked = AskToQuit },
        ],
    };
}
