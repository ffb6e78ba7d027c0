namespace Pitchwright.Simulation;

public partial interface IPanelManager
{
    /// <summary>Presents a reward, where the scene can. It stays in its queue until it is claimed.</summary>
    void ShowReward(Reward reward);

    /// <summary>Hands over the screen as a PNG, once the present frame is drawn.</summary>
    void CaptureScreen(Action<byte[]> done);

    /// <summary>Says what became of something that the user shared.</summary>
    void ShowShared(ServiceAnswer answer);
}

public sealed partial class Recorder
{
    void IPanelManager.ShowReward(Reward reward) => Heard("ShowReward", reward);

    void IPanelManager.CaptureScreen(Action<byte[]> done) => Heard("CaptureScreen", done);

    void IPanelManager.ShowShared(ServiceAnswer answer) => Heard("ShowShared", answer);
}
