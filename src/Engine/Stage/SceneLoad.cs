namespace Pitchwright.Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad : IProgress<float>
{
    private readonly Scenes _scenes;
    private readonly Scene _scene;
    private bool _show;

    internal SceneLoad(Scenes scenes, Scheduler scheduler, Scene scene, bool showWhenReady)
    {
        (_scenes, _scene, _show) = (scenes, scene, showWhenReady);
        Routine = scheduler.Start(Load());
    }

    /// <summary>From 0 to 1; 1 when the scene can be shown.</summary>
    public float Progress { get; private set; }

    public bool IsReady { get; private set; }

    /// <summary>Ends when the scene has been asked to show itself; an error of the preparation reaches whoever waits.</summary>
    public Routine Routine { get; }

    /// <summary>Shows the scene as soon as it is ready.</summary>
    public void Show() => _show = true;

    void IProgress<float>.Report(float value) => Progress = Math.Clamp(value, 0, 0.99f);

    private IEnumerator Load()
    {
        yield return null;
        yield return _scene.Prepare(this);
        Progress = 1;
        IsReady = true;
        while (!_show)
            yield return null;
        _scenes.Show(_scene);
    }
}
