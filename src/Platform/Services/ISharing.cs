namespace Pitchwright.Platform;

/// <summary>Sends a text, a link or a picture to the user's friends. Answers come on the thread that asked. Where none is given: not available.</summary>
public interface ISharing
{
    bool IsAvailable => false;

    /// <summary>The answer's message tells the user what was done, or why not.</summary>
    void Share(ShareRequest request, Action<ServiceAnswer> done) => done(ServiceAnswer.NotAvailable.Result);
}

/// <summary>What is to be shared, and where. The picture is a PNG.</summary>
public sealed record ShareRequest(ShareRequest.Networks Network, string Text = "", string Link = "", byte[]? Picture = null)
{
    public enum Networks { Friends, ShortPosts, Photos }
}
