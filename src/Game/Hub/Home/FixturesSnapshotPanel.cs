namespace Pitchwright.Game;

/// <summary>The user's latest result and his next matches.</summary>
public sealed class FixturesSnapshotPanel : HomeTile
{
    private readonly FixtureEntryShort[] _fixtures = [.. Enumerable.Range(0, 6).Select(_ => new FixtureEntryShort { Grow = 1, MaxHeight = 44 })];
    private readonly TermLabel _nothing = new(ScriptTerms.FixturesNone) { Grow = 1, Colour = Theme.Quiet, TextAlign = Align.Centre };

    public FixturesSnapshotPanel()
    {
        (Card.Title, Card.Gap) = (ScriptTerms.Fixtures_Results, 0);
        Card.Children = [.. _fixtures, _nothing];
    }

    public void RefreshPanel()
    {
        var fixtures = MyClub is { } club ? FixtureSelection.AroundToday(club, _fixtures.Length) : [];
        _nothing.Active = fixtures.Count == 0;
        for (var i = 0; i < _fixtures.Length; i++)
            _fixtures[i].SetFixture(fixtures.ElementAtOrDefault(i));
    }
}
