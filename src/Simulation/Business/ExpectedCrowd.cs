namespace Pitchwright.Simulation;

/// <summary>How many want to see a club's next competitive match at its own ground, and how many seats are open to them.</summary>
/// <param name="Visitors">None while no such match is fixed: the demand is then that of an ordinary one.</param>
public sealed record ExpectedCrowd(Club? Visitors, int Demand, int Seats)
{
    public static ExpectedCrowd Of(Club club)
    {
        var seats = club.GetCapacity(duringConstruction: true);
        var next = FixtureManager.Instance.GetFixturesForClubFromDate(club, Today, played: false)
            .Where(match => match._homeTeam == club && DrawsACrowdAtHome(match)).MinBy(match => match._matchDate);
        return next?._awayTeam is { } visitors ? new(visitors, next.GetTicketDemand(club, visitors), seats) : new(null, club.GetTicketDemand(), seats);
    }

    private static bool DrawsACrowdAtHome(Fixture match) =>
        match is { _awayTeam: not null, _fixtureType: not FixtureType.Friendly } && CompetitionManager.Instance.GetRevenueType(match) != 2;
}
