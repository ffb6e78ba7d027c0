namespace Pitchwright.Game;

/// <summary>Says why the game cannot start. It needs none of the game's files, which may be what is missing.</summary>
public sealed class RefusalScene(string sentence) : Scene
{
    private static string CloseCaption => Localization.Instance.LanguagesWithTexts.Count > 0 ? ScriptLocalization.CloseGame : "Close";

    protected override void OnEnterKey() => Stage!.Device.Quit();

    protected override Element Build() => new Splash(
        new Label { Text = sentence, FontSize = Letter.Lead, MaxWidth = 640, Wrap = true, TextAlign = Align.Centre },
        new Button
        {
            Size = new(160, 44),
            Background = Theme.Accent,
            Clicked = () => Stage!.Device.Quit(),
            Children = [new Label { Text = CloseCaption, TextAlign = Align.Centre, Weight = FontWeight.Bold }],
        });
}
