namespace Pitchwright.Game;

/// <summary>A field for a name with its caption. What can't be a name is told in a line below it.</summary>
public sealed class NameField : Column
{
    private readonly Label _problem = new() { Height = 18, FontSize = Letter.Small, Colour = Theme.Bad };

    public NameField(string term)
    {
        (Gap, Firm) = (Space.Tight, true);
        Input.Changed = _ => Check();
        Input.Submitted = _ => Submitted?.Invoke();
        Children = [new Caption(term), Input, _problem];
    }

    public InputField Input { get; } = new() { Height = 46, FontSize = Letter.Lead };

    public bool MayStayEmpty { get; init; }

    public Action? Changed { get; set; }

    public Action? Submitted { get; set; }

    /// <summary>The name as it would be kept; none while it wouldn't do.</summary>
    public string? Value => TypedName.TryClean(Input.Text, out var name) || (MayStayEmpty && name == "") ? name : null;

    /// <summary>Goes on if all fields will do, else puts the cursor into the first that won't.</summary>
    public static void GoOnOrAsk(IEnumerable<NameField> fields, Action goOn)
    {
        if (fields.FirstOrDefault(field => field.Value is null) is { } open)
            open.Stage!.Input.Focus = open.Input;
        else
            goOn();
    }

    private void Check()
    {
        var typed = Input.Text.Trim();
        _problem.Text = Value is not null || typed == "" ? ""
            : typed.Length > TypedName.LongestLetters ? Utils.StringFormat(ScriptLocalization.NameTooLong, TypedName.LongestLetters)
            : ScriptLocalization.NameHasOddSigns;
        Changed?.Invoke();
    }
}
