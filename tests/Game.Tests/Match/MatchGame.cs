namespace Pitchwright.Game.Tests;

/// <summary>The game on a match day, opened at the team sheet.</summary>
internal sealed class MatchGame : IDisposable
{
    public MatchGame(FixtureType type = FixtureType.League, bool portrait = false, ulong seed = 1, Action? prepare = null)
    {
        Game = new HubGame(portrait, prepare: prepare, seed: seed);
        Fixture = Arrange(type);
        DateManager.Instance.SetDate(Fixture._matchDate);
        GameController.Instance!._todaysFixture = Fixture;
        LoadingScene.Load(SceneID.MatchDay);
        Game.WaitFor<MatchDayScene>();
        Live = Panel<ActiveMatch_Panel>();
        Live.Highlights = Clips;
    }

    public HubGame Game { get; }

    public Fixture Fixture { get; }

    public ActiveMatch_Panel Live { get; }

    public PretendedClips Clips { get; } = new();

    public Stage Stage => Game.Stage;

    public MatchEngine Engine => Live.GetEngine();

    public BasePanel? Shown => PanelManager.Instance.GetPanelGroup("Match")?.ActivePanel;

    public static T Panel<T>() where T : class => PanelManager.Instance.Get<T>()!;

    public void KickOff()
    {
        Live.BringIn();
        Game.PlayUntil(() => Engine.IsActive);
    }

    /// <summary>Plays in long frames, one tick in each at most.</summary>
    public void PlayUntil(Func<bool> done)
    {
        for (var frame = 0; !done(); frame++)
        {
            Assert.True(frame < 20_000, $"The match is stuck at {Live.Standing}, in {Shown}.");
            Clips.Step();
            Stage.Run(1, 0.25f);
        }
    }

    public void Enter()
    {
        Stage.Run(30);
        Stage.Input.Tap(Key.Enter);
        Stage.Run(30);
    }

    public void Drag(Element from, Element to)
    {
        var (start, end) = (from.ToStage(from.Size / 2), to.ToStage(to.Size / 2));
        Stage.Input.PressPointer(start);
        Stage.Input.MovePointer((start + end) / 2);
        Stage.Input.MovePointer(end);
        Stage.Input.ReleasePointer(end);
        Stage.Run();
    }

    public LineUpMarker Marker(int place) => Shown!.FindAll<LineUpMarker>(evenInactive: false).First(marker => marker.Number == place);

    public void Dispose() => Game.Dispose();

    /// <summary>A cup tie is one that must be decided today, between sides that cannot score.</summary>
    private static Fixture Arrange(FixtureType type)
    {
        var league = FixtureManager.Instance.GetAllFixtures().First(match => match._fixtureType == FixtureType.League && match.Involves(MyClub));
        var opponent = league.GetOpponent(MyClub!)!;
        if (type == FixtureType.League)
            return league;
        if (type == FixtureType.Friendly)
            return new Fixture { _compID = CompetitionId.Friendly, _gameID = 999_999, _matchDate = Today }.SetPairing(MyClub, opponent);

        foreach (var player in MyClub!._squadController.GetPlayers().Concat(opponent._squadController.GetPlayers()))
            player.Finishing = 0.01f;
        return FixtureManager.Instance.GetAllFixtures()
            .First(match => match is { _fixtureType: FixtureType.DomCup, _homeTeam: not null } && CompetitionManager.Instance.GoToExtraTime(match))
            .SetPairing(opponent, MyClub);
    }
}

/// <summary>A viewer whose clips last any time, are not found, or fail.</summary>
internal sealed class PretendedClips : IHighlights
{
    private readonly Rng _dice = new(7);
    private Action? _end;
    private int _framesLeft;

    public bool IsPlaying => _end is not null;

    public bool ShowShotHighlight(
        Action completionCallback, ZRTData.ETeam attackingTeam, MatchEvent eventType,
        MatchEngine.ShotType shotType, Player? keyPlayer1, Player? keyPlayer2, bool shootout) =>
        Show(completionCallback);

    public bool ShowFoulHighlight(Action completionCallback, ZRTData.ETeam attackingTeam, MatchEvent eventType, Player? fouler, Player? foulee) =>
        Show(completionCallback);

    public void Step()
    {
        if (_end is not { } end || _framesLeft-- > 0)
            return;
        _end = null;
        end();
    }

    private bool Show(Action callback)
    {
        switch (_dice.Range(0, 5))
        {
            case 0:
                throw new InvalidDataException("A broken clip.");
            case 1:
                callback();
                return false;
            default:
                (_end, _framesLeft) = (callback, _dice.Range(0, 30));
                return true;
        }
    }
}
