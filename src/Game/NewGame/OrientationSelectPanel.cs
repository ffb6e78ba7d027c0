/*
 * Offers two ways to hold the screen, each with a sketch of the hub in the club's colours, and
 * begins the career with the one clicked. Either Show method stores what the user is about to
 * take, a job offer or a plan for his own club, and brings the panel in. OnShow draws both ways
 * from it. Portrait and LandScape lead to Begin, which gets the club, switches the orientation and
 * takes the job.
 */
namespace Pitchwright.Game;

/// <summary>The last step: wide or upright. The choice signs the contract, and founds the club if it is to be the user's own.</summary>
public sealed class OrientationSelectPanel : BasePanel
{
    private readonly Element _ways = new() { Grow = 1 };
    private readonly TitleBar _title = new() { Title = ScriptTerms.SelecPreferredOrientation };
    /// <summary>
    /// Of this and _ownClub one is set and the other null, which the code below relies on when it
    /// falls back from one to the other.
    /// </summary>
    private JobOffer? _job;
    private ClubCreationData? _ownClub;

    public void Show(JobOffer job) => Open(job, null);

    public void Show(ClubCreationData ownClub) => Open(null, ownClub);

    public void Portrait() => Begin(landscape: false);

    public void LandScape() => Begin(landscape: true);

    protected override void OnShow()
    {
        // A club keeps its colours as hex text that has to be converted; the plan holds them
        // ready.
        var (first, second, badge) = _job?.Club is { } club
            ? (Utils.HexToColor(club.Color1), Utils.HexToColor(club.Color2), club.Badge)
            : (_ownClub!.kitColor1, _ownClub.kitColor2, _ownClub.selectedBadge);
        var (colour, crest) = (ClubTheme.Of(first, second), AvatarManager.Instance.Badge(badge, first, second));
        // Made anew at each showing, since the club and the orientation may have changed. The ways
        // are stacked on an upright screen and side by side on a wide one.
        Line ways = Stage!.IsPortrait ? new Column() : new Row();
        (ways.Gap, ways.Children) = (Space.Card,
        [
            Way(ScriptTerms.OrientationWide, ScriptTerms.OrientationadviceLand, new HubSketch(colour, crest, upright: false), !Stage.IsPortrait, LandScape),
            Way(ScriptTerms.OrientationUpright, ScriptTerms.OrientationadvicePort, new HubSketch(colour, crest, upright: true), Stage.IsPortrait, Portrait),
        ]);
        _ways.Children = [ways];
        _title.Subtitle = _job?.Club.ClubName ?? _ownClub!.clubName;
    }

    protected override Element Build()
    {
        _title.Back = GoToLastPanel;
        var note = new TermLabel(ScriptTerms.OrientationBegins)
        {
            FontSize = Letter.Lead,
            Colour = Theme.Quiet,
            TextAlign = Align.Centre,
            Wrap = true,
            Firm = true,
        };
        return new Column { Padding = Space.Page, Gap = Space.Card, Children = [_title, _ways, note] };
    }

    /// <summary>
    /// The way that matches the screen as it is now gets a stronger border and a caption. It has to
    /// be clicked like the other, for the click is what begins the career.
    /// </summary>
    private static ClickArea Way(string name, string advice, HubSketch sketch, bool isPresent, Action chosen) => new()
    {
        Grow = 1,
        Corners = Corner.Card,
        Background = Card.Surface,
        Border = isPresent ? Theme.Text : Theme.Edge,
        BorderWidth = isPresent ? 2 : 1,
        Padding = Space.Page,
        Clicked = chosen,
        Children =
        [
            new Caption(ScriptTerms.OrientationPresent) { Place = Place.TopLeft, Colour = Theme.Text, Active = isPresent },
            new Column
            {
                Gap = Space.Tight,
                Children =
                [
                    new Element { Grow = 1, Children = [sketch] },
                    new TermLabel(name) { FontSize = Letter.Headline, Weight = FontWeight.Bold, TextAlign = Align.Centre },
                    new TermLabel(advice) { FontSize = Letter.Lead, Colour = Theme.Quiet, TextAlign = Align.Centre, Wrap = true },
                ],
            },
        ],
    };

    /// <summary>
    /// Overwrites both fields, so a job looked at earlier can't linger beside a plan, and does so
    /// before the panel comes in and reads them.
    /// </summary>
    private void Open(JobOffer? job, ClubCreationData? ownClub)
    {
        (_job, _ownClub) = (job, ownClub);
        BringIn();
    }

    private void Begin(bool landscape)
    {
        // Once the user has a club, a further click does nothing, so no second club is founded.
        if (MyClub is not null)
            return;

        // An own club is founded only here, by Create. If that gives null, the user is warned and
        // stays on this panel, with the orientation unchanged.
        if ((_job?.Club ?? _ownClub!.Create()) is not { } myClub)
        {
            Screens.ShowWarning(ScriptLocalization.Create_a_Club, ScriptLocalization.FoundNoPlace);
            return;
        }
        Orientation.SwitchOrientation(landscape);
        // An own club has no offer, so anyClub is false for it; for a job it follows the offer.
        UserCreation.TakeFirstJob(myClub, customClub: _ownClub is not null, anyClub: _job is { AnyClub: true });
    }
}
