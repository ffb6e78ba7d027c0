namespace Pitchwright.Game;

/// <summary>Somebody who speaks to the user: a large face under the floodlights, his name, his words, and the answers below them.</summary>
public sealed partial class TalkCard : Element
{
    /// <summary>The second half of a double click is over by then, and can't answer what has only just been asked.</summary>
    private const double SecondsToListen = 0.3;

    private double _askedAt;

    public TalkCard() =>
        Words = new SpokenText { Speaker = Face, FontSize = 30, LineHeight = 1.3f, Fit = true, SmallestFontSize = Letter.Body, VerticalAlign = Align.Centre };

    /// <summary>What stands at the end of the line with the name.</summary>
    public IReadOnlyList<Element> Corner { get; init; } = [];

    /// <summary>What stands beside the words.</summary>
    public Element Aside { get; init; } = new() { Active = false };

    public Avatar Face { get; } = new() { Shoulders = true };

    public SpokenText Words { get; }

    protected override bool AnswersPointer => true;

    private bool HasListened => Stage!.Clock.RealTime - _askedAt >= SecondsToListen;

    /// <summary>While he speaks, Enter only shows the rest of his words.</summary>
    private bool IsHurried => Words.IsSpeaking && Stage!.Input.IsPressed(Key.Enter);

    public void Introduce(string name, string role, Element? emblem)
    {
        (_name.Text, _role.Text) = (name, Localization.Capitals(role));
        _emblem.Clear();
        _emblem.Active = emblem is not null;
        if (emblem is not null)
            _emblem.Add(emblem);
    }

    /// <summary>The ground behind him takes a club's colours.</summary>
    public void Light(Club? club)
    {
        _lights.SetClub(club);
        _line.Background = club is null ? Theme.Accent : ClubTheme.Of(club);
    }

    public void Offer(IReadOnlyList<PushButton> answers)
    {
        _askedAt = Stage!.Clock.RealTime;
        _answers.Clear();
        foreach (var answer in answers)
        {
            var give = answer.Clicked;
            answer.Clicked = () => Hear(give, answer.Kind);
        }
        _answers.Add(Arranged(answers));
    }

    protected override bool OnPress(PointerEvent pointer) => true;

    protected override void OnClick(PointerEvent pointer) => Words.Finish();

    protected override void OnFrame()
    {
        if (HasListened && IsHurried)
            Words.Finish();
    }

    /// <summary>Enter reaches a button that isn't filled only where the keyboard was walked to it, and that is meant.</summary>
    private void Hear(Action? answer, ButtonKind kind)
    {
        if (HasListened && !(IsHurried && kind == ButtonKind.Filled))
            answer?.Invoke();
    }
}
