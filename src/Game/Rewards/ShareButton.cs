namespace Pitchwright.Game;

/// <summary>Shares the screen as it is seen. One button stands for all networks.</summary>
public sealed class ShareButton : PushButton
{
    public ShareButton()
    {
        Term = ScriptTerms.Share;
        Icon = Icons.Share;
        Clicked = () => SocialManager.Instance.ShareScreenshot(Message?.Invoke());
    }

    /// <summary>The words that go with the picture, if any.</summary>
    public Func<string?>? Message { get; init; }
}
