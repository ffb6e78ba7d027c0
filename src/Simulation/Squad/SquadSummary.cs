namespace Pitchwright.Simulation;

/// <summary>
/// One view of a club's squad, and its figures. Players out on loan count towards the club's, but not towards the team's or the
/// under-23s'.
/// </summary>
public sealed class SquadSummary
{
    private const int Eleven = 11;
    private const int MostRows = 50;
    private const int WidestGapToReserves = 8;
    private const int FewestAvailable = 20;

    private readonly List<Player> _listed;
    private readonly List<Player> _loanedOut;
    private readonly List<Player> _all;

    public SquadSummary(Club club, SquadList view)
    {
        var squad = club._squadController;
        _listed = view switch
        {
            SquadList.FirstTeam => squad.GetFirstTeamSquad(),
            SquadList.U23 => squad.GetU23Squad() ?? [],
            _ => [.. squad.GetPlayers().OrderByDescending(player => player.Overall)],
        };
        _loanedOut = view == SquadList.U23 ? [] : [.. squad.GetLoanedPlayers().OrderByDescending(player => player.Overall)];
        _all = [.. _listed, .. _loanedOut];
        Rows = [.. _listed.Take(MostRows), .. view == SquadList.All ? _loanedOut.Take(MostRows) : []];
    }

    public enum SquadList
    {
        FirstTeam,
        All,
        U23,
    }

    public IReadOnlyList<Player> Rows { get; }

    public int Total => _all.Count;

    public long Value => _all.Sum(player => (long)player.GetGenericPlayerValuation());

    public long Wages => _all.Sum(player => (long)player.Wage);

    public long AverageWage => Wages / Divisor;

    public int AverageAge => _all.Sum(player => player.GetAge()) / Divisor;

    public int Fitness => (int)(_all.Sum(player => player.Fitness) / Divisor);

    /// <summary>None for a squad of nobody.</summary>
    public float? Morale => Total == 0 ? null : _all.Average(player => player.Morale);

    public int BestEleven => _listed.Take(Eleven).Sum(player => player.GetRoundedOverallRating()) / Eleven;

    public int Depth =>
        (int)_listed.Where(player => player._squadStatus == SquadStatus.Reserves).Select(player => player.GetRoundedOverallRating()).DefaultIfEmpty().Average();

    public bool HasReserves => _listed.Any(player => player._squadStatus == SquadStatus.Reserves);

    public bool LacksDepth => Depth < BestEleven - WidestGapToReserves;

    public int Injured => _listed.Count(player => player.IsInjured());

    public int Suspended => _listed.Count(player => player.IsSuspended());

    public int LoanedOut => _loanedOut.Count;

    public int Available => _listed.Count(player => !player.IsInjured() && !player.IsSuspended());

    public bool IsShortOfPlayers => Available < FewestAvailable;

    private int Divisor => Math.Max(1, Total);

    /// <summary>One part of the team as the cards show it: by the name of the position, the best first.</summary>
    public static List<Player> GetSection(Club club, PlayerRole role) =>
    [
        .. club._squadController.GetPlayers().Where(player => player.GetRole() == role)
            .OrderBy(player => player.Position.ToString(), StringComparer.Ordinal).ThenByDescending(player => player.Overall),
    ];

    public int Count(PlayerRole role) => _all.Count(player => player.GetRole() == role);
}
