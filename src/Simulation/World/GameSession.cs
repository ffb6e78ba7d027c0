namespace Pitchwright.Simulation;

/// <summary>Everything that one career consists of. Whoever works on a career makes its session the thread's current one.</summary>
public sealed partial class GameSession
{
    [ThreadStatic]
    private static GameSession? s_current;

    public GameSession(Preferences? preferences = null, Rng? rng = null)
    {
        Preferences = preferences ?? new Preferences();
        Rng = rng ?? new Rng();
    }

    /// <summary>The session that the running thread works on.</summary>
    public static GameSession Current
    {
        get => s_current ?? throw new InvalidOperationException("No career is open on this thread.");
        set => s_current = value;
    }

    public Preferences Preferences { get; }

    public Rng Rng { get; }
}
