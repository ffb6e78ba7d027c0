namespace Pitchwright.Game.Tests;

/// <summary>
/// Plays the game as somebody would who sees only the screen: makes a career, lets days pass, answers at random, wanders about,
/// and now and then ends the game and starts it again. It throws at the first thing that a user shouldn't meet.
/// </summary>
internal sealed partial class Robot
{
    private const int StepsRemembered = 20;
    private const int MostStepsInADay = 2500;
    private const int FramesOfAMinute = (int)(60 / RobotGame.FrameSeconds);

    private static readonly string[] s_ordinaryErrors = ["Need more empty staff for position", "Not enough clubs to generate vacancies"];

    /// <summary>Follows the robot onto every thread that its game starts, and onto none of the tests that run beside it.</summary>
    private static readonly AsyncLocal<Robot?> s_playing = new();

    private readonly string _folder;
    private readonly ulong _seed;
    private readonly Rng _dice;
    private readonly Tongue? _tongue;
    private readonly Queue<string> _steps = [];
    private readonly HashSet<string> _told = [];
    private string? _loggedError;
    private DateTime _day;
    private int _stepsToday;
    private TimeSpan _slowestBefore;

    public Robot(string folder, ulong seed, bool portrait = false, Tongue? tongue = null)
    {
        (_folder, _seed, _dice, _tongue) = (folder, seed, new Rng(seed), tongue);
        Game = new RobotGame(folder, portrait, seed, tongue);
    }

    public RobotGame Game { get; private set; }

    /// <summary>Whether it runs the team itself.</summary>
    public bool AsManager { get; init; }

    /// <summary>If it is given, it hears each flaw of a screen once, and the robot plays on.</summary>
    public Action<string>? Flawed { get; init; }

    /// <summary>Hears every step, with its day and frame.</summary>
    public Action<string>? Stepped { get; init; }

    public HashSet<Type> Seen { get; } = [];

    /// <summary>Not the fixtures themselves: each would keep its whole world in memory.</summary>
    public HashSet<(int GameID, DateTime Date, FixtureType Type)> Matches { get; } = [];

    public int Days { get; private set; }

    public int Clicks { get; private set; }

    public int Restarts { get; private set; }

    public TimeSpan SlowestFrame => _slowestBefore > Game.SlowestFrame ? _slowestBefore : Game.SlowestFrame;

    private Stage Stage => Game.Stage;

    private GameController? Controller => Game.Careers.Session?.GameController;

    public void PlayUntil(Func<bool> done)
    {
        s_playing.Value = this;
        Log.Written += Hear;
        try
        {
            while (Controller is null || Stage.Scenes.Active is not HubScene || !done())
                Step();
            Game.Careers.FinishSaving();
            ReadLog();
        }
        catch (Exception error)
        {
            throw new InvalidOperationException(
                $"Seed {_seed}, {_day:yyyy-MM-dd}, picture {Picture("failure")}, after:\n  {string.Join("\n  ", _steps)}", error);
        }
        finally
        {
            Log.Written -= Hear;
        }
    }

    private void Step()
    {
        var sight = WaitForTurn();
        ReadLog();
        FollowDays();
        if (Stage.Device.IsQuitting)
        {
            StartAgain();
            return;
        }

        Look(sight);
        Act(sight);
        Game.Run(IsWatching(sight) ? 40 : 3);
    }

    /// <summary>Until something can be pressed. Passing days are mostly left to pass.</summary>
    private Sight WaitForTurn()
    {
        for (var idle = 0; idle < FramesOfAMinute; Game.Run())
        {
            if (Stage.Device.IsQuitting)
                return new Sight(Stage);
            if (Game.IsWaitingForWork)
                continue;
            if (Controller is { _advancing: true } || Game.Careers.Session is not null && Screens.Attention.HasFlag(Attention.Calendar))
            {
                idle = Today == _day ? idle + 1 : 0;
                FollowDays();
                InterruptDays();
                continue;
            }
            if (!UIManager.Instance.InputLocked() && new Sight(Stage) is { Controls.Count: > 0 } sight)
                return sight;
            idle++;
        }
        throw new InvalidOperationException("For a minute there has been no way on.");
    }

    private void FollowDays()
    {
        if (Controller is { _todaysFixture: { _played: true } match })
            Matches.Add((match._gameID, match._matchDate, match._fixtureType));
        if (Controller is not null && Today != _day)
            (Days, _day, _stepsToday) = (Days + (_day == default ? 0 : (Today - _day).Days), Today, 0);
        else if (Controller is not { _advancing: true } && ++_stepsToday > MostStepsInADay)
            throw new InvalidOperationException("This day can't be left.");
    }

    private void Look(Sight sight)
    {
        Seen.UnionWith(sight.Panels.Select(panel => panel.GetType()));
        foreach (var fault in sight.Faults())
            Complain(fault);
    }

    private void Complain(string fault)
    {
        if (Flawed is null)
            throw new InvalidOperationException(fault);
        if (_told.Add(fault))
            Flawed($"{fault} ({Picture("flaw-" + _told.Count)}; {_steps.LastOrDefault()})");
    }

    /// <summary>What was saved by closing is there again after the start.</summary>
    private void StartAgain()
    {
        var before = Controller is { IsInMatch: false } && Game.Careers.IsWorthSaving ? Standing() : null;
        Stage.Preferences.Save();
        (_slowestBefore, Restarts) = (SlowestFrame, Restarts + 1);
        Note("starts the game again");
        Game = new RobotGame(_folder, portrait: false, _seed + (ulong)Restarts * 1000, _tongue, Game.Played);
        WaitForTurn();
        Stage.Input.Tap(Key.Enter);
        while (Game.Careers.IsLoading)
            Game.Run();
        if (before is not null && Standing() != before)
            throw new InvalidOperationException($"The game ended with {before} and began with {Standing()}.");
    }

    private static string Standing() =>
        $"{Today:yyyy-MM-dd}, {MyClub?.ClubName}, balance {MyClub?._financeController.Balance}, coins {User.GetCoinBalance()}, "
        + $"squad {string.Join(' ', MyClub?._squadController.GetPlayers().Select(player => player._pID).Order().ToList() ?? [])}";

    private void Hear(LogLevel level, string line)
    {
        var isFault = level == LogLevel.Error ? !s_ordinaryErrors.Any(line.Contains) : line.StartsWith("The term", StringComparison.Ordinal);
        if (isFault && s_playing.Value == this)
            Interlocked.CompareExchange(ref _loggedError, line, null);
    }

    private void ReadLog()
    {
        if (Interlocked.Exchange(ref _loggedError, null) is { } error)
            Complain("The log says: " + error);
    }

    private void Note(string step)
    {
        Stepped?.Invoke($"{_day:yyyy-MM-dd} frame {Stage.Clock.Frame}: {step}");
        _steps.Enqueue(step);
        if (_steps.Count > StepsRemembered)
            _steps.Dequeue();
    }

    private string Picture(string name)
    {
        var path = Path.Combine(_folder, name + ".png");
        Stage.SavePicture(path);
        return path;
    }
}
