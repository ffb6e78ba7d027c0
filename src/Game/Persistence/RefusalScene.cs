namespace Pitchwright.Game;

/// <summary>Says why the game cannot start.</summary>
public sealed class RefusalScene(string sentence) : Scene
{
    protected override Element Build() => new Column
    {
        Place = Place.Centre,
        Align = Align.Centre,
        Gap = Space.Page,
        Children =
        [
            new Image { Sprite = Logo.Mark },
            new Label { Text = sentence, FontSize = Letter.Lead, MaxWidth = 640, Wrap = true, TextAlign = Align.Centre },
            new Button
            {
                Size = new(160, 44),
                Background = Theme.Accent,
                Clicked = () => Stage!.Device.Quit(),
                Children = [new Label { Text = "Close", TextAlign = Align.Centre, Weight = FontWeight.Bold }],
            },
        ],
    };
}
