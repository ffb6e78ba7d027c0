/*
 * Builds crowd sounds out of many simulated voices, filtered noise and short claps. Voices sums
 * detuned saw waves and sends them through three moving bands, which turn the buzz into a vowel;
 * the cheers, sighs and songs differ in the pitch and vowel curves they hand it. Air adds a bed of
 * noise beneath. Shaping, echo and fades come last, over the whole mix. Seeds are fixed, so the
 * random draws repeat from run to run.
 */
using static Pitchwright.SoundMaker.Synth;

namespace Pitchwright.SoundMaker;

/// <summary>Many people at once: voices that hardly agree on pitch and time, and the air around them.</summary>
internal static class Crowd
{
    /// <summary>
    /// The middles, in hertz, of the three bands that Voices filters with.
    /// </summary>
    private readonly record struct Vowel(double First, double Second, double Third)
    {
        public static readonly Vowel Ah = new(760, 1200, 2600);
        public static readonly Vowel Oh = new(470, 880, 2450);
        public static readonly Vowel Oo = new(330, 720, 2300);
        public static readonly Vowel Ay = new(560, 1750, 2550);

        /// <summary>
        /// Moves in a straight line: a share of 0 gives this vowel, 1 the other. Halfway from Ay to
        /// Ah the first band lies at 660.
        /// </summary>
        public Vowel Toward(Vowel other, double share) => new(
            First + (other.First - First) * share, Second + (other.Second - Second) * share, Third + (other.Third - Third) * share);
    }

    public static Wave Excited()
    {
        // The pitch climbs to 1.5 times each voice's own within 0.9 seconds, then sinks to 1.36
        // between 1.6 and 3.2.
        const double Length = 3.4;
        return Voices(Length, 90, 61, (t, dice) => 1 + 0.5 * Smooth(t / 0.9) - 0.14 * Smooth((t - 1.6) / 1.6),
            t => Vowel.Ay.Toward(Vowel.Ah, Smooth(t / 0.8)), 0.28)
            .Add(Air(Length, 62, 1250), 0, 1.1).Shape(t => Swell(t, Length, 0.2, 0.55)).Room(2, 0.45).Faded(0.02, 0.5);
    }

    /// <summary>
    /// From and to are shares of each voice's own pitch. The air takes seed + 1, so callers space
    /// their seeds by two.
    /// </summary>
    public static Wave Sigh(int seed, double length, double from, double to, bool open) =>
        Voices(length, 70, seed, (t, dice) => from + (to - from) * Smooth(t / length),
            t => (open ? Vowel.Ah : Vowel.Oh).Toward(open ? Vowel.Oh : Vowel.Oo, Smooth(t / length)), 0.12)
            .Add(Air(length, seed + 1, open ? 900 : 640), 0, 0.55).Shape(t => Swell(t, length, open ? 0.16 : 0.1, 0.78)).Room(2, 0.45).Faded(0.015, 0.35);

    public static Wave Angry()
    {
        const double Length = 3.2;
        var wave = Voices(Length, 80, 71, (t, dice) => 0.78 - 0.06 * t / Length, _ => Vowel.Oo.Toward(Vowel.Oh, 0.3), 0.5).Add(Air(Length, 72, 520), 0, 0.6);
        // Three whistles from the stand: the first rises from 2050 to 2470, then drops to 1970 by
        // its end.
        foreach (var (at, pitch) in new[] { (0.5, 2050.0), (1.25, 2380), (1.9, 1920) })
            wave.Add(Glide(0.6, t => pitch + 420 * Smooth(t / 0.22) - 500 * Smooth((t - 0.3) / 0.3), t => Swell(t, 0.6, 0.2, 0.4)), at, 0.1);
        return wave.Shape(t => Swell(t, Length, 0.18, 0.35)).Room(2, 0.45).Faded(0.02, 0.5);
    }

    public static Wave Claps()
    {
        const double Length = 3.6;
        var (wave, dice) = (new Wave(Length), new Random(81));
        for (var person = 0; person < 46; person++)
        {
            // A person keeps one pace, pitch and force throughout. All draws come from one
            // generator, so one more draw here changes every later clap.
            var (pace, pitch, force) = (0.21 + dice.NextDouble() * 0.1, 850 + dice.NextDouble() * 1500, 0.3 + dice.NextDouble() * 0.7);
            var stop = 2 + dice.NextDouble() * 1.5;
            // Gaps vary by up to 6 percent around the person's pace, which keeps the claps from
            // sounding mechanical.
            for (var at = dice.NextDouble() * 0.5; at < stop; at += pace * (0.94 + dice.NextDouble() * 0.12))
                wave.Add(Noise(0.045, dice.Next()).Band(_ => pitch, 1.6).Shape(t => Decay(t, 0.008)), at, force);
        }

        return wave.Low(5200).Shape(t => Swell(t, Length, 0.12, 0.4)).Room(1.6, 0.4).Faded(0.005, 0.4);
    }

    /// <summary>A call that the whole stand answers with a long note.</summary>
    public static Wave Chants() =>
        Song(91, Vowel.Oh, Vowel.Ah, 0.06, (0, 0.34, 0), (0.36, 0.34, 0), (0.72, 0.62, 5), (1.44, 0.34, 3), (1.8, 0.34, 3), (2.16, 0.62, 0), (2.88, 1.2, -2));

    public static Wave La() => Song(95, Vowel.Ah, Vowel.Ah, 0.22, (0, 0.3, 7), (0.32, 0.3, 5), (0.64, 0.3, 4), (0.96, 0.56, 7),
        (1.6, 0.3, 5), (1.92, 0.3, 4), (2.24, 0.3, 2), (2.56, 0.3, 4), (2.88, 1.2, 0));

    /// <summary>
    /// Steps are semitones from each voice's own pitch; tongue stretches the opening consonant.
    /// </summary>
    private static Wave Song(int seed, Vowel start, Vowel end, double tongue, params (double At, double Length, int Step)[] notes)
    {
        var wave = new Wave(4.7);
        foreach (var (at, length, step) in notes)
        {
            // Twelve steps double the pitch; 7 gives about 1.5.
            var pitch = Math.Pow(2, step / 12.0);
            // The same seed for all notes brings back the same singers. The extra 0.16 seconds
            // lets a note overlap the next, and the pitch slides up from 5 percent below.
            wave.Add(Voices(length + 0.16, 56, seed, (t, dice) => pitch * (1 - 0.05 * Decay(t, 0.05)),
                t => new Vowel(380, 1050, 2500).Toward(start, Smooth(t / (0.03 + tongue * 0.5))).Toward(end, Smooth(t / length)), 0.025)
                .Shape(t => Swell(t, length + 0.16, 0.14, 0.3)), at);
        }

        return wave.Add(Air(4.7, seed + 1, 760), 0, 0.22).Room(2, 0.5).Faded(0.02, 0.5);
    }

    /// <summary>The pitch is a share of each voice's own; the spread says how little the voices agree.</summary>
    private static Wave Voices(double length, int count, int seed, Func<double, Random, double> pitch, Func<double, Vowel> vowel, double spread)
    {
        var dice = new Random(seed);
        var source = new Wave(length);
        for (var i = 0; i < count; i++)
        {
            // Voices fall into three registers. A spread of 0.28 puts a voice between 0.82 and
            // 1.21 times its register, give or take one percent.
            var own = (i % 3 == 0 ? 220 : i % 3 == 1 ? 146.8 : 110) * Math.Pow(2,
                (dice.NextDouble() - 0.5) * 2 * spread) * (1 + (dice.NextDouble() - 0.5) * 0.02);
            var (late, sway, swayPhase, phase, force) = (dice.NextDouble() * 0.07, 4.4 + dice.NextDouble() * 1.8,
                dice.NextDouble(), dice.NextDouble(), 0.5 + dice.NextDouble() * 0.5);
            for (var s = 0; s < source.Samples.Length; s++)
            {
                var t = (double)s / Wave.Rate;
                // The part of a cycle that one sample covers. It is added up rather than worked
                // out from t, so a moving pitch causes no jumps.
                var step = own * pitch(Math.Max(0, t - late), dice) * (1 + 0.011 * Sine(sway * t + swayPhase)) / Wave.Rate;
                phase += step;
                if (phase >= 1)
                    phase -= 1;
                // Dividing by the count keeps the level from growing with the crowd.
                source.Samples[s] += (float)((2 * phase - 1 - Corner(phase, step)) * force * Smooth((t - late) / 0.05) / count);
            }
        }

        source.Add(Noise(length, seed + 7).Low(3000), 0, 0.03);
        // Band changes a wave in place, so each formant filters a copy and all three start from
        // the same source.
        Wave Formant(Func<Vowel, double> which, double q)
        {
            var copy = new Wave(length);
            return copy.Add(source).Band(t => which(vowel(t)), q);
        }

        return new Wave(length).Add(Formant(v => v.First, 4), 0, 4).Add(Formant(v => v.Second, 6), 0, 3.2).Add(Formant(v => v.Third, 8), 0, 1.3).Low(3800);
    }

    /// <summary>Rounds the fall of a saw wave, which would ring otherwise.</summary>
    private static double Corner(double phase, double step)
    {
        // Just after the fall the correction runs from -1 to 0; just before it, from 0 to 1. Taken
        // off the saw, both sides meet at 0.
        if (phase < step)
        {
            var x = phase / step;
            return x + x - x * x - 1;
        }

        if (phase > 1 - step)
        {
            var x = (phase - 1) / step;
            return x * x + x + x + 1;
        }

        return 0;
    }

    /// <summary>
    /// The gain drifts between 0.13 and 0.19, so the noise does not stand still.
    /// </summary>
    private static Wave Air(double length, int seed, double pitch) =>
        Noise(length, seed).Band(_ => pitch, 0.9).Low(2600).Shape(t => 0.16 + 0.03 * Sine(1.7 * t));
}
