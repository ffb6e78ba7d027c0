/*
 * Builds the card on which a name is typed, either in one field or, for a person, as an initial
 * beside a surname. BuildCard assigns the controls that OnShow switches and fills, so it has to
 * run before OnShow. Typing in a field leads to ShowWhetherAccepted, while Enter and the okay
 * button both lead to OnEndEdit.
 */
namespace Pitchwright.Game;

public sealed partial class TextEntryPopUp
{
    private TermLabel promptText = null!;
    private InputField inputField = null!;
    private InputField inputFieldInitial = null!;
    private InputField inputFieldSurname = null!;
    private Element singleNameObj = null!;
    private Element multiNameObj = null!;
    private Label _count = null!;
    private PushButton _accept = null!;

    protected override float CardWidth => 480;

    protected override IReadOnlyList<Element> BuildCard() =>
    [
        new Row
        {
            Children =
            [
                promptText = new TermLabel { FontSize = Letter.Title, Weight = FontWeight.Bold, Grow = 1 },
                _count = new Label { FontSize = Letter.Small },
            ],
        },
        singleNameObj = new Column { Children = [inputField = Field()] },
        multiNameObj = new Row
        {
            Gap = Space.Row,
            Children = [inputFieldInitial = Field(width: 84), inputFieldSurname = Field()],
        },
        Buttons(
            new PushButton { Term = ScriptTerms.Cancel, Kind = ButtonKind.Quiet, Clicked = Dismiss },
            _accept = new PushButton { Term = ScriptTerms.ButtonOkay, Kind = ButtonKind.Filled, MinWidth = 110, Clicked = OnEndEdit }),
    ];

    /// <summary>
    /// Without a width the field grows into the room that is left; with one, such as 84 for the
    /// initial, it doesn't grow.
    /// </summary>
    private InputField Field(float? width = null) => new()
    {
        Width = width,
        Grow = width is null ? 1 : 0,
        Height = 46,
        FontSize = Letter.Lead,
        Changed = _ => ShowWhetherAccepted(),
        Submitted = _ => OnEndEdit(),
    };

    private void ShowWhetherAccepted()
    {
        _accept.Enabled = Written() is not null;
        // A person's count adds 1 for the dot that Written puts between the parts: "J" and "Smith"
        // give 1 + 1 + 5 = 7.
        var letters = IsPerson ? inputFieldInitial.Text.Length + 1 + inputFieldSurname.Text.Length : inputField.Text.Trim().Length;
        _count.Text = $"{letters}/{TypedName.LongestLetters}";
        _count.Colour = letters > TypedName.LongestLetters ? Theme.Bad : Theme.Faint;
    }
}
