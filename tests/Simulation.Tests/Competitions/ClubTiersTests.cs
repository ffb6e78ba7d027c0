/*
 * Checks how a club's tier, fanbase, expected rank, staff ratings and money change when it is
 * promoted or relegated, and which achievements a run of promotions unlocks. Each test gets a
 * fresh season and one English club from Prepare, sets the starting values, calls Promote or
 * Relegate, then compares the resulting state. The mine flag decides whether the user manages that
 * club, which makes fanbase swings much larger.
 */
namespace Pitchwright.Simulation.Tests;

public class ClubTiersTests
{
    /// <summary>
    /// The user's gain depends on the tier left: 80% from tier 2, 50% from 3, 40% from 5. The
    /// first-tier fanbase caps it, so 180,000 becomes 150,000 in the second row. A club already
    /// above that level still gains 10%, as an unmanaged one does.
    /// </summary>
    [Theory]
    [InlineData(true, 2, 100_000, 500_000, 180_000)]
    [InlineData(true, 2, 100_000, 150_000, 150_000)]
    [InlineData(true, 2, 600_000, 500_000, 660_000)]
    [InlineData(true, 3, 200_000, 500_000, 300_000)]
    [InlineData(true, 5, 200_000, 500_000, 280_000)]
    [InlineData(false, 2, 100_000, 500_000, 110_000)]
    public void A_promotion_brings_fans(bool mine, int tier, int fans, int topClubs, int expected)
    {
        var (session, club) = Prepare(mine, tier, fans);
        foreach (var other in session.CompetitionManager.GetLeague(Country.England, 1)!.GetLeagueTable())
            other.Fanbase = topClubs;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        manager.Rating = 94;
        club._financeController._supplementaryMoney = 5;

        club.Promote(tier - 1);
        Assert.Equal((tier - 1, expected, 50, 95, 0f),
            (club.Tier, club.Fanbase, club._lastSeasonRank, manager.Rating, club._financeController._supplementaryMoney));
        Assert.Equal(tier == 2 ? 18 : tier == 3 ? 22 : 23, club.ExpectedRank);
    }

    /// <summary>
    /// Tier 6 drops to 8 even with twoTiers false, and keeps its fans. The parachute is 60% of TV
    /// money, 40,000,000 to 24,000,000, and is paid only on leaving tier 1.
    /// </summary>
    [Theory]
    [InlineData(true, 1, false, 2, 120_000, 24_000_000)]
    [InlineData(true, 2, false, 3, 140_000, 0)]
    [InlineData(false, 1, false, 2, 180_000, 24_000_000)]
    [InlineData(false, 5, true, 7, 180_000, 0)]
    [InlineData(true, 6, false, 8, 200_000, 0)]
    public void A_relegation_costs_fans(bool mine, int tier, bool twoTiers, int newTier, int expected, int parachute)
    {
        var (session, club) = Prepare(mine, tier, 200_000);
        club._financeController._tvMoney = 40_000_000;
        var coach = club.GetStaffMember(StaffType.Coach)!;
        coach.Rating = 46;

        club.Relegate(twoTiers);
        Assert.Equal((newTier, expected, 0, 1, 45), (club.Tier, club.Fanbase, club._lastSeasonRank, club.ExpectedRank, coach.Rating));
        Assert.Equal(parachute, club._financeController._supplementaryMoney);
        Assert.Equal(mine, session.DataManager.CurrentUser!.RelegatedLastSeason);
    }

    [Fact]
    public void Promotions_in_a_row_are_achievements()
    {
        var (session, club) = Prepare(true, 4, 100_000);
        var heard = new Recorder { Keep = true };
        session.ListenWith(heard);
        // 2020 and 2021 are consecutive, giving the back-to-back award; the gap before 2023 still
        // lets the third promotion count towards the total.
        foreach (var year in new[] { 2020, 2021, 2023 })
        {
            session.DateManager.SetDate(new DateTime(year, 6, 7));
            club.Promote(club.Tier - 1);
        }

        Assert.Equal(["BackToBackPromotions", "Achieve3Promotions"], Honours.Unlocked.Select(achievement => achievement.ToString()));
        // Tier 1 is the ceiling: this call changes neither the tier nor the promotion count.
        club.Promote(0);
        Assert.Equal((1, 3), (club.Tier, session.DataManager.CurrentUser!._promotions));
    }

    private static (GameSession Session, Club Club) Prepare(bool mine, int tier, int fans)
    {
        var session = TestWorld.CreateSeason();
        var club = session.FindClub(Country.England, tier, 4);
        club.Fanbase = fans;
        if (mine)
            session.GameController!.BindClub(club);
        session.DataManager.CurrentUser!.AddResultToRecords(0, leagueGame: true);
        return (session, club);
    }
}
