/*
 * Puts together the sounds of match events from the whistle made here, the ball and net of Match,
 * and the voices and claps of Crowd. The length given to the first wave is final: Add cuts what
 * reaches past it, and echoes need room inside it. Parts mixed in after the whistle has been faded
 * get a closing fade of their own.
 */
using static Pitchwright.SoundMaker.Synth;

namespace Pitchwright.SoundMaker;

/// <summary>A match as it sounds from the stand: the referee's whistle, the ball, and what the crowd makes of them.</summary>
internal static class Ground
{
    public static Wave KickOff() => Whistle(1.1, (0, 0.5));

    /// <summary>
    /// Blasts are pairs of start and length in seconds. The last ends at 1.62, which leaves the
    /// rest for the echo.
    /// </summary>
    public static Wave HalfEnd() => Whistle(2.2, (0, 0.24), (0.36, 0.24), (0.72, 0.9));

    public static Wave Penalty() => Whistle(1.3, (0, 0.75));

    public static Wave Yellow() => Whistle(1.5, (0, 0.13), (0.2, 0.3)).Add(Crowd.Sigh(111, 1.2, 0.9, 0.75, false), 0.25, 0.8).Faded(0.004, 0.3);

    public static Wave Red() => Whistle(3.5, (0, 0.13), (0.2, 0.13), (0.4, 0.55)).Add(Crowd.Angry(), 0.3, 1.2).Faded(0.004, 0.4);

    public static Wave Shot() => new Wave(0.8).Add(Match.Kick()).Room(1.8, 0.3).Faded(0.0008, 0.3);

    public static Wave Goal() => new Wave(3.6).Add(Match.Net(), 0, 0.5).Add(Crowd.Excited(), 0.05).Add(Crowd.Claps(), 0.5, 0.25).Faded(0.004, 0.6);

    public static Wave Save() => new Wave(1.7).Add(Match.Kick().Low(500), 0, 0.35).Add(Crowd.Sigh(113, 1.5, 1.5, 1.1, true), 0.08).Faded(0.002, 0.3);

    public static Wave Miss() => Crowd.Sigh(115, 1.7, 1.4, 0.8, true);

    public static Wave MissLong() => Crowd.Sigh(117, 1.4, 1.05, 0.78, false);

    /// <summary>
    /// Cuts the 3.6 seconds of clapping to 2.4, so the long fade makes the ending sound natural.
    /// </summary>
    public static Wave Substitution() => new Wave(2.4).Add(Crowd.Claps()).Faded(0.01, 1);

    /// <summary>Thousands of people who wait for something to happen. Its end runs into its start.</summary>
    public static Wave Ambience()
    {
        // Folding 1.5 seconds leaves a loop of 8, in which the four sways make 1, 2, 3 and 4 whole
        // turns. Change a length or a sway, and they may no longer meet at the seam.
        const double Length = 9.5;
        var wave = new Wave(Length);
        foreach (var (seed, pitch, gain, sway) in new[] { (121, 310.0, 1.0, 0.125), (122, 560, 0.9, 0.25), (123, 980, 0.55, 0.375), (124, 1900, 0.16, 0.5) })
            wave.Add(Noise(Length, seed).Band(t => pitch * (1 + 0.06 * Sine(sway * t)), 1.7).Shape(t => 0.85 + 0.15 * Sine(sway * t + seed * 0.37)), 0, gain);
        return wave.Low(2400).Room(2, 0.5).Looped(1.5);
    }

    /// <summary>Two pipes a little apart, and the pea that rattles in them.</summary>
    private static Wave Whistle(double length, params (double At, double Length)[] blasts)
    {
        var wave = new Wave(length);
        foreach (var (at, blast) in blasts)
        {
            // Both pipes waver together 34 times a second, by 45 hertz in pitch and between half
            // and full gain.
            foreach (var pitch in new[] { 2280.0, 2460 })
                wave.Add(
                    Glide(blast, t => pitch * (1 - 0.06 * Decay(t, 0.02)) + 45 * Sine(34 * t), t => Swell(t, blast, 0.08, 0.15) * (0.75 + 0.25 * Sine(34 * t))),
                    at,
                    0.1);
        }

        return wave.Room(1.9, 0.35).Faded(0.004, 0.3);
    }
}
