namespace Pitchwright.Game.Tests;

public class ElementTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _said = [];

    [Fact]
    public void An_element_goes_through_its_life_in_order()
    {
        var parent = new Speaker(_said) { Name = "parent", Children = [new Speaker(_said) { Name = "child" }] };
        _stage.Scenes.Open(new Scene { Children = [parent] });
        Assert.Equal(
            ["parent built", "child built", "parent created", "parent enabled", "child created", "child enabled", "parent started", "child started"],
            _said);

        _said.Clear();
        _stage.Run();
        Assert.Equal(["parent frame", "child frame", "parent late", "child late", "parent end", "child end"], _said);

        _said.Clear();
        parent.Active = false;
        _stage.Run();
        parent.Active = true;
        parent.Destroy();
        Assert.Equal(
            ["child disabled", "parent disabled", "parent enabled", "child enabled", "child disabled",
                "parent disabled", "child destroyed", "parent destroyed"],
            _said);
    }

    [Fact]
    public void What_is_switched_off_is_built_and_found_but_not_created()
    {
        var sleeper = new Speaker(_said) { Name = "sleeper", Active = false };
        var scene = _stage.Scenes.Open(new Scene { Children = [new Element { Children = [sleeper] }] });
        Assert.Equal(["sleeper built"], _said);
        Assert.Same(sleeper, scene.Find<Speaker>());
        Assert.Null(scene.Find<Speaker>(evenInactive: false));
        Assert.Throws<InvalidOperationException>(() => sleeper.Start(Forever()));
    }

    [Fact]
    public void Switching_off_ends_the_elements_routines()
    {
        var element = new Element();
        _stage.Scenes.Open(new Scene { Children = [element] });
        var routine = element.Start(Forever());
        element.Invoke(() => _said.Add("invoked"), 0.05f);
        _stage.Run(5);
        Assert.Equal(["invoked"], _said);
        element.Active = false;
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void Destroying_later_does_not_need_the_element_to_stay_on()
    {
        var element = new Element();
        _stage.Scenes.Open(new Scene { Children = [element] });
        element.Destroy(0.5f);
        element.Active = false;
        _stage.Run(20);
        Assert.False(element.IsDestroyed);
        _stage.Run(20);
        Assert.True(element.IsDestroyed);
    }

    [Fact]
    public void Kept_elements_survive_the_change_of_scenes()
    {
        var (world, other) = (new Element { Tag = "DestroyOnRestart" }, new Element());
        _stage.Scenes.Register(0, "First", () => new Scene { Children = [world, other] });
        _stage.Scenes.Register(1, "Second", () => new Scene());
        _stage.Scenes.Load(0);
        _stage.Run();
        _stage.Keep(world);
        _stage.Scenes.Load("Second");
        Assert.Equal("First", _stage.Scenes.Active!.Name);
        _stage.Run();

        Assert.Equal("Second", _stage.Scenes.Active!.Name);
        Assert.Same(world, Assert.Single(_stage.FindTagged("DestroyOnRestart")));
        Assert.True(other.IsDestroyed);
    }

    [Fact]
    public void An_error_ends_its_step_and_the_game_goes_on()
    {
        var stage = new Stage { ThrowsErrors = false };
        var errors = new List<Exception>();
        stage.Failed += errors.Add;
        var button = new Button { Size = new(100, 100), Clicked = () => throw new UserException("The pen is dry.") };
        stage.Scenes.Open(new Scene { Children = [button, new Broken()] });
        stage.Input.Click(button);
        stage.Run(3);
        using var picture = stage.Picture();
        Assert.Equal(["The pen is dry.", "frame", "drawing"], errors.Select(error => error.Message));

        stage.Input.Click(button);
        Assert.Equal("The pen is dry.", errors[^1].Message);
        Assert.Equal(4, errors.Count);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_gives_way_to_the_first_one()
    {
        var stage = new Stage { ThrowsErrors = false };
        var errors = new List<Exception>();
        stage.Failed += errors.Add;
        stage.Scenes.Register(0, "Start", () => new Scene());
        stage.Scenes.Register(1, "Hub", () => new Unbuildable());
        stage.Scenes.Load("Hub");
        stage.Run();
        Assert.Equal("Start", stage.Scenes.Active?.Name);
        Assert.Equal("The plan is lost.", Assert.Single(errors).Message);

        var alone = new Stage { ThrowsErrors = false };
        Assert.Throws<UserException>(() => alone.Scenes.Open(new Unbuildable()));
    }

    private static IEnumerator Forever()
    {
        while (true)
            yield return null;
    }

    private sealed class Speaker(List<string> said) : Element
    {
        protected override Element? Build()
        {
            said.Add(Name + " built");
            return null;
        }

        protected override void OnCreated() => said.Add(Name + " created");

        protected override void OnEnabled() => said.Add(Name + " enabled");

        protected override void OnStarted() => said.Add(Name + " started");

        protected override void OnFrame() => said.Add(Name + " frame");

        protected override void OnLateFrame() => said.Add(Name + " late");

        protected override void OnFrameEnd() => said.Add(Name + " end");

        protected override void OnDisabled() => said.Add(Name + " disabled");

        protected override void OnDestroyed() => said.Add(Name + " destroyed");
    }

    private sealed class Broken : Element
    {
        protected override void OnFrame() => throw new InvalidOperationException("frame");

        protected override void Draw(SkiaSharp.SKCanvas canvas, float width, float height) => throw new InvalidOperationException("drawing");
    }

    private sealed class Unbuildable : Scene
    {
        protected override Element Build() => throw new UserException("The plan is lost.");
    }
}
