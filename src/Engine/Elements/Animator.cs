namespace Pitchwright.Engine;

/// <summary>Plays its movements by name: <c>SetTrigger("NewDay")</c>. A new one takes the place of the one that plays.</summary>
public class Animator : Element
{
    private Routine? _playing;

    public Dictionary<string, Motion> Motions { get; init; } = [];

    public bool IsPlaying => _playing is { IsDone: false };

    public void SetTrigger(string name)
    {
        if (!Motions.TryGetValue(name, out var motion))
        {
            Log.Warning($"{Name} has no movement \"{name}\".");
            return;
        }
        _playing?.Stop();
        if (IsLive)
            _playing = Start(Play(motion));
        else
            motion.Apply(this, 1);
    }

    private IEnumerator Play(Motion motion)
    {
        for (var time = 0f; time < motion.Seconds; time += Stage!.Clock.Delta)
        {
            motion.Apply(this, time / motion.Seconds);
            yield return null;
        }
        motion.Apply(this, 1);
    }
}
