namespace Pitchwright.Engine;

/// <summary>The game's scenes by name and number, and the way from one to the next.</summary>
public sealed class Scenes
{
    private readonly Stage _stage;
    private readonly Element _layer;
    private readonly List<(int Number, string Name, Func<Scene> Make)> _known = [];
    private Scene? _next;

    internal Scenes(Stage stage, Element layer) => (_stage, _layer) = (stage, layer);

    public event Action<Scene>? Changed;

    /// <summary>The scene being shown.</summary>
    public Scene? Active { get; private set; }

    /// <summary>Whether another scene takes its place at the end of this frame.</summary>
    public bool IsChanging => _next is not null;

    public void Register(int number, string name, Func<Scene> make) => _known.Add((number, name, make));

    public bool Has(int number) => _known.Exists(scene => scene.Number == number);

    /// <summary>Changes to a scene at the end of this frame, ending the one that is shown.</summary>
    public void Load(string name) => Show(Make(name));

    public void Load(int number) => Load(NameOf(number));

    /// <summary>Changes to a scene that need not be registered.</summary>
    public void Show(Scene scene)
    {
        _next = scene;
        _stage.MarkDrawing();
    }

    /// <summary>Shows a scene at once, as tests and the start of the program want it.</summary>
    public T Open<T>(T scene) where T : Scene
    {
        Show(scene);
        ChangeIfAsked();
        return scene;
    }

    internal void ChangeIfAsked()
    {
        while (_next is { } scene)
        {
            _next = null;
            Active?.Destroy();
            Active = scene;
            try
            {
                _layer.Add(scene);
            }
            catch (Exception error) when (CanGoBack(scene) && _stage.TakesOver(scene, error))
            {
                Load(_known[0].Name);
                continue;
            }
            _stage.Steps.RunStarts(_stage);
            Changed?.Invoke(scene);
        }
    }

    /// <summary>A scene that cannot be built gives way to the game's first one; without that, the game cannot go on.</summary>
    private bool CanGoBack(Scene scene) => _known.Count > 0 && _known[0].Name != scene.Name;

    private string NameOf(int number) => _known.Find(scene => scene.Number == number).Name
        ?? throw new ArgumentException($"There is no scene number {number}.");

    private Scene Make(string name)
    {
        var make = _known.Find(scene => scene.Name == name).Make ?? throw new ArgumentException($"There is no scene \"{name}\".");
        var scene = make();
        scene.Name = name;
        return scene;
    }
}
