/*
 * Turns a league table or a cup group into rows for display, with a rank, a zone and a movement.
 * Both Of methods take the order they are given and do not sort, so the table must be in order
 * beforehand. Until a match has been played, Unplaced gives the rows rank 0 and no zone.
 */
namespace Pitchwright.Simulation;

/// <summary>One club's line in the table of a league or a group.</summary>
/// <param name="Rank">0 until the table has a result.</param>
/// <param name="Movement">1 if it has climbed since the last look, -1 if it has fallen.</param>
public sealed record LeagueEntry(Club Club, LeagueInfo Info, int Rank, TableZone Zone, int Movement = 0) : IListData
{
    private const int PlacesOfFullPlayoff = 4;
    private const int ThroughFromGroup = 2;

    public static List<LeagueEntry> Of(League league)
    {
        var clubs = league.GetLeagueTable().Distinct().ToList();
        if (!league.HasResult)
            return [.. clubs.Select(club => Unplaced(club, club._leagueInfo))];

        return [.. clubs.Select((club, place) => new LeagueEntry(club, club._leagueInfo, place + 1, GetZone(league, place, clubs.Count), GetMovement(club)))];
    }

    public static List<LeagueEntry> Of(CupEntry[] group) => group.Any(entry => entry._info.played > 0)
        ? [.. group.Select((entry, place) =>
            new LeagueEntry(entry._club, entry._info, place + 1, place < ThroughFromGroup ? TableZone.Through : TableZone.None))]
        : [.. group.Select(entry => Unplaced(entry._club, entry._info))];

    private static LeagueEntry Unplaced(Club club, LeagueInfo info) => new(club, info, 0, TableZone.None);

    /// <summary>
    /// A club that was 5th and is now 3rd gives Sign(5 - 3) = 1; with fewer than two matches played
    /// it counts as unmoved.
    /// </summary>
    private static int GetMovement(Club club) => club._leagueInfo.played < 2 ? 0 : Math.Sign(club._oldRank - club._leagueRank);

    private static TableZone GetZone(League league, int place, int clubs)
    {
        var (direct, nextBest) = GetPlacesAtTop(league);
        // With 20 clubs and 3 going down, safe is 17: places 0 to 16 stay up, and 16 is the one a
        // relegation playoff can claim.
        var safe = clubs - league.GetRelegationCount(automaticOnly: true);
        if (place < direct)
            return TableZone.Promotion;
        if (place < direct + nextBest)
            return TableZone.Playoff;
        if (place == safe - 1 && league.HasRelegationPlayoff())
            return TableZone.RelegationPlayoff;
        return place < safe ? TableZone.None : TableZone.Relegation;
    }

    private static (int Direct, int NextBest) GetPlacesAtTop(League league)
    {
        // In a top tier the Promotion and Playoff zones mark the Champions League and Europa
        // places instead.
        if (league._tier <= 1)
            return (CompetitionManager.Instance.GetGuaranteedCLQualifiers(league._country),
                CompetitionManager.Instance.GetGuaranteedEuropaQualifiers(league._country));

        var direct = league.GetPromotionCount(automaticOnly: true);
        // A full playoff involves four clubs for one place, so counting the places that lead up
        // would mark too few.
        return (direct, league._playoffs == League.PlayoffType.Standard ? PlacesOfFullPlayoff : league.GetPromotionCount(automaticOnly: false) - direct);
    }
}
