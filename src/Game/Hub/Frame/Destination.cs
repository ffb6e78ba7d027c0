namespace Pitchwright.Game;

/// <summary>A place that the frame leads to: one of the hub's screens or, without one, the stadium.</summary>
public sealed record Destination(ScreenID? Screen, Sprite Icon, string Term, bool NeedsClub = false)
{
    public static readonly Destination Club = new(ScreenID.Club, Icons.Kit, ScriptTerms.ColumnClub, NeedsClub: true);
    public static readonly Destination Menu = new(ScreenID.Options, Icons.Menu, ScriptTerms.RailMenu);
    public static readonly Destination More = new(ScreenID.More, Icons.More, ScriptTerms.RailMore);

    private static readonly Destination Home = new(ScreenID.Home, Icons.Home, ScriptTerms.Home);
    private static readonly Destination Inbox = new(ScreenID.Inbox, Icons.Inbox, ScriptTerms.Inbox);
    private static readonly Destination Squad = new(ScreenID.Squad, Icons.Squad, ScriptTerms.Squad, NeedsClub: true);
    private static readonly Destination Staff = new(ScreenID.Staff, Icons.Staff, ScriptTerms.Staff, NeedsClub: true);
    private static readonly Destination Transfers = new(ScreenID.Transfers, Icons.Transfers, ScriptTerms.Transfers, NeedsClub: true);
    private static readonly Destination Leagues = new(ScreenID.Leagues, Icons.League, ScriptTerms.RailLeagues);
    private static readonly Destination Finances = new(ScreenID.Finances, Icons.Finance, ScriptTerms.Finances, NeedsClub: true);
    private static readonly Destination Stadium = new(null, Icons.Stadium, ScriptTerms.Stadium, NeedsClub: true);
    private static readonly Destination You = new(ScreenID.Profile, Icons.Player, ScriptTerms.You);

    public static IReadOnlyList<Destination> OnRail { get; } = [Home, Inbox, Squad, Staff, Transfers, Leagues, Finances, Stadium, You];

    public static IReadOnlyList<Destination> OnBar { get; } = [Home, Inbox, Squad, Transfers, Leagues, More];

    /// <summary>What has no room on the bar.</summary>
    public static IReadOnlyList<Destination> BehindMore { get; } = [Club, Staff, Finances, Stadium, You, Menu];

    public bool IsOpen => !NeedsClub || MyClub is not null;

    /// <summary>Why it rests, if it does.</summary>
    public string? Refusal => IsOpen ? null : ScriptLocalization.RailNeedsClub;

    public static bool IsSection(ScreenID? screen) => screen is not null && OnBar.Concat(BehindMore).Any(place => place.Screen == screen);

    public bool IsIn(HubScene hub) => Screen is { } screen ? hub.Panels.Has(screen) : hub.Stage!.Scenes.Has((int)SceneID.Stadium);

    public void Go(HubScene hub)
    {
        if (Screen is { } screen)
            hub.GoTo(screen);
        else
            LoadingScene.Load(SceneID.Stadium);
    }
}
