namespace Pitchwright.Simulation;

/// <summary>Shares the game's link, a few words about it, or the screen. Only the words are rewarded, and no more than once a month.</summary>
public sealed partial class SocialManager
{
    /// <summary>Hears how the share that is under way ends.</summary>
    private Action<bool>? ShareCallback;

    public static SocialManager Instance => GameSession.Current.SocialManager;

    /// <summary>Starts the kit, once in a run. The game stands still while the kit covers it.</summary>
    public static void StartKit(ISocialKit kit, FrameClock clock)
    {
        if (kit.IsInitialised)
            kit.ReportActivation();
        else
            kit.Initialise(() => FBInitCallback(kit), gameShown => clock.Scale = gameShown ? 1 : 0);
    }

    public void FacebookShareLink(string link) => Share(new ShareRequest(ShareRequest.Networks.Friends, Link: link), ShareLinkCallback);

    /// <summary>Posts a few words about the game.</summary>
    public void Tweet() => Share(new ShareRequest(ShareRequest.Networks.ShortPosts, ScriptLocalization.Socialshare, Links.Game), answer =>
    {
        AnswerPendingShare(answer);
        if (answer.Succeeded)
            GiveShareReward();
        else
            LogFailure(answer);
    });

    /// <summary>The one share that stands for all networks: the screen, with a text if there is one, and the link.</summary>
    public void ShareScreenshot(string? message = null, Action<bool>? callback = null)
    {
        ShareCallback = callback;
        Screens.CaptureScreen(picture => Share(new ShareRequest(ShareRequest.Networks.Photos, message ?? "", Links.Game) { Picture = picture }, answer =>
        {
            AnswerPendingShare(answer);
            if (!answer.Succeeded)
                LogFailure(answer);
        }));
    }

    private static void FBInitCallback(ISocialKit kit)
    {
        if (kit.IsInitialised)
            kit.ReportActivation();
        else
            Log.Info("The social network's kit failed to initialise");
    }

    private static void ShareLinkCallback(ServiceAnswer answer)
    {
        if (!answer.Succeeded)
            Log.Info("ShareLink Error: " + answer.Message);
    }

    private static void LogFailure(ServiceAnswer answer) => Log.Info("Failed to share: " + answer.Message);

    private static void Share(ShareRequest request, Action<ServiceAnswer> done)
    {
        if (!Outside.Sharing.IsAvailable)
            return;
        Outside.Sharing.Share(request, answer =>
        {
            done(answer);
            Screens.ShowShared(answer);
        });
    }

    private void AnswerPendingShare(ServiceAnswer answer)
    {
        var pending = ShareCallback;
        ShareCallback = null;
        pending?.Invoke(answer.Succeeded);
    }
}
