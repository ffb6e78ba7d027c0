/*
 * Turns a move's beats into touches and a ball path. Lay first scatters the places, then splits
 * long carries, and then plays from beat to beat: it sets an arrival frame, aims a kick to fit,
 * records the touch and rolls the ball there. It returns null on success or a word for why the
 * take fails, with what was laid so far left in the take.
 */
using static Pitchwright.HighlightMaker.Beat;

namespace Pitchwright.HighlightMaker;

/// <summary>Varies a move in place and pace, and plays its ball from touch to touch, up to the last.</summary>
internal static class BallPlan
{
    /// <summary>Yards between two touches of a man who runs with the ball.</summary>
    private const float Stride = 4.6f;

    /// <summary>Nobody is asked to run faster than this, on average, from one of his touches to the next.</summary>
    private const float MostMeanRun = 7.4f;

    private const float WaitAtSetPiece = 2;

    public static string? Lay(Take take)
    {
        var beats = WithDribbles(Varied(take.Move, take.Dice), take.Dice);
        var pace = take.Dice.Range(0.92f, 1.1f);
        var frame = take.Move.IsSetPiece ? Take.Frames(WaitAtSetPiece) : 0;
        take.Ball.AsSpan(0, frame + 1).Fill(PlaceOf(beats[0]));
        foreach (var (beat, next) in beats.Zip(beats.Skip(1)))
        {
            // Starts from where the ball really came to, not from the beat's planned place, so the
            // path has no jumps.
            var (from, to) = (take.Ball[frame], PlaceOf(next));
            // The later of two times: when the ball would get there at its pace, and when the
            // receiver can.
            var arrival = Math.Max(frame + Take.Frames(Vector2.Distance(from.Ground(), to.Ground()) / (PaceOf(beat) * pace)), EarliestFor(next, take));
            if (arrival - frame < 18 || arrival > Take.MostFrames - 5 * Take.Rate)
                return "timing";
            var kick = Flight.Aimed(from, to, arrival - frame, CurlOf(beat, take.Dice), lofted: next.Height > 0);
            take.Touches.Add(new(beat, frame, from, kick.Speed.Ground().Unit()));
            take.Roll(kick, frame, arrival);
            frame = arrival;
        }
        var last = take.Ball[frame];
        // The last touch is only noted, pointing at the goal; no kick is rolled from it here.
        take.Touches.Add(new(beats[^1], frame, last, (Field.Goal - last.Ground()).Unit()));
        return null;
    }

    /// <summary>
    /// Measured to the ball's centre, so on the ground it is one radius up.
    /// </summary>
    private static Vector3 PlaceOf(Beat beat) => new(beat.X, Math.Max(beat.Height, Flight.Radius), beat.Z);

    private static float PaceOf(Beat beat) => beat.Pace ?? beat.Does switch
    {
        Stroke.Carry => 6.3f,
        Stroke.Pass => 15,
        Stroke.Lob => 17,
        Stroke.Cross => 19.5f,
        _ => 8.5f,
    };

    private static float CurlOf(Beat beat, Rng dice) => beat.Does switch
    {
        Stroke.Cross => dice.Sign() * dice.Range(0.1f, 0.24f),
        Stroke.Lob => dice.Range(-0.08f, 0.08f),
        _ => 0,
    };

    /// <summary>
    /// Counts from his latest recorded touch: 14.8 yards at 7.4 take two seconds. Without one, 0
    /// leaves the ball's own time to decide.
    /// </summary>
    private static int EarliestFor(Beat beat, Take take) => take.Touches.FindLast(touch => touch.Track == beat.Track) is { } before
        ? before.Frame + Take.Frames(Vector2.Distance(before.Ball.Ground(), PlaceOf(beat).Ground()) / MostMeanRun)
        : 0;

    private static List<Beat> Varied(Move move, Rng dice)
    {
        // One shift moves the whole move together; each beat then adds its own spread.
        var shift = dice.Scatter(move.Shift.X, move.Shift.Y);
        return
        [
            .. move.Beats.Select(beat =>
            {
                var off = shift + dice.Scatter(beat.Spread.X, beat.Spread.Y);
                // Scatter can't carry a beat past 56 unless it was planned there: 54 plus 3 gives
                // 56.
                return beat with { X = beat.X + off.X, Z = Math.Min(beat.Z + off.Y, Math.Max(beat.Z, 56)) };
            }),
        ];
    }

    /// <summary>A long run with the ball takes several touches, none quite straight.</summary>
    private static List<Beat> WithDribbles(List<Beat> beats, Rng dice)
    {
        var all = new List<Beat>();
        foreach (var (beat, next) in beats.Zip(beats.Skip(1)))
        {
            all.Add(beat);
            var (from, to) = (new Vector2(beat.X, beat.Z), new Vector2(next.X, next.Z));
            // 14 yards make 3 strides and so 2 extra touches. The count is a float, which keeps i
            // / count from being cut to 0.
            var count = beat.Does == Stroke.Carry ? MathF.Round(Vector2.Distance(from, to) / Stride) : 1;
            for (var i = 1; i < count; i++)
            {
                var place = Vector2.Lerp(from, to, i / count) + (to - from).Unit().Right() * dice.Range(-0.6f, 0.6f);
                all.Add(new(beat.Track, Stroke.Carry, place.X, place.Y) { Pace = beat.Pace });
            }
        }
        return [.. all, beats[^1]];
    }
}
