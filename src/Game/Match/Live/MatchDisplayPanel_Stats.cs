namespace Pitchwright.Game;

/// <summary>The figures of both sides, one against the other.</summary>
public sealed class MatchDisplayPanel_Stats : MatchDisplayPanel, IMatchListener
{
    private static readonly (string Term, bool IsPercent, Func<MatchStats, MatchStats, int> Value)[] Figures =
    [
        (ScriptTerms.Possession, true, MatchFacts.Possession),
        (ScriptTerms.SHOTS, false, (own, _) => own._shotsOnTarget + own._shotsOffTarget),
        (ScriptTerms.MatchDayOnTarget, false, (own, _) => own._shotsOnTarget),
        (ScriptTerms.Off_Target, false, (own, _) => own._shotsOffTarget),
        (ScriptTerms.CORNERS, false, (own, _) => own._corners),
        (ScriptTerms.PASSES, false, (own, _) => own._successfulPasses + own._failedPasses),
        (ScriptTerms.Passes_Comp, true, (own, _) => (int)own.GetPassAccuracy()),
        (ScriptTerms.Fouls, false, (own, _) => own._foulsMade),
        (ScriptTerms.Yellows, false, (own, _) => own._yellowCards),
        (ScriptTerms.Reds, false, (own, _) => own._redCards),
    ];

    private readonly Label _homeTeamName = new() { Grow = 1, FontSize = Letter.Lead, Weight = FontWeight.Bold };
    private readonly Label _awayTeamName = new() { Grow = 1, FontSize = Letter.Lead, Weight = FontWeight.Bold, TextAlign = Align.End };
    private readonly DuelRow[] _rows = [.. Figures.Select(figure => new DuelRow(figure.Term, homeIsLeft: true, nameWidth: 130) { Grow = 1 })];
    private readonly BallSlider _ballPosition = new();
    private bool _isStale;

    /// <summary>False where the ball rests.</summary>
    public bool ShowsBall { init => _ballPosition.Active = value; }

    public override void PanelBringIn()
    {
        base.PanelBringIn();
        (_homeTeamName.Text, _awayTeamName.Text) = (NameOf(homeTeam), NameOf(awayTeam));
        UpdateStats();
    }

    public void MatchUpdated() => _isStale = true;

    protected override Element Build() => new Card
    {
        Padding = (Space.Page, Space.Card),
        Gap = 2,
        Children = [new Row { Height = 28, Children = [_homeTeamName, _awayTeamName] }, .. _rows, _ballPosition],
    };

    protected override void OnLateFrame()
    {
        if (_isStale)
            UpdateStats();
    }

    private void UpdateStats()
    {
        var (home, away) = (homeTeam._stats, awayTeam._stats);
        foreach (var ((_, isPercent, value), row) in Figures.Zip(_rows))
            row.Show(value(home, away), value(away, home), isPercent ? 100 : null, isPercent ? NumberText.Percent : null);
        (_ballPosition.Value, _isStale) = (BallPosition, false);
    }
}
