/*
 * Shows a row of a scrolling list either as a match or as a heading. Both forms are built once in
 * the constructor, and SetFixture and SetAsDivider switch between them, since one entry can be
 * given different data in turn. SetFixture fills in texts of both lengths without regard to the
 * width; Arrange then decides by the width which of them are seen. The entry also asks the
 * FixtureList above it, if there is one, whether to leave out details or the mark on the user's
 * club.
 */
namespace Pitchwright.Game;

/// <summary>One line of a list of matches: a match, or the heading of a round.</summary>
public sealed class FixtureEntry : ManagedScrollItem
{
    /// <summary>
    /// FixtureList multiplies by this height to find its scroll position, so rows of another height
    /// would make it open at the wrong place.
    /// </summary>
    public const float RowHeight = 40;

    /// <summary>Narrower than this, the clubs need all the room.</summary>
    private const float RoomForDetails = 620;

    /// <summary>Narrower than this, a competition goes by its short name.</summary>
    private const float RoomForWholeName = 800;

    private readonly Label _date = new() { Width = 78, Colour = Theme.Quiet, FontSize = 13 };
    private readonly ClubCell _homeTeam = new() { Grow = 1, BadgeLast = true };
    private readonly ClubCell _awayTeam = new() { Grow = 1 };
    private readonly ScoreChip _score = new();
    private readonly CompetitionBadge _compBadge = new();
    /// <summary>
    /// Both names are filled for each match and only one is shown, so a change of width needs no
    /// new data.
    /// </summary>
    private readonly NameCell _wholeName = new() { Width = 190 }, _shortName = new() { Width = 104 };
    private readonly Row _occasion;
    private readonly Row _fixtureHolder;
    private readonly Caption _dividerText = new() { Padding = (10, 0), Colour = Theme.Text };

    public FixtureEntry()
    {
        Height = RowHeight;
        _occasion = new Row { Firm = true, Gap = Space.Row, Align = Align.Centre, Children = [_compBadge, _wholeName, _shortName] };
        _fixtureHolder = new Row
        {
            Padding = new(10, 0, 16, 0),
            Gap = 6,
            Align = Align.Centre,
            Children = [_date, _homeTeam, _score, _awayTeam, _occasion],
        };
        Children = [new Element { Place = Place.Top, Height = 1, Background = Theme.Edge }, _fixtureHolder, _dividerText];
    }

    /// <summary>Whether date and competition stand beside the clubs, where there is room.</summary>
    public bool ShowsDetails { get; init; } = true;

    /// <summary>
    /// Data that isn't a Fixture becomes null, and SetFixture then leaves the entry as it was.
    /// </summary>
    public override void UpdateData(IListData data) => SetFixture(data as Fixture);

    public void SetFixture(Fixture? fixture)
    {
        if (fixture is null)
            return;

        var round = MatchFacts.Round(fixture);
        // A heading travels through the list as a Fixture with this special ID, and its text is
        // the round worked out from that same fixture.
        if (fixture._gameID == FixtureSelection.DividerID)
        {
            SetAsDivider(round);
            return;
        }

        (_fixtureHolder.Active, _dividerText.Active) = (true, false);
        // Null matters here: it clears the background left by a heading or by a marked match that
        // the entry showed before.
        Background = MarksMyClub && MyClub is { } club && fixture.Involves(club) ? ClubTheme.Lit : null;
        // The winner is asked for only once the match is played; until then both sides are shown
        // with none.
        var winner = fixture._played ? fixture.GetWinner() : null;
        _homeTeam.ShowSide(fixture._homeTeam, winner);
        _awayTeam.ShowSide(fixture._awayTeam, winner);
        _score.Show(fixture);
        _date.Text = DateText.Brief(fixture._matchDate);
        _compBadge.SetCompetition(fixture._compID);
        _wholeName.Show(CompetitionManager.Instance.GetCompetitionName(fixture._compID), round);
        _shortName.Show(CompetitionManager.Instance.GetShortCompetitionName(fixture._compID), round);
    }

    public void SetAsDivider(string roundName)
    {
        (_fixtureHolder.Active, _dividerText.Active) = (false, true);
        (_dividerText.Text, Background) = (Localization.Capitals(roundName), Theme.Control.WithAlpha(0.6f));
    }

    protected override void Arrange(float width, float height)
    {
        // At a width of 600 only the clubs and the score are seen, at 700 the date and the short
        // name join them, and at 850 the whole name. A list of today's matches leaves all of that
        // out. Without a FixtureList above, the pattern doesn't match and the width alone decides.
        // This has to come before base.Arrange, which lays out what is active.
        _date.Active = _occasion.Active = ShowsDetails && width >= RoomForDetails && FindAbove<FixtureList>() is not { _todayOnly: true };
        (_wholeName.Active, _shortName.Active) = (width >= RoomForWholeName, width < RoomForWholeName);
        base.Arrange(width, height);
    }

    /// <summary>In a list of his own matches a mark would say nothing.</summary>
    private bool MarksMyClub => FindAbove<FixtureList>() is not { IsYourClubOnly: true };
}
