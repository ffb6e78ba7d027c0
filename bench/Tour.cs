using System.Diagnostics;
using Pitchwright.Game.Tests;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>Draws every screen and pop-up of a career in mid-season, wide as NAME.png and upright as NAME-tall.png.</summary>
internal sealed partial class Tour(string folder, bool portrait)
{
    private const int ToursClub = 43;
    private const int FramesToSettle = 70;

    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(40);

    private readonly HashSet<string> _drawn = [];
    private readonly HashSet<string> _flaws = [];
    private RobotGame _game = null!;

    private static PanelManager Panels => PanelManager.Instance;

    private Stage Stage => _game.Stage;

    private BasePanel? Front => new Sight(Stage).Front;

    private string Suffix => portrait ? "-tall" : "";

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

    private static void SaveMidSeason(string data)
    {
        var career = new UnseenCareer(data, club: ToursClub);
        career.PlayUntil(new DateTime(2019, 12, 27));
        career.AtStop = LeaveMailLying;
        career.PlayUntil(new DateTime(2020, 1, 6));
        LeaveMailLying();
        career.Careers.SaveGame();
        career.Careers.FinishSaving();
    }

    /// <summary>Nothing holds up the days, and the inbox fills.</summary>
    private static void LeaveMailLying()
    {
        foreach (var mail in MailManager.Instance.GetMail(unreadOnly: false).Where(mail => mail.HoldsAdvance))
            mail._requiresAction = MailAction.Information;
        UnseenCareer.DropWhatWaits();
        TickerTapeList.Instance.CallOnTheLine?.End();
        while (RewardsList.Instance.GetNextEntry() is { } reward)
            RewardsList.Instance.Claim(reward);
    }

    private void Walk()
    {
        var data = Directory.CreateTempSubdirectory("pitchwright-tour-").FullName;
        var career = Path.Combine(data, "career");
        SaveMidSeason(career);
        _game = new RobotGame(career, portrait, seed: 1);
        SeeStart();
        SeeHub();
        SeePeople();
        SeeDeals();
        SeeMoney();
        SeeMenu();
        SeeStadium();
        SeeBigMoments();
        SeeMatchDay();
        SeeLifeWithoutClub();
        _game.Careers.FinishSaving();

        _game = new RobotGame(Directory.CreateDirectory(Path.Combine(data, "new")).FullName, portrait, seed: 1);
        SeeNewCareer();
        foreach (var screen in PlayRun.AllScreens.Select(screen => screen.Name).Except(_drawn))
            Console.WriteLine($"undrawn {screen}{Suffix}");
        Directory.Delete(data, recursive: true);
    }

    /// <summary>Opens something from the home screen as the game would, draws it, and goes home again.</summary>
    private void Visit(Action open, string? name = null)
    {
        See(open, name);
        GoHome();
    }

    private void See(Action open, string? name = null)
    {
        open();
        Look(name);
    }

    private void Look(string? name = null)
    {
        _game.Run(FramesToSettle);
        Draw(name);
    }

    /// <summary>A picture is called after what stands in front, and the first of a name is kept.</summary>
    private void Draw(string? name = null)
    {
        var sight = new Sight(Stage);
        name ??= sight.Front!.GetType().Name;
        if (_drawn.Add(name))
            Stage.SavePicture(Path.Combine(folder, name + Suffix + ".png"));
        foreach (var flaw in sight.Faults().Where(_flaws.Add))
            Console.WriteLine($"flaw {name}{Suffix}: {flaw}");
    }

    private void GoHome()
    {
        LeaveMailLying();
        Enter<HubScene>(SceneID.Hub);
    }

    private void Enter<T>(SceneID scene) where T : Scene
    {
        Stage.Scenes.Load((int)scene);
        _game.Run(2);
        Await(() => Stage.Scenes.Active is T);
        _game.Run(5);
    }

    private void Await(Func<bool> done)
    {
        for (var start = Stopwatch.GetTimestamp(); !done(); _game.Run())
        {
            if (Stopwatch.GetElapsedTime(start) > s_longestWait)
                throw new InvalidOperationException($"The tour is stuck at {Front?.Name}{Suffix}.");
            if (_game.IsWaitingForWork || Stage.Scenes.Active is StartupScene)
                Thread.Sleep(2);
        }
    }

    private void Press(string term) => Stage.Input.Click(new Sight(Stage).Controls.OfType<PushButton>().First(button => button.Term == term));
}
