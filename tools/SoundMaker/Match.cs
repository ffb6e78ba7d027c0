/*
 * Makes the ball's kick, the net, the post and the drums from falling tones, ringing partials and
 * bursts of noise. Kick is also the impact within Post, so a change to it is heard there too.
 */
using static Pitchwright.SoundMaker.Synth;

namespace Pitchwright.SoundMaker;

/// <summary>The ball, the goal and the drums.</summary>
internal static class Match
{
    /// <summary>
    /// The tone drops from 192 towards 62 hertz within a few hundredths of a second, which gives
    /// the thump.
    /// </summary>
    public static Wave Kick() => Glide(0.22, t => 62 + 130 * Decay(t, 0.022), t => Decay(t, 0.05) * Smooth(t / 0.0015))
        .Add(Noise(0.05, 21).Band(_ => 900, 1.1).Shape(t => Decay(t, 0.009)), 0, 1.1).Faded(0.0008, 0.06);

    public static Wave Net()
    {
        var flutter = new Random(22);
        var beats = Enumerable.Range(0, 40).Select(_ => 0.45 + flutter.NextDouble() * 0.55).ToArray();
        // A new random gain about every 18 milliseconds makes the net flutter. The wave uses 35 of
        // the 40 beats; the remainder keeps a longer one within the array.
        return Noise(0.62, 23).Band(t => 2600 - 2300 * t, 1.3).Shape(t => Swell(t, 0.62, 0.12, 0.85) * beats[(int)(t * 55) % 40]).Low(4800)
            .Add(Glide(0.2, t => 120 - 200 * t, t => Swell(t, 0.2, 0.1, 0.8)), 0.02, 0.16).Faded(0.004, 0.1);
    }

    public static Wave Post()
    {
        var wave = new Wave(1.3);
        // The partials are no whole multiples of the lowest, as in struck metal, and the higher
        // ones die sooner.
        foreach (var (pitch, gain, ring) in new[] { (386.0, 0.8, 0.3), (1043.0, 0.6, 0.22), (1987.0, 0.34, 0.15), (3170.0, 0.2, 0.08), (4610.0, 0.1, 0.04) })
        {
            var (f, r) = (pitch, ring);
            wave.Add(Wave.Of(1.3, t => Sine(f * t) * (0.85 + 0.15 * Sine(5.3 * t)) * Decay(t, r) * Smooth(t / 0.0015)), 0, gain);
        }

        return wave.Add(Kick(), 0, 0.7).Room(1.4, 0.2).Faded(0.0008, 0.35);
    }

    public static Wave Drums()
    {
        var wave = new Wave(4.4);
        // Pitch starts at 1.9 times its final value, like a skin struck hard.
        Wave Drum(double pitch, double ring, int seed) => Glide(ring * 6, t => pitch * (1 + 0.9 * Decay(t, 0.02)), t => Decay(t, ring) * Smooth(t / 0.002))
            .Add(Noise(0.06, seed).Band(_ => pitch * 9, 0.9).Shape(t => Decay(t, 0.012)), 0, 0.5);
        const double Beat = 0.25;
        foreach (var (beat, gain) in new[] { (0, 1.0), (2, 0.8), (3, 0.65), (4, 1), (6, 0.9), (8, 1), (10, 0.8), (11, 0.65), (12, 1), (13, 0.7), (14, 0.9) })
            wave.Add(Drum(74, 0.11, 30 + beat), beat * Beat, gain);
        // Doubling the beat gives half beats a whole seed of their own: 5 gives 60 and 5.5 gives
        // 61.
        foreach (var (beat, gain) in new[] { (1.0, 0.5), (5, 0.55), (5.5, 0.4), (7, 0.5), (9, 0.5), (13.5, 0.4), (14.5, 0.5), (15, 0.6) })
            wave.Add(Drum(168, 0.07, 50 + (int)(beat * 2)), beat * Beat, gain * 0.8);
        return wave.Room(1.8, 0.5).Faded(0.002, 0.5);
    }
}
