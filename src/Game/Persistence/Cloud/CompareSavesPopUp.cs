namespace Pitchwright.Game;

/// <summary>Asks before one save takes the place of another, and shows both: this computer's and the shared folder's.</summary>
public sealed class CompareSavesPopUp : PopUp
{
    private readonly TermLabel _title = Heading("");
    private readonly Label _text = new() { Wrap = true, FontSize = Letter.Lead, Colour = Theme.Quiet };
    private readonly Grid _sides = new() { Columns = 2, Gap = Space.Card };
    private readonly PushButton _yes = new() { MinWidth = 110, Deliberate = true };
    private Action? _consequence;

    protected override float CardWidth => 680;

    public void Ask(Question question, SaveSlot? local, CloudCopy copy)
    {
        (_title.Text, _text.Text, _yes.Term, _yes.Kind, _consequence) = (question.Title, question.Text, question.YesTerm, question.Kind, question.Yes);
        _sides.Children =
        [
            Side(ScriptTerms.CloudThisComputer, local, ScriptTerms.CloudNoLocalSave),
            Side(ScriptTerms.CloudBackUp, copy.AsSave, ScriptTerms.CloudUnknownCopy),
        ];
        BringIn();
    }

    protected override IReadOnlyList<Element> BuildCard()
    {
        _yes.Clicked = Agree;
        return [_title, _sides, _text, Buttons(new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss }, _yes)];
    }

    private static Column Side(string place, SaveSlot? save, string nothing) => new()
    {
        Gap = Space.Row,
        Children = [new Caption(place), save is null ? Nothing(nothing) : SaveLooks.Summary(save)],
    };

    private static Element Nothing(string term) => new()
    {
        Height = 84,
        Corners = 10,
        Background = Theme.Card,
        Children = [new TermLabel(term) { Place = Place.Centre, Colour = Theme.Quiet }],
    };

    private void Agree()
    {
        var consequence = _consequence;
        _consequence = null;
        Dismiss();
        consequence?.Invoke();
    }
}
