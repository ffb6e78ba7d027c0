namespace Pitchwright.Game;

/// <summary>The user's match as it is played. It owns the engine, and holds it while there is something to see or to decide.</summary>
public sealed partial class ActiveMatch_Panel : BasePanel
{
    public enum MatchSound { KickOff, Shot, Goal, Save, Miss, MissLong, YellowCard, RedCard, EndHalfGood, EndHalfBad, PenaltyAwarded, Substitution }

    public enum HighlightMode { On, Partial, Off }

    private static readonly string[] SpeedTerms =
        [ScriptTerms.GameSpeedSlow, ScriptTerms.GameSpeedNormal, ScriptTerms.GameSpeedFast, ScriptTerms.GameSpeedUltra];
    private static readonly string[] HighlightTerms = [ScriptTerms.Highlightson, ScriptTerms.Highlightspartial, ScriptTerms.Highlightsoff];

    private readonly Fixture _fixture;
    private readonly MatchEngine _matchEngine = new();
    private readonly HighlightViewer hlViewer;
    private readonly MatchSFX _sounds;
    private bool _initialised;
    private bool _matchActive;
    private bool _isSkipping;

    /// <summary>The match is held for a break or for changes, until this screen is back.</summary>
    private bool _isAway;

    public ActiveMatch_Panel(Fixture fixture, HighlightViewer viewer, MatchSFX sounds)
    {
        (_fixture, hlViewer, Highlights, _sounds) = (fixture, viewer, viewer, sounds);
        Feed = new(_matchEngine);
    }

    public MatchFeed Feed { get; }

    public IHighlights Highlights { get; set; }

    public HighlightMode _highlightMode { get; private set; }

    /// <summary>The final whistle has been seen.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Score and clock in a line; in a shoot-out its count instead of the clock.</summary>
    public string Standing => StandingAt(_score.Text, _shootoutDisplay.Text);

    protected internal override Button? DefaultButton => IsOver ? _actionButton2 : null;

    private MatchDisplayPanel[] DisplayPanels => [_stats, _pitch, _players, _commentary];

    /// <summary>The goals of the match, without those of a shoot-out.</summary>
    private string Score => NumberText.Score(_matchEngine.GetTeamStats(homeTeam: true)._goals, _matchEngine.GetTeamStats(homeTeam: false)._goals);

    private bool CanStepIn => _matchActive && _clipsPlaying == 0 && !_isAway;

    public MatchEngine GetEngine() => _matchEngine;

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (GetParentGroup()?.ActivePanel != this)
            return;
        if (_isAway)
            _matchEngine.Resume();
        else if (!_matchActive && !_fixture._played)
            Start(BeginMatch());
        _isAway = false;
    }

    /// <summary>The views stop following the match; the screen goes when the next one comes.</summary>
    public override void Dismiss()
    {
        foreach (var view in DisplayPanels)
            view.PanelDismiss();
    }

    public void MakeChanges_Pressed()
    {
        if (!_matchActive || _clipsPlaying > 0)
            return;
        Hold();
        PanelManager.Open<MatchChangesPanel>();
    }

    public void Skip_Pressed()
    {
        if (IsOver)
        {
            Dismiss();
            PanelManager.Open<EndMatchPanel>();
        }
        else if (CanStepIn)
        {
            _isSkipping = true;
            _matchEngine.SkipToEnd();
        }
        else
        {
            // Who skips before the kick-off needs no clips to be ready.
            _isSkipping |= !_matchActive && !_fixture._played;
        }
    }

    public void ToggleHighlights()
    {
        _highlightMode = (HighlightMode)(((int)_highlightMode + 1) % HighlightTerms.Length);
        _highlightsBtn.Term = HighlightTerms[(int)_highlightMode];
    }

    /// <summary>By the order of the tabs: pitch, players, statistics.</summary>
    public void ShowView(int tab) => (_views.Selected, _pitch.Active, _players.Active, _stats.Active) = (tab, tab == 0, tab == 1, tab == 2);

    protected override void OnShow()
    {
        if (_initialised)
        {
            Feed.Tell(listener => listener.ChangesMade());
            return;
        }

        _initialised = true;
        _matchEngine.PrepFixture(_fixture);
        _matchEngine.SetSpeed(0);
        Feed.Listeners.AddRange([this, .. DisplayPanels]);
        foreach (var view in DisplayPanels)
        {
            view.SetEngine(_matchEngine);
            view.PanelBringIn();
        }

        ShowScore();
        ShowClock();
    }

    protected override void OnFrame() => _matchEngine.Update(Stage!.Clock.Delta);

    protected internal override bool OnBackKey()
    {
        MakeChanges_Pressed();
        return true;
    }

    private IEnumerator BeginMatch()
    {
        hlViewer.Initialise(_matchEngine);
        yield return Wait.Until(() => hlViewer.IsReady || _isSkipping);
        _matchEngine.StartMatch();
        _matchActive = true;
        if (_isSkipping)
            _matchEngine.SkipToEnd();
    }

    private void Hold()
    {
        if (!_isAway)
            _matchEngine.Pause();
        _isAway = true;
    }

    /// <summary>It is the scene that waits, for this screen may have been left by then.</summary>
    private void Later(float seconds, Action action) => FindAbove<Scene>()!.Invoke(action, seconds);

    private void PlaySound(MatchSound sound, float delay = 0)
    {
        if (!_isSkipping)
            _sounds.Play(sound, delay);
    }

    private string StandingAt(string score, string shootout) =>
        $"{_fixture._homeTeam!.ClubName}  {score}  {_fixture._awayTeam!.ClubName}  ·  {(_shootout ? shootout : _matchTimeDisplay.Text)}";

    private void ShowScore() => _score.Text = Score;

    private void ShowClock() => _matchTimeDisplay.Text = _matchEngine.GetMatchTimeString(abbr: false);
}
