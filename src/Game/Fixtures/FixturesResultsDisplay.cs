/*
 * Shows a league's matches of one day under a heading with that day, or a notice in their place.
 * Show can be called again with another league, or with null for none, and sets the list, the
 * notice and both texts each time, so nothing remains of the league before.
 */
namespace Pitchwright.Game;

/// <summary>A league's matches of the nearest day that has any.</summary>
public sealed class FixturesResultsDisplay : Card
{
    private readonly Caption _day = new() { Padding = (10, 0), Height = 36, Firm = true };
    private readonly ManagedScrollList _list = new(() => new FixtureEntry { ShowsDetails = false });
    private readonly Label _next = new() { FontSize = Letter.Lead, Weight = FontWeight.Medium };
    private readonly Column _nothing = new() { Grow = 1, Gap = Space.Row, Padding = (0, Space.Row), Align = Align.Centre, Justify = Align.Centre };

    public FixturesResultsDisplay()
    {
        (Padding, Gap) = (6, 0);
        _nothing.Children =
        [
            new Image { Sprite = Icons.Calendar, Size = new(36), Tint = Theme.Faint },
            new TermLabel(ScriptTerms.FixturesNoneSoon) { Colour = Theme.Quiet },
            _next,
        ];
        Children = [_day, _list, _nothing];
    }

    public void Show(League? league)
    {
        var fixtures = league is null ? [] : FixtureSelection.OfNearestDay(league);
        _list.SetListData(fixtures);
        (_list.Active, _nothing.Active) = (fixtures.Count > 0, fixtures.Count == 0);
        // The first match gives the date for all, as the list holds a single day. An empty list
        // gets the general heading.
        _day.Text = Localization.Capitals(fixtures is [var first, ..] ? DateText.DayOfSeason(first._matchDate) : ScriptLocalization.LeaguesFixtures);
        _next.Text = fixtures.Count == 0 && league is not null ? NextDayOf(league) : "";
    }

    /// <summary>
    /// MinBy gives null when the league has no match from today on, and the line then stays empty.
    /// </summary>
    private static string NextDayOf(League league) =>
        FixtureManager.Instance.GetFixturesFromDate(Today).Where(league.Holds).MinBy(fixture => fixture._matchDate) is { } next
            ? Utils.StringFormat(ScriptLocalization.FixturesGoOn, DateText.DayOfSeason(next._matchDate))
            : "";
}
