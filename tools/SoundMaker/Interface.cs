/*
 * Makes the short sounds of the interface and the phone, each as a finished wave, from the tones
 * and noise of Synth. Breath is the shared piece behind the panel and swish sounds; the others mix
 * struck notes, glides or noise directly. Most are mixed first, then given an echo or filter, and
 * faded so that no edge clicks. Ringing and Talking last longer, as a phone needs.
 */
using static Pitchwright.SoundMaker.Synth;

namespace Pitchwright.SoundMaker;

/// <summary>What buttons, panels, letters and the phone sound like.</summary>
internal static class Interface
{
    /// <summary>
    /// The tone slides from 1250 to about 890 hertz while it dies away; 12 milliseconds of noise
    /// give it a hard front.
    /// </summary>
    public static Wave Click() => Glide(0.07, t => 1250 - 5200 * Math.Min(t, 0.08), t => Decay(t, 0.011) * Smooth(t / 0.0012))
        .Add(Noise(0.012, 1).Band(_ => 3600, 2).Faded(0.001, 0.009), 0, 0.35).Faded(0.0008, 0.02);

    public static Wave Reward()
    {
        var wave = new Wave(1.7);
        var notes = new[] { 783.99, 987.77, 1174.66, 1567.98 };
        // Later notes ring longer and louder. The fourth bell would last 1.71 seconds from 0.255,
        // past the end of the wave, so the closing fade hides the cut.
        for (var i = 0; i < notes.Length; i++)
            wave.Add(Bell(notes[i], 0.2 + i * 0.06), i * 0.085, 0.75 + i * 0.08);
        // An octave above the last note, and on the next beat after it: 4 * 0.085 = 0.34.
        return wave.Add(Bell(3135.96, 0.18), 0.34, 0.16).Room(1, 0.3).Faded(0.002, 0.4);
    }

    public static Wave Mail() => new Wave(0.8).Add(Marimba(659.26, 0.11)).Add(Marimba(880, 0.15), 0.105, 1.05).Room(0.8, 0.18).Faded(0.002, 0.25);

    /// <summary>A soft breath of air whose pitch moves from one height to another.</summary>
    public static Wave Breath(double seconds, double from, double to, double rise, double q, int seed) =>
        Noise(seconds, seed).Band(t => from * Math.Pow(to / from, Smooth(t / seconds)), q).Shape(t => Swell(t, seconds, rise, 1 - rise)).Low(5200);

    /// <summary>
    /// Pitch rises and the peak comes late, as if arriving; PanelOut falls and peaks early.
    /// </summary>
    public static Wave PanelIn() => Breath(0.24, 420, 1500, 0.62, 1.6, 3).Add(Glide(0.24, t => 190 + 500 * t, t => Swell(t, 0.24, 0.5, 0.5)), 0, 0.1);

    public static Wave PanelOut() => Breath(0.22, 1300, 330, 0.2, 1.6, 4).Add(Glide(0.22, t => 300 - 600 * t, t => Swell(t, 0.22, 0.2, 0.8)), 0, 0.1);

    public static Wave Swish()
    {
        var left = Breath(0.34, 900, 3400, 0.45, 2.4, 5);
        // The second breath starts at 0.08 and lasts 0.26, so both end together at 0.34.
        return left.Add(Breath(0.26, 3200, 1100, 0.3, 2.2, 6), 0.08, 0.7);
    }

    /// <summary>The stroke that opens a headline: a low chord, struck.</summary>
    public static Wave NewsHit()
    {
        var wave = new Wave(1.1);
        foreach (var (pitch, gain) in new[] { (98.0, 1.0), (146.83, 0.7), (196.0, 0.6), (293.66, 0.34), (440.0, 0.2) })
        {
            var f = pitch;
            // The overtones carry decays of their own on top of the common one, so the stroke
            // starts bright and darkens.
            wave.Add(Wave.Of(1.1, t => (Sine(f * t) + 0.4 * Sine(2 * f * t + 0.2) * Decay(t, 0.12) + 0.22 * Sine(3 * f * t) * Decay(t, 0.07)) * Decay(t,
                0.26) * Smooth(t / 0.004)), 0, gain);
        }

        return wave.Add(Noise(0.09, 7).Band(_ => 1900, 1).Shape(t => Decay(t, 0.018)), 0, 0.8).Room(1.2, 0.25).Faded(0.001, 0.35);
    }

    public static Wave Tweet()
    {
        Wave Chirp(double from, double to, double length) =>
            Glide(length, t => from + (to - from) * Smooth(t / length) + 130 * Sine(38 * t), t => Swell(t, length, 0.25, 0.6));
        // Short silences part the chirps, and the last ends at 0.26, leaving a tenth of a second
        // for the echo.
        return new Wave(0.36).Add(Chirp(2300, 3300, 0.07)).Add(Chirp(3500, 2500, 0.09), 0.09, 0.9)
            .Add(Chirp(2600, 3700, 0.06), 0.2, 0.7).Room(0.7, 0.15).Faded(0.002, 0.08);
    }

    /// <summary>One round of ringing, with its rest; it is played over and over.</summary>
    public static Wave Ringing()
    {
        var wave = new Wave(2.6);
        var notes = new[] { 587.33, 739.99, 880, 739.99, 987.77, 880 };
        // The last note starts at 1.485 and rings for 0.6, so about half a second of rest remains
        // before the next round.
        for (var round = 0; round < 2; round++)
            for (var i = 0; i < notes.Length; i++)
                wave.Add(Marimba(notes[i], 0.12), round * 0.86 + i * 0.125, i % 2 == 0 ? 1 : 0.8).Add(Bell(notes[i] * 2, 0.07), round * 0.86 + i * 0.125, 0.16);
        return wave.Room(0.8, 0.15).Faded(0.002, 0.3);
    }

    public static Wave HangUp() => new Wave(0.46)
        .Add(Wave.Of(0.13, t => (Sine(466 * t) + 0.3 * Sine(932 * t)) * Swell(t, 0.13, 0.1, 0.35)))
        .Add(Wave.Of(0.2, t => (Sine(349 * t) + 0.3 * Sine(698 * t)) * Swell(t, 0.2, 0.08, 0.7)), 0.17).Low(2600).Faded(0.002, 0.03);

    /// <summary>Somebody speaking at the other end, too far off to be understood.</summary>
    public static Wave Talking()
    {
        var dice = new Random(11);
        var wave = new Wave(5.3);
        var at = 0.1;
        while (at < 4.9)
        {
            var length = 0.09 + dice.NextDouble() * 0.13;
            var (pitch, vowel, drop) = (128 + dice.NextDouble() * 46, 380 + dice.NextDouble() * 420, 10 + dice.NextDouble() * 26);
            // Declared inside the loop, so each syllable starts its saw wave afresh. Wave.Of asks
            // for samples in order, which the running sum relies on.
            var phase = 0.0;
            wave.Add(Wave.Of(length, t =>
            {
                phase += (pitch - drop * t / length) / Wave.Rate;
                return (2 * (phase % 1) - 1) * Swell(t, length, 0.25, 0.45);
            }).Band(_ => vowel, 3), at, 0.8 + dice.NextDouble() * 0.4);
            // Syllables nearly touch, with a pause about one time in six: after one of 0.1 seconds
            // the next starts 0.107 later, or 0.372.
            at += length * 0.92 + (dice.Next(6) == 0 ? 0.28 : 0.015);
        }

        // The two filters leave the narrow range of a telephone. Folding 0.3 seconds makes a loop
        // of 5.
        return wave.Add(Noise(5.3, 12).Band(_ => 1300, 0.8), 0, 0.035).High(300).Low(2300).Looped(0.3);
    }
}
