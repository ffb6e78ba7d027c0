using Response = Pitchwright.Simulation.PressQuestion.Response;

namespace Pitchwright.Game;

/// <summary>One question before the kick-off. There is no way out but an answer.</summary>
public sealed partial class MatchDayPrePressConference_Panel : BasePanel
{
    private const float startDelay = 0.5f;
    private const float timeToNextLetter = 0.016f;
    private const float speechPauseDuration = 0.5f;
    private const float endDelay = 0.5f;

    private PressQuestion? _question;
    private bool _hurried;

    /// <summary>Where it goes on from here: the match.</summary>
    public Action? Ended { get; init; }

    protected internal override Button? DefaultButton => skipThroughBtn.Active ? skipThroughBtn : null;

    /// <summary>Whether the press has a question today. Ask before bringing the panel in.</summary>
    public bool ShowPressConference()
    {
        _question = GameController.Instance?._todaysFixture is { } fixture && MyClub is { } club
            ? MatchDayPrePressConference.ChooseQuestion(fixture, club)
            : null;
        return _question is not null;
    }

    protected internal override bool OnBackKey() => true;

    protected override void OnShow()
    {
        if (_question is null || MyClub is not { } club)
            return;
        _room.Seat(new Portrait(User._avatar), $"{User._firstName} {User._lastName}".Trim(), club, club);
        introText.Text = "";
        _answers.Opacity = 0;
        ShowBtns(false);
        StopRoutines();
        Start(Hold(_question));
    }

    private IEnumerator Hold(PressQuestion question)
    {
        yield return Pause(startDelay);
        yield return Say(question.GetIntroText());
        yield return Pause(speechPauseDuration);
        yield return Say(question.GetQuestionText());
        foreach (var (response, button) in responseBtns)
            button.Text = question.GetAnswerText(response);
        _answers.Opacity = 1;
        ShowBtns(true);
        yield return Wait.Until(() => question.IsAnswered);
        yield return Say(PressQuestion.GetFinishText());
        yield return Wait.Seconds(endDelay);
        Ended?.Invoke();
    }

    private IEnumerator Say(string line)
    {
        introText.Say(line);
        yield return Wait.Until(() => !introText.IsSpeaking);
    }

    private IEnumerator Pause(float seconds)
    {
        _hurried = false;
        for (var time = 0f; time <= seconds && !_hurried; time += Stage!.Clock.Delta)
            yield return null;
    }

    private void OnClickThrough()
    {
        _hurried = true;
        introText.Finish();
    }

    private void OnResponse(Response response)
    {
        _question?.Answer(response);
        ShowBtns(false);
        foreach (var (other, button) in responseBtns)
            button.Opacity = other == response ? 1 : 0.3f;
    }

    private void ShowBtns(bool show) => (_answers.Interactable, skipThroughBtn.Active) = (show, !show);
}
