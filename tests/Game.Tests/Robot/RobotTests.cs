namespace Pitchwright.Game.Tests;

public sealed class RobotTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("pitchwright-robot-").FullName;
    private bool _isThrough;

    /// <summary>After a failure the folder stays, with its picture.</summary>
    public void Dispose()
    {
        if (_isThrough)
            Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void From_an_empty_folder_past_the_first_league_match()
    {
        var robot = new Robot(_folder, seed: 2);
        robot.PlayUntil(() => robot.Matches.Any(match => match.Type == FixtureType.League));
        _isThrough = true;
        Assert.True(robot.Days > 30);
    }
}
