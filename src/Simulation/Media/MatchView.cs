namespace Pitchwright.Simulation;

/// <summary>The figures of a match as one side sees them.</summary>
public sealed record MatchView(MatchStats Ours, MatchStats Theirs)
{
    /// <summary>Whether we have no other match before the summer.</summary>
    public bool IsOurLast { get; init; }

    public int Lead => Ours._goals - Theirs._goals;

    /// <summary>Who had the better of it, going by the shots: above 0 we did.</summary>
    public float MatchPoints => Threat(Ours) - Threat(Theirs);

    internal T ByResult<T>(T draw, T win, T loss) => Lead == 0 ? draw : Lead > 0 ? win : loss;

    private static float Threat(MatchStats side) => side._shotsOnTarget + side._shotsOffTarget / 5f;
}
