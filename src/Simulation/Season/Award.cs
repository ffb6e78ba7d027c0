namespace Pitchwright.Simulation;

/// <summary>One card of the ceremony: who won a competition and, in a league, who was best in it.</summary>
/// <param name="CompetitionID">None for the player of the year.</param>
/// <param name="Honours">The term of each honour, and who has it.</param>
public sealed record Award(string? CompetitionID, string Name, string Winner, IReadOnlyList<(string Term, string Holder)> Honours)
{
    private const int OldestYoungPlayer = 21;

    public static Award Of(string competitionID)
    {
        var competitions = CompetitionManager.Instance;
        var name = competitions.GetCompetitionName(competitionID);
        return competitions.GetLeagueByID(competitionID) is { } league
            ? new(competitionID, name, league.GetLeagueTable().FirstOrDefault()?.ClubName ?? "", GetHonours(league))
            : new(competitionID, name, competitions.GetCompetitionWinner(competitionID)?.ClubName ?? "", []);
    }

    public static Award Of(Player playerOfTheYear) => new(null, ScriptLocalization.PlayerOfTheYear, Introduce(playerOfTheYear), []);

    private static (string, string)[] GetHonours(League league)
    {
        var players = league.GetLeaguePlayers().FindAll(player => player._currentClub is not null);
        var bestOfAll = SeasonAwards.GetPlayerOfTheYear();
        var young = players.FindAll(player => player.GetAge() <= OldestYoungPlayer);
        return
        [
            (ScriptTerms.Manageroftheyear, league.GetManagerOfTheSeason() is { } manager ? Introduce(manager.Name, manager.GetClub()) : ""),
            (ScriptTerms.Topscorer, Introduce(Best(players, player => player._seasonStats._goals))),
            (ScriptTerms.Playeroftheyear, Introduce(Best(players, Stars))),
            (ScriptTerms.Youngplayer, Introduce(Best(young, Stars) ?? young.MaxBy(player => player.GetRoundedOverallRating()))),
        ];

        int Stars(Player player) => player == bestOfAll ? int.MaxValue : player._seasonStats._starPlayer;
    }

    private static Player? Best(List<Player> players, Func<Player, int> count) => players.Where(player => count(player) > 0).MaxBy(count);

    private static string Introduce(Player? player) => player is null ? "" : Introduce(player.PlayerName, player._currentClub);

    private static string Introduce(string name, Club? club) =>
        club is null ? name : Utils.StringFormat(ScriptLocalization.EndOfSeasonPlayerStaffAward, name, club.ClubName);
}
