/*
 * Shows a break in play with score and statistics, and lets the user make changes or resume.
 * OnShow reads everything from the match's engine each time, so one panel serves each of the
 * breaks. The staff's messages are the exception: they are made once and shown in the first break
 * alone.
 */
namespace Pitchwright.Game;

/// <summary>A break in the match: the score, the figures and, after the first half, what the staff make of it.</summary>
public sealed class HalfTimePanel(Fixture fixture, ActiveMatch_Panel match) : BasePanel
{
    /// <summary>On the clock, any break before this is the one after the first half.</summary>
    private const int LaterBreaks = 4260;

    /// <summary>
    /// Not used
    /// </summary>
    private readonly MatchHeader _header = new(fixture);
    private readonly MatchDisplayPanel_Stats matchStats = new() { ShowsBall = false };
    private readonly Column teamTalkPanel = new() { Gap = 10 };
    private ScrollView _voices = null!;
    private bool _haveSpoken;

    /// <summary>
    /// Resuming simply brings the match panel back in; the button and the back key both end up
    /// here.
    /// </summary>
    public void OnResume() => match.BringIn();

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        // In later breaks, or when nobody has anything to say, the list is hidden and there is
        // nothing to unfold.
        if (teamTalkPanel.IsLive)
            Start(GrowingCard.OneByOne(teamTalkPanel));
    }

    protected override Element Build() => new MatchPage(
        _header,
        matchStats,
        _voices = new ScrollView { Content = teamTalkPanel },
        new PushButton { Term = ScriptTerms.MakeChanges, Icon = Icons.Substitution, Clicked = match.MakeChanges_Pressed },
        new PushButton { Term = ScriptTerms.Resume, Icon = Icons.Whistle, Kind = ButtonKind.Filled, Clicked = OnResume });

    protected override void OnShow()
    {
        var engine = match.GetEngine();
        // The engine must be set before SetupMessages, which fetches it back from the statistics
        // panel.
        matchStats.SetEngine(engine);
        matchStats.PanelBringIn();
        _header.Show(MomentOf(engine.GetMatchTime()), engine.GetTeamStats(true)._goals, engine.GetTeamStats(false)._goals);
        SetupMessages();
    }

    protected internal override bool OnBackKey()
    {
        OnResume();
        return true;
    }

    /// <summary>
    /// Whole minutes decide: 5400 seconds give 90 and announce extra time, 7200 give 120 and
    /// announce penalties. Any other minute, such as 45 or 105, reads as half-time.
    /// </summary>
    private static string MomentOf(int seconds) => (seconds / 60) switch
    {
        90 => ScriptTerms.MatchDayExtraTimeNext,
        120 => ScriptTerms.MatchDayPenaltiesNext,
        _ => ScriptTerms.Half_Time,
    };

    private void SetupMessages()
    {
        // The limit is 71 minutes, so 45 minutes (2700 seconds) counts as the first break and 90
        // (5400) does not.
        var isHalfTime = matchStats.GetEngine().GetMatchTime() < LaterBreaks;
        if (isHalfTime && !_haveSpoken)
            teamTalkPanel.Children = HalfTimeMsg.AllFor(fixture, matchStats.GetEngine(), MyClub!);
        // Set so that reopening the panel in the same break, say after making changes, keeps the
        // messages already given.
        _haveSpoken = true;
        _voices.Active = isHalfTime && teamTalkPanel.Children.Count > 0;
    }
}
