/*
 * Fills one set of controls with the question given to Ask, then brings the card in. The buttons
 * and the back key all end in Answer, which forgets the question, closes the card and runs the
 * chosen action.
 */
namespace Pitchwright.Game;

/// <summary>Asks a <see cref="Question"/>, and acts once on its answer.</summary>
public sealed class YesNoPopUp : PopUp
{
    private readonly TermLabel _title = Heading("");
    private readonly Label _text = new() { Wrap = true, FontSize = Letter.Lead, Colour = Theme.Quiet };
    private readonly PushButton _no = new() { Kind = ButtonKind.Quiet, MinWidth = 110 };
    private readonly PushButton _other = new() { MinWidth = 110 };
    private readonly PushButton _yes = new() { MinWidth = 110 };
    /// <summary>
    /// Null once answered, so a further click while the card is leaving finds no action to run.
    /// </summary>
    private Question? _question;

    public void Ask(Question question)
    {
        _question = question;
        (_title.Text, _text.Text, _no.Term) = (question.Title, question.Text, question.NoTerm);
        (_yes.Term, _yes.Kind, _yes.Deliberate) = (question.YesTerm, question.Kind, !question.IsHarmless);
        _other.Active = question.Other is not null;
        if (question.Other is { } other)
            _other.Term = other.Term;
        BringIn();
    }

    /// <summary>
    /// The back key counts as no and runs that action too, rather than just closing.
    /// </summary>
    protected internal override bool OnBackKey()
    {
        Answer(_question?.No);
        return true;
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        // These read the question at the moment of the click, so wiring them once serves later
        // questions as well.
        _no.Clicked = () => Answer(_question?.No);
        _other.Clicked = () => Answer(_question?.Other?.Act);
        _yes.Clicked = () => Answer(_question?.Yes);
        return [_title, _text, Buttons(_no, _other, _yes)];
    }

    private void Answer(Action? consequence)
    {
        // The card is dismissed before the action runs, because the action may ask the next
        // question here, which a later Dismiss would close.
        _question = null;
        Dismiss();
        consequence?.Invoke();
    }
}
