using Pitchwright.Game.Tests;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Draws every screen and pop-up of a career in mid-season, wide as NAME.png and upright as NAME-tall.png.</summary>
internal sealed partial class Tour(string folder, bool portrait)
{
    private const int Club = 43;
    private const int FramesToSettle = 45;

    private readonly HashSet<Type> _drawn = [];

    public static int Run(string[] args)
    {
        if (new Options(args).GetText("out") is not { } folder)
        {
            Console.Error.WriteLine("Say where the pictures go: --out DIR");
            return 2;
        }

        Parallel.ForEach([false, true], portrait => new Tour(folder, portrait).Walk());
        return 0;
    }

    private void Walk()
    {
        var data = Directory.CreateTempSubdirectory("pitchwright-tour-").FullName;
        SaveMidSeason(Path.Combine(data, "career"));
        var robot = Guide(Path.Combine(data, "career"));
        robot.PlayUntil(() => Screens.Attention == Attention.Nobody);
        foreach (var visit in Visits())
            Visit(robot, visit);
        var end = Today.AddDays(21);
        robot.Curiosity = 70;
        robot.PlayUntil(() => Today >= end);

        Guide(Directory.CreateDirectory(Path.Combine(data, "new")).FullName).PlayUntil(() => true);
        foreach (var screen in PlayRun.AllScreens.Except(_drawn))
            Console.WriteLine($"undrawn {screen.Name}{(portrait ? "-tall" : "")}");
        Directory.Delete(data, recursive: true);
    }

    private static void SaveMidSeason(string data)
    {
        var career = new UnseenCareer(data, club: Club);
        career.PlayUntil(new DateTime(2020, 1, 6));
        while (RewardsList.Instance.GetNextEntry() is { } reward)
            RewardsList.Instance.Claim(reward);
        career.Careers.SaveGame();
        career.Careers.FinishSaving();
    }

    private Robot Guide(string data) => new(data, seed: 1, portrait) { IsRestless = false, Sees = Draw, Flawed = flaw => Console.WriteLine("flaw " + flaw) };

    /// <summary>Opens something as the game would, draws what then stands in front, and lets the robot find its way home.</summary>
    private void Visit(Robot robot, Action open)
    {
        open();
        robot.Game.Run(5);
        if (new Sight(robot.Game.Stage).Front is { } front)
            Draw(front);
        robot.Game.Stage.Scenes.Load((int)SceneID.Hub);
        robot.Game.Run(2);
        robot.PlayUntil(() => Screens.Attention == Attention.Nobody);
    }

    private void Draw(BasePanel panel)
    {
        if (!_drawn.Add(panel.GetType()))
            return;
        var stage = panel.Stage!;
        stage.Run(panel is CalendarDisplay ? 0 : FramesToSettle, seconds: 0.05f);
        stage.SavePicture(Path.Combine(folder, panel.GetType().Name + (portrait ? "-tall" : "") + ".png"));
    }

    private static IEnumerable<Action> Visits() => Enum.GetValues<ScreenID>().Select<ScreenID, Action>(screen => () => Screens.Show(screen));
}
