namespace Pitchwright.Game;

/// <summary>A pop-up in which a chairman, or an old hand, speaks to the user and waits for his answer.</summary>
public abstract class AcrossTheTable : BasePanel
{
    private readonly Row _pages = new() { Gap = 6, Height = 6, Firm = true };
    private TalkCard _card = null!;

    public override Attention Holds => Attention.Conversation;

    /// <summary>Seats a club's chairman, or without a club an old hand.</summary>
    protected void Seat(int face, Club? club)
    {
        _card.Face.SetFromSeed(face);
        _card.Light(club);
        if (club is null)
            _card.Introduce(ScriptLocalization.MentorName, ScriptLocalization.Director_of_Sport, null);
        else
            _card.Introduce(club.ClubName, ScriptLocalization.Chairman, Emblem.Of(club, TalkCard.EmblemHeight));
    }

    protected void Say(string text, params IReadOnlyList<PushButton> answers)
    {
        _card.Words.Say(text);
        _card.Offer(answers);
    }

    protected void ShowProgress(int page, int pages) => _pages.Children = [.. Enumerable.Range(0, pages > 1 ? pages : 0).Select(number => Dot(number <= page))];

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.14f), Transition.Grow(0.96f, 1, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.1f)],
        m_unscaledTime = true,
    };

    protected sealed override Element Build() => _card = new TalkCard { Corner = [_pages] };

    private static Element Dot(bool reached) => new() { Size = new(14, 6), Corners = 3, Background = reached ? Theme.Text : Colour.White.WithAlpha(0.14f) };
}
