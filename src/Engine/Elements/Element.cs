namespace Pitchwright.Engine;

/// <summary>
/// Whatever stands in a scene: a place, children, and the steps of its life. Screens and controls derive from it.
/// </summary>
public partial class Element
{
    private readonly List<Element> _children = [];
    private Element[]? _order;
    private bool _active = true;
    private bool _built;
    private bool _created;

    public Element() => Name = GetType().Name;

    public string Name { get; set; }

    public string? Tag { get; set; }

    public Element? Parent { get; private set; }

    /// <summary>The stage on which the element stands; none while it belongs to no scene.</summary>
    public Stage? Stage { get; private set; }

    /// <summary>The children, bottom one first. Setting them destroys the old ones.</summary>
    public IReadOnlyList<Element> Children
    {
        get => _order ??= [.. _children];
        set
        {
            Clear();
            foreach (var child in value)
                Add(child);
        }
    }

    /// <summary>The element's own switch. It lives, is drawn and takes room only while all its parents are switched on too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
                return;
            _active = value;
            RefreshLife();
            Relayout();
        }
    }

    /// <summary>Switched on, with all its parents, on a stage.</summary>
    public bool IsLive { get; private set; }

    public bool IsDestroyed { get; private set; }

    internal bool IsStarted { get; private set; }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent)
                return;
            parent._children.Remove(this);
            parent._children.Insert(Math.Clamp(value, 0, parent._children.Count), this);
            parent._order = null;
            Relayout();
        }
    }

    public void Add(Element child) => Insert(_children.Count, child);

    public void Insert(int index, Element child)
    {
        if (child.IsDestroyed)
            throw new InvalidOperationException($"{child.Name} is destroyed and can have no parent.");
        child.Parent?.Release(child);
        child.Parent = this;
        _children.Insert(Math.Clamp(index, 0, _children.Count), child);
        _order = null;
        if (Stage is not null)
            child.Attach(Stage);
        child.RefreshLife();
        Relayout();
    }

    /// <summary>Takes a child out without ending its life.</summary>
    public void Remove(Element child)
    {
        if (child.Parent != this)
            return;
        Release(child);
        child.Detach();
        child.RefreshLife();
        Relayout();
    }

    /// <summary>Destroys all children.</summary>
    public void Clear()
    {
        foreach (var child in Children)
            child.Destroy();
    }

    /// <summary>Ends the element's life and that of everything below it.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        var parent = Parent;
        parent?.Release(this);
        RefreshLife();
        End();
        parent?.Relayout();
    }

    /// <summary>Destroys the element after some seconds of game time, even when it has been switched off by then.</summary>
    public void Destroy(float delay)
    {
        if (Stage is { } stage)
            stage.Scheduler.Start(After(Wait.Seconds(delay), Destroy));
        else
            Destroy();
    }

    /// <summary>Starts a routine that ends with this element: when it is switched off or destroyed.</summary>
    public Routine Start(IEnumerator steps) =>
        (IsLive ? Stage : null)?.Scheduler.Start(steps, this)
        ?? throw new InvalidOperationException($"{Name} is switched off and cannot start a routine.");

    /// <summary>Calls something after some seconds of game time, if the element is still switched on then.</summary>
    public Routine Invoke(Action action, float delay) => Start(After(Wait.Seconds(delay), action));

    public void StopRoutines() => Stage?.Scheduler.StopAll(this);

    public override string ToString() => Name;

    /// <summary>Makes the element's contents; runs once, when it first comes onto a stage, switched on or not.</summary>
    protected virtual Element? Build() => null;

    /// <summary>Once, before the element is first enabled.</summary>
    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    /// <summary>Once, after everything that came with the element has been created and before its first frame.</summary>
    protected virtual void OnStarted()
    {
    }

    protected virtual void OnFrame()
    {
    }

    /// <summary>Each frame, after every element's <see cref="OnFrame"/> and all routines.</summary>
    protected virtual void OnLateFrame()
    {
    }

    /// <summary>Each frame, after it has been drawn.</summary>
    protected virtual void OnFrameEnd()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    internal void RunStarted()
    {
        if (IsStarted || !IsLive)
            return;
        IsStarted = true;
        OnStarted();
    }

    internal void RunStep(Steps.Kind kind)
    {
        switch (kind)
        {
            case Steps.Kind.Frame:
                OnFrame();
                break;
            case Steps.Kind.Late:
                OnLateFrame();
                break;
            case Steps.Kind.End:
                OnFrameEnd();
                break;
        }
    }

    internal void Attach(Stage stage)
    {
        if (Stage == stage)
            return;
        Stage = stage;
        if (!_built)
        {
            _built = true;
            if (Build() is { } content)
                Add(content);
        }
        foreach (var child in Children)
            child.Attach(stage);
    }

    /// <summary>Brings the life of this subtree in line with the switches above it.</summary>
    internal void RefreshLife()
    {
        var live = _active && !IsDestroyed && Stage is not null && (Parent?.IsLive ?? Stage.Root == this);
        if (live == IsLive)
            return;

        IsLive = live;
        if (live)
        {
            Stage!.Steps.Add(this);
            Stage.Guard(this, Enable);
        }
        foreach (var child in Children)
            child.RefreshLife();
        if (live)
            return;

        StopListening();
        Stage?.Steps.Remove(this);
        Stage?.Scheduler.StopAll(this);
        Stage?.Input.Forget(this);
        if (_created)
            (Stage ?? Stage.Current).Guard(this, OnDisabled);
    }

    private static IEnumerator After(Wait wait, Action action)
    {
        yield return wait;
        action();
    }

    private void Enable()
    {
        if (!_created)
        {
            _created = true;
            OnCreated();
        }
        if (IsLive)
            OnEnabled();
    }

    private void Release(Element child)
    {
        _children.Remove(child);
        _order = null;
        child.Parent = null;
    }

    private void Detach()
    {
        RefreshLife();
        foreach (var child in Children)
            child.Detach();
        Stage = null;
    }

    private void End()
    {
        foreach (var child in Children)
            child.End();
        IsDestroyed = true;
        if (_created)
            (Stage ?? Stage.Current).Guard(this, OnDestroyed);
        Stage = null;
    }
}
