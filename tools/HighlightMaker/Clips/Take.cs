using static Pitchwright.Game.HighlightsDB;

namespace Pitchwright.HighlightMaker;

/// <summary>
/// One attempt at a clip. The ball's way is laid down first, then the runs of those who touch it and the keeper's answer;
/// everybody else plays around that. A take that doesn't look like football is thrown away.
/// </summary>
internal sealed class Take(Move move, Ending ending, Rng dice)
{
    public const int Rate = 72;
    public const float Tick = 1f / Rate;
    public const int MostFrames = 12 * Rate;

    public Move Move { get; } = move;

    public Ending Ending { get; } = ending;

    public Rng Dice { get; } = dice;

    public List<Touch> Touches { get; } = [];

    public Vector3[] Ball { get; } = new Vector3[MostFrames];

    public HighlightEvents[] Events { get; } = new HighlightEvents[MostFrames];

    public Actor[] Men { get; private set; } = [];

    /// <summary>The shot, or the touch at which he is fouled.</summary>
    public Touch Last => Touches[^1];

    public Actor Hero => Men[Last.Track];

    public Actor Keeper { get; } = new(Tracks.TheirKeeper);

    /// <summary>Who brings the hero down, if anybody does.</summary>
    public Actor? Fouler { get; set; }

    /// <summary>The frame in which everybody sees how it ends.</summary>
    public int Decided { get; set; }

    /// <summary>The first frame of the clip; those before it only get everybody moving.</summary>
    public int Start { get; private set; }

    public int End { get; private set; }

    public Outcome Outcome => OutcomeOf(Ending);

    public static Outcome OutcomeOf(Ending ending) => ending switch
    {
        <= Ending.InOffPost => Outcome.Goal,
        <= Ending.TippedOver => Outcome.Save,
        <= Ending.Woodwork => Outcome.Miss,
        _ => Outcome.PenAwarded,
    };

    public static int Frames(float seconds) => (int)MathF.Round(seconds * Rate);

    public Vector2 BallAt(int frame) => Ball[Math.Clamp(frame, 0, MostFrames - 1)].Ground();

    /// <returns>What is wrong with it; nothing for a take that can be kept.</returns>
    public string? Play()
    {
        if ((BallPlan.Lay(this) ?? Finishing.Lay(this)) is { } fault)
            return fault;
        Cut();
        if (Referee.JudgeBall(this) is { } wrong)
            return wrong;
        Men = [.. Enumerable.Range(0, Tracks.Count).Select(track => track == Tracks.TheirKeeper ? Keeper : new Actor(track))];
        if (Runs.Lay(this) is { } impossible)
            return impossible;
        new Teams(this).Play();
        return Referee.JudgeMen(this);
    }

    /// <summary>Lets the ball go its own way from a frame on, up to another.</summary>
    public Flight Roll(Flight ball, int from, int to = MostFrames - 1)
    {
        for (var frame = from + 1; frame <= to; frame++)
        {
            Events[frame] = ball.Step();
            Ball[frame] = ball.Place;
        }
        return ball;
    }

    /// <summary>Goals last 6 to 9 seconds, the rest 3 to 5. A clip begins shortly before a touch, and never in the middle of a flight.</summary>
    private void Cut()
    {
        var (least, most, after) = Outcome == Outcome.Goal ? (6.1f, 8.9f, Dice.Range(2.6f, 3f)) : (3.1f, 4.95f, Dice.Range(1.15f, 1.35f));
        End = Decided + Frames(after);
        var earliest = Math.Max(0, End - Frames(most));
        var opening = Touches.Select(touch => touch.Frame - 24).FirstOrDefault(frame => frame >= earliest, earliest);
        Start = earliest == 0 || Move.IsSetPiece || opening > earliest + Rate / 2 ? earliest : opening;
        if (Move.IsSetPiece && Outcome != Outcome.Goal)
            Start = Math.Max(Start, Touches[0].Frame - Frames(1.5f));
        End = Math.Max(End, Start + Frames(least));
    }
}
