using System.Diagnostics;

namespace Pitchwright.Simulation.Tests;

public class SeasonTests(Xunit.Abstractions.ITestOutputHelper output)
{
    [Fact]
    public void First()
    {
        var w = Stopwatch.StartNew();
        var session = TestWorld.Create();
        output.WriteLine($"world {w.ElapsedMilliseconds}"); w.Restart();
        session.CompetitionManager.InitialiseLoadedGame(newGame: true);
        output.WriteLine($"leagues {w.ElapsedMilliseconds}"); w.Restart();
        session.FixtureManager.GenerateFixtures(firstSeason: true);
        output.WriteLine($"fixtures {w.ElapsedMilliseconds} {session.FixtureManager.AllFixtures.Count}"); w.Restart();
        session.CompetitionManager.ChampsLeague.Initialise();
        session.CompetitionManager.UpdateClubRanks();
        var season = new DiceSeason(session);
        for (var i = 0; i < 10; i++)
        {
            season.PlaySeason();
            output.WriteLine($"season {w.ElapsedMilliseconds}"); w.Restart();
        }
    }
}
