namespace Pitchwright.Simulation.Tests;

public class CompetitionIdTests
{
    [Fact]
    public void EveryIdOfTheWorldTellsItsKind()
    {
        TestWorld.Create();
        var competitions = CompetitionManager.Instance;
        var cups = competitions.GetCountriesWithLeagues().SelectMany(competitions.GetCupIDs);
        var playoffs = WorldLeagues.All.Select(league => league.PlayoffId).Where(id => id != "");

        Assert.All(WorldLeagues.All, league => Assert.Equal(CompetitionKind.League, CompetitionId.KindOf(league.Id)));
        Assert.All(cups, id => Assert.InRange(CompetitionId.DomesticCupTier(id) ?? 0, 1, 4));
        Assert.All(playoffs, id => Assert.Equal(CompetitionKind.Playoff, CompetitionId.KindOf(id)));
    }

    [Theory]
    [InlineData("", false, false, false)]
    [InlineData("F", false, true, false)]
    [InlineData("U23", false, false, false)]
    [InlineData("ES", false, false, false)]
    [InlineData("E_1", true, false, false)]
    [InlineData("E_C2", false, false, true)]
    [InlineData(CompetitionId.EuropaLeague, false, false, true)]
    public void TheUnder23sAreNoLeagueAndASuperCupHasNoRounds(string id, bool league, bool friendly, bool cup) =>
        Assert.Equal((league, friendly, cup), (CompetitionId.IsLeague(id), CompetitionId.IsFirstTeamFriendly(id), CompetitionId.IsCupOrPlayoff(id)));
}
