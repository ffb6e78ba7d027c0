namespace Pitchwright.Simulation.Tests;

public class SeasonMoneyTests
{
    private readonly GameSession _session = TestWorld.Create();

    public SeasonMoneyTests() => _session.CompetitionManager.InitialiseLoadedGame(newGame: true);

    [Fact]
    public void ANewSeasonTurnsThePage()
    {
        var club = _session.FindClub(Country.England, 2);
        var finances = club._financeController;
        (finances.FinancialHealth, club.BoardStyle, finances.Balance) = (3, 3, 50_000_000);
        (finances._netGateIncome, finances._tvMoney, finances._netWageChanges, finances._lwWageFines) = (700, 90_000, 5, 3);
        finances.SetSupplementaryPayment(30_000_000);

        finances.CalculateBudgets();

        Assert.Equal((700, 700, 90_000), (finances._lastYearsGateReceipts, finances._lastYearsRevenue, finances._lastYearsTVRevenue));
        Assert.Equal((0, 0, 3), (finances._netGateIncome, finances._netWageChanges, finances._lwWageFines));
        Assert.Equal((18_000_000f, 9_000_000), (finances._supplementaryMoney, finances.additionalBudgetFromFunds));
        Assert.Equal(Utils.RoundToSignificantFigure(finances.GetTVMoney()), finances._tvMoney);
        var expMod = FinanceController.GetExpectationsModifier(club.GetExpectedFinish());
        Assert.Equal((int)Utils.RoundToSignificantFigure(finances.GetWageBudget(expMod) / 52) * 52, finances.WageBudget);
        Assert.Equal((int)Utils.RoundToSignificantFigure(finances.GetTransferBudget(expMod)), finances.TransferBudget);
        Assert.Equal(finances.TransferBudget, finances.InitialTransferBudget);
    }

    [Fact]
    public void ClubsBelowTheLeaguesShareTheLastLeaguesTelevision()
    {
        var lowest = _session.CompetitionManager.GetLeagueCountForCountry(Country.England);

        Assert.Equal(_session.FindClub(Country.England, lowest)._financeController.GetTVMoney(),
            _session.FindClub(Country.England, lowest + 1)._financeController.GetTVMoney());
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void TheCompetitionDecidesWhoGetsTheGate(bool isCup, int visitorsGames)
    {
        var (home, away) = (_session.FindClub(Country.England, 2), _session.FindClub(Country.England, 2, 1));
        var competitions = _session.CompetitionManager;
        var id = isCup ? competitions.GetCupID(Country.England, 1) : competitions.GetLeagueID(Country.England, 2);
        var fixture = new Fixture { _compID = id }.SetPairing(home, away);

        home._financeController.AddFixtureRevenue(fixture);
        away._financeController.AddFixtureRevenue(fixture);

        Assert.True(home._financeController._twGateIncome > 0);
        Assert.Equal(visitorsGames * home._financeController._twGateIncome, away._financeController._twGateIncome);
        Assert.Equal(visitorsGames, away._financeController._awayGateReceiptsCollected);
    }
}
