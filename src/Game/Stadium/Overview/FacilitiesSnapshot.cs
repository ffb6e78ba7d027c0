/*
 * Shows the club's badge, name and date beside its stadium level, capacity and reputation. The
 * constructor lays out labels without text, and RefeshPanel fills them from MyClub and Today. That
 * happens when the row is enabled, at each change of date, and whenever the overview page updates
 * its status.
 */
namespace Pitchwright.Game;

/// <summary>The club and its ground in one row, as they are today.</summary>
public sealed class FacilitiesSnapshot : Row
{
    private readonly ClubBadge _clubBadge = new() { Size = new(46), Firm = true };
    private readonly Label _teamName = new() { FontSize = Letter.Title, Weight = FontWeight.Bold, Fit = true, SmallestFontSize = Letter.Body };
    private readonly Label _gameDate = new() { Colour = Theme.Quiet };
    private readonly Label _stadiumLvl = new() { Weight = FontWeight.Medium, TextAlign = Align.End };
    private readonly Label _capacity = new() { Colour = Theme.Quiet, TextAlign = Align.End };
    private readonly Label _reputation = new() { Weight = FontWeight.Bold };

    /// <summary>
    /// Only the name column grows, so it takes the width that the firm parts leave.
    /// </summary>
    public FacilitiesSnapshot()
    {
        (Padding, Gap, Align, Firm) = ((Space.Card, Space.Row + 2), Space.Card, Align.Centre, true);
        (Background, Border, Corners) = (Fill.Across(ClubTheme.Lit, Theme.Card), Theme.Edge, Corner.Card);
        var star = new Image { Sprite = Icons.StarFull, Size = new(16), Tint = Theme.Middling };
        Children =
        [
            _clubBadge,
            new Column { Grow = 1, Children = [_teamName, _gameDate] },
            new Column { Firm = true, Children = [_stadiumLvl, _capacity] },
            new Pill { Children = [star, new TermLabel(ScriptTerms.Reputation) { Colour = Theme.Quiet }, _reputation] },
        ];
    }

    /// <summary>
    /// Can be called at any time and as often as needed, since it reads everything afresh and keeps
    /// nothing between calls.
    /// </summary>
    public void RefeshPanel()
    {
        // There may be no club. The name is then blank, and level, capacity and reputation show
        // the "not applicable" text instead of a number.
        var (club, none) = (MyClub, ScriptLocalization.NotApplicable);
        _clubBadge.SetBadge(club);
        _gameDate.Text = DateText.Long(Today);
        _teamName.Text = club?.ClubName ?? "";
        _stadiumLvl.Text = Utils.StringFormat(ScriptLocalization.StadiumLevelWithLevel, club is null ? none : club.GetStadiumTier());
        _capacity.Text = Utils.StringFormat(ScriptLocalization.CapacityWithAmount, club is null ? none : club.GetCapacity(true));
        _reputation.Text = club is null ? none : NumberText.Whole(club.GetGroundsReputation());
    }

    protected override void OnEnabled()
    {
        // Filled at once, because the event below only tells of later changes and the labels would
        // stay blank until the next day.
        RefeshPanel();
        Listen(DateManager.Instance.DateChanged, RefeshPanel);
    }
}
