/*
 * Draws the heading shared by the match's breaks and result screens. The constructor lays out what
 * is fixed for the fixture: ground, clubs, occasion, date, venue and attendance. The score stays
 * empty until one of the Show methods is called, and each of these suits a different screen: a
 * running score, the final result, or the summary with a shoot-out on its own line.
 */
namespace Pitchwright.Game;

/// <summary>The top of a break and of full time: both clubs and their score under the floodlights, and where and when it is.</summary>
public sealed class MatchHeader : Element
{
    private readonly Fixture _fixture;
    private readonly Caption _moment = new() { Colour = Theme.Coins, FontSize = Letter.Body, TextAlign = Align.Centre };
    private readonly Label _score = new() { FontSize = 56, LineHeight = 1.1f, Weight = FontWeight.Black, TextAlign = Align.Centre, Fit = true };
    /// <summary>
    /// Starts hidden, and ShowSummary alone can bring it out.
    /// </summary>
    private readonly Label _shootOut = new() { Weight = FontWeight.Medium, TextAlign = Align.Centre, Fit = true, Active = false };

    public MatchHeader(Fixture fixture)
    {
        // The orientation is read once here, so a header built upright keeps that layout.
        var upright = Stage.Current.IsPortrait;
        (_fixture, Height, Clips, Corners, Border) = (fixture, upright ? 230 : 150, true, Corner.Card, Theme.Edge);
        var ground = new Floodlights { Dim = 0.66f, View = new(0, 60, 1280, 420) };
        ground.SetClub(fixture._homeTeam);
        var crowd = $"{MatchFacts.Venue(fixture)}  ·  {Utils.StringFormat(ScriptLocalization.Attendance, fixture.GetAttendance(false))}";
        var occasion = $"{MatchFacts.Occasion(fixture)}  ·  {DateText.Long(fixture._matchDate)}";
        // Upright, the two facts stand one above the other; otherwise they share a single row.
        Line facts = upright ? new Column() : new Row { Justify = Align.Fill };
        (facts.Firm, facts.Children) = (true, [Fact(occasion), Fact(crowd)]);
        var score = new Column { Width = 200, Padding = (Space.Card, 0), Children = [_moment, _score, _shootOut] };
        var sides = new Row { Grow = 1, Align = Align.Centre, Children = [Side(fixture._homeTeam!, home: true), score, Side(fixture._awayTeam!, home: false)] };
        Children = [ground, new Column { Padding = (Space.Page, 10), Children = [sides, facts] }];
    }

    /// <summary>
    /// The moment is given as a localisation term and not as finished text, while the score is
    /// plain numbers.
    /// </summary>
    public void Show(string momentTerm, int home, int away) => (_moment.Term, _score.Text) = (momentTerm, NumberText.Score(home, away));

    /// <summary>A shoot-out is told by its own count, in brackets.</summary>
    public void ShowResult()
    {
        // After penalties the shoot-out takes the place of the goals: 4 to 3 reads "(4) - (3)".
        if (_fixture.WentToPenalties())
            (_moment.Term, _score.Text) = (ScriptTerms.MatchDayPenalties, $"({_fixture._homePenalties}) - ({_fixture._awayPenalties})");
        else
            Show(ScriptTerms.MatchDayFullTime, _fixture._homeScore, _fixture._awayScore);
    }

    /// <summary>The goals of the match, and those of a shoot-out below them.</summary>
    public void ShowSummary()
    {
        Show(ScriptTerms.MatchDaySummary, _fixture.HomeMatchScore, _fixture.AwayMatchScore);
        _shootOut.Active = _fixture.WentToPenalties();
        // Written even without a shoot-out, which does no harm as the line is then inactive.
        _shootOut.Text = Utils.StringFormat(ScriptLocalization.MatchDayOnPenalties, _fixture._homePenalties, _fixture._awayPenalties);
    }

    private static Label Fact(string text) => new() { Text = text, Colour = Theme.Text.WithAlpha(0.8f), TextAlign = Align.Centre };

    /// <summary>
    /// On a wide screen the two sides mirror each other: home runs name, badge towards the right,
    /// away runs badge, name from the left, so both badges stand next to the score. Upright, the
    /// badge is above the name on both sides.
    /// </summary>
    private static Line Side(Club club, bool home)
    {
        var badge = new ClubBadge { Size = new(80) };
        badge.SetBadge(club);
        var name = new Label { Text = Localization.Capitals(club.ClubName), FontSize = 26, Weight = FontWeight.Black, Fit = true };
        return Stage.Current.IsPortrait
            ? new Column { Grow = 1, Gap = Space.Row, Align = Align.Centre, Children = [badge, name] }
            : new Row
            {
                Grow = 1,
                Gap = Space.Page,
                Align = Align.Centre,
                Justify = home ? Align.End : Align.Start,
                Children = home ? [name, badge] : [badge, name],
            };
    }
}
