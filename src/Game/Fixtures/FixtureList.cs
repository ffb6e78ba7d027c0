/*
 * Fetches, filters and shows matches, and scrolls to the ones of interest. Changes come in two
 * ways: OnChangeLeague and Show work at once, while SetCompetitionID, NeedsUpdate and a change of
 * date only raise a flag that OnFrameEnd acts on, so several in one frame cost one refresh.
 * Scrolling always waits for OnFrameEnd, because the new rows need a layout first.
 */
namespace Pitchwright.Game;

/// <summary>The matches of a competition, or of all, as a list that follows the date. It opens at the latest results.</summary>
public sealed class FixtureList : Element
{
    private const int ResultsInSight = 5;

    private readonly ManagedScrollList _fixtureDisplay = new(() => new FixtureEntry());
    private readonly TermLabel _nothing = new(ScriptTerms.FixturesNone) { Colour = Theme.Quiet, TextAlign = Align.Centre, Active = false };
    private string _competitionID = "";
    private bool _awaitingUpdate;
    /// <summary>
    /// Row to scroll to at the end of the frame, or null when the position is to be left alone.
    /// </summary>
    private int? _firstInSight;

    public FixtureList() => Children = [_fixtureDisplay, _nothing];

    public bool _fromCurrentDate { get; init; }

    public bool _todayOnly { get; init; }

    public bool _useDividers { get; init; } = true;

    public bool IsYourClubOnly { get; private set; }

    public void SetCompetitionID(string id) => (_competitionID, IsYourClubOnly, _awaitingUpdate) = (id, false, true);

    public void NeedsUpdate() => _awaitingUpdate = true;

    /// <param name="id">Empty for all competitions.</param>
    public void OnChangeLeague(string id, bool yourClubOnly)
    {
        (_competitionID, IsYourClubOnly, _awaitingUpdate) = (id, yourClubOnly, false);
        // The old matches go first and the flag is already down, so if fetching fails the list
        // stays empty and isn't tried again each frame.
        Show([]);
        var fixtures = FixtureSelection.Of(GetFixturesOfPeriod(), id, yourClubOnly);
        Show(_useDividers ? FixtureSelection.WithDividers(fixtures, id) : fixtures);
    }

    public void OnChangeCup(Country country, int tier)
    {
        // A country without leagues leaves the list as it is.
        if (CompetitionManager.Instance.GetLeagueCountForCountry(country) > 0)
            OnChangeLeague(CompetitionManager.Instance.GetLeagueID(country, tier), yourClubOnly: false);
    }

    /// <summary>Shows matches that somebody else has chosen.</summary>
    public void Show(List<Fixture> fixtures)
    {
        _fixtureDisplay.SetListData(fixtures);
        _nothing.Active = fixtures.Count == 0;
        var mine = _todayOnly && MyClub is { } club ? fixtures.FindIndex(fixture => fixture.Involves(club)) : -1;
        // If row 7 is the last one played, 7 + 1 - 5 = 3, so rows 3 to 7 show five results with
        // the next match below. For today, a club's match in row 9 gives 4. When nothing is found
        // the result is negative and becomes 0. Headings count as rows, as they are in the list by
        // now.
        _firstInSight = Math.Max(0, (_todayOnly ? mine : fixtures.FindLastIndex(fixture => fixture._played) + 1) - ResultsInSight);
    }

    protected override void OnEnabled() => Listen(DateManager.Instance.DateChanged, NeedsUpdate);

    protected override void OnFrameEnd()
    {
        if (_awaitingUpdate)
            OnChangeLeague(_competitionID, IsYourClubOnly);
        if (_firstInSight is not { } first)
            return;

        _firstInSight = null;
        Stage!.EnsureLayout();
        _fixtureDisplay.Offset = new(0, first * FixtureEntry.RowHeight);
    }

    /// <summary>
    /// If both options are set, _fromCurrentDate wins.
    /// </summary>
    private IReadOnlyList<Fixture> GetFixturesOfPeriod() => _fromCurrentDate ? FixtureManager.Instance.GetFixturesFromDate(Today)
        : _todayOnly ? FixtureManager.Instance.GetFixturesForDate(Today)
        : FixtureManager.Instance.GetAllFixtures();
}
