/*
 * Builds the form of the welcome: three name fields, the settings and the button to go on, on a
 * sheet under the game's mark. The fields and the button exist from the start, but settingsPanel
 * is made in Build, so handlers can be tied to it only afterwards, as OnCreated does.
 */
namespace Pitchwright.Game;

public sealed partial class NewGame_Panel
{
    private readonly NameField _inputFirstName = new(ScriptTerms.First_Name);
    private readonly NameField _inputLastName = new(ScriptTerms.Last_Name);
    /// <summary>
    /// Left blank it yields an empty name and not null, so it doesn't hold up the user.
    /// </summary>
    private readonly NameField _inputNationality = new(ScriptTerms.NewCareerNationality) { MayStayEmpty = true };
    /// <summary>
    /// Kept here because ShowCountry writes it, though settingsPanel is given it to display.
    /// </summary>
    private readonly TermLabel _countryNote = new() { Wrap = true, Height = 38, FontSize = 13 };
    private readonly PushButton continueBtn = new()
    {
        Term = ScriptTerms.Continue,
        Icon = Icons.Advance,
        Kind = ButtonKind.Filled,
        Height = 54,
        FontSize = Letter.Lead,
    };
    private SettingsChoices settingsPanel = null!;

    protected override Element Build()
    {
        settingsPanel = new SettingsChoices { CountryNote = _countryNote, Gap = Space.Row };
        var heading = new TermLabel(ScriptTerms.NewCareerWho) { FontSize = Letter.Headline, Weight = FontWeight.Bold, Padding = new(0, 0, 0, Space.Card) };
        var names = new Column { Gap = Space.Tight, Children = [heading, .. Fields] };
        // Upright, everything stands in one column with the button last; otherwise the button
        // shares the left column with the names and the settings stand to their right.
        Line sheet = Stage!.IsPortrait
            ? new Column { Width = 680, Gap = Space.Card, Children = [names, settingsPanel, continueBtn] }
            : new Row { Width = 1200, Gap = 28, Children = [new Column { Width = 360, Justify = Align.Fill, Children = [names, continueBtn] }, settingsPanel] };
        // In the row the settings take the width that is left; in the column they don't stretch.
        settingsPanel.Grow = Stage.IsPortrait ? 0 : 1;
        (sheet.Padding, sheet.Corners, sheet.Background, sheet.Border) = (24, Corner.Card, Theme.Page.WithAlpha(0.92f), Theme.Edge);
        return new Element
        {
            Children =
            [
                new Floodlights { Dim = 0.1f },
                new Column { Padding = Space.Card, Gap = Space.Page, Align = Align.Centre, Justify = Align.Centre, Children = [Brand(), sheet] },
            ],
        };
    }

    private static Row Brand() => new()
    {
        Gap = Space.Page,
        Align = Align.Centre,
        Children = [new Image { Sprite = Logo.Mark, Size = new(64) }, new Image { Sprite = AvatarManager.Instance.GetWordmark(), Size = new(390, 48) }],
    };
}
