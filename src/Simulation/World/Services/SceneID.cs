namespace Pitchwright.Simulation;

/// <summary>The scenes of the game by number.</summary>
public enum SceneID
{
    Startup = 0,
    UserCreation = 1,
    Loading = 2,
    Hub = 3,
    Unemployment = 4,
    MatchDay = 5,
    PostMatch = 6,
    Stadium = 7,
    PostLogin = 8,
}
