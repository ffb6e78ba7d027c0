namespace Pitchwright.Game;

/// <summary>A line that says what is being done, with dots that count the time, or how it ended. Without a text it takes no room.</summary>
public sealed class StatusLine : Label
{
    private string? _work;
    private float timeInState;

    public StatusLine() => (Wrap, Active) = (true, false);

    public void ShowWork(string text)
    {
        Show(text, Theme.Quiet);
        (_work, timeInState) = (text, 0);
    }

    public void ShowError(string text) => Show(text, Theme.Poor);

    public void Show(string text, Colour colour) => (_work, Text, Colour, Active) = (null, text, colour, text.Length > 0);

    public void Hide() => Show("", Theme.Quiet);

    protected override void OnFrame()
    {
        if (_work is null)
            return;
        timeInState += Stage!.Clock.Delta;
        Text = _work + new string('.', (int)(timeInState * 2) % 4);
    }
}
