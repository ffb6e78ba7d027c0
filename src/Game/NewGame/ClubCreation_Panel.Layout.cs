/*
 * Builds both pages of the club creation screen at once, one above the Continue button at a time.
 * NamesPage holds the name fields, the countries and a preview of the club in front of
 * floodlights, and the KitDesigner is the second page. Which of _names and _kit is active tells
 * the panel what page it is on. Badge, title, flag and league are fields because they are
 * refreshed while the user types and chooses.
 */
namespace Pitchwright.Game;

public sealed partial class ClubCreation_Panel
{
    private readonly NameField _clubName = new(ScriptTerms.Enter_Club_Name);
    private readonly NameField _stadiumName = new(ScriptTerms.Enter_Ground_Name);
    private readonly ClubBadge _badge = new() { Size = new(170, 187) };
    private readonly Label _title = new()
    {
        FontSize = Letter.Headline,
        Weight = FontWeight.Black,
        Fit = true,
        SmallestFontSize = Letter.Lead,
        TextAlign = Align.Centre,
    };
    private readonly Image _flag = new() { Size = new(27, 18) };
    private readonly Label _league = new() { FontSize = Letter.Lead };
    private readonly StepButton _next = new() { Term = ScriptTerms.Continue };
    private List<ChoiceToggle> _countrySelect = [];
    /// <summary>
    /// Set by Build, like _kit; IsOnFirstPage and ShowPage can't be used before that.
    /// </summary>
    private Line _names = null!;
    private KitDesigner _kit = null!;

    protected override Element Build()
    {
        // Connected here because a field initializer can't refer to a method of the instance.
        _next.Clicked = Apply;
        _badge.SetBadge(club.selectedBadge, club.kitColor1, club.kitColor2);
        // Starts inactive, so that the names page is the one seen first. Each change in the
        // designer goes to KeepKit, which stores it in the club.
        _kit = new KitDesigner { Grow = 1, Active = false, OffersBadges = true, Changed = KeepKit };
        return new Column
        {
            Padding = Space.Page,
            Gap = Space.Card,
            Children = [new TitleBar { Title = ScriptTerms.Create_a_Club, Back = Back }, _names = NamesPage(), _kit, _next],
        };
    }

    private Line NamesPage()
    {
        // One toggle for each country, in the order of ClubCreationData.Countries. SetCountry
        // pairs the two lists by position, so sorting or filtering this one alone would mark the
        // wrong country.
        _countrySelect = [.. ClubCreationData.Countries.Select(country => new ChoiceToggle
        {
            Text = Utils.GetCountryString(country),
            Picture = AvatarManager.Instance.GetCountryBadge((int)country),
            Height = 54,
            Clicked = () => SetCountry(country),
        })];
        var choices = new Column
        {
            Gap = Space.Card,
            Children =
            [
                new Card { Gap = 2, Firm = true, Children = Fields },
                new Card
                {
                    Title = ScriptTerms.Country,
                    Grow = Stage!.IsPortrait ? 0 : 1,
                    Children = [new Grid { Columns = 4, Gap = Space.Row, Children = _countrySelect }],
                },
            ],
        };
        var ground = Ground();
        // In portrait the preview stands above the choices and takes the height that is left;
        // otherwise it is 420 wide on the left and the choices take the remaining width.
        if (Stage.IsPortrait)
        {
            ground.Grow = 1;
            return new Column { Grow = 1, Gap = Space.Card, Children = [ground, choices] };
        }

        (ground.Width, choices.Grow) = (420, 1);
        return new Row { Grow = 1, Gap = Space.Card, Children = [ground, choices] };
    }

    private Element Ground() => new()
    {
        Children =
        [
            new Floodlights { View = Floodlights.Mast, Dim = 0.7f, Corners = Corner.Card },
            new Column
            {
                Padding = Space.Page,
                Gap = Space.Row,
                Align = Align.Centre,
                Justify = Align.Centre,
                Children = [_badge, _title, new Row { Gap = Space.Row, Align = Align.Centre, Children = [_flag, _league] }],
            },
        ],
    };
}
