namespace Pitchwright.Game;

/// <summary>A place on the front edge of the stands, and the way from there away from the pitch.</summary>
internal readonly record struct Post(Vector2 At, Vector2 Out)
{
    public Vector2 Ground(float depth) => At + Out * depth;

    public Vector3 Point(float depth, float y) => Ground(depth).Up(y);
}
