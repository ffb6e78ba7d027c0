namespace Pitchwright.Simulation;

/// <summary>The best players of a league by one figure of the season.</summary>
public static class Leaders
{
    private const int Places = 20;

    public enum StatType
    {
        Played,
        Assists,
        Shots,
        Goals,
        GoalsPerGame,
        StarPlayer,
        PassingAccuracy,
        Fouls,
    }

    public static List<Player> Of(Country country, int tier, StatType type) =>
    [
        .. DataManager.Instance.Clubs.Where(club => club.Country == country && club.GetTier() == tier).SelectMany(club => club._squadController.GetPlayers())
            .OrderByDescending(player => GetFigure(player, type)).Take(Places),
    ];

    /// <summary>None where there is nothing to divide by.</summary>
    public static float? GetFigure(Player player, StatType type)
    {
        var stats = player._seasonStats;
        return type switch
        {
            StatType.Played => stats._matchesPlayed,
            StatType.Assists => stats._assists,
            StatType.Shots => stats._shots,
            StatType.Goals => stats._goals,
            StatType.GoalsPerGame => Divide(stats._goals, stats._matchesPlayed),
            StatType.StarPlayer => stats._starPlayer,
            StatType.PassingAccuracy => Divide(100f * stats._successfulPasses, stats._successfulPasses + stats._failedPasses),
            _ => stats._fouls,
        };
    }

    private static float? Divide(float amount, int by) => by == 0 ? null : amount / by;
}
