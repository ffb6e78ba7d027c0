using System.Runtime.ExceptionServices;

namespace Pitchwright.Engine;

/// <summary>
/// Everything that plays in one window: the scene, the elements that outlive it, input, clock and routines.
/// Without a window it steps and draws just the same.
/// </summary>
public sealed partial class Stage
{
    [ThreadStatic]
    private static Stage? s_current;

    private readonly Element _sceneLayer = new() { Name = "Scene" };
    private readonly Element _keptLayer = new() { Name = "Kept" };
    private readonly HashSet<string> _told = [];

    public Stage(int width = 1280, int height = 720, Preferences? preferences = null)
    {
        s_current = this;
        Preferences = preferences ?? new Preferences();
        Scenes = new Scenes(this, _sceneLayer);
        Input = new Input(this);
        Scheduler.Failed += Report;
        Root = new Element { Name = "Stage", Children = [_sceneLayer, _keptLayer, Overlay] };
        Root.Attach(this);
        Root.RefreshLife();
        IsPortrait = height > width;
        Resize(width, height);
    }

    /// <summary>An error ended a click, a step or a routine; the game goes on. Whoever listens tells the user.</summary>
    public event Action<Exception>? Failed;

    /// <summary>The stage of the running thread.</summary>
    public static Stage Current => s_current ?? throw new InvalidOperationException("No stage has been set up on this thread.");

    public Element Root { get; }

    /// <summary>Lies above everything else: open lists, what is being dragged.</summary>
    public Element Overlay { get; } = new() { Name = "Overlay" };

    public Scenes Scenes { get; }

    public Scheduler Scheduler { get; } = new();

    public FrameClock Clock => Scheduler.Clock;

    public Input Input { get; }

    public Sound Sound { get; } = new();

    public Preferences Preferences { get; }

    /// <summary>Accounts, adverts and whatever else lies outside the game.</summary>
    public OutsideServices Services { get; init; } = new();

    /// <summary>The desktop around the stage: clipboard, links, the way out.</summary>
    public Device Device { get; init; } = new();

    /// <summary>Whether errors are thrown to the caller, as tests want it, and not only reported.</summary>
    public bool ThrowsErrors { get; init; } = true;

    internal Steps Steps { get; } = new();

    /// <summary>Lets an element survive the change of scenes.</summary>
    public void Keep(Element element) => _keptLayer.Add(element);

    /// <summary>Turns the screen upright or sideways.</summary>
    public void Turn(bool portrait)
    {
        if (portrait == IsPortrait)
            return;
        IsPortrait = portrait;
        Device.Turn(this);
    }

    public T? Find<T>(bool evenInactive = true) where T : class => Root.Find<T>(evenInactive);

    public IEnumerable<Element> FindTagged(string tag, bool evenInactive = true) => Root.FindTagged(tag, evenInactive);

    /// <summary>One frame: input has come in before, drawing may follow.</summary>
    public void Step(float seconds = 1 / 60f)
    {
        s_current = this;
        Clock.Advance(seconds);
        Sound.Advance(seconds);
        if (Scenes.Active is null)
            Scenes.ChangeIfAsked();
        Steps.RunStarts(this);
        Steps.Run(this, Steps.Kind.Frame);
        Scheduler.Resume();
        Steps.RunStarts(this);
        Steps.Run(this, Steps.Kind.Late);
        EnsureLayout();
    }

    /// <summary>Closes the frame, after it has been drawn if it was.</summary>
    public void EndFrame()
    {
        Steps.Run(this, Steps.Kind.End);
        Scheduler.EndFrame();
        Input.EndFrame();
        Scenes.ChangeIfAsked();
    }

    /// <summary>Whole frames without drawing.</summary>
    public void Run(int frames = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < frames; i++)
        {
            Step(seconds);
            EndFrame();
        }
    }

    /// <summary>Whether anything may happen by itself; otherwise the stage can sleep until the user does something.</summary>
    internal bool IsBusy => !Scheduler.IsIdle || Sound.PlaysUnheard || Steps.Any(Steps.Kind.Frame) || Steps.Any(Steps.Kind.Late)
        || Steps.Any(Steps.Kind.End);

    /// <summary>Runs a piece of an element's code; an error ends that piece only.</summary>
    internal void Guard(Element element, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error) when (TakesOver(element, error))
        {
        }
    }

    /// <summary>Logs an element's error and tells whoever listens; a test gets it thrown.</summary>
    internal bool TakesOver(Element element, Exception error)
    {
        if (ThrowsErrors)
            return false;
        Log.Error(error);
        Failed?.Invoke(error);
        return true;
    }

    /// <summary>The same for what would fail again in every frame: only the first time is told.</summary>
    internal bool TakesOverOnce(Element element, Exception error) =>
        !ThrowsErrors && (!_told.Add(element.GetType() + error.GetType().Name + error.Message) || TakesOver(element, error));

    private void Report(Exception error)
    {
        Failed?.Invoke(error);
        if (ThrowsErrors)
            ExceptionDispatchInfo.Throw(error);
    }
}
