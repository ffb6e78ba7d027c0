namespace Pitchwright.Game;

/// <summary>The first scene: the game's name, and how far the start has come.</summary>
public sealed class StartupScene : Scene
{
    private readonly Bar _progress = new() { Width = 240, Opacity = 0 };

    /// <summary>How much of the start is done, from 0 to 1; nothing is shown before it begins and after its end.</summary>
    public float Progress
    {
        get => _progress.Value;
        set
        {
            _progress.Value = value;
            _progress.Opacity = value is > 0 and < 1 ? 1 : 0;
        }
    }

    /// <summary>One line that says what is being done.</summary>
    public Label ProgressText { get; } = new() { Colour = Theme.Quiet, TextAlign = Align.Centre };

    protected override Element Build() => new Element
    {
        Background = Fill.Down(Theme.Page, Theme.Ink),
        Children =
        [
            new Column
            {
                Place = Place.Centre,
                Align = Align.Centre,
                Gap = Space.Page,
                Children =
                [
                    new Image { Sprite = Logo.Mark },
                    new Label { Text = "Pitchwright", FontSize = Letter.Display, Weight = FontWeight.Bold },
                    _progress,
                    ProgressText,
                ],
            },
        ],
    };
}
