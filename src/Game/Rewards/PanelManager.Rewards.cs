using System.Collections;
using SkiaSharp;

namespace Pitchwright.Game;

public sealed partial class PanelManager
{
    public void ShowReward(Reward reward) => Log.Info($"{reward.rewardtype} waits for its pop-up");

    public void CaptureScreen(Action<byte[]> done) => Start(Capture(done));

    public void ShowShared(ServiceAnswer answer)
    {
        if (answer.Message.Length > 0)
            ShowWarning(answer.Succeeded ? ScriptLocalization.SharedTitle : ScriptLocalization.SharedNot, answer.Message);
    }

    private IEnumerator Capture(Action<byte[]> done)
    {
        yield return Wait.EndOfFrame;
        using var picture = Stage!.Picture();
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        done(file.ToArray());
    }
}
