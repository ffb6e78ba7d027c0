namespace Pitchwright.Game;

/// <summary>One of the user's matches: the competition, the opponent, where, and the date or the score.</summary>
public sealed class FixtureEntryShort : Row
{
    private readonly CompetitionBadge _compBadge = new() { Size = new(18) };
    private readonly ClubCell _opponent = new() { Grow = 1 };
    private readonly Label _homeAway = new() { MinWidth = 36, Firm = true, FontSize = 13, Colour = Theme.Quiet };
    private readonly Label _date = new() { FontSize = 13, Colour = Theme.Quiet, TextAlign = Align.End };
    private readonly ScoreChip _score = new() { Place = Place.CentreRight };

    public FixtureEntryShort()
    {
        (Gap, Align) = (Space.Row, Align.Centre);
        Children = [_compBadge, _opponent, _homeAway, new Element { Width = 76, Children = [_date, _score] }];
    }

    public void SetFixture(Fixture? fixture)
    {
        Active = fixture is not null;
        if (fixture is null || MyClub is not { } club)
            return;

        _compBadge.SetCompetition(fixture._compID);
        _compBadge.Hint = CompetitionManager.Instance.GetCompetitionName(fixture._compID);
        var opponent = fixture.GetOpponent(club);
        _opponent.ShowSide(opponent);
        _homeAway.Text = opponent is null ? "" : fixture._homeTeam == club ? ScriptLocalization.HomeShort : ScriptLocalization.AwayShort;
        (_date.Active, _score.Active) = (!fixture._played, fixture._played);
        _date.Text = _score.Hint = DateText.Brief(fixture._matchDate);
        _score.Show(fixture);
        _score.Colour = !fixture._played || fixture.GetWinner() is not { } winner ? Theme.Middling : winner == club ? Theme.Good : Theme.Bad;
    }
}
