/*
 * Builds the cards of the profile screen and arranges them for an upright or a wide stage. The
 * labels, meters and buttons are fields made once, and the other half of the class writes the
 * user's figures into them. Build calls one method for each card, and some of these also store a
 * container that is changed later, so Build has to run before anything is refreshed. Small helpers
 * give buttons that lead to other screens, and rows of buttons, a common shape.
 */
namespace Pitchwright.Game;

public sealed partial class MyProfilePanel
{
    private readonly Label _nationalityText = new();
    private readonly Figure _ratingText = new(ScriptTerms.Rating) { Grow = 0, Width = 70 };
    private readonly MeterRow _reputation = new(ScriptTerms.Reputation, 122);
    private readonly MeterRow _tactical = new(ScriptTerms.Tactical_Knowledge, 122);
    private readonly FactRow _coachingLevelText = new(ScriptTerms.Coaching_Badge);
    private readonly FactRow _philosophy = new(ScriptTerms.Preferred_Style);
    private readonly ClubBadge _badge = new() { Size = new(40, 44) };
    private readonly Label _clubText = new() { FontSize = Letter.Lead, Weight = FontWeight.Bold };
    private readonly Label _contractExpText = new() { FontSize = 13, Colour = Theme.Quiet };
    /// <summary>
    /// An empty holder: ShowContract puts a fresh PayFigures into it at each refresh, so its place
    /// in the card stays the same.
    /// </summary>
    private readonly Element _pay = new() { Firm = true };
    private readonly Label _roleText = new() { Grow = 1, FontSize = 13, Colour = Theme.Quiet, Wrap = true };
    /// <summary>
    /// It has no wording here because that depends on the role the user plays now; ShowContract
    /// sets it.
    /// </summary>
    private readonly PushButton _roleButton = new() { Icon = Icons.Whistle, Firm = true, Clicked = () => GameController.Instance!.ToggleManagerRole() };
    /// <summary>
    /// Opens the popup without a club to join, which makes it a plain resignation into
    /// unemployment.
    /// </summary>
    private readonly PushButton _resign = new()
    {
        Term = ScriptTerms.Resign,
        Kind = ButtonKind.Quiet,
        Height = 36,
        Clicked = () => PanelManager.Instance.Get<ResignPopup>()?.Open(),
    };
    /// <summary>
    /// Shares a row with the resign button, and ShowContract shows just one of them: this one
    /// without a club, the other with one.
    /// </summary>
    private readonly PushButton _seeJobs = Leading(ScriptTerms.View_Jobs, Icons.Search, ScreenID.Jobs);
    private readonly PersonLine _agent = new() { Padding = 0 };
    private readonly PushButton _agents = Leading(ScriptTerms.Hire_Agent, Icons.Handshake, ScreenID.Agents);
    /// <summary>
    /// Its click is set in Agent, since a field initialiser can't refer to the instance method
    /// OnFindJobs.
    /// </summary>
    private readonly PushButton _findJobsButton = new() { Term = ScriptTerms.ProfileFindJobs, Icon = Icons.Search, Height = 36 };
    private readonly Figure _leagueTitles = new(ScriptTerms.League_Titles);
    private readonly Figure _cupWins = new(ScriptTerms.Cup_Wins);
    private readonly Figure _promotions = new(ScriptTerms.Promotions);
    private readonly Figure _relegations = new(ScriptTerms.Relegations);
    private readonly Label _matchStatsText = new() { Weight = FontWeight.Medium, TextAlign = Align.Centre };
    private readonly FactRow _sales = new(ScriptTerms.Transfer_Fee_s_Received);
    private readonly FactRow _purchases = new(ScriptTerms.Transfers_Fee_s_Paid);
    private readonly FactRow _transferNet = new(ScriptTerms.MoneyTransferDealings);
    private readonly ScrollList _careerHistory = new() { Grow = 1, EmptyTerm = ScriptTerms.NothingHere };
    /// <summary>
    /// This and the next two are assigned inside Portrait, Rating and Contract while Build runs,
    /// and are null until then.
    /// </summary>
    private FloodlitBust _you = null!;
    private Card _ratingCard = null!;
    private Row _role = null!;

    protected override Element Build()
    {
        // The history grows into whatever height the honours card above or beside it leaves, in
        // both arrangements.
        var jobs = new Card { Title = ScriptTerms.Club_Records, Grow = 1, Children = [_careerHistory] };
        // Upright, the portrait stands beside rating and agent in a row 400 high, with the
        // contract below and the honours and jobs in the rest. Wide, the same cards form three
        // columns. The cast to Element is needed because a Column and a Row have no common type
        // that the compiler would pick for var.
        var page = Stage!.IsPortrait
            ? Stack(
                new Row { Height = 400, Gap = Space.Card, Children = [Portrait(290), Stack(Rating(), Agent())] },
                Contract(),
                new Row { Grow = 1, Gap = Space.Card, Children = [Honours(width: 350), jobs] })
            : (Element)new Row
            {
                Grow = 1,
                Gap = Space.Card,
                Children =
                [
                    Portrait(290),
                    Stack(Rating(), Contract(), Agent()),
                    new Column { Width = 370, Gap = Space.Card, Children = [Honours(width: 370), jobs] },
                ],
            };
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [new TitleBar { Title = ScriptTerms.Your_Profile }, page] };
    }

    /// <summary>
    /// The column grows, so between fixed neighbours such as the 290 of the portrait it takes the
    /// width that is left.
    /// </summary>
    private static Column Stack(params IReadOnlyList<Element> cards) => new() { Grow = 1, Gap = Space.Card, Children = cards };

    /// <summary>
    /// The screen is only looked up on the click, so these buttons can be made before the screen
    /// they lead to is wanted.
    /// </summary>
    private static PushButton Leading(string term, Sprite icon, ScreenID screen) => new()
    {
        Term = term,
        Icon = icon,
        Height = 36,
        Clicked = () => Screens.Show(screen),
    };

    /// <summary>
    /// Gives the buttons equal shares of a row. It changes the buttons it is handed: growth and
    /// padding set on them earlier are overwritten, here also on the fields _agents and
    /// _findJobsButton.
    /// </summary>
    private static Row Shared(params IReadOnlyList<PushButton> buttons)
    {
        foreach (var button in buttons)
            (button.Grow, button.Padding) = (1, (6, 0));
        return new Row { Gap = Space.Row, Firm = true, Children = buttons };
    }

    /// <summary>
    /// The bust takes the height that the buttons leave. Its face and words come later from
    /// UpdateYourProfile, and the two name buttons open the same popup, told apart by the surname
    /// flag.
    /// </summary>
    private Column Portrait(float width) => new()
    {
        Width = width,
        Gap = Space.Row,
        Children =
        [
            _you = new FloodlitBust { Grow = 1, Below = [_nationalityText] },
            Shared(
                new PushButton { Term = ScriptTerms.Create_Your_Avatar, Height = 36, Clicked = () => PanelManager.Instance.ShowAvatarEditorPopUp() },
                new PushButton { Term = ScriptTerms.EditFirstName, Height = 36, Clicked = () => PanelManager.Instance.ShowTextEntryPopUp(surname: false) },
                new PushButton { Term = ScriptTerms.EditSurname, Height = 36, Clicked = () => PanelManager.Instance.ShowTextEntryPopUp(surname: true) }),
            new PushButton { Term = ScriptTerms.Save_And_Exit_Game, Icon = Icons.Exit, Kind = ButtonKind.Quiet, Height = 36, Clicked = Closing.SaveAndLeave },
        ],
    };

    /// <summary>
    /// Keeps the card in _ratingCard as well as returning it, because UpdateYourProfile writes the
    /// agent's boost beside its title.
    /// </summary>
    private Card Rating() => _ratingCard = new Card
    {
        Title = ScriptTerms.ProfileYourRating,
        Firm = true,
        Gap = 6,
        Children =
        [
            new Row
            {
                Gap = Space.Card,
                Align = Align.Centre,
                Children = [_ratingText, new Column { Grow = 1, Gap = Space.Tight, Children = [_reputation, _tactical] }],
            },
            new Column { Children = [_coachingLevelText, _philosophy] },
            Leading(ScriptTerms.Upgrade_Coaching_Badge, Icons.Medal, ScreenID.CoachingBadges),
        ],
    };

    /// <summary>
    /// Grows only on a wide stage, where it fills the middle column between the rating and the
    /// agent. Upright, the row of honours and jobs below takes the spare height instead. The row
    /// with the role is kept in _role so that it can be hidden from a user without a club.
    /// </summary>
    private Card Contract() => new()
    {
        Grow = Stage!.IsPortrait ? 0 : 1,
        Firm = true,
        Gap = Space.Row + 2,
        Justify = Align.Fill,
        Children =
        [
            new Row
            {
                Gap = 12,
                Align = Align.Centre,
                Firm = true,
                Children = [_badge, new Column { Grow = 1, Children = [_clubText, _contractExpText] }, _resign, _seeJobs],
            },
            _pay,
            _role = new Row { Gap = Space.Card, Align = Align.Centre, Firm = true, Children = [_roleText, _roleButton] },
        ],
    };

    /// <summary>
    /// Grows the other way round from Contract: upright it fills the 400 high row under the rating,
    /// while on a wide stage the contract takes the spare height and this card stays as tall as its
    /// content.
    /// </summary>
    private Card Agent()
    {
        _findJobsButton.Clicked = OnFindJobs;
        return new Card { Grow = Stage!.IsPortrait ? 1 : 0, Firm = true, Justify = Align.Fill, Children = [_agent, Shared(_agents, _findJobsButton)] };
    }

    /// <summary>
    /// The width comes from the caller because the card stands beside the job history at 350 when
    /// upright, but above it in a column of 370 when wide.
    /// </summary>
    private Card Honours(float width) => new()
    {
        Title = ScriptTerms.Career_Stats,
        Width = width,
        Firm = true,
        Gap = Space.Row + 2,
        Justify = Align.Fill,
        Children =
        [
            new Row { Gap = Space.Tight, Children = [_leagueTitles, _cupWins, _promotions, _relegations] },
            _matchStatsText,
            new Column { Children = [_sales, _purchases, _transferNet] },
            Shared(
                Leading(ScriptTerms.Trophies, Icons.Trophy, ScreenID.Trophies),
                Leading(ScriptTerms.Achievements, Icons.Star, ScreenID.Achievements)),
            new PushButton
            {
                Term = ScriptTerms.Leaderboards,
                Icon = Icons.Chart,
                Kind = ButtonKind.Quiet,
                Height = 36,
                Clicked = () => AchievementManager.Instance.ShowLeaderboard(),
            },
        ],
    };
}
