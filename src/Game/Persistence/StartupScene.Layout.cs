namespace Pitchwright.Game;

public sealed partial class StartupScene
{
    private readonly Bar _progress = new() { Width = 240 };
    private readonly Label _progressText = new() { Colour = Theme.Quiet, TextAlign = Align.Centre };
    private Element _splash = null!;

    protected override Element Surround(Element screens) => new Element
    {
        Children =
        [
            _splash = new Splash(new Label { Text = "Pitchwright", FontSize = Letter.Display, Weight = FontWeight.Bold }, _progress, _progressText),
            screens,
        ],
    };

    private void ShowProgress(CareerLoad load)
    {
        _progress.Value = load.Share;
        _progressText.Text = load.Progress;
    }
}
