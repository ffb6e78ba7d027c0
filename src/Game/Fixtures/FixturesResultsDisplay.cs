namespace Pitchwright.Game;

/// <summary>A league's matches of the nearest day that has any.</summary>
public sealed class FixturesResultsDisplay : Card
{
    private readonly Caption _day = new() { Padding = (10, 0), Height = 36, Firm = true };
    private readonly ManagedScrollList _list = new(() => new FixtureEntry { ShowsDetails = false });
    private readonly TermLabel _nothing = new(ScriptTerms.FixturesNoneSoon) { Grow = 1, MinHeight = 36, Colour = Theme.Quiet, TextAlign = Align.Centre };

    public FixturesResultsDisplay()
    {
        (Padding, Gap) = (6, 0);
        Children = [_day, _list, _nothing];
    }

    public void Show(League? league)
    {
        var fixtures = league is null ? [] : FixtureSelection.OfNearestDay(league);
        _list.SetListData(fixtures);
        (_list.Active, _nothing.Active) = (fixtures.Count > 0, fixtures.Count == 0);
        _day.Text = Localization.Capitals(fixtures is [var first, ..] ? DateText.DayOfSeason(first._matchDate) : ScriptLocalization.LeaguesFixtures);
    }
}
