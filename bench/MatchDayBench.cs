using System.Diagnostics;

namespace Pitchwright.Bench;

/// <summary>A frame while a marker is dragged, one of the player view at the fastest speed, and a skip from the kick-off.</summary>
internal static class MatchDayBench
{
    private const int Frames = 300;

    public static int Run(string[] arguments)
    {
        using var window = new GameWindow("Match day", hidden: true);
        var stage = new Stage { Device = window };
        window.Connect(stage);
        var folder = Directory.CreateTempSubdirectory("pitchwright-matchday-");
        var load = GameStart.Open(stage, folder.FullName).NewGame();
        Until(() => load.IsDone);
        QuickCareer.BeginIn(clubID: 43);
        var fixtures = FixtureManager.Instance.GetAllFixtures().Where(match => match._fixtureType == FixtureType.League && match.Involves(MyClub)).ToList();

        var sheet = Open(fixtures[0]);
        var marker = sheet.Find<LineUpMarker>()!;
        stage.Input.PressPointer(marker.ToStage(marker.Size / 2));
        var dragging = Times(frame => stage.Input.MovePointer(new(200 + frame, 150 + frame)));
        stage.Input.ReleasePointer(default);

        var live = KickOff();
        live.ShowView(1);
        live.GetEngine().SetSpeed(3);
        var playing = Times(_ => { });

        Open(fixtures[1]);
        live = KickOff();
        var start = Stopwatch.GetTimestamp();
        live.Skip_Pressed();
        var skip = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        folder.Delete(recursive: true);

        Console.WriteLine($"dragging_ms {dragging.Average():0.0} (9 in 10 under {dragging[Frames * 9 / 10]:0.0})");
        Console.WriteLine($"player_view_ms {playing.Average():0.0} (9 in 10 under {playing[Frames * 9 / 10]:0.0})");
        Console.WriteLine($"skip_ms {skip:0}");
        return dragging.Average() < 8 && playing.Average() < 8 && skip < 100 ? 0 : 1;

        Scene Open(Fixture fixture)
        {
            GameController.Instance!._todaysFixture = fixture;
            var scene = stage.Scenes.Open(new MatchDayScene());
            var viewer = PanelManager.Instance.Get<ActiveMatch_Panel>()!.Find<HighlightViewer>()!;
            Until(() => viewer.IsReady);
            Times(_ => { });
            return scene;
        }

        ActiveMatch_Panel KickOff()
        {
            var panel = PanelManager.Instance.Get<ActiveMatch_Panel>()!;
            panel.BringIn();
            panel.ToggleHighlights();
            panel.ToggleHighlights();
            Until(() => panel.GetEngine().IsActive);
            return panel;
        }

        void Until(Func<bool> done)
        {
            for (; !done(); Thread.Sleep(1))
                window.Frame(stage, 1 / 60f);
        }

        List<double> Times(Action<int> before) => [.. Enumerable.Range(0, Frames).Select(frame =>
        {
            var begun = Stopwatch.GetTimestamp();
            before(frame);
            window.Frame(stage, 1 / 60f);
            window.Finish();
            return Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
        }).Order()];
    }
}
