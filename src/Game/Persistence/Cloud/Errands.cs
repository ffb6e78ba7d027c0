namespace Pitchwright.Game;

/// <summary>Brings the end of work on another thread back to the frame.</summary>
public static class Errands
{
    /// <summary>Calls one of the two when the task has ended, unless the element has gone by then. A failure comes as a sentence for the user.</summary>
    public static void When(this Element element, Task task, Action done, Action<string> failed) => element.Start(Await(task, done, failed));

    public static void When<T>(this Element element, Task<T> task, Action<T> done, Action<string> failed) =>
        element.When(task, () => done(task.Result), failed);

    private static IEnumerator Await(Task task, Action done, Action<string> failed)
    {
        yield return Wait.Until(() => Stage.Current.Scheduler.HasEnded(task));
        if (task.IsCompletedSuccessfully)
            done();
        else
            failed(CloudTexts.Why(task));
    }
}
