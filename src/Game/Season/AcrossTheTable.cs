namespace Pitchwright.Game;

/// <summary>A pop-up in which one person speaks to the player, large and in his club's colours, with two answers at most. A click ends the sentence.</summary>
public abstract partial class AcrossTheTable : BasePanel
{
    public override Attention Holds => Attention.Conversation;

    protected PushButton No { get; } = new() { Grow = 1, Height = 54, FontSize = Letter.Lead };

    protected PushButton Yes { get; } = new() { Grow = 1, Height = 54, FontSize = Letter.Lead, Kind = ButtonKind.Filled };

    /// <summary>Seats a club's chairman, or without a club an old hand.</summary>
    protected void Seat(int face, Club? club)
    {
        _face.SetFromSeed(face);
        _lights.SetClub(club);
        _edge.Background = club is null ? Theme.Accent : ClubTheme.Of(club);
        _badge.SetBadge(club);
        _badge.Active = club is not null;
        _name.Text = club?.ClubName ?? ScriptLocalization.MentorName;
        _post.Term = club is null ? ScriptTerms.Director_of_Sport : ScriptTerms.Chairman;
    }

    protected void Say(string text, int page = 0, int pages = 1)
    {
        _words.Say(text);
        _pages.Children = [.. Enumerable.Range(0, pages > 1 ? pages : 0).Select(number => Dot(number <= page))];
    }

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.14f), Transition.Grow(0.96f, 1, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.1f)],
        m_unscaledTime = true,
    };
}
