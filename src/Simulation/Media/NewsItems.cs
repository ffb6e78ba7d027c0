namespace Pitchwright.Simulation;

/// <summary>The lines of the news bar. What lacks a person or a club is left out.</summary>
public static class NewsItems
{
    private const int DaysInTheNews = 5;
    private const int HighestExactWage = 5000;

    public static List<string> Transfers() =>
    [
        .. TransferMarket.Instance.GetGlobalTransferHistory().Where(move => move.DaysAgo <= DaysInTheNews).Select(Tell).OfType<string>(),
        .. StaffTransferMarket.Instance.GetGlobalStaffTransferHistory().Select(Tell).OfType<string>(),
    ];

    /// <summary>Today's scores, each competition under its name.</summary>
    public static List<string> Results(Fixture? usersFixture)
    {
        List<string> items = [];
        string? competition = null;
        foreach (var match in TodaysMatches(usersFixture))
        {
            if (match._compID != competition)
                items.Add(CompetitionManager.Instance.GetCompetitionName(competition = match._compID));
            items.Add(Tell(match));
        }
        return items;
    }

    private static IEnumerable<Fixture> TodaysMatches(Fixture? usersFixture)
    {
        var played = FixtureManager.Instance.GetFixturesForDate(Today).Where(match => match is { _played: true, _homeTeam: not null, _awayTeam: not null });
        if (usersFixture is null || MyClub is not { Country: var country })
            return played;
        return CompetitionId.IsCupOrPlayoff(usersFixture._compID)
            ? played.Where(match => match._compID == usersFixture._compID)
            : played.Where(match => match._homeTeam!.Country == country && match._awayTeam!.Country == country).OrderBy(match => match._homeTeam!.GetTier());
    }

    private static string Tell(Fixture match)
    {
        var (home, away) = (match._homeTeam!.ClubName, match._awayTeam!.ClubName);
        var (homeKicks, awayKicks) = (match._homePenalties, match._awayPenalties);
        return homeKicks == awayKicks
            ? $"{home} {NumberText.Score(match.HomeMatchScore, match.AwayMatchScore)} {away}"
            : Utils.StringFormat(ScriptLocalization.NewsBarScorePenalties, home, match.HomeMatchScore, match.AwayMatchScore, away,
                homeKicks > awayKicks ? home : away, Math.Max(homeKicks, awayKicks), Math.Min(homeKicks, awayKicks));
    }

    private static string? Tell(TransferHistory move)
    {
        if (move is not { player: { PlayerName: var name } player, to.ClubName: var to })
            return null;
        var from = move.from?.ClubName;
        return move.fee switch
        {
            < 0 => Write(ScriptLocalization.NewsBarLoan, name, to, from),
            0 when player.LastClubID == ClubIds.AcademyYouth && from is null => Write(ScriptLocalization.NewsBarYouthPromoted, name, to),
            0 => Write(ScriptLocalization.NewsBarFreeTransfer, name, to),
            _ when move.to == move.from => Write(ScriptLocalization.NewsbarTopPlayer, name, player.GetContractExpiryYear() - Today.Year, to, Wage(move.fee)),
            _ => Write(ScriptLocalization.NewsBarTransfer, name, to, from, Utils.GetFormattedCurrency(move.fee)),
        };
    }

    private static string? Tell(StaffTransferHistory move)
    {
        var (name, role) = (move.staff.Name, Utils.GetRoleString(move.staff.Position));
        return (move.staff.Position, move.to?.ClubName) switch
        {
            (StaffType.Manager, { } to) => Write(ScriptLocalization.NewsBarManagerAppointed, name, role, to, move.term),
            (StaffType.Manager, null) => Write(ScriptLocalization.NewsBarManagerSacked, name, role, move.from?.ClubName),
            (StaffType.AssistantManager or StaffType.Coach, { } to) => Write(ScriptLocalization.NewsBarStaffAppointed, name, to, role),
            (StaffType.AssistantManager or StaffType.Coach, null) => Write(ScriptLocalization.NewsBarStaffLeft, role, name, move.from?.ClubName),
            _ => null,
        };
    }

    private static string Wage(int wage) => Utils.GetFormattedCurrency(wage > HighestExactWage ? (int)Utils.RoundToIncrement(wage, 1000) : wage);

    private static string? Write(string sentence, params object?[] arguments) => arguments.Contains(null) ? null : Utils.StringFormat(sentence, arguments);
}
