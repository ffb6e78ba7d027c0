namespace Pitchwright.Game;

/// <summary>Tells the user for a moment that something he did went wrong, and that the game goes on.</summary>
public sealed class FailureNotice : Button
{
    private const float Seconds = 8;

    private readonly string _sentence;

    public FailureNotice(Exception error)
    {
        _sentence = ErrorText.SentenceOf(error) ?? ScriptLocalization.SomethingWentWrong;
        Place = Place.BottomCentre;
        AnchoredPosition = new(0, Space.Page);
        MaxWidth = 640;
        Padding = (Space.Page, Space.Card);
        Background = Theme.Control;
        Border = Theme.Bad;
        Clicked = Destroy;
    }

    /// <summary>Shows each error of a stage, one at a time.</summary>
    public static void Watch(Stage stage) => stage.Failed += error =>
    {
        stage.Overlay.Find<FailureNotice>()?.Destroy();
        stage.Overlay.Add(new FailureNotice(error));
    };

    protected override Element Build() => new Label { Text = _sentence, Wrap = true };

    protected override void OnStarted() => Destroy(Seconds);
}
