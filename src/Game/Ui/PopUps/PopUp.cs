namespace Pitchwright.Game;

/// <summary>A panel on a card in the middle of the screen. Override <see cref="BuildCard"/> for what stands on it.</summary>
public abstract class PopUp : BasePanel
{
    private Element? _before;

    private static readonly Fill Surface = Fill.Down(Colour.Rgb(0x1C2740), Colour.Rgb(0x141C2D));

    protected virtual float CardWidth => 540;

    protected sealed override Element Build() => new Column
    {
        Place = Place.Centre,
        Width = Math.Min(CardWidth, Stage!.Size.X - 2 * Space.Page),
        Padding = 24,
        Gap = Space.Page,
        Background = Surface,
        Border = Colour.White.WithAlpha(0.12f),
        Corners = Corner.Card,
        Children = BuildCard(),
    };

    /// <summary>Where the keyboard stands when the pop-up has come.</summary>
    protected virtual Element? FirstFocus => DefaultButton;

    public override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (!IsActive())
            return;
        _before ??= Stage!.Input.Focus;
        Stage!.Input.Focus = FirstFocus;
    }

    /// <summary>The keyboard goes back to where it was.</summary>
    public override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        if (IsActive())
            return;
        if (_before is { IsLive: true, IsInteractable: true } before)
            Stage!.Input.Focus ??= before;
        _before = null;
    }

    /// <summary>The contents, from top to bottom.</summary>
    protected abstract IReadOnlyList<Element> BuildCard();

    protected static TermLabel Heading(string term) => new(term) { FontSize = Letter.Title, Weight = FontWeight.Bold, Wrap = true };

    /// <summary>The row at the bottom; what is to be done next stands last.</summary>
    protected static Row Buttons(params IReadOnlyList<Element> buttons) => new() { Gap = Space.Row + 4, Justify = Align.End, Children = buttons };

    protected override TransitionManager MakeTransitions() => new()
    {
        BringIn = [Transition.Fade(0, 1, 0.14f), Transition.Grow(0.95f, 1, 0.18f)],
        Dismiss = [Transition.Fade(1, 0, 0.1f), Transition.Grow(1, 0.97f, 0.1f)],
        m_unscaledTime = true,
    };
}
