/*
 * Saves one career in mid-season, then sends two tours, one wide and one upright, through their
 * own copies of it in parallel. Each stop passes through Look, which lets the game settle and
 * draws it, and the first time a name turns up also tries its tabs and drop-downs. Draw and Tell
 * print only what their tour has not yet reported, so its sets must last for the whole walk. Run
 * adds up the cut texts at the end and deletes the temporary folder even when a walk throws.
 */
using System.Diagnostics;
using Pitchwright.Game.Tests;
using Pitchwright.Simulation.Tests;

namespace Pitchwright.Bench;

/// <summary>
/// Opens every screen and pop-up of a career in mid-season, wide and upright, and names each text that has no room there.
/// With <c>--out DIR</c> it also draws them, as NAME.png and NAME-tall.png.
/// </summary>
internal sealed partial class Tour(string? pictures, Tongue tongue, bool portrait)
{
    private const int ToursClub = 43;
    private const int FramesToSettle = 70;
    private const int FramesOfATab = 10;

    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(40);

    /// <summary>
    /// Names without the suffix. Once a name is in here, its picture is not saved again and its
    /// choices are not tried again.
    /// </summary>
    private readonly HashSet<string> _drawn = [];
    private readonly HashSet<string> _flaws = [];
    /// <summary>
    /// Keyed by the text alone, so a text cut on three screens counts once for a tour, and twice in
    /// all if both tours meet it.
    /// </summary>
    private readonly HashSet<string> _cuts = [];
    private readonly SortedSet<string> _plainWords = [];
    private readonly BoxedTexts _boxes = new(tongue);
    private RobotGame _game = null!;

    private static PanelManager Panels => PanelManager.Instance;

    private Stage Stage => _game.Stage;

    private BasePanel? Front => new Sight(Stage).Front;

    private string Suffix => portrait ? "-tall" : "";

    public static int Run(string[] args)
    {
        var options = new Options(args);
        var data = Directory.CreateTempSubdirectory("pitchwright-tour-").FullName;
        try
        {
            var tongue = LanguageOptions.Read(options, data);
            tongue.Speak(new Preferences());
            SaveMidSeason(Path.Combine(data, "saved"));
            Tour[] tours = [new(options.GetText("out"), tongue, portrait: false), new(options.GetText("out"), tongue, portrait: true)];
            // Returns only when both walks are over, so the sets read below no longer change. The
            // save must be complete before this, since both tours copy it.
            Parallel.ForEach(tours, tour => tour.Walk(data));
            if (options.GetText("language") == MadeUpLanguage.Code)
                Console.WriteLine("plain_words " + string.Join(' ', tours.SelectMany(tour => tour._plainWords).Distinct()));
            Console.WriteLine($"cut_texts {tours.Sum(tour => tour._cuts.Count)}");
            return 0;
        }
        finally
        {
            Directory.Delete(data, recursive: true);
        }
    }

    private static string Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = new FileInfo(Path.Combine(to, Path.GetRelativePath(from, file)));
            copy.Directory!.Create();
            File.Copy(file, copy.FullName);
        }
        return to;
    }

    private static void SaveMidSeason(string data)
    {
        var career = new UnseenCareer(data, club: ToursClub);
        career.PlayUntil(new DateTime(2019, 12, 27));
        career.AtStop = LeaveMailLying;
        career.PlayUntil(new DateTime(2020, 1, 6));
        LeaveMailLying();
        career.Careers.SaveGame();
        // Run starts copying the folder as soon as this returns, so the save has to be finished
        // here.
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

    private void Walk(string folder)
    {
        var data = Path.Combine(folder, "walk" + Suffix);
        _game = new RobotGame(Copy(Path.Combine(folder, "saved"), Path.Combine(data, "career")), portrait, seed: 1, tongue);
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

        _game = new RobotGame(Directory.CreateDirectory(Path.Combine(data, "new")).FullName, portrait, seed: 1, tongue);
        SeeNewCareer();
        // A screen drawn only under a name that the caller gave is listed here too, since _drawn
        // holds that name and not the type's.
        foreach (var screen in PlayRun.AllScreens.Select(screen => screen.Name).Except(_drawn))
            Console.WriteLine($"undrawn {screen}{Suffix}");
        foreach (var file in _boxes.Untried)
            Console.WriteLine($"untried {file}{Suffix}");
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
        name ??= Front!.GetType().Name;
        // Has to be asked before Draw, which adds the name.
        var isNew = !_drawn.Contains(name);
        Draw(name);
        if (isNew)
            TryChoices(name);
    }

    /// <summary>Opens each tab of what stands in front, and lets each drop-down show each of its options.</summary>
    private void TryChoices(string name)
    {
        foreach (var tabs in Front!.FindAll<Tabs>(evenInactive: false).ToList())
        {
            var (front, first) = (Front, tabs.Selected);
            // Starts after the selected tab and ends on it: with three tabs and the second
            // selected, the indexes are 2, 0, 1. The last click only restores the choice and is
            // not drawn. A click that brings another panel to the front ends the loop.
            for (var step = 1; step <= tabs.Children.Count && Front == front && tabs.IsLive; step++)
            {
                var tab = (first + step) % tabs.Children.Count;
                ((Button)tabs.Children[tab]).Click();
                _game.Run(FramesOfATab);
                if (tab != first && Front == front)
                    Draw($"{name}-tab{tab + 1}");
            }
        }
        foreach (var dropdown in Front!.FindAll<Dropdown>(evenInactive: false).ToList())
        {
            var first = dropdown.Value;
            // The first value comes again at the end to put the drop-down back: with three options
            // and value 1, it goes 0, 1, 2, 1.
            foreach (var option in Enumerable.Range(0, dropdown.Options.Count).Append(first))
            {
                dropdown.SetQuietly(option);
                Tell(name, TextRoom.Cuts(dropdown));
            }
        }
    }

    /// <summary>A picture is called after what stands in front, and the first of a name is kept.</summary>
    private void Draw(string? name = null)
    {
        var sight = new Sight(Stage);
        name ??= sight.Front!.GetType().Name;
        var isNew = _drawn.Add(name);
        if (isNew && pictures is not null)
            Stage.SavePicture(Path.Combine(pictures, name + Suffix + ".png"));
        // Texts without room are left to Tell, which reports cuts; the set is asked last, so they
        // are not noted as flaws either.
        foreach (var flaw in sight.Faults().Where(flaw => !flaw.StartsWith(Sight.NoRoom, StringComparison.Ordinal) && _flaws.Add(flaw)))
            Console.WriteLine($"flaw {name}{Suffix}: {flaw}");
        Tell(name, TextRoom.Cuts(Stage.Root));
        _plainWords.UnionWith(Stage.Root.FindAll<Label>(evenInactive: false).SelectMany(label => MadeUpLanguage.PlainWords(label.Text)));
        if (isNew)
            Tell(name, _boxes.Cuts(sight.Front!));
    }

    private void Tell(string screen, IEnumerable<CutText> cuts)
    {
        foreach (var cut in cuts.Where(cut => _cuts.Add(cut.Text)))
            Console.WriteLine($"cut {screen}{Suffix} {cut}");
    }

    private void GoHome()
    {
        LeaveMailLying();
        Enter<HubScene>(SceneID.Hub);
    }

    private void Enter<T>(SceneID scene) where T : Scene
    {
        Stage.Scenes.Load((int)scene);
        // Await asks only for the type and could be content with an old scene of the same type, so
        // the load gets two frames first.
        _game.Run(2);
        Await(() => Stage.Scenes.Active is T);
        _game.Run(5);
    }

    private void Await(Func<bool> done)
    {
        // Asks before it runs a frame, so a condition already met costs none. The limit is real
        // time, not frames.
        for (var start = Stopwatch.GetTimestamp(); !done(); _game.Run())
        {
            if (Stopwatch.GetElapsedTime(start) > s_longestWait)
                throw new InvalidOperationException($"The tour is stuck at {Front?.Name}{Suffix}.");
            if (_game.IsWaitingForWork || Stage.Scenes.Active is StartupScene)
                Thread.Sleep(2);
        }
    }

    /// <summary>
    /// Goes by the term and not by the shown text; First throws if no such button is in sight.
    /// </summary>
    private void Press(string term) => Stage.Input.Click(new Sight(Stage).Controls.OfType<PushButton>().First(button => button.Term == term));
}
