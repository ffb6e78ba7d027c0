/*
 * Runs the press conference after a match as two speeches on one screen. ConferenceBringIn stores
 * the fixture and brings the panel in, OnShow starts the home side's speech, and OnAdvance moves
 * to the away side's and, on the next call, raises Ended. homeTeamScreen holds whose turn it is;
 * StartTickerTape reads it, fills the room and starts Speak, the routine that times the words. The
 * fixture has to be stored before the panel is shown, because OnShow uses it at once.
 */
namespace Pitchwright.Game;

/// <summary>After a match both managers face the press, the home side's first.</summary>
public sealed partial class PMPressConference_Panel : BasePanel
{
    private const float startDelay = 1;
    private const float timeToNextLetter = 0.025f;
    private const float speechPauseDuration = 0.8f;
    private const float SecondsOfADoubleClick = 0.35f;

    private Fixture _fixture = null!;
    private bool homeTeamScreen;
    private Routine? _speech;

    /// <summary>Where it goes on from here: the hub.</summary>
    public Action? Ended { get; init; }

    /// <summary>Where there is nothing to talk about, it has ended at once.</summary>
    public void ConferenceBringIn(Fixture? fixture)
    {
        if (fixture is null || !PostMatchSpeech.IsHeldAfter(fixture))
        {
            Ended?.Invoke();
            return;
        }
        (_fixture, homeTeamScreen) = (fixture, true);
        BringIn();
    }

    public void OnAdvance()
    {
        if (!homeTeamScreen)
        {
            Ended?.Invoke();
            return;
        }
        homeTeamScreen = false;
        // The lock is taken here and released after 0.35 seconds, so the second press of a double
        // click can't skip the away side's speech.
        Invoke(UIManager.Instance.LockInput().Release, SecondsOfADoubleClick);
        StartTickerTape();
    }

    protected internal override bool OnBackKey() => true;

    protected override void OnShow() => StartTickerTape();

    private void StartTickerTape()
    {
        var speech = PostMatchSpeech.Give(_fixture, homeTeamScreen);
        // The old routine goes first: left running, it could still speak the home side's remark
        // over the away side's speech.
        _speech?.Stop();
        _verdict.Finish();
        _remark.Finish();
        (_verdict.Text, _remark.Text) = ("", "");
        _room.Seat(Portrait.Of(speech.Manager), speech.Manager?.Name ?? "", speech.Club, _fixture._homeTeam!);
        _badge.SetBadge(speech.Club);
        resultText.Text = PostMatchSpeech.GetResultText(_fixture);
        _firstMatch.Text = MatchFacts.FirstMatch(_fixture);
        _firstMatch.Active = _firstMatch.Text.Length > 0;
        _advance.Term = homeTeamScreen ? ScriptTerms.Next : ScriptTerms.Continue;
        _speech = Start(Speak(speech));
    }

    private IEnumerator Speak(PostMatchSpeech speech)
    {
        yield return Wait.Seconds(startDelay);
        _verdict.Say(speech.Verdict);
        yield return Wait.Until(() => !_verdict.IsSpeaking);
        if (speech.Remark.Length == 0)
            yield break;
        yield return Wait.Seconds(speechPauseDuration);
        _remark.Say(speech.Remark);
    }
}
