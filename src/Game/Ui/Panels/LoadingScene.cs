namespace Pitchwright.Game;

/// <summary>Stands between two scenes while the next one is prepared.</summary>
public sealed class LoadingScene(SceneID next) : Scene
{
    private readonly Bar _progress = new() { Width = 240 };
    private SceneLoad? _load;

    public static void Load(SceneID next) => Stage.Current.Scenes.Show(new LoadingScene(next));

    protected override Element Build() => new Element
    {
        Background = Fill.Down(Theme.Page, Theme.Ink),
        Children =
        [
            new Column
            {
                Place = Place.Centre,
                Align = Align.Centre,
                Gap = Space.Page,
                Children =
                [
                    new Image { Sprite = Logo.Mark },
                    new TermLabel(ScriptTerms.LoadingPlain) { Colour = Theme.Quiet },
                    _progress,
                ],
            },
        ],
    };

    protected override void OnStarted() => _load = Stage!.Scenes.LoadInBackground((int)next, showWhenReady: true);

    protected override void OnFrame() => _progress.Value = _load?.Progress ?? 0;
}
